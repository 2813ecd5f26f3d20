/*
 * Stores only an instant and a zone; fields are worked out from them on demand. Get and GetString
 * look at the wall clock through Local. Add moves that wall clock and turns it back into an
 * instant, and Set is an Add of the difference. Each change therefore takes effect at once, and
 * the order of several Set calls matters. Comparisons look at the instant and ignore the zone.
 */
using System;
using System.Text.RegularExpressions;

namespace java.util;

/// <summary>An instant as the wall clock and the calendar of a time zone show it, read and changed field by field.</summary>
public partial class JCalendar
{
	/// <summary>
	/// The field numbers are those of Java's Calendar. A number without a case in Get and Add
	/// throws.
	/// </summary>
	public const int YEAR = 1;
	public const int MONTH = 2;
	public const int DATE = 5;
	public const int DAY_OF_MONTH = DATE;
	public const int DAY_OF_YEAR = 6;
	public const int DAY_OF_WEEK = 7;
	public const int AM_PM = 9;
	public const int HOUR = 10;
	public const int HOUR_OF_DAY = 11;
	public const int MINUTE = 12;
	public const int SECOND = 13;
	public const int MILLISECOND = 14;

	public const int SUNDAY = 1;
	public const int MONDAY = 2;
	public const int TUESDAY = 3;
	public const int WEDNESDAY = 4;
	public const int THURSDAY = 5;
	public const int FRIDAY = 6;
	public const int SATURDAY = 7;

	public const int JANUARY = 0;
	public const int FEBRUARY = 1;
	public const int MARCH = 2;
	public const int APRIL = 3;
	public const int MAY = 4;
	public const int JUNE = 5;
	public const int JULY = 6;
	public const int AUGUST = 7;
	public const int SEPTEMBER = 8;
	public const int OCTOBER = 9;
	public const int NOVEMBER = 10;
	public const int DECEMBER = 11;

	public const int AM = 0;
	public const int PM = 1;

	/// <summary>
	/// Indexed by the platform's DayOfWeek, where Sunday is 0, not by the constants above, where it
	/// is 1.
	/// </summary>
	private static readonly string[] WEEKDAYS = ["Sun.", "Mon.", "Tue.", "Wed.", "Thu.", "Fri.", "Sat."];
	private static readonly string[] WEEKDAYS_JAPANESE = ["日", "月", "火", "水", "木", "金", "土"];

	private JDate date_ = new();
	private JTimeZone timezone_;

	/// <summary>Now, in the device's zone.</summary>
	public JCalendar()
		: this(JTimeZone.GetDefault())
	{
	}

	public JCalendar(JTimeZone zone) => timezone_ = zone;

	public static JCalendar GetInstance() => new();

	public static JCalendar GetInstance(JTimeZone zone) => new(zone);

	/// <summary>Milliseconds since 1970-01-01 UTC.</summary>
	public long GetTimeInMillis() => date_.GetTime();

	public void SetTimeInMillis(long millis) => date_.SetTime(millis);

	public JDate GetTime() => date_.Clone();

	/// <summary>Keeps the date itself: what changes the calendar from then on changes that object.</summary>
	public void SetTime(JDate date) => date_ = date;

	public JTimeZone GetTimeZone() => timezone_.Clone();

	/// <summary>
	/// Keeps the object it is given, while the getter hands out a clone. The instant stays, so the
	/// fields read differently afterwards.
	/// </summary>
	public void SetTimeZone(JTimeZone value) => timezone_ = value;

	public bool After(object when) => when is JCalendar other && GetTimeInMillis() > other.GetTimeInMillis();

	public bool Before(object when) => when is JCalendar other && GetTimeInMillis() < other.GetTimeInMillis();

	public override bool Equals(object obj) => obj is JCalendar other && GetTimeInMillis() == other.GetTimeInMillis();

	/// <summary>
	/// Follows the instant, so a calendar used as a key in a hash table must not be moved.
	/// </summary>
	public override int GetHashCode() => GetTimeInMillis().GetHashCode();

	/// <summary>One field, by its number. Months count from 0, weekdays from 1 for Sunday.</summary>
	public int Get(int field)
	{
		DateTime local = Local;
		// HOUR is 0 at noon and at midnight, and AM_PM tells them apart: 15:00 reads as PM and 3.
		return field switch
		{
			YEAR => local.Year,
			MONTH => local.Month - 1,
			DATE => local.Day,
			DAY_OF_YEAR => local.DayOfYear,
			DAY_OF_WEEK => (int)local.DayOfWeek + 1,
			AM_PM => local.Hour / 12,
			HOUR => local.Hour % 12,
			HOUR_OF_DAY => local.Hour,
			MINUTE => local.Minute,
			SECOND => local.Second,
			MILLISECOND => local.Millisecond,
			_ => throw new NotSupportedException(),
		};
	}

