using System.Collections.Generic;
using zorva.framework.map.objects;

namespace zorva.framework.map.route;

// What searches for buildings and cells find.
public partial class RouteMap
{
	/// <summary>A building or a cell as a goal.</summary>
	public struct RouteBuilding
	{
		/// <summary>Null when a cell was looked for.</summary>
		public ZvBuilding Building;

		/// <summary>The cell that one enters first.</summary>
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

	/// <summary>A building that can be entered.</summary>
	/// <param name="obj">For whom it was looked for.</param>
	/// <param name="args">What was looked for.</param>
	/// <param name="known">The buildings that were found so far, this one last.</param>
	public class PassBuildingResult(RouteMap route, MapObject obj, int[] args, List<ZvBuilding> known)
	{
		public ZvBuilding Building => known[^1];

		/// <summary>Steps to the cell from which one enters it.</summary>
		public int Distance { get; init; }

		/// <summary>The next building, or null. Good until there is another search on the map.</summary>
		public PassBuildingResult Next() => route.Update(
			obj, 0, 0, route.group_, (_, xi, yi, dist, _) => route.FindBuilding(obj, xi, yi, dist, args, known), args, false)
			as PassBuildingResult;
	}
}
