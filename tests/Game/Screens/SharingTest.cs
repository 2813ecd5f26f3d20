/*
 * Shares a screenshot and checks that the file has the window's size, that the callback has run
 * and that the game is no longer paused.
 */
using System;
using Host;
using Xunit;
using zorva.framework.form;
using zorva.vessa.util;

namespace Game.Tests.Screens;

/// <summary>What the framework offers to other games works on the screens of this one, too.</summary>
public sealed class SharingTest
{
	private readonly RunningGame game_ = RunningGame.Instance;

	[Fact]
	public void AGameSharesAPictureOfItsWholeScreenAndGoesOn()
	{
		// A counter, unlike a flag, also shows a callback that runs twice.
		int told = 0;
		SNSShareUtil.ShareScreenshot2("キャンプ場", null, () => told++);
		Assert.True(FormManager.GetInstance().IsCapturing());
		// The call only begins the capture, so the file is looked for after these frames.
		game_.Machine.Step(100);

		string file = Assert.Single(
			game_.Machine.Files.List("sd/"), static name => name.EndsWith("_share_screenshot.png", StringComparison.Ordinal));
		Picture picture = game_.Machine.Pictures.Decode(game_.Machine.Files.Read(file)!)!;
		Assert.Equal((game_.Machine.Window.Width, game_.Machine.Window.Height), (picture.Width, picture.Height));
		Assert.Equal((1, false, false), (told, FormManager.GetInstance().IsCapturing(), FormManager.GetInstance().IsPause()));
	}
}
