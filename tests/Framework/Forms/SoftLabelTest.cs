/*
 * Checks the soft labels, whose words are each registered once under a number and can be pressed
 * by label, by soft key or by an extra key.
 */
using Host;
using Xunit;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Framework.Tests;

public class SoftLabelTest : GameTest
{
	[Fact]
	public void WordsAreNumberedOnce()
	{
		Assert.Equal((-1, 0, 16, 19, 32), (
			ZvSoftLabel.EMPTY.Id, ZvSoftLabel.NONE.Id, ZvSoftLabel.RENAME.Id, ZvSoftLabel.ABORT.Id, ZvSoftLabel.HELP.Id));
		Assert.Same(ZvSoftLabel.KAIMEI, ZvSoftLabel.Regist("改名"));
		// A missing word gives EMPTY, a known one its existing button, and a new one the next free
		// number.
		Assert.Same(ZvSoftLabel.EMPTY, ZvSoftLabel.Regist(null));
		SoftButton own = ZvSoftLabel.Regist("新しい");
		Assert.Equal(own.Id + 1, ZvSoftLabel.Regist("もっと新しい").Id);
		Assert.Same(own, ZvSoftLabel.Get(own));
	}

	[Fact]
	public void AWordIsPressedWhereverItStands()
	{
		bool[] pressed = new bool[3];
		TestForm form = new();
		form.Updating = () => pressed =
			[ZvSoftLabel.KETTEI, ZvSoftLabel.MENU.IsPush(), ZvSoftLabel.IsPushSoftLabel(ZvSoftLabel.SAVE, Canvas.KEY_5)];
		Start(form);
		machine_.Step();
		ZvSoftLabel.SetSoftLabel(ZvSoftLabel.MENU, ZvSoftLabel.KETTEI, ZvSoftLabel.SAVE, ZvSoftLabel.EMPTY);
		Canvas.GetInstance().UpdateSoftLabel();
		Assert.Equal((true, false), (ZvSoftLabel.SAVE.IsShow(), ZvSoftLabel.HELP.IsShow()));
		ZvSoftLabel.HELP.Push();
		ZvSoftLabel.KETTEI.Push();
		machine_.Input.Press(Key.D5);
		machine_.Step();
		// HELP isn't shown, so pushing it doesn't get in the way of KETTEI. SAVE is true through
		// the key alone.
		Assert.Equal([true, false, true], pressed);
	}
}
