using System;

namespace data;

// Its level, and the strengthening that raises it.
public partial class ChipModel
{
	/// <summary>The time of a model that isn't being strengthened.</summary>
	public const long IDLE = int.MaxValue;

	private const int LEVEL_MAX = 5;

	// By the present level: how many times its price the next one costs.
	private static readonly int[] MONEY_FACTORS = [0, 1, 5, 16, 32, 64];
	private static readonly int[] POINT_FACTORS = [0, 1, 4, 12, 32, 64];

	[Obsolete("Nothing in the game calls this. Level has it.")]
	public int GetLevel() => Level;

	public int GetLevelMax() => LEVEL_MAX;

	/// <returns>What it is now.</returns>
	public int AddLevel(int add) => Level = Math.Clamp(Level + add, 0, LEVEL_MAX);

	[Obsolete("Nothing in the game calls this. Facilities have no experience: the player pays for each level.")]
	public int GetNextExp() => GetNextExp(Level);

	/// <summary>The experience that would lead on from a level; 0 from the last.</summary>
	[Obsolete("Nothing in the game calls this. Facilities have no experience: the player pays for each level.")]
	public int GetNextExp(int level) => level < LEVEL_MAX ? SuuchiTableData.GetValue(SuuchiTableData.TYPE_0, level) : 0;

	[Obsolete("Nothing in the game calls this. Facilities have no experience: the player pays for each level.")]
	public int GetExpAto() => GetExpAto(Level);

	/// <summary>How much of that is still missing.</summary>
	[Obsolete("Nothing in the game calls this. Facilities have no experience: the player pays for each level.")]
	public int GetExpAto(int level) => GetNextExp(level) - Exp;

	/// <summary>What the next level costs; 0 when it is paid in points.</summary>
	public int GetKyoukaCostMoney() =>
		(levelupKenkyuuPt0_ | levelupKenkyuuPt1_ | levelupKenkyuuPt2_ | levelupKenkyuuPt3_) == 0 ? levelupPrice_ * MONEY_FACTORS[Level] : 0;

	/// <summary>The kind and the number of points that the next level costs; null when it is paid in money.</summary>
	public int[] GetKyoukaCostKenkyuuPt()
	{
		int factor = POINT_FACTORS[Level];
		return Points.Pair(
			factor * levelupKenkyuuPt0_, factor * levelupKenkyuuPt1_, factor * levelupKenkyuuPt2_, factor * levelupKenkyuuPt3_)
			is [var first, ..] ? first : null;
	}

	/// <summary>How many frames a strengthening takes.</summary>
	public int GetKyoukaTimeLimit() => 2500;

	public void Start() => time_ = GetKyoukaTimeLimit();

	/// <summary>Lets a strengthening go on. Whoever finds its time at 0 raises the level.</summary>
	public void AddFrame(long frame)
	{
		if (time_ != IDLE)
			time_ = Math.Max(0, time_ - frame);
	}
}
