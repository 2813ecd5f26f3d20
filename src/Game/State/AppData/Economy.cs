using System;
using System.Linq;
using zorva.vessa.ui;

namespace ui;

// How keen the public is on camping. Each year has its plan, from April on.
public partial class AppData
{
	public const int ECONOMY_CRISIS = 0;
	public const int ECONOMY_WEAK = 1;
	public const int ECONOMY_NORMAL = 2;
	public const int ECONOMY_GOOD = 3;

	/// <summary>Only while there is a fever.</summary>
	public const int ECONOMY_BUBBLE = 4;
	public const int ECONOMY_END = 5;

	public static readonly string[] ECONOMY_TEXT = ["なし", "低い", "普通 ", "高い", "最高"];

	/// <summary>How many more or fewer visitors there may be, in percent.</summary>
	public static readonly int[] ECONOMY_POINT = [-50, -25, 0, 25, 50];

	/// <summary>How probable the levels are, and how much more so after another one.</summary>
	public static readonly (int Weight, int Change)[] ECONOMY_RATIO = [(20, 0), (30, 5), (55, 15), (70, 20), (0, 0)];

	private const int MONTHS = 12;

	// Indexes of the plan.
	private const int MARCH = 2;
	private const int APRIL = 3;

	/// <summary>The last year that nothing bad happens in.</summary>
	private const int LAST_EASY_YEAR = 2;

	private static readonly int[] FIRST_YEAR = [2, 2, 2, 2, 2, 3, 3, 3, 3, 3, 3, 2];

	/// <summary>The levels from January to December, and what the forecast says of them.</summary>
	public int[] economies_ = new int[MONTHS];
	public int[] forecastEconomy_ = new int[MONTHS];

	/// <summary>Plans a year.</summary>
	/// <param name="game_start">The first one? It is the same in all games, and drawn all the same.</param>
	public void InitializeEconomy(bool game_start)
	{
		(int month, int count) = game_start ? (APRIL + 1, MONTHS - 2) : (APRIL, MONTHS);
		(int level, int run) = game_start ? (ECONOMY_NORMAL, 1) : (economies_[MARCH], CountRun(MARCH));
		int[] plan = new int[MONTHS];
		for (; count > 0; count--, month++)
		{
			int next = DrawEconomy(level, run);
			run = next == level ? run + 1 : 1;
			plan[month % MONTHS] = level = next;
		}
		Soften(plan, ECONOMY_CRISIS);
		Soften(plan, ECONOMY_WEAK);
		economies_ = game_start ? [.. FIRST_YEAR] : plan;
		UpdateForecastEconomy();
	}

	/// <summary>The present level.</summary>
	public int GetEconomy() => IsFever() ? ECONOMY_BUBBLE : S.Economy;

	/// <summary>Begins a month.</summary>
	public void UpdateEconomy(int month) => SetEconomy(economies_[month - 1]);

	public void SetEconomy(int economy) => S.Economy = economy;

	/// <summary>What to tell the player of a change; null for nothing.</summary>
	public string GetChangeEconomyText(int economy, int next_economy) =>
		economy < next_economy ? Language.LT("<co=25,85,255>キャンプ熱が高まっています!!</co>") : null;

	/// <summary>Makes the forecast anew, with its mistakes.</summary>
	public void UpdateForecastEconomy() => forecastEconomy_ = Array.ConvertAll(economies_, Forecast);

	/// <summary>Makes the forecast better, up to 100.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void AddAnalystEconomy(int add)
	{
		S.AnalystEconomy = Math.Min(S.AnalystEconomy + add, 100);
		UpdateForecastEconomy();
	}

	/// <summary>For how many months the level has been the same.</summary>
	private int CountRun(int last) =>
		Enumerable.Range(0, MONTHS).TakeWhile(back => economies_[(last - back + MONTHS) % MONTHS] == economies_[last]).Count();

	/// <param name="level">That of the month before.</param>
	/// <param name="run">For how many months it has been so.</param>
	private static int DrawEconomy(int level, int run)
	{
		switch (level)
		{
			case ECONOMY_GOOD when run >= 3:
				return ECONOMY_WEAK;
			case ECONOMY_NORMAL when run >= 3:
			case ECONOMY_CRISIS when run >= 2:
				return ECONOMY_GOOD;
		}
		bool easy = GetGameCalendar().Year <= LAST_EASY_YEAR;
		int[] weights = [.. ECONOMY_RATIO.Select((ratio, next) => next == level ? ratio.Weight : ratio.Weight + ratio.Change)];
		if (easy)
			weights[ECONOMY_CRISIS] = 0;
		int draw = Random(weights.Sum());
		int drawn = 0;
		while ((draw -= weights[drawn]) >= 0)
			drawn++;
		return drawn;
	}

	/// <summary>Leaves one month of a bad level, and in the first years none.</summary>
	private static void Soften(int[] plan, int level)
	{
		int from = GetGameCalendar().Year <= LAST_EASY_YEAR ? 0 : Array.IndexOf(plan, level) + 1;
		for (int month = from; month < plan.Length; month++)
		{
			if (plan[month] == level)
				plan[month] = ECONOMY_NORMAL;
		}
	}

	private static int Forecast(int level)
	{
		bool certain = Random(100) <= S.AnalystEconomy;
		return certain || Random(100) % 2 == 0 ? level : (level + 1) % ECONOMY_END;
	}
}
