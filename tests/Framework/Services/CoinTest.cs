/*
 * Checks the purse of the game: which coins are spent first, when they run out, what the log keeps
 * and how a save is read back. Wallet sets the limits of ZvCoin, the cap and the days that coins
 * last, so that the numbers stay small. Time passes only where a test moves the clock of the
 * machine.
 */
using System.IO;
using System.Linq;
using Xunit;
using zorva.framework.system.coin;
using zorva.framework.system.coin.ui;

namespace Framework.Tests.Services;

public sealed class CoinTest : GameTest
{
	/// <summary>
	/// Milliseconds, as the clock counts.
	/// </summary>
	private const double DAY = 86_400_000;

	/// <summary>The coins of each set, the free ones first, after changes: "+5" for free, "+5x" that run out, "+5y" that don't, "-5", "d9" days.</summary>
	[Theory]
	[InlineData("+5 +5", "10")]
	[InlineData("+5 +5x d10 +5x -7", "5 0 3")]
	[InlineData("+5y +5x -7", "0 0 3")]
	[InlineData("+5x +5y -7", "0 0 3")]
	[InlineData("+2 +5x +5y -20 -1", "0 0 0")]
	[InlineData("+90y +20 +5", "10 90")]
	[InlineData("+90y +20y", "0 90 20")]
	// Coins of the 180th day are gone, and leave room for others.
	[InlineData("+9x d179 -1", "0 8")]
	[InlineData("+9x d180 -1 +100", "100 9")]
	public void CoinsThatRunOutAreSpentFirst(string changes, string expected)
	{
		Wallet wallet = new(100, 180);
		wallet.NewGame(true);
		foreach (string change in changes.Split(' '))
		{
			// Signs are left to int.Parse, so "-7" is added as a negative number and spends. In
			// "+5 +5x d10 +5x -7" the older five go first and two of the later ones next, which
			// leaves 5 free, 0 and 3.
			if (change[0] == 'd')
			{
				machine_.Clock.Advance(int.Parse(change[1..]) * DAY);
				// Saving and loading after the time has passed checks that the sets keep their age
				// in a save.
				wallet.LoadGame(wallet.WriteGame());
			}
			else if (char.IsLetter(change[^1]))
				wallet.AddCoin(int.Parse(change[..^1]), new CoinSource(1, "order", "shop", change[^1] == 'x'));
			else
				wallet.AddCoin(int.Parse(change), "change");
		}
		// The cap of 100 holds back free coins only: 90 paid and 20 free give 10 free, but 90 and
		// 20 paid are both kept. Spending more than there is ends at 0.
		Assert.Equal(expected, string.Join(' ', wallet.GetCoinList().Select(set => set.Num)));
		Assert.Equal(wallet.GetCoin(), wallet.GetFreeCoin() + wallet.GetPayCoin());
	}

	[Fact]
	public void TheWalletKnowsItsLastChanges()
	{
		Wallet wallet = new(-1, -1);
		wallet.Init();
		for (int i = 0; i < 30; i++)
			wallet.AddCoin(1, CoinManager.LogType.Login);
		wallet.UseCoin(40, null);
		wallet.LoadGame(wallet.WriteGame());
		// Of 31 changes the two oldest are gone, so the log begins with the one from 2 to 3.
		Assert.Equal((29, "起動ﾎﾞｰﾅｽ", 2, 3), (wallet.GetLog().Count, wallet.GetLog()[0].Name, wallet.GetLog()[0].Before, wallet.GetLog()[0].After));
		// Using 40 of 30 coins takes just the 30, and a change without a name is logged as etc.
		Assert.Equal(("etc", 30, 0), (wallet.GetLog()[^1].Name, wallet.GetLog()[^1].Before, wallet.GetLog()[^1].After));
	}

	[Fact]
	public void ADamagedWalletChangesNothing()
	{
		Wallet wallet = new(-1, -1);
		wallet.Init();
		wallet.AddCoin(7, "gift");
		byte[] saved = wallet.WriteGame();
		Assert.ThrowsAny<IOException>(() => wallet.LoadGame(saved[..^1]));
		// The only change has a name that there isn't.
		saved[^17] = 9;
		Assert.Throws<InvalidDataException>(() => wallet.LoadGame(saved));
		// Loading must not touch the wallet until all of the save has been read, so after both
		// failures the coins and the log are as before.
		Assert.Equal((7, 1), (wallet.GetCoin(), wallet.GetLog().Count));
		// An empty save is no damage; it means a wallet without coins.
		wallet.LoadGame([]);
		Assert.Equal(0, wallet.GetCoin());
	}

	private sealed class Wallet : ZvCoin
	{
		public Wallet(int max, int days) => (COIN_MAX, EXPIRE_DAYS) = (max, days);
	}
}
