/*
 * Checks how a typed name is cleaned, measured and accepted or refused. Input and answers are
 * queued in machine_.Dialogs before the panel asks, and Shown keeps each dialog in order.
 * MainPanel is used in two ways: one Show returns the result itself, the other hands it to a
 * callback while frames go on.
 */
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.vessa.panel;
using zorva.vessa.ui;
using zorva.vessa.util;
using zvw.panel;

namespace Framework.Tests;

public sealed class NameEntryTest : GameTest
{
	public NameEntryTest()
	{
		Start(new TestForm());
		machine_.Step(2);
	}

	/// <summary>
	/// Full-width letters count double against the limit of 16: eight fit, nine make 18 and are
	/// refused. Half-width ones count once. In KANA mode a line break becomes a space and a changed
	/// text gets the mark \b, while ALPHA trims the text and adds no mark.
	/// </summary>
	[Theory]
	[InlineData("森のキャンプ場です", TextBox.KANA, "全角8文字以内にして下さい")]
	[InlineData("森のキャンプ場だ", TextBox.KANA, "森のキャンプ場だ\b")]
	[InlineData("ﾓﾘﾉｷｬﾝﾌﾟｼﾞｮｳﾀﾞﾖ", TextBox.KANA, "ﾓﾘﾉｷｬﾝﾌﾟｼﾞｮｳﾀﾞﾖ\b")]
	[InlineData("a\nb ", TextBox.KANA, "a b \b")]
	[InlineData(" ab ", TextBox.ALPHA, "ab")]
	[InlineData("abcdefghijklmnop", TextBox.ALPHA, "abcdefghijklmnop")]
	[InlineData("森のキャンプ場です", TextBox.ALPHA, "16文字以内にして下さい")]
	[InlineData("A<B", TextBox.KANA, "システムの都合上 / | < > は使えません")]
	[InlineData("A';<", TextBox.KANA, "システムの都合上 '; は使えません")]
	[InlineData("　 ", TextBox.KANA, "村の名前を入力して下さい")]
	[InlineData("もり", TextBox.KANA, "もり")]
	[InlineData(null, TextBox.KANA, null)]
	public void ATextIsTakenOrRefusedWithAReason(string? typed, int mode, string? expected)
	{
		string? result = null;
		machine_.Dialogs.Enter(typed);
		machine_.Dialogs.Answer(0);
		// A refused text is asked for again after its message. This empty entry cancels that
		// second round, so the loop ends with null.
		machine_.Dialogs.Enter(null);
		result = new MainPanel("名前", "もり", 16, mode, "村の名前").Show(Canvas.GetInstance());
		// The first dialog is the entry itself, so a refusal is the second one.
		Assert.Equal(expected, result ?? machine_.Dialogs.Shown.ElementAtOrDefault(1)?.Text);
		// Nothing is left to be answered later.
		Assert.Null(FepPanel.Current);
	}

	[Theory]
	[InlineData("Lily's pond", null)]
	[InlineData("WWWWWWWWWWWW", "内容を短くして下さい")]
	public void OtherLanguagesGoByTheWidthOfLetters(string typed, string? refusal)
	{
		JarWriter tables = new();
		// Empty tables are enough for the language to load.
		tables.Add("English.lproj/text.txt", []);
		tables.Add("English.lproj/softkey.txt", []);
		machine_.Files.Content["xls.dat"] = tables.ToByteArray();
		Assert.True(Language.SetLanguagePack(Language.ZORVA_ENGLISH, null, false));
		try
		{
			machine_.Dialogs.Enter(typed);
			machine_.Dialogs.Answer(0);
			machine_.Dialogs.Enter(null);
			string? result = new MainPanel("", "Far too long for this", 11, TextBox.KANA, null).Show(Canvas.GetInstance());
			// "Lily's pond" has exactly 11 letters and is taken, even with the quote that Japanese
			// input refuses.
			Assert.Equal(refusal == null ? typed + Language.CONTROL_MARK : null, result);
			Assert.Equal(Language.LT(refusal), machine_.Dialogs.Shown.ElementAtOrDefault(1)?.Text);
			// The old text is too long for the entry, so only a shorter beginning of it is
			// offered.
			Assert.StartsWith(machine_.Dialogs.Shown[0].Text, "Far too long for this");
			Assert.NotEqual("Far too long for this", machine_.Dialogs.Shown[0].Text);
		}
		finally
		{
			// The language is shared by the whole program, so later tests need Japanese back.
			Language.SetLanguagePack(Language.ZORVA_JAPANESE, null, false);
		}
	}

	[Fact]
	public void TheGameGoesOnUntilAPanelIsAnswered()
	{
		List<string?> results = [];
		Canvas canvas = Canvas.GetInstance();
		canvas.SetSoftLabel(0, "A");
		MainPanel panel = new("", "もり\b", 16, TextBox.KANA, null);
		panel.Show(canvas, results.Add);
		// Show has returned before any dialog opened. The panel is already current and has blanked
		// the soft label.
		Assert.Equal((panel, "", 0), (FepPanel.Current, canvas.GetSoftLabelL(), machine_.Dialogs.Shown.Count));

		machine_.Dialogs.Enter("<");
		machine_.Dialogs.Answer(0);
		machine_.Dialogs.Enter("もり");
		machine_.Step(2);
		// Who changes nothing gets the same text back, with its mark.
		Assert.Equal(["もり\b"], results);
		Assert.Null(FepPanel.Current);
	}
}
