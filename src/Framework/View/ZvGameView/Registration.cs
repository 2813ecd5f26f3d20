using System;
using zorva.common.cfg;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.view;

// Forms and widgets say what can be touched while they draw it. Some things are drawn here, as all forms have the same.
public partial class ZvGameView
{
	/// <summary>How much farther rows reach beside a scroll bar that asks for it.</summary>
	private const int SCROLL_BAR_MARGIN = 120;

	/// <summary>How far above and below a scroll bar can be touched.</summary>
	private const int SCROLL_BAR_REACH = 20;

	private static readonly int[] noMargin_ = [0, 0, 0, 0];

	/// <summary>Did the last scroll bar ask for <see cref="SCROLL_BAR_MARGIN"/>?</summary>
	private bool addScrollMargin_;

	/// <summary>Makes the whole view a thing that can be touched.</summary>
	/// <param name="id">What kind of thing it is: one of <c>ID_*</c>, or a kind that was registered.</param>
	/// <returns>Null if it wasn't registered.</returns>
	public static TouchComponent AddTouch(int id, TouchOption option = null) => AddTouch(id, 0, option);

	/// <inheritdoc cref="AddTouch(int, TouchOption)"/>
	/// <param name="value">What touching it means: a touch value or the number of a key.</param>
	public static TouchComponent AddTouch(int id, int value, TouchOption option = null) =>
		instance_._addTouch(null, id, 0, 0, instance_.GetGameWidth(), instance_.GetGameHeight(), value, option);

	/// <summary>Registers a rectangle.</summary>
	/// <inheritdoc cref="AddTouch(int, int, TouchOption)"/>
	/// <param name="g">Where it is drawn; null for the view's own pixels.</param>
	public static TouchComponent AddTouch(
		Graphics g, int id, float x, float y, float w, float h, int value, TouchOption option = null) =>
		instance_._addTouch(g, id, x, y, w, h, value, option);

	/// <summary>Draws a part of a picture and registers it.</summary>
	/// <param name="u">Where the part begins in the picture, as <paramref name="v"/>.</param>
	/// <inheritdoc cref="AddTouch(int, int, TouchOption)"/>
	public static TouchComponent AddTouch(
		Graphics g, int id, Image image, int x, int y, int u, int v, int w, int h, int value, TouchOption option = null)
	{
		g.DrawImage(image, x, y, u, v, w, h);
		return instance_._addTouch(g, id, x, y, w, h, value, option);
	}

	/// <summary>Registers an arrow at a point.</summary>
	/// <inheritdoc cref="AddTouch(Graphics, int, float, float, Seb, int, int, TouchOption)"/>
	public static TouchComponent AddTouch(Graphics g, int id, float x, float y, int value, TouchOption option = null) =>
		AddTouch(g, id, x, y, null, 0, value, option);

	/// <summary>Registers a frame of a sprite. Arrows are drawn in its middle, with the frame as their direction.</summary>
	/// <param name="sprite">Null for a point.</param>
	/// <inheritdoc cref="AddTouch(Graphics, int, float, float, float, float, int, TouchOption)"/>
	public static TouchComponent AddTouch(
		Graphics g, int id, float x, float y, Seb sprite, int frame, int value, TouchOption option = null)
	{
		Rect size = sprite?.GetBRect(frame) ?? default;
		RectF area = new(x + size.X, y + size.Y, size.Width, size.Height);
		if (g != null && IsArrow(id))
		{
			if (size is { IsEmpty: false, Width: > 0 })
				(x, y) = (area.Center.X, area.Center.Y);
			area = instance_.PaintArrow(g, id, x, y, frame, value, ref option);
		}
		TouchComponent component = instance_._addTouch(g, id, area.X, area.Y, area.Width, area.Height, value, option);
		component?.SetPaint((int)(x + (g?.GetOriginFX() ?? 0)), (int)(y + (g?.GetOriginFY() ?? 0)), frame);
		return component;
	}

	/// <inheritdoc cref="AddTouch(Graphics, int, float, float, float, float, int, TouchOption)"/>
	public TouchComponent _addTouch(Graphics g, int id, float x, float y, float w, float h, int value, TouchOption option)
	{
		TouchComponentData kind = FindTouchComponent(id) ?? throw new ArgumentException($"Nothing is registered as {id}", nameof(id));
		option = id switch
		{
			ID_BUTTON => AddFlags(option, TouchOption.FLAG_SAME_ID),
			ID_DLGCMD => AddFlags(option, TouchOption.FLAG_SAME_ID | TouchOption.FLAG_TOUCH_LIGHT),
			_ => option,
		};
		RectF area = new(x, y, w, h);
		if (g != null)
			DrawControl(g, id, value, ref area, ref option);
		if (option?.Check(TouchOption.FLAG_CANCEL_COMPONENT) == true || !CheckValue(value))
			return null;
		if (g != null && option != null)
			DrawHighlight(g, id, value, area, option);
		if (!registTouch)
			return null;

		(float originX, float originY) = g == null ? default : (g.GetOriginFX(), g.GetOriginFY());
		float scale = g?.GetScale() ?? GetScaleRatio();
		Edges touched = new(area, originX, originY, option?.margin ?? kind.Margin);
		Edges drawn = new(area, originX, originY, option?.mouseMargin ?? noMargin_);
		Adjust(id, value, ref touched, ref drawn, ref option);
		if (kind.IsLimitedView && option?.Check(TouchOption.FLAG_CANCEL_SCREEN_LIMIT) != true)
		{
			(int right, int bottom) = ((int)(GetWidth() * 100 / scale + 0.01f), (int)(GetHeight() * 100 / scale + 0.01f));
			touched.Limit(right, bottom);
			drawn.Limit(right, bottom);
		}
		float ratio = scale / GetScaleRatio();
		Rect place = touched.ToRect(ratio);
		TouchComponent component = AddTouchComponent(id, place.X, place.Y, place.Width, place.Height, value, option);
		component.SetPaint((int)(area.X + originX), (int)(area.Y + originY));
		component.drawn = drawn.ToRect(ratio);
		SplitOverlaps(component);
		return component;
	}

