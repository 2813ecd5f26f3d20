using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>A window with a list of rows that scrolls. The form's cursor is on one of them, or behind the last on a button.</summary>
internal abstract class ListWindow : GameWindow
{
	protected const string COUNT = "設置数:<0>コ";

	/// <summary>The room for an icon before a name, or for a mark.</summary>
	protected const int ICON = 20;

	/// <summary>Marks are a little wider, and hang over the row's edge.</summary>
	private const int MARK_OVERHANG = 2;

	/// <summary>The number of all rows on the present page.</summary>
	protected abstract int Count { get; }

	/// <summary>How many there is room for: by default, a line or buttons fit below them.</summary>
	protected virtual int RowsInView => SubForm.LIST_H_NUM_CMD;

	protected virtual int RowHeight => SubForm.DEFAULT_LIST_HEIGHT;

	protected virtual int PagesNum => 1;

	/// <summary>Moves the cursor, and hears what the player chooses.</summary>
	public override WindowUpdate Update()
	{
		int page = Form.page_;
		Form.ScrollControl(Count, RowsInView, PagesNum, Form.Buttons.Length > 0 ? Form.Buttons : null);
		if (page != Form.page_)
			ShowPage();
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (Form.select_ < Count)
			Choose(Form.select_);
		else if (Form.select_ < Count + Form.Buttons.Length)
			Press(Form.select_ - Count);
		else if (Count == 0)
			ChooseNothing();
		return WindowUpdate.Done;
	}

	public override void TurnTo(int page)
	{
		if (page == Form.page_)
			return;
		base.TurnTo(page);
		ShowPage();
	}

	/// <summary>Another page was turned to. It has rows of its own.</summary>
	protected virtual void ShowPage() => (Form.select_, Form.scrollValue_) = (0, 0);

	/// <summary>The player has chosen a row.</summary>
	protected virtual void Choose(int index)
	{
	}

	/// <summary>The player wants something of an empty list.</summary>
	protected virtual void ChooseNothing()
	{
	}

	/// <summary>The player has pressed one of the form's buttons.</summary>
	protected virtual void Press(int button)
	{
	}

