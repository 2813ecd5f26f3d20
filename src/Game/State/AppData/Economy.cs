using System;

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

	/// <summary>The levels from January to December, and what the forecast says of them.</summary>
	public int[] economies_ = new int[12];
	public int[] forecastEconomy_ = new int[12];

	/// <summary>Plans a year.</summary>
	/// <param name="game_start">The first one?</param>
	public void InitializeEconomy(bool game_start) => throw new NotImplementedException();

	/// <summary>The present level.</summary>
	public int GetEconomy() => throw new NotImplementedException();

	/// <summary>Begins a month.</summary>
	public void UpdateEconomy(int month) => throw new NotImplementedException();

	public void SetEconomy(int economy) => S.Economy = economy;

	/// <summary>What to tell the player of a change; null for nothing.</summary>
	public string GetChangeEconomyText(int economy, int next_economy) => throw new NotImplementedException();

	/// <summary>Makes the forecast anew, with its mistakes.</summary>
	public void UpdateForecastEconomy() => throw new NotImplementedException();

	/// <summary>Makes the forecast better, up to 100.</summary>
	public void AddAnalystEconomy(int add) => throw new NotImplementedException();
}
