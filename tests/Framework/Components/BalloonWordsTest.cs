/*
 * Checks how balloon words and pictures are registered under numbers, and how balloons are made
 * from them. The first test registers two entries, looks them up and puts them into a world that
 * isn't playing. The second draws two balloons in one frame and compares what each of them holds.
 */
using System.Collections.Generic;
using Xunit;
using zorva.framework.component;
using zorva.framework.world.objects;
using zorva.vessa.ui;

namespace Framework.Tests;

public sealed class BalloonWordsTest : GameTest
{
	[Fact]
	public void WordsAreShownByTheirNumbers()
	{
		Start(new TestForm());
		LibraryPictures.Show(4, 4);
		// Read before registering, so the expected numbers count on from whatever is registered
		// already.
		int first = ZvFukidashi.GetSize();
		int words = ZvFukidashi.Regist("やあ", Balloon.Colors.Red, BalloonObject.Styles.Up, 5);
		int picture = ZvFukidashi.Regist(R.Library.Zorvalib.Emoji, 0, BalloonObject.Styles.Shake, 1);
		Assert.Equal((first, first + 1, first + 2), (words, picture, ZvFukidashi.GetSize()));
		// A picture has no text, and neither has -1 or first + 2, the number just past the last
		// entry.
		Assert.Equal(("やあ", null, null, null), (ZvFukidashi.GetText(words), ZvFukidashi.GetText(picture), ZvFukidashi.GetText(-1), ZvFukidashi.GetText(first + 2)));

		WorldComponent world = new("") { IsPlaying = false };
		BalloonObject balloon = ZvFukidashi.Add(world, words, 30, -5, "arg");
		Assert.Same(balloon, Assert.Single(world.Objects));
		Assert.Equal(("やあ", Balloon.COLOR_RED, BalloonObject.Styles.Up, false), (balloon.Balloon.Text, balloon.Balloon.TextColor, balloon.Style, balloon.playingOnly_));
		Assert.Equal("", ZvFukidashi.Add(world, picture, 30, 0, null).Balloon.Text);
		Assert.Equal(2, world.Objects.Count);
	}

	/// <summary>What a balloon shown at once was given before doesn't stay with the next one.</summary>
	[Fact]
	public void ABalloonIsShownForOneFrame()
	{
		List<string> shown = [];
		TestForm form = new();
		form.Drawing = g =>
		{
			// Drawing runs again with each step, so the list is emptied to keep the last frame's
			// two entries.
			shown.Clear();
			Balloon balloon = ZvFukidashi.Show(g, 60, 60, 10, "やあ", Balloon.Colors.Red, BalloonObject.Styles.Normal, 0, null);
			// Set after Show, so the next Show must bring it back to 0.
			balloon.WidthMax = 1;
			shown.Add($"{balloon.Text} {balloon.TextColor == Balloon.COLOR_RED}");
			balloon = ZvFukidashi.Show(g, 60, 60, 10, R.Library.Zorvalib.Emoji, 0, BalloonObject.Styles.Normal, 0, null);
			shown.Add($"{balloon.Text} {balloon.TextColor == Balloon.COLOR_RED} {balloon.WidthMax}");
		};
		Start(form);
		LibraryPictures.Show(4, 4);
		machine_.Step(3);
		Assert.Equal(["やあ True", " False 0"], shown);
		Assert.Contains("やあ", machine_.DrawnText);
	}
}
