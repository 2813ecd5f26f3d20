using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using ui;
using static game.Human;
using static game.Visitor;

namespace game;

/// <summary>The goods that a group gets at a facility, uses, and carries on to the next one.</summary>
internal static class Goods
{
	/// <summary>How often the next facility is looked for at the group's own site, in percent, and how near it has to be.</summary>
	private const int NEXT_HOME_PERCENT = 50;
	private const int NEXT_RANGE = 5;

	/// <summary>Carries this and nothing else.</summary>
	public static void Carry(Human guest, SyouhinData goods)
	{
		guest.ClearSyouhin(true);
		guest.syouhin_.Add(new Syouhin(goods, 1));
	}

	/// <summary>The facility near this one where the goods are used, or null.</summary>
	/// <param name="home_kukaku_percent">How often it is looked for at the group's own site.</param>
	public static Building GetNextStayBuilding(Human guest, int home_kukaku_percent, int range)
	{
		if (guest.GetBuilding() is not Building here)
			return null;
		Building next = null;
		if (guest.home_ is { IsTentBuildEnd: true } && guest.home_.GetKukaku() is { } site && AppData.Random(100) < home_kukaku_percent)
			next = GetNextStayBuilding(guest, site.GetBuildingList(false, guest));
		return next ?? GetNextStayBuilding(guest, here.GetAroundBuilding(range));
	}

	/// <summary>The one of these facilities where the goods are used next, or else what stands at the stay.</summary>
	public static Building GetNextStayBuilding(Human guest, List<Building> buildings)
	{
		if (guest.CheckSleepTime() || guest.syouhin_ is not [var goods, ..] || guest.GetBuilding() == null)
			return null;
		if (goods.state_ == Syouhin.STATE_USED)
		{
			VisitAnimeData anime = goods.data_.VisitAnime ?? guest.VisitAnime;
			return anime == null || anime.nextType_ == NONE ? null : FindNext(guest, buildings, anime.CheckNextChipModel, true);
		}
		if (goods.state_ == Syouhin.STATE_CONTINUE)
		{
			guest.ClearSyouhin(true);
			if (SyouhinData.Find(goods.data_.continueSyouhin_) is not { } turned)
				return null;
			guest.syouhin_.Add(new Syouhin(turned, goods.num_));
		}
		return buildings.Count > 0 ? FindNext(guest, buildings, goods.data_.CheckNextChipModel, false) : null;
	}

	/// <summary>Plans a visit of what the group has hired, if it has. One goes there alone.</summary>
	public static bool MakeRentalshisetsuCommand(Human guest)
	{
		if (!guest.home_.IsTentBuildEnd || guest.home_.GetRentalShisetsu() is not { } rental)
			return false;
		Ways.GoAlone(guest);
		guest.Visit = rental;
		guest.VisitAnime = Facilities.GetFirstAnime(rental);
		Ways.GoAndUse(guest, rental, NONE);
		return true;
	}

	/// <summary>The group takes its goods on to the next facility, unless it is on its way from cooking to eating, or the others wait for it.</summary>
	public static bool PlanNextFacility(Human guest)
	{
		if (Lunch.FindGathering(guest) != null || GetNextStayBuilding(guest, NEXT_HOME_PERCENT, NEXT_RANGE) is not { } next)
			return false;
		bool isMeal = guest.syouhin_ is [{ data_: { visitAnime_: not NONE } food }, ..] && food.IsTabemono();
		if (isMeal && guest.FlagCheckOwner(FLAG_MESHI_TUKURU) && !guest.FlagCheckOwner(FLAG_MESHI_TABERU))
			return false;
		Ways.GoAndUse(guest, next, 0);
		return true;
	}

	/// <param name="suits">Can the goods be used there?</param>
	/// <param name="withoutAnimals">Leave out where others' animals are?</param>
	private static Building FindNext(Human guest, List<Building> buildings, Predicate<ChipModel> suits, bool withoutAnimals)
	{
		Building found = FindAnywhere(buildings, building =>
			suits(building.Model) && IsOpenToGroup(guest, building) && !(withoutAnimals && HasOthersAnimal(guest, building)));
		return found ?? (guest.home_ is { IsEquipBuildEnd: true } home ? home.Equipments.Find(equipment => suits(equipment.Model)) : null);
	}

	/// <summary>Can the whole group use the facility now? What others have put up is theirs.</summary>
	private static bool IsOpenToGroup(Human guest, Building building) =>
		!building.michiganai_
		&& (building.Owner == null ? building.IsStayOK() : building.Owner.group_ == guest.group_)
		&& Facilities.HasRoom(guest, building)
		&& (building.GetKukaku() is not { } site || site == guest.home_?.GetKukaku());

	private static bool HasOthersAnimal(Human guest, Building building) =>
		guest.Strangers.Any(other => other.type_ != TYPE_CUSTOMER && other.Visit == building);

	/// <summary>Everybody in the group gets something.</summary>
	public static void TakeGoods(Human guest, Building visit)
	{
		if (visit.GetSyouhinDataList() is not { Count: > 0 } goods)
			return;
		foreach (Human human in guest.Members)
		{
			human.syouhin_.Clear();
			human.syouhin_.Add(new Syouhin(goods[AppData.Random(goods.Count)], 1));
		}
		BeginToUse(guest.syouhin_[0]);
	}

	/// <summary>What becomes of the goods after a visit.</summary>
	/// <param name="anime">What the leader did with them.</param>
	public static void UseGoods(Human guest, Building visit, VisitAnimeData anime)
	{
		if (guest.syouhin_ is not [var goods, ..])
		{
			guest.ClearSyouhin(true);
			return;
		}
		switch (goods.state_)
		{
			case Syouhin.STATE_NORMAL or Syouhin.STATE_USED:
				ReplaceGoods(guest, visit, goods.num_);
				break;
			case Syouhin.STATE_CONTINUE when anime?.Check(VisitAnimeData.FLAG_CONTINUE) == true:
				CarryOn(guest);
				break;
			case Syouhin.STATE_CONTINUE when anime?.Check(VisitAnimeData.FLAG_USED) == true:
				goods.ChangeState(Syouhin.STATE_USED);
				CarryOn(guest);
				break;
			case Syouhin.STATE_WAIT:
				OpenGoods(guest, goods.data_);
				break;
			default:
				guest.ClearSyouhin(true);
				break;
		}
	}

	/// <summary>Used goods may have been turned into others, such as raw food into a meal.</summary>
	private static void ReplaceGoods(Human guest, Building visit, int num)
	{
		guest.ClearSyouhin(true);
		if (visit?.GetSyouhinDataList() is not [var next, ..])
			return;
		guest.syouhin_.Add(new Syouhin(next, num));
		CarryOn(guest);
	}

	private static void OpenGoods(Human guest, SyouhinData goods)
	{
		foreach (Human human in guest.Members)
			if (human.syouhin_ is [var own, ..])
				own.ChangeState(Syouhin.STATE_NORMAL);
		if (goods.nextType_ == NONE)
			return;
		if (goods.GetMakeChipModel() is { } model && guest.home_?.GetKukaku() is { } site)
		{
			if (site.CheckChipModel(model))
				guest.ClearSyouhin(true);
		}
		else
			CarryOn(guest);
	}

	/// <summary>Goods that lead nowhere are left behind.</summary>
	private static void CarryOn(Human guest)
	{
		if (GetNextStayBuilding(guest, NEXT_HOME_PERCENT, NEXT_RANGE) == null)
			guest.ClearSyouhin(true);
	}
}
