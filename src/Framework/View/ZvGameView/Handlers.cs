using System;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.System;

namespace zorva.framework.view;

// What touches do to each kind of things. A value that names a key presses it; any other is set.
public partial class ZvGameView
{
	/// <summary>Milliseconds after which a held arrow turns page after page.</summary>
	private const int PAGE_HOLD = 500;

	/// <summary>Pixels a second by which the picture of a touched arrow drifts to where it points.</summary>
	private const int EFFECT_SPEED = 10;

	/// <summary>When an arrow that turns pages was pressed last, in milliseconds.</summary>
	public long PagePressTime_ { get; private set; }

	/// <summary>Shows a short animation that answers a touch.</summary>
	/// <param name="id">Its kind.</param>
	/// <param name="x">In the view's own pixels, as <paramref name="y"/>.</param>
	/// <param name="seb">What was touched; null where the kind needs none.</param>
	/// <param name="c">What was touched, or null.</param>
	public ZvTouchEffect AddEffect(int id, int x, int y, Seb seb, int frame, TouchComponent c) =>
		effMan_.AddEffect(this, id, x, y, c, seb == null ? null : new ZvTouchEffect.ButtonPicture(seb, frame, 0.75f, 0.75f));

	/// <summary>An arrow that presses a key as long as it is held.</summary>
	public void OnTouchDlgPage(int type, int v, TouchEvent e)
	{
		int key = GetKey(e.component, KeyOf(v));
		if (type == TouchEvent.TYPE_DOWN)
		{
			canvas_.KeyDown(key, true);
			AddArrowEffect(e.component, e.component.paintFrame == Dir.LEFT, v == KEYID_LEFT);
		}
		else if (IsOver(type))
			canvas_.KeyUp(key);
	}

	public void OnTouchDlgCmd(int type, int v, TouchEvent e)
	{
		if (!IsChoice(type))
			return;
		Set(v, e.component);
		if (e.endsPress)
			canvas_.KeyClick(GetKey(e.component, Canvas.KEY_SELECT));
	}

	/// <summary>The first tap may only mark it, and so does a touch that comes from elsewhere.</summary>
	public void OnTouchDlgSel(int type, int v, TouchEvent e)
	{
		if (!IsChoice(type))
			return;
		Set(v, e.component);
		if (type == TouchEvent.TYPE_UP && DoMarker(e.component) && e.endsPress)
			canvas_.KeyClick(GetKey(e.component, Canvas.KEY_SELECT));
	}

	public void OnTouchList(int type, int v, TouchEvent e) => OnTouchDlgSel(type, v, e);

	public void OnTouchScrollList(int type, int v, TouchEvent e) => OnTouchDlgSel(type, v, e);

	public void OnTouchButton(int type, int v, TouchEvent e) => OnTouchDlgSel(type, v, e);

	public void OnTouchPlusMinus(int type, int v, TouchEvent e) => OnTouchDlgCmd(type, v, e);

	public void OnTouchKeyClick(int type, int v, TouchEvent e)
	{
		if (type == TouchEvent.TYPE_CLICK)
			SetOrClick(v, e.component);
	}

	/// <summary>The key doesn't count as newly pressed.</summary>
	public void OnTouchKeyPress(int type, int v, TouchEvent e)
	{
		int key = GetKey(e.component, SelectOr(v));
		if (type == TouchEvent.TYPE_DOWN && !IsKey(v))
			Set(v, e.component);
		else if (type == TouchEvent.TYPE_DOWN)
			canvas_.KeyDown(key, false);
		else if (IsOver(type) && IsKey(v))
			canvas_.KeyUp(key);
	}

	public void OnTouchKeyDown(int type, int v, TouchEvent e)
	{
		if (type == TouchEvent.TYPE_DOWN)
			SetOrClick(v, e.component);
	}

	public void OnTouchKeyUp(int type, int v, TouchEvent e)
	{
		if (type == TouchEvent.TYPE_UP)
			SetOrClick(v, e.component);
	}

	/// <summary>An arrow that presses a key as long as it is held, and may set a value too.</summary>
	public void OnTouchArrowPress(int type, int v, TouchEvent e)
	{
		int id = e.component.id;
		int key = (IsKey(v), id) switch
		{
			(true, _) => GetKey(e.component, SelectOr(v)),
			(_, ID_ARROWPRESS_L) => GetKey(e.component, Canvas.KEY_LEFT),
			(_, ID_ARROWPRESS_R) => GetKey(e.component, Canvas.KEY_RIGHT),
			_ => 0,
		};
		if (type == TouchEvent.TYPE_DOWN)
		{
			if (!IsKey(v))
				Set(v, e.component);
			if (key != 0)
				canvas_.KeyDown(key, true);
		}
		else if (type == TouchEvent.TYPE_CLICK)
		{
			bool left = IsLeftArrow(id, e.component.paintFrame);
			AddArrowEffect(e.component, left, left || v == KEYID_LEFT);
		}
		else if (IsOver(type) && key != 0)
			canvas_.KeyUp(key);
	}

	/// <summary>Sets its value, and again and again while it is held.</summary>
	public void OnTouchPagePress(int type, int v, TouchEvent e)
	{
		bool left = e.component.id == ID_PAGE_L;
		int key = GetKey(e.component, left ? Canvas.KEY_LEFT : Canvas.KEY_RIGHT);
		switch (type)
		{
			case TouchEvent.TYPE_DOWN:
				PagePressTime_ = JSystem.CurrentTimeMillis();
				Set(v, e.component);
				canvas_.KeyDown(key, true);
				break;
			case TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_CANCEL:
				canvas_.KeyUp(key);
				break;
			case TouchEvent.TYPE_CLICK:
				AddArrowEffect(e.component, left, left);
				break;
			case TouchEvent.TYPE_ON when JSystem.CurrentTimeMillis() - PagePressTime_ > PAGE_HOLD:
				Set(v, e.component);
				break;
		}
	}

