/*
 * Checks which language a start picks. The player's saved choice comes first, if it was made under
 * the same locale and its pack still works; then a pack for the device's language, and English as
 * a stopgap. SetDevice clears the static state but not PlayerPrefs, so SetDevice followed by Start
 * acts as a new run of the program on the same machine. Other tests cover the list of packs and
 * the mark for new ones.
 */
using System.Linq;
using java.util;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;

public sealed class LanguageStartupTest : LanguageTest
{
	private const string PACK = "_language_pack";

	public LanguageStartupTest()
	{
		Config.PRINT = false;
		// The blank line and the nonsense are there on purpose: a start has to get past them.
		SetContent("language_pack_format.txt", "text,10,9\n\nnonsense\n");
		SetContent("language_pack_template_en.txt", "0,text,0-1,Tent");
		SetArchive("xls.dat", ("English.lproj/text.txt", "テント\tTent"));
	}

	/// <summary>
	/// A country other than the usual one still finds its language: GB gives en-US, CA gives fr-FR.
	/// For Chinese the country picks the script, HK the Taiwanese pack and SG the mainland one.
	/// Korean has no pack here and ends at English.
	/// </summary>
	[Theory]
	[InlineData("ja", "JP", "ja-JP")]
	[InlineData("ja", "US", "ja-JP")]
	[InlineData("en", "GB", "en-US")]
	[InlineData("fr", "CA", "fr-FR")]
	[InlineData("zh", "HK", "zh-TW")]
	[InlineData("zh", "SG", "zh-CN")]
	[InlineData("ko", "KR", "en-US")]
	public void TheFirstStartSpeaksTheDevicesLanguage(string language, string country, string code)
	{
		SetDevice(language, country);
		SetPacks("fr-FR", "zh-TW", "zh-CN");
		Start();
		Assert.Equal(code, Language.GetLanguageCode());
	}

	/// <summary>
	/// Unlike with packs, Japanese set to another country counts as English, while a missing
	/// country doesn't.
	/// </summary>
	[Theory]
	[InlineData("ja", "JP", Language.JAPANESE)]
	[InlineData("ja", "", Language.JAPANESE)]
	[InlineData("ja", "US", Language.ENGLISH)]
	[InlineData("fr", "FR", Language.ENGLISH)]
	public void WithoutPacksTheLocaleDecides(string language, string country, int number)
	{
		// Drops what the constructor laid out, the templates included.
		machine_.Files.Content.Clear();
		SetContent("zorvalib/img.txt", "");
		SetDevice(language, country);
		Assert.Equal(number, Language.Get(new JLocale(language, country)));
		Start();
		Assert.Equal(number, Language.Get());
		Assert.Single(Language.GetSystemLanguagePackFiles());
		Assert.False(Language.IsLanguageSwitch());

		// The decision stands, whatever becomes of the device.
		JLocale.defaultLocale = JLocale.ITALY;
		Assert.Equal(number, Language.Get());
		SetDevice("en", "US");
		// With English off, Japanese is left even for an American device.
		Config.LANG_EN_ENABLE = false;
		Assert.True(Language.Japanese());
	}

	[Theory]
	[InlineData("de", "DE", Language.ZORVA_JAPANESE, "ja-JP")]
	[InlineData("ja", "JP", "fr-FR.csv", "fr-FR")]
	public void TheChoiceOfThePlayerOutlivesTheProgram(string language, string country, string pack, string code)
	{
		SetDevice(language, country);
		SetPacks("fr-FR");
		Start();
		Assert.True(Language.IsLanguageSwitch());
		Assert.True(Language.SetLanguagePack(pack, null, true));
		// The locale is the same as when the choice was made, so the choice holds.
		Restart(language, country);
		Assert.Equal(code, Language.GetLanguageCode());

		// It was made on another device.
		Restart("en", "US");
		Assert.Equal("en-US", Language.GetLanguageCode());
	}

