/*
 * Checks two things on the title form: what follows a change of language, and how the key display
 * follows the player between keyboard and touch.
 */
using System.Linq;
using Xunit;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.ui;

namespace Framework.Tests;

public sealed class TitleTest : ViewTest
{
	private ZvTitleFormEngine Engine => form_.GetEngine<ZvTitleFormEngine>();

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void AnotherLanguageEndsTheGameOrBeginsItAnew(bool reboot)
	{
		Show(style: FormStyles.Title);
		Engine.AllowReboot = reboot;
		// Without a reboot the player has to confirm a message before the game ends.
		if (!reboot)
			machine_.Dialogs.Answer("了解");
		Engine.OnLanguageChanged();
		machine_.Step(3);
		Assert.Equal(!reboot, IApplication.GetCurrentApp().IsTermination());
		// A reboot runs the form's init a second time instead of ending the program.
		Assert.Equal(reboot ? 2 : 1, form_.Calls.Count(call => call == "init"));
	}

	[Fact]
	public void WhoTakesToTheKeyboardSeesItsKeysUntilHeTouches()
	{
		Show(style: FormStyles.Title);
		// Goes to the keys, away and back, so each round starts from the opposite mode.
		foreach (bool keys in new[] { true, false, true })
		{
			Assert.Equal(!keys, Pad.IsKeyMode());
			if (keys)
				machine_.Input.Strike(Host.Key.A);
			else
				machine_.Input.Click(5, 5);
			machine_.Step(2);
			Assert.Equal(keys ? ZvGamePad.KeyModes.Keyboard : ZvGamePad.KeyModes.None, Pad.GetKeyMode());
		}
	}
}
