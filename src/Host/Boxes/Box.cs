using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Host.Boxes;

/// <summary>A window with a title, something to read or write, and buttons. All measures are painted pixels from its corner.</summary>
internal abstract class Box : IBox, IDisposable
{
	protected const int NOTHING = -1;
	private const int CONTENT = -2;

	/// <summary>From the frame's edge to what it holds.</summary>
	private const int MARGIN = 16;
	private const int GAP = 10;

	/// <summary>What the title plate stands out above the frame.</summary>
	private const int PLATE_RISE = 8;
	private const int PLATE_MARGIN = 16;
	private const int LEAST_WIDTH = 130;
	private const int MOST_WIDTH = 250;
	private const int LEAST_BUTTON = 56;
	private const int BUTTON_MARGIN = 9;

	/// <summary>For so many milliseconds, clicks in one place follow each other so quickly that all mean what the first one was on.</summary>
	private const int DOUBLE_CLICK = 500;

	/// <summary>How far apart they may be, in painted pixels.</summary>
	private const int SAME_PLACE = 15;

	/// <summary>Letters of 16 dots look best in multiples of half their size.</summary>
	private const int TEXT_STEP = 8;
	private const int LEAST_TEXT = 16;

	/// <summary>Painted pixels of letters for which the title plate and the buttons are made.</summary>
	private const int USUAL_TEXT = 12;

	private readonly string title_;
	private readonly int cancel_;
	private readonly PixelRect[] buttons_;
	private ITexture? behind_;
	private int answer_ = NOTHING;

	/// <summary>Where the pointer went down: a button, the content or nothing.</summary>
	private int held_ = NOTHING;
	private Vector2 pointer_;

	/// <summary>Where and when the player clicked last on what lies behind, so that the box opened.</summary>
	private (Vector2 Place, double Time) opener_;
	private (int Width, int Height) laidOut_;
	private int width_;
	private int height_;
	private PixelRect content_;

	protected IMachine Machine { get; }
	protected Brush Brush { get; }

	/// <summary>Height of the letters in pixels of the window.</summary>
	protected int TextSize { get; private set; }

	/// <summary>The button that Enter presses, or <see cref="NOTHING"/> while the player writes.</summary>
	protected int Focus { get; set; }

	protected Box(IMachine machine, string title, IReadOnlyList<string> buttons, int cancel)
	{
		if (buttons.Count == 0 || cancel < 0 || cancel >= buttons.Count)
			throw new ArgumentException($"A box of {buttons.Count} buttons cannot be cancelled by number {cancel}");
		Machine = machine;
		Brush = new Brush(machine);
		title_ = title;
		Buttons = buttons.ToArray();
		buttons_ = new PixelRect[buttons.Count];
		cancel_ = cancel;
		Focus = cancel == 0 && buttons.Count > 1 ? 1 : 0;
	}

	public abstract string Text { get; }
	public IReadOnlyList<string> Buttons { get; }
	public bool Answered => answer_ != NOTHING;

	/// <summary>The number of the pressed button.</summary>
	public int Answer => answer_;

	public void Start(Picture behind)
	{
		behind_ = Machine.Drawing.CreateTexture(behind);
		pointer_ = Machine.Input.Pointer;
		opener_ = (ReadPointer().Place, Machine.Clock.Monotonic);
	}

	public void Press(int button) => answer_ = button;
	public void Cancel() => Press(cancel_);

	public void Update()
	{
		LayOut();
		UpdateKeys();
		UpdatePointer();
	}

	public void Repaint()
	{
		Machine.Drawing.Clear(Buffers.All, Colours.INK);
		Brush.Start(Brush.Scale, Corner.X, Corner.Y);
		if (behind_ != null)
			Brush.Cover(behind_, Colours.DUSK);
		Woodwork.PaintFrame(Brush, width_, height_);
		if (title_.Length > 0)
			PaintTitle();
		PaintContent(content_);
		for (int i = 0; i < buttons_.Length; i++)
			PaintButton(i);
		Brush.Finish();
	}

	public void Dispose()
	{
		behind_?.Dispose();
		Brush.Dispose();
	}

	/// <summary>The room that the content needs when it may not be wider.</summary>
	protected abstract (int Width, int Height) Measure(int width);

