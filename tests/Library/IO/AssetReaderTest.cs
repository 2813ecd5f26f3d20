/*
 * Checks which paths AssetReader tries for a packaged file, in which order, and which files it
 * deciphers on reading. Files are put straight into the test machine's Content and then read back
 * through AssetReader. The screen density, the security switch and the key are static, so Dispose
 * resets them to keep one test from changing the next.
 */
using Xunit;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

public sealed class AssetReaderTest : ApplicationTest
{
	private readonly float density_ = DisplayMetrics.Density;

	public override void Dispose()
	{
		DisplayMetrics.Density = density_;
		AssetReader.SetSecurity(false);
		Encrypter.SetEncryptionKey([0]);
		base.Dispose();
	}

	[Fact]
	public void VariantsForTheScreenAndTheLanguageComeFirst()
	{
		DisplayMetrics.Density = 1.5f;
		// A density of 1.5 puts hdpi first and the bare folder last, and within each folder the
		// language's variant precedes the plain one. The request for a.gif is turned into one for
		// a.png.
		Assert.Equal(
			[
				"img/drawable-hdpi/Japanese.lproj/a.png", "img/drawable-hdpi/a.png",
				"img/drawable-xhdpi/Japanese.lproj/a.png", "img/drawable-xhdpi/a.png",
				"img/drawable-mdpi/Japanese.lproj/a.png", "img/drawable-mdpi/a.png",
				"img/drawable-ldpi/Japanese.lproj/a.png", "img/drawable-ldpi/a.png",
				"img/Japanese.lproj/a.png", "img/a.png",
			],
			AssetReader.GetAccessFilesList("img/a.gif"));
	}

	[Theory]
	[InlineData(0.75f, "drawable-ldpi")]
	[InlineData(1, "drawable-mdpi")]
	[InlineData(1.15f, "drawable-hdpi")]
	[InlineData(2, "drawable-xhdpi")]
	public void AScreenHasOneOfFourDensities(float density, string folder)
	{
		DisplayMetrics.Density = density;
		Assert.StartsWith(folder + "/", AssetReader.GetAccessFilesList("a")[0]);
	}

	[Fact]
	public void TheBestVariantIsRead()
	{
		machine_.Files.Content["img/a.png"] = [1];
		Assert.Equal([1], AssetReader.GetData("img/a.gif"));
		machine_.Files.Content["img/drawable-ldpi/a.png"] = [2];
		machine_.Files.Content["img/drawable-ldpi/b.png"] = [3];
		Assert.Equal([2], AssetReader.GetData("img/a.png"));
		// The file b.png exists only as a variant. GetData finds it, but Exist and GetInputStream
		// don't.
		Assert.Equal([3], AssetReader.GetData("img/b.png"));
		Assert.False(AssetReader.Exist("img/b.png"));
		Assert.Null(AssetReader.GetInputStream("img/b.png"));
		Assert.Null(AssetReader.GetData("img/c.png"));
		machine_.Files.Content["lib/com/img/a.png"] = [4];
		Assert.Equal([4], AssetReader.GetCustomResource("lib\\com", "img/a.png"));
	}

	[Theory]
	[InlineData("xls.dat", true)]
	[InlineData("xls.bytes", true)]
	[InlineData("save/0001.dat", false)]
	[InlineData("config.txt", false)]
	[InlineData("save.bytes", false)]
	public void ArchivesAtTheRootAreDeciphered(string file, bool enciphered)
	{
		Config.DEBUG = true;
		Encrypter.SetEncryptionKey([1, 2]);
		AssetReader.SetSecurity(true);
		machine_.Files.Content[file] = [0, 0, 0];
		// Zeros come out as the repeated key, 1 2 1. The stored bytes must stay as they were, or a
		// second read would decipher them twice.
		Assert.Equal(enciphered ? [1, 2, 1] : [0, 0, 0], AssetReader.GetData(file));
		Assert.Equal([0, 0, 0], machine_.Files.Content[file]);
	}
}
