/*
 * Checks how keys, typed signs, the wheel and presses by program become the key state of the
 * canvas. Tests feed machine_.Input, and the next step runs a frame whose DecideKeyState turns
 * this into the state that the Check and Get methods read. Surfaces hear presses and releases as
 * well. A modal widget has a keypad of its own, which gets the keys instead of the canvas.
 */
using System.Threading.Tasks;
using Host;
using Xunit;
using zorva.vessa.ui;

public sealed class KeyboardTest : CanvasTest
{
	[Theory]
	[InlineData(Key.Up, Keys.Up)]
	[InlineData(Key.W, Keys.Up)]
	[InlineData(Key.A, Keys.Left)]
	[InlineData(Key.S, Keys.Down)]
	[InlineData(Key.D, Keys.Right)]
	[InlineData(Key.D5, Keys.Num5)]
	[InlineData(Key.Pad5, Keys.Num5)]
	[InlineData(Key.PadMultiply, Keys.Asterisk)]
	[InlineData(Key.Enter, Keys.Select)]
	[InlineData(Key.Space, Keys.Select)]
	[InlineData(Key.Z, Keys.Select)]
	[InlineData(Key.LeftShift, Keys.Soft1)]
	[InlineData(Key.RightShift, Keys.Soft2)]
	[InlineData(Key.Q, Keys.Soft3)]
	[InlineData(Key.F12, Keys.Soft4)]
	[InlineData(Key.Backspace, Keys.BBack)]
	[InlineData(Key.X, Keys.None)]
	public void AStruckKeyIsOnePressAndOneRelease(Key code, Keys key)
	{
		// Down and up both arrive before the frame. The key still counts as held for one frame and
		// is released in the next, so a short press isn't lost.
		machine_.Input.Strike(code);
		machine_.Step();
		// A key without a meaning, such as Key.X, must leave no state, no pulse and nothing at the
		// surface.
		int held = key == Keys.None ? 0 : (int)key;
		Assert.Equal(held, canvas_.GetKeyState());
		Assert.Equal(held != 0, canvas_.CheckKeyPulse(held));
		Assert.Equal(held != 0, canvas_.KeysUsedLast);
		machine_.Step();
		Assert.Equal(0, canvas_.GetKeyState());
		Assert.Equal(held == 0 ? [] : [held, -held], surface_.Keys);
	}

	/// <summary>A knock against the table isn't meant to move the mouse.</summary>
	[Theory]
	[InlineData(8, false, true)]
	[InlineData(20, false, false)]
	[InlineData(0, true, false)]
	public void WhatWasUsedLastDecides(int moved, bool clicked, bool keys)
	{
		machine_.Input.Strike(Key.Enter);
		machine_.Step();
		Assert.True(canvas_.KeysUsedLast);
		// A move by 8 leaves the keys in charge and one by 20 doesn't. A click hands over to the
		// mouse without a move.
		machine_.Input.Move(machine_.Input.Pointer.X + moved, machine_.Input.Pointer.Y);
		if (clicked)
			machine_.Input.Click(machine_.Input.Pointer.X, machine_.Input.Pointer.Y);
		machine_.Step();
		Assert.Equal(keys, canvas_.KeysUsedLast);
		machine_.Input.Strike(Key.Up);
		machine_.Step(2);
		Assert.True(canvas_.KeysUsedLast);
	}

	[Fact]
	public void TypedSignsAreKeysWhereverTheKeyboardHasThem()
	{
		// The sign arrives as text without a key going down or up, so it is held for one frame and
		// released by itself.
		machine_.Input.Type("#");
		Assert.Equal("x.", Held(Canvas.KEY_POUND, 2));
	}

	[Fact]
	public void ShiftWithControlIsNoSoftKey()
	{
		// Shift alone would be the first soft key, so control has to be down before it.
		machine_.Input.Press(Key.LeftControl);
		machine_.Input.Press(Key.LeftShift);
		Assert.Equal("..", Held(Canvas.KEY_SOFT1, 2));
	}

	[Fact]
	public void TwoKeysForTheSameAreReleasedWithTheLast()
	{
		machine_.Input.Press(Key.W);
		machine_.Input.Press(Key.Up);
		machine_.Step();
		// W and Up both stand for the up key, which stays held as long as one of them is down.
		machine_.Input.Release(Key.W);
		Assert.Equal("xx", Held(Canvas.KEY_UP, 2));
		machine_.Input.Release(Key.Up);
		Assert.Equal(".", Held(Canvas.KEY_UP, 1));
	}

