namespace Content.Rules.Finding;

/// <summary>
/// What a sensible player has at the end of each year, beginning with the start of the game. When the numbers of the tables change
/// much, these do, too.
/// </summary>
internal static class UsualGame
{
	public static readonly int[] FANS = [0, 35, 90, 180, 280, 410, 550, 710, 890, 1100, 1300, 1500, 1800, 2100, 2400, 2700, 2700];

	/// <summary>Of all time.</summary>
	public static readonly int[] VISITORS = [0, 130, 340, 590, 880, 1200, 1600, 2000, 2400, 2900, 3500, 4200, 4900, 5700, 6600, 7400, 7400];
	public static readonly int[] APPEAL = [30, 260, 410, 670, 940, 1300, 1700, 2100, 2600, 3100, 3700, 4300, 5000, 5700, 6500, 7400, 7400];
	public static readonly int[] SCENERY = [0, 240, 390, 810, 1100, 1500, 1900, 2100, 2400, 2700, 2700, 2700, 2900, 3100, 3100, 3100, 3100];

	/// <summary>Of a month.</summary>
	public static readonly int[] SALES =
	[
		0, 11_000, 31_000, 55_000, 86_000, 140_000, 190_000, 300_000, 390_000, 510_000, 670_000, 830_000, 1_100_000, 1_500_000, 1_700_000,
		1_900_000, 1_900_000,
	];

	/// <summary>The size of the camp by the parcels that were bought, in cells.</summary>
	public static readonly int[] LAND = [360, 572, 676, 780, 960, 1088, 1216, 1444];

	/// <param name="figures">One of the rows above.</param>
	/// <param name="month">Counted from January of the first year, which is 1.</param>
	public static int Get(int[] figures, int month)
	{
		(int year, int rest) = int.DivRem(month - 1, 12);
		return year + 1 < figures.Length ? figures[year] + (figures[year + 1] - figures[year]) * rest / 12 : figures[^1];
	}
}
