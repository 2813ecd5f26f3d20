using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using ui;
using zorva.vessa.type;

namespace Tests.Camp;

/// <summary>
/// What the sensible player does in the shop: he collects what it has taken, sells the dearest goods on more and more shelves, and makes
/// it pretty.
/// </summary>
/// <param name="shop">The shop.</param>
/// <param name="readOn">Lets him read all windows.</param>
/// <param name="plain">So many shelves he has for each piece of decoration.</param>
internal sealed class Shopkeeper(ShopStage shop, Action readOn, int plain)
{
	/// <summary>New things a month.</summary>
	private const int SHELVES = 3;

	/// <summary>Customers to a register.</summary>
	private const int QUEUE = 6;

	/// <summary>With so many shelves nothing is sold out before the next delivery.</summary>
	private const int ENOUGH = 24;

	private readonly Surveyor surveyor_ = new(AppData.GetInstance().mapShop_);

	private static GameMap Room => AppData.GetInstance().mapShop_;

	private static Building[] Shelves => [.. Room.buildings_.Where(static b => b.Model.category_ == ChipModel.CATEGORY_03)];

	public void Run(Func<long> getBudget)
	{
		foreach (Building facility in Room.buildings_)
			facility.PickTip();
		for (int built = 0; built < SHELVES && FindWish(getBudget() / 2) is { } wish && Build(wish); built++)
		{
		}
		foreach (Building shelf in Shelves)
			Stock(shelf);
		// Whoever finds cheap goods first buys nothing dear.
		foreach (Building shelf in Shelves.Where(static shelf => shelf.urimono_ != null && !IsCounter(shelf.Model))
			.OrderByDescending(static shelf => shelf.urimono_.GetMoney()).Skip(ENOUGH).ToArray())
		{
			shop.DestructMode();
			shop.Confirm(shelf.xi_, shelf.yi_);
			readOn();
		}
		shop.ChangeState(MapFormBase.STATE_MAIN);
		// Customers stand still until the screen has seen that he has done with building.
		readOn();
	}

	/// <summary>Shelves for goods that nobody sells yet, the dearest first, and now and then a register or something pretty.</summary>
	private ChipModel? FindWish(long budget)
	{
		Building[] shelves = Shelves;
		ChipModel[] offers = [.. GetOffers().Where(model => model.GetBuildPrice() <= budget)];
		int registers = Room.GetBuildingNum(ChipModel.ID_REGI);
		if (AppData.GetInstance().GetShopMaxNum() > QUEUE * registers
			&& Array.Find(offers, static model => model.id_ == ChipModel.ID_REGI) is { } register)
			return register;
		ChipModel[] pretty = [.. offers.Where(static model => model.category_ == ChipModel.CATEGORY_04 && model.GetParam(ChipModel.PARAM1) > 0)];
		if (Array.Find(offers, model => (pretty.Contains(model) || IsCounter(model)) && Room.GetBuildingNum(model) == 0) is { } unknown)
			return unknown;
		if (Room.buildings_.Count(static b => b.Model.category_ == ChipModel.CATEGORY_04) < shelves.Length / plain && pretty.Length > 0)
			return pretty.MaxBy(static model => model.GetBuildPrice());
		UrimonoData[] sold = [.. shelves.Select(static shelf => shelf.urimono_).OfType<UrimonoData>()];
		return GetFreeGoods()
			.Where(goods => sold.Length < ENOUGH || goods.GetMoney() > sold.Min(static other => other.GetMoney()))
			.Select(goods => Array.Find(offers, model => model.id_ == goods.tanaModel_)).FirstOrDefault(static shelf => shelf != null);
	}

	/// <summary>Bookings are cheap, but one counter is always worth its place.</summary>
	private static bool IsCounter(ChipModel model) => model.type_ == ChipModel.TYPE_SERVICE_COUNTER;

	private static IEnumerable<ChipModel> GetOffers() => ChipModel.data.Where(
		static model => model is { state_: ChipModel.STATE_FINDED, category_: ChipModel.CATEGORY_03 or ChipModel.CATEGORY_04 }
			&& model.IsBuildEnable() && model.GetBuildPrice() > 0 && (!model.IsStock() || model.GetStockNum() > 0))!;

	/// <summary>What lies on no shelf, the dearest first.</summary>
	private static IEnumerable<UrimonoData> GetFreeGoods() => UrimonoData.GetFindUrimonoList()
		.Where(static goods => goods.targetModel_ != -1 && !Room.buildings_.Exists(shelf => shelf.urimono_ == goods))
		.OrderByDescending(static goods => goods.GetMoney());

	private bool Build(ChipModel model)
	{
		shop.BuildMode(model, -1);
		Location? place = surveyor_.Find(
			(xi, yi) => shop.Placed.Permissions[yi][xi] ? 0 : null, model.GetSize(model.frame_),
			model.category_ == ChipModel.CATEGORY_04 ? Surveyor.Aim.Beauty : Surveyor.Aim.Use);
		if (place is { } cell)
			shop.Confirm(cell.Xi, cell.Yi);
		readOn();
		shop.ChangeState(MapFormBase.STATE_MAIN);
		return place != null;
	}

	/// <summary>Each shelf has the dearest goods that it can and that no other one has.</summary>
	private void Stock(Building shelf)
	{
		UrimonoData? best = GetFreeGoods().FirstOrDefault(
			goods => goods.tanaModel_ == (shelf.urimono_?.tanaModel_ ?? shelf.ModelId) || goods.targetModel_ == shelf.ModelId);
		if (best != null && (shelf.urimono_ == null || best.GetMoney() > shelf.urimono_.GetMoney()))
			shop.SetGoods(shelf, best);
	}
}
