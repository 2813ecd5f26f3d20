using System.Collections.Generic;
using java.util;
using map;
using zorva.vessa.type;

namespace savedata;

/// <summary>Gives a new camp hills, ponds and plants, each one others.</summary>
/// <param name="seed">The same one makes the same land.</param>
internal sealed partial class Landscape(GameMap map, long seed)
{
	private readonly JRandom random_ = new(seed);

	/// <summary>Cells that a slope may not end on.</summary>
	private readonly List<MapChip> flat_ = [];

	public void Make()
	{
		List<Hill> hills = DrawHills();
		Rect[] areas = [.. hills.ConvertAll(hill => hill.DrawArea(Draw))];
		map.BeginUpdate();
		RaiseHills(hills, areas);
		map.EndUpdate();
		List<MapChip> ponds = DrawPonds(areas);
		Flatten();
		map.BeginUpdate();
		foreach (MapChip cell in ponds)
			map.Build(data.ChipModel.ID_KAWA_RANGE, cell.Xi, cell.Yi, true);
		// Plants need to know which terraces are level.
		map.EndUpdate();
		map.BeginUpdate();
		PlantAll();
		map.EndUpdate();
	}

	/// <summary>From 0 to <paramref name="n"/> - 1.</summary>
	private int Draw(int n) => n > 0 ? random_.NextInt() % n : 0;

	private void KeepFlat(MapChip cell)
	{
		if (!flat_.Contains(cell))
			flat_.Add(cell);
	}
}
