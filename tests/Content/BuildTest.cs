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

	public BuildTest()
	{
		WriteDot(1);
		Write("content/art/dots.tsv", "name\tx\ty\twidth\theight\tanchor x\tanchor y\tshadow\ndot\t0\t0\t1\t1\t0\t0\t\n");
		Write("content/sprites/a.txt", SPRITE);
		Write("content/sprites/b.txt", "include common/b.txt\n");
		Write("content/sprites/common/b.txt", SPRITE);
		Write("content/sprites/chip.txt", SPRITE);
	}

	[Fact]
	public void OnlyWhatChangedIsMadeAnew()
	{
		Assert.Equal(["a.dat", "b.dat", "chip/0.png", "chip/0.tsv", "chip/A.seb", "chip/img.txt", "chip/seb.txt", "made.txt"], Build().Order());
		Assert.Equal(["made.txt"], Build());
		Write("content/sprites/a.txt", SPRITE + "sprite 1 B\n\tdot\n");
		Assert.Equal(["a.dat", "made.txt"], Build().Order());

		WriteDot(2);
		File.Delete(At("content/sprites/b.txt"));
		Assert.Contains("chip/0.png", Build());
		Assert.False(File.Exists(At("out/b.dat")));
	}

	[Fact]
	public void TheSameSourcesGiveTheSameFiles()
	{
		Build();
		Assert.Equal(0, Run("build", At("content"), At("again"), "sprites"));
		foreach (string file in Files("out"))
			Assert.Equal(File.ReadAllBytes(At("out/" + file)), File.ReadAllBytes(At("again/" + file)));
	}

	[Fact]
	public void AMistakeStaysOneUntilItIsMended()
	{
		Write("content/sprites/b.txt", "art dots\nsprite 0 A\n\tline\n");
		for (int i = 0; i < 2; i++)
		{
			output_.GetStringBuilder().Clear();
			Assert.Equal(1, Run("build", At("content"), At("out"), "sprites"));
			Assert.StartsWith(At("content/sprites/b.txt:3: "), Assert.Single(Lines()), StringComparison.Ordinal);
			Assert.Equal(["a.dat", "chip/0.png"], Files("out").Order().Take(2));
		}
		Write("content/sprites/b.txt", SPRITE);
		Assert.Contains("b.dat", Build());
	}

	[Fact]
	public void ThePacksHaveWhatTheCodeNames()
	{
		foreach (string other in new[] { "texts/a.tsv", "languages/config.inf", "sounds/snd.txt", "settings/a.txt", "art/letters.png", "art/letters.tsv" })
			Write("content/" + other, "");
		Write("content/sprites/zorvalib.txt", "art dots\nsprite {0..15} A{0..15}\n\tdot\npicture 24 dots\n");
		Assert.Equal(1, Run("build", At("content"), At("out")));
		string[] lines = [.. Lines().Where(line => line.Contains("Zorvalib", StringComparison.Ordinal))];
		Assert.All(lines, line => Assert.StartsWith(At("content/sprites/zorvalib.txt: "), line, StringComparison.Ordinal));
		Assert.Equal(
			[
				"AutoSave", "Zorvakun", "ButtonsPs4", "Emoji", "NewText", "SteamBg", "ButtonGamePad", "Splash", "IMG_SAFEAREA_BG",
				"IMG_LANGUAGES", "IMG_TOUCH_EFFECT",
			],
			lines.Select(line => line.Split("Zorvalib.")[1].Split(',')[0]));

		// A pack may be missing as long as it is known to be.
		File.Delete(At("content/sprites/zorvalib.txt"));
		foreach (bool known in new[] { false, true })
		{
			Write("content/to-come.txt", known ? "# Later.\nzorvalib" : "");
			output_.GetStringBuilder().Clear();
			Run("build", At("content"), At("out"));
			Assert.Equal(known, !Lines().Any(line => line.Contains("zorvalib", StringComparison.Ordinal)));
			// Something stands in for it.
			Assert.Equal(known, File.Exists(At("out/zorvalib.dat")));
		}
		Write("content/sprites/zorvalib.txt", SPRITE);
		Run("build", At("content"), At("out"));
		Assert.Contains(At("content/to-come.txt:2: zorvalib is there now"), Lines());
	}

	/// <returns>The files that were written.</returns>
	private List<string> Build()
	{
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
		dot.Pixels[0] = 0xFF << 24 | color;
		Directory.CreateDirectory(At("content/art"));
		File.WriteAllBytes(At("content/art/dots.png"), Png.Encode(dot));
	}
}
