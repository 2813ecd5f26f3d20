namespace Content.Rules.Finding;

/// <summary>
/// What a sensible player has at the end of each year, beginning with the start of the game. When the numbers of the tables change
/// much, these do, too.
/// </summary>
internal static class UsualGame
{
	public static readonly int[] FANS = [0, 27, 90, 200, 310, 440, 570, 700, 820, 950, 1100, 1250, 1400, 1600, 1700, 1900, 2000];

	/// <summary>Of all time.</summary>
	public static readonly int[] VISITORS = [0, 130, 300, 550, 850, 1200, 1600, 2050, 2550, 3100, 3650, 4250, 4900, 5550, 6250, 6900, 7600];
	public static readonly int[] APPEAL = [30, 210, 340, 510, 730, 910, 1150, 1350, 1550, 1850, 2450, 2800, 3400, 3900, 4600, 5300, 6500];
	public static readonly int[] SCENERY = [0, 390, 500, 620, 700, 740, 830, 840, 850, 920, 1100, 1300, 1500, 1650, 1850, 2250, 2650];

	/// <summary>Of a month.</summary>
	public static readonly int[] SALES =
	[
		0, 7_000, 25_000, 55_000, 90_000, 130_000, 160_000, 220_000, 280_000, 350_000, 480_000, 650_000, 950_000, 1_000_000, 1_300_000,
		1_500_000, 1_800_000,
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
