/*
 * Pins the array sizes, indexes and starting values of SaveData and SystemData, so that a constant
 * that moves is noticed before it makes existing saves unreadable.
 */
using savedata;
using Xunit;

namespace Game.Tests.State;

/// <summary>Games are saved by these numbers, so none may ever change.</summary>
public sealed class SaveSlotsTest
{
	[Fact]
	public void AGameHasItsValues()
	{
		SaveData game = new();
		Assert.Equal((62, 16, 1, 36), (game.ints.Length, game.lngs.Length, game.strs.Length, game.bins.Length));
		// Checking indexes far apart, up to the last one (61 of 62), catches a value inserted
		// anywhere before them. The four research points lie side by side, 37 to 40.
		Assert.Equal(
			[10, 30, 40, 51, 61],
			[
				SaveData.SAVEI_SAVEDATA_VERSION, SaveData.SAVEI_FEVER_VALUE, SaveData.SAVEI_KENKYUU_PT0 + 3, SaveData.SAVEI_ENDING,
				SaveData.SAVEI_ALLPICK_FRAME,
			]);
		Assert.Equal([2, 11], [SaveData.SAVEL_GAMETIME, SaveData.SAVEL_NENNKAN_URIAGE_SHOP_PRE]);
		Assert.Equal(
			[4, 14, 27, 35],
			[
				SaveData.SAVEB_WORLD, SaveData.SAVEB_KEIEIHOUSHIN, SaveData.SAVEB_MONTHLY, SaveData.SAVEB_SYOUTAI_FORECAST_ECONOMIES,
			]);
		// A new game begins with 300,000 in April at ten.
		Assert.Equal((300_000, 295_200_000), (game.lngs[SaveData.SAVEL_MONEY], game.lngs[SaveData.SAVEL_GAMETIME]));
		Assert.Equal((4500, -1, 3), (game.ints[30], game.ints[51], game.ints[25]));
	}

	[Fact]
	public void TheSystemHasItsValues()
	{
		SystemData system = new();
		Assert.Equal((14, 4, 12, 2), (system.ints.Length, system.lngs.Length, system.strs.Length, system.bins.Length));
		// The position in this list is the index, so a changed order fails as well as a changed
		// default.
		Assert.Equal([0, 0, 5, 5, -1, -1, -1, -1, 0, 0, -1, 0, 1, 0], system.ints);
		Assert.Equal(
			[4, 8, 1, 5, 10],
			[
				SystemData.SYSSAVEI_SAVE1_DATE, SystemData.SYSSAVEI_CURRENT_SAVE, SystemData.SYSSAVES_SAVE1_NAME,
				SystemData.SYSSAVES_SAVE1_MONEY, SystemData.SYSSAVES_HIGHSCORE_NAME,
			]);
	}
}
