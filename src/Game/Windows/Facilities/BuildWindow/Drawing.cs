/*
 * Draws the build window from the state that Init and Update have left: the frame, the cells in
 * view, the tabs, a scroll bar, and the bar with the price. Draw works out the window's full area
 * once and hands it on, so that GetCell and GetTab place things where they will stand in the end.
 * While the window opens, Grow only narrows what is seen of them through clips. DrawCell and
 * AddScrollBar also register touch areas, so input by touch depends on the drawing.
 */
using System;
using R;
using ui;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

// A window of cells of its own making. What the cursor is on stands on the bar below, with its price.
internal sealed partial class BuildWindow
{
	/// <summary>For how many frames it grows.</summary>
	private const int OPENING_TIME = 3;

	// Between the window's edge and its cells.
	private const int LEFT = 4;
	/// <summary>
	/// Wider than the left side, since the scroll bar stands here: 3 wide, from 8 before the
	/// window's edge.
	/// </summary>
	private const int RIGHT = 10;
	private const int BOTTOM = 4;
	private const int TAB_MARGIN = 3;

	/// <summary>Between two cells, and two tabs.</summary>
	private const int GAP = 1;

	private static Rect CellSize => Uif.Box.GetBRect();

	/// <summary>
	/// Update raises frame_ before it compares, so keys count from the third update on, just when
	/// this turns false.
	/// </summary>
	private bool IsOpening => frame_ < OPENING_TIME;

	public override void Draw(Graphics g)
	{
		Rect window = GetWindow();
		DrawFrame(g, Grow(window));
		BuildEntry[] entries = Shown.Entries;
		Point site = Point.Null;
		for (int place = 0; place < ROWS * COLUMNS; place++)
		{
			// Places count on the screen, indexes in the list. Scrolled down by one row, place 0
			// shows entry 2.
			int index = Form.scrollValue_ * COLUMNS + place;
			Rect cell = GetCell(window, place);
			DrawCell(g, cell, index);
			if (index < entries.Length && entries[index] is SiteEntry)
				site = new Point(cell.Center.X, cell.Y + 8, 0);
		}
		for (int i = 0; i < tabs_.Length; i++)
			DrawTab(g, GetTab(window, i), i);
		if (!IsOpening)
			AddScrollBar(g, window);
		if (tabs_.Length > 1)
			Form.DrawTabArrows(g, window.X, window.Right, window.Y + 9);
		if (site != Point.Null && !apdat_.CheckAlreadyEvent(data.EventData.ID_HAZIMETE_SETTI_KANRYOU))
			Com.FingerD3.Draw(g, site.X, site.Y, Form.update_ % Com.FingerD3.GetMaxFrame(), -1);
		if (Chosen is { } chosen)
			AppDraw.DrawPriceBar(g, chosen.Name, chosen.Price, chosen.Points);
		else
			AppDraw.DrawBottomBar(g);
	}

	/// <summary>
	/// Adds up margins, tabs and cells, then centers the sum. With cells of W by H the window is 2W
	/// + 15 wide and TabHeight + 3H + 11 high.
	/// </summary>
	private static Rect GetWindow()
	{
		int width = LEFT + COLUMNS * (CellSize.Width + GAP) - GAP + RIGHT;
		int height = TAB_MARGIN + SubForm.TabHeight + 2 * GAP + ROWS * (CellSize.Height + GAP) - GAP + BOTTOM;
		Rect window = new((view_.GetGameWidth() - width) / 2, (view_.GetGameHeight() - height - 20) / 2 + 9, width, height);
		// Soft keys may lie over its lower corners.
		if (window.X < view_.GetSideSoftWidth())
			window.Y = Math.Min(window.Y, Math.Max(view_.GetGameHeight() - view_.GetSideSoftHeight() - height, AppDraw.TOPBAR_HEIGHT));
		return window;
	}

