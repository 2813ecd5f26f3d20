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
}