	[Fact]
	public void IgnoredKeysAreNeverHeld()
	{
		// The mask has one bit for each KEYID, hence the shift. Left isn't in it and remains as
		// the whole state.
		canvas_.SetDisableKeyBits(1 << Canvas.KEYID_UP);
		machine_.Input.Press(Key.Up);
		machine_.Input.Press(Key.Left);
		machine_.Step();
		Assert.Equal(Canvas.KEY_LEFT, canvas_.GetKeyState());
	}

	[Fact]
	public void AWidgetThatTakesTheKeysLeavesNoneHeldBelow()
	{
		machine_.Input.Press(Key.Up);
		Assert.Equal("x", Held(Canvas.KEY_UP, 1));
		Widget widget = new() { KeyInputMode = UIComponent.KeyInputModes.Modal, Enable = true };
		form_.Components.Add(widget);
		machine_.Input.Strike(Key.Enter);
		// Up is let go when the widget already has the keys. The canvas must not keep it held
		// because of that.
		machine_.Input.Release(Key.Up);
		Assert.Equal(".", Held(Canvas.KEY_UP, 1));
		// The frame decides the state of the canvas only, so the widget's own keypad needs this
		// call before it can be asked.
		widget.Keypad.DecideKeyState();
		Assert.True(widget.Keypad.CheckKeyPulse(Canvas.KEY_SELECT));
		Assert.False(canvas_.CheckKeyPulse(Keys.Select));
	}

	[Fact]
	public void TheTopmostModalWidgetGetsTheKeys()
	{
		TestForm top = new();
		app_.GetFormManager().Push(top);
		Widget floating = Add(form_, UIComponent.DisplayModes.Float, 0);
		Add(form_, UIComponent.DisplayModes.Form, 5000);
		Widget first = Add(top, UIComponent.DisplayModes.Form, 3);
		Widget last = Add(top, UIComponent.DisplayModes.Form, 3);

		// Floating comes first: this widget wins with layer 0 on the lower form, against layer
		// 5000 there and 3 on the top form.
		Assert.Same(floating.Keypad, canvas_.GetFocusKeypad());
		floating.Visible = false;
		// Of two widgets with the same layer, the one added later gets the keys.
		Assert.Same(last.Keypad, canvas_.GetFocusKeypad());
		last.Enable = false;
		Assert.Same(first.Keypad, canvas_.GetFocusKeypad());
		first.KeyInputMode = UIComponent.KeyInputModes.Modeless;
		// The widget with layer 5000 still waits on the lower form, but the form above hides it
		// from the keys, so they go to the canvas.
		Assert.Same(canvas_.CurrentKeypad, canvas_.GetFocusKeypad());

		static Widget Add(FormBase form, UIComponent.DisplayModes mode, int layer)
		{
			Widget widget = new()
			{
				KeyInputMode = UIComponent.KeyInputModes.Modal, Enable = true, DisplayMode = mode, Layer = layer,
			};
			form.Components.Add(widget);
			return widget;
		}
	}

	[Theory]
	[InlineData(120, "...xx")]
	[InlineData(20_000, "xxxxx")]
	public void KeysAreIgnoredForAWhileButNotForLong(long guard, string held)
	{
		// A frame lasts 50 at this rate. A guard of 170 covers the frames at 50, 100 and 150, and
		// the key counts again at 200. One of 20050 is too long and is not applied.
		machine_.Window.FrameRate = 20;
		machine_.Input.Press(Key.Up);
		machine_.Step();
		canvas_.SetInputGuard(guard + 50);
		Assert.Equal(held, Held(Canvas.KEY_UP, 5));
	}

	[Fact]
	public void KeysAreIgnoredUntilAllAreUp()
	{
		machine_.Input.Press(Key.Up);
		machine_.Step();
		canvas_.SetInputGuardKey();
		// The key is still down, so it stays ignored. It takes a frame with all keys up before a
		// new press counts.
		Assert.Equal("..", Held(Canvas.KEY_UP, 2));
		machine_.Input.Release(Key.Up);
		Assert.Equal(".", Held(Canvas.KEY_UP, 1));
		machine_.Input.Press(Key.Up);
		Assert.Equal("x", Held(Canvas.KEY_UP, 1));
	}

