using System.Collections.Generic;
using data;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Visitor;

namespace game;

/// <summary>What guests make by hand, and then admire.</summary>
internal static class Handicraft
{
	/// <summary>Goes off alone and makes something on an empty cell. Guests of sites don't: what they make would belong there.</summary>
	public static bool MakeByHand(Human guest)
	{
		if (guest.home_.GetKukaku() != null)
			return false;
		List<ChipModel> models = ChipModel.GetSeisakubutsuList();
		if (guest.map_.GetRandomMapChip(guest, GameMap.RANGE_HOME) is not { Building: null } chip || chip.IsOnKukaku() || models.Count == 0)
			return false;
		Ways.GoAlone(guest);
		guest.Tasks.AddState(STATE_NORMAL);
		guest.Tasks.AddRoute(chip.GetCellPos(MapChip.POS_BOTTOM_CENTER), true);
		guest.Tasks.AddDir(Dir.UP);
		guest.Tasks.AddBuildSeisakubutsu(models[AppData.Random(models.Count)]);
		return true;
	}

	public static bool DoBuildSeisakubutsu(Human guest, Task task)
	{
		CraftTask craft = new(task);
		ChipModel model = craft.Model;
		guest.Pose(task, VisitAnimeData.Find(model.seisakuAnime_)?.sebChara_ ?? Body.TENT0_R);
		bool finished = task.Frame >= craft.Time;
		if (!guest.IsGroupOwner)
			return finished;
		// On sites there is no room for it.
		if (task.Frame == Campfire.BUILD_FRAME
			&& (guest.home_?.GetKukaku() != null || guest.GetBuilding() != null || Campfire.BuildHere(guest, model) == null))
			return true;
		if (!finished)
			return false;
		guest.ClearSyouhin(true);
		if (guest.GetBuilding() is Building work)
			Admire(guest, work);
		return true;
	}

	private static void Admire(Human guest, Building work)
	{
		(guest.Visit, guest.VisitGroupIndex, guest.VisitNodeIndex) = (work, 0, 0);
		GetQueuePosition(work, 0, 0, out Point place, out int dir);
		guest.Tasks.AddRoute(place, true);
		guest.Tasks.AddDir(dir);
		guest.Tasks.AddStay();
	}
}
