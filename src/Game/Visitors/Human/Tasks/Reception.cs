using System.Collections.Generic;
using data;
using map.effect;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// The reception gives a group its site.
public partial class Human
{
	/// <summary>How long the reception says that the camp is full, how often, and when first.</summary>
	private const int FULL_TIME = 40;
	private const int FULL_INTERVAL = 200;

	/// <summary>The most equipment that has room on a large site, with the tent.</summary>
	private const int SOUBI_MAX = 4;

	/// <summary>Sites that are smaller on any side only have room for little.</summary>
	private const int LARGE_SITE = 3;

	private bool IsReceived => (flag_ & FLAG_KANRIGOYA_FINISH) != 0;

	/// <summary>Finds a site for the group. False as long as it waits for one, and if it leaves.</summary>
	private bool Receive(Task task)
	{
		if (StayTime.IsYuugata || StayTime.IsNight)
		{
			ReturnExit(true, false);
			return false;
		}
		Character invited = IsInvited ? map_.syoutai_.Chara : null;
		List<Kukaku> sites = map_.GetSyukuhakuKukaku2(group_);
		if (sites is not { Count: > 0 })
			sites = map_.GetSyukuhakuKukaku2(invited);
		if (sites.Count == 0)
		{
			WaitForSite(task);
			return false;
		}
		if (ChooseSite(sites) is not { } site || !CanStay(site))
		{
			ReturnExit(true, false);
			return false;
		}
		AppDraw.manshitsu_ = false;
		Visit.SetFukidashi(NONE, NONE, 0, null);
		ChooseSoubi(site, invited);
		TakeSite(site);
		return true;
	}

	/// <summary>Everybody sees that the camp is full.</summary>
	private void WaitForSite(Task task)
	{
		if (task.Count % FULL_INTERVAL == FULL_TIME)
		{
			Visit.SetFukidashi(Fukidashi.MANSHITSU, FULL_TIME, 0, null);
			AppDraw.manshitsu_ |= map_.syoutai_ == null;
		}
		if (map_.KukakuList.Count >= 2)
			EventData.data[EventData.ID_HAZIMETE_TENTSPACE_TARINAI].CheckAndExecute(null, null);

		// As soon as there is a site, the visit begins from its first frame.
		task.Frame = NONE;
	}

	/// <summary>Any site where the whole group has room. Invited guests take any.</summary>
	private Kukaku ChooseSite(List<Kukaku> sites) =>
		FindAnywhere(sites, site => IsInvited || site.data_.syukuhakusuu_ >= group_.GetHumanNum());

	/// <summary>Has the site its lodging, or else the group a tent?</summary>
	private bool CanStay(Kukaku site) =>
		site.data_.BuildingModel == null ? IsInvited || GetCharacter().GetTentList().Count > 0 : site.GetSyukuhakuBuilding() != null;

	/// <summary>Chooses among what the leader owns: a tent, a campfire, and what else has room.</summary>
	private void ChooseSoubi(Kukaku site, Character invited)
	{
		Character character = GetCharacter();
		character.Randomize();
		if ((character.GetRandomTent() ?? GetLentTent(invited)) is { } tent)
			soubi_.Add(tent);
		if (character.GetTakibi() != null)
			soubi_.Add(ChipModel.data[ChipModel.ID_TAKIBI]);
		List<ChipModel> owned = character.GetEquipmentList();
		int start = owned.Count == 0 ? 0 : AppData.Random(owned.Count);
		bool isLarge = site.data_.GetWidthNum() >= LARGE_SITE && site.data_.GetHeightNum() >= LARGE_SITE;
		for (int i = 0; i < owned.Count; i++)
		{
			ChipModel model = owned[(start + i) % owned.Count];
			if (isLarge ? !soubi_.Contains(model) && AddSoubi(model) : AddSmallSoubi(model))
				break;
		}
	}

	/// <summary>An invited guest needn't own a tent.</summary>
	private static ChipModel GetLentTent(Character invited) =>
		invited == null ? null : invited.GetTentList() is [var own, ..] ? own : ChipModel.data[ChipModel.ID_TENT_SAMPLE];

	/// <summary>A table stands next to the tent and the campfire, and there is only one. Is there no more room?</summary>
	private bool AddSoubi(ChipModel model)
	{
		if (model.type_ != ChipModel.TYPE_TABLE)
			soubi_.Add(model);
		else if (soubi_.Count >= 2 && !soubi_.Exists(static other => other.type_ == ChipModel.TYPE_TABLE))
			soubi_.Insert(2, model);
		return soubi_.Count >= SOUBI_MAX;
	}

	/// <summary>A small site has room for one piece, which is a small one beside tent and campfire. Has it been found?</summary>
	private bool AddSmallSoubi(ChipModel model)
	{
		if (soubi_.Count == 2 && (model.GetWidthNum() > 1 || model.GetHeightNum() > 1))
			return false;
		soubi_.Add(model);
		return true;
	}

	private void TakeSite(Kukaku site)
	{
		if (site.data_.BuildingModel != null)
		{
			map.Building lodging = site.GetSyukuhakuBuilding();
			lodging.Owner = this;
			home_.Mapchip = (map.MapChip)lodging.Mapchip;
			home_.Model = lodging.Model;
		}
		else if (FindPlace(site, GetTentIndex()) is { } chip)
		{
			home_.Mapchip = chip;
			home_.Model = GetTent();
		}
		else
		{
			flag_ |= FLAG_KANRIGOYA_FINISH;
			return;
		}
		site.ReserveGroup = group_;
	}

	/// <summary>The group has its site, and can go there.</summary>
	private void CompleteReception()
	{
		if (home_.GetKukaku() is { } site)
		{
			EventData.data[EventData.ID_HAZIMETE_OKYAKUSAN].CheckAndExecute(characterIndex_, null, null);
			Point center = site.GetCenterPoint();
			MyEffect.AddGameAnime(R.Game.CHECK_IN, center.X, center.Y - center.H - 18, 0);
		}
		ClearSyouhin(true);
		home_.effectFrame_ = 20;
		foreach (Human human in Members)
			human.flag_ |= FLAG_KANRIGOYA_FINISH;
	}
}
