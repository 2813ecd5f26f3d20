using System;
using System.Linq;
using data;
using form;
using main;
using ui;
using Xunit;
using zorva.framework.form;

namespace Game.Tests;

/// <summary>The player has time to look at his camp between what he is told.</summary>
public sealed class NewsTest : IDisposable
{
	private readonly RunningGame game_ = RunningGame.Instance;

	public NewsTest()
	{
		AppData.GetInstance().NewGame(0, ["森", 1L]);
		S.Gametime = AppData.GetGameTime(2, 4, 9, 0, 0, 0);
	}

	public void Dispose() => game_.ReturnToTitle();

	[Fact]
	public void WhatCanWaitComesWhenThereWasLittleElse()
	{
		News.Note(2);
		Assert.Equal((true, false), (News.HasRoom(1), News.HasRoom(2)));
		S.Gametime += 2 * GameCalender.TIME_HOUR;
		News.Note();
		Assert.False(News.HasRoom());
		// The first two are long ago by then.
		S.Gametime += 4 * GameCalender.TIME_HOUR;
		Assert.Equal((true, false), (News.HasRoom(2), News.HasRoom(3)));
	}

	[Fact]
	public void NothingFollowsAWindowAtOnce()
	{
		AppData.GetInstance().Push(SubForm.MakeNewFacility(ChipModel.data[119], 1));
		Assert.False(News.HasRoom());
		S.Gametime += 2 * GameCalender.TIME_HOUR;
		Assert.True(News.HasRoom(3));
		AppData.GetInstance().RemoveAllSubForms();
	}

	[Fact]
	public void BetterGoodsAreWorthAWindowOnlyWhenNothingElseWasTold()
	{
		AppData game = AppData.GetInstance();
		game.TellOfBetterGoods(UrimonoData.data[0]);
		game.TellOfBetterGoods(UrimonoData.data[1]);
		FormManager forms = FormManager.GetInstance();
		Assert.Equal([0], Enumerable.Range(0, forms.Count).Select(forms.GetForm).OfType<SubForm>()
			.Where(static window => window.type_ == SubForm.TYPE_URIMONO_LEVELUP).Select(static window => window.value1_));
	}

	[Theory]
	[InlineData("shooting-star", true)]
	[InlineData("polo", false)]
	[InlineData("built-toilets", false)]
	public void SomeStoriesBelongIntoTheNight(string story, bool isNightly) =>
		Assert.Equal(isNightly, News.IsNightly(EventData.data[EventData.GetId(story)].termsScript_));

	[Fact]
	public void NobodyLooksAtHisCampWhileTheNightRacesBy()
	{
		News.Note(3);
		AppData.GetInstance().ProgressTime(8 * (int)GameCalender.TIME_HOUR);
		Assert.False(News.HasRoom());
	}

	[Theory]
	[InlineData("polo", 1)]
	[InlineData("issue-1", 2)]
	[InlineData("fans-10", 2)]
	[InlineData("rank-2", 3)]
	[InlineData("research-done", 0)]
	public void ATalkIsOneWindowHoweverLongItIs(string story, int windows) =>
		Assert.Equal(windows, News.CountWindows(EventData.data[EventData.GetId(story)].execsScript_));
}
