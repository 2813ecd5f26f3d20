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
		if (!reboot)
			machine_.Dialogs.Answer("了解");
		Engine.OnLanguageChanged();
		machine_.Step(3);
		Assert.Equal(!reboot, IApplication.GetCurrentApp().IsTermination());
		Assert.Equal(reboot ? 2 : 1, form_.Calls.Count(call => call == "init"));
	}

	[Fact]
	public void WhoPlaysWithTheKeyboardSeesItsKeys()
	{
		Show(style: FormStyles.Title);
		machine_.Input.Press(Host.Key.A);
		machine_.Step();
		machine_.Input.Release(Host.Key.A);
		Assert.Equal(ZvGamePad.KeyModes.None, Pad.defaultKeyMode_);
		forms_.ChangeCurrentForm(new TestForm(), false);
		machine_.Step(2);
		Assert.Equal(ZvGamePad.KeyModes.Keyboard, Pad.defaultKeyMode_);
	}
}
