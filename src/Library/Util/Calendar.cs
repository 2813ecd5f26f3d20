using System;
using java.util;

namespace zorva.vessa.util;

/// <summary>A date and a time of day. What a field can't hold carries into the larger ones.</summary>
public struct Calendar
{
	private DateTime date_;

	public Calendar(int year, int month, int day, int hour, int minute, int second, int milisecond) =>
		Set(year, month, day, hour, minute, second, milisecond);

	public Calendar(JCalendar cal)
		: this(cal.Get(JCalendar.YEAR), cal.Get(JCalendar.MONTH) + 1, cal.Get(JCalendar.DATE), cal.Get(JCalendar.HOUR_OF_DAY),
			cal.Get(JCalendar.MINUTE), cal.Get(JCalendar.SECOND), cal.Get(JCalendar.MILLISECOND))
	{
	}

	public int Year
	{
		readonly get => date_.Year;
		set => Set(value, Month, Day, Hour, Minute, Second, Milisecond);
	}

	/// <summary>1 to 12.</summary>
	public int Month
	{
		readonly get => date_.Month;
		set => Set(Year, value, Day, Hour, Minute, Second, Milisecond);
	}

	public int Day
	{
		readonly get => date_.Day;
		set => Set(Year, Month, value, Hour, Minute, Second, Milisecond);
	}

	/// <summary>0 for Sunday. Setting it goes forward to the next such day, today included.</summary>
	public int DeyOfWeek
	{
		readonly get => (int)date_.DayOfWeek;
		set => Day += (value + 7 - DeyOfWeek) % 7;
	}

	public int Hour
	{
		readonly get => date_.Hour;
		set => Set(Year, Month, Day, value, Minute, Second, Milisecond);
	}

	public int Minute
	{
		readonly get => date_.Minute;
		set => Set(Year, Month, Day, Hour, value, Second, Milisecond);
	}

	public int Second
	{
		readonly get => date_.Second;
		set => Set(Year, Month, Day, Hour, Minute, value, Milisecond);
	}

	public int Milisecond
	{
		readonly get => date_.Millisecond;
		set => Set(Year, Month, Day, Hour, Minute, Second, value);
	}

	public void Set(int year, int month, int day, int hour, int minute, int second, int milisecond) =>
		date_ = new DateTime(year, 1, 1).AddMonths(month - 1).AddDays(day - 1)
			.AddHours(hour).AddMinutes(minute).AddSeconds(second).AddMilliseconds(milisecond);

	/// <summary>The instant in milliseconds since 1970-01-01 UTC, if this is the time of <see cref="TimeUtil.TimeZone"/>.</summary>
	public readonly long GetTime() =>
		(date_ - JDate.UNIX_TIME).Ticks / TimeSpan.TicksPerMillisecond - TimeUtil.TimeZone.UtcOffset;
}
