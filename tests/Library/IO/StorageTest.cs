/*
 * Writes, reads and deletes files through Storage and checks what the media have in common and
 * where packaged content differs. Storage works on the files of the test machine, which a test can
 * fill, list or make fail. Paths also depend on the static Config, so a change of ROOT_FOLDER
 * takes effect on the next call.
 */
using System;
using System.IO;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

public sealed class StorageTest : ApplicationTest
{
	[Theory]
	[InlineData(Storage.MEDIA_DATAFOLDER)]
	[InlineData(Storage.MEDIA_RECORDSTORE)]
	[InlineData(Storage.MEDIA_HEAP)]
	public void FilesAreKeptByName(int media)
	{
		Storage storage = Storage.Open(media);
		// The two names stand for one file, kept as b.png, so the second write replaces the first
		// and b.gif reads 3.
		storage.Write("b.gif", [1, 2]);
		storage.Write("b.png", [3]);
		storage.Write("sub/a", null);
		Assert.Equal([3], storage.Read("b.gif"));
		// Writing null makes an empty file of size 0, while a missing file has size -1.
		Assert.Equal((1, 0, -1), (storage.GetSize("b.gif"), storage.GetSize("sub/a"), storage.GetSize("a")));
		Assert.Equal(["b.png", "sub/a"], storage.GetFiles());

		storage.Delete("b.gif");
		// Deleting a missing file is no error, and sub/a isn't taken for it.
		storage.Delete("a");
		Assert.False(storage.Exists("b.gif"));
		Assert.Null(storage.Read("b.gif"));
		storage.Delete("sub/a");
		Assert.Empty(storage.GetFiles());
	}

	[Fact]
	public void AFolderIsThereAsLongAsAFileLiesInIt()
	{
		Storage storage = Storage.Open(Storage.MEDIA_DATAFOLDER);
		storage.Write("dir/", null);
		Assert.False(storage.Exists("dir/"));
		storage.Write("dir/a", []);
		storage.Write("dir/sub/b", []);
		Assert.True(storage.Exists("dir/"));
		// Without the slash the name means a file, so the folder stays. With it, everything below
		// goes, dir/sub/b too.
		storage.Delete("dir");
		Assert.True(storage.Exists("dir/"));
		storage.Delete("dir/");
		Assert.Empty(storage.GetFiles());
	}

	[Fact]
	public void ApplicationsHaveFoldersOfTheirOwn()
	{
		Storage.Write(Storage.MEDIA_RECORDSTORE, "a", [1]);
		Config.ROOT_FOLDER = "Game2/";
		Assert.Null(Storage.Read(Storage.MEDIA_RECORDSTORE, "a"));
		Storage.Write(Storage.MEDIA_RECORDSTORE, "a", [2]);
		Config.ROOT_FOLDER = "";
		// The second argument reaches another application's folder while ROOT_FOLDER is empty.
		Assert.Equal([2], Storage.Open(Storage.MEDIA_RECORDSTORE, "Game2").Read("a"));
		Assert.Equal(["rs/Game2/a", "rs/a"], machine_.Files.List(""));
	}

	[Theory]
	[InlineData("../files/secret")]
	[InlineData("sub/../../secret")]
	[InlineData("C:/secret")]
	[InlineData("..\\secret")]
	public void ANameNeverLeadsOutOfItsMedium(string name)
	{
		// "sub/../../secret" goes one folder down and two up, so looking at the start of a name
		// isn't enough. Reading and deleting must refuse it like writing, and so must the folder
		// given to Open.
		Storage storage = Storage.Open(Storage.MEDIA_RECORDSTORE);
		Assert.Throws<ArgumentException>(() => storage.Write(name, [1]));
		Assert.Throws<ArgumentException>(() => storage.Read(name));
		Assert.Throws<ArgumentException>(() => storage.Delete(name));
		Assert.Throws<ArgumentException>(() => Storage.Open(Storage.MEDIA_RECORDSTORE, ".."));
	}

	[Fact]
	public void PackagedContentIsOnlyRead()
	{
		machine_.Files.Content["a.png"] = [1];
		Storage storage = Storage.Open(Storage.MEDIA_RESOURCE);
		// Writing and deleting do nothing here and throw nothing, so the old content is still
		// read, again with .gif standing for .png.
		storage.Write("a.png", [2]);
		storage.Delete("a.png");
		Assert.Equal([1], storage.Read("a.gif"));
		Assert.Equal((true, false), (storage.Exists("a.png"), storage.Exists("b.png")));
		// Null, not an empty list as with the other media: a caller must check before going
		// through it.
		Assert.Null(storage.GetFiles());
	}

	[Fact]
	public void ADeniedAccessTellsWhatToPermit()
	{
		machine_.Files.Writing = (_, _) => throw new UnauthorizedAccessException("denied");
		// The platform's exception is turned into one that names the permission, with the
		// platform's own text at the end of its message.
		NotPermitException error = Assert.Throws<NotPermitException>(() => Storage.Write(Storage.MEDIA_DATAFOLDER, "a", []));
		Assert.Equal(NotPermitException.PermissionType.Storage, error.Type);
		Assert.EndsWith("<br>denied", error.DisplayMessage);
	}

	[Fact]
	public void OnlyFourMediaCanBeOpened()
	{
		// An unknown number gives null, but a known medium that is switched off throws, so callers
		// have to expect both.
		Assert.Null(Storage.Open(0));
		Assert.Null(Storage.Open(5));
		Config.USE_HEAP_STORAGE = false;
		Assert.Throws<IOException>(() => Storage.Open(Storage.MEDIA_HEAP));
	}

	/// <summary>
	/// At most eight characters, then at most three after the dot. The extension may be missing,
	/// the name before it may not.
	/// </summary>
	[Theory]
	[InlineData("ABCDEFGH.TXT", true)]
	[InlineData("ABCDEFGH", true)]
	[InlineData("ABCDEFGHI", false)]
	[InlineData("A.TEXT", false)]
	[InlineData(".TXT", false)]
	public void OldNamesAreShort(string name, bool fits) => Assert.Equal(fits, Storage._filenameCheck(name));
}
