/*
 * Checks when guests and wild animals go to bed, wake up and check out. The times are derived from
 * the arrival and the length of the stay, and Write turns them into year, month, hour and minute
 * for comparison. The constructor sets the game clock for each case, as the clock is static.
 */
using game;
using main;
using Xunit;

namespace Game.Tests.Visitors;

public sealed class HumanDayTest
{
	/// <summary>
	/// Counting starts at month 1, so four whole months and 15 hours are month 5 at 15:00. A night
	/// leads from one month into the next.
	/// </summary>
	private const long ARRIVAL = 4 * GameCalender.TIME_MONTH + 15 * GameCalender.TIME_HOUR;

	private readonly Crowd crowd_ = new();

	public HumanDayTest() => S.Gametime = ARRIVAL;

	[Theory]
	[InlineData(1, ARRIVAL, "1 5 18:00", "1 6 06:05", "1 6 06:05")]
	[InlineData(0, ARRIVAL, "1 5 18:00", "1 6 06:05", "1 5 17:00")]
	// In the last month of a year, and before the group has come at all.
	[InlineData(1, 11 * GameCalender.TIME_MONTH, "1 12 18:00", "2 1 06:05", "2 1 06:05")]
	[InlineData(1, -1, "1 1 18:00", "1 2 06:05", "1 2 06:05")]
	public void GuestsHaveADay(int nights, long arrival, string bed, string wakeup, string checkOut)
	{
		Human human = crowd_.AddGroup(1).Owner;
		human.Id = 125;
		human.home_ = new Home { lodgingDaysMax_ = nights };
		human.timeCheckIn_ = arrival;
		Assert.Equal([bed, wakeup, checkOut], [Write(human.GetTimeBed()), Write(human.GetTimeWakeup()), Write(human.GetTimeCheckOut())]);
		// Bedtime itself counts as sleeping time, the moment of waking no longer does.
		Assert.True(human.CheckSleepTime(human.GetTimeBed()));
		Assert.False(human.CheckSleepTime(human.GetTimeWakeup()));
	}

	[Fact]
	public void WildAnimalsHaveAnother()
	{
		Human animal = crowd_.Add(Human.TYPE_ANIMAL, 0);
		animal.GetCharacter().katsudouZikan_ = 600;
		animal.timeCheckIn_ = 2 * GameCalender.TIME_MONTH + 7 * GameCalender.TIME_HOUR;
		Assert.Equal(["1 3 16:00", "1 4 06:00"], [Write(animal.GetTimeBed()), Write(animal.GetTimeWakeup())]);
	}

	private static string Write(long time)
	{
		GameCalender date = new(time);
		return $"{date.Year} {date.Month} {date.Hour:00}:{date.Minute:00}";
	}
}
