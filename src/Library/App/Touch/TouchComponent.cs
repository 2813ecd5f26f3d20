using System;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.surface;

/// <summary>A rectangle that can be touched. What is drawn registers it on its surface, anew in every frame.</summary>
public class TouchComponent
{
	public SurfaceBase surface_;

	/// <summary>What kind of thing it is.</summary>
	public int id = -1;

	/// <summary>In the surface's own pixels.</summary>
	public int x;
	public int y;
	public int width;
	public int height;

	/// <summary>What is drawn of it, in the same pixels. It may be touched beside that, too.</summary>
	public RectF drawn;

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

	internal bool Contains(int x, int y) => x >= this.x && x < this.x + width && y >= this.y && y < this.y + height;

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
