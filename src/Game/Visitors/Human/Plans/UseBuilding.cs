using System.Collections.Generic;
using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// The group uses a facility.
public partial class Human
{
	/// <summary>Nobody takes the bicycle for fewer cells.</summary>
	private const int RIDE_DISTANCE = 6;

	/// <summary>The group gets on its bicycles if it has any and the way is long. Does it?</summary>
	public bool TaskRideVeheicle(MapChip goal)
	{
		if (vehicle_ != null || GetCharacter()?.GetZitensya() == null)
			return false;
		Location from = (group_?.Owner ?? this).GetLocation();
		if (int.Abs(goal.Xi - from.Xi) < RIDE_DISTANCE && int.Abs(goal.Yi - from.Yi) < RIDE_DISTANCE)
			return false;
		if (home_?.GetKukaku() is { } site && site.CheckLot(from.Xi, from.Yi))
			return false;
		foreach (Human human in Members)
		{
			human.Tasks.AddState(STATE_NORMAL);
			human.Tasks.AddNorimonoNoru(VehicleData.data[0]);
		}
		return true;
	}

	/// <summary>The group queues at a building and uses it. It stays where it is if there are no seats.</summary>
	/// <param name="group">The group of seats; -1 for any.</param>
	/// <param name="syokuzikau">Does it buy a meal there?</param>
	public void TaskAddQueue(Building building, int group, bool syokuzikau)
	{
		if (group == NONE)
			group = AppData.Random(building.GetNodeGroupNum());
		bool isExpected = building.Model.type_ == ChipModel.TYPE_KANRIGOYA && map_.GetSyukuhakuKukaku2(group_) != null;
		if (building.Model.type_ == ChipModel.TYPE_KANRIGOYA)
			group = isExpected ? 0 : 1;
		else if (building.Model.type_ == ChipModel.TYPE_DOUBUTSU_SUMIKA && type_ == TYPE_CUSTOMER)
			group = 0;
		building.recentlyBuild_ = int.Max(building.recentlyBuild_ - 1, 0);
		int seats = building.GetUsageNodeNum(group);
		if (seats == 0)
		{
			Log.Info($"##### GetUsageNodeNum {group} {building.Model.name_}");
			return;
		}

		bool isGroup = Members.Count > 1;
		int wait = START_INTERVAL;
		foreach (Human human in Members)
		{
			human.Visit = building;
			(human.stayXi_, human.stayYi_) = (building.xi_, building.yi_);
			human.VisitGroupIndex = group;
			human.VisitNodeIndex = building.Model.oneVisit_ && !isGroup ? AppData.Random(seats) : group_.GetIndex(human) % seats;
			human.VisitFinish = false;

			HumanTask tasks = human.Tasks;
			if (isGroup)
				tasks.AddGroupReachOff();
			tasks.AddState(STATE_NORMAL);
			tasks.AddWait(wait);
			GetQueuePosition(building, group, human.VisitNodeIndex, out Point place, out _);
			AddWay(human, place);
			if (!isExpected)
				tasks.AddNarabu();
			if (isGroup)
				tasks.AddGroupWait();
			if (syokuzikau)
				tasks.AddSyokuzaiKau();
			else
				tasks.AddStay();
			wait += START_INTERVAL;
		}
	}

	/// <summary>Chooses a building and plans to use it. False if there is none.</summary>
	/// <param name="activity">Only one for activities?</param>
	public bool MakeUseBuildingCommand(bool activity)
	{
		if (IsInvited)
			return MakeUseBuildingCommand(activity, 20);
		if (AppData.Random(2) == 0 && map_.GetStayRecentlyBuildingList() is { Count: > 0 } recent
			&& MakeUseBuildingCommand(activity, recent, 0))
			return true;
		return AppData.Random(100) > 24
			? MakeUseBuildingCommand(activity, map_.GetStayBuildingList(), 0)
			: MakeUseBuildingCommand(activity, 10);
	}

