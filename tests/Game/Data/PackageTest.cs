/*
 * Checks how the `Event` and `Chip` packages are loaded, disposed of and opened, with the one
 * shared `RunningGame` beneath them. What they load is static and outlives a test. So a test that
 * disposes of a package or swaps its pictures calls `Load(null, null)` before it ends.
 */
using R;
using Xunit;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Game.Tests.Data;

public sealed class PackageTest
{
	private readonly RunningGame game_ = RunningGame.Instance;

	[Fact]
	public void LoadingAnewReleasesWhatWasThere()
	{
		ResourceManager before = Event.Resource;
		Image picture = Event.img[0];
		Event.Load(null, null);
		Assert.True(picture.IsDisposed);
		Assert.DoesNotContain(before, ResourceManager.All);
		Assert.Same(data.Resource.@event, Event.Bg.Resource);
	}

	[Fact]
	public void AListOfPicturesCanBeChosen()
	{
		Chip.Load("img3", null);
		int winter = Chip.Base.GetPixel(0, 0, 24, 12);
		Chip.Load(null, null);
		Assert.NotEqual(winter, Chip.Base.GetPixel(0, 0, 24, 12));
		// The next game loads those of its season.
		data.Resource.loadedChipResourceSeason_ = -1;
	}

	[Fact]
	public void APackageCanBeOpenedWithoutLoadingIt()
	{
		Event.Dispose();
		// Disposing of a package that is already gone must not throw.
		Event.Dispose();
		using JarInflater archive = Event.Open();
		using JarInflater folder = Chip.Open();
		Assert.True(archive.Exist("seb.inf") && folder.Exist("img2.inf"));
		Assert.Null(Event.Resource);
		Event.Load(null, null);
	}

	[Fact]
	public void AMissingPackageIsAnErrorAndLeavesNothing()
	{
		Assert.True(game_.Machine.Files.Content.Remove("event.dat", out byte[]? file));
		try
		{
			Assert.Contains("event", Assert.Throws<PackageException>(() => Event.Load(null, null)).DisplayMessage);
			Assert.Empty(Event.seb);
		}
		finally
		{
			// The file has to be back before the reload, or `Load` would throw again here and hide
			// the failure of the test.
			game_.Machine.Files.Content["event.dat"] = file;
			Event.Load(null, null);
		}
	}
}
