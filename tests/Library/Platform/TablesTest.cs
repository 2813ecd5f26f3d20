using System;
using System.Linq;
using Xunit;
using zorva.vessa.native;
using zorva.vessa.system.notification.ui;
using zorva.vessa.system.social;
using StringUtil = zorva.vessa.native.util.StringUtil;

namespace Library.Tests.Platform;

/// <summary>What is kept of notifications, achievements and rankings, and the forms in which plug-ins exchange texts.</summary>
public sealed class TablesTest : ApplicationTest
{
	[Fact]
	public void WhatCameWithNotificationsStaysUntilItIsUsed()
	{
		machine_.Preferences.Set("_notification_data", "a\n\nb\nc\nd\ne");
		NotifyManager manager = new();
		Assert.Equal((5, "a", null, null), (manager.GetValuesNum(), manager.GetValue(0), manager.GetValue(-1), manager.GetValue(5)));
		manager.RemoveValues(2, 0, 2, 9);
		Assert.Equal("b\nd\ne", machine_.Preferences.GetText("_notification_data"));
		Assert.Equal("d", new NotifyManager().GetValue(1));
	}

	[Fact]
	public void AnAchievementIsUnlockedOnce()
	{
		Achievement.SetData(["0\tfirst", "1\tsecond"]);
		Achievement.AchievementData second = Achievement.GetData()[1];
		Achievement.Unlock(1, 99, false);
		Assert.Equal(-1, second.getDate_);
		long time = machine_.Clock.UtcMillis;
		Achievement.Unlock(1, 150, true);
		machine_.Clock.Advance(1000);
		Achievement.Unlock(1, 100, false);
		Assert.Equal(time, second.getDate_);
		Achievement.ResetAll();
		Assert.Equal(-1, second.getDate_);
		Assert.Equal(("first", "", ""), (Achievement.GetKey(0), Achievement.GetKey(2), Achievement.GetKey(-1)));

		// A table with a wrong row is no table.
		Assert.ThrowsAny<Exception>(() => Achievement.SetData(["0\tother", "x\tthird"]));
		Assert.Equal("first", Achievement.GetKey(0));
	}

	[Fact]
	public void RankingsCanBeSwitchedOff()
	{
		Leaderboard.SetData(["0\tA\t0", "1\tB", "2\tC\t1\tBest camps"]);
		Assert.Equal("B|C", Leaderboard.GetAllKey());
		Assert.Equal(("", "B", "Best camps"), (Leaderboard.GetKey(0), Leaderboard.GetKey(1), Leaderboard.GetData()[2].title_));
		Leaderboard.SetData([]);
		Assert.False(Leaderboard.StartRankingLoad());
	}

	[Fact]
	public void ListsOfTextsAreOneText()
	{
		string?[] texts = ["a,b", "", null, "\"", "\\", "&@,"];
		Assert.Equal("\"a\\,b\",\"\",,\"\"\",\"\\\\\",\"\\&\\@\\,\"", StringUtil.GetString(texts!));
		Assert.Equal(texts, StringUtil.GetStrArray(StringUtil.GetString(texts!)));
		Assert.Null(Assert.Single(StringUtil.GetStrArray("")));
		Assert.Equal(
			["a", "b c", "d"],
			StringUtil.GetStrArray2("\"a\"&\"b\",\"c\"&\"d\"").Select(row => string.Join(' ', row)));
	}

	[Fact]
	public void ARecordIsBytes()
	{
		byte[] record = ZorvaPlugin.PackRecords([new("id", 5), new("name", "abc"), new("icon", new byte[] { 1, 2 }), new("memo", null)]);
		Assert.Equal(
			"0000000269640000000005" + "000000046E616D650100000003616263" + "0000000469636F6E02000000020102" + "000000046D656D6F03",
			Convert.ToHexString(record));
		Assert.ThrowsAny<ArgumentException>(() => ZorvaPlugin.InsertSQL("club", [new("id", 5L)]));
	}
}
