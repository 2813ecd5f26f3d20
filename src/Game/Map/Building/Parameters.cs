using System;
using data;

namespace map;

// Its parameters are those of its model, with what its neighbours and the ground add.
public partial class Building
{
	/// <summary>By <c>ChipModel.PARAM*</c>, but for its environment.</summary>
	private readonly int[] params_ = new int[4];

	/// <summary>What its surroundings add to its own environment. Null where that is still to be worked out.</summary>
	private int? gainedEnvironment_;

	/// <summary>Works out its parameters anew, while those of its neighbours stay.</summary>
	public void ClearCacheValue()
	{
		ForgetEnvironment();
		FindParams();
	}

	/// <param name="p">One of <c>ChipModel.PARAM*</c>.</param>
	/// <param name="force">Only for who asks, work out what it would be now.</param>
	/// <param name="bonus">With what its neighbours add, in that case.</param>
	public int GetParam(int p, bool force, bool bonus) =>
		force ? Raise(p, GetOwnParam(p), bonus: bonus)
		: p == ChipModel.PARAM1 ? Model.GetParam(p) + GetGainedEnvironment()
		: params_[p];

	/// <summary>What a parameter comes to here, with all that its neighbours, its surroundings and the ground add.</summary>
	/// <param name="own">What it is by itself: that of its kind, or the price of its goods.</param>
	/// <param name="liking">For fees, how much better than its surroundings it seems to who pays.</param>
	/// <param name="bonus">With what its neighbours add.</param>
	public int Raise(int p, int own, int liking = 0, bool bonus = true)
	{
		int value = own > 0 && bonus ? own + GetCombinationBonus(p) : own;
		if (value > 0 && p == ChipModel.PARAM2)
			value = Bonus.RaiseFee(value, GetGainedEnvironment() + liking);
		return value + GetZimenBonus(p);
	}

	[Obsolete("Nothing in the game calls this. ChipModel.GetMaxParamValue has the limit.")]
	public int GetMaxParamValue(int p) => Model.GetMaxParamValue(p) + GetCombinationBonus(p);

	/// <summary>What the ground adds.</summary>
	public int GetZimenBonus(int p) =>
		p is ChipModel.PARAM0 or ChipModel.PARAM1 && Model.GetParam(p) > 0 ? map_.GetGroundBonus(Left, Top, Right, Bottom) : 0;

	public int GetNinnki() => GetParam(ChipModel.PARAM0, false, true);

	/// <summary>What it costs each month.</summary>
	public int GetIzihi() => GetParam(ChipModel.PARAM3, false, true);

	public bool CheckGroupType(int grouptype) => Model.CheckGroupType(grouptype);

	/// <inheritdoc cref="Bonus.Damp"/>
	[Obsolete("Nothing in the game calls this. Bonus.Damp does it.")]
	public static int GetHosei(int param, int check, int step) => Bonus.Damp(param, check, step);

	/// <summary>What is left of something good that it does for the cells of a rectangle: half of it from two cells on.</summary>
	/// <param name="right">The last column.</param>
	/// <param name="bottom">The last row.</param>
	internal int Weaken(int value, int left, int top, int right, int bottom)
	{
		int dx = Math.Min(Math.Abs(left - Left), Math.Abs(right - Right));
		int dy = Math.Min(Math.Abs(top - Top), Math.Abs(bottom - Bottom));
		return Math.Max(1, Math.Max(dx, dy) >= 2 ? value / 2 : value);
	}

	internal void ForgetEnvironment() => gainedEnvironment_ = null;

	/// <summary>Works out its parameters, but for an environment that is known.</summary>
	internal void FindParams()
	{
		for (int p = ChipModel.PARAM0; p <= ChipModel.PARAM3; p++)
			params_[p] = GetParam(p, p != ChipModel.PARAM1, true);
	}

	private int GetGainedEnvironment()
	{
		if (gainedEnvironment_ is { } known)
			return known;
		// Neighbours that do each other good ask back. What they hear is without each other.
		gainedEnvironment_ = 0;
		int own = Model.GetParam(ChipModel.PARAM1);
		int gained = Raise(ChipModel.PARAM1, own) - own;
		gainedEnvironment_ = gained;
		return gained;
	}

	private int GetOwnParam(int p) => p == ChipModel.PARAM2 && IsShelf && urimono_ != null ? urimono_.GetMoney() : Model.GetParam(p);
}
