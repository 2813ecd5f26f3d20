using System;
using System.Collections.Generic;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>What follows when cells change, at once or for many changes together.</summary>
public abstract partial class ZvMap
{
	private const int MANY_UPDATES = 10;

	/// <summary>The models that came and went since the last change.</summary>
	protected readonly List<int> updateBuildModels_ = [];
	protected readonly List<int> updateDestructModels_ = [];

	/// <summary>Kept in the map's record, and handed out to the game.</summary>
	protected readonly List<ZvBuilding> updateBuildings_ = [];

	/// <summary>Buildings whose surroundings changed.</summary>
	protected internal readonly List<ZvBuilding> influenceBuildings_ = [];

	/// <summary>Around the cells that changed since <see cref="BeginUpdate"/>; empty as long as none did.</summary>
	private Rect updateArea_ = Rect.Null;
	private int beginUpdateCount_;
	private MapChangeInfo mapChangeInfo_;

	/// <summary>The floor's height by row and column; null before anyone asks.</summary>
	private int[][] floorHeight_;

	/// <summary>All cells.</summary>
	protected Rect Area => new(0, 0, Width, Height);

	/// <summary>Do changes still gather? What follows from them comes at the end.</summary>
	internal bool IsGathering => beginUpdateCount_ > 0;

	/// <summary>The change that is being worked off; null outside one.</summary>
	public MapChangeInfo GetMapChangeInfo() => mapChangeInfo_;

	/// <summary>Gathers all changes until <see cref="EndUpdate"/> was called as often.</summary>
	public void BeginUpdate()
	{
		if (beginUpdateCount_ == 0)
		{
			updateArea_ = Rect.Null;
			IsUpdating = true;
		}
		beginUpdateCount_++;
		if (beginUpdateCount_ >= MANY_UPDATES)
			Log.Info("BeginUpdate と EndUpdate の呼び出し回数が一致していません");
	}

	public void EndUpdate()
	{
		beginUpdateCount_ = Math.Max(0, beginUpdateCount_ - 1);
		if (beginUpdateCount_ > 0)
			return;
		IsUpdating = false;
		Rect area = updateArea_.IsEmpty ? default : updateArea_;
		MapChanged(area);
		UpdateRoutesAround(area);
	}

	/// <summary>Adds cells to those that changed since <see cref="BeginUpdate"/>.</summary>
	public void AddUpdateArea(Rect area)
	{
		if (updateArea_.IsEmpty)
		{
			updateArea_ = area;
			return;
		}
		int left = Math.Min(updateArea_.Left, area.Left);
		int top = Math.Min(updateArea_.Top, area.Top);
		int right = Math.Max(updateArea_.Right, area.Right);
		int bottom = Math.Max(updateArea_.Bottom, area.Bottom);
		updateArea_ = new Rect(left, top, right - left, bottom - top);
	}

	/// <summary>Brings up to date what follows from cells that have changed, or does so when all changes are gathered.</summary>
	protected void Report(Rect area)
	{
		if (!IsGathering)
			UpdateRoutesAround(area);
		ReportChange(area);
	}

	/// <summary>Works a change of cells off, or gathers it with others.</summary>
	protected internal void ReportChange(Rect area)
	{
		if (IsUpdating)
			AddUpdateArea(area);
		else
			MapChanged(area);
	}

	public void MapChanged() => MapChanged(Area);

	/// <summary>
	/// Brings all that follows from the cells of an area up to date, save the costs of routes: who changes cells does those.
	/// </summary>
	public void MapChanged(Rect area)
	{
		IsUpdating = true;
		mapChangeInfo_ = new MapChangeInfo
		{
			Area = area,
			AddModels = [.. updateBuildModels_],
			RemoveModels = [.. updateDestructModels_],
		};
		UpdateModelTable();
		// Neighbours that join anew may be higher or have other walls.
		Rect joined = new(area.X - 1, area.Y - 1, area.Width + 2, area.Height + 2);
		foreach (ZvMapChip chip in GetCells(joined))
			chip.Merge();
		ResetMapchipBorder(joined);
		SettleInfluences();
		ClearRenderChips();
		UpdateFloorHeight(joined);
		OnMapChanged(area);
		UpdateDepthMap(area);
		World.Refresh();
		updateBuildModels_.Clear();
		updateDestructModels_.Clear();
		IsUpdating = false;
		mapChangeInfo_ = null;
	}

	public void UpdateFloorHeight() => UpdateFloorHeight(Area);

	public void UpdateFloorHeight(Rect area)
	{
		floorHeight_ ??= ArrayUtil.MakeArray<int[][]>(Height, Width);
		foreach (ZvMapChip chip in GetCells(area))
			floorHeight_[chip.Yi][chip.Xi] = chip.GetFloorHeight2();
	}

	/// <summary>The floor's height on a cell; 0 outside the map.</summary>
	public int GetCellHeight(int xi, int yi)
	{
		if (floorHeight_ == null)
			UpdateFloorHeight();
		return CheckDataRange(xi, yi) ? floorHeight_[yi][xi] : 0;
	}

	public void ResetMapchipBorder() => ResetMapchipBorder(Area);

	/// <summary>Closes and opens all edges of an area's cells as the models on both sides say.</summary>
	public void ResetMapchipBorder(Rect area)
	{
		foreach (ZvMapChip chip in GetCells(area))
			chip.ResetBorder();
	}

	/// <summary>The cells of an area that the map has, row by row.</summary>
	protected internal IEnumerable<ZvMapChip> GetCells(Rect area)
	{
		int right = Math.Min(area.Right, Width);
		int bottom = Math.Min(area.Bottom, Height);
		for (int yi = Math.Max(area.Top, 0); yi < bottom; yi++)
			for (int xi = Math.Max(area.Left, 0); xi < right; xi++)
				if (GetMapchip(xi, yi) is { } chip)
					yield return chip;
	}

	/// <summary>Neighbours may have taken other frames, which have a say in the steps beyond them.</summary>
	private void UpdateRoutesAround(Rect area) =>
		UpdateNeighborRouteCost(area.X - 1, area.Y - 1, area.Width + 2, area.Height + 2);

	private void SettleInfluences()
	{
		while (influenceBuildings_.Count > 0)
		{
			ZvBuilding first = influenceBuildings_[0];
			influenceBuildings_.RemoveAt(0);
			first.UpdateAroundInfluence();
		}
	}

	public class MapChangeInfo
	{
		public Rect Area { get; set; } = Rect.Null;

		/// <summary>The numbers of the models that came.</summary>
		public int[] AddModels { get; set; } = [];

		/// <summary>The numbers of the models that went.</summary>
		public int[] RemoveModels { get; set; } = [];
	}
}
