namespace Content.Rules.Finding;

/// <summary>
/// What a sensible player has at the end of each year, beginning with the start of the game. When the numbers of the tables change
/// much, these do, too.
/// </summary>
internal static class UsualGame
{
	public static readonly int[] FANS = [0, 33, 130, 230, 360, 470, 620, 770, 930, 1100, 1400, 1600, 1900, 2100, 2400, 2600, 3000];

	/// <summary>Of all time.</summary>
	public static readonly int[] VISITORS = [0, 72, 220, 500, 820, 1200, 1600, 2100, 2600, 3100, 3700, 4300, 4900, 5500, 6200, 6900, 7500];
	public static readonly int[] APPEAL = [30, 230, 380, 480, 780, 1000, 1400, 1700, 2000, 2600, 3400, 4300, 5600, 6200, 7000, 7500, 7900];
	public static readonly int[] SCENERY = [0, 380, 490, 530, 800, 970, 1000, 1200, 1200, 1500, 2000, 2500, 2900, 3100, 3300, 3600, 3700];

	/// <summary>Of a month.</summary>
	public static readonly int[] SALES =
	[
		0, 5_700, 23_000, 44_000, 63_000, 85_000, 120_000, 170_000, 310_000, 460_000, 630_000, 900_000, 1_200_000, 1_100_000, 1_300_000,
		1_400_000, 1_700_000,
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
