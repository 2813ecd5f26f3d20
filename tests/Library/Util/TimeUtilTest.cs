/*
 * Checks durations as text, the carrying between parts of durations and dates, and the time zone
 * of calendars. Durations are in milliseconds. The zone is static state, so the test that changes
 * it also puts it back.
 */
using java.util;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class TimeUtilTest
{
	/// <summary>
	/// The worded form keeps the two largest units and cuts off the rest: 3,909,000 is 1 hour, 5
	/// minutes and 9 seconds, and the 9 seconds go. A negative duration reads as zero.
	/// </summary>
	[Theory]
	[InlineData(-5000, "0秒", "00:00:00")]
	[InlineData(5000, "5秒", "00:00:05")]
	[InlineData(65_000, "1分と5秒", "00:01:05")]
	[InlineData(3_600_000, "1時間", "01:00:00")]
	[InlineData(3_909_000, "1時間と5分", "01:05:09")]
	[InlineData(90_061_000, "1日と1時間", "1d 01:01:01")]
	public void ADurationHasAText(long time, string text, string digital)
	{
		Assert.Equal(text, TimeUtil.GetTimeText(time));
		Assert.Equal(digital, TimeUtil.GetTimeText(time, true));
	}

	[Theory]
	[InlineData(5000, false, false, "05")]
	[InlineData(5000, false, true, "0:05")]
	[InlineData(5000, true, false, "0:00:05")]
	[InlineData(3_909_000, false, false, "1:05:09")]
	[InlineData(183_600_000, false, false, "2d 03:00:00")]
	public void ADigitalDurationLeavesOutLeadingParts(long time, bool hour, bool minute, string text) =>
		Assert.Equal(text, TimeUtil.GetTimeDigital(time, hour, minute));

	/// <summary>
	/// Rounding up can carry through several units: 86,370,000 is 23:59:30, which with two units
	/// becomes 24 hours and so one day. With fig, zero parts stay and are padded to two digits.
	/// </summary>
	[Theory]
	[InlineData(0, true, 2, false, "0秒")]
	[InlineData(90_000, true, 1, false, "2分")]
	[InlineData(90_000, true, 2, false, "1分30秒")]
	[InlineData(3_599_500, true, 1, false, "1時間")]
	[InlineData(172_800_000, false, 1, false, "48時間")]
	[InlineData(172_800_000, true, 1, false, "2日")]
	[InlineData(10_805_000, true, 3, true, "3時間00分05秒")]
	[InlineData(10_805_000, true, 3, false, "3時間5秒")]
	[InlineData(86_370_000, true, 2, false, "1日")]
	[InlineData(172_770_000, true, 3, true, "2日00時間00分")]
	public void TheLastUnitIsRoundedUp(long time, bool useDay, int unitMax, bool fig, string text) =>
		Assert.Equal(text, TimeUtil.GetTimeTextUnit(time, useDay, unitMax, fig, '0'));

	[Fact]
	public void PartsOfADurationCarry()
	{
		// Both parts carry the sign: -1500 is -1 second and -500 milliseconds.
		TimeElements time = new(-1500);
		Assert.Equal((-1, -500), (time.Second, time.Milisecond));
		time.Set(0, 0, 0, 0, 0);
		time.Hour = 25;
		Assert.Equal((1, 1, 90_000_000), (time.Days, time.Hour, time.GetTime()));
	}

	[Fact]
	public void PartsOfADateCarry()
	{
		Calendar date = new(2024, 2, 30, 12, 0, 0, 0);
		// February 2024 has 29 days, so the 30th becomes March 1, a Friday.
		Assert.Equal((2024, 3, 1, 5), (date.Year, date.Month, date.Day, date.DeyOfWeek));
		date.DeyOfWeek = 5;
		Assert.Equal(1, date.Day);
		// Thursday is already over on Friday the 1st, so the date moves on to the 7th and not back
		// into February.
		date.DeyOfWeek = 4;
		Assert.Equal(7, date.Day);
		// Day 0 is the day before the 1st, hence the last of February.
		date.Day = 0;
		Assert.Equal((2, 29), (date.Month, date.Day));
	}

	[Fact]
	public void DatesAreThoseOfTheZone()
	{
		TimeUtil.TimeZone = new JTimeZone("America/Lima");
		try
		{
			// Lima is five hours behind UTC, so time 0 falls on the evening before.
			Calendar date = TimeUtil.GetCalendar(0);
			Assert.Equal((1969, 12, 31, 19), (date.Year, date.Month, date.Day, date.Hour));
			Assert.Equal(0, date.GetTime());
			Assert.Equal(0, TimeUtil.GetCalendarTime(1969, 12, 31, 18, 59, 59, 1000));
		}
		finally
		{
			// After null the getter gives the default zone again, which the last check relies on.
			TimeUtil.TimeZone = null!;
		}
		Assert.Equal("Asia/Tokyo", TimeUtil.TimeZone.GetID());
	}
}
