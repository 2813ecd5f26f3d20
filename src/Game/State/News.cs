using System;
using System.Linq;
using main;
using savedata;
using ui.formula;
using zorva.framework.script;

/// <summary>
/// Leaves the player time to look at his camp. Windows that he hasn't asked for are counted, and what can wait only comes when there have been
/// few of them. What each month ends with doesn't count, or the story would wait for years.
/// </summary>
public static class News
{
	/// <summary>So many windows open in a minute of play. The clock stands while they are read and while the player builds.</summary>
	private const int MOST = 3;
	private const long MINUTE = 5 * GameCalender.TIME_HOUR;

	/// <summary>So long nothing follows a window, whoever has asked for that.</summary>
	private const long PAUSE = MINUTE / 5;

	/// <summary>What waits for this hour is a story of the night.</summary>
	private const int EVENING = 17;

	/// <summary>Is a part of the story due that needs more room? Then nobody introduces himself, or it would never come.</summary>
	public static bool IsAwaited { get; set; }

	private static Span<long> Times => S.lngs.AsSpan(SaveData.SAVEL_TOLD_TIMES[0], MOST);

	/// <summary>May so many windows open now?</summary>
	public static bool HasRoom(int windows = 1) =>
		windows == 0 || S.Gametime - S.WindowTime >= PAUSE && S.Gametime - Times[windows - 1] >= MINUTE;

	/// <summary>Does it belong into the night? Nights are short, so nothing else is told there.</summary>
	/// <param name="terms">The conditions of what there is to tell.</param>
	public static bool IsNightly(ScriptData terms) =>
		(terms?.GetProperties(CustomFormula.HOUR) ?? []).Any(static read => read[^1] >= EVENING);

	/// <summary>So many have opened.</summary>
	public static void Note(int windows = 1)
	{
		Times[windows..].CopyTo(Times);
		Times[^windows..].Fill(S.Gametime);
	}

	/// <summary>Time has passed that the player hasn't seen: nights are short.</summary>
	public static void Skip(long time)
	{
		S.WindowTime += time;
		foreach (ref long told in Times)
			told += time;
	}

	/// <summary>How many windows a script opens. All that is said in it is one talk, and an issue of the newsletter is announced.</summary>
	public static int CountWindows(ScriptData script)
	{
		int[] calls = [.. (script?.GetProperties(-1) ?? []).Select(static call => call[0])];
		int windows = calls.Count(static call => call != CustomFormula.TALK) + calls.Count(static call => call == CustomFormula.NEWS);
		return Math.Min(MOST, calls.Contains(CustomFormula.TALK) ? windows + 1 : windows);
	}
}
