/*
 * Checks how PlayerPrefs names its keys when several packages share one store of preferences, and
 * when it may delete them all.
 */
using System;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;

public sealed class PlayerPrefsTest : ApplicationTest
{
	[Theory]
	[InlineData("", false, "lang")]
	[InlineData("", true, "root_lang")]
	[InlineData("a/b/", true, "a_b_lang")]
	public void EachApplicationHasItsOwnKeys(string folder, bool multiple, string key)
	{
		// The folder counts only with MULTIPLE_PACKAGE: a/b/ gives the prefix a_b_, and no folder
		// gives root_.
		Config.ROOT_FOLDER = folder;
		Config.MULTIPLE_PACKAGE = multiple;
		PlayerPrefs.SetInt("lang", 3);
		Assert.Equal(3, machine_.Preferences.GetInt(key));
		Assert.Equal(3, PlayerPrefs.GetInt("lang", 7));
		PlayerPrefs.DeleteKey("lang");
		Assert.False(PlayerPrefs.HasKey("lang"));
		Assert.Equal((7, ""), (PlayerPrefs.GetInt("lang", 7), PlayerPrefs.GetString("lang")));
	}

	[Fact]
	public void OnlyASoleOwnerDeletesAll()
	{
		PlayerPrefs.SetString("a", "text");
		Config.MULTIPLE_PACKAGE = true;
		Assert.Throws<InvalidOperationException>(PlayerPrefs.DeleteAll);
		// The switch also decides the key, so it must go back before the text can be found again.
		Config.MULTIPLE_PACKAGE = false;
		Assert.Equal("text", PlayerPrefs.GetString("a"));
		PlayerPrefs.DeleteAll();
		Assert.False(PlayerPrefs.HasKey("a"));
	}
}