	[Fact]
	public void PressesByProgramReachTheSurfaces()
	{
		// The -1 is no key and leaves no trace at the surface.
		canvas_.KeyDown(-1, true);
		canvas_.KeyClick(Canvas.KEY_SELECT);
		// The surface hears press and release at once, before a frame has run; the state follows
		// with the next frame.
		Assert.Equal([Canvas.KEY_SELECT, -Canvas.KEY_SELECT], surface_.Keys);
		Assert.Equal("x.", Held(Canvas.KEY_SELECT, 2));
		Assert.False(canvas_.CheckPhysicalKey());
		// Unlike KeyClick this needs no frame before the pulse can be asked for.
		canvas_.KeyClickImmediate(Canvas.KEY_SELECT);
		Assert.True(canvas_.CheckKeyPulse(Keys.Select));
	}

	/// <param name="asked">Did the screen ask for the up key?</param>
	[Theory]
	[InlineData(1, true, false, Keys.Up)]
	[InlineData(-1, true, false, Keys.Down)]
	[InlineData(1, false, false, Keys.Left)]
	[InlineData(-1, false, false, Keys.Right)]
	[InlineData(1, true, true, Keys.Left)]
	public void TheWheelPressesTheArrowsThatAScreenHas(float notches, bool asked, bool turned, Keys key)
	{
		machine_.Step();
		// Asking for the up key is how the canvas learns that the screen uses it. Without that the
		// wheel presses left or right.
		if (asked)
			canvas_.CheckKeyRepeat(Keys.Up);
		if (turned)
		{
			// Shift turns the wheel sideways. Control keeps it from being a soft key, so the state
			// below is the arrow alone.
			machine_.Input.Press(Key.RightShift);
			machine_.Input.Press(Key.RightControl);
		}
		machine_.Input.Turn(notches);
		machine_.Step();
		Assert.Equal((int)key, canvas_.GetKeyState());
		Assert.False(canvas_.KeysUsedLast);
		machine_.Step();
		Assert.Equal(0, canvas_.GetKeyState());
	}

	[Fact]
	public void AWheelThatBeganSidewaysStaysSo()
	{
		machine_.Input.Turn(1);
		Assert.Equal("x", Held(Canvas.KEY_LEFT, 1));
		// Asking for the up key comes too late here: the direction chosen by the first turn stays
		// until another form is on top.
		canvas_.CheckKeyRepeat(Keys.Up);
		machine_.Input.Turn(1);
		Assert.Equal("x", Held(Canvas.KEY_LEFT, 1));
		canvas_.CheckKeyRepeat(Keys.Up);
		app_.GetFormManager().Push(new TestForm());
		machine_.Input.Turn(1);
		Assert.Equal("x", Held(Canvas.KEY_UP, 1));
	}

	[Fact]
	public void OtherThreadsCanReadTheKeys()
	{
		machine_.Input.Press(Key.Up);
		machine_.Step();
		Task worker = Task.Run(canvas_.ClearKeyBuffer);
		// Serving tasks here lets the worker finish even if its call needs this thread. The state
		// is empty afterwards although Up is still down.
		while (!worker.IsCompleted)
			app_.ExecuteUIMethods();
		Assert.Equal(0, canvas_.GetKeyState());
	}

	[Fact]
	public void AFrameOfInputAllocatesNothing()
	{
		// The noting surface builds strings and lists of its own, which would spoil the count.
		canvas_.SetSurfaceManager(null);
		// A first round before the measurement makes whatever is created just once.
		UseAll();
		Assert.Equal(0, Allocated.By(UseAll));

		void UseAll()
		{
			for (int i = 0; i < 30; i++)
				Use(i);
		}

		void Use(int frame)
		{
			machine_.Input.Move(frame, 5);
			if (frame % 10 == 0)
				machine_.Input.Click(frame, 6);
			if (frame % 10 == 5)
				machine_.Input.Strike(Key.Up);
			// The remainder goes through 0, 1 and 2, so the wheel turns by -1, 0 and 1 in turn.
			machine_.Input.Turn(frame % 3 - 1);
			machine_.Input.Next();
			KInput.Update();
			canvas_.OnInputUpdate();
			canvas_.DecideKeyState();
			canvas_.CheckKeyRepeat(Keys.Up);
		}
	}

	private sealed class Widget() : UIComponent(null);
}
