/*
 * Checks notices that rise from below or float: how long they stay, in which order they are drawn,
 * how scripts run with them and what a save keeps. AddNotices makes a fresh Notices, which notes
 * each text it draws. Tests add notices, step the machine and compare Shown or Places, which
 * describe the last frame drawn.
 */
using System.Collections.Generic;
using System.Linq;
using Framework.Tests.Core;
using java.io;
using Xunit;
using zorva.framework.component;
using zorva.framework.script;
using zorva.vessa.type;
using zorva.vessa.ui;
using PopupStyles = zorva.framework.component.ZvPopupMessageComponent.PopupStyles;

namespace Framework.Tests;

/// <summary>Notices on bars that are 24 high.</summary>
public sealed class PopupMessageTest : WidgetTest
{
	private Notices notices_ = null!;

	[Fact]
	public void ANoticeGoesAfterItsTime()
	{
		AddNotices(PopupStyles.BottomUp);
		notices_.Add("A", null, null, null, null);
		// A notice is seen for 60 steps and removed with the next.
		machine_.Step(60);
		Assert.Equal("A", notices_.Shown);
		machine_.Step();
		Assert.Equal(0, notices_.Count);
	}

	/// <summary>The lowest bar pushes those above it up while it comes.</summary>
	[Theory]
	[InlineData(4, "A315 B337")]
	[InlineData(20, "A303 B325")]
	public void NoticesRiseFromBelow(int frames, string expected)
	{
		AddNotices(PopupStyles.BottomUp);
		notices_.Add("A", null, null, null, null);
		machine_.Step(20);
		notices_.Add("B", null, null, null, null);
		// At rest the texts lie 22 apart, at 303 and 325. After 4 frames both are still 12 too
		// low, since A is pushed at the pace at which B comes.
		machine_.Step(frames);
		Assert.Equal(expected, notices_.Places);
	}

	[Fact]
	public void FloatingNoticesComeOneAfterAnother()
	{
		AddNotices(PopupStyles.Float);
		notices_.Add("A", null, null, null, null);
		notices_.Add("B", null, null, null, null);
		notices_.AddFixedMessage("F", null, null, null, null);
		machine_.Step(59);
		// B waits until A has gone, whereas F stays and doesn't hold it up.
		Assert.Equal("FA", notices_.Shown);
		machine_.Step(5);
		// A has left and B hasn't come yet, which it does one step later.
		Assert.Equal("F", notices_.Shown);
		machine_.Step();
		Assert.Equal("FB", notices_.Shown);
	}

	[Fact]
	public void NoticesThatStayAreTheLowest()
	{
		AddNotices(PopupStyles.BottomUp);
		notices_.AddFixedMessage("F", null, null, null, "key");
		notices_.Add("A", null, null, null, null);
		machine_.Step(30);
		// Shown runs from top to bottom here, so F is the lowest although it was added first.
		Assert.Equal("AF", notices_.Shown);
		Assert.Equal("F", notices_.Get("key").Text);
		// Long enough for A to run out, while F stays until it is removed by its key.
		machine_.Step(100);
		Assert.Equal("F", notices_.Shown);
		notices_.Remove("key");
		machine_.Step();
		Assert.Equal("", notices_.Shown);
	}

	[Fact]
	public void OnlySoManyNoticesRiseAtOnce()
	{
		AddNotices(PopupStyles.BottomUp);
		(notices_.MostPassing, notices_.MostFixed) = (1, 2);
		foreach (string text in (string[])["E", "F", "G"])
			notices_.AddFixedMessage(text, null, null, null, text);
		notices_.Add("A", null, null, null, null);
		notices_.Add("B", null, null, null, null);
		machine_.Step(60);
		// Of the three that stay the newest two are shown, G above F, and E is held back. B waits
		// for A's place.
		Assert.Equal("AGF", notices_.Shown);
		notices_.Remove("F");
		machine_.Step(60);
		// Removing F makes room for E, and B has followed A in the meantime.
		Assert.Equal("BGE", notices_.Shown);
		machine_.Step(2);
		Assert.Equal("GE", notices_.Shown);
	}

