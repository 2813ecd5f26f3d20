using System.Collections.Generic;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>What follows when cells change, at once or for many changes together.</summary>
public abstract partial class ZvMap
{
	/// <summary>The floor's height by row and column; null before it is needed.</summary>
	protected internal int[][] floorHeight_;

	/// <summary>The cells that changed since <see cref="BeginUpdate"/>; the end lies outside.</summary>
	protected Location updateBeginLocation_ = Location.Null;
	protected Location updateEndLocation_ = Location.Null;
	protected int beginUpdateCount_;

	/// <summary>The models that came and went since the last change.</summary>
	protected readonly List<int> updateBuildModels_ = [];
	protected readonly List<int> updateDestructModels_ = [];

	protected MapChangeInfo mapChangeInfo_;

	/// <summary>Kept in the map's record, and handed out to the game.</summary>
	protected readonly List<ZvBuilding> updateBuildings_ = [];

	/// <summary>Buildings whose surroundings changed.</summary>
	protected internal readonly List<ZvBuilding> influenceBuildings_ = [];

	/// <summary>The change that is being worked off; null outside one.</summary>
	public MapChangeInfo GetMapChangeInfo() => mapChangeInfo_;

	/// <summary>Gathers all changes until <see cref="EndUpdate"/> is called as often.</summary>
	public void BeginUpdate() => throw new System.NotImplementedException();

	public void EndUpdate() => throw new System.NotImplementedException();

	public void MapChanged() => MapChanged(new Rect(0, 0, Width, Height));

	/// <summary>Brings all that follows from the cells of an area up to date, but for the costs of routes.</summary>
	public void MapChanged(Rect area) => throw new System.NotImplementedException();

	public void UpdateFloorHeight() => UpdateFloorHeight(new Rect(0, 0, Width, Height));

	public void UpdateFloorHeight(Rect area) => throw new System.NotImplementedException();

	public void ResetMapchipBorder() => ResetMapchipBorder(new Rect(0, 0, Width, Height));

	/// <summary>Closes the edges of cells as the models on them say.</summary>
	public void ResetMapchipBorder(Rect area) => throw new System.NotImplementedException();

	private void SettleInfluences() => throw new System.NotImplementedException();

	public class MapChangeInfo
	{
		public Rect Area { get; set; } = Rect.Null;

		/// <summary>The numbers of the models that came.</summary>
		public int[] AddModels { get; set; } = [];

		/// <summary>The numbers of the models that went.</summary>
		public int[] RemoveModels { get; set; } = [];
	}
}