	/// <param name="blist">The buildings, the most popular first.</param>
	/// <param name="ninkirandom">How likely each is taken, in percent; 0 begins anywhere and takes the first that suits.</param>
	/// <inheritdoc cref="MakeUseBuildingCommand(bool)"/>
	public bool MakeUseBuildingCommand(bool activity, List<Building> blist, int ninkirandom)
	{
		int luck = AppData.Random(100);
		if (blist.Count == 0)
			return false;
		Location here = GetLocation();
		Rect area = home_ is { IsTentHave: true }
			? home_.GetWalkRangeRect()
			: apdat_.GetAroundRect(map_, here.Xi, here.Yi, GameMap.RANGE_HOME, null, NONE);
		int taste = AppData.Random(6);
		int start = AppData.Random(blist.Count);
		if (ninkirandom > 0)
			start = 0;
		for (int i = 0; i < blist.Count; i++)
		{
			Building building = blist[(start + i) % blist.Count];
			if (activity && building.Model.category_ != ChipModel.CATEGORY_02)
				continue;
			if (!IsInReach(building, area) || !IsForGroup(building, luck) || !HasRoom(building) || !IsLiked(building, taste))
				continue;
			if (ninkirandom > 0 && AppData.Random(100) > ninkirandom)
				continue;
			return Use(building);
		}
		return false;
	}

	/// <summary>The most popular ones first, and then any.</summary>
	private bool MakeUseBuildingCommand(bool activity, int ninkirandom) =>
		MakeUseBuildingCommand(activity, map_.GetStayBuildingList(), ninkirandom)
		|| MakeUseBuildingCommand(activity, map_.GetStayBuildingList(), 0);

	/// <summary>Can the group get there, and isn't it there already?</summary>
	private bool IsInReach(Building building, Rect area) =>
		map_.Way[building.yi_][building.xi_] && !building.michiganai_ && building != GetBuilding()
		&& building.Left <= area.Right && area.Left <= building.Right && building.Top <= area.Bottom && area.Top <= building.Bottom;

	private bool IsForGroup(Building building, int luck)
	{
		bool isDayVisitor = (flag_ & FLAG_HIGAERI) != 0;
		bool isSight = building.Model.category_ == ChipModel.CATEGORY_00;
		bool isKitchen = building.CheckGroupType(ChipModel.GROUP_GOHAN_TSUKURU);
		if (isSight && (IsInvited || luck >= 10 || isDayVisitor && soubi_.Count == 0))
			return false;
		return (isDayVisitor || !isKitchen) && !((isSight || isKitchen) && IsUsedByParty(building));
	}

	/// <summary>Is another part of its party there?</summary>
	private bool IsUsedByParty(Building building)
	{
		Human leader = TopOwner;
		foreach (HumanGroup group in map_.HumanGroupList)
			if (group != group_ && group.Owner?.Visit == building && group.GetTopGroupOwner() == leader)
				return true;
		return false;
	}

	private bool HasRoom(Building building) =>
		building.GetUsageNodeNum(0) >= Members.Count && !(building.Model.oneVisit_ && building.GetVisitorNum() > 0);

	/// <summary>On sites only their guests use anything. Elsewhere each kind of customer has its taste.</summary>
	private bool IsLiked(Building building, int taste)
	{
		if (building.GetKukaku() is { } site)
			return site == home_?.GetKukaku();
		int kind = GetCharacter().kyakusou_;
		return kind == NONE || building.Model.kyakusou_[kind] >= taste;
	}

	private bool Use(Building building)
	{
		if (building.Model.GetItemList().Count > 0)
			return home_ != null && Harvest();
		TaskRideVeheicle((MapChip)building.Mapchip);
		TaskAddQueue(building, NONE, false);
		return true;
	}

	/// <summary>The group goes where there is something to harvest.</summary>
	private bool Harvest()
	{
		if (map_.GetRandomMapChipItem(this, NONE, out ItemData item, out int seats) is not { } chip)
			return false;
		VisitAnimeData anime = item.VisitAmine;
		if (anime.max_ != NONE && group_.GetHumanNum() > anime.max_)
			group_.Separate(anime.max_);
		foreach (Human human in Members)
		{
			human.Visit = (Building)chip.Building;
			human.VisitGroupIndex = seats;
		}
		group_.GetGroupKoudouPosition(AppData.Random(Dir.END), anime.GetHumanTaskId(), chip, this, out Point pos, out _, out int dir);
		int[] offset = anime.GetHumanTaskId() == HumanTask.ID_TSURI ? DIRECT1[dir] : [0, 0];
		SyuukakuItem = map_.BuildItemObject(chip.Xi + offset[0], chip.Yi + offset[1], item);
		SyuukakuItem.Building = (Building)chip.Building;
		SyuukakuItem.ChangeState(ItemObject.STATE_HIDE);
		TaskRideVeheicle(chip);
		TaskAddRoute(pos, HumanTask.ID_SYUUKAKU_ITEM, null, true, 0, 10, dir);
		return true;
	}
}
