using System.Collections.Generic;
using data;
using map;
using map.effect;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>The reception gives a group its site.</summary>
internal static class Reception
{
	/// <summary>How long the reception says that the camp is full, how often, and when first.</summary>
	private const int FULL_TIME = 40;
	private const int FULL_INTERVAL = 200;

	/// <summary>A group that has no place yet goes to the reception. Day visitors only do for the tent that they have brought.</summary>
	public static bool GoToReception(Human guest)
	{
		if ((guest.flag_ & FLAG_KANRIGOYA_FINISH) != 0 || guest.home_.Mapchip != null)
			return false;
		MapChip from = guest.Cell;
		if ((guest.flag_ & FLAG_HIGAERI) != 0)
		{
			ChipModel tent = Gear.GetTent(guest);
			from = tent == null ? null : guest.map_.GetRandomHigaeriTentMapChip(guest, tent, GameMap.RANGE_HOME);
			if (from == null)
			{
				guest.flag_ |= FLAG_KANRIGOYA_FINISH;
				return false;
			}
			guest.home_.Mapchip = from;
			guest.home_.Model = tent;
		}
		Building hut = guest.map_.GetNearBuilding2(from.Xi, from.Yi, ChipModel.TYPE_KANRIGOYA);
		if (hut == null)
			guest.ReturnExit(true, false);
		else
		{
			Riding.TaskRideVeheicle(guest, guest.home_.Mapchip ?? (MapChip)hut.Mapchip);
			Facilities.TaskAddQueue(guest, hut, 0, false);
		}
		return true;
	}

	public static bool IsReceived(Human guest) => (guest.flag_ & FLAG_KANRIGOYA_FINISH) != 0;

	/// <summary>Finds a site for the group. False as long as it waits for one, and if it leaves.</summary>
	public static bool Receive(Human guest, Task task)
	{
		if (StayTime.IsYuugata || StayTime.IsNight)
		{
			guest.ReturnExit(true, false);
			return false;
		}
		Character invited = guest.IsInvited ? guest.map_.syoutai_.Chara : null;
		List<Kukaku> sites = guest.map_.GetSyukuhakuKukaku2(guest.group_);
		if (sites is not { Count: > 0 })
			sites = guest.map_.GetSyukuhakuKukaku2(invited);
		if (sites.Count == 0)
		{
			WaitForSite(guest, task);
			return false;
		}
		if (ChooseSite(guest, sites) is not { } site || !CanStay(guest, site))
		{
			guest.ReturnExit(true, false);
			return false;
		}
		AppDraw.manshitsu_ = false;
		guest.Visit.SetFukidashi(NONE, NONE, 0, null);
		Gear.ChooseSoubi(guest, site, invited);
		TakeSite(guest, site);
		return true;
	}

	/// <summary>Everybody sees that the camp is full.</summary>
	private static void WaitForSite(Human guest, Task task)
	{
		if (task.Count % FULL_INTERVAL == FULL_TIME)
		{
			guest.Visit.SetFukidashi(Fukidashi.MANSHITSU, FULL_TIME, 0, null);
			AppDraw.manshitsu_ |= guest.map_.syoutai_ == null;
		}
		if (guest.map_.KukakuList.Count >= 2)
			EventData.data[EventData.ID_HAZIMETE_TENTSPACE_TARINAI].TellOnce();

		// As soon as there is a site, the visit begins from its first frame.
		task.Frame = NONE;
	}

	/// <summary>Any site where the whole group has room. Invited guests take any.</summary>
	private static Kukaku ChooseSite(Human guest, List<Kukaku> sites) =>
		FindAnywhere(sites, site => guest.IsInvited || site.data_.syukuhakusuu_ >= guest.group_.GetHumanNum());

	/// <summary>Has the site its lodging, or else the group a tent?</summary>
	private static bool CanStay(Human guest, Kukaku site) =>
		site.data_.BuildingModel == null
			? guest.IsInvited || guest.GetCharacter().GetTentList().Count > 0
			: site.GetSyukuhakuBuilding() != null;

	private static void TakeSite(Human guest, Kukaku site)
	{
		if (site.data_.BuildingModel != null)
		{
			map.Building lodging = site.GetSyukuhakuBuilding();
			lodging.Owner = guest;
			guest.home_.Mapchip = (map.MapChip)lodging.Mapchip;
			guest.home_.Model = lodging.Model;
		}
		else if (Gear.FindPlace(guest, site, Gear.GetTentIndex(guest)) is { } chip)
		{
			guest.home_.Mapchip = chip;
			guest.home_.Model = Gear.GetTent(guest);
		}
		else
		{
			guest.flag_ |= FLAG_KANRIGOYA_FINISH;
			return;
		}
		site.ReserveGroup = guest.group_;
	}

	/// <summary>The group has its site, and can go there.</summary>
	public static void CompleteReception(Human guest)
	{
		if (guest.home_.GetKukaku() is { } site)
		{
			EventData.data[EventData.ID_HAZIMETE_OKYAKUSAN].CheckAndExecute(guest.characterIndex_, null, null);
			Point center = site.GetCenterPoint();
			MyEffect.AddGameAnime(R.Game.CHECK_IN, center.X, center.Y - center.H - 18, 0);
		}
		guest.ClearSyouhin(true);
		guest.home_.effectFrame_ = 20;
		foreach (Human human in guest.Members)
			human.flag_ |= FLAG_KANRIGOYA_FINISH;
	}
}
