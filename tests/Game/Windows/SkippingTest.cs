/*
 * With Config.DEBUG set, a talk of two messages has to be gone within 20 frames while D6 is held
 * down, which leaves the player's own screen on top.
 */
using form;
using Game.Tests.Screens;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.framework.form;

namespace Game.Tests.Windows;

/// <summary>A developer has heard it all before.</summary>
public sealed class SkippingTest
{
	private readonly Player player_ = new(static hub => hub.frmGame_);

	public SkippingTest() => Config.DEBUG = true;

	[Fact]
	public void AKeyThatIsHeldGetsHimThroughTalks()
	{
		player_.Screen.Push(SubForm.MakeTalkForm(0, ["草原がひろがっています。", "ここにテントをはりましょう。"], null));
		player_.Wait(4);
		RunningGame.Instance.Machine.Input.Press(Key.D6);
		player_.Wait(20);
		Assert.Equal(player_.Screen, FormManager.GetInstance().GetTopForm());
	}
}