	/// <summary>The area can be lower than what was measured, if even the smallest letters don't fit into the window.</summary>
	protected abstract void PaintContent(PixelRect area);

	/// <summary>Looks at the keys before the buttons do. True when it took them.</summary>
	protected virtual bool TakeKeys() => false;

	/// <summary>The pointer went down on the content, or has moved on from there; in painted pixels from its corner.</summary>
	protected virtual void TakePointer(Vector2 place, bool began)
	{
	}

	/// <summary>Writes a line in the middle of an area, in smaller letters if it would not fit.</summary>
	protected void WriteCentred(string text, PixelRect area, int colour, int shadow, GlyphStyle style = GlyphStyle.Plain)
	{
		int size = TextSize;
		while (size > 8 && Brush.Measure(text, size, style) > area.Width * Brush.Scale)
			size--;
		float x = (area.X + area.Width / 2f) * Brush.Scale - Brush.Measure(text, size, style) / 2f;
		float y = (area.Y + area.Height / 2f) * Brush.Scale - size / 2f;
		int dot = Math.Max(1, size / 16);
		Brush.Write(text, x, y + dot, size, shadow, style);
		Brush.Write(text, x, y, size, colour, style);
	}

	/// <summary>How many painted pixels it takes to cover so many of the window.</summary>
	protected int ToPainted(int pixels) => (pixels + Brush.Scale - 1) / Brush.Scale;

	private int Rise => title_.Length > 0 ? PLATE_RISE : 0;

	/// <summary>In a small window the letters are as large as a pixel of the window allows, and all around them is higher.</summary>
	private int Stretch => Math.Max(0, ToPainted(TextSize) - USUAL_TEXT);
	private int PlateHeight => Woodwork.PLATE_HEIGHT + Stretch;
	private int ButtonHeight => Woodwork.BUTTON_HEIGHT + Stretch;

	/// <summary>In pixels of the window.</summary>
	private Vector2 Corner => new(
		(Machine.Window.Width - width_ * Brush.Scale) / 2,
		(Machine.Window.Height - (height_ - Rise) * Brush.Scale) / 2);

	private void LayOut()
	{
		(int Width, int Height) window = (Machine.Window.Width, Machine.Window.Height);
		if (window == laidOut_)
			return;
		laidOut_ = window;
		int scale = Math.Max(1, Math.Min(Math.Min(window.Width, window.Height) / 240, Math.Max(window.Width, window.Height) / 400));
		Brush.Start(scale, 0, 0);
		TextSize = Math.Max(LEAST_TEXT, scale * 12 / TEXT_STEP * TEXT_STEP);
		while (!Arrange(window.Width / scale - 6, window.Height / scale - 6) && TextSize > LEAST_TEXT)
			TextSize -= TEXT_STEP;
	}

	/// <summary>Finds the place of everything, and tells whether it fits.</summary>
	private bool Arrange(int widest, int highest)
	{
		int most = Math.Min(widest, MOST_WIDTH) - 2 * MARGIN;
		int top = title_.Length > 0 ? PlateHeight - PLATE_RISE + GAP : MARGIN;
		int button = Math.Min(most, Math.Max(LEAST_BUTTON, Buttons.Max(caption => ToPainted(Brush.Measure(caption, TextSize))) + 2 * BUTTON_MARGIN));
		int row = buttons_.Length * (button + GAP) - GAP;
		bool stacked = row > most;
		int rows = (stacked ? buttons_.Length : 1) * (ButtonHeight + GAP) - GAP;
		int left = highest - Rise - top - GAP - rows - MARGIN;
		(int width, int height) = Measure(most);
		int title = ToPainted(Brush.Measure(title_, TextSize, GlyphStyle.Bold)) + 2 * PLATE_MARGIN;
		int inner = Math.Min(most, new[] { width, stacked ? button : row, title, LEAST_WIDTH - 2 * MARGIN }.Max());
		width_ = inner + 2 * MARGIN;
		content_ = new PixelRect(MARGIN + (inner - width) / 2, top, width, Math.Min(height, left));
		height_ = top + content_.Height + GAP + rows + MARGIN;
		int x = stacked ? (width_ - button) / 2 : (width_ - row) / 2;
		int y = height_ - MARGIN - rows;
		for (int i = 0; i < buttons_.Length; i++)
		{
			buttons_[i] = new PixelRect(x, y, button, ButtonHeight);
			if (stacked)
				y += ButtonHeight + GAP;
			else
				x += button + GAP;
		}
		return height <= left;
	}

