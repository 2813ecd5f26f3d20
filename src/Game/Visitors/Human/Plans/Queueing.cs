using data;
using map;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

// Seats at buildings, and the lines in front of them. A whole group has one place in the line; the first is at the seats.
public partial class Human
{
	/// <summary>So many groups can be seen in a line. Those behind stand with the last one.</summary>
	private const int LINE_LENGTH = 3;

	/// <summary>How far one place is behind the other, in steps of the grid's directions on the screen.</summary>
	private const int LINE_STEP = 4;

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

	/// <summary>The last place taken in the line; -1 for none.</summary>
	public int GetLastQueueIndex(int visit_group_index)
	{
		if (Visit == null)
			return 0;
		int last = NONE;
		foreach (Human other in World.GetObjects<Human>())
			if (IsInLine(other, visit_group_index))
				last = int.Max(last, other.group_.queueIndex_);
		return last;
	}

	/// <summary>A place in the line. It closes up where somebody has left.</summary>
	public Point GetOrderPosition(int index, int visit_group_index, int visit_node_index)
	{
		int ahead = 0;
		if (index > 0)
		{
			foreach (Human other in World.GetObjects<Human>())
				if (IsInLine(other, visit_group_index) && other.group_.queueIndex_ != NONE && other.group_.queueIndex_ < index)
					ahead++;
			ahead = int.Max(ahead, 1);
		}
		return GetLinePosition(Visit, visit_group_index, visit_node_index, ahead);
	}

	/// <summary>Where somebody waits for a seat.</summary>
	/// <param name="ahead">How many are before him.</param>
	internal static Point GetLinePosition(Building building, int group_index, int node_index, int ahead)
	{
		ahead = int.Min(ahead, LINE_LENGTH - 1);
		GetQueuePosition(building, group_index, node_index, out Point pos, out int dir);
		int[] behind = Dir.ISOMETRIC_OFFSET[(dir + 2) % Dir.END];
		return new Point(pos.X + behind[0] * LINE_STEP * ahead, pos.Y + behind[1] * LINE_STEP * ahead, 0);
	}

	/// <summary>One step in the line. Is it at its seat?</summary>
	public bool Narabu()
	{
		if (Visit == null)
			return true;
		if (group_.queueIndex_ == NONE)
			group_.queueIndex_ = GetLastQueueIndex(VisitGroupIndex) + 1;
		Point place = GetOrderPosition(group_.queueIndex_, VisitGroupIndex, VisitNodeIndex);
		if (Position.X != place.X || Position.Y != place.Y)
		{
			Tasks.BeginInsert();
			Tasks.AddMove(place.X, place.Y, MOVE_SPEED);
			return false;
		}
		frame_ = 0;
		GetQueuePosition(Visit, VisitGroupIndex, VisitNodeIndex, out _, out dir_);
		if (group_.queueIndex_ <= 0)
			return true;
		if (!IsNextPlaceTaken())
			MoveUp();
		return false;
	}

	/// <summary>A guest is content with a building.</summary>
	public void StayFinish(Building building)
	{
		if (building == null || !IsCustomer())
			return;
		EnjoyVisit(building, 0);
		// Day visitors eat where they are.
		if ((flag_ & FLAG_HIGAERI) != 0 && building.CheckGroupType(ChipModel.GROUP_GOHAN_TSUKURU))
			FlagOnOwner(FLAG_HIRU_MESHI | FLAG_MESHI_TUKURU | FLAG_MESHI_TABERU);
	}

	/// <summary>The leader takes the whole group out of the line.</summary>
	public override void ClearQueue()
	{
		base.ClearQueue();
		if (IsGroupOwner)
			group_.ClearQueue();
	}

	/// <summary>Mirrors somebody at a building that stands crosswise.</summary>
	public static new void Rotate(ZvBuilding b, Task.PaintInfo paint)
	{
		if (paint == null || paint.Seb == NONE || !IsMirrored(b))
			return;
		paint.Frame = Seb.GetFlipFrame(int.Max(paint.Frame, 0), true);
	}

	/// <inheritdoc cref="Rotate(ZvBuilding, Task.PaintInfo)"/>
	public static new int Rotate(ZvBuilding b, int dir) => dir != NONE && IsMirrored(b) ? Dir.END - 1 - dir : dir;

	/// <summary>Stays where it is for good, mirrored if need be.</summary>
	public bool DoStay(TaskController controller, Task task, out bool finished)
	{
		Rotate(targetBuild_, task.Paint);
		finished = false;
		return true;
	}

	private static bool IsMirrored(ZvBuilding b) => b != null && b.GetRotation() != b.GetRotationBase();

	/// <summary>Does somebody lead another group at the same seats?</summary>
	private bool IsInLine(Human other, int visit_group_index) =>
		other != this && other.Visit == Visit && other.VisitGroupIndex == visit_group_index && other.IsGroupOwner;

	private bool IsNextPlaceTaken()
	{
		foreach (Human other in World.GetObjects<Human>())
			if (IsInLine(other, VisitGroupIndex) && other.group_.queueIndex_ == group_.queueIndex_ - 1)
				return true;
		return false;
	}

	/// <summary>Goes on by a place, with all who wait behind.</summary>
	private void MoveUp()
	{
		foreach (Human other in World.GetObjects<Human>())
			if (IsInLine(other, VisitGroupIndex) && other.group_.queueIndex_ > group_.queueIndex_)
				other.group_.queueIndex_--;
		group_.queueIndex_--;
	}
}