	/// <summary>Moves the instant until the field reads so; what the field can't hold carries into the larger ones.</summary>
	public void Set(int field, int value) => Add(field, value - Get(field));

	/// <summary>
	/// The date comes last because the earlier steps may shorten the day, and because it must be
	/// measured against the right month. From 30 April to 31 May, setting the date first would
	/// carry into 1 May and end there. A date of 31 in April gives 1 May.
	/// </summary>
	public void Set(int year, int month, int date)
	{
		Set(YEAR, year);
		Set(MONTH, month);
		Set(DATE, date);
	}

	/// <summary>
	/// Seconds and milliseconds keep their values.
	/// </summary>
	public void Set(int year, int month, int date, int hourOfDay, int minute)
	{
		Set(year, month, date);
		Set(HOUR_OF_DAY, hourOfDay);
		Set(MINUTE, minute);
	}

	public void Set(int year, int month, int date, int hourOfDay, int minute, int second)
	{
		Set(year, month, date, hourOfDay, minute);
		Set(SECOND, second);
	}

	/// <summary>Moves the instant. A day that the month reached doesn't have becomes its last.</summary>
	public void Add(int field, int value)
	{
		DateTime local = Local;
		// Through Set, HOUR stays in its half of the day: 3 at 17:00 moves back two hours to
		// 15:00. A weekday stays in the week that starts on Sunday: SUNDAY on a Wednesday goes
		// back three days.
		local = field switch
		{
			YEAR => local.AddYears(value),
			MONTH => local.AddMonths(value),
			DATE or DAY_OF_YEAR or DAY_OF_WEEK => local.AddDays(value),
			AM_PM => local.AddHours(12.0 * value),
			HOUR or HOUR_OF_DAY => local.AddHours(value),
			MINUTE => local.AddMinutes(value),
			SECOND => local.AddSeconds(value),
			MILLISECOND => local.AddMilliseconds(value),
			_ => throw new NotSupportedException(),
		};
		// The shift was made on the wall clock, so a day added over a change to summer time keeps
		// the hour, though fewer than 24 hours pass.
		date_.SetTime(TimeZoneInfo.ConvertTimeToUtc(local, timezone_.GetTimeZoneInfo()));
	}

	/// <summary>Back to the first instant of the year 1, UTC.</summary>
	public void Clear() => date_.SetTime(new DateTime(0, DateTimeKind.Utc));

	/// <summary>Puts fields in the places of their tags, such as "[YYYY]/[MM]/[DD] [HH]:[mm]".</summary>
	public string GetString(string format)
	{
		DateTime local = Local;
		// Case matters: [MM] is the month and [mm] the minute. [hh] runs from 00 to 11, and an
		// unknown tag stays as it is.
		return Tag().Replace(format, match => match.Value switch
		{
			"[YYYY]" => local.Year.ToString("D4"),
			"[YY]" => (local.Year % 100).ToString("D2"),
			"[MM]" => local.Month.ToString("D2"),
			"[M]" => local.Month.ToString(),
			"[DD]" => local.Day.ToString("D2"),
			"[D]" => local.Day.ToString(),
			"[HH]" => local.Hour.ToString("D2"),
			"[H]" => local.Hour.ToString(),
			"[hh]" => (local.Hour % 12).ToString("D2"),
			"[h]" => (local.Hour % 12).ToString(),
			"[ap]" => local.Hour < 12 ? "AM" : "PM",
			"[mm]" => local.Minute.ToString("D2"),
			"[m]" => local.Minute.ToString(),
			"[ss]" => local.Second.ToString("D2"),
			"[s]" => local.Second.ToString(),
			"[ms]" => local.Millisecond.ToString("D3"),
			"[w]" or "[we]" => WEEKDAYS[(int)local.DayOfWeek],
			"[wj]" => WEEKDAYS_JAPANESE[(int)local.DayOfWeek],
			"[tz]" or "[tzs]" or "[tzd]" => timezone_.GetID(),
			"[date]" => GetTimeInMillis().ToString(),
			_ => match.Value,
		});
	}

	private DateTime Local => TimeZoneInfo.ConvertTimeFromUtc(date_.GetDateTime(), timezone_.GetTimeZoneInfo());

	[GeneratedRegex(@"\[[A-Za-z]+\]")]
	private static partial Regex Tag();
}
