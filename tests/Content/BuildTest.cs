/*
 * Runs the build command on a small content tree and checks what it writes, what it leaves alone
 * and what it complains about. The constructor lays out that tree, and each test then changes
 * sources and builds again. Build makes only the sprites, has to succeed and returns the files
 * that were rewritten; FindFaults makes everything, has to fail and returns what was said of one
 * source. Both read or show output_, which is cleared wherever a test needs the lines of one run
 * alone.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Host;
using Xunit;

namespace Content.Tests;

public sealed class BuildTest : CommandTest
{
	private const string SPRITE = "art dots\nsprite 0 A\n\tdot\n";

	/// <summary>
	/// xUnit makes a new instance for each test and each row of data, so this runs before every one
	/// of them.
	/// </summary>
	public BuildTest()
	{
		WriteDot(1);
		Write("content/art/dots.tsv", "name\tx\ty\twidth\theight\tanchor x\tanchor y\tshadow\ndot\t0\t0\t1\t1\t0\t0\t\n");
		Write("content/sprites/a.txt", SPRITE);
		// Holds nothing but an include, so that b.dat depends on a file other than its own source.
		Write("content/sprites/b.txt", "include common/b.txt\n");
		Write("content/sprites/common/b.txt", SPRITE);
		Write("content/sprites/chip.txt", SPRITE);
	}

	[Fact]
	public void OnlyWhatChangedIsMadeAnew()
	{
		Assert.Equal(["a.dat", "b.dat", "chip/0.png", "chip/0.tsv", "chip/A.seb", "chip/img.txt", "chip/seb.txt", "made.txt"], Build().Order());
		Write("content/sprites/common/.b.txt.swp", "what an editor notes");
		// made.txt is written by every run, even when nothing else is.
		Assert.Equal(["made.txt"], Build());
		Write("content/sprites/a.txt", SPRITE + "sprite 1 B\n\tdot\n");
		Assert.Equal(["a.dat", "made.txt"], Build().Order());

		// Only the included file changes here, yet b.dat has to follow.
		Write("content/sprites/common/b.txt", SPRITE + "sprite 1 B\n\tdot\n");
		Assert.Contains("b.dat", Build());

		WriteDot(2);
		// An output whose source is gone has to go too.
		File.Delete(At("content/sprites/b.txt"));
		Assert.Contains("chip/0.png", Build());
		Assert.False(File.Exists(At("out/b.dat")));
	}

	[Fact]
	public void TheSameSourcesGiveTheSameFiles()
	{
		Build();
		// This folder is new, so everything is made from scratch, while out was filled by another
		// run.
		Assert.Equal(0, Run("build", At("content"), At("again"), "sprites"));
		foreach (string file in Files("out"))
			Assert.Equal(File.ReadAllBytes(At("out/" + file)), File.ReadAllBytes(At("again/" + file)));
	}

	[Fact]
	public void AMistakeStaysOneUntilItIsMended()
	{
		Write("content/sprites/b.txt", "art dots\nsprite 0 A\n\tline\n");
		// The second run has unchanged sources and must still fail, not take the broken one for
		// done.
		for (int i = 0; i < 2; i++)
		{
			output_.GetStringBuilder().Clear();
			Assert.Equal(1, Run("build", At("content"), At("out"), "sprites"));
			Assert.StartsWith(At("content/sprites/b.txt:3: "), Assert.Single(Lines()), StringComparison.Ordinal);
			// In sorted order b.dat would stand between these two, so this also proves that it is
			// absent while the rest was made.
			Assert.Equal(["a.dat", "chip/0.png"], Files("out").Order().Take(2));
		}
		Write("content/sprites/b.txt", SPRITE);
		Assert.Contains("b.dat", Build());
	}

	/// <summary>
	/// Number and name must both fit: with {0,4,6} BAR sits on 4 and is missed, swapping two names
	/// misses both, and a sprite too many does no harm.
	/// </summary>
	[Theory]
	[InlineData("{0,3,6} {BG,BAR,WINDOW}", "")]
	[InlineData("{0,3,6,7} {BG,BAR,WINDOW,MORE}", "")]
	[InlineData("{0,3} {BG,BAR}", "Window")]
	[InlineData("{0,4,6} {BG,BAR,WINDOW}", "Bar")]
	[InlineData("{0,3,6} {BAR,BG,WINDOW}", "Bg Bar")]
	public void APackHasTheSpritesThatTheCodeNames(string sprites, string missing)
	{
		Write("content/sprites/boot.txt", $"art dots\nsprite {sprites}\n\tdot\n");
		// Cuts the name out of each fault, from behind "Boot." up to the next comma.
		Assert.Equal(missing, string.Join(' ', FindFaults("sprites/boot.txt").Select(fault => fault.Split("Boot.")[1].Split(',')[0])));
	}

	[Fact]
	public void PicturesSoundsAndWholePacksAreMissedToo()
	{
		Write("content/sprites/zorvalib.txt", SPRITE + "picture 8 dots\npicture 16 dots\n");
		Assert.Contains("IMG_TOUCH_EFFECT", Assert.Single(FindFaults("sprites/zorvalib.txt"), fault => fault.Contains("IMG_")));

		Write("content/sounds/snd.txt", "11\tsecchi.ogg\n12\tsecchi.ogg");
		WriteSound("content/sounds/secchi.ogg");
		string[] faults = FindFaults("sounds/snd.txt");
		Assert.Contains(faults, fault => fault.Contains("Sound.Tekkyo,"));
		Assert.DoesNotContain(faults, fault => fault.Contains("Sound.Secchi,"));

		Write("content/sprites/title.txt", SPRITE);
		Assert.DoesNotContain(FindFaults("sprites/title.txt"), fault => fault.Contains("there is no such pack"));
		File.Delete(At("content/sprites/title.txt"));
		Assert.Contains("there is no such pack", Assert.Single(FindFaults("sprites/title.txt")));
	}

	/// <summary>
	/// Where isMistake is false the line is only a remark, and the build still ends with 0.
	/// </summary>
	[Theory]
	[InlineData("1 splash.ogg", "h5", true, "splash.score:3: \"h5\" is no tone here")]
	[InlineData("1 splash.ogg", "c5", false, "splash.score: its sound was played from another score")]
	[InlineData("1 splash.ogg", "c5", false, "text.ogg: nobody reads this file; snd.txt gives it no number")]
	[InlineData("splash.ogg", "c5", true, "snd.txt:1: a sound needs its number and its file")]
	[InlineData("1 splash.ogg\n1 splash.ogg", "c5", true, "snd.txt:2: there is a sound 1 already")]
	[InlineData("1 text.ogg", "c5", true, "text.ogg: Not an OGG file")]
	public void WhatIsWrongWithSoundsIsTold(string list, string tone, bool isMistake, string said)
	{
		WriteSound("content/sounds/splash.ogg");
		Write("content/sounds/snd.txt", list);
		Write("content/sounds/splash.score", $"part drop marimba\nsection A\ndrop {tone}\n");
		Write("content/sounds/text.ogg", "This is no sound.");
		Assert.Equal(isMistake ? 1 : 0, Run("build", At("content"), At("out"), "sounds"));
		// Other lines may be there as well, such as the one on text.ogg whenever the list leaves
		// it out.
		Assert.Contains(Lines(), line => line.StartsWith(At($"content/sounds/{said}"), StringComparison.Ordinal));
	}

	/// <summary>What a whole build says of a source. It fails in any case, since most packs are missing.</summary>
	private string[] FindFaults(string source)
	{
		// Fills in only what the test has not written itself, so its own snd.txt stays.
		foreach (string other in new[] { "texts/a.tsv", "languages/config.inf", "sounds/snd.txt", "settings/ZorvaGameInterface.txt" })
		{
			if (!File.Exists(At("content/" + other)))
				Write("content/" + other, "");
		}
		foreach (string ending in new[] { ".png", ".tsv" })
			File.Copy(At("content/art/dots" + ending), At("content/art/letters" + ending), true);
		output_.GetStringBuilder().Clear();
		Assert.Equal(1, Run("build", At("content"), At("out")));
		// Shows that the run got as far as looking for missing packs.
		Assert.Contains(Lines(), line => line.StartsWith(At("content/sprites/com.txt: "), StringComparison.Ordinal));
		// The colon follows the source directly, so messages with a line number, like "b.txt:3: ",
		// are not among these.
		return [.. Lines().Where(line => line.StartsWith(At($"content/{source}: "), StringComparison.Ordinal))];
	}

	/// <returns>The files that were written.</returns>
	private List<string> Build()
	{
		// Every output gets this old time before the run; whatever still has it afterwards was not
		// written again.
		DateTime old = new(2000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
		foreach (string file in Files("out"))
			File.SetLastWriteTimeUtc(At("out/" + file), old);
		Assert.True(Run("build", At("content"), At("out"), "sprites") == 0, output_.ToString());
		return [.. Files("out").Where(file => File.GetLastWriteTimeUtc(At("out/" + file)) != old)];
	}

	private IEnumerable<string> Files(string folder) => !Directory.Exists(At(folder)) ? [] :
		Directory.EnumerateFiles(At(folder), "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(At(folder), file));

	private string[] Lines() => output_.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);

	private void WriteDot(int color)
	{
		Picture dot = new(1, 1);
		// The shift binds before the |, so color 1 gives 0xFF000001.
		dot.Pixels[0] = 0xFF << 24 | color;
		Directory.CreateDirectory(At("content/art"));
		File.WriteAllBytes(At("content/art/dots.png"), Png.Encode(dot));
	}
}
