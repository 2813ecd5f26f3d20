using System;
using savedata;

namespace ui;

// Whatever the player earns and spends ends here.
public partial class AppData
{
	// The kinds of points for research.
	public const int KENKYUU_PT0 = 0;
	public const int KENKYUU_PT1 = 1;
	public const int KENKYUU_PT2 = 2;
	public const int KENKYUU_PT3 = 3;
	public const int KENKYUU_PT_EMD = 4;

	public const int KENKYUU_PT_MAX = 99_999;
	private const long MONEY_MAX = 999_999_999_999;

	public static readonly string[] KENKYUU_PT_NAME = ["ｸﾞﾙﾒ", "ﾚｼﾞｬｰ", "学び", "癒し"];

	/// <summary>Changes of the points that the player can still take back.</summary>
	private readonly int[] _tmp_kenkyuuPt = new int[KENKYUU_PT_EMD];

	/// <returns>What there is now.</returns>
	public long AddMoney(long add)
	{
		S.Money = Math.Min(S.Money + add, MONEY_MAX);
		if (S.Ending != 1 && S.Money > GetMoneyHighScore())
		{
			S.System.strMoneyHighscoreName = S.strName;
			SetMoneyHighScore(S.Money);
		}
		return S.Money;
	}

	/// <summary>The player may get into debt.</summary>
	/// <inheritdoc cref="AddMoney"/>
	public long SubMoney(long sub) => S.Money -= sub;

	/// <summary>Can the player pay this?</summary>
	public bool CheckMoney(long price) => price <= 0 || S.Money >= price;

	/// <summary>Counts sales.</summary>
	public void AddUriage(long add)
	{
		S.MonthUriage += add;
		S.NennkanUriage += add;
		S.MonthUriageSaikou = Math.Max(S.MonthUriageSaikou, S.MonthUriage);
		S.NennkanUriageSaikou = Math.Max(S.NennkanUriageSaikou, S.NennkanUriage);
	}

	/// <summary>Counts visitors.</summary>
	public void AddRaijyousuu(int add)
	{
		S.MonthRaijyousuu += add;
		S.NennkanRaijyousuu += add;
		S.RuikeiRaijyousuu += add;
		S.MonthRaijyousuuSaikou = Math.Max(S.MonthRaijyousuuSaikou, S.MonthRaijyousuu);
	}

	/// <summary>The points of a kind, with the changes that can still be taken back.</summary>
	public int GetKenkyuuPt(int p) => Limit(SavedPoints(p) + _tmp_kenkyuuPt[p]);

	/// <param name="temp">Can it be taken back?</param>
	/// <returns>What there is now.</returns>
	public int AddKenkyuuPt(int p, int add, bool temp)
	{
		if (temp)
		{
			_tmp_kenkyuuPt[p] += add;
			return GetKenkyuuPt(p);
		}
		return SavedPoints(p) = Limit(SavedPoints(p) + add);
	}

	/// <inheritdoc cref="AddKenkyuuPt"/>
	public int SubKenkyuuPt(int p, int sub, bool temp) => AddKenkyuuPt(p, -sub, temp);

	/// <summary>Makes all changes last.</summary>
	public void CommitKenkyuuPt()
	{
		for (int p = 0; p < KENKYUU_PT_EMD; p++)
			SavedPoints(p) = GetKenkyuuPt(p);
		RollbackKenkyuuPt();
	}

	/// <summary>Takes all changes back.</summary>
	public void RollbackKenkyuuPt() => Array.Clear(_tmp_kenkyuuPt);

	[Obsolete("Nothing in the game calls this.")]
	public long GetMedal() => S.Medal;

	[Obsolete("Nothing in the game calls this.")]
	public long AddMedal(long add) => S.Medal += add;

	[Obsolete("Nothing in the game calls this.")]
	public long SubMedal(long sub) => S.Medal -= sub;

	/// <summary>The best score at the end of a game.</summary>
	public long GetHighScore() => S.System.Highscore;

	public void SetHighScore(long score) => S.System.Highscore = score;

	[Obsolete("Nothing in the game calls this.")]
	public long GetNetHighScore() => S.System.NetHighscore;

	[Obsolete("Nothing in the game calls this.")]
	public void SetNetHighScore(long score) => S.System.NetHighscore = score;

	/// <summary>The most money that anybody had before the end of a game.</summary>
	public long GetMoneyHighScore() => S.System.MoneyHighscore;

	public void SetMoneyHighScore(long score) => S.System.MoneyHighscore = score;

	[Obsolete("Nothing in the game calls this.")]
	public long GettMoneyNetHighScore() => S.System.MoneyNetHighscore;

	[Obsolete("Nothing in the game calls this.")]
	public void SettMoneyNetHighScore(long score) => S.System.MoneyNetHighscore = score;

	private static ref int SavedPoints(int p) => ref S.ints[SaveData.SAVEI_KENKYUU_PT0 + p];

	private static int Limit(int points) => Math.Clamp(points, 0, KENKYUU_PT_MAX);
}
