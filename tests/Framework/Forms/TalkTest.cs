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
		engine_.SetText(null, ["<0> has a lot to tell about this camp.", "second", "third"], "Ann");
		ShowTalk();
		Assert.True(Shows("Ann has"));
		Assert.False(Shows("this camp."));
		Press();
		Assert.True(Shows("this camp."));
		Press();
		Assert.True(Shows("second"));
		Press();
		Assert.True(Shows("third"));
		Press();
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
		Press();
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

	[Fact]
	public void TheWindowIsLaidOut()
	{
		engine_.SetText(null, "text", null);
		ShowTalk();
		Assert.Equal((204, 123 + 19), (engine_.WindowInfo.Width, engine_.WindowInfo.Height));
		Assert.Equal(engine_.WindowInfo.Box.Right - 25, engine_.CharaPosition.X);
	}

	private void ShowTalk()
	{
		Show();
		WindowPictures.Show();
		talk_.SetEngine(engine_);
		forms_.Push(talk_);
		machine_.Step(7);
	}

	private void Press()
	{
		Tap(120, 150);
		machine_.Step();
	}

	private bool Shows(string text) => machine_.DrawnText.Contains(text.Replace(" ", ""));

	/// <summary>A part of a talk.</summary>
	private sealed class Talk(string name, string text, ITalkData? next) : ITalkData
	{
		public ITalkData? GetNext() => next;

		public string[] GetText() => [text];

		public ZvDataPack GetChara() => new Speaker { Data = name };
	}

	private sealed class Speaker : ZvDataPack<Speaker>
	{
		public override string Name => (string)Data;

		protected override int DataToId(Type type, object data) => -1;

		protected override object DataFromId(Type type, int id) => null!;
	}
}