	/// <summary>Draws the rows that are in view, with the scroll bar, and lets them be touched.</summary>
	/// <param name="touch">
	/// <see cref="TouchOption.FLAG_MARKER"/> where the player should see more of a row before he chooses it: with a second touch, or by one click
	/// of the mouse that points at it.
	/// </param>
	protected void DrawRows(Graphics g, in WindowInfo window, int touch = 0)
	{
		if (Count == 0)
			return;
		Rect row = GetFirstRow(window);
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, window.Box.Right - 8, row.Y, 6, RowsInView * row.Height, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([Count, RowsInView, ZvGameView.VALUE_SELECT]));
		for (int i = Form.scrollValue_; i < Form.scrollValue_ + RowsInView; i++, row.Y += row.Height)
		{
			Paper.DrawRow(g, row, i, i == Form.select_ && i < Count);
			if (i >= Count)
				continue;
			ZvGameView.AddTouch(
				g, ZvGameView.ID_SLIST, row.X, row.Y, row.Width, row.Height, ZvGameView.VALUE_SELECT | i, TouchOption.Create(touch));
			// Some animals are longer than the room for their icon.
			g.PushClip(row.X - MARK_OVERHANG, 0, row.Width + MARK_OVERHANG, view_.GetGameHeight());
			DrawRow(g, row, i);
			g.PopClip();
			if (i == Form.select_)
				Com.FingerR.Draw(g, row.X - 10, row.Center.Y - 1);
		}
	}

	protected abstract void DrawRow(Graphics g, Rect row, int index);

	/// <summary>Where the first row in view is, and what stands above a column.</summary>
	protected Rect GetFirstRow(in WindowInfo window) =>
		new(window.Box.Left + 5, window.Box.Top + 5, window.Box.Width - 17, RowHeight);

	/// <summary>Draws what stands above a column.</summary>
	protected static void DrawHead(Graphics g, in WindowInfo window, string text, int x, int anchor = 0)
	{
		g.SetColor(Paper.WORD);
		g.DrawString(text, x, window.Header.Y, anchor);
	}

	/// <summary>Draws what stands above the last column, in smaller letters if there is too little room.</summary>
	protected static void DrawLastHead(Graphics g, in WindowInfo window, string text, int right, int width) => TextLayout.Draw(
		g, text, right - width, window.Header.Y, width, 12, Paper.WORD, 0, RIGHT_MIDDLE);

	/// <summary>Draws the name in a row, behind the room for an icon. Long ones get smaller letters.</summary>
	/// <param name="width">The room up to the next column.</param>
	/// <param name="icon">The icon's room.</param>
	protected static void DrawName(
		Graphics g, Rect row, string name, int color = GUtil.COLOR_BLACK, int width = 92, int icon = ICON) => TextLayout.Draw(
		g, name, row.X + icon, row.Y, width, row.Height, color, 0, LEFT_MIDDLE);

	/// <summary>Marks a row as new, before its name.</summary>
	protected void DrawNew(Graphics g, Rect row)
	{
		if (IsBlinkOn)
			AppDraw.DrawNew(g, row.X - MARK_OVERHANG, row.Center.Y, Graphics.ANCHOR_MIDDLE, -1, -1);
	}

	/// <summary>Marks a row as what the player has now.</summary>
	protected void DrawNow(Graphics g, Rect row)
	{
		if (IsBlinkOn)
		{
			GUtil.DrawTextLayoutShadow(
				g, "現在", row.X, row.Y, ICON - MARK_OVERHANG, row.Height, Paper.WORD, GUtil.COLOR_WHITE, 0, LEFT_MIDDLE);
		}
	}

	/// <summary>Draws the level of a kind of facility. At the last one, that blinks over it.</summary>
	protected void DrawLevel(Graphics g, ChipModel model, int x, int y)
	{
		GraphicsUtil.DrawNumImage(g, Num.Num06B, model.Level, x, y, 0, CENTERED);
		if (model.Level >= model.GetLevelMax() && IsBlinkOn)
			AppDraw.DrawMax(g, x, y, CENTERED);
	}

	/// <summary>Says why there are no rows.</summary>
	protected static void DrawEmpty(Graphics g, in WindowInfo window, string text)
	{
		const int MARGIN = 4;
		TextLayout.Draw(
			g, text, window.Box.Left + MARGIN, window.Box.Top + MARGIN, window.Box.Width - 2 * MARGIN, window.Box.Height - 2 * MARGIN,
			GUtil.COLOR_BLACK, 4, CENTERED);
	}

	/// <summary>Tells below the list how many there are, and what they cost each month.</summary>
	/// <param name="count"><see cref="COUNT"/> with the number.</param>
	protected static void DrawTotals(Graphics g, in WindowInfo window, string count, long upkeep)
	{
		const int WIDTH = 76;
		int y = window.Footer.Y;
		TextLayout.Draw(
			g, count, window.Box.Left, y, WIDTH, 12, Paper.WORD, 0, LEFT_MIDDLE);
		float coin = GUtil.DrawMoneyImage(g, upkeep, window.Box.Right, y + 1, Graphics.ANCHOR_RIGHT);
		TextLayout.Draw(
			g, "維持費/月", coin - 2 - WIDTH, y, WIDTH, 12, Paper.WORD, 0, RIGHT_MIDDLE);
	}

	/// <summary>Without a value there is a dash.</summary>
	protected static void DrawValue(Graphics g, Seb digits, int value, int x, int y, int anchor)
	{
		if (value > 0)
			GUtil.DrawNumConnmaImage(g, digits, value, x, y, 0, anchor);
		else
			Num.NumYellow.DrawAnchor(g, x, y, GUtil.NUM_FRAME_MINUS, anchor);
	}
}