	/// <summary>Negative values are none. Developers are told, and the game ends.</summary>
	private static bool CheckValue(int value)
	{
		if (value >= 0 || !Config.PRINT)
			return true;
		Dialog.Show(Dialog.DIALOG_ERROR, "GameTouch._addTouch", $"valueの値が不正です(value={value})");
		IApplication.GetCurrentApp().Terminate();
		return false;
	}

	private static TouchOption AddFlags(TouchOption option, int flags)
	{
		option ??= TouchOption.Create();
		return option.Flag(option.flag | flags);
	}

	/// <summary>Lets some things be touched in a larger or smaller area than their margins say.</summary>
	private void Adjust(int id, int value, ref Edges touched, ref Edges drawn, ref TouchOption option)
	{
		bool held = CheckFirstTouch(id, value);
		if (id is ID_SLIST or ID_DLGCMD)
			KeepOffWayBack(drawn, ref touched);
		switch (id)
		{
			case ID_SLIST when addScrollMargin_:
				touched.Right += SCROLL_BAR_MARGIN;
				break;
			case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3 when held:
				option = AddFlags(option, TouchOption.FLAG_TOP_PRIORITY);
				break;
			case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3:
				touched.Top -= SCROLL_BAR_REACH;
				touched.Bottom += SCROLL_BAR_REACH;
				break;
			case ID_VSCROLLBTN:
				KeepOffCommands(TouchValue.NumberOf(value) == 0, ref touched, false);
				KeepOffCommands(TouchValue.NumberOf(value) == 0, ref drawn, true);
				break;
			case ID_TRACKBAR when held:
				option = AddFlags(option, TouchOption.FLAG_TOP_PRIORITY);
				touched = drawn = new Edges { Right = GetGameWidth(), Bottom = GetGameHeight() };
				break;
		}
	}

	/// <summary>Whoever touches the screen beside a window wants to leave it, not to choose or to buy what lies near its edge.</summary>
	private void KeepOffWayBack(in Edges drawn, ref Edges touched)
	{
		for (int i = 0; i < GetComponentLength(); i++)
		{
			if (GetComponent(i) is not { id: ID_BACK } back)
				continue;
			if (back.x + back.width <= drawn.Left)
				touched.Left = Math.Max(touched.Left, back.x + back.width);
			if (back.x >= drawn.Right)
				touched.Right = Math.Min(touched.Right, back.x);
			if (back.y >= drawn.Bottom)
				touched.Bottom = Math.Min(touched.Bottom, back.y);
		}
	}

	/// <summary>Cuts the area above or below a list where it would cover commands, save those that give way to all else.</summary>
	private void KeepOffCommands(bool above, ref Edges edges, bool isMouse)
	{
		for (int i = 0; i < GetComponentLength(); i++)
		{
			TouchComponent command = GetComponent(i);
			Rect place = command.GetArea(isMouse);
			if (command.id is not (ID_DLGCMD or ID_DLGSEL) || command.Check(TouchOption.FLAG_MIN_PRIORITY)
				|| !CheckHitRect(
					edges.Left, edges.Top, edges.Right - edges.Left, edges.Bottom - edges.Top, place.X, place.Y, place.Width, place.Height))
				continue;
			if (above)
				edges.Top = place.Bottom;
			else
				edges.Bottom = place.Top;
		}
	}

	private struct Edges(in RectF area, float originX, float originY, int[] margin)
	{
		public int Left = (int)(area.X + originX - margin[0]);
		public int Right = (int)(area.Right + originX + margin[1]);
		public int Top = (int)(area.Y + originY - margin[2]);
		public int Bottom = (int)(area.Bottom + originY + margin[3]);

		public void Limit(int right, int bottom)
		{
			Left = Math.Max(Left, 0);
			Top = Math.Max(Top, 0);
			Right = Math.Min(Right, right);
			Bottom = Math.Min(Bottom, bottom);
		}

		public readonly Rect ToRect(float ratio)
		{
			(int left, int top) = ((int)(Left * ratio), (int)(Top * ratio));
			return new Rect(left, top, (int)(Right * ratio) - left, (int)(Bottom * ratio) - top);
		}
	}
}
