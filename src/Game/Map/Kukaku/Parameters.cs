using System;
using data;
using map;

namespace game;

// What it offers, and what it costs to stay there.
public partial class Kukaku
{
	// What a plant of a season adds to popularity, and what to the rest when it is out of season.
	private const int SEASONAL_POPULARITY = 5;
	private const int OUT_OF_SEASON = 2;

	/// <summary>What the facilities around it add up to.</summary>
	private static readonly int[] SUMS = [ChipModel.PARAM0, ChipModel.PARAM1, ChipModel.PARAM3];

	/// <summary>The percentage of the pleasure that an invited guest has.</summary>
	private const int INVITED_PERCENT = 50;

	/// <summary>Popularity, environment, the fee of a stay, and upkeep.</summary>
	private readonly int[] params_ = new int[4];

	/// <summary>Works out what it offers from what the facilities around it are worth. What guests put up beside their tents doesn't count.</summary>
	public void ClearCacheValue()
	{
		int ground = Camp.GetGroundBonus(Left, Top, Right, Bottom);
		(params_[ChipModel.PARAM0], params_[ChipModel.PARAM1], params_[ChipModel.PARAM3]) = (ground, ground, 0);
		foreach (Building b in GetBuildingList(true, null))
			if (!b.Model.IsCampChipModel())
				foreach (int p in SUMS)
					if (GetGain(b, p) is > 0 and var gain)
						params_[p] += b.Weaken(gain, Left, Top, Right, Bottom);
		params_[ChipModel.PARAM2] = Bonus.RaiseFee(data_.GetRyoukin(), GetParam(ChipModel.PARAM1));
	}

	/// <param name="p">0 for popularity, 1 for environment, 3 for upkeep.</param>
	public int GetParam(int p) => params_[p];

	/// <summary>The fee of a stay.</summary>
	public int GetSyukuhakuRyoukin() => params_[ChipModel.PARAM2];

	/// <summary>The part of the fee that its surroundings bring.</summary>
	public int GetSyukuhakuRyoukinBonus() => GetSyukuhakuRyoukin() - data_.GetRyoukin();

	/// <summary>How much a stay pleases somebody.</summary>
	public int GetBonusManzokuPt(Human human)
	{
		int popularity = GetParam(ChipModel.PARAM0);
		if (popularity < 1)
			return 0;
		int bonus = Bonus.Draw(popularity, Bonus.Raise(popularity, Bonus.DampEnvironment(GetParam(ChipModel.PARAM1))));
		return Camp.IsInvited(human) ? bonus * INVITED_PERCENT / 100 : bonus;
	}

	/// <inheritdoc cref="Building.GetHosei"/>
	[Obsolete("Nothing in the game calls this. Bonus.Damp does it.")]
	public static int GetHosei(int param, int check, int step) => Bonus.Damp(param, check, step);

	/// <summary>What a facility beside it adds.</summary>
	private static int GetGain(Building b, int p) => b.Model switch
	{
		{ category_: not ChipModel.CATEGORY_00 } => b.GetParam(p, false, true),
		{ seasonFlag_: 0 } => p == ChipModel.PARAM0 ? 0 : b.GetParam(p, false, true),
		_ when p == ChipModel.PARAM0 => SEASONAL_POPULARITY,
		_ => b.IsInSeason ? b.GetParam(p, false, true) : OUT_OF_SEASON,
	};
}
