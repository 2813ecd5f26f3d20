using System;
using System.Collections.Generic;

namespace zorva.vessa.surface;

/// <summary>
/// What a touch rectangle does besides being touched. Options come from a pool: one that is taken while drawing is valid
/// until the next draw.
/// </summary>
public class TouchOption
{
	/// <summary>What lies below gets the touch too.</summary>
	public const int FLAG_THROUGH = 1;

	/// <summary>Gets the touch after all others.</summary>
	public const int FLAG_MIN_PRIORITY = 2;
	public const int FLAG_MAX_PRIORITY = 4;

	/// <summary>Comes even before <see cref="FLAG_MAX_PRIORITY"/>.</summary>
	public const int FLAG_TOP_PRIORITY = 8;

	/// <summary>The first tap marks it, the second one counts. The mouse marks it by pointing at it.</summary>
	public const int FLAG_MARKER = 16;

	/// <summary>It may reach out of the visible area.</summary>
	public const int FLAG_CANCEL_SCREEN_LIMIT = 32;

	/// <summary>Nothing is registered at all.</summary>
	public const int FLAG_CANCEL_COMPONENT = 64;

	/// <summary>It gets an outline.</summary>
	public const int FLAG_TOUCH_RECT = 128;

	/// <summary>It is filled with a pulsing light.</summary>
	public const int FLAG_TOUCH_F_RECT = 256;
	public const int FLAG_SCROLL_BAR_ADD_MARGIN = 512;

	/// <summary>Only takes touches that went down on a rectangle of the same id.</summary>
	public const int FLAG_SAME_ID = 1024;

	/// <summary>It is lit while it is touched.</summary>
	public const int FLAG_TOUCH_LIGHT = 2048;

	/// <summary>Two fingers, and the wheel, zoom what lies below.</summary>
	public const int FLAG_PINCH_THROUGH = 4096;

	/// <summary>Its picture is round: the mouse misses it at the corners.</summary>
	public const int FLAG_ROUND = 8192;

	/// <summary>Two quick clicks are one: the second would use it up unread, or take its tick away.</summary>
	public const int FLAG_CAREFUL = 16384;

	public int flag;

	/// <summary>Flags that don't count even if they are set.</summary>
	public int denyFlag;

	/// <summary>The steps that drags are counted in, in the surface's own pixels; 0 for none.</summary>
	public float dragGridW;
	public float dragGridH;

	/// <summary>
	/// A grid whose cells drags are told in: x, y, width, height, columns, rows. Two more numbers may tell the first of some
	/// cells that count as one, and how many they are.
	/// </summary>
	public int[] dragCell;

	/// <summary>Whatever the handler needs.</summary>
	public int[] args;

	/// <summary>By how much fingers reach it beside the rectangle: left, right, top, bottom.</summary>
	public int[] margin;

	/// <summary>By how much the mouse reaches it there, in the same order; null where no more is drawn than the rectangle.</summary>
	public int[] mouseMargin;

	/// <summary>Rectangles that share a bit don't overlap: they are cut.</summary>
	public int collisionBits;
	public int[] extendValues;

	/// <summary>The keys that it stands for.</summary>
	public int[] keys;

	/// <summary>Is it taken?</summary>
	public bool Lock;

	/// <summary>How many keep it beyond the frame.</summary>
	public int hasCount;

	/// <summary>Gets the rectangle's events instead of the form and the surface.</summary>
	public OnTouchEventDelegate onTouchEvent;

	private static readonly List<TouchOption> buffer = [];

	// An option that is taken again mostly gets numbers of the same kind, so each kind has an array to be written to.
	private int[] dragCellBuf_ = [];
	private int[] argsBuf_ = [];
	private int[] marginBuf_ = [];
	private int[] mouseMarginBuf_ = [];
	private int[] extendValuesBuf_ = [];
	private int[] keysBuf_ = [];

	private TouchOption()
	{
	}

	public delegate void OnTouchEventDelegate(TouchEvent evt);

	public static TouchOption Create() => Create(0);

	public static TouchOption Create(ReadOnlySpan<int> args, int flag = 0) => Create(flag).Arg(args);