	private static Rect GetCell(Rect window, int place)
	{
		Rect size = CellSize;
		return new Rect(
			window.X + LEFT + place % COLUMNS * (size.Width + GAP),
			window.Y + TAB_MARGIN + SubForm.TabHeight + 2 * GAP + place / COLUMNS * (size.Height + GAP), size.Width, size.Height);
	}

	/// <summary>
	/// All tabs are equally wide, and a remainder of the division stays free at the right. Three
	/// tabs in a window of 200 get (200 - 6 - 2) / 3 = 64 each, and start at 3, 68 and 133.
	/// </summary>
	private Rect GetTab(Rect window, int index)
	{
		int width = (window.Width - 2 * TAB_MARGIN - GAP * (tabs_.Length - 1)) / tabs_.Length;
		return new Rect(window.X + TAB_MARGIN + index * (width + GAP), window.Y + TAB_MARGIN, width, SubForm.TabHeight);
	}

	/// <summary>As much of an area as is there while the window opens.</summary>
	private Rect Grow(Rect area) => new(
		area.X, area.Y, Graph.Easing(0, area.Width, OPENING_TIME, frame_, 0), Graph.Easing(0, area.Height, OPENING_TIME, frame_, 0));

	private static void DrawFrame(Graphics g, Rect window)
	{
		g.FillRect(window.X, window.Y, window.Width, window.Height, GetColor(3));
		g.DrawRect2(window.X, window.Y, window.Width, window.Height, GetColor(0));
		// The next outline starts at the same corner but is one smaller, so it covers this one
		// except at the right and the bottom.
		g.DrawRect2(window.X + 1, window.Y + 1, window.Width - 2, window.Height - 2, GetColor(2));
		g.DrawRect2(window.X + 1, window.Y + 1, window.Width - 3, window.Height - 3, GetColor(1));

		static int GetColor(int frame) => Uif.Color.GetPixel(frame, 0, 0, 0);
	}

	private void DrawCell(Graphics g, Rect cell, int index)
	{
		bool isChosen = index == Form.select_;
		Rect inside = Grow(cell);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		Uif.Box.Draw(g, cell.X, cell.Y, isChosen ? 1 : 0, -1);
		g.PopClip();
		// Past the end of the list the box stays empty, yet it still gets a touch area; Chosen is
		// null there.
		BuildEntry entry = index < Shown.Entries.Length ? Shown.Entries[index] : null;
		if (entry != null)
		{
			g.PushClip(cell.X + 3, cell.Y + 3, inside.Width - 6, inside.Height - 7);
			entry.Draw(g, cell);
			g.PopClip();
		}
		if (entry?.IsNew == true && !IsOpening)
			apdat_.DrawNew(g, cell.X - 1, cell.Y + (MyFormBase.LanguageAddVersion() ? 1 : -2), Form.draw_, false, 0);
		if (isChosen && !IsOpening)
			Com.FingerR.Draw(g, cell.X - 5, cell.Center.Y - 6);
		// Other lists are as wide as the view. These cells lie side by side, and no click gets lost between them.
		TouchOption option = TouchOption.Create(TouchOption.FLAG_MARKER).Margin(index % COLUMNS == 0 ? 10 : 0, 0, 0, 0).MouseMargin(0, GAP, 0, GAP);
		// The touch carries the entry's index, not its place on the screen, so it stays right when
		// the list is scrolled.
		ZvGameView.AddTouch(g, ZvGameView.ID_SLIST, cell.X, cell.Y, cell.Width, cell.Height, ZvGameView.VALUE_SELECT | index, option);
	}

	private void DrawTab(Graphics g, Rect tab, int index)
	{
		Rect inside = Grow(tab);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		Form.DrawTab(g, tab, tabs_[index].Name, index);
		g.PopClip();
		if (tabs_[index].IsNew && !IsOpening)
			Form.DrawNewOnTab(g, tab);
	}

	private void AddScrollBar(Graphics g, Rect window)
	{
		int top = GetCell(window, 0).Y + 1;
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR2, window.Right - 8, top, 3, window.Bottom - top - 5, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([Shown.Rows, ROWS, ZvGameView.VALUE_SELECT, COLUMNS]));
	}
}
