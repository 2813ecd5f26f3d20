/*
 * Pins down how JCalendar, JTimeZone and JLocale compute, mostly from one known Sunday in Tokyo.
 * At builds a calendar for an instant, and the tests then set or add to fields and read the result
 * as fields or as formatted text. Zones made from an id have a fixed offset from ZoneTable, while
 * the default zone asks the current machine for its zone and clock. That machine is global, so the
 * test that replaces it must put it back.
 */
using System;
using Host;
using Host.Headless;
using java.native;
using java.util;
using Xunit;

namespace Library.Tests.Java;

public class JCalendarTest
{
	private static readonly JTimeZone TOKYO = new("Asia/Tokyo");

	/// <summary>Sunday, 2026-01-04 05:06:07.089 in Tokyo.</summary>
	private const long SUNDAY = 1_767_470_767_089;

	/// <summary>
	/// Upper and lower case matter: [MM] is the month, [mm] the minute. An unknown tag, a bracket
	/// without its end and the outer pair of [[hh]] stay as they are.
	/// </summary>
	[Theory]
	[InlineData("[YYYY]-[MM]-[DD] [HH]:[mm]:[ss].[ms]", "2026-01-04 05:06:07.089")]
	[InlineData("[YY]/[M]/[D] [H]:[m]:[s]", "26/1/4 5:6:7")]
	[InlineData("[w][we][wj] [tz] [date]", "Sun.Sun.日 Asia/Tokyo 1767470767089")]
	[InlineData("[[hh]] [x] [h [ap]", "[05] [x] [h AM")]
	public void TagsGiveWayToFields(string format, string text) => Assert.Equal(text, At(SUNDAY).GetString(format));

	[Fact]
	public void NoonIsTheZerothHourOfTheAfternoon()
	{
		JCalendar calendar = At(SUNDAY);
		calendar.Set(JCalendar.HOUR_OF_DAY, 12);
		// HOUR runs from 0 to 11, so 12 o'clock is hour 0 of PM, and text shows 00, not 12.
		Assert.Equal((0, JCalendar.PM), (calendar.Get(JCalendar.HOUR), calendar.Get(JCalendar.AM_PM)));
		Assert.Equal("00 0 PM", calendar.GetString("[hh] [h] [ap]"));
		Assert.Equal((JCalendar.SUNDAY, 4), (calendar.Get(JCalendar.DAY_OF_WEEK), calendar.Get(JCalendar.DAY_OF_YEAR)));
	}

	/// <summary>
	/// January 32 becomes February 1, and day 0 the last of December. Months count from 0, so 12 is
	/// the next January. HOUR counts from the start of the half day: -6 in the morning is 18:00 the
	/// day before. Weeks begin on Sunday, so Saturday lies six days ahead.
	/// </summary>
	[Theory]
	[InlineData(JCalendar.DATE, 32, "2026-02-01 05:06:07")]
	[InlineData(JCalendar.DATE, 0, "2025-12-31 05:06:07")]
	[InlineData(JCalendar.DAY_OF_WEEK, JCalendar.SATURDAY, "2026-01-10 05:06:07")]
	[InlineData(JCalendar.MONTH, 12, "2027-01-04 05:06:07")]
	[InlineData(JCalendar.AM_PM, JCalendar.PM, "2026-01-04 17:06:07")]
	[InlineData(JCalendar.HOUR, -6, "2026-01-03 18:06:07")]
	[InlineData(JCalendar.MINUTE, 60, "2026-01-04 06:00:07")]
	[InlineData(JCalendar.SECOND, -1, "2026-01-04 05:05:59")]
	public void WhatAFieldCannotHoldCarries(int field, int value, string text)
	{
		JCalendar calendar = At(SUNDAY);
		calendar.Set(field, value);
		Assert.Equal(text, calendar.GetString("[YYYY]-[MM]-[DD] [HH]:[mm]:[ss]"));
	}

	[Fact]
	public void AMissingDayBecomesTheLastOfItsMonth()
	{
		JCalendar calendar = At(SUNDAY);
		calendar.Set(2024, JCalendar.JANUARY, 31);
		// February 31 is cut to the 29th instead of carrying into March, and a year later to the
		// 28th.
		calendar.Set(JCalendar.MONTH, JCalendar.FEBRUARY);
		Assert.Equal(29, calendar.Get(JCalendar.DATE));
		calendar.Add(JCalendar.YEAR, 1);
		Assert.Equal(28, calendar.Get(JCalendar.DATE));
	}

