using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.System;

namespace zorva.framework.view;

// A button is drawn and registered by one call, so what is seen is what can be touched.
public partial class ZvGamePad
{
	private const int CORNER = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	private readonly Matrix localMatrix_ = new();

	/// <summary>The form that the game begins with or its title screen, if one of them is at the bottom; else null.</summary>
	private static ZvFormBase StartForm =>
		FormManager.GetInstance().GetDownForm() is ZvFormBase form
			&& (form.IsBootForm || form.Engine is ZvBootFormEngine or ZvTitleFormEngine)
			? form
			: null;

	/// <inheritdoc cref="AddTouch(Graphics, float, float, int, int, bool, TouchOption, int)"/>
	public void AddTouch(Graphics g, float x, float y, int id, int value, int anchor) =>
		AddTouch(g, x, y, id, value, true, null, anchor);

	/// <summary>Draws a button and registers it.</summary>
	/// <param name="id">One of <c>ID_*</c>.</param>
	/// <param name="value">The key that it presses; 0 for none.</param>
	/// <param name="enable">Can it be touched?</param>
	/// <param name="opt">May be null.</param>
	/// <param name="anchor">Which point of it lies at x and y.</param>
	public void AddTouch(Graphics g, float x, float y, int id, int value, bool enable, TouchOption opt, int anchor)
	{
		if (id is ID_DEBUG or ID_SKIP or ID_SKIP2 && StartForm != null)
			return;
		if (id is >= ID_SOFT3 and <= ID_SOFTM && IsWebName(GetSoftLabel(id)))
			id = ID_WEB;
		ButtonKind kind = COMPONENTS[id - FIRST_ID];
		RectF size = IsOnFullPad(kind) ? GetBRect(Art.FullPad, GetFrame(kind)) : GetBRect(Art.Button, GetFrame(kind) + 1);
		float[] corner = Graphics.GetAnchorPositionF(x, y, size.Width, size.Height, anchor);
		RectF area = new(corner[0], corner[1], size.Width, size.Height);
		Draw(g, id, kind, area, enable);
		RectF seen = ToPad(g, area);
		if (id is ID_SOFT1 or ID_WEB)
			LeftSoftRect = (Rect)seen;
		else if (id == ID_SOFT2)
			RightSoftRect = (Rect)seen;
		// While a finger slides over the cross key, it touches nothing else.
		if (!enable || TapCursorKey && !IsCursorKey(id))
			return;
		RectF touched = ToPad(g, Extend(area, id, kind));
		TouchComponent component = AddTouch(g, id, touched.X, touched.Y, touched.Width, touched.Height, value, GetOption(id, opt));
		if (component == null)
			return;
		component.SetPaint((int)seen.Center.X, (int)seen.Center.Y);
		// The keys of the cross are rounder than their pictures.
		if (!IsOnFullPad(kind))
			component.drawn = (Rect)seen;
	}

	/// <summary>Registers a rectangle, given in the pad's own pixels.</summary>
	/// <param name="g">Makes no difference.</param>
	/// <returns>Null if it wasn't registered.</returns>
	public TouchComponent AddTouch(Graphics g, int id, float x, float y, float w, float h, int value, TouchOption opt)
	{
		TouchComponent component = AddTouchComponent(id, (int)x, (int)y, (int)w, (int)h, value, opt);
		if (component != null)
			SplitOverlaps(component);
		return component;
	}

	/// <summary>Adds the button with the key that it always presses.</summary>
	private void AddButton(Graphics g, float x, float y, int id, int anchor) =>
		AddTouch(g, x, y, id, COMPONENTS[id - FIRST_ID].Value, anchor);

	private static bool IsCursorKey(int id) => id is >= ID_UP and <= ID_RIGHT;

	private static bool IsOnFullPad(in ButtonKind kind) => kind.Face >= Face.CROSS;

	/// <summary>The first of a button's three frames, or its one frame on the full pad.</summary>
	private static int GetFrame(in ButtonKind kind) => IsOnFullPad(kind) ? kind.Face - Face.CROSS : 3 * (int)kind.Face;

	/// <summary>From where something is drawn to the pad's own pixels.</summary>
	private RectF ToPad(Graphics g, in RectF area)
	{
		(float left, float top, float right, float bottom) = (area.X, area.Y, area.Right, area.Bottom);
		if (g.CheckLocalMatrix())
		{
			Matrix matrix = g.GetLocalMatrix(localMatrix_);
			matrix.MapPoints(ref left, ref top);
			matrix.MapPoints(ref right, ref bottom);
		}
		return new RectF(left + g.GetOriginFX(), top + g.GetOriginFY(), right - left, bottom - top);
	}

	/// <summary>What can be touched of a button that is drawn here.</summary>
	private RectF Extend(in RectF area, int id, in ButtonKind kind)
	{
		const int MENU_MARGIN = 4;
		const int SLIDE = 10;
		const int SLIDE_INWARDS = 5;
		int above = IsSoftTouchMinimum() ? -MENU_MARGIN : kind.Top;
		(int left, int right, int top, int bottom) = (kind.Left, kind.Right, above, kind.Bottom);
		if (TapCursorKey && IsCursorKey(id))
		{
			left += id == ID_RIGHT ? SLIDE_INWARDS : SLIDE;
			right += id == ID_LEFT ? SLIDE_INWARDS : SLIDE;
			top += id == ID_DOWN ? SLIDE_INWARDS : SLIDE;
			bottom += id == ID_UP ? SLIDE_INWARDS : SLIDE;
		}
		return new RectF(area.X - left, area.Y - top, area.Width + left + right, area.Height + top + bottom);
	}

	private TouchOption GetOption(int id, TouchOption option)
	{
		option ??= TouchOption.Create();
		if (id == ID_DIALOG || IsCursorKey(id) || id is ID_SKIP or ID_SKIP2 && Style == Styles.Full)
			return option.Flag(TouchOption.FLAG_THROUGH);
		return Style is Styles.Overlap or Styles.Tiny ? option : option.Flag(option.flag | TouchOption.FLAG_MIN_PRIORITY);
	}

	private void Draw(Graphics g, int id, in ButtonKind kind, in RectF area, bool enable)
	{
		int frame = GetFrame(kind);
		if (IsOnFullPad(kind))
		{
			if (id == ID_SELECT ? CheckFirstTouch(id) : TapCursorKey && CheckTouch(id))
				Draw(g, area.X, area.Y, Art.FullPad, frame, CORNER, ART_SCALE);
			return;
		}
		bool tab = id is ID_PAD or ID_PAD_MINI;
		if (!enable)
		{
			if (tab || GetSoftLabel(id) != null)
				Draw(g, area.X, area.Y, Art.Button, frame, CORNER, ART_SCALE);
			return;
		}
		Draw(g, area.X, area.Y, Art.Button, frame + 1, CORNER, ART_SCALE);
		bool held = CheckFirstTouch(id);
		if (held)
			Draw(g, area.X, area.Y, Art.Button, frame + 2, CORNER, ART_SCALE);
		if (tab)
			Draw(g, area.Center.X, area.Center.Y, Art.PadOn, Style == Styles.Full ? 1 : 0, CENTERED, ART_SCALE);
		else if (GetLabel(id, kind) is { } label)
			DrawLabel(g, id, kind, label, area, held);
	}
}
