/*
 * Checks how items begin a game, how their effects add up and run on, how their power varies, and
 * what is saved. The constructor starts a new game before each test. Apart from the timed effects,
 * which are summed over the static table and so need it replaced, the tests work on single items
 * of their own.
 */
using System;
using System.Linq;
using data;
using java.io;
using ui;
using Xunit;

namespace Game.Tests.Data;

public sealed class ItemDataTest
{
	public ItemDataTest() => AppData.GetInstance().NewGame(0, ["道具", 1L]);

	/// <summary>
	/// Being flagged or in stock makes an item found, but only a flagged one with none in stock is
	/// new.
	/// </summary>
	[Theory]
	[InlineData(0, 0, 0, false)]
	[InlineData(ItemData.FLAG_INIT_FIND, 0, 1, true)]
	[InlineData(0, 3, 1, false)]
	[InlineData(ItemData.FLAG_INIT_FIND, 3, 1, false)]
	public void WhatOneHasFromTheStartIsntNew(int flags, int have, int state, bool isNew)
	{
		ItemData item = new() { flag_ = flags, initHave_ = have };
		item.OnNewGame();
		Assert.Equal((state, isNew, have), (item.state_, item.new_, item.stock_));
	}

	[Fact]
	public void EffectsOfAKindAddUp()
	{
		// The gap has to be skipped, and the 100 is never started, so kind 0 adds up to 10 + 5 =
		// 15.
		ItemData.data = [Timed(0, 10), null!, Timed(0, 5), Timed(0, 100), Timed(1, 7)];
		Assert.False(ItemData.IsUseItem());
		ItemData.data[4].StartKouka();
		Assert.Equal((true, false, 120), (ItemData.IsUseItemShop(), ItemData.IsUseItemCamp(), ItemData.data[4].GetActiviMinute()));
		// One that still works goes on for longer.
		ItemData.data[4].StartKouka();
		// A second start adds another 2 hours, 240 minutes in all, but the effect stays 7 and
		// isn't doubled.
		Assert.Equal((7, 240), (ItemData.GetItemKouka(1), ItemData.data[4].GetActiviMinute()));
		ItemData.data[0].StartKouka();
		ItemData.data[2].StartKouka();
		Assert.Equal((15, 7, true), (ItemData.GetItemKouka(0), ItemData.GetItemKouka(1), ItemData.IsUseItemCamp()));

		static ItemData Timed(int kind, int value) =>
			new() { type_ = ItemData.TYPE_ITTEI_KIKAN, koukaType_ = kind, koukaValue_ = value, koukaHour_ = 2 };
	}

	[Fact]
	public void TheFirstUseIsTheBestThatCanHappen()
	{
		ItemData item = new() { powerupParam0_ = 5, powerupParam2_ = 300 };
		string[] uses = [.. Enumerable.Range(0, 60).Select(_ =>
		{
			item.Randomize();
			return $"{item.IsDaiseikou()} {item.GetPowerUpValue(0)} {item.GetPowerUpValue(1)} {item.GetPowerUpValue(2)}";
		})];
		Assert.Equal("True 10 0 600", uses[0]);
		// The best result doubles 5 to 10 and 300 to 600, and either result may come out lower, as
		// 4 and 200 or 9 and 500. A power that isn't set stays 0. Ordinal order puts "10" before
		// "9".
		Assert.Equal(["False 4 0 200", "False 5 0 300", "True 10 0 600", "True 9 0 500"], uses.Distinct().Order(StringComparer.Ordinal));
	}

	[Fact]
	public void ASavedGameKeepsAllThatChanges()
	{
		ByteArrayOutputStream stream = new();
		new ItemData { state_ = 1, stock_ = 2, haveMax_ = 3, count_ = 4, activeTime_ = 5 }.OnSerialize(stream);
		// Five fields give six numbers, as the active time takes eight bytes, the high half first.
		Assert.Equal([1, 2, 3, 4, 0, 5], stream.ToByteArray().Chunk(4).Select(number => (int)number[3]));
		ItemData item = new();
		item.OnDeserialize(new ByteArrayInputStream(stream.ToByteArray()));
		Assert.Equal((1, 2, 3, 4, 5), (item.state_, item.stock_, item.haveMax_, item.count_, item.activeTime_));
	}
}
