using System.Collections.Generic;
using System.Linq;
using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>The group chooses a facility, and queues there.</summary>
internal static class Facilities
{
	/// <summary>The group queues at a building and uses it. It stays where it is if there are no seats.</summary>
	/// <param name="group">The group of seats; -1 for any.</param>
	/// <param name="syokuzikau">Does it buy a meal there?</param>
	public static void TaskAddQueue(Human guest, Building building, int group, bool syokuzikau)
	{
		if (group == NONE)
			group = AppData.Random(building.GetNodeGroupNum());
		bool isExpected = building.Model.type_ == ChipModel.TYPE_KANRIGOYA && guest.map_.GetSyukuhakuKukaku2(guest.group_) != null;
		if (building.Model.type_ == ChipModel.TYPE_KANRIGOYA)
			group = isExpected || guest.home_?.Mapchip != null ? 0 : 1;
		else if (building.Model.type_ == ChipModel.TYPE_DOUBUTSU_SUMIKA && guest.type_ == TYPE_CUSTOMER)
			group = 0;
		building.recentlyBuild_ = int.Max(building.recentlyBuild_ - 1, 0);
		int seats = building.GetUsageNodeNum(group);
		if (seats == 0)
		{
			Log.Info($"##### GetUsageNodeNum {group} {building.Model.name_}");
			return;
		}

		bool isGroup = guest.Members.Count > 1;
		List<Point> places = [];
		foreach (Human human in guest.Members)
		{
			human.Visit = building;
			(human.stayXi_, human.stayYi_) = (building.xi_, building.yi_);
			human.VisitGroupIndex = group;
			human.VisitNodeIndex = building.Model.oneVisit_ && !isGroup ? AppData.Random(seats) : guest.group_.GetIndex(human) % seats;
			human.VisitFinish = false;
			GetQueuePosition(building, group, human.VisitNodeIndex, out Point place, out _);
			places.Add(place);
		}
		CommonWay way = new(guest, places);
		for (int i = 0; i < places.Count; i++)
		{
			HumanTask tasks = guest.Members[i].Tasks;
			if (isGroup)
				tasks.AddGroupReachOff();
			tasks.AddState(STATE_NORMAL);
			tasks.AddWait((i + 1) * Ways.START_INTERVAL);
			way.Add(i);
			if (!isExpected)
				tasks.AddNarabu();
			if (isGroup)
				tasks.AddGroupWait();
			if (syokuzikau)
				tasks.AddSyokuzaiKau();
			else
				tasks.AddStay();
		}
	}

	/// <summary>Chooses a building and plans to use it. False if there is none.</summary>
	/// <param name="activity">Only one for activities?</param>
	public static bool MakeUseBuildingCommand(Human guest, bool activity)
	{
		if (guest.IsInvited)
			return MakeUseBuildingCommand(guest, activity, 20);
		if (AppData.Random(2) == 0 && guest.map_.GetStayRecentlyBuildingList() is { Count: > 0 } recent
			&& MakeUseBuildingCommand(guest, activity, recent, 0))
			return true;
		return AppData.Random(100) > 24
			? MakeUseBuildingCommand(guest, activity, guest.map_.GetStayBuildingList(), 0)
			: MakeUseBuildingCommand(guest, activity, 10);
	}

	/// <param name="blist">The buildings, the most popular first.</param>
	/// <param name="ninkirandom">How likely each is taken, in percent; 0 begins anywhere and takes the first that suits.</param>
	/// <inheritdoc cref="MakeUseBuildingCommand(Human, bool)"/>
	public static bool MakeUseBuildingCommand(Human guest, bool activity, List<Building> blist, int ninkirandom)
	{
		int luck = AppData.Random(100);
		if (blist.Count == 0)
			return false;
		Rect area = Ways.GetOutingArea(guest);
		int taste = AppData.Random(6);
		int start = AppData.Random(blist.Count);
		if (ninkirandom > 0)
			start = 0;
		for (int i = 0; i < blist.Count; i++)
		{
			Building building = blist[(start + i) % blist.Count];
			if (activity && building.Model.category_ != ChipModel.CATEGORY_02)
				continue;
			if (!IsInReach(guest, building, area) || !IsForGroup(guest, building, luck) || !HasRoom(guest, building)
				|| !IsLiked(guest, building, taste))
				continue;
			if (ninkirandom > 0 && AppData.Random(100) > ninkirandom)
				continue;
			if (GoAndUseOrHarvest(guest, building))
				return true;
		}
		return false;
	}

	/// <summary>The most popular ones first, and then any.</summary>
	private static bool MakeUseBuildingCommand(Human guest, bool activity, int ninkirandom) =>
		MakeUseBuildingCommand(guest, activity, guest.map_.GetStayBuildingList(), ninkirandom)
		|| MakeUseBuildingCommand(guest, activity, guest.map_.GetStayBuildingList(), 0);

	/// <summary>Can the group get there, and isn't it there already?</summary>
	private static bool IsInReach(Human guest, Building building, Rect area) =>
		guest.map_.Way[building.yi_][building.xi_] && !building.michiganai_ && building != guest.GetBuilding()
		&& building.Left <= area.Right && area.Left <= building.Right && building.Top <= area.Bottom && area.Top <= building.Bottom;

	private static bool IsForGroup(Human guest, Building building, int luck)
	{
		bool isDayVisitor = (guest.flag_ & FLAG_HIGAERI) != 0;
		bool isSight = building.Model.category_ == ChipModel.CATEGORY_00;
		bool isKitchen = building.CheckGroupType(ChipModel.GROUP_GOHAN_TSUKURU);
		if (isSight && (guest.IsInvited || luck >= 10 || isDayVisitor && guest.soubi_.Count == 0))
			return false;
		return (isDayVisitor || !isKitchen) && !((isSight || isKitchen) && IsUsedByParty(guest, building));
	}

	/// <summary>Is another part of its party there?</summary>
	private static bool IsUsedByParty(Human guest, Building building) =>
		guest.Companions.Any(other => other.group_ != guest.group_ && other.Visit == building);

	public static bool HasRoom(Human guest, Building building) =>
		building.GetUsageNodeNum(0) >= guest.Members.Count && !(building.Model.oneVisit_ && building.GetVisitorNum() > 0);

	/// <summary>On sites only their guests use anything. Elsewhere each kind of customer has its taste.</summary>
	private static bool IsLiked(Human guest, Building building, int taste)
	{
		if (building.GetKukaku() is { } site)
			return site == guest.home_?.GetKukaku();
		int kind = guest.GetCharacter().kyakusou_;
		return kind == NONE || building.Model.kyakusou_[kind] >= taste;
	}

	private static bool GoAndUseOrHarvest(Human guest, Building building)
	{
		if (building.Model.GetItemList().Count > 0)
			return guest.home_ != null && Harvest.GoHarvesting(guest);
		Ways.GoAndUse(guest, building, NONE);
		return true;
	}

	/// <summary>What people do at a building before anything else.</summary>
	public static VisitAnimeData GetFirstAnime(Building building) =>
		building.Model.visitAnime_ is [[var first, ..], ..] ? VisitAnimeData.Find(first) : null;
}
