/*
 * Checks what a touch does once it has found its area: which value it sets in the form, which key
 * it strikes or holds, and what it marks. Tests register areas while the form draws, then tap,
 * hold, drag or point, and read form_.Values and form_.Keys. A registered value combines the name
 * of a form value with a number, as SELECT_3 does. Widgets and handlers of their own can step in
 * before the form is told. Touches work on areas registered by an earlier frame, so a changed
 * drawing needs a step first.
 */
using System.Collections.Generic;
using System.Linq;
using Xunit;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests;

public class TouchDispatchTest : ViewTest
{
	/// <summary>
	/// Sets VALUE_SELECT to 3 when it is dispatched.
	/// </summary>
	private const int SELECT_3 = ZvGameView.VALUE_SELECT + 3;

	[Theory]
	[InlineData(ZvGameView.ID_DLGCMD, SELECT_3, 3, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_DLGSEL, SELECT_3, 3, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_LIST, SELECT_3, 3, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_SLIST, SELECT_3, 3, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_BUTTON, SELECT_3, 3, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_PLUS, SELECT_3, 3, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_KEYCLICK, 0, null, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_KEYCLICK, ZvGameView.KEYID_5, null, Canvas.KEY_5)]
	[InlineData(ZvGameView.ID_KEYCLICK, SELECT_3, 3, 0)]
	[InlineData(ZvGameView.ID_KEYDOWN, ZvGameView.KEYID_5, null, Canvas.KEY_5)]
	[InlineData(ZvGameView.ID_KEYDOWN, SELECT_3, 3, 0)]
	[InlineData(ZvGameView.ID_KEYUP, 0, null, Canvas.KEY_SELECT)]
	[InlineData(ZvGameView.ID_KEYPRESS, SELECT_3, 3, 0)]
	[InlineData(ZvGameView.ID_DLGPAGE, ZvGameView.KEYID_LEFT, null, Canvas.KEY_LEFT)]
	[InlineData(ZvGameView.ID_ARROWPRESS, ZvGameView.KEYID_UP, null, Canvas.KEY_UP)]
	[InlineData(ZvGameView.ID_ARROWPRESS, SELECT_3, 3, 0)]
	[InlineData(ZvGameView.ID_ARROWPRESS_L, SELECT_3, 3, Canvas.KEY_LEFT)]
	[InlineData(ZvGameView.ID_PAGE_R, SELECT_3, 3, Canvas.KEY_RIGHT)]
	[InlineData(ZvGameView.ID_TAB, SELECT_3, 3, 0)]
	[InlineData(ZvGameView.ID_BACK, 0, null, Canvas.KEY_SOFT2)]
	[InlineData(ZvGameView.ID_NOTES, SELECT_3, null, 0)]
	public void ATapDoesWhatItsKindSays(int id, int value, int? set, int key)
	{
		Show(g => ZvGameView.AddTouch(g, id, 100, 100, 30, 30, value));
		Tap(110, 110);
		// Clearing the values shows that the second tap sets the value again, though it is the
		// same one. The keys aren't cleared and so must appear twice.
		form_.Values.Clear();
		Tap(110, 110);
		// A missing value must differ from one that was set to 0, so it is compared as null.
		Assert.Equal(set, form_.Values.TryGetValue(ZvGameView.VALUE_SELECT, out int chosen) ? chosen : null);
		Assert.Equal(key == 0 ? [] : [key, key], form_.Keys);
	}

	[Fact]
	public void AnOptionNamesOtherKeysAndMoreValues()
	{
		Show(g => ZvGameView.AddTouch(
			g, ZvGameView.ID_DLGSEL, 100, 100, 30, 30, SELECT_3,
			TouchOption.Create().Keys(Canvas.KEY_4).ExtendValues(ZvGameView.VALUE_TAB | 0xFFFF, ZvGameView.VALUE_PAGE | 2)));
		Tap(110, 110);
		Assert.Equal([Canvas.KEY_4], form_.Keys);
		Assert.Equal((3, -1, 2), (form_.Values[ZvGameView.VALUE_SELECT], form_.Values[ZvGameView.VALUE_TAB], form_.Values[ZvGameView.VALUE_PAGE]));
	}

