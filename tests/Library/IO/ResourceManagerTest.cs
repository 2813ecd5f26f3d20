/*
 * Checks how ResourceManager turns the lists of a package into numbered pictures, sprites and
 * sounds. Most tests build a Package in memory and load it as an archive; others load it from a
 * folder, a packaged file or a record. The manager then holds the entries in its arrays, where an
 * entry without its file stays null or waits for another package. Pictures made by Package are as
 * wide as their names are long, so a width of 5 shows that a.png has really been read.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Host;
using Library.Tests.Media;
using Xunit;
using zorva.vessa.io;
using zorva.vessa.ui;

public sealed class ResourceManagerTest : MediaTest
{
	private readonly ResourceManager package_ = new();

	/// <summary>
	/// Options follow the name after commas, in any case of letters. Without @ the atlas is -1, and
	/// a bare @ means atlas 0. A size with an e in front doesn't set the standard size, and an
	/// unknown option is ignored.
	/// </summary>
	public static TheoryData<string, Func<Image, object>, object> Options => new()
	{
		{ "a.png", image => (image.renderQueue_, image.ImageAtlasId, image.GetName()), (0, -1, "a.png") },
		{ "A.PNG,BIN", image => (image.useBin_, image.GetImage() == null, image.GetName()), (true, true, "A.PNG") },
		{ "a.png,bin,q-3", image => image.renderQueue_, -3 },
		{ "a.png, q+12", image => image.renderQueue_, 12 },
		{ "a.png,bin,@", image => image.ImageAtlasId, 0 },
		{ "a.png,@2", image => (image.ImageAtlasId, image.GetImage() == null), (2, true) },
		{ "a.png,480x320", image => (image.standardWidth_, image.standardHeight_), (480, 320) },
		{ "a.png,e480x320", image => (image.standardWidth_, image.standardHeight_), (0, 0) },
		{ "a.png,bin,tri,565", image => (image.requestFilter_, image.requestFormat_), (Image.Filter.Trilinear, Image.Format.RGB565) },
		{ "a.png,what", image => image.Width, 5 },
	};

	/// <summary>
	/// A number before a tab fixes the place, and the other entries fill the free places from 0. In
	/// the first row c takes 5 and d takes 2. Where two lines claim number 1, the later wins.
	/// </summary>
	[Theory]
	[InlineData("a.png\r\nb.png\n5\tc.png\nd.png", "a b d - - c")]
	[InlineData("3\ta.png\tnote\nb.png", "b - - a")]
	[InlineData("1\ta.png\n1\tb.png\nc.png\n", "c b - -")]
	[InlineData("gone.png\n../b.png\na.png", "- - a")]
	public void EntriesHaveTheirNumbersOrTheNextFreeOne(string list, string expected)
	{
		package_.Load(new Package("a.png", "b.png", "c.png", "d.png") { { "img.inf", list } }.ToArchive(), 3);
		Assert.Equal(expected, string.Join(' ', package_.img.Select(image => image?.GetName()[..1] ?? "-")));
		// Progress reaches 100 even when entries stay empty.
		Assert.Equal(100, package_.GetProgLevel());
	}

	[Theory, MemberData(nameof(Options))]
	public void APictureHasTheOptionsOfItsEntry(string entry, Func<Image, object> value, object expected)
	{
		package_.Load(new Package("a.png") { { "img.inf", entry } }.ToArchive(), 3);
		Assert.Equal(expected, value(package_.img[0]));
	}

	[Fact]
	public void SpritesOfOneFileShareItsFrames()
	{
		package_.Load(new Package("a.seb", "b.seb") { { "seb.inf", "a.seb\na.seb,u,c8\nb.seb" } }.ToArchive(), 3);
		// Two entries name a.seb and share its frames, but only the one with the option u is
		// flipped. Such options must therefore stay out of the shared data.
		Assert.Same(package_.seb[0].Data, package_.seb[1].Data);
		Assert.Equal([false, true, false], package_.seb.Select(seb => seb.IsFlipHorizontal()));
		Assert.All(package_.seb, seb => Assert.Same(package_, seb.Resource));
	}

	[Theory]
	[InlineData("img.inf", "a.png,q+a")]
	[InlineData("img.inf", "x\ta.png")]
	[InlineData("seb.inf", "a.seb,c")]
	public void AWrongNumberEndsTheLoading(string list, string entry)
	{
		Assert.Throws<FormatException>(() => package_.Load(new Package("a.png", "a.seb") { { list, entry } }.ToArchive(), 3));
		// The same manager must be able to load again after a failed attempt.
		package_.Load(new Package("a.png") { { "img.inf", "a.png" } }.ToArchive(), 3);
		Assert.NotNull(package_.img[0]);
	}

	[Fact]
	public void OtherPackagesFillTheSharedEntriesLater()
	{
		ResourceManager package = new("img2", null, "");
		package.Load(new Package("a.png", "b.png")
		{
			{ "img2.inf", "a.png\n../com/b.png,q+1\n../c.png" }, { "seb.inf", "../com/a.seb" }, { "snd.inf", "a.ogg" },
		}.ToArchive(), 3);
		Image own = package.img[0];
		// Entries that point to another folder keep their numbers and stay null until a later
		// package brings the file.
		Assert.Equal([own, null, null], package.img);
		Assert.Equal([null], package.seb);
		Assert.Empty(package.sound);

		package.Load(new Package("a.png", "b.png", "a.seb").ToArchive(), 3);
		package.Load(new Package() { { "b.opt", "" } }.ToArchive(), 3);
		// The later packages have no list, so they only fill waiting entries. The picture b.png
		// arrives with the q+1 noted earlier, the other a.png doesn't replace the package's own,
		// and c.png never comes.
		Assert.Equal((own, 1, null), (package.img[0], package.img[1].renderQueue_, package.img[2]));
		Assert.NotNull(package.seb[0]);
		Assert.Single(ResourceManager.All, package);
		package.Dispose();
		Assert.DoesNotContain(package, ResourceManager.All);
		Assert.True(own.IsDisposed);
	}

	[Fact]
	public void AFolderIsAPackageToo()
	{
		new Package("a.png", "bgm.ogg") { { "img.inf", "a.png\na.gif,res" }, { "snd.inf", "Bgm.MLD\nse.wav\ngone.ogg" } }
			.PutInto(machine_.Files, "sound");
		package_.Load("sound.dat", 3);
		Assert.Equal("sound", package_.GetFolderName());
		package_.img[1].Use();
		Assert.Equal([5, 5], package_.img.Select(image => image.Width));
		// The name Bgm.MLD leads to bgm.ogg. The entry se.wav gives no sound at all, but gone.ogg
		// gives one in the state NO_DATA.
		Assert.Equal([SoundBase.PAUSED, null, SoundBase.NO_DATA], package_.sound.Select(sound => sound?.GetState()));
		Assert.Equal("bgm.ogg", package_.sound[0].GetName());
	}

	[Fact]
	public void ThePlayerHearsWhichPackageIsDamaged()
	{
		byte[] archive = new Package("a.png") { { "img.inf", "a.png" } }.ToArchive();
		// Half an archive can't be read, and the message for the player has to name the package.
		machine_.Files.Content["trees.dat"] = archive[..(archive.Length / 2)];
		Assert.Contains("trees", Assert.Throws<PackageException>(() => package_.Load("trees")).DisplayMessage);
	}

	[Fact]
	public void PicturesOfARecordAreReadWhenTheyAreDrawn()
	{
		RecordStore.WriteRecord(2, 7, new Package("a.png", "b.png") { { "img.inf", "a.png\nb.png,bin" } }.ToArchive());
		package_.Load(2, 7, 3);
		// A picture that hasn't been read yet reports a width of 240.
		Assert.All(package_.img, image => Assert.Equal(240, image.Width));
		package_.LoadJarImages();
		ResourceManager.CloseJarCache();
		// Emptying the record proves that UseAllImages needs only what LoadJarImages has already
		// fetched.
		RecordStore.WriteRecord(2, 7, []);
		package_.UseAllImages();
		Assert.All(package_.img, image => Assert.Equal(5, image.Width));
		package_.DisposeJarImages();
		Assert.All(package_.img, image => Assert.Null(image.GetImage()));
	}

	[Fact]
	public void TheGameGoesOnWhileAnotherThreadLoads()
	{
		const int ENTRIES = 100;
		int time = ResourceManager.YieldTime;
		// With no time between yields the loader has to give way at each entry. The value is
		// static and is put back before the assertions, which could otherwise skip that.
		ResourceManager.YieldTime = 0;
		Start();
		byte[] archive = new Package("a.png") { { "img.inf", string.Join('\n', Enumerable.Repeat("a.png", ENTRIES)) } }.ToArchive();
		int tasks = 0;
		// The loader passes work to this thread, so the loop must keep serving it until loading
		// ends. The sum shows at least one task per entry.
		for (Task loading = OnThread(() => package_.Load(archive, 3)); !loading.IsCompleted;)
			tasks += app_.ExecuteUIMethods();
		ResourceManager.YieldTime = time;
		Assert.DoesNotContain(null, package_.img);
		Assert.True(tasks >= ENTRIES);
	}

	[Fact]
	public void ACustomImageTakesThePlaceOfAnotherUntilItIsDisposed()
	{
		package_.Load(new Package("a.png") { { "img.inf", "a.png" } }.ToArchive(), 3);
		Image custom = new(new Picture(1, 1));
		package_.CustomImages[0] = custom;
		Assert.Same(custom, package_.GetImage(0));
		custom.Dispose();
		// Disposing the custom image is enough for the package's own to return. Its place in
		// CustomImages needn't be cleared.
		Assert.Same(package_.img[0], package_.GetImage(0));
	}
}
