/*
 * Tests the pad that is drawn over the game: its soft keys, its cross keys, the pulled up full pad
 * and the developers' buttons. A test shows a form, changes the pad, the form or the window, and
 * steps the machine so that the pad is drawn and registers its touch areas anew. Then it either
 * compares those areas or taps and looks at the keys the form got. A tap needs the areas of an
 * earlier step, so a step follows each change before the next touch.
 */
using System;
using System.Linq;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

public class GamePadTest : ViewTest
{
	[Theory]
	[InlineData(480, 800, false, "100:-10,339,48,385 101:191,339,250,385 104:85,339,155,385")]
	[InlineData(
		480, 800, true,
		"100:-10,272,48,318 101:191,272,250,318 104:180,307,250,353 119:83,285,157,316 "
		+ "120:83,363,157,394 121:63,303,94,377 122:145,303,176,377 123:101,322,137,357 124:0,373,44,399")]
	[InlineData(1280, 720, false, "100:-4,196,54,242 101:372,196,431,242 104:-4,159,66,205")]
	public void WhatIsDrawnCanBeTouched(int width, int height, bool full, string areas)
	{
		Show(width: width, height: height);
		form_.SoftM = ZvSoftLabel.KAKUNIN.Id;
		Pad.PullFullPad = full;
		machine_.Step(3);
		// An area reads id:left,top,right,bottom. Sorting the texts makes the result independent
		// of the order in which the areas were registered.
		Assert.Equal(areas, string.Join(' ', GetAreas(Pad, static _ => true).Order(StringComparer.Ordinal)));
		foreach (string word in (string[])["メニュー", "確認", "戻る"])
			Assert.Contains(word, machine_.DrawnText, StringComparison.Ordinal);
	}

	[Fact]
	public void SoftKeysPressTheirKeys()
	{
		Show(width: 1280, height: 720);
		form_.SoftM = ZvSoftLabel.KAKUNIN.Id;
		// The form was first shown in a wide window, so the rectangles below also prove that the
		// keys have moved with the new size.
		machine_.Window.Resize(480, 800);
		machine_.Step(2);
		foreach (string word in (string[])["メニュー", "確認", "戻る"])
			Tap(word);
		// The order is that of the words tapped: the middle key is KEY_SOFT3 and the right one
		// KEY_SOFT2.
		Assert.Equal([Canvas.KEY_SOFT1, Canvas.KEY_SOFT3, Canvas.KEY_SOFT2], form_.Keys);
		Assert.Equal((new Rect(0, 349, 50, 26), new Rect(190, 349, 50, 26)), (Pad.LeftSoftRect, Pad.RightSoftRect));
	}

	/// <summary>Whoever throws the mouse into a corner hits the key there.</summary>
	[Theory]
	[InlineData(1, new[] { Canvas.KEY_SOFT1 })]
	[InlineData(1279, new[] { Canvas.KEY_SOFT2 })]
	[InlineData(192, new int[0])]
	public void InAWideWindowTheKeysFillItsCorners(int x, int[] keys)
	{
		Show(width: 1280, height: 720);
		machine_.Step(6);
		// Halving turns pixels into the units of a tap; 719 is the last row and 1279 the last
		// column. The pad itself counts three pixels as one here, so pixel 192 is its 64, beyond
		// the left key's area, which ends at 54.
		Tap(x / 2f, 719 / 2f);
		Assert.Equal(keys, form_.Keys);
	}

	/// <summary>One click too many was still meant for the word before.</summary>
	[Fact]
	public void ASoftKeyWithANewWordTakesNoQuickClick()
	{
		Show();
		machine_.Step(6);
		System.Numerics.Vector2 place = machine_.Find("戻る");
		Tap(place.X / 2, place.Y / 2);
		form_.SoftR = ZvSoftLabel.KAKUNIN.Id;
		machine_.Step(2);
		// Two steps after the word changed, a click in the same place is drawn over the new word
		// but strikes no key. After twelve more steps it does.
		Tap(place.X / 2, place.Y / 2);
		Assert.Contains("確認", machine_.DrawnText);
		Assert.Equal([Canvas.KEY_SOFT2], form_.Keys);
		machine_.Step(12);
		Tap(place.X / 2, place.Y / 2);
		Assert.Equal([Canvas.KEY_SOFT2, Canvas.KEY_SOFT2], form_.Keys);
		// The other one says what it said.
		form_.SoftR = ZvSoftLabel.MODORU.Id;
		// The right key has just changed again, yet the left one takes a click at once: the
		// waiting time belongs to the key whose word is new.
		machine_.Step(2);
		Tap("メニュー");
		Assert.Equal([Canvas.KEY_SOFT2, Canvas.KEY_SOFT2, Canvas.KEY_SOFT1], form_.Keys);
	}

