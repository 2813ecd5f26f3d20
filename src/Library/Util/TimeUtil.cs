using System;
using Host;
using java.util;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>The game's real time, and durations as texts.</summary>
public static class TimeUtil
{
	private static readonly (string Text, int Seconds)[] UNITS =
		[("<0>日", 86_400), ("<0>時間", 3600), ("<0>分", 60), ("<0>秒", 1)];

	private static JTimeZone timezone_;
	private static double stopwatch_ = double.NaN;

	/// <summary>The zone in which dates are shown: the device's, unless one was set.</summary>
	public static JTimeZone TimeZone
	{
		get => timezone_ ??= JTimeZone.GetDefault();
		set => timezone_ = value;
	}

	/// <summary>Milliseconds that the game is ahead of the trusted clock. Saved with the game.</summary>
	public static long TimeOffset { get; set; }

	/// <summary>Milliseconds since 1970-01-01 UTC.</summary>
	public static long GetTimeMillis() => ClockTime.GetTime() + TimeOffset;

	/// <summary>Milliseconds since the first call.</summary>
	public static float GetTimeMillisF()
	{
		double now = Machine.Current.Clock.Monotonic;
		if (double.IsNaN(stopwatch_))
			stopwatch_ = now;
		return (float)(now - stopwatch_);
	}

	/// <summary>The two largest units of a duration, as "3時間と5分"; or all of it as "2d 03:05:00".</summary>
	public static string GetTimeText(long time, bool digital = false)
	{
		TimeElements t = GetTimeElements(time);
		if (digital)
			return (t.Days > 0 ? $"{t.Days}d " : "") + $"{t.Hour:D2}:{t.Minute:D2}:{t.Second:D2}";
		if (t.Days > 0)
			return Language.LT("<0>日", t.Days) + (t.Hour > 0 ? Language.LT("と<0>時間", t.Hour) : "");
		if (t.Hour > 0)
			return Language.LT("<0>時間", t.Hour) + (t.Minute > 0 ? Language.LT("と<0>分", t.Minute) : "");
		if (t.Minute > 0)
			return Language.LT("<0>分", t.Minute) + (t.Second > 0 ? Language.LT("と<0>秒", t.Second) : "");
		return Language.LT("<0>秒", t.Second);
	}

	/// <summary>A duration as "1:05:09", without leading parts that are 0 unless they are asked for.</summary>
	public static string GetTimeDigital(long time, bool hour, bool minute)
	{
		TimeElements t = GetTimeElements(time);
		if (t.Days > 0)
			return GetTimeText(time, true);
		if (t.Hour > 0 || hour)
			return $"{t.Hour}:{t.Minute:D2}:{t.Second:D2}";
		return t.Minute > 0 || minute ? $"{t.Minute}:{t.Second:D2}" : $"{t.Second:D2}";
	}

	/// <summary>A duration as "1時間30分", its last unit rounded up.</summary>
	/// <param name="time">Milliseconds.</param>
	/// <param name="useDay">Count days too, instead of more than 23 hours.</param>
	/// <param name="unitMax">Most units to show.</param>
	/// <param name="fig">Show units of 0 after the first, and all after the first with two digits.</param>
	/// <param name="fill">Stands before a single digit then.</param>
	public static string GetTimeTextUnit(long time, bool useDay, int unitMax, bool fig, char fill)
	{
		long rest = Math.Max(time, 0) / 1000;
		int largest = useDay ? 0 : 1;
		int first = largest;
		while (first < UNITS.Length - 1 && rest < UNITS[first].Seconds)
			first++;
		int last = Math.Clamp(first + unitMax - 1, first, UNITS.Length - 1);
		int step = UNITS[last].Seconds;
		rest = (rest + step - 1) / step * step;

		string text = "";
		int shown = 0;
		for (int k = largest; k <= last; k++)
		{
			(string unit, int seconds) = UNITS[k];
			long count = rest / seconds;
			rest %= seconds;
			bool follows = shown > 0;
			if (count == 0 && !(follows ? fig : k == UNITS.Length - 1))
				continue;
			if (follows && !Language.Japanese())
				text += " ";
			text += follows && fig ? Language.LT(unit, count.ToString().PadLeft(2, fill)) : Language.LT(unit, count);
			if (++shown >= unitMax)
				break;
		}
		return text;
	}

	/// <summary>A duration in its parts; 0 for a negative one.</summary>
	public static TimeElements GetTimeElements(long time) => new(Math.Max(time, 0));

	public static Calendar GetCalendar() => GetCalendar(GetTimeMillis());

	/// <summary>The date and time of an instant after 1970 in <see cref="TimeZone"/>.</summary>
	public static Calendar GetCalendar(long time)
	{
		JCalendar calendar = new(TimeZone);
		calendar.SetTimeInMillis(Math.Max(time, 0));
		return new Calendar(calendar);
	}

	/// <summary>Milliseconds since 1970-01-01 UTC at a date and time of <see cref="TimeZone"/>.</summary>
	public static long GetCalendarTime(int year, int month, int day, int hour, int minute, int second, int ms) =>
		new Calendar(year, month, day, hour, minute, second, ms).GetTime();
}
