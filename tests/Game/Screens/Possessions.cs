using System;
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using savedata;
using ui;

namespace Game.Tests.Screens;

/// <summary>All that a click can cost: what a player owns, where it stands, and what he has begun.</summary>
internal sealed class Possessions
{
	/// <summary>Money, points, and how many there are of what can be used up.</summary>
	private readonly Dictionary<string, long> amounts_ = [];

	private readonly HashSet<string> facts_ = [];

	public Possessions()
	{
		AppData game = AppData.GetInstance();
		amounts_["money"] = S.Money;
		for (int kind = 0; kind < AppData.KENKYUU_PT_EMD; kind++)
			amounts_[$"points {kind}"] = game.GetKenkyuuPt(kind);
		foreach (ItemData item in ItemData.data.OfType<ItemData>())
			amounts_[item.name_] = item.GetStockNum();
		foreach (ChipModel model in ChipModel.data.OfType<ChipModel>())
		{
			if (model.IsStock())
				amounts_[$"{model.name_} in stock"] = model.GetStockNum();
			facts_.Add($"{model.name_} has level {model.Level}, and a better one comes: {model.time_ != ChipModel.IDLE}");
		}
		foreach (KenkyuuData offer in KenkyuuData.data.OfType<KenkyuuData>())
			facts_.Add($"research {offer.id_} is {offer.state_}");
		facts_.Add($"the shop moves to {S.MachiIten}");
		if (game.map_ is { syoutai_: { } tour, syoutaiKukaku_: { } goal })
			facts_.Add($"tour {tour.id_} goes to {goal.Xi},{goal.Yi}");
		facts_.Add($"the next game gets something: {SaveManager.HIKITSUGI}");
		Note("camp", game.map_);
		Note("shop", game.mapShop_);
	}

	/// <summary>What there is less of than somebody else has, who began alike, and what only he has not.</summary>
	/// <param name="before">What both began with. Whoever takes back what he has just done loses nothing.</param>
	public string Compare(Possessions other, Possessions before) => string.Join(
		", ",
		amounts_.Where(one => one.Value < Math.Min(other.amounts_[one.Key], before.amounts_[one.Key]))
			.Select(one => $"{one.Key}: {one.Value} instead of {other.amounts_[one.Key]}")
			.Concat(facts_.Except(other.facts_).Except(before.facts_)));

	private void Note(string place, GameMap map)
	{
		facts_.Add($"the {place} has {map.PurchaseLotCount} pieces of land");
		foreach (MapChip cell in map.Mapchips.SelectMany(static row => row).Where(static cell => cell.Model != null))
			facts_.Add($"{place}: {cell.Model.name_} at {cell.Xi},{cell.Yi}");
		foreach (Building building in map.buildings_)
			facts_.Add($"{place}: {building.Model.name_} at {building.xi_},{building.yi_} looks to {building.GetRotation()} and sells {building.urimono_?.name_}");
		foreach (Kukaku site in map.KukakuList)
			facts_.Add($"{place}: {site.data_.name_} at {site.Xi},{site.Yi}");
	}
}
