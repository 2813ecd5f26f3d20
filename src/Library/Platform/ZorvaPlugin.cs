/*
 * Answers calls for phone features with fixed values or empty bodies and keeps no state; only the
 * clock reading is live, taken from JSystem.
 */
using java.lang;

namespace zorva.vessa.native;

/// <summary>The bridge to what a phone has and a desktop lacks.</summary>
public static class ZorvaPlugin
{
	/// <summary>
	/// Ignores both arguments and reports false, so a call leaves GetClockTime unaffected.
	/// </summary>
	public static bool SetClockTime(long time, int precision) => false;

	public static long GetClockTime() => JSystem.CurrentTimeMillis();

	public static string GetReleaseNumber() => "7.0";

	public static void ShowShareChooser(string text, string url, string imagePath)
	{
	}

	public static void DeleteTmpCaptureDirectory()
	{
	}

	public static void TrophyInitialise()
	{
	}

	public static void TrophyTerminate()
	{
	}

	public static void TrophyUnlock(int trophyId)
	{
	}
}
