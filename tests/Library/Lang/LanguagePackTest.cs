/*
 * Switches languages with Language.SetLanguagePack and checks the texts that LT,
 * TranslateSoftLabel and the game's archive then give. A pack numbers its texts; the English
 * template maps each number to a cell in a table of xls.dat, where the Japanese in the same row is
 * the key for LT. The constructor lays out these files and starts the program in Japanese, and the
 * tests then replace single files before they switch. A switch either succeeds as a whole or
 * leaves the old language in place.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using System.Threading;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

public sealed class LanguagePackTest : LanguageTest
{
	/// <summary>
	/// The lower-case code is deliberate input: the language is reported as fr-FR.
	/// </summary>
	private const string FRENCH = """
		"@title","French"
		"@language","fr-fr"
		"#00000","Tente <0>"
		""";

	public LanguagePackTest()
	{
		Config.PRINT = false;
		SetContent("language_pack_format.txt", "text,10,9\nsoftkey,10,9\nplaces,10,9\n");
		// A row holds a number, a table, a cell and the English text. Cell 2-1 is the third row
		// and second column, counted from 0, so 600 is the Tent 1 beside テント1. A row without a
		// number continues the text above in the next cell, which puts big lake at 0-2.
		SetContent("language_pack_template_en.txt", """
			0,text,0-1,Tent <0>
			1,text,1-1,<po=c>Shop</po>
			2,softkey,0-1,Go
			3,lib.language,0-0,Yes
			4,lib.language,0-0,Message
			5,places,0-1,lake
			,,,big lake
			6,places,0-3,hill
			600,text,2-1,Tent 1
			601,text,3-1,Tent 2
			""");
		SetContent("language_pack_template_ja.txt", "3,lib.language,0-0,はい\n4,lib.language,0-0,確認\n");
		SetArchive(
			"xls.dat",
			("English.lproj/text.txt", "テント<0>\tTent <0>\n店\tShop\nテント1\tTent 1\nテント2\tTent 2\n"),
			("English.lproj/softkey.txt", "出発\tGo\n"),
			("places.txt", "a\tlake\tbig lake\thill\tscript"));
		SetPacks(("fr.csv", FRENCH));
		// Comes last, so that the program starts with the files in place.
		Start();
	}

	[Fact]
	public void APackTranslatesTheGameAndTheLibrary()
	{
		// Quotes and leading zeros are optional in a number, and a doubled quote stands for one.
		// The formula of #00601 takes Tente 1 from its first character up to all but the last and
		// adds a 2, which makes Tente 2. Rows that don't name a number are ignored.
		SetPacks(("fr.csv", FRENCH + """

			"#00001","Magasin ""ici"", là"
			"#2",Partir
			#00003,"<po=c>Oui"

			"#00005","lac"
			,"grand lac"
			,"bleu"
			"#00600","Tente 1"
			"#00601","=MID(#00600,1,-1)&'2'"
			"note","a comment"
			"#nothing","no text"
			"""));
		Assert.True(Language.SetLanguagePack("fr.csv", null, false));
		// Get tells Japanese from the rest in the game's own numbers, so French counts as English
		// there.
		Assert.Equal(("fr-FR", Language.Languages.French, Language.ENGLISH), (Language.GetLanguageCode(), Language.GetLanguage(), Language.Get()));
		Assert.Equal(["fr-FR", "fr"], Language.GetLanguagePackFolders());
		Assert.Equal("Tente 7", Language.LT("テント<0>", 7));
		// The template wraps Shop in tags that the pack leaves out. The closing one comes back
		// behind the pack's words.
		Assert.Equal("Magasin \"ici\", là</po>", Language.LT("店"));
		Assert.Equal("Tente 2", Language.LT("テント2"));
		Assert.Equal(("Partir", "Oui"), (Language.TranslateSoftLabel("出発"), Language.LT("はい")));

		// What it leaves out stays English, and so does what it can't know.
		Assert.Equal(("Message", "No"), (Language.LT("確認"), Language.LT("いいえ")));
		// Text 5 has two cells in the template but three in this pack. The third is inserted,
		// which moves hill from the fourth cell to the fifth.
		Assert.Equal("a\tlac\tgrand lac\tbleu\thill\tscript", ReadPlaces());
	}

	[Fact]
	public void LanguagesNeverMix()
	{
		Assert.Equal("はい", Language.LT("はい"));
		Assert.True(Language.SetLanguagePack("fr.csv", null, true));
		Assert.Equal(("Tente 1", "Yes"), (Language.LT("テント<0>", 1), Language.LT("はい")));
		// This pack has no text 0. Had the French table been kept, テント would still give Tente
		// below.
		SetPacks(("de.csv", "@language,de\n#3,Ja"));
		Assert.True(Language.SetLanguagePack("de.csv", null, true));
		Assert.Equal(("Tent 1", "Ja"), (Language.LT("テント<0>", 1), Language.LT("はい")));
		Assert.True(Language.SetLanguagePack(Language.ZORVA_JAPANESE, null, true));
		Assert.Equal(("テント1", "はい"), (Language.LT("テント<0>", 1), Language.LT("はい")));
		Assert.True(Language.SetLanguagePack(Language.ZORVA_ENGLISH, null, true));
		Assert.Equal(("Tent 1", "Yes"), (Language.LT("テント<0>", 1), Language.LT("はい")));
		Assert.Equal(("en-US", Language.ZORVA_ENGLISH), (Language.GetLanguageCode(), PlayerPrefs.GetString("_language_pack")));
	}

	[Theory]
	[InlineData("de.csv", "@language,de\n\"#3\n", "Line 2: a comma is missing.")]
	[InlineData("de.csv", "@language,de\n#3,\"", "Line 2: a quote is missing.")]
	[InlineData("de.csv", "@language,de\n#5000,Ja", "Line 2: there is no text #5000.")]
	[InlineData("de.csv", "@language,de\n#3,\"=MID(#3)&'a'\"", "The formula of text #3 can't be worked out: =MID(#3)&'a'")]
	[InlineData("none.csv", "@language,de", "The language pack none.csv is missing.")]
	public void ABrokenPackKeepsTheOldLanguageAndSaysWhy(string file, string pack, string reason)
	{
		// Gives the failing switch a language other than the default to fall back on.
		Assert.True(Language.SetLanguagePack("fr.csv", null, true));
		// Replaces the archive that held fr.csv, so the French texts checked below can't have been
		// read from it anew.
		SetPacks(("de.csv", pack));
		// The answer must be queued before the call, because the failure is shown in a dialog
		// during it.
		machine_.Dialogs.Answer(0);
		Assert.False(Language.SetLanguagePack(file, null, true));
		Assert.Equal(reason, machine_.Dialogs.Shown[^1].Text);
		Assert.Equal(("fr-FR", "fr.csv", "fr.csv"), (Language.GetLanguageCode(), Language.GetLanguagePackFile(), PlayerPrefs.GetString("_language_pack")));
		Assert.Equal(("Tente 1", "Yes"), (Language.LT("テント<0>", 1), Language.LT("はい")));
	}

	[Theory]
	[InlineData("xls.dat")]
	[InlineData("language_pack_template_en.txt")]
	[InlineData("language_pack_template_ja.txt")]
	public void WithoutTheGamesFilesTheLanguageStays(string missing)
	{
		machine_.Files.Content.Remove(missing);
		machine_.Dialogs.Answer(0);
		Assert.False(Language.SetLanguagePack("fr.csv", null, false));
		Assert.Equal(("ja-JP", "はい"), (Language.GetLanguageCode(), Language.LT("はい")));
	}

	[Fact]
	public void ACopyFillsTheGapsOfAPack()
	{
		SetPacks(("fr.csv", FRENCH), ("fr(cpy).csv", "@language,fr\n#0,Bivouac <0>\n#1,Magasin"));
		// Packs joined by a comma are read in order and the first to have a text wins: 0 comes
		// from fr.csv, 1 from the copy.
		Assert.True(Language.SetLanguagePack("fr.csv,fr(cpy).csv", null, false));
		Assert.Equal(("Tente 1", "Magasin</po>"), (Language.LT("テント<0>", 1), Language.LT("店")));
	}

	/// <summary>
	/// MID counts from 1. A start of -1 takes the last character, so Tente 1 gives 1, and with 23
	/// added 123. Parts may follow one another without an ampersand, but a bare #600 can't be
	/// joined to anything and gives an empty text. #1 isn't in this pack, so MID takes the second
	/// character of the name itself.
	/// </summary>
	[Theory]
	[InlineData("=#600", "Tente 1")]
	[InlineData(" = #600 ", "Tente 1")]
	[InlineData("=#1", "Shop")]
	[InlineData("=#600&'a'", "")]
	[InlineData("=MID(#600,-1) & '23'", "123")]
	[InlineData("=&'x'mid(#600,1,3)", "xTen")]
	[InlineData("=MID(#1,2,1)&''", "1")]
	[InlineData("= no. #600", "")]
	public void AFormulaNamesOtherTexts(string formula, string text)
	{
		SetPacks(("fr.csv", $"@language,fr\n#600,Tente 1\n#601,\"{formula}\""));
		Assert.True(Language.SetLanguagePack("fr.csv", null, false));
		// The row with Shop marks the case where the pack has nothing to refer to. テント2 then keeps
		// its English text, Tent 2.
		Assert.Equal(text == "Shop" ? "Tent 2" : text, Language.LT("テント2"));
	}

	[Fact]
	public void FormulasCantGrowWithoutEnd()
	{
		StringBuilder template = new();
		StringBuilder pack = new("@language,fr\n#0,0123456789");
		for (int i = 0; i < 40; i++)
		{
			template.Append($"{i},text,{i}-1,a\n");
			// Each text is the one before it written twice. From ten characters, text 40 would
			// reach 10 × 2^40, about eleven trillion, so the load has to give up early instead of
			// working it out.
			pack.Append($"\n#{i + 1},=MID(#{i},1)MID(#{i},1)");
		}
		SetContent("language_pack_template_en.txt", template + "40,text,40-1,a");
		SetPacks(("fr.csv", pack.ToString()));
		machine_.Dialogs.Answer(0);
		Assert.False(Language.SetLanguagePack("fr.csv", null, false));
	}

	[Fact]
	public void ThePlayersOwnPackIsKeptAndCantAddCells()
	{
		const string URL = "https://example.org/my pack";
		// Text 5 brings a tab inside a cell and a third cell, neither of which fits the template's
		// two cells.
		byte[] pack = Bytes("@language,fr", "#5,\"lac\tbleu\"", ",\"grand lac\"", ",\"x\"", "#6,=#5");
		machine_.Dialogs.Answer("いいえ");
		Assert.True(Language.SetLanguagePack(URL, pack, true));
		// The tab became a space and the third cell was dropped, so the later cells keep their
		// places. A reference to text 5 gives its first cell.
		Assert.Equal("a\tlac bleu\tgrand lac\tlac bleu\tscript", ReadPlaces());
		Assert.Equal((URL, URL), (Language.GetCustomLanguagePackLocation(), PlayerPrefs.GetString("_language_pack")));

		// Once he said whether it may be shared, nobody asks again.
		Assert.True(Language.SetLanguagePack(Language.ZORVA_JAPANESE, null, true));
		// Without bytes the pack is read from the copy that the first call stored.
		Assert.True(Language.SetLanguagePack(URL, null, true));
		Assert.Equal("fr", Language.GetLanguageCode());
		Storage.Delete(Storage.MEDIA_DATAFOLDER, Language.CUSTOM_LANG_FILE);
		machine_.Dialogs.Answer(0);
		// With the stored copy gone the switch fails. Its message is the second dialog after the
		// question about sharing.
		Assert.False(Language.SetLanguagePack(URL, null, false));
		Assert.Equal(2, machine_.Dialogs.Shown.Count);
	}

	[Fact]
	public void OthersReadTheOldLanguageWhileAPackLoads()
	{
		Assert.True(Language.SetLanguagePack("fr.csv", null, false));
		bool done = false;
		HashSet<string> seen = [];
		Thread reader = new(() =>
		{
			// Each round pairs a translated text with the first letter of the archive's table,
			// which is the same in both languages. A half-finished switch would show up as a third
			// pair or as an exception.
			while (!Volatile.Read(ref done))
				seen.Add($"{Language.LT("テント<0>", 1)} {ReadPlaces()[0]}");
		});
		reader.Start();
		for (int i = 0; i < 50; i++)
			Assert.True(Language.SetLanguagePack(i % 2 == 0 ? Language.ZORVA_JAPANESE : "fr.csv", null, false));
		Volatile.Write(ref done, true);
		reader.Join();
		// The set is read without a lock, which the Join above allows.
		Assert.Subset(new HashSet<string> { "Tente 1 a", "テント1 a" }, seen);
	}

	/// <summary>
	/// The header ends at the first text, so the scale after #1 isn't seen. Names ignore case and
	/// outer spaces, the version keeps only its number, and a Chinese pack gets a fixed title. An
	/// unquoted title keeps its leading space.
	/// </summary>
	[Theory]
	[InlineData("\"@title\",\"Foo\"\n@Language , zh_CN\n@version,v1.2 beta\n#1,a\n@scale,80", "zhCN", "中文(繁體)", "1.2", null)]
	[InlineData("@title, Foo\n@language,fr-FR\n@scale,80%", "fr-FR", " Foo", null, "80%")]
	public void AHeaderSaysWhatAPackIs(string pack, string code, string title, string? version, string? scale)
	{
		Language.LanguagePackInfo info = Language.GetLanguagePackInfo(Bytes(pack));
		Assert.Equal((code, title, version, scale, "Zorvaware"), (info.Code, info.Title, info.Version, info.Scale, info.Author));
		// A language named after the first text comes too late, and a pack without a language is
		// refused.
		Assert.ThrowsAny<Exception>(() => Language.GetLanguagePackInfo(Bytes("#1,a", "@language,fr")));
		Assert.Null(Language.GetLanguagePackInfo(null).Code);
	}

	[Fact]
	public void BuiltInPacksKnowTheLanguagesOfTheLibrary()
	{
		Assert.Empty(Language.GetBuiltInLanguagePack("ko-KR"));
		SetArchive(
			"langpack.dat",
			("ja.csv", "\"5\",\"テント\"\n7,山\n\n"),
			("en.csv", "5,Tent\n"),
			("ko.csv", "5,텐트, 하나\n6,x"),
			("zh-tw.csv", "7,山岳"));
		// Texts are paired by number: 5 is in both files, while 6 has no Japanese and 7 no Korean.
		// A line is split at its first comma, so the second stays in the text.
		Assert.Equal([KeyValuePair.Create("テント", "텐트, 하나")], Language.GetBuiltInLanguagePack("ko-KR"));
		// With false, the English texts are the keys instead of the Japanese ones.
		Assert.Equal([KeyValuePair.Create("Tent", "텐트, 하나")], Language.GetBuiltInLanguagePack("KO", false));
		Assert.Equal([KeyValuePair.Create("山", "山岳")], Language.GetBuiltInLanguagePack("zh"));
		Assert.Empty(Language.GetBuiltInLanguagePack("fr"));
	}

	/// <summary>
	/// These come from the library, as the pack has only its header. A language without a text of
	/// its own gets the English one.
	/// </summary>
	[Theory]
	[InlineData("zh-cn", "纪录")]
	[InlineData("zh-Hant", "最高得分")]
	[InlineData("th", "คะแนนสูงสุด")]
	[InlineData("fr", "High Score")]
	public void TheLibraryKnowsAFewTextsInManyLanguages(string code, string text)
	{
		SetPacks(("x.csv", "@language," + code));
		Assert.True(Language.SetLanguagePack("x.csv", null, false));
		Assert.Equal(text, Language.LT("ﾊｲｽｺｱ"));
	}

	private static string ReadPlaces()
	{
		using JarInflater jar = new(Storage.Read(Storage.MEDIA_RESOURCE, "xls.dat"));
		return StringUtil.LoadStringArray(jar, "places.txt").Single();
	}

	private void SetPacks(params (string Name, string Text)[] packs) => SetArchive("language.dat", packs);
}
