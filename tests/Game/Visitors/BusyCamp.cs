using System;
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using ui;

namespace Tests.Visitors;

/// <summary>
/// A camp that has everything: all land, each facility and site, animals in every den, and guests who own whatever the shop sells.
/// It begins on a morning in its third April, and people come until it is full.
/// </summary>
internal sealed class BusyCamp : NewGame
{
	/// <summary>Updates in an hour of the game, and in a month, which is as long as a day.</summary>
	public const int HOUR = AppData.HOUR_SECOND * 20;
	public const int MONTH = 24 * HOUR;

	/// <summary>How many groups stay at a time, at the most.</summary>
	private const int GROUPS = 30;

	private const int ARRIVAL_INTERVAL = 40;
	private const int GOODS = 9;

	/// <summary>The row of the river.</summary>
	private const int RIVER = 15;
	private const int BENCH = 61;

	/// <summary>Rare animals only come to a camp that is pretty and popular.</summary>
	private const int APPLE_TREE = 141;
	private const int TREES = 60;

	/// <summary>There are two of each site with so many cells.</summary>
	private const int SMALL = 9;

	// The land that is built on, with its last column and row.
	private const int FIRST = 2;
	private const int LAST_COLUMN = 38;
	private const int LAST_ROW = 33;

	private readonly Character[] guests_;
	private readonly bool[,] taken_ = new bool[LAST_ROW + 1, LAST_COLUMN + 1];
	private int frame_;
	private int arrivals_;

	/// <param name="isMeadow">Is there nothing but sites, grass and a river? Then guests have to pass the time by themselves.</param>
	/// <param name="phase">The frame of the game in which it begins, from 0 to 19: some things only happen in each twentieth.</param>
	public BusyCamp(int seed = 0, bool isMeadow = false, int phase = 0)
		: base(year: 3, hour: 7)
	{
		S.RandomSeed = seed;
		AppData.Frame = phase;
		EndStory();
		Building.StopCombinationEffect = true;
		Hub.world_.Add(new GameMap());
		Map.Load(ChipModel.MAPFOLDER, "map00.mab");
		guests_ = [.. Character.data.Where(static chara => chara?.type_ == Character.TYPE_CHARACTER && chara.IsCustomer())];
		Equip();
		Build(isMeadow);
	}

	public GameMap Map => Hub.map_;
	public Human[] Visitors => Hub.world_.GetObjects<Human>();

	/// <summary>Do people still come?</summary>
	public bool IsOpen { get; set; } = true;

	public void Step()
	{
		if (IsOpen && frame_++ % ARRIVAL_INTERVAL == 0 && !StayTime.IsNight && !StayTime.IsYuugata)
			Arrive();
		// Only who leads a party knows that it is on its way out.
		if (Map.syoutaiHuman_?.group_?.GetTopGroupOwner()?.IsExit() == true)
			(Map.syoutai_, Map.syoutaiKukaku_, Map.syoutaiHuman_) = (null, null, null);
		Step(Hub.world_);
		// A fever would tell the player.
		S.FeverValue = 0;
	}

	/// <inheritdoc cref="NewGame.Reload"/>
	public void Reload() => Reload(ref Hub.world_);

	/// <summary>Gives the goods of the shop out, so that everybody has a tent and something else each.</summary>
	private void Equip()
	{
		UrimonoData[] goods = [.. UrimonoData.data.Where(static row => row != null)];
		UrimonoData[] tents = [.. goods.Where(static row => row.chipModel_.Any(static id => ChipModel.data[id] is { type_: ChipModel.TYPE_TENT } tent && !tent.IsTarp()))];
		for (int i = 0; i < guests_.Length; i++)
		{
			guests_[i].state_ = Character.STATE_FINDED;
			guests_[i].AddKounyuu(new Character.Kounyuu(tents[i % tents.Length], 0, 1, null));
			for (int j = 0; j < GOODS; j++)
				guests_[i].AddKounyuu(new Character.Kounyuu(goods[(i * GOODS + j) % goods.Length], 0, 1, null));
		}
	}

	private void Build(bool isMeadow)
	{
		Map.PurchaseLotCount = Map.LOT_INFO.Length - 1;
		Map.BeginUpdate();
		for (int yi = FIRST; yi <= LAST_ROW; yi++)
			for (int xi = FIRST; xi <= LAST_COLUMN; xi++)
				Clear(Map.Mapchips[yi][xi]);
		Place(ChipModel.data[ChipModel.ID_KANRIGOYA2]);
		LayRiver();
		// Sites lie among the facilities.
		Queue<KukakuData> sites = new(Sites.Concat(Sites.Where(static site => site.GetWidthNum() * site.GetHeightNum() <= SMALL)));
		ChipModel[] facilities = isMeadow ? [] : GetFacilities();
		for (int i = 0; i < facilities.Length; i++)
		{
			facilities[i].Level = facilities[i].GetLevelMax();
			Place(facilities[i]);
			if (i % 4 == 0 && sites.TryDequeue(out KukakuData? site))
				Lay(site);
		}
		while (sites.TryDequeue(out KukakuData? site))
			Lay(site);
		Map.EndUpdate();
		Map.Clean();
		foreach (Building building in Map.buildings_)
			building.UpdateCombinations(false, true);
		Map.UpdateWay();
		Map.ClearCacheValue();
	}

	/// <summary>Along the upper edge, with bridges and stones to stand on.</summary>
	private void LayRiver()
	{
		for (int xi = FIRST; xi <= LAST_COLUMN; xi++)
		{
			taken_[RIVER, xi] = true;
			Map.Build(ChipModel.ID_KAWA_RANGE, xi, RIVER, true);
			if (xi % 3 == 0)
				Map.Build(xi % 2 == 0 ? ChipModel.ID_HASHI : ChipModel.ID_IWABA, xi, RIVER, true);
		}
	}

