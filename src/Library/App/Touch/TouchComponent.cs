using System;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.surface;

/// <summary>A rectangle that can be touched. What is drawn registers it on its surface, anew in every frame.</summary>
public class TouchComponent
{
	/// <summary>The least size that the mouse can hit with ease, in the surface's own pixels.</summary>
	private const int MOUSE_SIZE = 12;

	public SurfaceBase surface_;

	/// <summary>What kind of thing it is.</summary>
	public int id = -1;

	/// <summary>Where fingers touch it, in the surface's own pixels. They are thick, so it reaches beyond what is drawn.</summary>
	public int x;
	public int y;
	public int width;
	public int height;

	/// <summary>Where it is drawn, in the same pixels. There the mouse hits it.</summary>
	public Rect drawn;

	/// <summary>Which one of its kind it is.</summary>
	public int value;
	public TouchOption option;

	/// <summary>Where effects of touching it are shown; the largest number for nowhere.</summary>
	public int paintX = int.MaxValue;
	public int paintY = int.MaxValue;
	public int paintFrame;

	/// <summary>Is it in use?</summary>
	public bool isLock;

	/// <summary>How many keep it beyond the frame.</summary>
	public int hasCount;

	/// <summary>The widget that registered it, or null.</summary>
	public UIComponent component;

	/// <summary>Id and value in one number.</summary>
	public static long GetKey(int id, int value) => BitUtil.Join(id, value);

	public static int GetId(long key) => (int)(key >> 32);

	public static int GetValue(long key) => (int)key;

	public long GetKey() => GetKey(id, value);

	/// <summary>Has its option any of these flags?</summary>
	public bool Check(int bit) => option?.Check(bit) ?? false;

	/// <summary>Of the rectangles under a touch, the highest gets it first. Those that pictures keep come last.</summary>
	public int GetPriority()
	{
		int flag = option?.flag ?? 0;
		if (BitUtil.Check(flag, TouchOption.FLAG_TOP_PRIORITY))
			return 3;
		if (BitUtil.Check(flag, TouchOption.FLAG_MAX_PRIORITY))
			return 2;
		if (BitUtil.Check(flag, TouchOption.FLAG_MIN_PRIORITY))
			return 0;
		return hasCount > 0 ? -10 : 1;
	}

	public void SetPaint(int x, int y)
	{
		paintX = x;
		paintY = y;
	}

	public void SetPaint(int x, int y, int frame)
	{
		SetPaint(x, y);
		paintFrame = frame;
	}

	/// <summary>Orders by priority. Equal ones keep their order.</summary>
	internal static void Sort(Span<TouchComponent> components)
	{
		for (int i = 1; i < components.Length; i++)
		{
			TouchComponent component = components[i];
			int priority = component.GetPriority();
			int place = i;
			for (; place > 0 && components[place - 1].GetPriority() > priority; place--)
				components[place] = components[place - 1];
			components[place] = component;
		}
	}

	/// <summary>
	/// Where it can be touched. The mouse hits a thing wherever it is drawn, and nowhere else. Only what is very small gets a little of what
	/// fingers have.
	/// </summary>
	public Rect GetArea(bool isMouse)
	{
		if (!isMouse)
			return new Rect(x, y, width, height);
		int spareX = Math.Max(MOUSE_SIZE - drawn.Width, 0) / 2;
		int spareY = Math.Max(MOUSE_SIZE - drawn.Height, 0) / 2;
		int left = Math.Min(drawn.X, Math.Max(x, drawn.X - spareX));
		int top = Math.Min(drawn.Y, Math.Max(y, drawn.Y - spareY));
		int right = Math.Max(drawn.Right, Math.Min(x + width, drawn.Right + spareX));
		int bottom = Math.Max(drawn.Bottom, Math.Min(y + height, drawn.Bottom + spareY));
		return new Rect(left, top, right - left, bottom - top);
	}

	/// <summary>Is it under a finger, or under the mouse?</summary>
	internal bool Contains(int x, int y, bool isMouse)
	{
		Rect area = GetArea(isMouse);
		return area.Contains(x, y) && (!isMouse || !Check(TouchOption.FLAG_ROUND) || IsInside(area, x, y));
	}

	/// <summary>Is a pixel inside the ellipse that fills a rectangle?</summary>
	private static bool IsInside(Rect area, int x, int y)
	{
		float across = (2 * (x - area.X) + 1f) / area.Width - 1;
		float down = (2 * (y - area.Y) + 1f) / area.Height - 1;
		return across * across + down * down <= 1;
	}

	/// <summary>Keeps it and its option beyond the frame.</summary>
	internal void Hold()
	{
		hasCount++;
		if (option != null)
			option.hasCount++;
	}

	/// <summary>Ends one <see cref="Hold"/>.</summary>
	internal void Release()
	{
		hasCount--;
		if (option != null)
			option.hasCount--;
	}

	/// <summary>Takes it for this frame.</summary>
	internal void Lock()
	{
		isLock = true;
		if (option != null)
			option.Lock = true;
	}
}
