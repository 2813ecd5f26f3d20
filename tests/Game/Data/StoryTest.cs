/*
 * Checks that events run once, that each newsletter issue finds its event, and who is speaking
 * when a line of talk names nobody.
 */
using System.Linq;
using data;
using ui;
using Xunit;
using zorva.framework.script;

namespace Game.Tests.Data;

public sealed class StoryTest
{
	public StoryTest() => AppData.GetInstance().NewGame(0, ["話", 1L]);

	[Fact]
	public void AnEventHappensOnceUnlessItIsRepeated()
	{
		EventData story = new() { execsScript_ = ScriptEngine.Parse("[お金]-100") };
		long money = S.Money;
		Assert.True(story.CheckAndExecute(null, null));
		Assert.False(story.CheckAndExecute(null, null));
		Assert.Equal(money - 100, S.Money);
		// `Execute` doesn't ask whether the event has already happened, so the money falls a
		// second time.
		story.Execute(5, null, null);
		Assert.Equal((money - 200, 0), (S.Money, S.TalkChara));
	}

	[Fact]
	public void EveryIssueOfTheNewsletterHasItsEvent()
	{
		Assert.All(NewsData.data.Where(issue => issue != null), issue => Assert.NotNull(issue.GetEventData()));
		Assert.Null(new NewsData { id_ = 5000 }.GetEventData());
	}

	[Fact]
	public void WhoeverSpeaksGoesOnSpeaking()
	{
		// A `chara_` of -1 means whoever spoke last, kept in `S.TalkChara`. 0 is a character of
		// its own, and with -1 in both there is no speaker.
		S.TalkChara = 5;
		Assert.Same(Character.data[5], new TalkData { chara_ = -1 }.GetChara().Data);
		Assert.Same(Character.data[0], new TalkData { chara_ = 0 }.GetChara().Data);
		S.TalkChara = -1;
		Assert.Null(new TalkData { chara_ = -1 }.GetChara());
	}
}
