using R;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>A window with a list of rows that scrolls. The form's cursor is on one of them, or behind the last on a button.</summary>
internal abstract class ListWindow : GameWindow
{
	private static readonly int CURSOR_ROW_COLOR = Graphics.GetColorOfRGB(255, 200, 205);

	/// <summary>Draws the rows that are in view, with the scroll bar, and lets them be touched.</summary>
	/// <param name="count">Of all rows.</param>
	/// <param name="showMax">How many there is room for.</param>
	/// <param name="touch">Flags of a <see cref="TouchOption"/>.</param>
	protected void DrawRows(Graphics g, in WindowInfo window, int count, int showMax, int touch = 0)
	{
		Rect row = GetFirstRow(window);
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, window.Box.Right - 8, row.Y, 6, showMax * row.Height, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([count, showMax, ZvGameView.VALUE_SELECT]));
		for (int i = Form.scrollValue_; i < count && i < Form.scrollValue_ + showMax; i++, row.Y += row.Height)
		{
			if (i == Form.select_)
				GUtil.FillRect(g, row, CURSOR_ROW_COLOR);
			ZvGameView.AddTouch(
				g, ZvGameView.ID_SLIST, row.X, row.Y, row.Width, row.Height, ZvGameView.VALUE_SELECT | i, TouchOption.Create(touch));
			DrawRow(g, row, i);
			if (i == Form.select_)
				Com.FingerR.Draw(g, row.X - 10, row.Y + 8);
		}
	}

	/// <summary>Where the first row in view is, and what stands above a column.</summary>
	protected static Rect GetFirstRow(in WindowInfo window) =>
		new(window.Box.Left + 5, window.Box.Top + 5, window.Box.Width - 17, SubForm.DEFAULT_LIST_HEIGHT);

	protected abstract void DrawRow(Graphics g, Rect row, int index);
}
