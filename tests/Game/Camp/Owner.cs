using System;
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using form;
using map;
using ui;
using zorva.framework.form;
using zorva.vessa.type;

namespace Tests.Camp;

/// <summary>
/// A sensible player. Each month he spends what he has on something new: what he can have developed, more sites,
/// facilities that he doesn't have yet, plants around them, shelves, and in the end higher levels. He keeps enough for the upkeep.
/// </summary>
/// <param name="stage">The camp.</param>
/// <param name="readOn">Lets him read all windows, and confirm what they ask.</param>
internal sealed class Owner(CampStage stage, Action readOn)
{
	/// <summary>Plants a month, and how near to a site they stand.</summary>
	private const int PLANTS = 8;

	/// <summary>He begins with about so many sites, and wants two more each year.</summary>
	private const int SITES = 4;
	private const int NEAR = 6;

	/// <summary>A single thing may take so much of his money, in percent.</summary>
	private const int SHARE = 90;

	/// <summary>So many presents a tour has at most.</summary>
	private const int PRESENTS = 3;

	private readonly Random random_ = new(1);

	private static AppData Hub => AppData.GetInstance();

	private static GameMap Camp => Hub.map_;

	/// <summary>What he can spend without being short of money at the end of the month.</summary>
	private static long Budget => S.Money - 2 * S.LastIzihi;

	public void Spend()
	{
		Research();
		LayOutSites();
		BuildFacilities();
		Plant();
		HoldTour();
		Strengthen();
		if (Hub.IsOpenShop)
			FurnishShop();
	}

	/// <summary>New land and new things come by research.</summary>
	private void Research()
	{
		while (KenkyuuData.data.Where(CanHave).OrderBy(static offer => offer.sort_).FirstOrDefault() is { } offer)
		{
			int before = offer.BuyNum;
			Open(new SubForm(SubForm.TYPE_KENKYUU_CONFIRM) { dataList_ = new DataList(0, [DataPack.Make(offer)]) });
			if (offer.BuyNum == before)
				return;
		}
	}

	private static bool CanHave(KenkyuuData? offer) =>
		offer is { state_: not 0 } && offer.time_ == KenkyuuData.IDLE && !offer.IsUrikire(false)
		&& (offer.frameTimeLimit_ == 0 || KenkyuuData.GetExecKenkyuuList().Count < 3)
		// Plants are offered again and again, and grow dearer.
		&& offer.BuyNum < 3
		&& (offer.costMoney_ > 0 ? offer.costMoney_ <= Budget * SHARE / 100 : CanPay(offer.GetCostKenkyuuPoint()));

	private static bool CanPay(List<int[]> price) => price.TrueForAll(static cost => Hub.GetKenkyuuPt(cost[0]) >= cost[1]);

	/// <summary>He wants another site when they all were taken.</summary>
	private void LayOutSites()
	{
		if (Camp.KukakuList.Count >= SITES + 2 * S.Year)
			return;
		KukakuData? best = KukakuData.data
			.Where(static kind => kind is { state_: KukakuData.STATE_FINDED } && (!kind.Check(KukakuData.FLAG_UNIQUE) || kind.GetStockNum() > 0))
			.Where(static kind => kind!.GetBuildPrice() <= Budget * SHARE / 100).MaxBy(static kind => kind!.GetRyoukin());
		if (best == null)
			return;
		stage.BuildKukakuMode(best, true, -1);
		Place(Camp.KukakuList.Select(static site => new Point(site.Xi, site.Yi, 0)));
	}

	private void BuildFacilities()
	{
		for (int built = 0; built < 4; built++)
		{
			ChipModel? best = GetOffers(ChipModel.CATEGORY_01).Concat(GetOffers(ChipModel.CATEGORY_02))
				.Where(static model => Camp.GetBuildingNum(model) < 2 + S.Year / 4 && model.GetBuildPrice() <= Budget * SHARE / 100)
				.OrderBy(static model => Camp.GetBuildingNum(model)).ThenByDescending(static model => model.GetBuildPrice()).FirstOrDefault();
			if (best == null)
				return;
			stage.BuildMode(best, -1);
			if (!Place(Sites))
				return;
		}
	}

	/// <summary>What is pretty stands near the sites.</summary>
	private void Plant()
	{
		for (int planted = 0; planted < PLANTS; planted++)
		{
			ChipModel[] plants =
			[
				.. GetOffers(ChipModel.CATEGORY_00).Where(static model => model.param1Init_ > 0 && model.Check(ChipModel.FLAG_BUILDING))
					.Where(static model => model.GetBuildPrice() <= Budget / 20),
			];
			if (plants.Length == 0)
				return;
			stage.BuildMode(plants[random_.Next(plants.Length)], -1);
			if (!Place(Camp.buildings_.Where(static b => b.Model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02)
				.Select(static b => new Point(b.xi_, b.yi_, 0)).Concat(Sites)))
				return;
		}
	}

