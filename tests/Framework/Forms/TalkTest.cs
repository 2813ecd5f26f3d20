/*
 * Checks how a talk window reveals, completes and turns its pages. Each test first gives engine_
 * its text, then ShowTalk opens the window above a game form and runs the frames in which it opens
 * and begins to write. Clicks and frames move the talk on from there, and Shows looks for words in
 * the drawn text. Talk links several parts into a chain, each with its own speaker.
 */
using System;
using Xunit;
using zorva.framework.data;
using zorva.framework.form;

namespace Framework.Tests;

/// <summary>People who talk in a window above a game.</summary>
public sealed class TalkTest : ViewTest
{
	private readonly ZvTalkFormEngine engine_ = new();
	private readonly TestForm talk_ = new(FormStyles.Dialog);

	[Fact]
	public void APageIsShownAtOnceAndThenTurned()
	{
		// The name given last takes the place of <0>, so "Ann has" must be drawn.
		engine_.SetText(null, ["<0> has a lot to tell about this camp.", "second", "third"], "Ann");
		ShowTalk();
		Assert.True(Shows("Ann has"));
		Assert.False(Shows("this camp."));
		// The page is still being written, so the first press only completes it. The next one
		// turns it.
		Press();
		Assert.True(Shows("this camp."));
		Press();
		Assert.True(Shows("second"));
		machine_.Step();
		Press();
		Assert.True(Shows("third"));
		machine_.Step();
		Press();
		// A press on the last page closes the talk, and the game's form is on top again.
		Assert.Same(form_, forms_.GetTopForm());
	}

	[Fact]
	public void SomebodyElseSpeaksAfterAPause()
	{
		Talk last = new("Bob", "last", null);
		engine_.SetText(new Talk("Ann", "first", new Talk("Ann", "more", last)), null);
		ShowTalk();
		Assert.True(Shows("first") && Shows("Ann"));
		Press();
		Assert.True(Shows("more") && Shows("Ann"));
		machine_.Step();
		Press();
		// The engine has already moved on to Bob's part, but the window stays without text and
		// name until the pause is over.
		Assert.Same(last, engine_.TalkData);
		Assert.False(Shows("last") || Shows("Bob"));
		machine_.Step(5);
		Assert.True(Shows("last") && Shows("Bob"));
	}

	/// <summary>Whoever reads quickly clicks on before the next one speaks. Then all that he says is there at once.</summary>
	[Fact]
	public void AClickInThePauseIsNotLost()
	{
		engine_.SetText(new Talk("Ann", "first", new Talk("Bob", "There is a lot to tell about this camp.", null)), null);
		ShowTalk();
		Press();
		Assert.False(Shows("Bob"));
		Press();
		machine_.Step(4);
		Assert.True(Shows("Bob") && Shows("this camp."));
		Assert.Same(talk_, forms_.GetTopForm());
	}

	/// <summary>Whoever wants the rest of a page sees it, even if its last word comes just then, and whoever clicks twice turns only one.</summary>
	/// <param name="isWhole">Has the page come by itself before he clicks?</param>
	[Theory]
	[InlineData("There is a lot to tell about this camp.|last", true)]
	[InlineData("There is a lot to tell about this camp.|last", false)]
	[InlineData("first|Oh!|last", false)]
	public void NoPageIsTurnedUnseen(string pages, bool isWhole)
	{
		string[] texts = pages.Split('|');
		engine_.SetText(null, texts, null);
		ShowTalk();
		// Lets the last page but one finish by itself, within about 20 frames, so that the next
		// click comes just after its last word.
		for (int frame = 0; isWhole && !Shows(texts[^2]); frame++)
		{
			Assert.InRange(frame, 0, 20);
			machine_.Step();
		}
		// This click completes the long page, or turns from "first" to "Oh!" in the shorter text.
		if (!isWhole)
			Click(3);
		// Too soon after the page became whole or was turned, so it must not turn that page away.
		Click(4);
		Assert.True(Shows(texts[^2]));
		Press();
		Assert.True(Shows("last"));

		void Click(int wait)
		{
			machine_.Input.Click(240, 300);
			machine_.Step(wait);
		}
	}

	[Fact]
	public void TheWindowIsLaidOut()
	{
		engine_.SetText(null, "text", null);
		ShowTalk();
		Assert.Equal((204, 123 + 19), (engine_.WindowInfo.Width, engine_.WindowInfo.Height));
		// The speaker's place hangs on the right edge of the window, 25 to the left of it.
		Assert.Equal(engine_.WindowInfo.Box.Right - 25, engine_.CharaPosition.X);
	}

	private void ShowTalk()
	{
		Show();
		WindowPictures.Show();
		talk_.SetEngine(engine_);
		forms_.Push(talk_);
		// Enough frames to open the window and write a short text, but too few for the long page,
		// which the first test expects to be unfinished.
		machine_.Step(7);
	}

	private void Press()
	{
		Tap(120, 150);
		machine_.Step();
	}

	/// <summary>
	/// Spaces are taken out because the drawn text holds none.
	/// </summary>
	private bool Shows(string text) => machine_.DrawnText.Contains(text.Replace(" ", ""));

	/// <summary>A part of a talk.</summary>
	private sealed class Talk(string name, string text, ITalkData? next) : ITalkData
	{
		public ITalkData? GetNext() => next;

		public string[] GetText() => [text];

		/// <summary>
		/// Makes a new object on each call, so two parts spoken by Ann have only the name in
		/// common.
		/// </summary>
		public ZvDataPack GetChara() => new Speaker { Data = name };
	}

	private sealed class Speaker : ZvDataPack<Speaker>
	{
		public override string Name => (string)Data;

		/// <summary>
		/// Numbers play no part here: a speaker has none, and none leads back to a speaker.
		/// </summary>
		protected override int DataToId(Type type, object data) => -1;

		protected override object DataFromId(Type type, int id) => null!;
	}
}
