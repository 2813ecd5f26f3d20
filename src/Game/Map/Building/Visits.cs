using System;
using System.Collections.Generic;
using data;
using game;
using ui;
using zorva.vessa.type;

namespace map;

// What a visit costs and brings.
public partial class Building
{
	/// <summary>The percentage of the pleasure that an invited guest has.</summary>
	private const int INVITED_PERCENT = 150;

	// What scenery gives, without seasons and in one of its seasons.
	private const int SCENERY_PLEASURE = 1;
	private const int SEASON_PLEASURE = 2;

	// Points beyond the usual come with this chance in percent, times that of the kind of customer.
	private const float RAISED_POINTS_CHANCE = 30f;
	private static readonly int[] RAISED_POINTS_PERCENT = [0, 50, 100, 125, 150, 175, 200];
	private const int POINTS_LIMIT = 10;

	// Up to where it shows that a tent goes up: from the middle of a site, and from that of the tent alone.
	private const int TENT_HEIGHT = 42;
	private const int TENT_ALONE_HEIGHT = 12;

	/// <summary>Can somebody go there now?</summary>
	public bool IsStayOK()
	{
		if (IsConstructing())
			return false;
		if (IsShelf && map_.IsShop)
			return true;
		if (Model.type_ == ChipModel.TYPE_TENT)
			return !IsInTheWorks;
		if (Model.IsCampChipModel() && Model.type_ != ChipModel.TYPE_RENTAL_SHISETSU)
			return true;
		return Model.IsVisit() && (!StayTime.IsNight || GetCombinationBonus(CombinationData.CHIP_PARAM_TYPE8) > 0);
	}

	/// <summary>How many are there or on their way.</summary>
	public int GetVisitorNum()
	{
		int count = 0;
		foreach (Human human in apdat_.world_.GetObjects<Human>())
			if (human.Visit == this && !human.VisitFinish)
				count++;
		return count;
	}

	/// <summary>What a visitor pays.</summary>
	/// <param name="human">Null for nobody in particular.</param>
	/// <param name="addparam1">Environment beside its own.</param>
	public int GetRyoukin(Human human, int addparam1) =>
		Raise(ChipModel.PARAM2, Model.GetParam(ChipModel.PARAM2), GetLiking(human) + addparam1);

	/// <summary>The part of the fee that its surroundings bring. What is free stays free.</summary>
	public int GetRyoukinKankyouBonus() => GetRyoukin(null, 0) is > 0 and var fee
		? fee - Model.GetParam(ChipModel.PARAM2) - GetCombinationBonus(ChipModel.PARAM2)
		: 0;

	/// <summary>What a visitor pays beyond the usual fee.</summary>
	public int GetRyoukinBonus(Human human) => GetRyoukin(human, 0) - GetParam(ChipModel.PARAM2, false, true);

	/// <summary>How much a visit pleases somebody.</summary>
	public int GetBonusManzokuPt(Human human)
	{
		if (IsScenery)
			return Model.type_ == ChipModel.TYPE_KANRIGOYA ? 0 : !IsSeasonal ? SCENERY_PLEASURE : IsInSeason ? SEASON_PLEASURE : 0;
		int popularity = GetParam(ChipModel.PARAM0, false, true);
		if (popularity < 1)
			return 0;
		bool isInvited = map_.IsInvited(human);
		int liking = GetLiking(isInvited ? map_.syoutaiHuman_ : human);
		int environment = Bonus.DampEnvironment(GetParam(ChipModel.PARAM1, false, true));
		int bonus = Bonus.Draw(Bonus.Raise(popularity, liking), Bonus.Raise(popularity, environment + liking));
		return isInvited ? bonus * INVITED_PERCENT / 100 : bonus;
	}

	/// <summary>The points that a visit may yield: their kind, and how many.</summary>
	public List<int[]> GetKenkyuuPt() => Model.GetKenkyuuPt();

	/// <summary>Draws the points that a visit yields.</summary>
	/// <param name="type">-1 for none.</param>
	public void GetRandomKenkyuuPt(Human human, out int type, out int value)
	{
		(type, value) = (-1, 0);
		List<int[]> points = GetKenkyuuPt();
		if (points.Count == 0)
			return;
		int[] drawn = points[AppData.Random(points.Count)];
		(type, value) = (drawn[0], drawn[1]);
		int liking = GetLiking(human);
		float chance = RAISED_POINTS_PERCENT[Math.Clamp(liking, 0, RAISED_POINTS_PERCENT.Length - 1)] * RAISED_POINTS_CHANCE / 100;
		if (chance <= AppData.Random(100))
			return;
		int level = AppData.Random(Model.Level);
		int environment = GetParam(ChipModel.PARAM1, false, true);
		value = Bonus.Draw(level + Bonus.Raise(value, liking), level + Bonus.Raise(value, liking + environment));
		value = Bonus.Damp(value, POINTS_LIMIT, POINTS_LIMIT);
	}

	/// <summary>Where it shows that a tent goes up.</summary>
	public Point GetTentEffectPoint()
	{
		Kukaku plot = GetKukaku();
		return (plot?.Width, plot?.Height) switch
		{
			(2, 2) => plot.GetCenterPoint() - new Point(0, TENT_HEIGHT, 0),
			(3, 2) => plot.GetCenterPoint() - new Point(GameMap.STEP_X, GameMap.STEP_Y + TENT_HEIGHT, 0),
			(2, 3) => plot.GetCenterPoint() - new Point(-GameMap.STEP_X, GameMap.STEP_Y + TENT_HEIGHT, 0),
			_ => GetCenter() - new Point(0, GameMap.STEP_Y * Model.GetHeightNum() + TENT_ALONE_HEIGHT, 0),
		};
	}

	/// <summary>How much somebody's kind of customer likes it; 0 for nobody.</summary>
	private int GetLiking(Human human)
	{
		int kind = human?.GetCharacter()?.kyakusou_ ?? -1;
		return (uint)kind < (uint)Model.kyakusou_.Length ? Model.kyakusou_[kind] : 0;
	}
}