	[Fact]
	public void AKeyIsHeldAsLongAsItIsTouched()
	{
		List<bool> held = [];
		Show(g => ZvGameView.AddTouch(g, ZvGameView.ID_KEYPRESS, 100, 100, 30, 30, 0));
		// Notes once per update whether the key is down.
		form_.Updating = () => held.Add(Canvas.GetInstance().CheckKeyState(Canvas.KEY_SELECT));
		Hold(110, 110, 3);
		LetGo();
		// Updates before the press took effect are skipped. Exactly three in a row must then see
		// the key, one for each step of the hold.
		Assert.Equal([true, true, true], held.SkipWhile(on => !on).TakeWhile(on => on));
		Assert.False(held[^1]);
		// A held key is a state only; it doesn't reach the form as a stroke.
		Assert.Empty(form_.Keys);
	}

	[Fact]
	public void AHeldArrowTurnsPageAfterPage()
	{
		int set = 0;
		Show(g => ZvGameView.DrawPageArrow(g, 100, 100, Dir.RIGHT, ZvGameView.VALUE_PAGE + 1, true, 0, null));
		// Removing the value while counting it lets the next page be noticed even if it sets the
		// same number.
		form_.Updating = () => set += form_.Values.Remove(ZvGameView.VALUE_PAGE) ? 1 : 0;
		Hold(105, 105, 10);
		Assert.Equal(1, set);
		Hold(105, 105, 14);
		// The first page comes at once and then there is a pause, so ten steps give one page. The
		// next fourteen steps add thirteen, about one each.
		Assert.Equal(14, set);
		LetGo();
		Assert.Equal(14, set);
	}

	[Fact]
	public void TheFirstTapOnAMarkedThingOnlyMarksIt()
	{
		Show(g =>
		{
			for (int i = 0; i < 2; i++)
				ZvGameView.AddTouch(g, ZvGameView.ID_DLGSEL, 100, 100 + 60 * i, 30, 30, ZvGameView.VALUE_SELECT + i, TouchOption.Create(TouchOption.FLAG_MARKER));
		});
		// The first tap marks the upper thing and the second moves the marker to the lower one.
		// Both set the value, and neither strikes a key.
		TapByFinger(110, 110);
		TapByFinger(110, 170);
		Assert.Equal((1, true), (form_.Values[ZvGameView.VALUE_SELECT], ZvGameView.CheckMarker(ZvGameView.ID_DLGSEL, ZvGameView.VALUE_SELECT + 1)));
		Assert.Empty(form_.Keys);
		// Only a tap on what is already marked strikes the key.
		TapByFinger(110, 170);
		Assert.Equal([Canvas.KEY_SELECT], form_.Keys);
		TapByFinger(110, 110);
		// A tap beside both things takes the marker away, so the next tap on the upper one merely
		// marks it again and the single key stays the only one.
		TapByFinger(10, 300);
		Assert.False(ZvGameView.CheckMarker(ZvGameView.ID_DLGSEL, ZvGameView.VALUE_SELECT));
		TapByFinger(110, 110);
		Assert.Single(form_.Keys);
	}

	/// <summary>Whoever plays with the mouse sees what he is about to choose.</summary>
	[Fact]
	public void PointingIsTheMousesFirstTouch()
	{
		bool isCovered = false;
		Show(g =>
		{
			for (int i = 0; i < 2; i++)
				ZvGameView.AddTouch(g, ZvGameView.ID_SLIST, 100, 100 + 30 * i, 100, 30, SELECT_3 + i, TouchOption.Create(TouchOption.FLAG_MARKER));
			// The drawing reads the variable anew in each frame, so the cover can be laid over the
			// rows later. Being added last, it lies on top.
			if (isCovered)
				ZvGameView.AddTouch(g, ZvGameView.ID_NOTES, 100, 100, 100, 60, 0);
		});
		Point(150, 115);
		Assert.Equal((3, true), (form_.Values[ZvGameView.VALUE_SELECT], IsMarked(0)));
		Point(150, 145);
		Assert.Equal((4, true), (form_.Values[ZvGameView.VALUE_SELECT], IsMarked(1)));
		Tap(150, 145);
		Assert.Equal([Canvas.KEY_SELECT], form_.Keys);

		// Clicks are that, too, be they faster than the eye or in the same place.
		Tap(150, 115);
		Tap(150, 115);
		// One stroke came from the lower row and two from the upper. The first click there needed
		// no pointing before it, and the second no movement in between.
		Assert.Equal((3, 3), (form_.Values[ZvGameView.VALUE_SELECT], form_.Keys.Count));

		Point(50, 145);
		// Leaving the rows removes the marker but keeps the chosen value.
		Assert.Equal((3, false), (form_.Values[ZvGameView.VALUE_SELECT], IsMarked(0)));

		// Who has gone on with keys only knocks against the table.
		form_.Values.Clear();
		machine_.Input.Strike(Host.Key.Down);
		machine_.Step(2);
		Point(52, 115);
		machine_.Step(10);
		Assert.Empty(form_.Values);

		isCovered = true;
		// The cover must have been registered before the mouse moves, or the row below would still
		// answer.
		machine_.Step();
		Point(150, 115);
		Assert.Empty(form_.Values);

		bool IsMarked(int row) => ZvGameView.CheckMarker(ZvGameView.ID_SLIST, SELECT_3 + row);

		void Point(float x, float y)
		{
			// The mouse moves in window pixels, of which two make one unit of the view.
			machine_.Input.Move(2 * x, 2 * y);
			machine_.Step(2);
		}
	}

