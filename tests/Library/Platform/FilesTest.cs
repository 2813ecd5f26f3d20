/*
 * Checks how the bridge names pictures, keeps captures and copies save folders, all in the
 * machine's own file store. Fill lays out a source folder and some files in the way, and All turns
 * the whole store into one line to compare. The first byte of a file tells where its content came
 * from: 1 and 2 are the source's, 0 was there before.
 */
using System;
using System.IO;
using System.Linq;
using Xunit;
using zorva.vessa.native;

namespace Library.Tests.Platform;

/// <summary>The files that the bridge keeps beside the saves.</summary>
public sealed class FilesTest : ApplicationTest
{
	private const string ORIGINAL = "from/a=1 from/b/c=2";

	private string All => string.Join(' ', machine_.Files.List("").Select(name => $"{name}={machine_.Files.Read(name)![0]}"));

	/// <summary>It is 00:00:01 on the 2nd of January 1970 in Tokyo.</summary>
	[Theory]
	[InlineData("png", "sd/19700102-000001.png")]
	[InlineData("a.png", "sd/a.png")]
	[InlineData("{date}_1{date}.png", "sd/19700102-000001_119700102-000001.png")]
	public void APictureIsNamedByItsTime(string name, string expected)
	{
		// 15:00:01 UTC, and Tokyo is nine hours ahead.
		machine_.Clock.UtcMillis = 15 * 3_600_000 + 1000;
		// A name without a dot is only an extension and gets the time in front. Otherwise each
		// {date} is replaced.
		Assert.True(ZorvaPlugin.SaveToSd(name, [1, 2], out string path));
		Assert.Equal(expected, path);
		Assert.Equal([1, 2], machine_.Files.Read(path));
	}

	[Fact]
	public void PicturesForAWhileGoTogether()
	{
		Assert.True(ZorvaPlugin.SaveToTmpCaptureDirectory("a.png", [1], out string path));
		Assert.True(ZorvaPlugin.FileExists(path));
		ZorvaPlugin.DeleteTmpCaptureDirectory();
		Assert.Null(ZorvaPlugin.ReadFile(path));
	}

	/// <summary>
	/// The target ends as a mirror: files that the source lacks go, and a file gives way to a
	/// folder or a folder to a file. A missing source leaves the target alone, but an empty one
	/// empties it.
	/// </summary>
	[Theory]
	[InlineData("from", "to/a to/old to/gone/old", "to/a=1 to/b/c=2")]
	[InlineData("from", "to/a/folder to/b", "to/a=1 to/b/c=2")] // Each is of the other kind in the original.
	[InlineData("nothing", "to/a", "to/a=0")]
	[InlineData("empty", "to/a to/gone/old", "")]
	public void ACopiedFolderHoldsTheSame(string source, string before, string after)
	{
		Fill(before);
		// Writing and deleting a file leaves its folder behind, empty.
		machine_.Files.Write("empty/a", []);
		machine_.Files.Delete("empty/a");
		Assert.Equal(source != "nothing", ZorvaPlugin.ExistsSaveDirectory(source));
		ZorvaPlugin.CopyDirectory(source, "to");
		Assert.Equal($"{ORIGINAL} {after}".Trim(), All);
		Assert.False(ZorvaPlugin.ExistsSaveDirectory("to/gone"));
	}

	/// <summary>
	/// The same folder, one inside the other, and a path that only leads to the same folder once ..
	/// is resolved.
	/// </summary>
	[Theory]
	[InlineData("from", "from/")]
	[InlineData("from", "from/b")]
	[InlineData("from/b", "from")]
	[InlineData("to/old/..", "to")]
	public void FoldersThatLieInOneAnotherAreLeftAlone(string source, string target)
	{
		Fill("to/old");
		Assert.Throws<ArgumentException>(() => ZorvaPlugin.CopyDirectory(source, target));
		Assert.Equal(ORIGINAL + " to/old=0", All);
	}

	[Fact]
	public void ACopyThatFailsLosesNoFile()
	{
		Fill("to/a to/old");
		machine_.Files.Writing = (name, bytes) => name == "to/b/c" ? throw new IOException("full") : bytes;
		Assert.Throws<IOException>(() => ZorvaPlugin.CopyDirectory("from", "to"));
		// "a" was already replaced when "b/c" failed, yet "old" is still there: files are removed
		// only after all are copied.
		Assert.Equal(ORIGINAL + " to/a=1 to/old=0", All);
	}

	private void Fill(string others)
	{
		machine_.Files.Write("from/a", [1]);
		machine_.Files.Write("from/b/c", [2]);
		foreach (string name in others.Split(' '))
			machine_.Files.Write(name, [0]);
	}
}