	private void HoldTour()
	{
		SyoutaiData? tour = SyoutaiData.data.FirstOrDefault(
			static tour => tour is { state_: SyoutaiData.STATE_FINDED } && CanPay(tour.GetCostKenkyuuPoint()));
		if (tour == null || Camp.syoutai_ != null || Camp.KukakuList.Count == 0)
			return;
		Pay(tour.GetCostKenkyuuPoint());
		bool isAnimal = tour.Chara.type_ == Character.TYPE_ANIMAL;
		List<SyoutaiSentakushiData> chosen = [];
		foreach (SyoutaiSentakushiData choice in SyoutaiSentakushiData.data
			.Where(row => row != null && row.kitaichi_[tour.id_] > 0).OrderByDescending(row => row.kitaichi_[tour.id_]))
		{
			bool isOffered = isAnimal ? choice.Chara != null && !choice.IsLock() : choice.Urimono is { state_: UrimonoData.STATE_FINDED };
			if (!isOffered || chosen.Count == (isAnimal ? 1 : PRESENTS) || !CanPay(choice.GetCostKenkyuuPoint()))
				continue;
			Pay(choice.GetCostKenkyuuPoint());
			chosen.Add(choice);
		}
		stage.SyoutaiMode(tour, chosen);
		Kukaku site = Camp.KukakuList.MaxBy(static site => site.GetParam(ChipModel.PARAM1))!;
		stage.Confirm(site.Xi, site.Yi);
		readOn();
	}

	private static void Pay(List<int[]> price)
	{
		foreach (int[] cost in price)
			Hub.SubKenkyuuPt(cost[0], cost[1], true);
	}

	private void Strengthen()
	{
		foreach (ChipModel model in GetOffers(ChipModel.CATEGORY_01).Concat(GetOffers(ChipModel.CATEGORY_02)).ToArray())
		{
			if (Camp.GetBuildingNum(model) == 0 || model.time_ != ChipModel.IDLE || model.Level >= model.GetLevelMax()
				|| model.GetKyoukaCostMoney() > Budget / 2
				|| model.GetKyoukaCostKenkyuuPt() is { } points && Hub.GetKenkyuuPt(points[0]) < 2 * points[1])
				continue;
			Open(new SubForm(SubForm.TYPE_KYOUKA_CONFIRM) { chipModel_ = model });
		}
	}

	/// <summary>Each kind of shelf stands there once, and sells the dearest goods that nobody else sells.</summary>
	private void FurnishShop()
	{
		ShopStage shop = (ShopStage)Hub.frmShop_;
		FormManager.GetInstance().ChangeCurrentForm(shop, false);
		readOn();
		GameMap room = shop.map_;
		for (int built = 0; built < 3; built++)
		{
			ChipModel? shelf = GetOffers(ChipModel.CATEGORY_03)
				.Where(static model => UrimonoData.GetFindUrimonoList().Exists(goods => IsFor(goods, model)))
				.Where(model => model.GetBuildPrice() <= Budget / 2 && room.GetBuildingList(model).Count(static b => b.urimono_ == null) == 0)
				.OrderBy(model => room.GetBuildingNum(model)).ThenByDescending(static model => model.GetBuildPrice()).FirstOrDefault();
			if (shelf == null)
				break;
			shop.BuildMode(shelf, -1);
			if (FindPlace(shop, []) is not { } place)
				break;
			shop.Confirm(place.Xi, place.Yi);
			readOn();
		}
		foreach (Building shelf in room.buildings_.Where(static b => b.Model.category_ == ChipModel.CATEGORY_03).ToArray())
			Stock(shop, shelf);
		shop.ChangeState(MapFormBase.STATE_MAIN);
		FormManager.GetInstance().ChangeCurrentForm(stage, false);
		readOn();
	}

	private static void Stock(ShopForm shop, Building shelf)
	{
		UrimonoData? best = UrimonoData.GetFindUrimonoList()
			.Where(goods => IsFor(goods, shelf.Model) || goods.tanaModel_ == shelf.urimono_?.tanaModel_ && shelf.urimono_ != null)
			.Where(goods => goods == shelf.urimono_ || !shop.map_.buildings_.Exists(other => other.urimono_ == goods))
			.MaxBy(static goods => goods.GetMoney());
		if (best != null && best != shelf.urimono_)
			shop.SetGoods(shelf, best);
	}

	private static bool IsFor(UrimonoData goods, ChipModel shelf) =>
		goods.targetModel_ != -1 && (goods.tanaModel_ == shelf.id_ || goods.targetModel_ == shelf.id_);

	private static IEnumerable<Point> Sites => Camp.KukakuList.Select(static site => new Point(site.Xi, site.Yi, 0));

	private static IEnumerable<ChipModel> GetOffers(int category) => ChipModel.data.Where(
		model => model is { state_: ChipModel.STATE_FINDED } && model.category_ == category && model.IsBuildEnable() && model.GetBuildPrice() > 0
			&& (!model.IsStock() || model.GetStockNum() > 0))!;

	/// <summary>Puts what he holds as near as possible to what it should be near to.</summary>
	private bool Place(IEnumerable<Point> near)
	{
		Location? place = FindPlace(stage, [.. near]);
		if (place is { } cell)
			stage.Confirm(cell.Xi, cell.Yi);
		readOn();
		stage.ChangeState(MapFormBase.STATE_MAIN);
		return place != null;
	}

	private static Location? FindPlace(MapFormBase screen, Point[] near)
	{
		(Location Place, int Distance)? best = null;
		bool[][] places = screen.buildPermissions_;
		for (int yi = 0; yi < places.Length; yi++)
		{
			for (int xi = 0; xi < places[yi].Length; xi++)
			{
				if (!places[yi][xi])
					continue;
				int distance = near.Length == 0 ? 0 : near.Min(point => Math.Abs(point.X - xi) + Math.Abs(point.Y - yi));
				// Right beside a site there has to be a way.
				if (near.Length > 0 && distance < 3)
					distance = NEAR + 3 - distance;
				if (best == null || distance < best.Value.Distance)
					best = (new Location(xi, yi, 0), distance);
			}
		}
		return best?.Place;
	}

	private void Open(SubForm window)
	{
		FormManager.GetInstance().Push(window);
		readOn();
	}
}
