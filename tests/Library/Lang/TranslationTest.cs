/*
 * Looks texts up in the tables for an English player: the built-in ones, those of the game's
 * archive and the words developers force. A lookup tolerates differences in markup, fills numbered
 * slots with translated items, and keeps its result for as long as it is asked for. Static
 * switches and tables steer this, so the tests that need other conditions set the device again or
 * load new tables first.
 */
using Xunit;
using zorva.vessa.ui;

public sealed class TranslationTest : LanguageTest
{
	public TranslationTest() => SetDevice("en", "US");

	/// <summary>
	/// Tags at the edges stay around the translation, and a colour may be given in decimal: 0,128,0
	/// is looked up as 008000. A backslash is shown as a yen sign, and a text without an entry
	/// comes back unchanged.
	/// </summary>
	[Theory]
	[InlineData("確認", "Message")]
	[InlineData("設定します", "")]
	[InlineData("円", "¥")]
	[InlineData("\\100 = $1というレートです", "Note that ￥100 = ＄1.")]
	[InlineData("何もない\\", "何もない¥")]
	[InlineData("春\b", "春")]
	[InlineData("<po=c>はい", "<po=c>Yes")]
	[InlineData("はい</co></si>", "Yes</co></si>")]
	[InlineData("はい\tいいえ ", "Yes\tNo")]
	[InlineData("アイテムが無事に\n届きました", "Your item has<br>arrived safely.")]
	[InlineData("『<co=008000><0></co>』が完了", "<co=008000><0></co> complete!")]
	[InlineData("『<co=0,128,0><0></co>』が完了", "<co=008000><0></co> complete!")]
	[InlineData("相性", "Compat.")]
	[InlineData("ﾊｲｽｺｱ", "High Score")]
	[InlineData("知らない文", "知らない文")]
	public void AnEnglishPlayerReadsTheBuiltInTexts(string text, string translation)
	{
		Assert.Equal(translation, Language.TranslateText(text, true));
		Assert.Equal(translation, Language.LT(text));
	}

	[Fact]
	public void SlotsTakeTranslatedItems()
	{
		Assert.Equal("<co=0070FF>A</co><br>added.", Language.LT("<co=0070FF><0>さん</co><br>を承認しました。", "A"));
		Assert.Equal("Spr", Language.LT("<0>さん", "春"));
		// What the player typed isn't translated, not even when it is shown, which translates it once more.
		Assert.Equal("春", Language.LT(Language.LT("<0>さん", "春\b")));
		// A tab separates the items. The backspace keeps 春 from becoming Spr, and the empty second
		// item leaves a space at the end.
		Assert.Equal("Mn 春 Wk", Language.LT("<0>月 <1>週", "春\b\t").TrimEnd());
		// A slot without an item stays visible, while an item without a slot, like はい in the next
		// line, is dropped.
		Assert.Equal("Mn 5 Wk <1>", Language.LT("<0>月 <1>週", 5));
		Assert.Equal("Mn 5 Wk No", Language.LT("<0>月 <1>週", "5\tいいえ\tはい"));
		Assert.Equal("はい\tいいえ", Language.TranslateText("はい\tいいえ", false));
		Assert.Null(Language.LT(null, "A"));
	}

	[Fact]
	public void ASoftKeyHasWordsOfItsOwn()
	{
		// The same word may differ by use: 確認 is Check on a key and Message in a text.
		Assert.Equal(("Check", "Confirm"), (Language.TranslateSoftLabel("確認"), Language.TranslateSoftLabel("決定")));
		Assert.Equal(("Message", "OK"), (Language.LT("確認"), Language.LT("決定")));
	}

	[Fact]
	public void JapaneseStaysAsItIs()
	{
		SetDevice("ja", "JP");
		Assert.Equal(("確認", "決定", "ﾊｲｽｺｱ"), (Language.LT("確認"), Language.TranslateSoftLabel("決定"), Language.LT("ﾊｲｽｺｱ")));
		// Slots are filled even when nothing is translated.
		Assert.Equal("5月 春週", Language.LT("<0>月 <1>週", "5\t春"));
	}

	[Fact]
	public void NothingIsTranslatedWhileThatIsOff()
	{
		Language.TranslateEnable = false;
		// The yen sign doesn't depend on the switch.
		Assert.Equal(("はい", "決定", "100¥"), (Language.LT("はい"), Language.TranslateSoftLabel("決定"), Language.LT("100\\")));
	}