	public static TouchOption Create(int flag)
	{
		TouchOption option = buffer.Find(static option => !option.Lock);
		if (option == null)
		{
			option = new TouchOption();
			buffer.Add(option);
		}
		option.Lock = true;
		option.hasCount = 0;
		option.flag = flag;
		option.denyFlag = 0;
		option.dragGridW = option.dragGridH = 0;
		option.dragCell = option.args = option.margin = option.mouseMargin = option.extendValues = option.keys = null;
		option.collisionBits = 0;
		option.onTouchEvent = null;
		return option;
	}

	/// <summary>Drags are told in steps of this size.</summary>
	public static TouchOption Drag(float gridX, float gridY, int flag = 0)
	{
		TouchOption option = Create(flag);
		option.dragGridW = gridX;
		option.dragGridH = gridY;
		return option;
	}

	/// <summary>Drags are told by the cell of a grid that they reach.</summary>
	public static TouchOption Drag(int x, int y, int w, int h, int xcells, int ycells, int flag = 0) =>
		Create(flag).DragCell(x, y, w, h, xcells, ycells);

	/// <inheritdoc cref="Drag(int, int, int, int, int, int, int)"/>
	public TouchOption DragCell(int x, int y, int w, int h, int xcells, int ycells)
	{
		dragCell = Write(ref dragCellBuf_, x, y, w, h, xcells, ycells);
		return this;
	}

	public TouchOption Arg(params ReadOnlySpan<int> args)
	{
		this.args = Write(ref argsBuf_, args);
		return this;
	}

	/// <summary>Replaces the flags.</summary>
	public TouchOption Flag(int flag)
	{
		this.flag = flag;
		return this;
	}

	public TouchOption DenyFlag(int denyFlag)
	{
		this.denyFlag = denyFlag;
		return this;
	}

	public TouchOption Margin(int left, int right, int top, int bottom)
	{
		margin = Write(ref marginBuf_, left, right, top, bottom);
		return this;
	}

	public TouchOption MouseMargin(int left, int right, int top, int bottom)
	{
		mouseMargin = Write(ref mouseMarginBuf_, left, right, top, bottom);
		return this;
	}

	/// <summary>Adds collision bits.</summary>
	public TouchOption Collision(int bits)
	{
		collisionBits |= bits;
		return this;
	}

	public TouchOption ExtendValues(params ReadOnlySpan<int> values)
	{
		extendValues = Write(ref extendValuesBuf_, values);
		return this;
	}

	public TouchOption Keys(params ReadOnlySpan<int> keys)
	{
		this.keys = Write(ref keysBuf_, keys);
		return this;
	}

	public TouchOption OnTouchEvent(OnTouchEventDelegate method)
	{
		onTouchEvent = method;
		return this;
	}

	/// <summary>Has it any of these flags?</summary>
	public bool Check(int bit) => (flag & ~denyFlag & bit) != 0;

	/// <summary>Gives back all that nobody keeps beyond the frame.</summary>
	internal static void Unlock()
	{
		foreach (TouchOption option in buffer)
		{
			if (option.hasCount < 1)
				option.Lock = false;
		}
	}

	/// <summary>Another option of the pool with the same content.</summary>
	internal TouchOption Copy()
	{
		TouchOption copy = Create(flag);
		copy.denyFlag = denyFlag;
		copy.dragGridW = dragGridW;
		copy.dragGridH = dragGridH;
		copy.collisionBits = collisionBits;
		copy.onTouchEvent = onTouchEvent;
		copy.dragCell = Copy(dragCell, ref copy.dragCellBuf_);
		copy.args = Copy(args, ref copy.argsBuf_);
		copy.margin = Copy(margin, ref copy.marginBuf_);
		copy.mouseMargin = Copy(mouseMargin, ref copy.mouseMarginBuf_);
		copy.extendValues = Copy(extendValues, ref copy.extendValuesBuf_);
		copy.keys = Copy(keys, ref copy.keysBuf_);
		return copy;
	}

	private static int[] Copy(int[] values, ref int[] buffer) => values == null ? null : Write(ref buffer, values);

	private static int[] Write(ref int[] buffer, params ReadOnlySpan<int> values)
	{
		if (buffer.Length != values.Length)
			buffer = new int[values.Length];
		values.CopyTo(buffer);
		return buffer;
	}
}
