using data;
using map;
using R;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// What guests make by hand, and then admire.
public partial class Human
{
	private bool DoBuildSeisakubutsu(Task task)
	{
		ChipModel model = ChipModel.data[task[1]];
		PoseFromSide(task, VisitAnimeData.Find(model.seisakuAnime_)?.sebChara_ ?? Body.TENT0_R);
		bool finished = task.Frame >= task[0];
		if (!IsGroupOwner)
			return finished;
		// On sites there is no room for it.
		if (task.Frame == BUILD_FRAME && (home_?.GetKukaku() != null || GetBuilding() != null || BuildHere(model) == null))
			return true;
		if (!finished)
			return false;
		ClearSyouhin(true);
		if (GetBuilding() is Building work)
			Admire(work);
		return true;
	}

	private void Admire(Building work)
	{
		(Visit, VisitGroupIndex, VisitNodeIndex) = (work, 0, 0);
		GetQueuePosition(work, 0, 0, out Point place, out int dir);
		Tasks.AddRoute(place, true);
		Tasks.AddDir(dir);
		Tasks.AddStay();
	}
}