	private static IEnumerable<KukakuData> Sites => KukakuData.data.Where(static site => site != null);

	/// <summary>One of each, followed by those where guests take what they have got there. Benches are everywhere.</summary>
	private static ChipModel[] GetFacilities()
	{
		List<ChipModel> found = [];
		// Plants fill the gaps.
		foreach (ChipModel model in ChipModel.data.Where(IsFacility).OrderBy(static model => (!model.IsVisit(), model.id_ * 37 % 101)))
			Add(model);
		return [.. found, .. Enumerable.Repeat(ChipModel.data[APPLE_TREE], TREES)];

		void Add(ChipModel model)
		{
			if (found.Contains(model))
				return;
			found.Add(model);
			if (found.Count % 8 == 0)
				found.Add(ChipModel.data[BENCH]);
			foreach (SyouhinData goods in model.GetSyouhinList())
				foreach (ChipModel next in ChipModel.data.Where(next => IsFacility(next) && goods.CheckNextChipModel(next)).Take(1))
					Add(next);
		}
	}

	private static bool IsFacility(ChipModel? model) =>
		model is { category_: <= ChipModel.CATEGORY_02, type_: not ChipModel.TYPE_KANRIGOYA } && model.IsBuildEnable()
		&& model.Check(ChipModel.FLAG_BUILDING) && model.id_ is not (ChipModel.ID_HASHI or ChipModel.ID_IWABA);

	private void Clear(MapChip chip)
	{
		if (chip.Building != null)
			Map.Destruct(chip);
		chip.Layers = [];
		Map.Build(ChipModel.ID_GRASS, chip.Xi, chip.Yi, 0, true);
	}

	private void Place(ChipModel model)
	{
		(int xi, int yi) = FindRoom(model.GetWidthNum(), model.GetHeightNum(), model.IsVisit() || model.Check(ChipModel.FLAG_GROUND) ? 1 : 0);
		Map.Build(model.id_, xi, yi, true);
	}

	private void Lay(KukakuData site)
	{
		(int xi, int yi) = FindRoom(site.GetWidthNum(), site.GetHeightNum(), 1);
		Map.BuildKukaku(xi, yi, site, 0, false);
	}

	/// <summary>Finds free cells, as near to the entrance as possible.</summary>
	/// <param name="way">How many cells stay free above them and on their left.</param>
	private (int Xi, int Yi) FindRoom(int width, int height, int way)
	{
		(width, height) = (width + way, height + way);
		for (int yi = LAST_ROW; yi - height + 1 >= FIRST; yi--)
			for (int xi = LAST_COLUMN; xi - width + 1 >= FIRST; xi--)
				if (Take(xi - width + 1, yi - height + 1, xi, yi))
					return (xi, yi);
		throw new InvalidOperationException("The camp is full");
	}

	private bool Take(int left, int top, int right, int bottom)
	{
		for (int yi = top; yi <= bottom; yi++)
			for (int xi = left; xi <= right; xi++)
				if (taken_[yi, xi])
					return false;
		for (int yi = top; yi <= bottom; yi++)
			for (int xi = left; xi <= right; xi++)
				taken_[yi, xi] = true;
		return true;
	}

	private void Arrive()
	{
		if (Map.HumanGroupList.Count(static group => group.Owner is { type_: Human.TYPE_CUSTOMER } owner && !owner.IsExit()) >= GROUPS)
			return;
		arrivals_++;
		List<Kukaku> sites = Map.GetSyukuhakuKukaku2((Character?)null);
		if (arrivals_ % 3 == 0 || sites.Count == 0)
		{
			Send([guests_[arrivals_ % guests_.Length]], null);
			return;
		}
		Kukaku site = sites[arrivals_ % sites.Count];
		if (Map.syoutai_ == null && arrivals_ % 4 == 0)
			SendTour(site);
		else
			Send(Enumerable.Range(arrivals_ * 5, site.data_.syukuhakusuu_).Select(i => guests_[i % guests_.Length]), site);
	}

	/// <summary>Somebody whom the camp has invited, with a guide.</summary>
	private void SendTour(Kukaku site)
	{
		SyoutaiData[] tours = [.. SyoutaiData.data.Where(static tour => tour?.Chara.type_ == Character.TYPE_CHARACTER)];
		(Map.syoutai_, Map.syoutaiKukaku_, Map.syoutaiSentakushi_) = (tours[arrivals_ % tours.Length], site, []);
		Map.syoutaiHuman_ = Send([Character.data[Character.ID_GUIDE], Map.syoutai_.Chara], site).Humans[1];
	}

	/// <param name="site">Null for those who leave the same day.</param>
	private HumanGroup Send(IEnumerable<Character> people, Kukaku? site)
	{
		List<Building> entrances = Map.GetBuildingList(ChipModel.ID_DEIRIGUCHI);
		Building entrance = entrances[arrivals_ % entrances.Count];
		HumanGroup? group = null;
		foreach (Character chara in people)
		{
			chara.Randomize();
			Human human = Hub.world_.Add(new Human(Map, Human.TYPE_CUSTOMER, chara.id_, false) { Position = entrance.GetCenter(), fade_ = 1 });
			if (group == null)
				group = Map.CreateHumanGroup(human, HumanGroup.TYPE_SYUUDAN);
			else
				group.AddHuman(human);
			human.MyHome = group.Owner.MyHome ?? Map.CreateHome(human);
			if (site != null)
				continue;
			human.flag_ |= Human.FLAG_HIGAERI;
			if (chara.GetRandomTarp() is { } tarp)
				human.soubi_.Add(tarp);
		}
		site?.ReserveGroup = group;
		return group!;
	}
}
