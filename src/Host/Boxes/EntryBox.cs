/*
 * Couples a text field with two buttons, 0 to accept and 1 to cancel, and leaves text, caret and
 * anchor to a LineEditor. The field has the focus while Focus is NOTHING, as it is at first.
 * TakeKeys and TakePointer change the editor and note the time in changedAt_, from which
 * PaintContent times the blinking. PaintContent also moves scroll_ to keep the caret in view, and
 * TakePointer reads a place by that same scroll_.
 */
using System;
using System.Globalization;
using System.Numerics;

namespace Host.Boxes;

/// <summary>Lets the player edit one line of text.</summary>
internal sealed class EntryBox : Box
{
	private const int WIDTH = 190;
	private const int PADDING = 5;

	/// <summary>Milliseconds until a held key is taken again, and from then on.</summary>
	private const double FIRST_REPEAT = 400;
	private const double NEXT_REPEAT = 35;
	private const double BLINK = 500;

	private readonly LineEditor line_;

	/// <summary>What of the text is left of the field, in pixels of the window.</summary>
	private int scroll_;
	/// <summary>
	/// Shared by all keys that repeat: a new press sets it anew.
	/// </summary>
	private double repeatAt_;
	private double changedAt_;

	public EntryBox(IMachine machine, string title, string text, string accept, string cancel, int longest)
		: base(machine, title, [accept, cancel], 1)
	{
		line_ = new LineEditor(text, longest);
		Focus = NOTHING;
	}

	public override string Text => line_.Text;

	protected override (int Width, int Height) Measure(int width) =>
		(Math.Min(width, WIDTH), ToPainted(Machine.Glyphs.LineHeight(TextSize)) + 6);

	protected override void MoveFocus(int step)
	{
		// The field comes before the first button and after the last.
		int next = Focus + step;
		Focus = next < NOTHING ? Buttons.Count - 1 : next == Buttons.Count ? NOTHING : next;
	}

	protected override bool TakeKeys()
	{
		IInput input = Machine.Input;
		if (Focus != NOTHING || input.IsPressed(Key.Escape) || input.IsPressed(Key.Tab) || input.IsPressed(Key.Up) || input.IsPressed(Key.Down))
			return false;
		(int, int, string) before = (line_.Caret, line_.Anchor, line_.Text);
		// Comes before Enter is looked at, so that letters typed in the same frame are still part
		// of the accepted text.
		if (input.Typed.Length > 0)
			line_.Insert(input.Typed);
		if (input.IsPressed(Key.Enter) || input.IsPressed(Key.PadEnter))
			Press(0);
		else if (input.IsHeld(Key.LeftControl) || input.IsHeld(Key.RightControl))
			TakeCommand(input);
		else
			TakeEditing(input, input.IsHeld(Key.LeftShift) || input.IsHeld(Key.RightShift));
		// Any change shows the caret at once, as its blinking starts over from changedAt_.
		if (before != (line_.Caret, line_.Anchor, line_.Text))
			changedAt_ = Machine.Clock.Monotonic;
		return true;
	}

	private void TakeEditing(IInput input, bool select)
	{
		if (Strikes(Key.Left))
			line_.Step(-1, select);
		else if (Strikes(Key.Right))
			line_.Step(1, select);
		else if (Strikes(Key.Backspace))
			line_.Delete(-1);
		else if (Strikes(Key.Delete))
			line_.Delete(1);
		else if (input.IsPressed(Key.Home))
			line_.MoveTo(0, select);
		else if (input.IsPressed(Key.End))
			line_.MoveTo(line_.Text.Length, select);
	}

	private void TakeCommand(IInput input)
	{
		if (input.IsPressed(Key.A))
			line_.SelectAll();
		else if (input.IsPressed(Key.V))
			line_.Insert(Machine.Surroundings.Clipboard);
		else if ((input.IsPressed(Key.C) || input.IsPressed(Key.X)) && line_.Selected.Length > 0)
		{
			// Reached only with something selected, so an empty selection leaves the clipboard as
			// it was. Inserting nothing then cuts the selection out.
			Machine.Surroundings.Clipboard = line_.Selected;
			if (input.IsPressed(Key.X))
				line_.Insert("");
		}
	}

	/// <summary>Is the key pressed, or held long enough to count once more?</summary>
	private bool Strikes(Key key)
	{
		// A key pressed at 1000 counts then, and again from 1400 on. If that is noticed at 1410,
		// the next time is 1445.
		double now = Machine.Clock.Monotonic;
		if (Machine.Input.IsPressed(key))
			repeatAt_ = now + FIRST_REPEAT;
		else if (!Machine.Input.IsHeld(key) || now < repeatAt_)
			return false;
		else
			repeatAt_ = now + NEXT_REPEAT;
		return true;
	}

	/// <summary>Puts the caret between the two letters that are nearest, and selects while the pointer moves on.</summary>
	protected override void TakePointer(Vector2 place, bool began)
	{
		Focus = NOTHING;
		// From painted pixels to those of the window, counted from the text's start: at scale 3
		// and scroll 40, X = 15 gives (15 - 5) * 3 + 40 = 70.
		float x = (place.X - PADDING) * Brush.Scale + scroll_;
		int caret = 0;
		while (caret < line_.Text.Length)
		{
			int next = caret + StringInfo.GetNextTextElementLength(line_.Text, caret);
			// Compares with the middle of a letter: if it reaches from 20 to 30, 24 puts the caret
			// before it and 26 goes on.
			if (x < (WidthOf(caret) + WidthOf(next)) / 2f)
				break;
			caret = next;
		}
		line_.MoveTo(caret, !began);
		changedAt_ = Machine.Clock.Monotonic;
	}

	protected override void PaintContent(PixelRect area)
	{
		Woodwork.PaintField(Brush, area, Focus == NOTHING);
		int lineHeight = Machine.Glyphs.LineHeight(TextSize);
		int width = (area.Width - 2 * PADDING) * Brush.Scale;
		int caret = WidthOf(line_.Caret);
		// With a width of 500 and the caret at 620, scroll_ must lie within 120 and 620, so 0
		// becomes 120.
		scroll_ = Math.Clamp(scroll_, Math.Max(0, caret - width), caret);
		int x = (area.X + PADDING) * Brush.Scale - scroll_;
		int y = area.Y * Brush.Scale + (area.Height * Brush.Scale - lineHeight) / 2;

		// One pixel more on each side leaves room for a caret at the field's very edge.
		Brush.Clip = area with { X = area.X + PADDING - 1, Width = area.Width - 2 * PADDING + 2 };
		if (Focus == NOTHING)
			Brush.Mark(x + WidthOf(line_.Start), y, WidthOf(line_.End) - WidthOf(line_.Start), lineHeight, Colours.YELLOW);
		Brush.Write(line_.Text, x, y + (lineHeight - TextSize) / 2f, TextSize, Colours.INK);
		if (Focus == NOTHING && (Machine.Clock.Monotonic - changedAt_) % (2 * BLINK) < BLINK)
			Brush.Mark(x + caret, y, Math.Max(1, Brush.Scale / 2), lineHeight, Colours.INK);
		Brush.Clip = null;
	}

	/// <summary>Width of the text's start, in pixels of the window.</summary>
	private int WidthOf(int length) => Brush.Measure(line_.Text.AsSpan(0, length), TextSize);
}
