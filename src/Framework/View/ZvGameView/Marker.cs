using System;
using System.Collections.Generic;
using zorva.vessa.surface;
using zorva.vessa.ui;
using Art = R.Framework.System;

namespace zorva.framework.view;

// The blinking frame around what a first tap has chosen. It is painted last, on top of all forms.
public partial class ZvGameView
{
	/// <summary>A thing with a frame around it, for <see cref="AddDelayPaintBuffer"/>.</summary>
	public const int MARKER_AROUND = 0;

	/// <summary>A thing with a frame inside it, as far as there is room.</summary>
	public const int MARKER_INSIDE = 1;

	private const int NO_MARKER = -1;

	/// <summary>The steps in which the frame grows and fades.</summary>
	private const int MARKER_STEPS = 6;

	/// <summary>What lies on the picture of a marker's edge but belongs to its corners.</summary>
	private const int MARKER_CORNERS = 8;

	private readonly List<(int Kind, int X, int Y, int Width, int Height, float Scale)> delayPaintBuffer_ = [];

	/// <summary>Id and value of what is marked, in one number.</summary>
	private long markComponentKey_ = NO_MARKER;

	/// <summary>The widget that it belongs to, or null.</summary>
	private UIComponent markComponentCom_;
	private int markComponentFrame_;

	/// <summary>Is this the marked one, among the things of the present widget?</summary>
	public static bool CheckMarker(int id, int value) => CheckMarker(TouchComponent.GetKey(id, value));

	/// <inheritdoc cref="CheckMarker(int, int)"/>
	/// <param name="key">Id and value in one number.</param>
	public static bool CheckMarker(long key) =>
		instance_ != null && instance_.markComponentKey_ == key && instance_.markComponentCom_ == UIComponent.Current;

	public static void ClearMarker()
	{
		if (instance_ == null)
			return;
		instance_.markComponentKey_ = NO_MARKER;
		instance_.markComponentCom_ = null;
		instance_.markComponentFrame_ = 0;
	}

	/// <summary>Marks a thing that was tapped, if it wants to be marked first.</summary>
	/// <returns>Does the tap count?</returns>
	public static bool DoMarker(TouchComponent com)
	{
		if (!com.Check(TouchOption.FLAG_MARKER) || CheckMarker(com.GetKey()))
			return true;
		instance_.SetMarker(com.id, com.value);
		return false;
	}

	/// <summary>
	/// Pointing is the mouse's first touch: what wants to be marked first is marked as soon as the mouse is on it, and one click chooses it.
	/// </summary>
	public override void DoPoint(TouchComponent c)
	{
		if (c == null || !c.Check(TouchOption.FLAG_MARKER))
		{
			ClearMarker();
			return;
		}
		UIComponent.Current = c.component;
		if (!CheckMarker(c.GetKey()))
			Set(c.value, c);
		DoMarker(c);
		UIComponent.Current = null;
	}

	/// <summary>Marks a thing of the present widget.</summary>
	public void SetMarker(int id, int value)
	{
		markComponentKey_ = TouchComponent.GetKey(id, value);
		markComponentCom_ = UIComponent.Current;
	}

	/// <summary>Draws the frame of a marker.</summary>
	public static void DrawMarker(Graphics g, int x, int y, int width, int height)
	{
		int right = x + Math.Max(width, MARKER_CORNERS);
		int bottom = y + Math.Max(height, MARKER_CORNERS);
		Art.Marker.Draw(g, x, y, 0, -1);
		Art.Marker.Draw(g, right, y, 1, -1);
		Art.Marker.Draw(g, right, bottom, 2, -1);
		Art.Marker.Draw(g, x, bottom, 3, -1);
		if (height > MARKER_CORNERS)
		{
			DrawEdge(g, x, y, -1, height - MARKER_CORNERS, 4);
			DrawEdge(g, right, y, -1, height - MARKER_CORNERS, 5);
		}
		if (width > MARKER_CORNERS)
		{
			DrawEdge(g, x, y, width - MARKER_CORNERS, -1, 6);
			DrawEdge(g, x, bottom, width - MARKER_CORNERS, -1, 7);
		}
	}

	/// <summary>Has a marker painted once all forms are drawn.</summary>
	/// <param name="g">Its scale counts, its origin doesn't.</param>
	/// <param name="paint">
	/// <see cref="MARKER_AROUND"/> or <see cref="MARKER_INSIDE"/>, then x, y, width and height.
	/// </param>
	public static void AddDelayPaintBuffer(Graphics g, params ReadOnlySpan<int> paint) =>
		instance_.delayPaintBuffer_.Add((paint[0], paint[1], paint[2], paint[3], paint[4], g.GetScale()));

	private static void DrawEdge(Graphics g, int x, int y, int width, int height, int frame) =>
		Art.Marker.DrawRect(g, x, y, width, height, frame, Seb.WrapModes.Magnify, Seb.WrapModes.Magnify);

	private void PaintMarkers(Graphics g)
	{
		(float originX, float originY, float scale) = (g.GetOriginFX(), g.GetOriginFY(), g.GetScale());
		g.PushImageExpand(0.05f);
		foreach (var (kind, x, y, width, height, paintScale) in delayPaintBuffer_)
		{
			g.Scale(paintScale);
			g.SetOrigin(GetX() * 100 / paintScale, GetY() * 100 / paintScale);
			bool inside = kind == MARKER_INSIDE && width > 30 && height > 30;
			int step = markComponentFrame_ / (inside ? 3 : 2) % MARKER_STEPS;
			markComponentFrame_ = (markComponentFrame_ + 1) % int.MaxValue;
			int alpha = Math.Min(255, 256 - 32 * step);
			g.SetRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
			(int left, int top, int right, int bottom) = (kind, inside) switch
			{
				(MARKER_AROUND, _) => (x - 2, y - 3, x + width + 2, y + height + 3),
				(_, true) => (x + 6, y, x + width - 6, y + height),
				_ => (x + 2, y - 3, x + width - 2, y + height + 3),
			};
			DrawMarker(g, left, top, right - left, bottom - top);
			if (step > 0)
				DrawMarker(g, left - step, top - step, right - left + 2 * step, bottom - top + 2 * step);
			g.SetRenderMode();
		}
		delayPaintBuffer_.Clear();
		g.PopImageExpand();
		g.Scale(scale);
		g.SetOrigin(originX, originY);
	}
}
