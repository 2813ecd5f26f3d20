using zorva.framework.map.data;
using zorva.vessa.math;
using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>The places where walkers use a building, in groups, and what of its cells it hides.</summary>
public partial class ZvBuilding
{
	// The corners of the two kinds of hidden parts.
	private static readonly PointF[] blindHalf_ = new PointF[3];
	private static readonly PointF[] blindArea_ = new PointF[4];

	public int GetNodeGroupNum() => Core.GetNodeGroupNum(Frame);

	public int GetUsageNodeNum(int g) => Core.GetUsageNodeNum(Frame, g);

	public int GetQueueNodeNum(int g) => Core.GetQueueNodeNum(Frame, g);

	/// <summary>How many can use a group at a time.</summary>
	public int GetUsageCapacity(int g) => Core.GetUsageCapacity(Frame, g);

	/// <summary>Do all groups of places share one limit?</summary>
	internal bool IsCapacityShared => Core.Structure is { UsageCapacity: not -1 };

	/// <summary>How a group waits; null when nothing is said of it.</summary>
	public ChipStructure.QueueData GetQueueData(int g) => Core.GetQueueData(Frame, g);

	/// <summary>Where a place lies on the screen, and where one looks there. The building's middle when there is no such place.</summary>
	public void GetUsagePosition(int g, int n, out Point pos, out int dir)
	{
		ChipStructure.ChipNode node = Core.GetUsageNode(Frame, g, n);
		pos = (node == null ? GetCenter() : GetPosition(node)) with { H = 0 };
		dir = node?.Dir ?? Dir.UP;
	}

	/// <inheritdoc cref="GetUsagePosition(int, int, out Point, out int)"/>
	public Point GetUsagePosition(int g, int n)
	{
		GetUsagePosition(g, n, out Point pos, out _);
		return pos;
	}

	/// <summary>How high a place lies above the ground.</summary>
	public int GetUsageHeight(int g, int n) => Core.GetUsageNode(Frame, g, n)?.Pos.H ?? 0;

	/// <summary>Does the building hide a point of the screen on its cells?</summary>
	public bool CheckBlindArea(float x, float y)
	{
		Rect area = Footprint;
		ChipStructure structure = Core.Structure;
		if (structure == null || structure.BlindStyle == ChipStructure.BlindStyles.None)
			return false;
		if (structure.BlindStyle == ChipStructure.BlindStyles.All)
		{
			Location loc = Map.GetCellLocation(x, y);
			return area.Contains(loc.Xi, loc.Yi);
		}
		// The outline of all cells, and how much of it along both sides.
		Point step = Map.ViewMode.XStep;
		Point top = Map.GetCellPosition(area.X, area.Y) + new Point(step.X, 0, 0);
		Point right = Map.GetCellPosition(xi_, area.Y) + new Point(2 * step.X, step.Y, 0);
		Point left = Map.GetCellPosition(area.X, yi_) + new Point(0, step.Y, 0);
		if (structure.BlindStyle == ChipStructure.BlindStyles.Half)
		{
			(blindHalf_[0], blindHalf_[1], blindHalf_[2]) = (top, right, left);
			return ZorvaMath.IsContainPoint(blindHalf_, x, y);
		}
		blindArea_[0] = At(structure.BlindX, structure.BlindY);
		blindArea_[1] = At(structure.BlindW, structure.BlindY);
		blindArea_[2] = At(structure.BlindW, structure.BlindH);
		blindArea_[3] = At(structure.BlindX, structure.BlindH);
		return ZorvaMath.IsContainPoint(blindArea_, x, y);

		Point At(int toRight, int toLeft) => top + (right - top) * toRight / 100 + (left - top) * toLeft / 100;
	}

	private Point GetPosition(ChipStructure.ChipNode node) => Map.GetCellPosition(xi_, yi_) + node.Pos;
}
