using System;

namespace zorva.framework.map.route;

// What searches for buildings and cells find.
public partial class RouteMap
{
	/// <summary>A building or a cell as a goal.</summary>
	public struct RouteBuilding
	{
		/// <summary>Null when a cell was looked for.</summary>
		public ZvBuilding Building;

		/// <summary>The cell of it that one enters first.</summary>
		public ZvMapChip Chip;

		/// <summary>The cell from which one enters it; null when there is no way.</summary>
		public ZvMapChip Neighbor;

		/// <summary>The direction of that step.</summary>
		public int Dir;

		/// <summary>Steps to <see cref="Neighbor"/>; without a way, to <see cref="Chip"/> if nothing were between.</summary>
		public int Distance;

		/// <summary>Is there a way to it?</summary>
		public bool Pass;
	}

	/// <summary>A building that can be entered, and the search that found it.</summary>
	public class PassBuildingResult
	{
		public ZvBuilding Building { get; set; }

		/// <summary>Steps to the cell from which one enters it.</summary>
		public int Distance { get; set; }

		/// <summary>Goes on to the next building; null when there is none. Only while nobody else has searched.</summary>
		public PassBuildingResult Next() => throw new NotImplementedException();
	}
}
