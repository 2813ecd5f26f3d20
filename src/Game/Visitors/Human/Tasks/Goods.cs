using data;
using map;
using ui;

namespace game;

// The goods that a group gets at a facility, uses, and carries on to the next one.
public partial class Human
{
	/// <summary>How often the next facility is looked for at the group's own site, in percent, and how near it has to be.</summary>
	private const int NEXT_HOME_PERCENT = 50;
	private const int NEXT_RANGE = 5;

	/// <summary>Everybody in the group gets something.</summary>
	private void TakeGoods(Building visit)
	{
		if (visit.GetSyouhinDataList() is not { Count: > 0 } goods)
			return;
		foreach (Human human in Members)
		{
			human.syouhin_.Clear();
			human.syouhin_.Add(new Syouhin(goods[AppData.Random(goods.Count)], 1));
		}
		BeginToUse(syouhin_[0]);
	}

	/// <summary>What becomes of the goods after a visit.</summary>
	/// <param name="anime">What the leader did with them.</param>
	private void UseGoods(Building visit, VisitAnimeData anime)
	{
		if (syouhin_ is not [var goods, ..])
		{
			ClearSyouhin(true);
			return;
		}
		switch (goods.state_)
		{
			case Syouhin.STATE_NORMAL or Syouhin.STATE_USED:
				ReplaceGoods(visit, goods.num_);
				break;
			case Syouhin.STATE_CONTINUE when anime?.Check(VisitAnimeData.FLAG_CONTINUE) == true:
				CarryOn();
				break;
			case Syouhin.STATE_CONTINUE when anime?.Check(VisitAnimeData.FLAG_USED) == true:
				goods.ChangeState(Syouhin.STATE_USED);
				CarryOn();
				break;
			case Syouhin.STATE_WAIT:
				OpenGoods(goods.data_);
				break;
			default:
				ClearSyouhin(true);
				break;
		}
	}

	/// <summary>Used goods may have been turned into others, such as raw food into a meal.</summary>
	private void ReplaceGoods(Building visit, int num)
	{
		ClearSyouhin(true);
		if (visit?.GetSyouhinDataList() is not [var next, ..])
			return;
		syouhin_.Add(new Syouhin(next, num));
		CarryOn();
	}

	private void OpenGoods(SyouhinData goods)
	{
		foreach (Human human in Members)
			if (human.syouhin_ is [var own, ..])
				own.ChangeState(Syouhin.STATE_NORMAL);
		if (goods.nextType_ == NONE)
			return;
		if (goods.GetMakeChipModel() is { } model && home_?.GetKukaku() is { } site)
		{
			if (site.CheckChipModel(model))
				ClearSyouhin(true);
		}
		else
			CarryOn();
	}

	/// <summary>Goods that lead nowhere are left behind.</summary>
	private void CarryOn()
	{
		if (GetNextStayBuilding(NEXT_HOME_PERCENT, NEXT_RANGE) == null)
			ClearSyouhin(true);
	}
}
