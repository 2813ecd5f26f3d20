/*
 * Checks the hints that show a controller button once: drawing one from the form lists it, and
 * later steps keep its state as a text line in the preferences.
 */
using Xunit;
using zorva.common.cfg;
using zorva.framework.view;

namespace Framework.Tests;

public class ControllerHintTest : ViewTest
{
	private const string SETTING = "@ONCE_BUTTONS";

	[Fact]
	public void AButtonIsShownUntilThePlayerHasSeenIt()
	{
		machine_.Preferences.Set(SETTING, "0,TitleForm_1_2,1\nnonsense\n9,GameForm_3_0,0");
		ZvGameView.ResetOnceButtons();
		Assert.False(machine_.Preferences.Has(SETTING));
		Show(g => ZvGameView.ShowOnceJoystickButton(g, ZvGameView.JoystickButtons.ZL, 10, 10, 100));
		Assert.Empty(ZvGameView.GetOnceButtons());

		// Without joystick mode the drawn hint left the list empty; from here on the same drawing
		// stores one.
		Config.VESSA_EDITOR = true;
		machine_.Preferences.Set("JOYSTICK_EMULATION", "joystick");
		Assert.Equal(ZvGamePad.KeyModes.Joystick, Pad.GetKeyMode());
		machine_.Step(5);
		Assert.Equal("8,ValueForm_-1_-1,1", machine_.Preferences.GetText(SETTING));
		// Once the hint is no longer drawn, its last field falls from 1 to 0.
		form_.Drawing = null;
		machine_.Step();
		Assert.Equal("8,ValueForm_-1_-1,0", machine_.Preferences.GetText(SETTING));
	}

	[Theory]
	[InlineData("0,TitleForm_1_2,1", true)]
	[InlineData("9,GameForm_3_0,0", false)]
	public void AHintIsKeptAsALine(string line, bool visible)
	{
		ZvGameView.OnceButton hint = ZvGameView.OnceButton.Unpack(line);
		Assert.Equal((line, visible), (hint.Pack(), hint.Visible));
	}
}
