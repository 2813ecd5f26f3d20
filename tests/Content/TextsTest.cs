/*
 * Runs the commands that check the Japanese texts, their English and the language packs, and asks
 * the game's Language what it makes of them. Tests write sources below content, build them into
 * out, and compare the exit status and the messages. A pack names texts by keys from the template
 * that a build writes, so such tests build once to get the keys and again with the pack.
 */
using System;
using System.IO;
using System.Linq;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;

namespace Content.Tests;

public sealed class TextsTest : CommandTest
{
	/// <summary>
	/// The machine and the application are global to the process. Field initialisers run before the
	/// test replaces them, so Dispose can put the former ones back.
	/// </summary>
	private readonly IMachine machineBefore_ = Machine.Current;
	private readonly IApplication appBefore_ = IApplication.GetCurrentApp();
	private readonly HeadlessMachine machine_ = new();

	public override void Dispose()
	{
		Machine.Current = machineBefore_;
		IApplication.Init(appBefore_);
		base.Dispose();
	}

	[Fact]
	public void TheGameSpeaksEnglishAndWhatPacksMakeOfIt()
	{
		Copy("texts");
		Copy("languages");
		Assert.Equal(0, Run("build", At("content"), At("out"), "texts"));
		// Split stops at four parts, so commas within the English stay in row[3]: "7,a,b,One, two"
		// would become "#7,xOne, two". The x tells the pack's words from the plain English ones.
		string[] pack =
		[
			"@language,fr",
			.. File.ReadLines(At("out/language_pack_template_en.txt")).Select(row => row.Split(',', 4)).Select(row => $"#{row[0]},x{row[3]}"),
		];
		Write("content/languages/fr.csv", string.Join('\n', pack));
		Assert.Equal(0, Run("build", At("content"), At("out"), "texts"));

		// The machine with the built folder and the application are set before Language is
		// initialised, so that it finds the packs of this build.
		machine_.Files.AddContent(At("out"));
		Machine.Current = machine_;
		IApplication.Init(new Player());
		Language.InitStaticFields();
		Language.Init();
		Assert.True(Language.SetLanguagePack(Language.ZORVA_ENGLISH, null, false));
		Assert.True(Language.IsLanguageSwitch());
		Assert.Equal(("Tours", "Message", "List"), (Language.LT("体験ﾂｱｰ"), Language.LT("確認"), Language.TranslateSoftLabel("一覧")));
		// The arguments are parted by the tab: "A" fills slot 0 and "2" fills slot 1. Slots go by
		// number and not by place, so the English can name the count first.
		Assert.Equal("You can build\n<co=003CFF>2</co> more of\n<co=003CFF>A</co>!", Language.LT("<co=003CFF>『<0>』</co>を\n設置できる数が\n<co=003CFF><1>個</co>増えました!!", "A\t2"));

		// A word may mean something else on a soft key.
		Assert.True(Language.SetLanguagePack("fr.csv", null, false));
		Assert.Equal(("xTours", "xHigh scores", "xList"), (Language.LT("体験ﾂｱｰ"), Language.LT("ﾊｲｽｺｱ"), Language.TranslateSoftLabel("一覧")));
		foreach ((string text, string message, string softkey) in new[] { ("確認", "xMessage", "xCheck"), ("決定", "xOK", "xConfirm"), ("はい", "xYes", "xYes") })
			Assert.Equal((message, softkey), (Language.LT(text), Language.TranslateSoftLabel(text)));

		Assert.True(Language.SetLanguagePack(Language.ZORVA_JAPANESE, null, false));
		Assert.Equal("体験ﾂｱｰ", Language.LT("体験ﾂｱｰ"));
	}

	[Fact]
	public void TextsWithoutEnglishAreListed()
	{
		Write("content/texts/a.tsv", "# Heading\n\n山\tHill\n海\n池\t\n<0>個\t<0> is left\n今月<0>個\t<0> sold this month\n");
		Write("content/languages/config.inf", "");
		Assert.Equal(0, Run("build", At("content"), At("out"), "texts"));
		Assert.Equal([At("content/texts/a.tsv:4: 海 (no English)"), At("content/texts/a.tsv:5: 池 (no English)")], Lines());

		Write("code/B.cs", "LT(\"山\") + LT(\"川\\n\", \"はい\");\n\t// \"谷\"\n\tthrow new Exception(\"森\");\n\tstring s = \"A\" + \"『<0>』\" + \"林\";\n");
		Assert.Equal(0, Run("texts", At("content"), At("code")));
		// Nothing has emptied output_ since the build, so just the last two lines are compared.
		Assert.Equal([At("code/B.cs:1: 川\\n"), At("code/B.cs:4: 林")], Lines()[^2..]);
	}

