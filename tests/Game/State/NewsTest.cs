/*
 * Tests when the player may be told something: how long News keeps quiet after the last window,
 * which stories are due in which month, and in what order windows open. News.Note marks the moment
 * of the last news, and HasRoom compares it with the game time, so the tests move S.Gametime by
 * hand. The constructor starts a fresh game in April of the second year at nine.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using form;
using Game.Tests.Screens;
using Host;
using main;
using ui;
using Xunit;
using zorva.framework.form;
using WindowId = zorva.vessa.ui.Id;

namespace Game.Tests;

/// <summary>The player has time to look at his camp between what he is told.</summary>
public sealed class NewsTest
{
	public NewsTest()
	{
		AppData.GetInstance().NewGame(0, ["森", 1L]);
		S.Gametime = AppData.GetGameTime(2, 4, 9, 0, 0, 0);
	}

	[Fact]
	public void HeLooksAtHisCampBetweenTwoStories()
	{
		News.Note();
		S.Gametime += 3 * GameCalender.TIME_HOUR;
		// Three hours after Note there is room for what is urgent, but not yet for guests; the
		// fourth hour makes room for the ordinary case. An open window blocks even the urgent.
		Assert.Equal((true, false), (News.HasRoom(News.NOW), News.HasRoom(News.GUESTS)));
		S.Gametime += GameCalender.TIME_HOUR;
		Assert.True(News.HasRoom());
		AppData.GetInstance().Push(SubForm.MakeNewFacility(ChipModel.data[119], 1));
		Assert.False(News.HasRoom(News.NOW));
	}

	[Fact]
	public void BetterGoodsAreWorthAWindowOnlyWhenNothingElseWasTold()
	{
		AppData game = AppData.GetInstance();
		game.TellOfBetterGoods(UrimonoData.data[0]);
		game.TellOfBetterGoods(UrimonoData.data[1]);
		FormManager forms = FormManager.GetInstance();
		// Of two improvements in a row only the first, row 0, gets a window.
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
		News.Note();
		// Eight hours would be more than enough, but time that passes through ProgressTime doesn't
		// count as time to look around.
		AppData.GetInstance().ProgressTime(8 * (int)GameCalender.TIME_HOUR);
		Assert.False(News.HasRoom());
	}

	[Fact]
	public void TheFireBurnsOnUntilThereIsTimeForAFever()
	{
		AppData game = AppData.GetInstance();
		News.Note();
		game.AddFeverValue(AppData.FEVER_MAX, false);
		Assert.False(game.IsFever());
		S.Gametime += 4 * GameCalender.TIME_HOUR;
		// The gauge was already full, so a single point is enough to start the fever once there is
		// room.
		game.AddFeverValue(1, false);
		Assert.True(game.IsFever());
	}

	/// <summary>He waits for the guest of a tour, and for what that one has to say.</summary>
	[Theory]
	[InlineData(8, false)]
	[InlineData(10, true)]
	public void NothingIsToldBeforeATour(int hour, bool hasRoom)
	{
		AppData game = AppData.GetInstance();
		S.Gametime = AppData.GetGameTime(4, 4, hour, 0, 0, 0);
		Assert.True(News.HasRoom());
		game.map_.syoutai_ = SyoutaiData.data[0];
		// At eight the tour takes away the room that was there a line earlier; at ten it no longer
		// does.
		Assert.Equal(hasRoom, News.HasRoom());
	}

	/// <summary>What has found no room in its months waits for the next year.</summary>
	[Theory]
	[InlineData("first-snow", 12, 3)]
	[InlineData("first-snow", 2, 11)]
	[InlineData("red-leaves", 11, 12)]
	[InlineData("issue-4", 12, 1)]
	[InlineData("potatoes", 11, 2)]
	[InlineData("scarf", 1, 6)]
	[InlineData("ice", 2, 3)]
	[InlineData("fireflies", 6, 9)]
	public void NobodySpeaksOfSnowInSpring(string story, int month, int tooLate)
	{
		EventData row = EventData.data[EventData.GetId(story)];
		S.Gametime = AppData.GetGameTime(12, month, 20, 0, 0, 0);
		// Year and hour are the same in both checks, so only the month decides. A season may run
		// over the end of the year: first-snow is due in December and February, but not in March
		// or November.
		Assert.True(row.IsDue());
		S.Gametime = AppData.GetGameTime(12, tooLate, 20, 0, 0, 0);
		Assert.False(row.IsDue());
	}

	[Fact]
	public void WhoAsksForAKitchenIsKnown()
	{
		EventData wish = EventData.data[EventData.GetId("cooking-wish")];
		EventData.data[EventData.ID_KENKYUU_OPEN].executed_ = true;
		// Open research alone isn't enough; the character who makes the wish must have been found.
		Assert.False(wish.IsDue());
		Character.data[5].ChangeState(Character.STATE_FINDED);
		Assert.True(wish.IsDue());
	}

	[Theory]
	[InlineData(9, "fan-lesson")]
	[InlineData(10, "fans-10")]
	public void NobodySpeaksOfAFirstFanWhenThereAreTen(int fans, string story)
	{
		MachiData.data[0].AddFun(fans);
		// Exactly one of the two is due: the tenth fan ends the first story and begins the other.
		Assert.Equal([story], new[] { "fan-lesson", "fans-10" }.Where(name => EventData.data[EventData.GetId(name)].IsDue()));
	}

	/// <summary>The issue says what the seeds are for.</summary>
	[Fact]
	public void APresentComesAfterTheIssueThatBringsIt()
	{
		Player player = new(static hub => hub.frmGame_);
		S.Gametime = AppData.GetGameTime(12, 10, 11, 0, 0, 0);
		EventData.data[EventData.GetId("issue-3")].executed_ = false;
		RunningGame.Instance.Until<SubForm>();
		List<WindowId> windows = [];
		for (int key = 0; key < 40 && windows.Count < 3; key++)
		{
			// The type is noted before the key is pressed, or the first window would be missed. A
			// window that takes several presses is noted once.
			if (FormManager.GetInstance().GetTopForm() is SubForm window && !windows.Contains(window.type_))
				windows.Add(window.type_);
			player.Press(Key.Enter);
		}
		Assert.Equal([SubForm.TYPE_DIALOG, SubForm.TYPE_NEWS, SubForm.TYPE_GET_ITEM], windows);
	}
}
