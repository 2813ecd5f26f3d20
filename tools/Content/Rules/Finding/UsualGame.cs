namespace Content.Rules.Finding;

/// <summary>
/// What a sensible player has at the end of each year, beginning with the start of the game. When the numbers of the tables change
/// much, these do, too.
/// </summary>
internal static class UsualGame
{
	public static readonly int[] FANS = [0, 31, 100, 230, 340, 450, 570, 690, 810, 990, 1200, 1400, 1600, 1800, 1900, 2100, 2300];

	/// <summary>Of all time.</summary>
	public static readonly int[] VISITORS = [0, 60, 190, 440, 750, 1100, 1500, 1950, 2450, 2950, 3550, 4150, 4800, 5450, 6100, 6800, 7500];
	public static readonly int[] APPEAL = [30, 230, 370, 480, 570, 620, 810, 950, 1200, 1400, 1900, 2700, 3000, 3800, 4300, 5200, 5800];
	public static readonly int[] SCENERY = [0, 440, 610, 640, 660, 660, 660, 660, 720, 720, 890, 1200, 1300, 1400, 1500, 2000, 2200];

	/// <summary>Of a month.</summary>
	public static readonly int[] SALES =
	[
		0, 5_800, 19_000, 42_000, 58_000, 86_000, 120_000, 140_000, 240_000, 380_000, 540_000, 680_000, 940_000, 980_000, 1_200_000,
		1_300_000, 1_500_000,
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