	[Fact]
	public void APackThatIsNewOnTheDeviceTakesThePlaceOfAStopgap()
	{
		SetDevice("fr", "FR");
		SetPacks();
		Start();
		// The program took English by itself. That isn't kept as a choice of the player, so the
		// French pack can replace it at the next start.
		Assert.Equal("en-US", Language.GetLanguageCode());
		SetPacks("fr-FR");
		Restart("fr", "FR");
		Assert.Equal("fr-FR", Language.GetLanguageCode());
	}

	[Fact]
	public void ADamagedPackGivesWayToTheDevicesOwnLanguage()
	{
		// The texts of fr.csv and ja.csv lack a comma, so neither loads, and bad.csv has no header
		// at all.
		SetArchive("language.dat", ("fr.csv", "@language,fr\n#0"), ("ja.csv", "@language,ja\n@title,x\n#0"), ("bad.csv", "x"), ("de.csv", "@language,de"));
		SetDevice("ja", "");
		// Has to equal the device's locale, or the saved pack would be passed over without being
		// tried.
		PlayerPrefs.SetString("_language_pack_locale", "ja");
		PlayerPrefs.SetString(PACK, "fr.csv");
		machine_.Dialogs.Answer(0);
		Start();
		// Japanese needs no pack: it is built in, so the broken ja.csv doesn't matter.
		Assert.Equal(("ja-JP", "テント"), (Language.GetLanguageCode(), Language.LT("テント")));
		// The failed choice is forgotten, so the next start doesn't try it again.
		Assert.False(PlayerPrefs.HasKey(PACK));
		Assert.Contains("de.csv", Language.GetSystemLanguagePackFiles().Select(row => row[1]));
	}

	[Fact]
	public void PacksAreListedByTheirRankAndWithTheirCopies()
	{
		SetArchive(
			"language.dat",
			("config.inf", "[language settings]\ncode=de\npriority=9\ncode=it\nflag=disable\ncode=ko\npriority=5"),
			("fr(cpy).csv", "@language,fr"),
			("fr.csv", "@language,fr"),
			("de.csv", "@language,de-DE"),
			("it.csv", "@language,it"),
			("es.csv", "@language,es"),
			("ko.csv", "@language,ko"),
			("other/ru.csv", "@language,ru"));
		Config.LANG_ES_ENABLE = false;
		Config.DEBUG = false;
		// The saved pack is one that the configuration disables, so the start falls back to
		// Japanese.
		PlayerPrefs.SetString(PACK, "it.csv");
		PlayerPrefs.SetString("_language_pack_locale", "ja-JP");
		Start();
		// German with 9 and Korean with 5 rank above the built-in languages, and French without a
		// priority below them. The copy follows its pack, though the archive has it first. Italian
		// and Spanish are off, and a pack inside a folder isn't listed.
		Assert.Equal(
			["de.csv", "ko.csv", Language.ZORVA_JAPANESE, Language.ZORVA_ENGLISH, "fr.csv,fr(cpy).csv"],
			Language.GetSystemLanguagePackFiles().Select(row => row[1]));
		// The pack has no title, so the name of its language is shown.
		Assert.Equal("한국어", Language.GetSystemLanguagePackFiles()[1][0]);
		Assert.Equal("ja-JP", Language.GetLanguageCode());
	}

	[Fact]
	public void NewLanguagesAreAnnouncedUntilThePlayerHasSeenTheList()
	{
		SetPacks("fr");
		Start();
		Assert.True(IsMarked());
		// Remembers the packs the player has seen. The mark stays away until one is added, as
		// German is below.
		Language.SaveNewLanguage();
		Assert.False(IsMarked());
		Restart("ja", "JP");
		Assert.False(IsMarked());
		SetPacks("fr", "de");
		Restart("ja", "JP");
		Assert.True(IsMarked());
	}

	private static bool IsMarked() => Language.newState_ == Language.LANGUAGENEW_STATE_DISP;

	private void Restart(string language, string country)
	{
		SetDevice(language, country);
		Start();
	}

	/// <summary>Makes an archive with an empty pack for each language.</summary>
	private void SetPacks(params string[] codes) =>
		SetArchive("language.dat", [.. codes.Select(code => (code + ".csv", "@language," + code))]);
}
