using System;
using data;
using map;
using zorva.vessa.type;

namespace game;

// Points of it on the screen.
public partial class Kukaku
{
	/// <summary>The middle of its cells.</summary>
	public Point GetCenter() => (Camp.Mapchips[Top][Left].GetCenter() + Camp.Mapchips[Bottom][Right].GetCenter()) / 2;

	/// <summary>Where labels are shown: over its middle, or over its lodging.</summary>
	public Point GetCenterPoint()
	{
		if (data_.BuildingModel is { type_: ChipModel.TYPE_SYUKUHAKU } lodging)
		{
			MapChip anchor = Camp.Mapchips[Top + lodging.GetHeightNum() - 1][Left + lodging.GetWidthNum() - 1];
			int roof = 2 * GameMap.SIZE_H + 1 + anchor.GetFloorHeight();
			return new Point(anchor.X + GameMap.STEP_X, anchor.Y + GameMap.STEP_Y - roof, 0);
		}
		Point ground = GetKukakuCenterPoint();
		return new Point(ground.X, ground.Y - MiddleChip.GetFloorHeight(), 0);
	}

	/// <summary>Its middle on the ground.</summary>
	public Point GetKukakuCenterPoint() => new(MiddleChip.X + GameMap.STEP_X, MiddleChip.Y, 0);

	[Obsolete("Nothing in the game calls this. GetKukakuCenterPoint has it.")]
	public Point GetDepthCenterPoint() => GetKukakuCenterPoint();

	/// <summary>Does no road lead to it?</summary>
	public bool IsMichiganai()
	{
		Point center = GetCenter();
		Location cell = Camp.GetCellLocation(center.X, center.Y);
		return !Camp.Way[cell.Yi][cell.Xi];
	}

	/// <summary>Its middle is the upper corner of this cell.</summary>
	private MapChip MiddleChip => Camp.Mapchips[Bottom - Height / 2 + 1][Right - Width / 2 + 1];
}
