/*
 * Tests how what a player chooses at the end of a finished game is priced, packed and handed to
 * the next one. The choices are static counts in Hikitsugi, the package itself hangs on the
 * AppData singleton, and the constructor puts a finished game in place before each test. The tests
 * that start a game call Choose, then Begin, which sets the flag and starts a game in slot 1.
 * Describe then turns the live state into one line, to be compared with an expected line of the
 * same form.
 */
using System;
using System.Linq;
using data;
using java.io;
using savedata;
using ui;
using Xunit;
using zorva.vessa.system;
using static ui.AppData;

namespace Game.Tests.State;

public sealed class CarryOverTest
{
	// Rows of the list.
	private const int FERTILIZER = 8;
	private const int TULIPS = 10;

	public CarryOverTest() => FinishedGame.Leave();

	private static AppData Hub => GetInstance();

	private static ChipModel Campfire => ChipModel.data[ChipModel.ID_CAMPFIRE];

	[Fact]
	public void ChoicesAddUp()
	{
		Assert.Equal((0, 100, 5), (Hikitsugi.GetTotalCost(), Hikitsugi.GetCost(0), Hikitsugi.GetCost(2)));
		Choose((Hikitsugi.ID_MONEY, 3), (Hikitsugi.ID_KENKYUUPT, 2), (Hikitsugi.ID_CAMPFIRE, 1), (FERTILIZER, 2), (TULIPS, 2));
		// Three units raise the next price of row 0 from 100 to 400, while row 2 stays at 5
		// however often it is taken.
		Assert.Equal((655, 400, 5), (Hikitsugi.GetTotalCost(), Hikitsugi.GetCost(0), Hikitsugi.GetCost(2)));
		Assert.Equal([3_000_000, 400, 0], Enumerable.Range(0, 3).Select(Hikitsugi.GetHikitsugiValue));

		// Counts stop at their ends: 3 + 1000 becomes 999, and 2 - 3 becomes 0.
		Hikitsugi.AddValue(0, 1000);
		Hikitsugi.SubValue(1, 3);
		Assert.Equal([999, 0], Hikitsugi.selectValues_[..2]);
	}

	[Fact]
	public void EveryOfferNamesSomethingOfItsOwn()
	{
		Assert.Equal(33, Hikitsugi.VALUES.DistinctBy(offer => offer.Name).Count());
		// A Model of -1 stands for no chip, and as an index it would fail, so those offers are
		// filtered out first.
		Assert.All(Hikitsugi.VALUES.Where(offer => offer.Model != -1), offer => Assert.True(ChipModel.data[offer.Model].IsStock()));
	}

	[Fact]
	public void APackageHasItsBinaryForm()
	{
		// Numbers are big-endian: eight bytes of money, four ints of points, then six lists. A
		// list is its count, then for each entry a length and that many ints, so 2, 0, 1, 9 reads
		// as [[], [9]].
		byte[] bytes = Convert.FromHexString(
			"0000000100000002" + "00000003" + "00000004" + "00000005" + "00000006"
			+ "00000001" + "00000001" + "00000007"
			+ "00000001" + "00000002" + "00000008" + "FFFFFFFF"
			+ "00000002" + "00000000" + "00000001" + "00000009"
			+ "00000001" + "00000001" + "0000000A"
			+ "00000001" + "00000001" + "0000000B"
			+ "00000000");
		Hikitsugi read = new();
		read.Deserialize(new ByteArrayInputStream(bytes));
		Assert.Equal((0x1_0000_0002, 3, 4, 5, 6), (read.money_, read.kenkyuuPt0_, read.kenkyuuPt1_, read.kenkyuuPt2_, read.kenkyuuPt3_));
		Assert.Equal<int[][]>(
			[[[7]], [[8, -1]], [[], [9]], [[10]], [[11]], []],
			[[.. read.machi_], [.. read.customers_], [.. read.customersSyozihin_], [.. read.chips_], [.. read.items_], [.. read.urimono_]]);
		Assert.Equal(bytes, FinishedGame.Pack(read));
	}

	[Fact]
	public void APackageThatEndsEarlyIsDroppedWhole()
	{
		byte[] whole = S.System.binHikitsugi;
		byte[] empty = FinishedGame.Pack(new Hikitsugi());
		// Steps of six cut both between and inside the four-byte numbers. What was read before the
		// cut must not remain, and the high score must survive.
		for (int length = 0; length < whole.Length; length += 6)
		{
			FinishedGame.Leave(whole[..length]);
			Assert.Equal(empty, FinishedGame.Pack(Hub.hikitsugi_));
			Assert.Equal(FinishedGame.SCORE, Hub.GetHighScore());
		}
	}