	/// <summary>A drag scrolls. The cursor's row may go with it.</summary>
	public void OnTouchVScrollBar(int type, int v, TouchEvent e)
	{
		if (type is not (TouchEvent.TYPE_CELL_DRAG or TouchEvent.TYPE_GRID_DRAG) || e.dy == int.MaxValue)
			return;
		(int total, int visible, int cursor, _) = GetListArgs(e.component);
		int before = Get(v);
		int position = Math.Max(Math.Min(type == TouchEvent.TYPE_CELL_DRAG ? e.dy : before + e.dy, total - visible), 0);
		if (position == before)
			return;
		Set(TouchValue.KindOf(v), position, e.component);
		if (cursor == -1)
			return;
		// The second kind of bars belongs to lists with two columns.
		bool columns = e.component.id == ID_VSCROLLBAR2;
		int row = Math.Max(Get(cursor) + (columns ? 2 : 1) * (position - before), 0);
		Set(TouchValue.KindOf(cursor), columns ? row : Math.Min(row, total - 1), e.component);
	}

	/// <summary>Whoever holds a row beyond the list's end moves the cursor on, and the list with it.</summary>
	public void OnTouchVScrollButton(int type, int v, TouchEvent e)
	{
		(int total, int visible, int cursor, int step) = GetListArgs(e.component);
		if (type != TouchEvent.TYPE_ON || cursor == -1)
			return;
		int item = Get(cursor);
		if (TouchValue.NumberOf(v) == 1 && item / step < total - 1)
			Set(TouchValue.KindOf(cursor), item += step, e.component);
		else if (TouchValue.NumberOf(v) == 0 && item / step > 0)
			Set(TouchValue.KindOf(cursor), item -= step, e.component);
		int before = Get(v);
		int scroll = Math.Min(Math.Max(before, item / step - visible + 1), item / step);
		scroll = Math.Min(scroll, Math.Max(total - visible, 0));
		if (scroll != before)
			Set(TouchValue.KindOf(v), scroll, e.component);
	}

	/// <summary>A touch beside what is marked ends its marker. Scroll bars don't.</summary>
	public void OnTouchUnMarker(int type, int v, TouchEvent e)
	{
		if (type is not (TouchEvent.TYPE_DOWN or TouchEvent.TYPE_UP or TouchEvent.TYPE_DRAG))
			return;
		if (type == TouchEvent.TYPE_DOWN)
			markComponentFrame_ = 0;
		bool scrolls = type != TouchEvent.TYPE_DRAG
			&& (GetTouchEventId(ID_VSCROLLBAR, type) ?? GetTouchEventId(ID_VSCROLLBAR2, type) ?? GetTouchEventId(ID_VSCROLLBAR3, type)) != null;
		if (!scrolls && markComponentKey_ != NO_MARKER && GetTouchEventKey(markComponentKey_, type) == null)
			ClearMarker();
	}

	public void OnTouchCamera(int type, int v, TouchEvent e)
	{
	}

	public void OnTouchTrackBar(int type, int v, TouchEvent e)
	{
		if (type == TouchEvent.TYPE_CELL_DRAG)
			Set(TouchValue.KindOf(v), e.dx, e.component);
	}

	public void OnTouchOver(int type, int v, TouchEvent e)
	{
		if (type == TouchEvent.TYPE_ON)
			Set(v, e.component);
	}

	public void OnTouchChat(int type, int v, TouchEvent e)
	{
		if (e.endsPress && Config.URL_CHAT != "")
			Canvas.OpenBrowser(Config.URL_CHAT);
	}

	public void OnTouchTab(int type, int v, TouchEvent e)
	{
		if (IsChoice(type))
			Set(v, e.component);
	}

	/// <summary>Presses the soft key that leads back.</summary>
	public void OnTouchBack(int type, int v, TouchEvent e)
	{
		if (type == TouchEvent.TYPE_CLICK)
			canvas_.KeyClick(canvas_.GetShowBackSoftKey());
	}

	/// <summary>Is something chosen, for now or for good?</summary>
	private static bool IsChoice(int type) => type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER;

	/// <summary>Does a held thing come to an end?</summary>
	private static bool IsOver(int type) => type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL;

	private static int KeyOf(int v) => 1 << v;

	private static int SelectOr(int v) => v == 0 ? Canvas.KEY_SELECT : KeyOf(v);

	/// <summary>What a scroll bar knows of its list: rows, visible rows, the kind of the cursor's value or -1, and items in a row.</summary>
	private static (int Total, int Visible, int Cursor, int Step) GetListArgs(TouchComponent component)
	{
		int[] args = component.option.args;
		return (args[0], args[1], args.Length > 2 ? args[2] : -1, args.Length > 3 ? args[3] : 1);
	}

	private void SetOrClick(int v, TouchComponent component)
	{
		if (IsKey(v))
			canvas_.KeyClick(GetKey(component, SelectOr(v)));
		else
			Set(v, component);
	}

	/// <param name="left">Does the arrow point to the left?</param>
	/// <param name="drift">Does its picture drift to the left?</param>
	internal void AddArrowEffect(TouchComponent component, bool left, bool drift) =>
		AddEffect(ZvTouchEffect.ID_BUTTON, component.paintX, component.paintY, Art.Arrow, left ? 1 : 3, component).vx_ =
			drift ? -EFFECT_SPEED : EFFECT_SPEED;
}
