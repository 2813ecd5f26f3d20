using System;
using System.Collections.Generic;
using data;
using map;
using ui;

namespace game;

// Where the goods lead that a guest carries, and what his group has brought to play with.
public partial class Human
{
	/// <summary>The facility near this one where the goods are used, or null.</summary>
	/// <param name="home_kukaku_percent">How often it is looked for at the group's own site.</param>
	public Building GetNextStayBuilding(int home_kukaku_percent, int range)
	{
		if (GetBuilding() is not Building here)
			return null;
		Building next = null;
		if (home_ is { IsTentBuildEnd: true } && home_.GetKukaku() is { } site && AppData.Random(100) < home_kukaku_percent)
			next = GetNextStayBuilding(site.GetBuildingList(false, this));
		return next ?? GetNextStayBuilding(here.GetAroundBuilding(range));
	}

	/// <summary>One of these, or else what stands at the stay. Goods may turn into others on the way.</summary>
	public Building GetNextStayBuilding(List<Building> buildings)
	{
		if (CheckSleepTime() || syouhin_ is not [var goods, ..] || GetBuilding() == null)
			return null;
		if (goods.state_ == Syouhin.STATE_USED)
		{
			VisitAnimeData anime = goods.data_.VisitAnime ?? VisitAnime;
			return anime == null || anime.nextType_ == NONE ? null : FindNext(buildings, anime.CheckNextChipModel, true);
		}
		if (goods.state_ == Syouhin.STATE_CONTINUE)
		{
			ClearSyouhin(true);
			if (SyouhinData.Find(goods.data_.continueSyouhin_) is not { } turned)
				return null;
			syouhin_.Add(new Syouhin(turned, goods.num_));
		}
		return buildings.Count > 0 ? FindNext(buildings, goods.data_.CheckNextChipModel, false) : null;
	}

	/// <summary>Plans a visit of what the group has hired, if it has. One goes there alone.</summary>
	public bool MakeRentalshisetsuCommand()
	{
		if (!home_.IsTentBuildEnd || home_.GetRentalShisetsu() is not { } rental)
			return false;
		GoAlone();
		Visit = rental;
		VisitAnime = GetFirstAnime(rental);
		GoAndUse(rental, NONE);
		return true;
	}

	/// <summary>What people do at a building before anything else.</summary>
	private static VisitAnimeData GetFirstAnime(Building building) =>
		building.Model.visitAnime_ is [[var first, ..], ..] ? VisitAnimeData.Find(first) : null;

	/// <summary>The group takes its goods on to the next facility, unless it is on its way from cooking to eating.</summary>
	private bool PlanNextFacility()
	{
		if (GetNextStayBuilding(NEXT_HOME_PERCENT, NEXT_RANGE) is not { } next)
			return false;
		bool isMeal = syouhin_ is [{ data_: { visitAnime_: not NONE } food }, ..] && food.IsTabemono();
		if (isMeal && FlagCheckOwner(FLAG_MESHI_TUKURU) && !FlagCheckOwner(FLAG_MESHI_TABERU))
			return false;
		GoAndUse(next, 0);
		return true;
	}

	/// <param name="suits">Can the goods be used there?</param>
	/// <param name="withoutAnimals">Leave out where others' animals are?</param>
	private Building FindNext(List<Building> buildings, Predicate<ChipModel> suits, bool withoutAnimals)
	{
		Building found = FindAnywhere(buildings, building =>
			suits(building.Model) && IsOpenToGroup(building) && !(withoutAnimals && HasOthersAnimal(building)));
		return found ?? (home_ is { IsEquipBuildEnd: true } ? home_.Equipments.Find(equipment => suits(equipment.Model)) : null);
	}

	/// <summary>Can the whole group use it now? What others have put up is theirs.</summary>
	private bool IsOpenToGroup(Building building) =>
		!building.michiganai_
		&& (building.Owner == null ? building.IsStayOK() : building.Owner.group_ == group_)
		&& HasRoom(building)
		&& (building.GetKukaku() is not { } site || site == home_?.GetKukaku());

	private bool HasOthersAnimal(Building building)
	{
		foreach (Human other in World.GetObjects<Human>())
			if (other.type_ != TYPE_CUSTOMER && other.Visit == building && other.TopOwner != TopOwner)
				return true;
		return false;
	}
}
