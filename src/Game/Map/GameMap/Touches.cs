using data;
using zorva.vessa.math;
using zorva.vessa.type;

namespace map;

// What the player sees at a point of the world, and so what he means when he points there.
public partial class GameMap
{
	/// <summary>How many cells before another one may hide it.</summary>
	private const int HIDING_RANGE = 10;

	/// <summary>The cell whose ground would be seen at a point if nothing stood there. Higher ones may hide what lies behind them.</summary>
	public Location GetSeenCell(float x, float y)
	{
		Location ground = GetCellLocation(x, y);
		return FindHiding(ground, x, y, false) ?? FindHiding(ground, x, y, true) ?? ground;
	}

	/// <summary>The anchor of the facility that is drawn foremost at a point, or else the cell there; null outside the map.</summary>
	/// <param name="depth">How far in front that is.</param>
	public MapChip FindForemost(float x, float y, out float depth)
	{
		Location seen = GetSeenCell(x, y);
		MapChip cell = GetMapChipFromLocation(seen.Xi, seen.Yi);
		depth = GetDepthLocation(seen, DepthLayer.Back);
		MapChip foremost = null;
		foreach (Building b in buildings_)
		{
			var anchor = (MapChip)b.Mapchip;
			// Higher ground in front hides it.
			if (!IsShown(anchor, b) || FindDepth(b, new PointF(x, y, 0)) is not { } own
				|| own < depth && (foremost != null || cell?.GetFloorHeight() > anchor.GetFloorHeight()))
				continue;
			(foremost, depth) = (anchor, own);
		}
		return foremost ?? cell;
	}

	/// <summary>Is there anything to be seen of a facility?</summary>
	private bool IsShown(MapChip anchor, Building b) =>
		CheckLotLimit(anchor.Xi, anchor.Yi)
		&& (CheckLot2(anchor.Xi, anchor.Yi) || b.Model.type_ == ChipModel.TYPE_JAMAMONO)
		&& !IsWallInTheWay(anchor, b.Model)
		&& (IsShop || b.Model.type_ != ChipModel.TYPE_TENT || b.TentState != Building.TENT_STATE.NONE);

	private float? FindDepth(Building b, PointF point) =>
		b.FindDepth(GetShownModel(b.Model, b).Core, GetShownFrame((MapChip)b.Mapchip, b.Model, b.Frame, b), point);

	/// <summary>Looks from the front for a cell that hides what lies at a point.</summary>
	/// <param name="slopes">Slopes too, and cells whose sides hide it?</param>
	private Location? FindHiding(Location ground, float x, float y, bool slopes)
	{
		Rect near = apdat_.GetAroundRect(this, ground.Xi, ground.Yi, HIDING_RANGE);
		for (int yi = near.Bottom; yi >= ground.Yi; yi--)
		{
			for (int xi = near.Right; xi >= ground.Xi; xi--)
			{
				if (!CheckLot(xi, yi) || GetMapChipFromLocation(xi, yi) is not { Model: not null } chip)
					continue;
				if (!slopes && !IsFlat(chip))
					continue;
				int height = chip.GetFloorHeight();
				Location raised = GetCellLocation(x, y + height);
				if ((raised.Xi, raised.Yi) == (xi, yi)
					|| slopes && ZorvaMath.CheckHitPointRect(x, y, chip.X, chip.Y - height, SIZE_W, SIZE_H + height))
					return new Location(xi, yi, 0);
			}
		}
		return null;
	}
}
