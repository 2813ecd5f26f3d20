using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// The lines in front of the places at buildings: one for each place.
public partial class Human2
{
	/// <summary>Goes to a building, queues for a place there and uses it.</summary>
	/// <param name="group">The group of places; -1 for any.</param>
	public void TaskAddQueue(Building building, int group)
	{
		if (building.Model.type_ is ChipModel.TYPE_DOUBUTSU_SUMIKA or ChipModel.TYPE_TENT)
			group = 0;
		else if (group == NONE)
			group = AppData.Random(int.Max(building.GetNodeGroupNum(), 1));
		Tasks.AddState(STATE_NORMAL);
		GoAndQueue(building, group);
		if (building.Model.type_ != ChipModel.TYPE_SERVICE_COUNTER)
		{
			Tasks.AddStay();
			return;
		}
		flag_ |= FLAG_SC;
		Tasks.AddSCCustomer();
	}

	/// <summary>One step in the line. Is it at the front?</summary>
	public bool Narabu()
	{
		if (Visit == null)
			return true;
		if (queueIndex_ == NONE)
			queueIndex_ = GetLastQueueIndex(VisitGroupIndex, VisitNodeIndex) + 1;
		Point place = GetOrderPosition(queueIndex_, VisitGroupIndex, VisitNodeIndex);
		if (Position.X != place.X || Position.Y != place.Y)
		{
			Tasks.BeginInsert();
			Tasks.AddMove(place.X, place.Y, HUMAN_SPEED);
			return false;
		}
		frame_ = 0;
		Human.GetQueuePosition(Visit, VisitGroupIndex, VisitNodeIndex, out _, out dir_);
		if (queueIndex_ == 0)
			return true;
		if (!IsNextPlaceTaken())
			MoveUp();
		return false;
	}

	/// <summary>The last place taken in a line; -1 for none.</summary>
	public int GetLastQueueIndex(int visit_group_index, int visit_node_index)
	{
		if (Visit == null)
			return 0;
		int last = NONE;
		foreach (Human2 other in World.GetObjects<Human2>())
			if (IsInLine(other, visit_group_index, visit_node_index))
				last = int.Max(last, other.queueIndex_);
		return last;
	}

	/// <summary>A place in a line. It closes up where somebody has left.</summary>
	public Point GetOrderPosition(int index, int visit_group_index, int visit_node_index)
	{
		int ahead = 0;
		if (index > 0)
		{
			foreach (Human2 other in World.GetObjects<Human2>())
				if (IsInLine(other, visit_group_index, visit_node_index) && other.queueIndex_ != NONE && other.queueIndex_ < index)
					ahead++;
			ahead = int.Max(ahead, 1);
		}
		return Human.GetLinePosition(Visit, visit_group_index, visit_node_index, ahead);
	}

	/// <returns>Where it will look.</returns>
	private int GoAndQueue(Building building, int group)
	{
		Visit = building;
		(stayXi_, stayYi_) = (building.xi_, building.yi_);
		VisitGroupIndex = group;
		// Tents are looked at from the first place.
		VisitNodeIndex = building.Model.type_ == ChipModel.TYPE_TENT ? 0 : AppData.Random(int.Max(building.GetUsageNodeNum(group), 1));
		VisitFinish = false;
		if (building.GetUsageNodeNum(group) == 0)
			Log.Info($"a {group} {building.Model.name_}");
		Human.GetQueuePosition(building, group, VisitNodeIndex, out Point place, out int dir);
		Tasks.AddRoute(place, true);
		Tasks.AddNarabu();
		return dir;
	}

	private bool IsInLine(Human2 other, int visit_group_index, int visit_node_index) =>
		other != this && other.Visit == Visit && other.VisitGroupIndex == visit_group_index && other.VisitNodeIndex == visit_node_index;

	private bool IsNextPlaceTaken()
	{
		foreach (Human2 other in World.GetObjects<Human2>())
			if (IsInLine(other, VisitGroupIndex, VisitNodeIndex) && other.queueIndex_ == queueIndex_ - 1)
				return true;
		return false;
	}

	/// <summary>Goes on by a place, with all who wait behind.</summary>
	private void MoveUp()
	{
		foreach (Human2 other in World.GetObjects<Human2>())
			if (IsInLine(other, VisitGroupIndex, VisitNodeIndex) && other.queueIndex_ > queueIndex_)
				other.queueIndex_--;
		queueIndex_--;
	}
}
