/*
 * Checks DiskFiles, Disk and FolderClaim against a real file system. Each test gets fresh
 * temporary folders for data and content, and Open makes a new DiskFiles over them, so a second
 * call shows what really reached the disk. Several tests reach round DiskFiles with plain file
 * calls to stage what it must survive: a killed writer, a folder in the way, a locked file.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using Host.Raylib;
using Microsoft.Win32.SafeHandles;
using Xunit;

namespace Tests;

public sealed class DiskFilesTest : IDisposable
{
	private readonly TemporaryFolder data_ = new();
	private readonly TemporaryFolder content_ = new();

	private DiskFiles Open() => new(data_.Path, content_.Path);

	public void Dispose()
	{
		data_.Dispose();
		content_.Dispose();
	}

	[Fact]
	public void WhatIsWrittenIsReadListedAndDeleted()
	{
		DiskFiles files = Open();
		files.Write("b/x", "one"u8);
		files.Write("b/x", "two"u8);
		files.Write("b/a/z", []);
		files.Write("bb", []);
		Assert.Equal("two"u8, files.Read("b/x")!);
		// Listing goes by folder and not by the start of the name, so "bb" isn't part of "b". In
		// the whole list "b/x" comes before "bb", as the slash sorts below letters.
		Assert.Equal(["b/a/z", "b/x"], files.List("b"));
		Assert.Equal(["b/a/z", "b/x", "bb"], files.List(""));
		files.Delete("b/a/z");
		// The folder "b/a" outlives its only file, and "bb" is a file, so it doesn't count as a
		// folder.
		Assert.Equal((true, true, false), (files.FolderExists(""), files.FolderExists("b/a"), files.FolderExists("bb")));
		files.Delete("b");
		// Deleting what is already gone must not throw.
		files.Delete("b");
		Assert.False(files.FolderExists("b"));
		Assert.Equal(["bb"], Open().List(""));
		Assert.Null(files.Read("b/x"));
		Assert.Null(files.Read("b"));
		Assert.Empty(files.List("b"));
	}

	[Theory]
	[InlineData("../x")]
	[InlineData("a/../../x")]
	[InlineData("/etc/x")]
	[InlineData("a\\..\\..\\x")]
	[InlineData("C:x")]
	public void NamesThatLeadOutAreRefused(string name)
	{
		DiskFiles files = Open();
		Assert.Throws<ArgumentException>(() => files.Read(name));
		Assert.Throws<ArgumentException>(() => files.Write(name, []));
		Assert.Throws<ArgumentException>(() => files.Delete(name));
		Assert.Throws<ArgumentException>(() => files.List(name));
		Assert.Throws<ArgumentException>(() => files.ReadContent(name));
	}

	[Fact]
	public void TheWholeTreeCannotBeDeletedByAnEmptyName() => Assert.Throws<ArgumentException>(() => Open().Delete("."));

	[Fact]
	public void ContentIsFoundInAnyLetterCase()
	{
		content_.Put("Sounds/Title.ogg", "la");
		DiskFiles files = Open();
		Assert.True(files.ContentExists("sounds/TITLE.ogg"));
		Assert.Equal("la", Encoding.UTF8.GetString(files.ReadContent("SOUNDS/title.OGG")!));
		Assert.False(files.ContentExists("sounds/other.ogg"));
		Assert.Null(files.ReadContent("sounds"));
	}

	[Fact]
	public void AProcessThatDiesWhileWritingLeavesAWholeFile()
	{
		string folder = Path.GetDirectoryName(Path.Combine(data_.Path, EndlessWriter.FILE))!;
		Directory.CreateDirectory(folder);
		// Counts only the rounds in which the kill hit an unfinished write, and goes on until
		// there are three of them.
		for (int halves = 0, rounds = 0; halves < 3; rounds++)
		{
			Assert.True(rounds < 50, "No process died in the middle of a write, so nothing was tested");
			using Process writer = EndlessWriter.Start(data_.Path);
			// Two files mean that a finished one lies beside one still being written. That can't
			// happen during the very first write, so a whole file exists before the kill.
			bool writing = SpinWait.SpinUntil(() => Directory.GetFiles(folder).Length == 2, EndlessWriter.LIFE);
			writer.Kill();
			writer.WaitForExit();
			Assert.True(writing, "The process doesn't write");
			// Adds 1 if the second file is still there after the death of the process, and 0 if
			// the write was completed just before it.
			halves += Directory.GetFiles(folder).Length - 1;

			DiskFiles files = Open();
			Assert.Equal([EndlessWriter.FILE], files.List(""));
			byte[] bytes = files.Read(EndlessWriter.FILE)!;
			Assert.Equal(EndlessWriter.SIZE, bytes.Length);
			// The writer fills each version with a single value, so a second value would betray a
			// mixture of two versions.
			Assert.Equal(-1, bytes.AsSpan().IndexOfAnyExcept(bytes[0]));
			// The half-written file has to be gone once the folder has been opened, listed and
			// read again.
			Assert.Single(Directory.GetFiles(folder));
		}
	}

	[Fact]
	public void AFailedWriteKeepsTheOldFileAndLeavesNothingBehind()
	{
		DiskFiles files = Open();
		files.Write("camp", "old"u8);
		files.Write("folder/file", []);
		// Both writes must fail: "folder" is a directory, and "camp" is a file that can't have
		// anything below it.
		Assert.ThrowsAny<Exception>(() => files.Write("folder", "new"u8));
		Assert.ThrowsAny<Exception>(() => files.Write("camp/below", "new"u8));
		Assert.Equal("old"u8, files.Read("camp")!);
		// Just "camp" and "folder/file" remain, so the failed writes left no temporary file.
		Assert.Equal(2, Directory.GetFiles(data_.Path, "*", SearchOption.AllDirectories).Length);
	}

	[Fact]
	public void WhatAnotherProgramHoldsForAMomentIsWrittenAllTheSame()
	{
		DiskFiles files = Open();
		// A folder in the way can't be replaced either.
		string inTheWay = Directory.CreateDirectory(Path.Combine(data_.Path, "camp")).FullName;
		using Timer release = new(_ => Directory.Delete(inTheWay), null, 100, Timeout.Infinite);
		// Succeeds only if the write keeps trying until the timer has removed the folder after 100
		// ms.
		files.Write("camp", "new"u8);
		Assert.Equal("new"u8, files.Read("camp")!);
	}

	[Fact]
	public void WhatAnotherProgramHoldsForAMomentIsReadAllTheSame()
	{
		DiskFiles files = Open();
		files.Write("camp", "new"u8);
		using FileStream scanner = new(Path.Combine(data_.Path, "camp"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
		// Nothing lets go of the file yet, so reading has to give up in the end. With the timer
		// below, the same call must last long enough to succeed.
		Assert.Throws<IOException>(() => files.Read("camp"));
		using Timer release = new(_ => scanner.Dispose(), null, 100, Timeout.Infinite);
		Assert.Equal("new"u8, files.Read("camp")!);
	}

	[Fact]
	public void ADiskThatRefusesIsBelieved()
	{
		// The handle belongs to no file opened here, and ownsHandle is false so that disposal
		// won't try to close it.
		Assert.Throws<IOException>(() => Disk.Flush(new SafeFileHandle(12345, ownsHandle: false)));
		// This one never flushes anything, and says so.
		if (File.Exists("/dev/null"))
			Disk.Flush(File.OpenHandle("/dev/null"));
	}

	[Fact]
	public void OnlyARunningGameHasTheFolder()
	{
		string mark = data_.Put("in-use", "");
		using (FolderClaim first = new(data_.Path))
		{
			// A mark that merely exists doesn't refuse anybody. It takes a living claim, like the
			// first one for the second.
			Assert.False(first.Refused, "The game before has only left its mark");
			using FolderClaim second = new(data_.Path);
			Assert.True(second.Refused);
		}
		// Binding creates the socket's own entry at this path and would fail if the mark were
		// still there.
		File.Delete(mark);
		// Like a folder that can only be read: the mark is there, and nobody can open it.
		using Socket unreadable = new(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
		unreadable.Bind(new UnixDomainSocketEndPoint(mark));
		using FolderClaim third = new(data_.Path);
		Assert.False(third.Refused);
	}
}
