using System.Linq;
using main;
using ui;
using ui.formula;
using zorva.framework.script;

/// <summary>
/// Leaves the player time to look at his camp between two things that he hasn't asked for. What each month ends with doesn't count, or the story
/// would wait for years.
/// </summary>
public static class News
{
	/// <summary>The order of what only somebody can tell who is just doing it.</summary>
	public const int NOW = -12;

	/// <summary>The order of guests who introduce themselves.</summary>
	public const int GUESTS = -2;

	/// <summary>So long nothing follows a window, whoever has asked for that.</summary>
	private const long PAUSE = GameCalender.TIME_HOUR;

	/// <summary>So long nothing follows what he hasn't asked for: half a minute.</summary>
	private const long QUIET = 4 * GameCalender.TIME_HOUR;

	/// <summary>By so much each place in the order comes sooner than the next.</summary>
	private const long STEP = GameCalender.TIME_HOUR / 12;

	/// <summary>By then the guest of a tour has come, or told how it was. That goes before everything else.</summary>
	private const int TOUR_HOUR = 10;

	/// <summary>What waits for this hour is a story of the night.</summary>
	private const int EVENING = 17;

	/// <summary>May something be told now?</summary>
	/// <param name="order">The less, the sooner.</param>
	public static bool HasRoom(int order = 0) =>
		S.Gametime - S.WindowTime >= PAUSE && S.Gametime - S.ToldTime >= QUIET + order * STEP
		&& (AppData.GetInstance().map_.syoutai_ == null || AppData.GetGameCalendar().Hour >= TOUR_HOUR);

	/// <summary>Does it belong into the night? Nights are short, so nothing else is told there.</summary>
	/// <param name="terms">The conditions of what there is to tell.</param>
	public static bool IsNightly(ScriptData terms) =>
		(terms?.GetProperties(CustomFormula.HOUR) ?? []).Any(static read => read[^1] >= EVENING);

	/// <summary>Something is told that he hasn't asked for.</summary>
	public static void Note() => S.ToldTime = S.Gametime;

	/// <summary>Time has passed that the player hasn't seen: nights are short.</summary>
	public static void Skip(long time)
	{
		S.WindowTime += time;
		S.ToldTime += time;
	}
}
