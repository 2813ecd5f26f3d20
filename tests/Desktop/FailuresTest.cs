/*
 * Starts the real game where something it relies on is missing or broken, and checks that the
 * player learns the reason. Without a display the message goes to the standard error; otherwise a
 * dialog shows it. An error in a frame is also written to a report, which the next start takes
 * into the preferences.
 */
using System;
using System.IO;
using Xunit;

namespace Tests;

public sealed class FailuresTest : IDisposable
{
	private readonly Installation game_ = new();

	[Fact]
	public void ThePlayerLearnsWhichFontToInstall()
	{
		const string ADVICE = "No Japanese font is installed. Please install DotGothic16 (the file DotGothic16-Regular.ttf; "
			+ "on Debian and Ubuntu the package fonts-dotgothic16) and start the game again.";
		string fonts = Directory.CreateDirectory(game_.PathOf("fonts")).FullName;
		// The right name isn't enough: the game must notice that this is no font and still draw
		// its advice.
		File.WriteAllText(Path.Join(fonts, "DotGothic16-Regular.ttf"), "This is no font.");
		string picture = game_.PathOf("advice.png");

		// Play would fail here, since the game ends with status 1 although the script works.
		Assert.Equal(1, game_.Start($"expect {ADVICE}\nwait 2\nshot {picture}\nanswer OK", options: ["--fonts", fonts]).Status);
		Assert.True(File.Exists(picture), "The window didn't show the advice");
	}

	[Fact]
	public void WithoutADisplayTheGameSaysSo()
	{
		Assert.SkipUnless(OperatingSystem.IsLinux(), "Other systems always have a display.");
		(int status, string errors) = game_.Start("until TitleForm 600", hasDisplay: false);
		Assert.Equal((1, "There is no display to play on. Please start the game from a desktop."), (status, errors.Trim()));
	}

	[Fact]
	public void AnErrorInAFrameIsShownAndKeptOverTheNextStart()
	{
		// The title asks for music that the list doesn't have.
		string list = game_.PathOf("content/sound/snd.txt");
		string[] sounds = File.ReadAllLines(list);
		File.WriteAllLines(list, sounds[..1]);
		string report = game_.PathOf("data/error.txt");
		game_.EndsWith($"An error occurred. IndexOutOfRange:Index was outside the bounds of the array.  This file has the details: {report}");
		// A dot doesn't match a newline, so the group in the middle passes over whole lines of the
		// report until one names TitleForm.
		Assert.Matches("IndexOutOfRangeException.*\n(.*\n)*.*TitleForm", File.ReadAllText(report));

		File.WriteAllLines(list, sounds);
		game_.Play("until TitleForm 600");
		// Here a single line must hold it all, because newlines are escaped within a JSON string.
		Assert.Matches("@ZVW_ERROR.*IndexOutOfRangeException.*TitleForm", File.ReadAllText(game_.PathOf("data/preferences.json")));
	}

	public void Dispose() => game_.Dispose();
}
