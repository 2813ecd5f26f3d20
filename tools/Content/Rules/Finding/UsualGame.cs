namespace Content.Rules.Finding;

/// <summary>
/// What a sensible player has at the end of each year, beginning with the start of the game. When the numbers of the tables change
/// much, these do, too.
/// </summary>
internal static class UsualGame
{
	public static readonly int[] FANS = [0, 33, 110, 230, 350, 470, 600, 770, 970, 1200, 1400, 1700, 1900, 2100, 2300, 2600, 2900];

	/// <summary>Of all time.</summary>
	public static readonly int[] VISITORS = [0, 72, 210, 470, 790, 1100, 1500, 1900, 2400, 2800, 3400, 3900, 4500, 5200, 5800, 6500, 7200];
	public static readonly int[] APPEAL = [30, 210, 350, 470, 760, 1200, 1600, 1900, 2700, 3400, 4600, 5500, 6300, 7100, 7800, 8600, 9700];
	public static readonly int[] SCENERY = [0, 340, 430, 500, 660, 1100, 1200, 1300, 1700, 2000, 2700, 3100, 3500, 3700, 4100, 4400, 5100];

	/// <summary>Of a month.</summary>
	public static readonly int[] SALES =
	[
		0, 5_600, 20_000, 40_000, 64_000, 89_000, 110_000, 160_000, 290_000, 380_000, 600_000, 760_000, 770_000, 970_000, 1_000_000,
		1_200_000, 1_600_000,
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
