using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>What steps between cells cost, and who may take them.</summary>
public abstract partial class ZvMap
{
	public void UpdateNeighborRouteCost()
	{
		foreach (ZvMapChip chip in GetCells(Area))
			chip.UpdateNeighborCost();
	}

	/// <summary>For a block of cells and those beside it.</summary>
	public void UpdateNeighborRouteCost(int x, int y, int w, int h)
	{
		foreach (ZvMapChip chip in GetCells(new Rect(x - 1, y - 1, w + 2, h + 2)))
		{
			bool isBeside = chip.Xi < x || chip.Xi >= x + w;
			bool isAbove = chip.Yi < y || chip.Yi >= y + h;
			if (!isBeside || !isAbove)
				chip.UpdateNeighborCost();
		}
	}

	/// <summary>The groups of walkers that may enter a cell; null when all may.</summary>
	public int[] GetRouteGroup(int xi, int yi) => GetChipFromLocation(xi, yi)?.GetRouteGroup();
}
