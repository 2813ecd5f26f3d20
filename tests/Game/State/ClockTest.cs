/*
 * Tests the conversion between game time in milliseconds and a date, and the parts of the day that
 * StayTime derives from month and hour.
 */
using main;
using savedata;
using ui;
using Xunit;
using zorva.framework.savedata;

namespace Game.Tests.State;

public sealed class ClockTest
{
	/// <summary>
	/// A month lasts one day, so a year has 12 * 86,400,000 = 1,036,800,000. The first row is three
	/// days and ten hours, which is April at ten.
	/// </summary>
	[Theory]
	[InlineData(295_200_000, "1 春 10:00:00.000")]
	[InlineData(1_036_799_999, "1 冬 23:59:59.999")]
	[InlineData(1_036_800_000, "2 冬 00:00:00.000")]
	public void TimeIsADate(long time, string expected) => Assert.Equal(expected, new GameCalender(time).ToString());

	[Fact]
	public void APartChangesAlone()
	{
		// Setting one part must leave the others as they are, so the result equals a date built
		// from all parts at once.
		GameCalender date = new(3, 2, 13, 20, 5, 7) { Month = 12 };
		Assert.Equal(new GameCalender(3, 12, 13, 20, 5, 7).time_, date.time_);
		date.Year = 1;
		date.Hour = 0;
		date.Minute = 59;
		date.Second = 0;
		date.Milisecond = 1;
		Assert.Equal(new GameCalender(1, 12, 0, 59, 0, 1).time_, date.time_);
	}

	/// <summary>M is morning, D day, E evening, N night; + while day visitors may be there, and ! while they still come.</summary>
	[Theory]
	[InlineData(7, 4, "N")]
	[InlineData(7, 5, "M")]
	[InlineData(7, 6, "D+!")]
	[InlineData(7, 18, "DE+")]
	[InlineData(7, 19, "N+")]
	[InlineData(1, 16, "DE+!")]
	[InlineData(1, 17, "N+!")]
	[InlineData(12, 21, "N")]
	[InlineData(4, 7, "D+!")]
	public void TheDayDependsOnTheMonth(int month, int hour, string expected)
	{
		ZvSaveData.Current = new SaveData();
		StayTime.Time = AppData.GetGameTime(2, month, hour, 30, 0, 0);
		// Parts can overlap: at 18:30 in July it is day and evening together.
		string day = (StayTime.IsAsa ? "M" : "") + (StayTime.IsDaytime ? "D" : "") + (StayTime.IsYuugata ? "E" : "")
			+ (StayTime.IsNight ? "N" : "") + (StayTime.IsDayTripTime ? "+" : "") + (StayTime.IsDayTripperAcceptance ? "!" : "");
		Assert.Equal(expected, day);
	}
}
