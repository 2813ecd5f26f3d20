/*
 * Checks that FilePreferences keeps values and their types in its file, and goes on working when
 * that file is damaged or can't be written. A new FilePreferences over the same files plays the
 * next start of the game.
 */
using System.IO;
using Host.Headless;
using Host.Raylib;
using Xunit;

namespace Tests;

public class FilePreferencesTest
{
	private readonly HeadlessFiles files_ = new();

	[Fact]
	public void SavedValuesComeBackWithTheirTypes()
	{
		FilePreferences preferences = new(files_);
		preferences.Set("volume", 0.1f);
		preferences.Set("whole", 2f);
		preferences.Set("count", -7);
		preferences.Set("名前", "キャンプ\n\"場\"");
		preferences.Set("gone", 1);
		preferences.Delete("gone");
		preferences.Save();
		// Comes after Save, so the later reader must still find -7.
		preferences.Set("count", 8);

		FilePreferences later = new(files_);
		Assert.Equal((0.1f, 2f, -7), (later.GetFloat("volume"), later.GetFloat("whole"), later.GetInt("count")));
		Assert.Equal("キャンプ\n\"場\"", later.GetText("名前"));
		Assert.False(later.Has("gone"));
		// The volume was saved as a fraction, so asking for a whole number gives the fallback.
		Assert.Equal(5, later.GetInt("volume", 5));
	}

	[Theory]
	[InlineData("")]
	[InlineData("{ \"Numbers\": { \"a\": 1")]
	[InlineData("{ \"Numbers\": null, \"Fractions\": {}, \"Texts\": {} }")]
	[InlineData("[]")]
	public void ADamagedFileIsKeptAside(string text)
	{
		byte[] damaged = System.Text.Encoding.UTF8.GetBytes(text);
		files_.Write("preferences.json", damaged);
		FilePreferences preferences = new(files_);
		Assert.False(preferences.Has("a"));
		preferences.Set("b", 2);
		preferences.Save();
		// The damaged bytes are kept unchanged under another name, which frees the usual one for
		// the new save.
		Assert.Equal(damaged, files_.Read("preferences.damaged.json"));
		Assert.Equal(2, new FilePreferences(files_).GetInt("b"));
	}

	[Theory]
	[InlineData("{}")]
	[InlineData(null)]
	public void AFullDiskOnlyKeepsThemFromLasting(string? before)
	{
		if (before != null)
			files_.Write("preferences.json", System.Text.Encoding.UTF8.GetBytes(before));
		// Every write fails from here on. Save must not throw, and the value has to stay readable
		// in memory, whether or not a file existed before.
		files_.Writing = (_, _) => throw new IOException("The disk is full");
		FilePreferences preferences = new(files_);
		preferences.Set("a", 1);
		preferences.Save();
		Assert.Equal(1, preferences.GetInt("a"));
	}
}
