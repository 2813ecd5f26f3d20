/*
 * Checks three small tables: values that came with notifications, achievements, and rankings. The
 * first lives in the preferences and is read back by a new manager; the other two are static and
 * filled from rows parted by tabs. Numbers outside a table give null or an empty key, and the log
 * says why a key is missing.
 */
using System;
using System.IO;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.system.notification.ui;
using zorva.vessa.system.social;

namespace Library.Tests.Platform;

/// <summary>What is kept of notifications, achievements and rankings.</summary>
public sealed class TablesTest : ApplicationTest
{
	[Fact]
	public void WhatCameWithNotificationsStaysUntilItIsUsed()
	{
		machine_.Preferences.Set("_notification_data", "a\n\nb\nc\nd\ne");
		NotifyManager manager = new();
		// The empty line isn't a value, so five remain.
		Assert.Equal((5, "a", null, null), (manager.GetValuesNum(), manager.GetValue(0), manager.GetValue(-1), manager.GetValue(5)));
		// The numbers all refer to the list before the call: c and a go, the repeated 2 takes
		// nothing more, and 9 is ignored.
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
		// -1 means not yet unlocked; 99 percent isn't enough.
		Assert.Equal(-1, second.getDate_);
		long time = machine_.Clock.UtcMillis;
		Achievement.Unlock(1, 150, true);
		machine_.Clock.Advance(1000);
		Achievement.Unlock(1, 100, false);
		// More than 100 counts as complete, and unlocking again a second later keeps the first
		// time.
		Assert.Equal(time, second.getDate_);
		Achievement.ResetAll();
		Assert.Equal(-1, second.getDate_);
		Assert.Equal(("first", "", ""), (Achievement.GetKey(0), Achievement.GetKey(2), Achievement.GetKey(-1)));

		// A table with a wrong row is no table.
		Assert.ThrowsAny<Exception>(() => Achievement.SetData(["0\tother", "x\tthird"]));
		// Row 0 of the refused table was fine, but it hasn't replaced anything either.
		Assert.Equal("first", Achievement.GetKey(0));
	}

	[Fact]
	public void RankingsCanBeSwitchedOff()
	{
		// The third column switches a row off with 0; a row without it is on. The fourth is the
		// title.
		Leaderboard.SetData(["0\tA\t0", "1\tB", "2\tC\t1\tBest camps"]);
		Assert.Equal("B|C", Leaderboard.GetAllKey());
		Assert.Equal(("", "B", "Best camps"), (Leaderboard.GetKey(0), Leaderboard.GetKey(1), Leaderboard.GetData()[2].title_));
		Leaderboard.SetData([]);
		Assert.False(Leaderboard.StartRankingLoad());
	}

	[Fact]
	public void TheLogTellsWhyARowHasNoKey()
	{
		(Achievement.achievementDatas_, Leaderboard.leaderboardDatas_) = (null, null);
		Config.PRINT = true;
		TextWriter before = Console.Error;
		using StringWriter log = new() { NewLine = "\n" };
		// The error stream belongs to the whole process, so it is put back even if a call throws.
		Console.SetError(log);
		try
		{
			Achievement.Unlock(0, 100, true);
			Assert.False(Leaderboard.StartRankingLoad());
			Leaderboard.SetData(["0\tA\t0", " 1 \t B "]);
			// Row 0 is off, row 1 is sent with its key trimmed, and row 2 lies past the end.
			for (int row = 0; row < 3; row++)
				Leaderboard.Send(row, 7);
		}
		finally
		{
			Console.SetError(before);
		}
		Assert.Equal(
			"""
			Achievement.GetKey( 0 )    [ERROR]Not Set Data
			StartRankingLoad()
			Leaderboard.GetKey( 0 )    [ERROR]Flag Disable
			Leaderboard.SendS( B / 7 )
			Leaderboard.GetKey( 2 )    [ERROR]Array Over(2/2)
			""",
			log.ToString().Trim());
	}
}
