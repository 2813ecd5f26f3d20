using System.Collections.Generic;
using data;
using map;
using ui;

namespace game;

// What a customer carries to use it: where he gets it, and where it leads him.
public partial class Human2
{
	/// <summary>Where the goods lead that it carries; null for nowhere.</summary>
	/// <param name="range">How many cells that may be away from the building on which it stands.</param>
	public Building GetNextStayBuilding(int range) =>
		GetBuilding() is Building here ? GetNextStayBuilding(here.GetAroundBuilding(range)) : null;

	public Building GetNextStayBuilding(List<Building> buildings)
	{
		if (StayTime.IsNight || syouhin_ is not [var goods, ..] || GetBuilding() == null)
			return null;
		if (goods.state_ == Syouhin.STATE_USED)
		{
			VisitAnimeData anime = goods.data_.VisitAnime ?? VisitAnime;
			return anime == null || anime.nextType_ == NONE
				? null
				: FindAnywhere(buildings, building => !building.michiganai_ && building.Owner == null && building.IsStayOK() && anime.CheckNextChipModel(building.Model));
		}
		if (goods.state_ == Syouhin.STATE_CONTINUE)
		{
			ClearSyouhin();
			if (SyouhinData.Find(goods.data_.continueSyouhin_) is { } turned)
				syouhin_.Add(new Syouhin(turned, goods.num_));
		}
		return syouhin_.Count == 0
			? null
			: FindAnywhere(buildings, building =>
				!building.michiganai_ && (building.Owner != null || building.IsStayOK()) && goods.data_.CheckNextChipModel(building.Model));
	}

	private void TakeGoods(Building visit)
	{
		if (syouhin_.Count > 0 || visit.GetSyouhinDataList() is not { Count: > 0 } offer)
			return;
		syouhin_.Add(new Syouhin(offer[AppData.Random(offer.Count)], 1));
		BeginToUse(syouhin_[0]);
	}

	/// <summary>What becomes of the goods after a visit. Those that lead nowhere are left behind.</summary>
	/// <param name="anime">What he did with them.</param>
	private void UseGoods(Building visit, VisitAnimeData anime)
	{
		if (syouhin_ is not [var goods, ..])
			return;
		switch (goods.state_)
		{
			case Syouhin.STATE_WAIT:
				goods.ChangeState(Syouhin.STATE_NORMAL);
				if (goods.data_.nextType_ == NONE)
					return;
				break;
			case Syouhin.STATE_NORMAL or Syouhin.STATE_USED:
				ClearSyouhin();
				if (visit.GetSyouhinDataList() is [var next, ..])
					syouhin_.Add(new Syouhin(next, goods.num_));
				break;
			case Syouhin.STATE_CONTINUE when anime?.Check(VisitAnimeData.FLAG_CONTINUE) == true:
				break;
			case Syouhin.STATE_CONTINUE when anime?.Check(VisitAnimeData.FLAG_USED) == true:
				goods.ChangeState(Syouhin.STATE_USED);
				break;
			default:
				ClearSyouhin();
				break;
		}
		if (GetNextStayBuilding(NEXT_RANGE) == null)
			ClearSyouhin();
	}
}
