/*
 * Checks the loader that fills fields of an object with resources or runs named tasks. A field is
 * given as a lambda whose expression names it, along with its owner; StartLoading then works
 * through the waiting tasks and returns true when done. The application, its files and its frames
 * come from ApplicationTest.
 */
using System;
using Xunit;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Library.Tests.Util;

public sealed class ResourceLoaderTest : ApplicationTest
{
	private readonly ResourceLoader loader_ = new();

	public ResourceManager? Property { get; set; }
	public ResourceManager? image;
	public ResourceManager? sprites;

	[Fact]
	public void FieldsAreFilledOnceFromFoldersAndArchives()
	{
		new Package("a.png") { { "img.inf", "a.png" } }.PutInto(machine_.Files, "folder");
		machine_.Files.Content["archive.dat"] = new Package("a.seb") { { "seb.inf", "a.seb" } }.ToArchive();
		RecordStore.SetResourceFiles(["none", "archive"]);
		ResourceManager resource = new();
		// No such folder exists, so the next task for the same field gets to fill it.
		loader_.Add(() => image, "gone", this);
		loader_.Add(() => image, "folder", this);
		// The number 1 picks "archive" from the list set above, and the given manager is filled
		// and stored in the field.
		loader_.Add(() => sprites, 1, this, resource);
		try
		{
			Start();
			RunFramesUntil(loader_.StartLoading);
			// The field is already filled, so this task leaves it as it is.
			loader_.Add(() => sprites, 0, this, null);
			loader_.StartLoading();
		}
		finally
		{
			RecordStore.SetResourceFiles(null);
		}
		Assert.Equal((5, resource, 100), (image!.img[0].Width, sprites, loader_.Progress));
		Assert.Equal(3, resource.seb[0].Length);
	}

	[Fact]
	public void AFailureComesAfterTheOtherTasks()
	{
		string called = "";
		bool broken = true;
		loader_.Add(name => throw new NotSupportedException(), "a");
		loader_.Add(name => called += name, "b");
		loader_.Add(name => called += name, "c");
		// The same name replaces the first task, whose NotSupportedException therefore never
		// appears; three tasks remain.
		loader_.Add(
			name =>
			{
				if (broken)
					throw new InvalidOperationException(name);
			},
			"a");
		Assert.Equal("a", Assert.Throws<InvalidOperationException>(loader_.StartLoading).Message);
		// b and c still ran after the failure, which makes 2 of 3 or 66 percent. The second start
		// repeats only the failed task, so the text stays "bc".
		Assert.Equal(66, loader_.Progress);
		broken = false;
		loader_.StartLoading();
		Assert.Equal(("bc", 100), (called, loader_.Progress));
	}

	[Fact]
	public void OnlyAFieldOfAnObjectCanBeFilled()
	{
		ResourceLoaderTest owner = this;
		Assert.Equal("見つかりません", Assert.ThrowsAny<Exception>(() => loader_.GetField(this, () => Property)).Message);
		Assert.StartsWith("this を", Assert.ThrowsAny<Exception>(() => loader_.GetField(null, () => image)).Message);
		// The message names the variable used in the lambda, even though it holds the same object
		// as this.
		Assert.StartsWith("owner を", Assert.ThrowsAny<Exception>(() => loader_.GetField(null, () => owner.image)).Message);
	}
}
