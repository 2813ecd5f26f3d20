using System;
using Xunit;
using zorva.vessa.native;
using zorva.vessa.ui;

namespace Library.Tests.Platform;

/// <summary>What a desktop does of what a phone's plug-in would do.</summary>
public sealed class DeviceTest : ApplicationTest
{
	[Fact]
	public void AWindowMayChangeItsSizeAtAnyTime()
	{
		machine_.Window.Resize(1280, 720);
		Assert.Equal(300, ZorvaPlugin.GetScaleRatio(240, 240));
		machine_.Window.Resize(1920, 1080);
		Assert.Equal((1920, 450), (ZorvaPlugin.GetAppWidth(), ZorvaPlugin.GetScaleRatio(240, 240)));
	}

	/// <summary>It is 00:00:01 on the 2nd of January 1970 in Tokyo.</summary>
	[Theory]
	[InlineData("png", "sd/19700102-000001.png")]
	[InlineData("a.png", "sd/a.png")]
	[InlineData("{date}_1{date}.png", "sd/19700102-000001_119700102-000001.png")]
	public void APictureIsNamedByItsTime(string name, string expected)
	{
		machine_.Clock.UtcMillis = 15 * 3_600_000 + 1000;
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

	[Theory]
	[InlineData("from", "to", "from/a=1 from/b/c=2 to/a=1 to/b/c=2")]
	[InlineData("nothing", "to", "from/a=1 from/b/c=2 to/a=0 to/old=0")]
	[InlineData("from", "from", null)]
	[InlineData("from", "from/b", null)]
	[InlineData("to/old/..", "to", null)]
	public void ACopiedFolderHoldsTheSame(string source, string target, string? expected)
	{
		machine_.Files.Write("from/a", [1]);
		machine_.Files.Write("from/b/c", [2]);
		machine_.Files.Write("to/a", [0]);
		machine_.Files.Write("to/old", [0]);
		if (expected == null)
		{
			Assert.ThrowsAny<ArgumentException>(() => ZorvaPlugin.CopyDirectory(source, target));
			expected = "from/a=1 from/b/c=2 to/a=0 to/old=0";
		}
		else
			ZorvaPlugin.CopyDirectory(source, target);
		Assert.Equal(expected, string.Join(' ', System.Linq.Enumerable.Select(machine_.Files.List(""), name => $"{name}={machine_.Files.Read(name)![0]}")));
	}

	[Fact]
	public void PagesOpenInTheBrowserOverSafeConnections()
	{
		WebBox box = new(null, WebBoxFlags.Embedded);
		string? loaded = null;
		string? failed = null;
		box.OnLoadSuccess = url => loaded = url;
		box.OnLoadFailure = url => failed = url;
		box.LoadUrl("http://example.com/?next=http://b");
		Assert.Equal(("https://example.com/?next=https://b", WebBox.LoadingStates.Success), (loaded, box.LoadingState));
		Assert.StartsWith("https://example.com/", Assert.Single(machine_.Surroundings.Opened));

		box.LoadUrl("file:///bin/sh");
		Assert.Equal(("file:///bin/sh", WebBox.LoadingStates.Failure), (failed, box.LoadingState));
		Assert.Single(machine_.Surroundings.Opened);
	}
}
