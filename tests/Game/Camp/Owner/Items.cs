using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;

namespace Tests.Camp;

// What he does with his items.
internal sealed partial class Owner
{
	/// <summary>With so few pieces left, in percent, he has the shelves filled.</summary>
	private const int EMPTY = 40;

	/// <summary>While everybody wants to camp, whatever brings people brings more of them, and the shelves are soon empty.</summary>
	public void MeetFever()
	{
		GoTo(stage_);
		UseItems();
	}

	/// <summary>
	/// What makes a facility better goes where something new waits for that, or to the dearest one. Who plays well remembers that it helps all
	/// of that kind, and has it where there are most.
	/// </summary>
	private void Strengthen()
	{
		foreach (ItemData item in ItemData.data.Where(static item => item is { type_: ItemData.TYPE_SYOUHI } && item.GetStockNum() > 0))
			if (GetFacilities().Where(model => Helps(item, model))
				.MaxBy(model => (playsWell ? Camp.GetBuildingNum(model) : 0, HasGoal(model, item), model.GetRyoukin())) is { } best)
				Open(SubForm.MakeFacilityPowerUp(best, item));
	}

	/// <summary>Its window says how much appeal or scenery it takes until there is more to do.</summary>
	private static bool HasGoal(ChipModel model, ItemData item) => CombinationData.data.Any(row => row is { state_: 0, chips_: [var goal, var place] }
		&& goal[CombinationData.INDEX_TYPE] - CombinationData.PARAMTYPE_PARAM0_ZISHIN is ChipModel.PARAM0 or ChipModel.PARAM1
		&& item.GetPowerUpValue(goal[CombinationData.INDEX_TYPE] - CombinationData.PARAMTYPE_PARAM0_ZISHIN) > 0 && Matches(place, model));

	private static bool Helps(ItemData item, ChipModel model) => Camp.GetBuildingNum(model) > 0 && Enumerable.Range(0, 3).All(
		p => item.GetPowerUpValue(p) <= 0 || model.GetParam(p) > 0 && model.GetItemBonusParam(p) < model.GetItemBonusParamMax(p));

	/// <summary>What works for a while, one of each kind at a time.</summary>
	private void UseItems()
	{
		foreach (ItemData item in ItemData.data.Where(
			static item => item is { type_: ItemData.TYPE_ITTEI_KIKAN } && item.GetStockNum() > 0 && IsOfUse(item)))
		{
			ItemData[] listed = [.. ItemData.data.Where(static item => item?.GetStockNum() > 0).OrderBy(static item => item.sort_)];
			play.Choose(new SubForm(SubForm.TYPE_ITEM_LIST), Array.IndexOf(listed, item));
		}
	}

	private static bool IsOfUse(ItemData item) => (Hub.IsOpenShop || !item.Check(ItemData.FLAG_SHOPOPEN)) && item.koukaType_ switch
	{
		ItemData.KOUKATYPE_2 => IsShopEmpty(),
		ItemData.KOUKATYPE_4 => Hub.GetEconomy() < ui.AppData.ECONOMY_GOOD,
		_ => ItemData.GetItemKouka(item.koukaType_) == 0,
	};

	private static bool IsShopEmpty()
	{
		List<Building> shelves = Hub.mapShop_.buildings_.FindAll(static shelf => shelf.urimono_ != null);
		return shelves.Sum(static shelf => shelf.zaikoNum) * 100 < EMPTY * shelves.Sum(static shelf => shelf.GetZaikoMax());
	}
}