	[Theory]
	[InlineData("Asia/Tokyo")]
	[InlineData("America/Lima")]
	public void AClearedCalendarCanBeSet(string zone)
	{
		JCalendar calendar = new(new JTimeZone(zone));
		calendar.Clear();
		// Midnight of 0001-01-01 in UTC, whatever the zone. In Lima the local time of that instant
		// lies before the year 1, which DateTime can't hold, and Set must still work.
		Assert.Equal(-62_135_596_800_000, calendar.GetTimeInMillis());
		calendar.Set(2026, JCalendar.MAY, 31, 23, 59, 58);
		Assert.Equal("2026-05-31 23:59:58", calendar.GetString("[YYYY]-[MM]-[DD] [HH]:[mm]:[ss]"));
	}

	[Theory]
	[InlineData(3)]
	[InlineData(8)]
	[InlineData(15)]
	public void OtherNumbersAreNoFields(int field)
	{
		Assert.Throws<NotSupportedException>(() => At(0).Get(field));
		Assert.Throws<NotSupportedException>(() => At(0).Set(field, 1));
	}

	[Fact]
	public void CalendarsCompareByTheirInstant()
	{
		JCalendar calendar = At(5);
		JCalendar other = new(new JTimeZone("UTC"));
		other.SetTimeInMillis(5);
		// The zones differ, but only the instant counts.
		Assert.Equal(calendar, other);
		other.Add(JCalendar.MILLISECOND, 1);
		Assert.True(other.After(calendar) && calendar.Before(other) && !calendar.After(other));
		// The date 0 is earlier than 5, yet the answer is false: a date isn't compared with a
		// calendar, and null gives no exception.
		Assert.False(calendar.After(new JDate(0)) || calendar.Before(null));
	}

	[Fact]
	public void ACalendarMovesTheDateItWasGiven()
	{
		JDate date = new(-1);
		JCalendar calendar = At(0);
		calendar.SetTime(date);
		calendar.Add(JCalendar.SECOND, -1);
		// The calendar works on the very date it was given: -1 - 1000 = -1001. GetTime hands out
		// another object.
		Assert.Equal(-1001, date.GetTime());
		Assert.NotSame(date, calendar.GetTime());
	}

	/// <summary>
	/// Minutes without summer time: 330 is 5:30 ahead of UTC. Ids are matched by case, and an
	/// unknown one counts as 0 instead of failing.
	/// </summary>
	[Theory]
	[InlineData("Asia/Kolkata", 330)]
	[InlineData("America/Caracas", -270)]
	[InlineData("Asia/Riyadh87", 187)]
	[InlineData("Pacific/Chatham", 765)]
	[InlineData("Etc/GMT+12", -720)]
	[InlineData("Pacific/Kiritimati", 840)]
	[InlineData("Europe/London", 0)]
	[InlineData("asia/kolkata", 0)]
	[InlineData("Nowhere", 0)]
	public void AZoneKeepsItsStandardTime(string id, int minutes) => Assert.Equal(minutes * 60_000, new JTimeZone(id).UtcOffset);

	[Fact]
	public void TheDevicesZoneFollowsItsClock()
	{
		IMachine usual = Machine.Current;
		HeadlessMachine machine = new();
		Machine.Current = machine;
		try
		{
			machine.Surroundings.Zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin");
			machine.Clock.UtcMillis = new DateTimeOffset(2024, 7, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();
			// Unlike a zone made from an id, the default one includes summer time: two hours in
			// July, one in December.
			Assert.Equal(7_200_000, JTimeZone.GetDefault().UtcOffset);
			machine.Clock.UtcMillis = new DateTimeOffset(2024, 12, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();
			Assert.Equal(3_600_000, JTimeZone.GetDefault().UtcOffset);
		}
		finally
		{
			Machine.Current = usual;
		}
	}

	[Fact]
	public void AllZonesAreKnown() => Assert.Equal(623, ZoneTable.Offsets.Count);

	[Fact]
	public void WithoutAnIdThereIsNoZone()
	{
		// The constructor accepts an unknown id, but without any id this method returns null.
		Assert.Null(JTimeZone.GetTimeZone(""));
		Assert.Null(JTimeZone.GetTimeZone(null));
	}

	[Fact]
	public void LocalesCompareByLanguageAndCountry()
	{
		Assert.Equal(JLocale.TAIWAN, new JLocale("zh", "TW"));
		// They share the language, but one has a country and the other none.
		Assert.NotEqual(JLocale.JAPAN, JLocale.JAPANESE);
		Assert.Equal("ja-JP", JLocale.GetDefault().ToString());
		Assert.Equal("ja", new JLocale("ja").ToString());
	}

	private static JCalendar At(long millis)
	{
		JCalendar calendar = new(TOKYO);
		calendar.SetTimeInMillis(millis);
		return calendar;
	}
}
