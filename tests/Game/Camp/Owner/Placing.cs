using System;
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using map;
using zorva.vessa.type;

namespace Tests.Camp;

// Where he puts what he builds, what he plants there, and the ways that he lays.
internal sealed partial class Owner
{
	/// <summary>Plants a month, and the percentage of his money that they may take.</summary>
	private const int PLANTS = 16;
	private const int PLANT_SHARE = 10;

	/// <summary>Cells of ways a month, and what he has to have for that.</summary>
	private const int TRACKS = 12;
	private const int RICH = 10_000;

	/// <summary>Thickets that he clears in a month, and the percentage of his money that one may take.</summary>
	private const int THICKETS = 3;
	private const int THICKET_SHARE = 15;

	/// <summary>It can stand wherever facilities can.</summary>
	private const int BENCH = 61;

	/// <summary>A facility goes for another that is worth so many times as much.</summary>
	private const int OUTGROWN = 5;
	private const int OUTGROWN_SITE = 2;

	// What he minds about each cell that something else has to leave.
	private const int PLANT_LOSS = 2;
	private const int FACILITY_LOSS = 50;
	private const int SITE_LOSS = 12;

	/// <summary>What he has taken down for something better, and doesn't want back.</summary>
	private readonly HashSet<ChipModel> outgrown_ = [];

	/// <summary>Thickets take room, and hide plants.</summary>
	private void Clear()
	{
		foreach (Building thicket in Camp.buildings_.Where(static b => b.IsJamamono() && Camp.CheckLot2(b.xi_, b.yi_))
			.OrderBy(static b => b.GetRemovalCost()).Take(THICKETS).ToArray())
			if (thicket.GetRemovalCost() <= Budget * THICKET_SHARE / 100)
				Do(stage_.DestructMode, thicket.xi_, thicket.yi_);
	}

	/// <summary>Guests are faster on ways, and only come up hills where one leads.</summary>
	private void Pave()
	{
		(ChipModel way, ChipModel bench) = (ChipModel.data[ChipModel.ID_MICHI], ChipModel.data[BENCH]);
		if (Budget > RICH && surveyor_.FindStairs(
			(xi, yi) => stage_._isBuildPossible(way, xi, yi), (xi, yi) => stage_._isBuildPossible(bench, xi, yi)) is { } stairs)
			stage_.Pave(stairs.Xi, stairs.Yi);
		foreach ((int xi, int yi) in surveyor_.FindTracks().Take(Budget > RICH ? TRACKS : 0).ToArray())
			stage_.Pave(xi, yi);
		play.ReadOn();
	}

	/// <summary>What is pretty stands near the sites and what has a fee.</summary>
	private void Plant()
	{
		// Some only stand in water.
		HashSet<ChipModel> misplaced = [];
		for (int planted = 0; planted < PLANTS; planted++)
		{
			ChipModel? plant = GetOffers(ChipModel.CATEGORY_00)
				.Where(static model => model.param1Init_ > 0 && model.Check(ChipModel.FLAG_BUILDING) && model.type_ != ChipModel.TYPE_KANRIGOYA)
				.Where(model => !misplaced.Contains(model))
				.Where(static model => model.GetBuildPrice() <= Budget * PLANT_SHARE / 100)
				.MaxBy(model => (Camp.GetBuildingNum(model) == 0, playsWell ? CountDiscoveries(model) : 0, model.param1Init_, -model.GetBuildPrice()));
			if (plant == null)
				return;
			if (!Build(plant))
				misplaced.Add(plant);
		}
	}

	private bool Build(ChipModel model, Func<Rect, int?>? harmony = null) => Place(
		model.GetSize(model.frame_),
		IsPlant(model) ? Surveyor.Aim.Beauty
			: model.type_ == ChipModel.TYPE_KANRIGOYA ? Surveyor.Aim.Gate
			: Surveyor.Aim.Use,
		model.category_ == ChipModel.CATEGORY_00 ? 0 : GetWorth(model) * (playsWell && Camp.GetBuildingNum(model) == 0 ? CURIOSITY : 1), 0,
		() => stage_.BuildMode(model, -1),
		harmony ?? (playsWell ? GetHarmony(model) : null));

	/// <summary>Puts something where it is best. Plants make room for all else, and what is poor for what is worth much more.</summary>
	/// <param name="worth">What facilities are compared with.</param>
	/// <param name="siteWorth">What sites are compared with.</param>
	private bool Place(Size size, Surveyor.Aim aim, long worth, long siteWorth, Func<bool> takeUp, Func<Rect, int?>? harmony = null)
	{
		ChipModel bench = ChipModel.data[BENCH];
		bool isScenery = aim == Surveyor.Aim.Beauty;
		if (surveyor_.Find(GetLoss, size, aim, harmony) is not { } cell)
			return false;
		Rect cells = Surveyor.GetCells(cell.Xi, cell.Yi, size);
		for (int yi = cells.Top; yi < cells.Bottom; yi++)
			for (int xi = cells.Left; xi < cells.Right; xi++)
			{
				MapChip chip = Camp.Mapchips[yi][xi];
				if (chip.Building is Building { Model.category_: ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 } poor)
					outgrown_.Add(poor.Model);
				if (chip.Building != null || chip.IsOnKukaku())
					Do(stage_.DestructMode, xi, yi);
			}
		long before = S.Money;
		Do(takeUp, cell.Xi, cell.Yi);
		return S.Money < before;

		int? GetLoss(int xi, int yi)
		{
			MapChip chip = Camp.Mapchips[yi][xi];
			if (stage_._isBuildPossible(bench, xi, yi))
				return isScenery && chip.Model.type_ == ChipModel.TYPE_MICHI ? null : 0;
			if (chip.GetKukaku() is { } site)
				return OUTGROWN_SITE * GetWorth(site.data_) < siteWorth && !Camp.IsSyoutaiKukaku(chip) ? SITE_LOSS : null;
			return isScenery || chip.Building is not Building { Model: var model } || !model.IsBuildEnable() || !model.IsDestruct() ? null
				: IsPlant(model) ? PLANT_LOSS
				: IsPoor(model) && OUTGROWN * GetWorth(model) < worth ? FACILITY_LOSS
				: null;
		}
	}

	private static bool IsPlant(ChipModel model) => model.category_ == ChipModel.CATEGORY_00 && model.type_ != ChipModel.TYPE_KANRIGOYA;

	/// <summary>One of each stays, since somebody may like it. Who plays well only minds that animals stay where they live, and toilets.</summary>
	private bool IsPoor(ChipModel model) => (playsWell || Camp.GetBuildingNum(model) > 1)
		&& model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 && !IsNeeded(model);

	private static bool IsNeeded(ChipModel model) => model.type_ is ChipModel.TYPE_DOUBUTSU_SUMIKA or ChipModel.TYPE_TOIRE;

	private void Do(Func<bool> begin, int xi, int yi)
	{
		begin();
		stage_.Confirm(xi, yi);
		play.ReadOn();
		stage_.ChangeState(MapFormBase.STATE_MAIN);
	}
}
