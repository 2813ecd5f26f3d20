/*
 * Asks LanguageConfig for the priority and flags of a language. Without a file they follow from
 * the build's settings; a loaded file can override them by language, or for a whole build through
 * its global sections. Mistakes in a file end the load with an exception that quotes the line.
 */
using System.IO;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;
using Flag = zorva.vessa.ui.LanguageConfig.Flag;

public sealed class LanguageConfigTest : LanguageTest
{
	/// <summary>
	/// The test framework makes a new instance for each case, so settings loaded by one case don't
	/// reach the next.
	/// </summary>
	private readonly LanguageConfig config_ = new() { enable_ = true };

	/// <summary>
	/// With English and the archive both on, build -1 ranks Japanese at 200 and English at 100, and
	/// build 1 swaps them. With either off, build -1 keeps Japanese but disables English. Case and
	/// trailing spaces don't matter in a code.
	/// </summary>
	[Theory]
	[InlineData(-1, true, true, "ja-JP", 200, Flag.Switch | Flag.Create)]
	[InlineData(-1, true, true, "EN ", 100, Flag.Switch | Flag.Create)]
	[InlineData(-1, true, true, "fr", 0, Flag.Switch | Flag.Create)]
	[InlineData(-1, true, false, "ja", 200, Flag.None)]
	[InlineData(-1, true, false, "en", 0, Flag.Disable)]
	[InlineData(-1, false, true, "ja", 200, Flag.None)]
	[InlineData(-1, false, true, "en", 0, Flag.Disable)]
	[InlineData(0, true, true, "en", 0, Flag.Disable)]
	[InlineData(1, true, true, "en", 200, Flag.Switch | Flag.Create)]
	[InlineData(1, true, true, "ja", 100, Flag.Switch | Flag.Create)]
	[InlineData(1, true, false, "en", 0, Flag.None)]
	[InlineData(5, true, false, "en", 0, Flag.None)]
	public void TheBuildDecidesWhatNoFileSays(int build, bool english, bool archive, string code, int priority, Flag flag)
	{
		Config.LANGUAGE = build;
		Config.LANG_EN_ENABLE = english;
		config_.enable_ = archive;
		Check(code, priority, flag);
	}

	[Fact]
	public void AFileRanksAndFlagsLanguages()
	{
		// The code ahead of the first section is ignored. An empty flag gives fr-FR the same flags
		// as zh, which has no flag line. The mark after de isn't part of its code but adds
		// Disable, and the gap between the two bars is skipped.
		Load("""
			code=xx
			[Config]
			version=12

			; a comment
			[LANGUAGE SETTINGS]
			code=zh
			code=fr-FR
			priority = 3
			flag=
			code=de!
			flag=switch||create
			""");
		Assert.Equal(12, config_.version_);
		Check("zh-TW", 2, Flag.Switch | Flag.Create);
		Check("fr-FR", 302, Flag.Switch | Flag.Create);
		Check("de", 0, Flag.Disable | Flag.Switch | Flag.Create);
		Assert.Equal("zh", config_.GetLanguageSettings("zh-TW").code_);
	}

	/// <summary>
	/// A section naming the build beats the general one in either order and replaces its flags
	/// instead of adding to them. Case, double spaces and a colon don't matter, and a section for
	/// another build is passed over.
	/// </summary>
	[Theory]
	[InlineData(-1, "[global settings]\nflag=switch\n[global settings mu]\nflag=create", Flag.Create)]
	[InlineData(-1, "[global settings mu]\nflag=create\n[global settings]\nflag=switch", Flag.Create)]
	[InlineData(1, "[global settings]\nflag=switch\n[Global  Settings:EN]\nflag=create", Flag.Create)]
	[InlineData(1, "[global settings]\nflag=switch\n[global settings ja]\nflag=create", Flag.Switch)]
	public void ASectionMayBeForOneBuild(int build, string file, Flag flag)
	{
		Config.LANGUAGE = build;
		Load(file);
		Assert.Equal(flag, config_.GetLanguageSettings("fr").flag_);
	}

	/// <summary>
	/// Lines count from 1, blank ones included, and a tab is shown as a space. A priority or flag
	/// needs a code before it.
	/// </summary>
	[Theory]
	[InlineData("[config]\nversion=x", "2:version=x")]
	[InlineData("[config]\n\nwhat\tis this", "3:what is this")]
	[InlineData("[global settings]\nflag=switch| |create", "2:flag=switch| |create")]
	[InlineData("[language settings]\npriority=1", "2:priority=1")]
	[InlineData("[language settings]\nflag=switch", "2:flag=switch")]
	public void AMistakeIsToldWithItsLine(string file, string mistake) =>
		Assert.Equal("Failed to load language setting.\r\n" + mistake, Assert.Throws<InvalidDataException>(() => Load(file)).Message);

	private void Load(string file) => config_.Load(Bytes(file));

	private void Check(string code, int priority, Flag flag)
	{
		LanguageConfig.Settings settings = config_.GetLanguageSettings(code);
		Assert.Equal((priority, flag), (settings.priority_, settings.flag_));
	}
}