	[Fact]
	public void AFormMayHideItsSoftKeys()
	{
		Show();
		// The form's type is replaced while it is shown, and one step is enough for the pad to
		// follow.
		form_.type_ = ZvFormBase.Type<ValueForm>(ZvSoftLabel.NONE.Id, ZvSoftLabel.NONE.Id, false);
		machine_.Step();
		Assert.True(Pad.LeftSoftRect.IsEmpty);
		// The first three characters of an area are its id.
		Assert.Equal(["124"], GetAreas(Pad, static _ => true).Select(area => area[..3]));
	}

	[Fact]
	public void AFingerSlidesFromOneCrossKeyToTheNext()
	{
		Show();
		Pad.PullFullPad = true;
		machine_.Step(2);
		Assert.Equal(ZvGamePad.KeyModes.Keyboard, Pad.GetKeyMode());
		Canvas canvas = Canvas.GetInstance();
		Hold(120, 300, 3);
		Assert.True(canvas.CheckKeyState(Canvas.KEY_UP));
		// While a cross key is held, the soft and select keys have no areas, so a sliding finger
		// can't strike them. They return after the finger is lifted.
		Assert.Empty(GetAreas(Pad, static id => id is ZvGamePad.ID_SOFT1 or ZvGamePad.ID_SELECT));
		// The finger moves on without LetGo. In the full pad's list above, (120, 300) lies in area
		// 119 and (165, 340) in area 122; the first key is released as the second goes down.
		Hold(165, 340, 3);
		Assert.Equal((false, true), (canvas.CheckKeyState(Canvas.KEY_UP), canvas.CheckKeyState(Canvas.KEY_RIGHT)));
		LetGo();
		machine_.Step();
		Assert.False(canvas.CheckKeyState(Canvas.KEY_RIGHT));
		// One stroke for each key the finger came to, however many steps it stayed there.
		Assert.Equal([Canvas.KEY_UP, Canvas.KEY_RIGHT], form_.Keys);
		Assert.NotEmpty(GetAreas(Pad, static id => id == ZvGamePad.ID_SOFT1));
	}

	[Fact]
	public void TheFullPadIsPulledUpAndRemembered()
	{
		Show();
		Assert.Equal(new Rect(98, 378, 44, 16), Pad.GetPullPadRect(true));
		Tap(120, 385);
		Assert.Equal((ZvGamePad.Styles.Full, "1"), (Pad.Style, machine_.Preferences.GetText("@GAMEPAD_SETTING")));
		// A new pad reads the setting in its constructor, which stands for the next start of the
		// program.
		Assert.True(new ZvGamePad().PullFullPad);
		// A setting that doesn't begin with a number counts as not pulled up, even with a 1 after
		// the comma.
		machine_.Preferences.Set("@GAMEPAD_SETTING", "nonsense,1");
		Assert.False(new ZvGamePad().PullFullPad);
	}

	[Theory]
	[InlineData("メニュー", "ｻｲﾄ", null, "戻る", "ｻｲﾄ", "戻る")]
	[InlineData("Web", null, "", "戻る", "Web", "戻る")]
	[InlineData("site", "web", "確認", null, "site", "確認")]
	public void SomeKeysTakeTheirWordFromOthers(string? left, string? right, string? third, string? fourth, string web, string middle)
	{
		// The web key takes its word from the left or right label, whichever names a site, and the
		// left one wins if both do. The middle key takes the third label, or the fourth if the
		// third is null or empty.
		Canvas canvas = Canvas.GetInstance();
		canvas.SetSoftLabel(left, right, third, fourth);
		canvas.UpdateSoftLabel();
		Assert.Equal((web, middle), (ZvGamePad.GetSoftLabel(ZvGamePad.ID_WEB), ZvGamePad.GetSoftLabel(ZvGamePad.ID_SOFTM)));
		Assert.Null(ZvGamePad.GetSoftLabel(ZvGamePad.ID_DEBUG));
	}