	/// <summary>A drag through a list neither buys nor opens anything.</summary>
	[Theory]
	[InlineData(ZvGameView.ID_DLGSEL, false)]
	[InlineData(ZvGameView.ID_SLIST, false)]
	[InlineData(ZvGameView.ID_SLIST, true)]
	[InlineData(ZvGameView.ID_DLGCMD, false)]
	public void WhatIsPressedIsWhereThePressBegan(int id, bool marker)
	{
		Show(g =>
		{
			for (int i = 0; i < 2; i++)
				ZvGameView.AddTouch(
					g, id, 100, 100 + 60 * i, 100, 30, SELECT_3 + i, TouchOption.Create(marker ? TouchOption.FLAG_MARKER : 0));
		});
		// The second drag starts with the lower row already chosen from the first. It must not
		// strike a key either.
		for (int drag = 0; drag < 2; drag++)
		{
			Hold(110, 110);
			Hold(110, 170);
			LetGo();
			// The choice follows the finger to the lower row, whose value is 3 + 1. A stroke would
			// need the press to have begun there.
			Assert.Equal(4, form_.Values[ZvGameView.VALUE_SELECT]);
			Assert.Empty(form_.Keys);
		}
		Hold(102, 170);
		// Moving within one row is no drag to another, so letting go strikes the key.
		Hold(150, 170);
		LetGo();
		Assert.Equal([Canvas.KEY_SELECT], form_.Keys);
	}

	[Theory]
	[InlineData(ZvGameView.ID_VSCROLLBAR, 23)]
	[InlineData(ZvGameView.ID_VSCROLLBAR2, 43)]
	public void ADraggedScrollBarTakesTheCursorAlong(int id, int cursor)
	{
		Show(g => ZvGameView.AddTouch(
			g, id, 200, 50, 6, 100, ZvGameView.VALUE_SCROLL,
			TouchOption.Drag(0, 5).Arg(30, 10, ZvGameView.VALUE_SELECT)));
		form_.Values[ZvGameView.VALUE_SELECT] = 3;
		Hold(203, 60);
		// The finger drifts from x 173 to 103, far off the bar, and below its end at 150. The drag
		// that began on the bar goes on nevertheless.
		for (int y = 60; y <= 200; y += 5)
			Hold(203 - y / 2, y);
		// With 10 of 30 rows in view the scroll value ends at 20. The cursor starts at 3 and moves
		// along by 20 on the first kind of bar and by twice that on the second: 23 and 43.
		Assert.Equal((20, cursor), (form_.Values[ZvGameView.VALUE_SCROLL], form_.Values[ZvGameView.VALUE_SELECT]));
	}

