using System;
using System.Linq;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map;

/// <summary>The cells that a building covers, and those around it.</summary>
public partial class ZvBuilding
{
	private int[] aroundChips_;

	/// <summary>The cells that it covers, by row and column; none before the map has placed it.</summary>
	public ZvMapChip[][] Mapchips { get; private set; }

	/// <summary>The cell of its anchor.</summary>
	public ZvMapChip Mapchip => Mapchips[^1][^1];

	/// <summary>The cells that it covers, by their columns and rows.</summary>
	public Rect Footprint
	{
		get
		{
			Size size = GetSize();
			return new Rect(xi_ + 1 - size.Width, yi_ + 1 - size.Height, size.Width, size.Height);
		}
	}

	/// <summary>One column and one row before its anchor, whatever its size.</summary>
	public Location LeftTop => new(xi_ - 1, yi_ - 1, 0);

	/// <summary>Its anchor.</summary>
	public Location RightBottom => new(xi_, yi_, 0);

	/// <summary>The middle of its cells on the screen.</summary>
	public Point GetCenter()
	{
		Point sum = default;
		foreach (ZvMapChip[] row in Mapchips)
			foreach (ZvMapChip chip in row)
				sum += chip.GetCenter();
		return sum / (Mapchips.Length * Mapchips[0].Length);
	}

	/// <inheritdoc cref="ZvMap.GetAroundRect"/>
	public Rect GetAroundRect(int range) => Map.GetAroundRect(Core.ChipModel, Frame, xi_, yi_, range);

	/// <summary>
	/// How often each model stands around it, by their numbers. A building counts once, and not while it is built. It is the same
	/// array every time.
	/// </summary>
	public int[] GetAroundChips(int range)
	{
		aroundChips_ ??= new int[Map.Models.Count];
		Array.Clear(aroundChips_);
		foreach (var group in Map.GetCells(GetAroundRect(range)).GroupBy(chip => chip.Building))
		{
			if (group.Key == this || group.Key?.IsConstructing() == true)
				continue;
			foreach (ZvMapChip chip in group.Key == null ? group : group.Take(1))
				if (chip.ModelId != -1)
					aroundChips_[chip.ModelId]++;
		}
		return aroundChips_;
	}

	/// <summary>Finds the costs of all steps on and beside it anew.</summary>
	public void UpdateNeighborCost()
	{
		Rect area = Footprint;
		foreach (ZvMapChip chip in Map.GetCells(new Rect(area.X - 1, area.Y - 1, area.Width + 2, area.Height + 2)))
			chip.UpdateNeighborCost();
	}

	/// <inheritdoc cref="ZvMapChip.InfluenceAround"/>
	public void InfluenceAround(int range)
	{
		foreach (ZvMapChip[] row in Mapchips)
			foreach (ZvMapChip chip in row)
				chip.InfluenceAround(range);
	}

	/// <summary>A way on the screen, turned round as the building is.</summary>
	public PointF GetRotateVector(PointF vec) => Seb.IsFlipFrame(Frame) ? new PointF(-vec.X, vec.Y, vec.H) : vec;

	/// <summary>A point from where the building stands, turned round as it is.</summary>
	public PointF GetRotatePoint(PointF pos) =>
		Seb.IsFlipFrame(Frame) ? new PointF(Map.SIZE_W - pos.X, pos.Y, pos.H) : pos;

	/// <summary>Covers its cells.</summary>
	internal void TakeCells()
	{
		Mapchips = Map.GetFootprint(Core.GetSize(Frame), xi_, yi_);
		SetBuilding(this);
	}

	private void SetBuilding(ZvBuilding building)
	{
		foreach (ZvMapChip[] row in Mapchips)
			foreach (ZvMapChip chip in row)
				chip.Building = building;
	}
}
