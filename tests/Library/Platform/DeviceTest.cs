/*
 * Checks the desktop's answers to calls meant for a phone: window size and scale, text and
 * language panels, and the pages opened in place of other applications. The tests drive a headless
 * machine, whose window, dialogs and opened addresses they set or read. Panels are started by one
 * call and answered by a later one.
 */
using Host.Headless;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Library.Tests.Platform;

/// <summary>What a desktop does of what a phone's plug-in would do.</summary>
public sealed class DeviceTest : ApplicationTest
{
	[Fact]
	public void AWindowMayChangeItsSizeAtAnyTime()
	{
		machine_.Window.Resize(1280, 720);
		// The ratio is in percent and follows the tighter side: 720 / 240 gives 300, and 1080 /
		// 240 gives 450.
		Assert.Equal(300, ZorvaPlugin.GetScaleRatio(240, 240));
		machine_.Window.Resize(1920, 1080);
		Assert.Equal((1920, 450), (ZorvaPlugin.GetAppWidth(), ZorvaPlugin.GetScaleRatio(240, 240)));
	}

	/// <summary>
	/// With the limit, the shape stays between 4:3 and 5:2: a width of 3000 is cut to 2.5 * 1000,
	/// and a height of 1000 to 1000 * 3 / 4.
	/// </summary>
	[Theory]
	[InlineData(3000, 1000, true, 2500, 1000)]
	[InlineData(3000, 1000, false, 3000, 1000)]
	[InlineData(1280, 720, true, 1280, 720)]
	[InlineData(1000, 1000, true, 1000, 750)]
	public void AStoresBuildKeepsItsShapeWithinLimits(int width, int height, bool limit, int usedWidth, int usedHeight)
	{
		machine_.Window.Resize(width, height);
		IApplication.SetScreenLimit(limit);
		Size used = ZorvaPlugin.GetSteamScreenSize();
		// Switched off before the comparison, so that a failure doesn't leave the limit on for
		// other tests.
		IApplication.SetScreenLimit(false);
		Assert.Equal(new Size(usedWidth, usedHeight), used);
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void OnlyAGameThatAlwaysFillsTheScreenStartsSo(bool always)
	{
		Config.FULLSCREEN = always;
		// The window is full beforehand, so the start has to change it where the setting is off.
		machine_.Window.Fullscreen = true;
		Start();
		Assert.Equal(always, Canvas.GetInstance().IsFullscreen());
	}

	[Theory]
	[InlineData("new", "new", "new")]
	[InlineData(null, null, "old")]
	public void ATextBoxOpensWhenItsAnswerIsFetched(string? typed, string? kept, string text)
	{
		Start();
		ZorvaPlugin.StartFepPanel("Name", "old", 0, "Keep", "Drop", 8);
		// The panel counts as finished at once although no box has been shown; asking for the
		// result opens it. The typed text is therefore queued first.
		Assert.True(ZorvaPlugin.IsFepPanelFinish());
		Assert.Empty(machine_.Dialogs.Shown);
		machine_.Dialogs.Enter(typed);
		string[] answer = [];
		RunFramesUntil(() => answer = ZorvaPlugin.GetFepPanelResult());
		// A dismissed box gives null first and the old text second.
		Assert.Equal((kept, text), (answer[0], answer[1]));
		HeadlessDialogs.Box box = Assert.Single(machine_.Dialogs.Shown);
		Assert.Equal(("Name", "old", "Keep Drop"), (box.Title, box.Text, string.Join(' ', box.Buttons)));
	}

	[Fact]
	public void TheChosenLanguageIsToldOnce()
	{
		Start();
		ZorvaPlugin.StartLanguagePanel(["a", "b"], 0, null, 0);
		FormManagerBase forms = FormManagerBase.GetInstance();
		// Writing into the results of the topmost form stands for the player's choice.
		Assert.IsType<LanguageSelectForm>(forms.GetForm(forms.Count - 1)).GetResults()[0] = "1";
		Assert.Equal("1", ZorvaPlugin.GetLanguagePanelResult()[0]);
		Assert.Equal(new string[2], ZorvaPlugin.GetLanguagePanelResult());
	}

	[Theory]
	[InlineData("portal.example", 1)]
	[InlineData("", 0)]
	public void InPlaceOfTheClubItsPageOpensIfItHasOne(string host, int opened)
	{
		// Both calls together may open one page, and none without a host.
		Config.PORTAL_HOST = Config.STORE_HOST = host;
		ZorvaPlugin.LaunchZivu("", 0, 0);
		Assert.False(ZorvaPlugin.LaunchApplication("example.other", "", true));
		Assert.Equal(opened, machine_.Surroundings.Opened.Count);
		Assert.All(machine_.Surroundings.Opened, url => Assert.Contains("/zorvacircle/", url));
	}
}
