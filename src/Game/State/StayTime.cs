using System;
using main;

namespace ui;

/// <summary>When the day begins and ends on the camp, which depends on the month. Hours are those of the game.</summary>
public static class StayTime
{
	// Nothing asks for these three. Guests come when AppData.Arrive brings them, and get up and leave as Human says in Control/Day.cs.
	public const int CHECK_IN_HOUR = 15;
	public const int CHECK_OUT_HOUR = 8;
	public const int WAKEUP_HOUR = 7;

	// Between these hours there may be visitors who don't stay overnight. Nothing asks: they come as AppData.Arrive says.
	public const int DAYTRIP_BEGIN_HOUR = 6;
	public const int DAYTRIP_END_HOUR = 21;

	/// <summary>Day visitors need that many hours.</summary>
	private const int DAYTRIP_HOURS = 3;

	private static readonly int[] WINTER = [7, 8, 16, 17];
	private static readonly int[] SPRING = [6, 7, 17, 18];
	private static readonly int[] SUMMER = [5, 6, 18, 19];

	/// <summary>By months from January on: when morning, day, evening and night begin.</summary>
	public static readonly int[][] SUNSET_TIMEZONE =
		[WINTER, WINTER, SPRING, SPRING, SPRING, SUMMER, SUMMER, SUMMER, SUMMER, SUMMER, SUMMER, WINTER];

	[Obsolete("Nothing in the game calls this. S.Gametime has it.")]
	public static long Time
	{
		get => S.Gametime;
		set => S.Gametime = value;
	}

	public static GameCalender Calender => AppData.GetGameCalendar();

	public static int ASA_HOUR => GetSunsetTimeZone()[0];
	public static int DAYTIME_HOUR => GetSunsetTimeZone()[1];
	public static int YUUGATA_HOUR => GetSunsetTimeZone()[2];
	public static int NIGHT_HOUR => GetSunsetTimeZone()[3];

	public static bool IsAsa => Calender.Hour == ASA_HOUR;

	/// <summary>The evening belongs to it.</summary>
	public static bool IsDaytime => Calender.Hour >= DAYTIME_HOUR && Calender.Hour < NIGHT_HOUR;
	public static bool IsYuugata => Calender.Hour == YUUGATA_HOUR;
	public static bool IsNight => !IsDaytime && !IsAsa;

	/// <summary>May day visitors be there?</summary>
	[Obsolete("Nothing in the game calls this. Guests come as AppData.Arrive says.")]
	public static bool IsDayTripTime => Calender.Hour is >= DAYTRIP_BEGIN_HOUR and < DAYTRIP_END_HOUR;

	/// <summary>May day visitors still come?</summary>
	[Obsolete("Nothing in the game calls this. Guests come as AppData.Arrive says.")]
	public static bool IsDayTripperAcceptance => Calender.Hour is >= DAYTRIP_BEGIN_HOUR and < DAYTRIP_END_HOUR - DAYTRIP_HOURS;

	/// <summary>The row of <see cref="SUNSET_TIMEZONE"/> for the present month.</summary>
	public static int[] GetSunsetTimeZone() => SUNSET_TIMEZONE[Calender.Month - 1];
}
