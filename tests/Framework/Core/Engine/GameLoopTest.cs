/*
 * Drives the main loop step by step on a machine without a screen and checks how forms follow each
 * other and how the game ends. Start puts a TestForm into the engine, machine_.Step runs frames,
 * and the form's Updating and Finishing hooks change forms or throw inside the loop. Answers to
 * dialogs are queued before the step that opens the dialog. An error is kept under a key in
 * PlayerPrefs, where the tests read the report.
 */
using System;
using Xunit;
using zorva.common.cfg;
using zorva.framework;
using zorva.framework.form;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests;

public class GameLoopTest : GameTest
{
	[Fact]
	public void AGameStartsGoesToAnotherFormAndEnds()
	{
		TestForm title = new(FormStyles.Title);
		TestForm boot = new(FormStyles.Boot) { Updating = () => forms_.ChangeCurrentForm(title, false) };
		Start(boot);
		machine_.Step(2);
		Assert.Equal(["init", "update", "finish"], boot.Calls);
		Assert.Equal((true, false), (boot.IsBootForm, title.IsBootForm));
		Assert.Same(title, forms_.GetTopForm());
		Assert.Equal(20, machine_.Window.FrameRate);
		// Otherwise boot would go on to the title again in its first update after the reboot and
		// wouldn't be on top.
		boot.Updating = null;
		ZorvaEngine.GetInstance().Reboot();
		machine_.Step();
		Assert.Equal(("finish", boot), (title.Calls[^1], forms_.GetTopForm()));
		// When the last form is gone, the application ends.
		boot.Pop();
		machine_.Step(5);
		Assert.Equal((0, true), (forms_.Count, IApplication.GetCurrentApp().IsTermination()));
	}

	[Theory]
	[InlineData("はい")]
	[InlineData("いいえ")]
	public void TheFirstErrorIsReportedAndEndsTheGame(string answer)
	{
		TestForm form = new();
		Start(form);
		Config.SUPPORT_SERVER = "https://support.invalid/";
		machine_.Step();
		// Notes added before the failure open the report, in the order in which they came.
		ZvMain.AddErrorInfo("one");
		ZvMain.AddErrorInfo("two");
		form.Updating = () => throw new InvalidOperationException("lost");
		WindowPictures.Show();
		machine_.Dialogs.Answer(answer);
		machine_.Step(5);
		if (answer == "はい")
		{
			// Yes leads to a screen that offers to send the report, and the game goes on until its
			// back label is pushed. No ends it without that screen.
			Assert.Contains("エラー情報を送信", machine_.DrawnText);
			ZvSoftLabel.MODORU.Push();
			machine_.Step(2);
		}
		Assert.True(IApplication.GetCurrentApp().IsTermination());
		Assert.Single(machine_.Dialogs.Shown);
		string report = PlayerPrefs.GetString("@ZVW_ERROR");
		Assert.StartsWith("one\ntwo\nSystem.InvalidOperationException: lost\n", report);
		Assert.EndsWith("\nForm Stack Trace:\nTestForm type=Unknown(-1),state=Unknown(-1)\n", report);
	}

	[Fact]
	public void AGameThatFailsOnAndOnEndsAfterOneReport()
	{
		// Finishing fails as well, so ending the game raises errors of its own. These mustn't open
		// a second dialog in the 40 steps.
		TestForm form = new() { Updating = () => throw new InvalidOperationException(), Finishing = () => throw new InvalidOperationException() };
		Start(form);
		machine_.Dialogs.Answer("了解");
		machine_.Step(40);
		Assert.Single(machine_.Dialogs.Shown);
		Assert.True(IApplication.GetCurrentApp().IsTermination());
	}

	[Fact]
	public void ADeniedPermissionEndsTheGameWithoutAReport()
	{
		Start(new TestForm { Updating = () => throw new NotPermitException(default, "", "Allow it.", null) });
		machine_.Dialogs.Answer("了解");
		machine_.Step(5);
		// The exception's message is shown under the fixed first line, and nothing is stored as an
		// error report.
		Assert.Equal("起動できません。\nAllow it.", machine_.Dialogs.Shown[0].Text);
		Assert.False(PlayerPrefs.HasKey("@ZVW_ERROR"));
		Assert.True(IApplication.GetCurrentApp().IsTermination());
	}
}
