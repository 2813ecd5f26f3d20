namespace zorva.vessa.system.social;

/// <summary>Tables of the best players, which phones have. Here there are none.</summary>
public static class Leaderboard
{
	public const int RESULT_CONNECTING = -1;
	public const int RESULT_ERROR_OS = -3;

	/// <summary>The player isn't in the table.</summary>
	public const int RESULT_ERROR_NODATA = -4;

	/// <summary>The table isn't open at present.</summary>
	public const int RESULT_ERROR_CLOSE = -5;

	/// <summary>Null without any.</summary>
	public static LeaderboardData[] GetData() => null;

	/// <summary>The phone's name for a table; empty for one that isn't there.</summary>
	public static string GetKey(int leaderboardId) => "";

	/// <summary>Opens the phone's own list.</summary>
	public static void Show()
	{
	}

	public static void Send(int leaderboardId, long score)
	{
	}

	/// <returns>Does it load?</returns>
	public static bool StartRankingLoad() => false;

	/// <summary>One of <c>RESULT_*</c>, or above 0 when the ranking is there.</summary>
	public static int IsEndRankingLoad() => RESULT_CONNECTING;

	public static string GetResultRankingLoad() => "";

	public class LeaderboardData;
}
