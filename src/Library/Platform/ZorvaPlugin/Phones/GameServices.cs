using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.native;

// Not on a desktop: services for games, such as trophies, rankings and saves on a server. The player is never signed in.
public static partial class ZorvaPlugin
{
	public static void TrophyInitialise()
	{
	}

	public static void TrophyTerminate()
	{
	}

	public static void TrophyUnlock(int trophyId)
	{
	}

	public static bool TrophyIsUnlock(int trophyId) => false;

	public static void BackupCreate()
	{
	}

	public static bool BackupExists() => false;

	public static bool BackupRestore() => false;

	public static void iCloudLoadStart(string key)
	{
	}

	public static int iCloudLoadingCount() => 0;

	public static void iCloudLoadEnded()
	{
	}

	public static void iCloudSave(string key, byte[] dat)
	{
	}

	/// <summary>Has another device newer saves?</summary>
	public static bool iCloudCheckUpdateSync() => false;

	public static void StartArcadeSplash()
	{
	}

	public static bool IsEndArcadeSplash() => true;

	public static void AuthenticateNativeUser()
	{
	}

	/// <summary>Does the device's service for games know the player?</summary>
	public static bool IsAuthenticateNativeUser() => false;

	public static string GetAuthenticateNativeUserName() => null;

	public static Image GetAuthenticateNativeUserImage() => null;

	public static void ShowScores()
	{
	}

	public static void SendScore(string scoreID, long score)
	{
	}

	/// <param name="scoreIDs">With "|" between them.</param>
	public static void StartRankingLoad(string scoreIDs)
	{
	}

	/// <summary>Above 0 when the rankings are there, -1 while they come, less for an error.</summary>
	public static int IsEndRankingLoad() => -1;

	public static string GetResultRankingLoad() => "";

	public static void AchievementShow()
	{
	}

	/// <param name="progress">In percent.</param>
	public static void AchievementSend(string achievementID, int progress)
	{
	}

	public static void AchievementLoad()
	{
	}

	public static void AchievementResetAll() => Log.Info("[AchievementResetAll]End");

	/// <summary>In milliseconds.</summary>
	public static long GetServerResponseTime() => 0;
}