	/// <summary>A script waits for the notices before it, and may change them.</summary>
	[Fact]
	public void AScriptRunsOnceWhenItsNoticeAppears()
	{
		AddNotices(PopupStyles.BottomUp);
		Shop.Open();
		// This runs when the script speaks, so the notices are changed while S is just appearing.
		Shop.Hearing = () =>
		{
			// Takes away those without a key, such as F. S has the key "script" and stays.
			notices_.Remove(null);
			notices_.Add("B", null, null, null, null);
		};
		notices_.Add("A", null, null, null, null);
		notices_.Add("S", null, ScriptEngine.Parse("[Say]hello"), null, "script");
		notices_.AddFixedMessage("F", null, null, null, null);
		machine_.Step(60);
		// S has to wait behind A, and its script waits with it.
		Assert.Empty(Shop.Log);
		Assert.Equal("AF", notices_.Shown);
		machine_.Step(20);
		Assert.Equal("SB", notices_.Shown);
		// S has been drawn over several frames by now, yet its script has spoken once.
		Assert.Single(Shop.Log);
	}

	[Fact]
	public void OnlyNoticesWithScriptsAreSaved()
	{
		AddNotices(PopupStyles.BottomUp);
		Shop.Open();
		ScriptData script = ScriptEngine.Parse("[Say]hello");
		notices_.Add("A", null, null, null, null);
		notices_.Add(3, "S", null, script, [7, 8], "key");
		notices_.AddFixedMessage("F", null, null, null, null);
		// A script alone is a notice too, without text or key.
		notices_.Add(script);
		ByteArrayOutputStream save = new();
		notices_.Serialize(save);
		// Added after saving, so loading must drop it: what is read replaces what was there.
		notices_.Add("B", null, null, null, null);
		notices_.Deserialize(new ByteArrayInputStream(save.ToByteArray()));
		ZvPopupMessageComponent.Message message = notices_.Get("key");
		// Two are left, S and the silent one. A and F have no script and weren't saved, although F
		// was one that stays.
		Assert.Equal((2, 3, "S", true, false), (notices_.Count, message.Id, message.Text, message.Reserve, message.Fixed));
		Assert.Equal([7, 8], message.Option);
		Assert.Equal(script.ToString(), message.Script.ToString());
		// A key of null finds the silent one, whose missing values come back as -1 and null.
		ZvPopupMessageComponent.Message silent = notices_.Get(null);
		Assert.Equal((-1, null, null, null), (silent.Id, silent.Text, silent.Option, silent.Chara));
	}

	private void AddNotices(PopupStyles style)
	{
		notices_ = Add(() => new Notices(style), 0);
		notices_.Deserialize(new ByteArrayInputStream(new byte[4]));
		// The lower edge at 342 is what the expected heights in these tests are measured from.
		notices_.SetPosition(0, 0, 240, 342);
		machine_.Step();
	}

	/// <summary>Notes what is drawn.</summary>
	private sealed class Notices(PopupStyles style) : ZvPopupMessageComponent("notices", style)
	{
		/// <summary>
		/// One frame's texts in the order of drawing, emptied by OnPreDraw and filled by DrawText.
		/// </summary>
		private readonly List<(string Text, int Y)> drawn_ = [];

		public string Shown => string.Concat(drawn_.Select(message => message.Text));

		/// <summary>
		/// Y is the top of the text's area, not that of the bar.
		/// </summary>
		public string Places => string.Join(' ', drawn_.Select(message => message.Text + message.Y));

		protected override void OnPreDraw(Graphics g, zorva.vessa.surface.SurfaceBase surface) => drawn_.Clear();

		protected override void DrawText(Graphics g, string text, Rect textArea, Message message)
		{
			drawn_.Add((text, textArea.Y));
			base.DrawText(g, text, textArea, message);
		}
	}
}
