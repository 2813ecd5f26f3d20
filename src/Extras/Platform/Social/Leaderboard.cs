using System.Linq;
using java.lang;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.system.social;

/// <summary>Rankings of the best players, which some devices have. The game knows each by its row in a table.</summary>
public static class Leaderboard
{
	public const int RESULT_CONNECTING = -1;
	public const int RESULT_ERROR = -2;
	public const int RESULT_ERROR_OS = -3;

	/// <summary>The player isn't in the ranking.</summary>
	public const int RESULT_ERROR_NODATA = -4;

	/// <summary>The ranking isn't open at present.</summary>
	public const int RESULT_ERROR_CLOSE = -5;

	/// <summary>Null before the game has set it.</summary>
	internal static LeaderboardData[] leaderboardDatas_;

	/// <param name="leaderboards">
	/// For each, with tabs between them: a number and the device's name for it, and perhaps 0 to leave it out and a title. Null
	/// changes nothing.
	/// </param>
	public static void SetData(string[] leaderboards)
	{
		if (leaderboards != null)
			leaderboardDatas_ = SocialTable.Read(leaderboards, Read);
	}

	public static LeaderboardData[] GetData() => leaderboardDatas_;

	/// <summary>Does the device know the player?</summary>
	public static bool IsLogin() => ZorvaPlugin.IsAuthenticateNativeUser();

	/// <summary>Opens the device's own list.</summary>
	public static void Show() => ZorvaPlugin.ShowScores();

	public static void Send(int leaderboardId, long score)
	{
		if (GetKey(leaderboardId) is not { Length: > 0 } key)
			return;
		Log.Info($"Leaderboard.SendS( {key} / {score} )");
		ZorvaPlugin.SendScore(key, score);
	}

	/// <summary>The device's name for a ranking; empty for one that isn't there or isn't in use.</summary>
	public static string GetKey(int leaderboardId)
	{
		LeaderboardData leaderboard = SocialTable.Find(nameof(Leaderboard), leaderboardDatas_, leaderboardId);
		if (leaderboard is not { enable_: false })
			return leaderboard?.key_ ?? "";
		SocialTable.LogError(nameof(Leaderboard), leaderboardId, "Flag Disable");
		return "";
	}

	/// <summary>The device's names for all rankings in use, with "|" between them.</summary>
	public static string GetAllKey()
	{
		if (leaderboardDatas_ == null)
			return "";
		string keys = string.Join('|', leaderboardDatas_.Where(data => data.enable_ && data.key_ != "").Select(data => data.key_));
		Log.Info($"GetAllKey({keys})");
		return keys;
	}

	/// <returns>Is there anything to load?</returns>
	public static bool StartRankingLoad()
	{
		string keys = GetAllKey();
		Log.Info($"StartRankingLoad({keys})");
		if (keys == "")
			return false;
		ZorvaPlugin.StartRankingLoad(keys);
		return true;
	}

	/// <summary>One of <c>RESULT_*</c>, or above 0 when the rankings are there.</summary>
	public static int IsEndRankingLoad() => ZorvaPlugin.IsEndRankingLoad();

	public static string GetResultRankingLoad() => ZorvaPlugin.GetResultRankingLoad();

	private static LeaderboardData Read(string[] row) =>
		new(JInteger.ParseInt(row[0]), row[1], row.Length > 3 ? row[3] : "", row.Length < 3 || JInteger.ParseInt(row[2]) != 0);

	/// <param name="enable">Is it in use?</param>
	public sealed class LeaderboardData(int id, string key, string title, bool enable)
	{
		public readonly int id_ = id;
		public readonly string key_ = key;
		public readonly string title_ = title;
		public readonly bool enable_ = enable;

		// For the game to keep what it has heard of the player's place. The date is in milliseconds, and -1 for none.
		public int score_;
		public int ranking_;
		public long date_ = -1;
	}
}
