using System;
using main;

namespace ui;

// The game's clock.
public partial class AppData
{
	/// <summary>Real seconds of an hour.</summary>
	public const int HOUR_SECOND = 8;

	/// <summary>Milliseconds of the game that pass in an update, of which there are 20 a second.</summary>
	public const int FRAME_TIME = (int)GameCalender.TIME_HOUR / (HOUR_SECOND * 20);

	public static GameCalender GetGameCalendar() => new(S.Gametime);

	public static GameCalender GetGameCalendar(long time) => new(time);

	public static int GetSeason() => GetGameCalendar().Season;

	/// <summary>A date in milliseconds.</summary>
	public static long GetGameTime(int year, int month, int hour, int minute, int second, int milisecond) =>
		new GameCalender(year, month, hour, minute, second, milisecond).time_;

	// Calendars with weeks of 7 days and months of 4 weeks.

	[Obsolete("Nothing in the game calls this. The clock follows GameCalender.")]
	public static int DateToTime(int year, int month, int day, int time) => time + 604_800 * ((12 * year + month) * 4 + day);

	[Obsolete("Nothing in the game calls this. The clock follows GameCalender.")]
	public static int DateToDays(int year, int month, int week) => 7 * ((12 * year + month) * 4 + week);
}