	[Fact]
	public void TablesOfTheGameComeFirst()
	{
		// The first column is the key. テント has no second one and stays as it is, and a backslash
		// with n or t stands for a line break or tab inside a cell.
		SetArchive(
			"xls.dat",
			("English.lproj/text.txt", "はい\tYep\n\nテント\n<po=c>木の<co=FF0000>家\\n～\t<po=l>Tree<co=FF0000>house\n山\\tに\tHill\n"),
			("English.lproj/softkey.txt", "決定\tGo\\\n"));
		Language.LoadTranslateTable();
		Assert.Equal(("Yep", "No", "テント", "Go¥"), (Language.LT("はい"), Language.LT("いいえ"), Language.LT("テント"), Language.TranslateSoftLabel("決定")));
		// Notation of the colour, its case, a closing tag and the two kinds of wave dash make no
		// difference to the key.
		foreach (string text in new[] { "木の<co=FF0000>家\n～", "木の<co=ff0000>家\n～", "木の<co=255,0,0>家\n～</co>", "木の<co=255,0,0>家\n〜</co>" })
			Assert.Equal("Tree<co=FF0000>house</co>", Language.LT(text));
		Assert.Equal("Hill", Language.LT("山\tに"));

		// The texts of another language's folder are nobody else's.
		SetDevice("ja", "JP");
		Language.LoadTranslateTable();
		Assert.Equal("はい", Language.LT("はい"));
	}

	[Fact]
	public void DevelopersTryOtherWords()
	{
		string @long = new('あ', 127);
		// The two files are split at tabs and paired by position, so 山 with its line break is one
		// cell. Such a cell isn't used, nor is a key without Japanese like Tent. A key of 127
		// characters still counts.
		SetArchive(
			"xls.bytes",
			("japanese.lproj/a.txt", $"テント\t{@long}\t{@long}い\tTent\t山\n\tはい"),
			("english.lproj/a.txt", "Bivouac\tlong\ttoo long\tx\thill\tYep"));
		// The first column is a pattern and the last its replacement. Lines without a tab are
		// skipped.
		SetContent("force_translation.txt", "// comment\n^Y(.)s$\tnot used\tはい\nno tab\n池+\tPond\n");
		Language.StartForceTranslation();
		Assert.Equal(("Bivouac", "long", "Tent", "Pond"), (Language.LT("テント"), Language.LT(@long), Language.LT("Tent"), Language.LT("池池")));
		Assert.Equal(("山\n", "Yep"), (Language.LT("山\n"), Language.LT("はい")));
		// Yes matches the pattern and becomes はい, which is then translated to Yep.
		Assert.Equal("Yep", Language.LT("Yes"));
	}

	[Fact]
	public void ADamagedArchiveLeavesTheTables()
	{
		Language.SetTextTable([["はい", "Yep"]]);
		machine_.Files.Content["xls.dat"] = [1, 2, 3];
		Language.LoadTranslateTable();
		Assert.Equal("Yep", Language.LT("はい"));
	}

	[Fact]
	public void ATextIsLookedUpAnewWhenNobodyAskedForItInTwentyFrames()
	{
		Start();
		Assert.Equal("Yes", Language.LT("はい"));
		// From here a new lookup would give はい, so a Yes can only be a kept result.
		Language.TranslateEnable = false;
		machine_.Step(19);
		Assert.Equal("Yes", Language.LT("はい"));
		// Asking after 19 frames started the count again, so it takes 20 more to drop the result.
		machine_.Step(20);
		Assert.Equal("はい", Language.LT("はい"));
	}

	[Fact]
	public void AskingAgainAllocatesNothing()
	{
		const int ROUNDS = 1000;
		// Fills the caches before the measurement begins.
		Ask();
		Assert.InRange(
			Allocated.By(() =>
			{
				for (int i = 0; i < ROUNDS; i++)
					Ask();
			}),
			0,
			ROUNDS);

		static void Ask()
		{
			Language.LT("<0>月 <1>週", "5\t春");
			Language.LT("<0>月", 123456);
			Language.LT("はい");
			Language.TranslateText("知らない文", true);
			Language.TranslateSoftLabel("決定");
			Language.IsJapaneseStyleTextLayout();
			Language.GetLanguage();
		}
	}
}