	/// <summary>A command for whatever else is touched isn't in the way.</summary>
	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void ARowHeldBelowTheListScrollsOn(bool command)
	{
		Show(g =>
		{
			if (command)
				ZvGameView.AddTouch(ZvGameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
			TouchAreaTest.DrawList(g, 30, 10);
		});
		Hold(100, 240, 2);
		// Ten rows of 20 begin at 50, so y 240 is in the last one in view, row 9.
		Assert.Equal(9, form_.Values[ZvGameView.VALUE_SELECT]);
		// Just below, too.
		Hold(100, 251);
		// Below the list's end at 250 the held finger moves the cursor on, and the list scrolls to
		// keep it in the last visible row. That is why the scroll value is the cursor less 9.
		Hold(100, 290, 2);
		int cursor = form_.Values[ZvGameView.VALUE_SELECT];
		Assert.InRange(cursor, 11, 13);
		Assert.Equal(cursor - 9, form_.Values[ZvGameView.VALUE_SCROLL]);
		Hold(100, 290, 40);
		// However long the finger stays, it ends at the last row, 29, with rows 20 to 29 in view.
		Assert.Equal((29, 20), (form_.Values[ZvGameView.VALUE_SELECT], form_.Values[ZvGameView.VALUE_SCROLL]));
	}

	[Fact]
	public void ATrackBarIsSetByWhereItsThumbIsDragged()
	{
		Show(g => ZvGameView.DrawTrackBar(g, 120, 100, 100, ZvGameView.VALUE_BGM_VOLUME, 4, Graphics.ANCHOR_CENTER));
		Hold(75, 105);
		// Only x counts once the drag has begun: the bar runs from 70 to 170, and y 300 is far
		// below it.
		Hold(130, 300);
		Assert.Equal(3, form_.Values[ZvGameView.VALUE_BGM_VOLUME]);
		// Beyond the right end the value stops at 4.
		Hold(239, 105);
		LetGo();
		Assert.Equal(4, form_.Values[ZvGameView.VALUE_BGM_VOLUME]);
	}

	[Theory]
	[InlineData(true, 1)]
	[InlineData(false, 0)]
	public void AWidgetHearsOfItsTouchesFirst(bool letsGo, int clicks)
	{
		Show();
		Plate plate = form_.AddComponent(new Plate { Enable = true, LetsGo = letsGo }, UIComponent.DisplayModes.Form, 0);
		// The widget registers its area while it is drawn, so the form's drawing has to include
		// its widgets.
		form_.Drawing = form_.DrawComponents;
		machine_.Step();
		Tap(110, 110);
		Assert.Contains(TouchEvent.TYPE_CLICK, plate.Heard);
		Assert.Equal(clicks, form_.Keys.Count);
		// If the widget lets the touch go on, it is offered the bare number 3, and the key is
		// struck. Otherwise neither happens. The form's own values stay empty in both cases, since
		// the widget says it has taken the number.
		Assert.Equal(letsGo ? 3 : 0, plate.Value);
		Assert.Empty(form_.Values);
	}

	[Fact]
	public void ARegisteredHandlerTakesThePlaceOfTheView()
	{
		List<(object Sender, int Type, int Value)> heard = [];
		int id = ZvGameView.CreateTouchComponent(
			0, 0, 0, 0, true, true, (sender, surface, _, type, v, _) => heard.Add((surface == View ? sender : surface, type, v)));
		Show(g => ZvGameView.AddTouch(g, id, 100, 100, 30, 30, SELECT_3));
		Tap(110, 110);
		// The handler gets the whole registered value, with nothing split off, and the view sets
		// no value of its own.
		Assert.Contains((form_, TouchEvent.TYPE_CLICK, SELECT_3), heard);
		Assert.Empty(form_.Values);
	}

	[Fact]
	public void DevelopersAreToldOfNegativeValues()
	{
		Show(debug: true);
		TouchComponent? added = null;
		form_.Drawing = g => added = ZvGameView.AddTouch(g, ZvGameView.ID_BUTTON, 0, 0, 10, 10, -1);
		// The answer has to be ready before the step, because the dialog opens while the form
		// draws.
		machine_.Dialogs.Answer("了解");
		machine_.Step();
		// The refused area is returned as null.
		Assert.Null(added);
		Assert.Equal("valueの値が不正です(value=-1)", Assert.Single(machine_.Dialogs.Shown).Text);
	}

	/// <summary>
	/// A widget that registers one fixed area, notes each touch event and lets the test decide
	/// whether the event goes on.
	/// </summary>
	private sealed class Plate() : UIComponent("plate")
	{
		public bool LetsGo { get; set; }
		public int Value { get; private set; }
		public List<int> Heard { get; } = [];

		protected override void OnDraw(Graphics g, float x, float y, float width, float height) =>
			ZvGameView.AddTouch(g, ZvGameView.ID_DLGSEL, 100, 100, 30, 30, SELECT_3);

		protected override bool OnTouchEvent(TouchEvent e)
		{
			Heard.Add(e.type);
			// False ends the handling here: SetTouchValue isn't called and no key is struck.
			return LetsGo;
		}

		protected override bool SetTouchValue(int type, int value)
		{
			Value = value;
			// True says that the value has been taken, so it doesn't reach the form.
			return true;
		}
	}
}