	private void UpdateKeys()
	{
		IInput input = Machine.Input;
		if (input.Composing || TakeKeys())
			return;
		bool back = input.IsHeld(Key.LeftShift) || input.IsHeld(Key.RightShift);
		if (input.IsPressed(Key.Left) || input.IsPressed(Key.Up) || input.IsPressed(Key.Tab) && back)
			MoveFocus(-1);
		else if (input.IsPressed(Key.Right) || input.IsPressed(Key.Down) || input.IsPressed(Key.Tab))
			MoveFocus(1);
		if (input.IsPressed(Key.Escape))
			Cancel();
		else if (Focus != NOTHING && (input.IsPressed(Key.Enter) || input.IsPressed(Key.PadEnter) || input.IsPressed(Key.Space)))
			Press(Focus);
	}

	protected virtual void MoveFocus(int step) => Focus = (Focus + step + buttons_.Length) % buttons_.Length;

	private void UpdatePointer()
	{
		(Vector2 pointer, bool began, bool held) = ReadPointer();
		Vector2 place = (pointer - Corner) / Brush.Scale;
		int button = Array.FindIndex(buttons_, area => Contains(area, place));
		if (began)
			held_ = IsMeantForOpener(pointer) ? NOTHING : Contains(content_, place) ? CONTENT : button;
		if (button != NOTHING && (began || pointer != pointer_))
			Focus = button;
		if (held_ == CONTENT)
			TakePointer(place - new Vector2(content_.X, content_.Y), began);
		pointer_ = pointer;
		if (held)
			return;
		if (button != NOTHING && held_ == button)
			Press(button);
		held_ = NOTHING;
	}

	/// <summary>Who clicks twice on what opens a box hasn't read that yet.</summary>
	private bool IsMeantForOpener(Vector2 pointer)
	{
		double now = Machine.Clock.Monotonic;
		if (now - opener_.Time >= DOUBLE_CLICK || Vector2.Distance(pointer, opener_.Place) >= SAME_PLACE * Brush.Scale)
			return false;
		opener_.Time = now;
		return true;
	}

	/// <summary>The first finger, or else the mouse.</summary>
	private (Vector2 Place, bool Began, bool Held) ReadPointer()
	{
		IInput input = Machine.Input;
		return input.Touches.Length > 0
			? (input.Touches[0].Position, input.Touches[0].Phase == TouchPhase.Began, input.Touches[0].Phase != TouchPhase.Ended)
			: (input.Pointer, input.IsPressed(PointerButton.Left), input.IsHeld(PointerButton.Left));
	}

	private static bool Contains(PixelRect area, Vector2 place) =>
		place.X >= area.X && place.Y >= area.Y && place.X < area.X + area.Width && place.Y < area.Y + area.Height;

	private void PaintTitle()
	{
		int width = Math.Min(
			width_ - 2 * MARGIN, ToPainted(Brush.Measure(title_, TextSize, GlyphStyle.Bold)) + 2 * PLATE_MARGIN);
		int x = (width_ - width) / 2;
		Woodwork.PaintPlate(Brush, x, -PLATE_RISE, width, PlateHeight);
		WriteCentred(
			title_, new PixelRect(x + 4, -PLATE_RISE, width - 8, PlateHeight), Colours.WHITE, Colours.LEAF2, GlyphStyle.Bold);
	}

	private void PaintButton(int number)
	{
		PixelRect area = buttons_[number];
		bool goesBack = number == cancel_ && buttons_.Length > 1;
		bool pressed = held_ == number && Focus == number;
		Woodwork.PaintButton(Brush, area, goesBack, Focus == number, pressed);
		PixelRect face = new(area.X + 3, area.Y + (pressed ? 2 : 0), area.Width - 6, area.Height - 2);
		WriteCentred(Buttons[number], face, Colours.WHITE, goesBack ? Colours.WOOD1 : Colours.LEAF2);
	}
}
