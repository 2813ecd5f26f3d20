/*
 * Checks unlocking and points of trophies. The trophies are static, so each step builds on those
 * before it.
 */
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class TrophyTest
{
	[Fact]
	public void PointsCountFromTheFirstUnlocking()
	{
		Trophy.SetData(3);
		Assert.Equal(0, Trophy.GetUnlockPoint());
		Trophy.Unlock(1, true);
		long date = Trophy.GetData()[1].getDate_;
		// Time must pass here, or an equal date wouldn't show that the second unlocking left the
		// first date alone.
		Host.Machine.Current.Clock.Sleep(System.TimeSpan.FromSeconds(1));
		Trophy.Unlock(1, false);
		Assert.Equal(date, Trophy.GetData()[1].getDate_);
		Assert.True(Trophy.IsUnlock(1) && !Trophy.IsUnlock(0));
		Trophy.GetData()[2].Load("2\t3\t1\tTitle\tHow");
		Trophy.Unlock(2, true);
		Assert.Equal((3, 0, 39), (Trophy.GetUnlockPoint(1), Trophy.GetUnlockPoint(0), Trophy.GetUnlockPoint()));
		Trophy.SetPoints([1, 2, 3]);
		Assert.Equal(6, Trophy.GetGradePoint(5));
		Trophy.SetData(0);
		Assert.Equal(3, Trophy.GetData().Count);
	}
}