	[Theory]
	[InlineData(1, 4, 62, 120)]
	[InlineData(9, 4, 177, 235)]
	[InlineData(0, 1, 5, 235)]
	public void ALineIsDividedEvenly(int index, int count, float left, float right)
	{
		Show();
		// The 230 from 5 to 235 are split into equal parts and fractions dropped: part 1 of 4 runs
		// from 62.5 to 120, giving 62 and 120. An index past the end means the last part, so 9 of
		// 4 gives 177 to 235. The third number is the middle of the two.
		Assert.Equal([left, right, (left + right) / 2], Pad.GetDivisionArea(5, 235, 0, index, count));
	}

	[Fact]
	public void DevelopersHaveTheirOwnButtons()
	{
		Show(debug: true);
		Tap("debug");
		Assert.Equal([Canvas.KEY_0], form_.Keys);
		Tap("slow");
		Assert.True(forms_.IsSlow());
		Tap("slow");
		// The labels "1 / 2" and "2 / 2" turn the pages of buttons. Pause is tapped after turning
		// to the second page, and hide after turning back.
		Tap("1 / 2");
		Tap("pause");
		Assert.True(forms_.IsPause());
		Tap("play");
		Assert.False(forms_.IsPause());
		Tap("2 / 2");
		Tap("hide");
		Assert.DoesNotContain("slow", machine_.DrawnText);
		// With the buttons hidden there is no word left to find, so this taps the place that
		// brings them back.
		Tap(120, 345);
		Assert.Contains("slow", machine_.DrawnText);
	}

	[Fact]
	public void InAWideWindowTheDevelopersPanelSlidesIn()
	{
		Show(width: 1280, height: 720, debug: true);
		Assert.Contains("hittest", machine_.DrawnText);
		// F1 sends the panel away, and three fingers on the screen at once fetch it again. The
		// steps leave time for sliding.
		machine_.Input.Strike(Key.F1);
		machine_.Step(6);
		Assert.DoesNotContain("hittest", machine_.DrawnText);
		for (int finger = 0; finger < 3; finger++)
			machine_.Input.Touch(finger, 600 + 50 * finger, 300);
		machine_.Step(20);
		Assert.Contains("hittest", machine_.DrawnText);
	}

	[Fact]
	public void TheFirstScreensShowTheVersionAndNoCheats()
	{
		Show(debug: true, style: FormStyles.Title);
		Config.APPLI_VERSION = 210;
		Config.BUILD_TIMESTAMP = "1/2 03:04";
		machine_.Step();
		Assert.Contains("ver2.10", machine_.DrawnText);
		// The drawn text holds the build time without its blank.
		Assert.Contains("BUILDTIME1/203:04", machine_.DrawnText);
		Assert.DoesNotContain("debug", machine_.DrawnText);
		form_.SetFormStyle(FormStyles.Game);
		machine_.Step();
		Assert.DoesNotContain("ver", machine_.DrawnText);
		Assert.Contains("debug", machine_.DrawnText);
	}

	[Fact]
	public void AnErrorEndsOnlyThePadsDrawing()
	{
		Show();
		Seb[] pictures = R.Framework.System.resource.seb;
		// Without sprites the pad can't be drawn. The step must still return, and the pad has no
		// areas until the pictures are back. The array is kept because the resource is static and
		// later tests use it.
		R.Framework.System.resource.seb = [];
		machine_.Step();
		Assert.Empty(GetAreas(Pad, static _ => true));
		R.Framework.System.resource.seb = pictures;
		machine_.Step();
		Assert.NotEmpty(GetAreas(Pad, static _ => true));
	}
}
