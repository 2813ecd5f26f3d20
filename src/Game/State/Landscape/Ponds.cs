using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using zorva.vessa.type;

namespace savedata;

internal sealed partial class Landscape
{
	private const int PONDS_MAX = 2;
	private const int POND_CHANCE = 16;

	/// <summary>Each lies in a corner of what is left of a hill above its last terrace.</summary>
	/// <returns>Their cells.</returns>
	private List<MapChip> DrawPonds(Rect[] areas)
	{
		List<MapChip> cells = [];
		int count = 0;
		for (int i = areas.Length - 1; i > 0 && count < PONDS_MAX; i--)
		{
			bool isNeeded = count == 0 && i == 1;
			if (Draw(100) >= POND_CHANCE >> count && !isNeeded)
				continue;
			count++;
			foreach (MapChip cell in map.GetCells(DrawPond(areas[i])))
			{
				if (cells.Contains(cell) || cell.Layers.Any(layer => layer.ModelId == ChipModel.ID_KAWA_RANGE))
					continue;
				cells.Add(cell);
				KeepFlat(cell);
			}
		}
		return cells;
	}

	private Rect DrawPond(Rect hill)
	{
		int corner = Draw(4);
		int width = 4 + 2 * Draw(3);
		int height = 4 + 2 * Draw(3);
		int x = corner is 1 or 3 ? hill.Right - width : hill.X;
		int y = corner is 2 or 3 ? hill.Bottom - height : hill.Y;
		int[] land = map.LOT_INFO[^1];
		return new Rect(
			Math.Min(Math.Max(x, land[0]), Hill.LAND_WIDTH - width), Math.Min(Math.Max(y, land[1]), Hill.LAND_HEIGHT - height), width, height);
	}

	/// <summary>Takes the slopes away that would end on cells that have to be flat.</summary>
	private void Flatten()
	{
		if (flat_.Count == 0)
			return;
		foreach (GameMap.DestructSakaInfo level in map.TraverseDestructSakaChip(flat_, ChipModel.data[ChipModel.ID_DANSA1]))
			foreach (MapChip cell in level.list_)
				Lower(cell, level.destructModel_);
	}

	/// <summary>Takes away the step, and all that lies on it.</summary>
	private void Lower(MapChip cell, ChipModel step)
	{
		while (Array.Exists(cell.Layers, layer => layer.ModelId == step.id_))
			map.Destruct(cell);
	}
}
