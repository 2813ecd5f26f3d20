/*
 * Checks the static settings of Config: what an application may override, which file names and
 * addresses follow from the build, and what is read from the player's file. Config.Create takes a
 * GameConfig, whose Override names values through Set. These settings and Machine.Current are
 * shared by the whole process, so a KeptSettings spans each test, and tests that exchange the
 * machine put the old one back in a finally block.
 */
using System;
using System.Text;
using Host;
using Host.Headless;
using Xunit;
using zorva.common.cfg;

public sealed class SettingsTest : IDisposable
{
	private readonly KeptSettings settings_ = new();

	public void Dispose() => settings_.Dispose();

	[Fact]
	public void AnApplicationOverridesWhatItNames()
	{
		// Assigned directly and not named in Override, so the value survives Create without
		// counting as overridden.
		Config.APPLI_VERSION = 100;
		Config.Create(new GameConfig(debug: false));
		Assert.Equal(7, Config.PID);
		Assert.Equal(100, Config.APPLI_VERSION);
		Assert.True(Config.IsOverridden(nameof(Config.PID)));
		// Being named is what counts, even though the value given here is false.
		Assert.True(Config.IsOverridden(nameof(Config.DEBUG)));
		Assert.False(Config.IsOverridden(nameof(Config.APPLI_VERSION)));
		// The family of builds is the library's to choose.
		Assert.Equal(Config.APPLITYPE_ANDROID, Config.APPLI_TYPE);
		Assert.False(Config.LANG_TR_ENABLE);
	}

	[Fact]
	public void ADevelopmentBuildOffersAllLanguages()
	{
		Config.Create(new GameConfig(debug: true));
		// Override sets this to false, so the debug flag wins over what the application names.
		Assert.True(Config.LANG_TR_ENABLE);
	}

	[Theory]
	[InlineData("mu", -1)]
	[InlineData("en", 1)]
	[InlineData("", 5)]
	public void DevelopersEmulateALanguage(string emulation, int language)
	{
		IMachine before = Machine.Current;
		Machine.Current = new HeadlessMachine();
		try
		{
			// Create reads the preference, so it has to be stored before. "mu" leads to -1 and
			// "en" to 1, while an empty one leaves the 5 that is assigned below.
			Machine.Current.Preferences.Set("BUILD_EMULATION", emulation);
			Config.VESSA_EDITOR = true;
			Config.LANGUAGE = 5;
			Config.Create(new GameConfig(debug: false));
			Assert.Equal(language, Config.LANGUAGE);
			Assert.Equal(Config.APPLITYPE_STEAM, Config.APPLI_TYPE);
		}
		finally
		{
			Machine.Current = before;
		}
	}

	[Theory]
	[InlineData(Config.APPLITYPE_ANDROID, "a.gif.mld", "a.png.ogg")]
	[InlineData(Config.APPLITYPE_DOCOMO, "a.gif.mld", "a.gif.mld")]
	[InlineData(Config.APPLITYPE_ANDROID, null, null)]
	public void FileNamesFollowTheBuild(int type, string? file, string? converted)
	{
		// For Android both endings are exchanged, .gif for .png and .mld for .ogg, even where one
		// stands in the middle of the name. The DOCOMO type keeps the name, and null stays null.
		Config.APPLI_TYPE = type;
		Assert.Equal(converted, Config.ConvertExtension(file));
	}

	[Theory]
	[InlineData(Config.APPLITYPE_ANDROID, Config.BUILDTYPE_NORMAL, "/gm7/ranking.php?&pid=7", "/android/?pid=7&from=on50")]
	[InlineData(Config.APPLITYPE_ANDROID, Config.BUILDTYPE_AMAZON, "/gm7/ranking.php?&pid=7", "/android/amazon/?pid=7&from=on50")]
	[InlineData(Config.APPLITYPE_IPHONE, Config.BUILDTYPE_NORMAL, "/gm7/../../cgi/ranking.php?&pid=7", "/iphone/?pid=7&from=on50")]
	[InlineData(Config.APPLITYPE_STEAM, Config.BUILDTYPE_NORMAL, "/gm7/../../cgi/ranking.php?&pid=7", "/steam/?pid=7")]
	[InlineData(Config.APPLITYPE_DOCOMO, Config.BUILDTYPE_NORMAL, "https://host.example/a/../../cgi/ranking.php?&pid=7", "https://host.example/?&from=gm7")]
	public void AddressesFollowFromTheBuild(int type, int build, string ranking, string site)
	{
		// Init builds the addresses from these four values, so they must be set before it is
		// called.
		Config.APPLI_TYPE = type;
		Config.BUILD_TYPE = build;
		Config.PID = 7;
		Config.APPLI_NAME = "x";
		Config.Init("https://host.example/a/b.jar");
		Assert.EndsWith(ranking, Config.URL_RANKING);
		Assert.EndsWith(site, Config.URL_SITE);
		// DOCOMO keeps the path given to Init. The other types get a path made of PID and
		// APPLI_NAME, here 7 and x.
		Assert.EndsWith(type == Config.APPLITYPE_DOCOMO ? "/a/b.jar" : "/gm7/x.jar", Config.URL_PACKAGE);
	}

	[Theory]
	[InlineData("name", "value1")]
	[InlineData("a.b", "2")]
	[InlineData("other", null)]
	public void ValuesComeFromThePlayersFile(string key, string? value)
	{
		IMachine before = Machine.Current;
		Machine.Current = new HeadlessMachine();
		try
		{
			// Without the file there is no value, and this answer isn't remembered: the same key
			// is found once the file is written.
			Assert.Null(Config.GetConfigValue(key));
			// Blanks around name and value and the carriage return must be dropped. The line axb
			// stands before a.b to show that the dot in a key is matched as a dot and not as a
			// pattern for some other sign.
			Machine.Current.Files.Write("config.inf", Encoding.UTF8.GetBytes("  name = value1 \r\naxb=1\na.b=2\n"));
			Assert.Equal(value, Config.GetConfigValue(key));
		}
		finally
		{
			Machine.Current = before;
		}
	}

	private sealed class GameConfig(bool debug) : Config
	{
		protected override void Override()
		{
			Set(ref APPLI_TYPE, APPLITYPE_STEAM);
			Set(ref DEBUG, debug);
			Set(ref Config.PID, 7);
			Set(ref LANG_TR_ENABLE, false);
		}
	}
}