	[Theory]
	[InlineData(true, 77)]
	[InlineData(false, 0)]
	public void ThePackageIsStoredWhileAGameIsPlayed(bool playing, long stored)
	{
		ZorvaBase.GetInstance().SetGameState(playing);
		Hub.hikitsugi_.money_ = 77;
		Hub.SaveSystem();
		SaveManager.GetInstance().LoadSystem();
		// The 77 comes back only if SaveSystem stored it. The six chips, which this test doesn't
		// set, come back either way.
		Assert.Equal((stored, 6), (Hub.hikitsugi_.money_, Hub.hikitsugi_.chips_.Count));
	}

	[Fact]
	public void WhatIsChosenComesAlongAndIsSaved()
	{
		Choose((Hikitsugi.ID_MONEY, 3), (Hikitsugi.ID_KENKYUUPT, 2), (FERTILIZER, 2));
		Choose([.. new[] { 2, 3, 4, 5, 6, TULIPS, TULIPS + 1, TULIPS + 2 }.Select(row => (row, 1))]);
		Begin(true);
		Check();
		Hub.SaveGame(false);

		// Only the game that it was chosen for gets it.
		Hub.NewGame(0, ["次", 1L]);
		Assert.Equal(Describe(300_000, 10, "0 1 0 0 0", "", 1), Describe());
		Assert.Equal((0, ChipModel.data[133].initStock_), (ItemData.data[103].stock_, ChipModel.data[133].stock_));

		Hub.LoadGame(1);
		Check();

		static void Check()
		{
			// 300,000 + 3 * 1,000,000 and 10 + 400 points; the rest is what the five boxes of
			// EachBoxBringsOnlyItsOwn bring one by one, put together.
			Assert.Equal(Describe(3_300_000, 410, "2 4 5 6 700", "0 2", 6), Describe());
			Assert.Equal([(0, 0), (1, 2), (0, 0)], ItemData.data[102..105].Select(item => (item.state_, item.stock_)));
			// Chosen, more than can be kept, none left, and not chosen.
			Assert.Equal(
				[(1, 7), (1, 999), (0, 0), (0, 0)], ChipModel.data[133..137].Select(plant => (plant.state_, plant.stock_ - plant.initStock_)));
			// Levels that no chosen row covers stay at 1.
			Assert.Equal((1, 1), (ChipModel.data[133].Level, UrimonoData.data[2].Level));
		}
	}

	[Theory]
	[InlineData(Hikitsugi.ID_CAMPFIRE, "2 1 0 0 0", "", 1)]
	[InlineData(Hikitsugi.ID_SYOZIHIN, "0 1 0 0 0", "0 2", 1)]
	[InlineData(Hikitsugi.ID_SYOUHINLV, "0 1 0 0 0", "", 6)]
	[InlineData(Hikitsugi.ID_SHISETSULV, "0 4 0 0 0", "", 1)]
	[InlineData(Hikitsugi.ID_SHISETSUITEM, "0 1 5 6 700", "", 1)]
	public void EachBoxBringsOnlyItsOwn(int row, string campfire, string owned, int goodsLevel)
	{
		Choose((row, 1));
		Begin(true);
		Assert.Equal(Describe(300_000, 10, campfire, owned, goodsLevel), Describe());
	}

	[Fact]
	public void AChoiceThatWasntConfirmedBringsNothing()
	{
		Choose((Hikitsugi.ID_MONEY, 3));
		// The count is still in Hikitsugi, so only the flag keeps the money out.
		Begin(false);
		Assert.Equal(300_000, S.Money);
	}

	[Fact]
	public void PointsAndItemsKeepTheirLimits()
	{
		Choose((Hikitsugi.ID_KENKYUUPT, 999), (FERTILIZER, 999));
		Begin(true);
		Assert.Equal((KENKYUU_PT_MAX, 99), (S.KenkyuuPt3, ItemData.data[103].stock_));
	}

	/// <summary>
	/// Counts are added to those already there, so several calls in a test build up one choice.
	/// </summary>
	private static void Choose(params (int Row, int Count)[] choices)
	{
		foreach ((int row, int count) in choices)
			Hikitsugi.AddValue(row, count);
	}

	/// <summary>
	/// The flag must be set before NewGame, which decides by it whether the package is handed over.
	/// </summary>
	private static void Begin(bool confirmed)
	{
		SaveManager.HIKITSUGI = confirmed;
		Hub.NewGame(1, ["二周目", 1L]);
	}

	/// <param name="campfire">Its stock, its level, and what items added.</param>
	private static string Describe(long money, int points, string campfire, string owned, int goodsLevel) =>
		$"{money}; {points} {points} {points} {points}; {campfire}; {owned}; {goodsLevel}";

	private static string Describe() =>
		$"{S.Money}; {S.KenkyuuPt0} {S.KenkyuuPt1} {S.KenkyuuPt2} {S.KenkyuuPt3}; "
		+ $"{Campfire.stock_} {Campfire.Level} {Campfire.ItemBonusParam0} {Campfire.ItemBonusParam1} {Campfire.ItemBonusParam2}; "
		+ $"{string.Join(' ', Character.data[Character.ID_MANEKIN].syozi_.Select(goods => goods.id_))}; {UrimonoData.data[1].Level}";
}
