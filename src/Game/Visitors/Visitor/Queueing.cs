using data;
using map;
using zorva.vessa.type;

namespace game;

// Seats at buildings, and the lines in front of them. The first of a line is at the seats.
public abstract partial class Visitor
{
	/// <summary>So many can be seen in a line. Those behind stand with the last one.</summary>
	private const int LINE_LENGTH = 3;

	/// <summary>How far one place is behind the other, in steps of the grid's directions on the screen.</summary>
	private const int LINE_STEP = 4;

	/// <summary>Its place in the line at the building that it visits: 0 for the first, -1 for none.</summary>
	protected abstract int QueueIndex { get; set; }

	/// <summary>A seat.</summary>
	public static void GetQueuePosition(Building building, int group_index, int node_index, out Point pos, out int dir)
	{
		int place = building.ModelId switch
		{
			ChipModel.ID_MIZUUMI => MapChip.POS_BOTTOM_CENTER,
			ChipModel.ID_ONSEN => MapChip.POS_BOTTOM_RIGHT,
			_ => NONE,
		};
		if (place == NONE)
			building.GetUsagePosition(group_index, node_index, out pos, out dir);
		else
			(pos, dir) = (((MapChip)building.Mapchip).GetCellPos(place), Dir.UP);
	}

	/// <summary>The last place taken in a line; -1 for none.</summary>
	public int GetLastQueueIndex(int visit_group_index, int visit_node_index)
	{
		if (Visit == null)
			return 0;
		int last = NONE;
		foreach (Visitor other in World.GetObjects<Visitor>())
			if (IsInLine(other, visit_group_index, visit_node_index))
				last = int.Max(last, other.QueueIndex);
		return last;
	}

	/// <summary>A place in a line. It closes up where somebody has left.</summary>
	public Point GetOrderPosition(int index, int visit_group_index, int visit_node_index)
	{
		int ahead = 0;
		if (index > 0)
		{
			foreach (Visitor other in World.GetObjects<Visitor>())
				if (IsInLine(other, visit_group_index, visit_node_index) && other.QueueIndex != NONE && other.QueueIndex < index)
					ahead++;
			ahead = int.Clamp(ahead, 1, LINE_LENGTH - 1);
		}
		GetQueuePosition(Visit, visit_group_index, visit_node_index, out Point pos, out int dir);
		int[] behind = Dir.ISOMETRIC_OFFSET[(dir + 2) % Dir.END];
		return new Point(pos.X + behind[0] * LINE_STEP * ahead, pos.Y + behind[1] * LINE_STEP * ahead, 0);
	}

	/// <summary>One step in the line. Is it at its seat?</summary>
	public bool Narabu()
	{
		if (Visit == null)
			return true;
		if (QueueIndex == NONE)
			QueueIndex = GetLastQueueIndex(VisitGroupIndex, VisitNodeIndex) + 1;
		Point place = GetOrderPosition(QueueIndex, VisitGroupIndex, VisitNodeIndex);
		if (Position.X != place.X || Position.Y != place.Y)
		{
			Tasks.BeginInsert();
			Tasks.AddMove(place.X, place.Y, HUMAN_SPEED);
			return false;
		}
		frame_ = 0;
		GetQueuePosition(Visit, VisitGroupIndex, VisitNodeIndex, out _, out dir_);
		if (QueueIndex <= 0)
			return true;
		if (!IsNextPlaceTaken())
			MoveUp();
		return false;
	}

	/// <summary>Does somebody else wait for these seats?</summary>
	protected abstract bool IsInLine(Visitor other, int visit_group_index, int visit_node_index);

	private bool IsNextPlaceTaken()
	{
		foreach (Visitor other in World.GetObjects<Visitor>())
			if (IsInLine(other, VisitGroupIndex, VisitNodeIndex) && other.QueueIndex == QueueIndex - 1)
				return true;
		return false;
	}

	/// <summary>Goes on by a place, with all who wait behind.</summary>
	private void MoveUp()
	{
		foreach (Visitor other in World.GetObjects<Visitor>())
			if (IsInLine(other, VisitGroupIndex, VisitNodeIndex) && other.QueueIndex > QueueIndex)
				other.QueueIndex--;
		QueueIndex--;
	}
}
