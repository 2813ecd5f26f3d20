/*
 * Checks the sums of money and research points at their limits, on a fresh SaveData for each test.
 */
using savedata;
using ui;
using Xunit;
using zorva.framework.savedata;

namespace Game.Tests.State;

public sealed class AccountsTest
{
	private readonly AppData game_ = AppData.GetInstance();

	public AccountsTest() => ZvSaveData.Current = new SaveData();

	[Fact]
	public void MoneyHasALimitAndMayRunOut()
	{
		S.Money = 999_999_999_000;
		Assert.Equal(999_999_999_999, game_.AddMoney(5000));
		S.Money = 100;
		Assert.Equal(-200, game_.SubMoney(300));
		// With 200 owed, a price of 0 can still be paid, but 1 can't.
		Assert.Equal((true, false), (game_.CheckMoney(0), game_.CheckMoney(1)));
	}

	[Fact]
	public void TheMostMoneyCountsUntilTheEnding()
	{
		S.strName = "山";
		game_.AddMoney(1);
		// A new game begins with 300,000, so one more is already the record.
		Assert.Equal((300_001, "山"), (game_.GetMoneyHighScore(), S.System.strMoneyHighscoreName));
		S.Ending = 1;
		game_.AddMoney(1);
		Assert.Equal(300_001, game_.GetMoneyHighScore());
	}

	[Fact]
	public void ChangesOfPointsCanBeTakenBack()
	{
		// 10 - 15 stops at 0. A temporary change returns its result but leaves the stored points
		// alone until the commit.
		Assert.Equal(0, game_.SubKenkyuuPt(2, 15, temp: true));
		game_.RollbackKenkyuuPt();
		Assert.Equal(10, game_.GetKenkyuuPt(2));
		S.KenkyuuPt2 = 99_990;
		Assert.Equal(99_999, game_.AddKenkyuuPt(2, 20, temp: true));
		Assert.Equal(99_990, S.KenkyuuPt2);
		game_.CommitKenkyuuPt();
		// The tuple is filled from the left, so the first value is read before the 10 are taken
		// off.
		Assert.Equal((99_999, 99_989), (S.KenkyuuPt2, game_.SubKenkyuuPt(2, 10, temp: false)));
	}
}
