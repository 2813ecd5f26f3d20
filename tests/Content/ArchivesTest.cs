/*
 * Drives the pack, list and unpack commands through Run and judges them by exit code, by the text
 * in output_ and by the files left behind. One test goes the whole way round, one unpacks archives
 * with bad member names made by JarWriter, and one collects commands that must fail.
 */
using System;
using System.IO;
using Xunit;
using zorva.vessa.util;

namespace Content.Tests;

public sealed class ArchivesTest : CommandTest
{
	[Fact]
	public void AFolderComesBackFromItsArchive()
	{
		Write("in/b.txt", "two");
		Write("in/Sub/a.txt", "one");
		Write("in/Sub/.DS_Store", "what a system notes");
		// The second round packs while in/pack.dat already lies in the folder, so the list below
		// also proves that an archive does not take itself in.
		foreach (string _ in new[] { "new", "replaced" })
			Assert.Equal(0, Run("pack", At("in"), At("in/pack.dat")));
		Assert.Equal(0, Run("list", At("in/pack.dat")));
		// The range drops the empty string after the last line break.
		Assert.Equal(["         3 Sub/a.txt", "         3 b.txt"], output_.ToString().Split(Environment.NewLine)[..^1]);

		Assert.Equal(0, Run("unpack", At("in/pack.dat"), At("out")));
		Assert.Equal(("two", "one"), (File.ReadAllText(At("out/b.txt")), File.ReadAllText(At("out/Sub/a.txt"))));
	}

	[Theory]
	[InlineData("../evil.txt")]
	[InlineData("a/../../evil.txt")]
	[InlineData("/tmp/evil.txt")]
	[InlineData("..\\evil.txt")]
	[InlineData("")]
	public void NoMemberLeavesTheFolder(string name)
	{
		JarWriter jar = new();
		// A good member comes first, so the missing folder at the end shows that no member was
		// written before the bad name was refused.
		jar.Add("good.txt", [1]);
		jar.Add(name, [1]);
		File.WriteAllBytes(At("pack.dat"), jar.ToByteArray());
		Assert.Equal(1, Run("unpack", At("pack.dat"), At("out")));
		Assert.StartsWith(At("pack.dat") + ": ", output_.ToString(), StringComparison.Ordinal);
		Assert.False(Directory.Exists(At("out")));
	}

	[Fact]
	public void AMistakeIsToldWithItsFile()
	{
		Write("text.txt", "This is a text and no archive.");
		Write("case/a.txt", "");
		Write("case/A.txt", "");
		foreach ((string[] command, string file) in new (string[], string)[]
		{
			(["list", At("text.txt")], "text.txt"),
			(["list", At("none.dat")], "none.dat"),
			(["pack", At("none"), At("pack.dat")], "none"),
			(["pack", At("case"), At("pack.dat")], "a.txt"),
			(["pack", At("case/a.txt"), At("pack.dat")], "a.txt"),
			(["unpack", folder_, At("out")], folder_),
		})
		{
			output_.GetStringBuilder().Clear();
			Assert.Equal(1, Run(command));
			Assert.Contains(file, output_.ToString(), StringComparison.Ordinal);
		}
		// Three of the commands would have made this archive; none may leave a file.
		Assert.False(File.Exists(At("pack.dat")));
		Assert.Equal(2, Run("pack"));
	}
}