	[Theory]
	[InlineData("山\tHill\tMountain", 1, "a line has a text, a tab and its English")]
	[InlineData("海\tSea\n\tHill", 2, "a line has a text, a tab and its English")]
	[InlineData("<0>山\t<1> hills", 1, "\"<1> hills\" doesn't have the slots of \"<0>山\"")]
	[InlineData("<co=1955FF>山</co>\t<co=1955FF>Hill", 1, "a colour that doesn't end: <co=1955FF>Hill")]
	[InlineData("山\t<b>Hill</b>", 1, "the game knows no tag <b>")]
	[InlineData("<0>に山<co=112233><1>個</co>\t<0> has <co=112233><1></co> high hills", 1, "\"<0> has <co=112233><1></co> high hills\" is wrong where there is only 1")]
	[InlineData("山\\n海\tHill\n\n山<br>海\tSea", 3, "\"山<br>海\" stands in")]
	public void AMistakeIsToldWithItsLine(string source, int line, string reason)
	{
		Write("content/texts/a.tsv", source);
		Assert.Equal(1, Run("build", At("content"), At("out"), "texts"));
		Assert.StartsWith(At($"content/texts/a.tsv:{line}: {reason}"), output_.ToString());
	}

	/// <summary>The game itself leaves out what it can't read, without a word.</summary>
	[Theory]
	[InlineData("fr.txt", "", true, ": the name of a language pack has only letters")]
	[InlineData("fr.csv", "HILL,Colline\n@language,fr-FR", true, ": The language pack doesn't say which language it has")]
	[InlineData("fr.csv", "@language,fr_FR", true, ": the language \"frFR\" has to be as in \"fr-FR\"")]
	[InlineData("fr.csv", "@language,fr-FR", false, ": without a row \"@title\" at its top")]
	[InlineData("fr.csv", "@language,fr-FR\n1,Colline", false, ":2: the game has no text \"1\"")]
	[InlineData("fr.csv", "@language,fr-FR\nHILL Colline", true, ":2: a comma is missing")]
	[InlineData("fr.csv", "@language,fr-FR\n\nHILL,Colline, <1>", true, ":3: \"Colline, <1>\" doesn't have the slots of \"Hill <0>\"")]
	[InlineData("fr.csv", "@language,fr-FR\nHILL,\"=MID(HILL,x)\"", true, ": The formula of text")]
	[InlineData("config.inf", "[global settings]\nflag=swich", true, ":2: Failed to load language setting. flag=swich")]
	[InlineData("config.inf", "[global settings]\nflags=switch", true, ":2: there is no such setting: flags=switch")]
	public void AMistakeInALanguagePackIsTold(string name, string pack, bool isMistake, string reason)
	{
		Write("content/texts/a.tsv", "山<0>\tHill <0>");
		Write("content/languages/config.inf", "");
		// The key of the text isn't known beforehand. This build puts it into the first field of
		// the template's first row, and it then takes the place of HILL in the pack.
		Assert.Equal(0, Run("build", At("content"), At("out"), "texts"));
		string hill = File.ReadLines(At("out/language_pack_template_en.txt")).First().Split(',')[0];
		Write($"content/languages/{name}", pack.Replace("HILL", "#" + hill));
		Assert.Equal(isMistake ? 1 : 0, Run("build", At("content"), At("out"), "texts"));
		Assert.Contains(At($"content/languages/{name}{reason}"), output_.ToString());
	}

	private sealed class Player : IApplication
	{
		protected override void OnUpdate()
		{
		}

		protected override void OnDraw()
		{
		}
	}

	private string[] Lines() => output_.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);

	/// <summary>Takes over sources of the game.</summary>
	private void Copy(string name)
	{
		// The copies lie in the test's own folder, so writing fr.csv there leaves the sources
		// alone. Files in subfolders are not taken.
		foreach (string file in Directory.EnumerateFiles(Path.Join(AppContext.BaseDirectory, "content", name)))
			Write($"content/{name}/{Path.GetFileName(file)}", File.ReadAllText(file));
	}
}
