/*
 * Checks how the keys for back and menu find their way to a soft key or to the forms. If a soft
 * key's label says so, that key and Keys.Back are pulsed and the forms hear nothing; otherwise the
 * top form gets the back key. TestForm counts those calls in BackKeys.
 */
using Host;
using Xunit;
using zorva.vessa.ui;

public sealed class SoftLabelTest : CanvasTest
{
	[Theory]
	[InlineData("メニュー", "戻る", null, Key.Backspace, Keys.Soft2)]
	[InlineData("メニュー", "戻る", null, Key.Escape, Keys.Soft2)]
	[InlineData("メニュー", "戻る", null, Key.M, Keys.Soft1)]
	[InlineData("決定", "BACK", null, Key.Escape, Keys.Soft2)]
	[InlineData("中止", "戻る", null, Key.Escape, Keys.Soft2)]
	[InlineData("決定", "", "Cancel", Key.Escape, Keys.Soft3)]
	public void BackAndMenuKeysPressTheSoftKeyThatSaysSo(string left, string right, string? third, Key code, Keys key)
	{
		canvas_.SetSoftLabel(left, right, third, null);
		// New labels wait until UpdateSoftLabel takes them over.
		Assert.Equal("", canvas_.GetSoftLabelL());
		canvas_.UpdateSoftLabel();
		Assert.Equal((left, right), (canvas_.GetSoftLabelL(), canvas_.GetSoftLabelR()));

		machine_.Input.Strike(code);
		machine_.Step();
		Assert.True(canvas_.CheckKeyPulse(key));
		Assert.True(canvas_.CheckKeyPulse(Keys.Back));
		Assert.Equal(0, form_.BackKeys);
	}

	/// <param name="taken">Does the form take the key?</param>
	/// <param name="asks">Is the player asked whether to quit?</param>
	[Theory]
	[InlineData(Key.Escape, false, true)]
	[InlineData(Key.Escape, true, false)]
	[InlineData(Key.Backspace, false, false)]
	[InlineData(Key.M, false, false)]
	public void WithoutSuchASoftKeyTheFormsGetTheBackKey(Key code, bool taken, bool asks)
	{
		form_.TakesBackKey = taken;
		machine_.Input.Strike(code);
		machine_.Step(3);
		Assert.Equal(1, form_.BackKeys);
		Assert.Equal(asks, app_.GetFormManager().CheckShowTerminationDialog());
	}

	[Fact]
	public void WhileKeysAreIgnoredTheFormsDontGetTheBackKey()
	{
		canvas_.SetInputGuard(5000);
		machine_.Input.Strike(Key.Escape);
		machine_.Step();
		Assert.Equal(0, form_.BackKeys);
	}

	[Fact]
	public void AScreenCanAddItsOwnWordForBack()
	{
		// Case doesn't matter: "LEAVE" matches the label "Leave". The same word in another case
		// isn't kept twice, so removing it once is enough to get -1 again.
		canvas_.SetSoftLabel(Canvas.SOFT_KEY_1, "Leave");
		Assert.Equal(-1, canvas_.GetShowBackSoftKey());
		canvas_.RegistBackSoftLabel("LEAVE");
		Assert.Equal(Canvas.KEY_SOFT1, canvas_.GetShowBackSoftKey());
		canvas_.RegistBackSoftLabel("leave");
		canvas_.UnregistBackSoftLabel("leave");
		Assert.Equal(-1, canvas_.GetShowBackSoftKey());
	}
}
