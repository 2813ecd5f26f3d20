using System;

namespace main;

/// <summary>
/// A moment of the game's time, in milliseconds since the beginning of year 1. A month is as long as a day. Setting a part leaves the
/// larger and the smaller ones as they are.
/// </summary>
public struct GameCalender(long time)
{
	public const long TIME_SECOND = 1_000;
	public const long TIME_MINUTE = 60 * TIME_SECOND;
	public const long TIME_HOUR = 60 * TIME_MINUTE;
	public const long TIME_MONTH = 24 * TIME_HOUR;
	public const long TIME_YEAR = 12 * TIME_MONTH;

	public const int SEASON_SPRING = 1;
	public const int SEASON_SUMMER = 2;
	public const int SEASON_AUTOMUN = 3;
	public const int SEASON_WINTER = 4;

	/// <summary>By the numbers of the seasons. There is no season 0.</summary>
	public static readonly string[] SEASON_NAME = ["", "春", "夏", "秋", "冬"];

	public long time_ = time;

	/// <summary>Parts that are too large run into the next larger one.</summary>
	public GameCalender(int year, int month, int hour, int minute, int second, int milisecond)
		: this((year - 1) * TIME_YEAR + (month - 1) * TIME_MONTH + hour * TIME_HOUR + minute * TIME_MINUTE + second * TIME_SECOND
			+ milisecond)
	{
	}

	public int Year
	{
		readonly get => (int)(time_ / TIME_YEAR) + 1;
		set => time_ = time_ % TIME_YEAR + (value - 1) * TIME_YEAR;
	}

	/// <summary>From 1 to 12.</summary>
	public int Month
	{
		readonly get => Get(TIME_YEAR, TIME_MONTH) + 1;
		set => Set(value - 1, TIME_YEAR, TIME_MONTH);
	}

	public readonly int Season => Month switch
	{
		>= 3 and <= 5 => SEASON_SPRING,
		>= 6 and <= 8 => SEASON_SUMMER,
		>= 9 and <= 11 => SEASON_AUTOMUN,
		_ => SEASON_WINTER,
	};

	public int Hour
	{
		readonly get => Get(TIME_MONTH, TIME_HOUR);
		set => Set(value, TIME_MONTH, TIME_HOUR);
	}

	public int Minute
	{
		readonly get => Get(TIME_HOUR, TIME_MINUTE);
		set => Set(value, TIME_HOUR, TIME_MINUTE);
	}

	public int Second
	{
		readonly get => Get(TIME_MINUTE, TIME_SECOND);
		set => Set(value, TIME_MINUTE, TIME_SECOND);
	}

	public int Milisecond
	{
		readonly get => Get(TIME_SECOND, 1);
		set => Set(value, TIME_SECOND, 1);
	}

	[Obsolete("Nothing in the game calls this. time_ has it.")]
	public readonly long GetTimeInMillis() => time_;

	[Obsolete("Nothing in the game calls this. time_ has it.")]
	public void SetTimeInMillis(long time) => time_ = time;

	public override readonly string ToString() =>
		FormattableString.Invariant($"{Year} {SEASON_NAME[Season]} {Hour:00}:{Minute:00}:{Second:00}.{Milisecond:000}");

	/// <summary>How many units have passed in the present span.</summary>
	private readonly int Get(long span, long unit) => (int)(time_ % span / unit);

	private void Set(int value, long span, long unit) => time_ += (value - Get(span, unit)) * unit;
}
