using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// The lines in front of the places at buildings: one for each place.
public partial class Human2
{
	protected override int QueueIndex { get => queueIndex_; set => queueIndex_ = value; }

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

	protected override bool IsInLine(Visitor other, int visit_group_index, int visit_node_index) =>
		other != this && other.Visit == Visit && other.VisitGroupIndex == visit_group_index && other.VisitNodeIndex == visit_node_index;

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
		GetQueuePosition(building, group, VisitNodeIndex, out Point place, out int dir);
		Tasks.AddRoute(place, true);
		Tasks.AddNarabu();
		return dir;
	}
}
