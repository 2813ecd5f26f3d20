/*
 * Writes language packs for translators with MakeLangPackTemplate. It walks the template of the
 * current language, drops tags and empty texts, and replaces a text that repeats or extends an
 * earlier one with a formula, so that each is translated once. When other packs already have a
 * translation, it goes to a second output and the first keeps what is left to do.
 */
using System.Text;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class PackMakerTest : LanguageTest
{
	/// <summary>
	/// The empty last line ends the header with a line break, so that rows can be added directly.
	/// </summary>
	private const string HEADER = """
		"@title","日本語"
		"@language","ja-JP"
		"@scale","auto"
		"@appli","7 - Do not change"
		"@version","1.05 - Do not change"
		"@author","zorvaware"

		""";

	public PackMakerTest()
	{
		Config.PRINT = false;
		Config.PID = 7;
		Config.OUTPUT_CSV_NAME = "camp-1.0";
		// 15 shares all but the last character of 12, 17 equals 16, and 18 adds a character to it.
		// 19 is empty once its tags are gone.
		SetContent("language_pack_template_ja.txt", """
			7,text,0-1,<po=c>"テント1"</po>
			12,text,1-1,テント1
			15,text,2-1,テント23
			16,text,3-1,池
			17,text,4-1,池
			18,text,5-1,池2
			19,text,6-1,<po=c></po>
			,,,
			20,text,7-1,広告読み込み中
			,,,next
			21,text,8-1,山,海
			,,,川
			123456,lib.language,0-0,はい
			""");
		SetContent("language_pack_template_en.txt", "12,text,1-1,Tent 1\n123456,lib.language,0-0,Yes");
	}

	[Fact]
	public void ANewPackHasEveryTextOnce()
	{
		Language.MakeLangPackTemplate(true, 105, out string file, out string data, out string? copy);
		// The dash and the dot are dropped from the name.
		Assert.Equal("camp10_ja.csv", file);
		Assert.Null(copy);
		Assert.Equal(HEADER + """"
			"#00007","""テント1"""
			"#00012","テント1"
			"#00015","=MID(#00012,1,-1)&'23'"
			"#00016","池"
			"#00017","=#00016"
			"#00018","=MID(#00016,1)&'2'"
			"#00021","山,海"
			,"川"
			"#123456","はい"
			"""", data);
		Assert.StartsWith(HEADER, Encoding.UTF8.GetString(machine_.Files.Read("files/text.txt")!));
	}

	[Fact]
	public void WhatOtherPacksHaveTranslatedStandsApart()
	{
		SetDevice("ko", "KR");
		// The other pack numbers its texts differently. Its own template says that its 1 is 池,
		// which is 16 here, so translations are matched by the Japanese text. Its third text is
		// just a formula, and テント1 stays untranslated.
		SetArchive(
			"language.dat",
			("empty/notes.txt", ""),
			("other/language_pack_template_ja.txt", "1,text,0-1,池\n2,text,1-1,山,海\n,,,川\n3,text,2-1,テント1"),
			("other/a_en.csv", "@language,en\n#1,pond"),
			("other/a_ko.csv", "\"@title\",\"한국어\"\r\n\"@language\",\"ko\"\r\n#1,\"연\"\"못\"\r\n#2,산\r\n,강\r\n#3,=#1"));
		Language.MakeLangPackTemplate(true, 105, out string file, out string data, out string copy);
		Assert.Equal("camp10_ko.csv", file);
		string header = HEADER.Replace("日本語", "한국어").Replace("ja-JP", "ko").Replace("zorvaware", "");
		Assert.Equal(header + """"
			"#00007","""テント1"""
			"#00012","テント1"
			"#00015","=MID(#00012,1,-1)&'23'"
			"#123456","はい"
			"""", data);
		// 17 and 18 follow 16 into this output, since their formulas refer to it.
		Assert.Equal(header + """
			"#00016","연""못"
			"#00017","=#00016"
			"#00018","=MID(#00016,1)&'2'"
			"#00021","산"
			,"강"
			""", copy);
	}

	[Fact]
	public void APackInUseIsMadeAnew()
	{
		SetArchive("xls.dat");
		SetArchive("language.dat", ("fr.csv", "@title,x\n@language,fr-FR\n#12,\"Tente \"\"1\"\"\""));
		Assert.True(Language.SetLanguagePack("fr.csv", null, false));
		Language.MakeLangPackTemplate(false, 7, out string file, out string data);
		Assert.Equal("camp10_fr_FR.csv", file);
		// The pack's own text is kept, and the one it lacks comes from the English template.
		// Version 7 is written as 0.07.
		Assert.Equal(
			HEADER.Replace("日本語", "x").Replace("ja-JP", "fr-FR").Replace("1.05", "0.07") + "\"#00012\",\"Tente \"\"1\"\"\"\n\"#123456\",\"Yes\"",
			data);
	}
}
