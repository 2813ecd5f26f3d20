/*
 * Lists the shop's shelves that hold goods, and lets the player change what one of them sells.
 * Init takes and sorts the shelves once; Update moves the cursor and opens the facility's window,
 * whose answer is the id of the new goods. Draw lays out the table from the same column widths,
 * then the rows in view, then the foot for the chosen shelf. Update and Draw share Form.select_
 * and Form.scrollValue_, and both rely on RowsInView for how far the list reaches.
 */
using System;
using System.Linq;
using data;
using map;
using R;
using ui;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>All shelves of the shop, in a table that takes the whole height: what has sold best this month comes first.</summary>
internal sealed class StockListWindow : GameWindow
{
	private const int WIDTH = 239;
	private const int TOP = 20;
	private const int HEAD = 15;
	private const int ROW = 18;

	/// <summary>Two lines about the shelf that the cursor is on.</summary>
	private const int FOOT = 36;

	/// <summary>A margin, name, sales, how many were sold, stock, and the scroll bar.</summary>
	private static readonly int[] columns_ = [8, 102, 53, 38, 28, 8];

	private Building[] shelves_;

	private int Height => view_.GetGameHeight() - (view_.GetSensorHousing() == Alignment.None ? 19 : 29);

	/// <summary>
	/// Whole rows only: with a Height of 221, 150 pixels remain for rows, which gives 8 and leaves
	/// 6 pixels empty.
	/// </summary>
	private int RowsInView => (Height - TOP - HEAD - FOOT) / ROW;

	/// <summary>
	/// The order is fixed here; sales made while the window is open change the numbers drawn, but
	/// not the places of the rows.
	/// </summary>
	public override void Init() => shelves_ =
	[
		.. apdat_.mapShop_.buildings_.Where(static shelf => shelf.urimono_ != null && shelf.GetZaikoMax() > 0)
			.OrderByDescending(static shelf => shelf.salesMonth_),
	];

	public override WindowUpdate Update()
	{
		Form.ScrollControl(shelves_.Length, RowsInView, 1, null);
		// The second check covers an empty list, where select_ points at no shelf.
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || Form.select_ >= shelves_.Length)
			return WindowUpdate.GoOn;
		// The cell is kept rather than the shelf, and its building is looked up again when the
		// answer comes.
		MapChip cell = (MapChip)shelves_[Form.select_].Mapchip;
		Form.Push(SubForm.MakeFacilityInfo(cell), answer =>
		{
			// -1 means that nothing was chosen, so the list stays open. With any other answer the
			// goods are set and the list closes as well.
			if (answer.result_ == -1)
				return;
			apdat_.frmShop_.SetGoods((Building)cell.Building, UrimonoData.data[answer.result_]);
			Form.Pop();
		});
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		// A soft key may lie over the lower corner of what is in the middle.
		int left = Math.Max(Math.Min((view_.GetGameWidth() - WIDTH) / 2, view_.GetGameWidth() - view_.GetSideSoftWidth() - WIDTH), 0);
		// The widths in columns_ add up to 237, which is WIDTH less one pixel of frame on either
		// side. Change them together.
		Rect[] columns = GUtil.SplitRectH(new Rect(left + 1, TOP, WIDTH - 2, HEAD), 0, columns_);
		DrawTable(g, left, columns);
		ZvGameView.AddTouch(
			g, ZvGameView.ID_VSCROLLBAR, columns[5].X, TOP + HEAD + 2, columns[5].Width, RowsInView * ROW, ZvGameView.VALUE_SCROLL,
			TouchOption.Create([shelves_.Length, RowsInView, ZvGameView.VALUE_SELECT]).Margin(30, 20, 10, 10));
		// Spans the columns from name to stock, so the margin and the scroll bar stay outside the
		// row's highlight and touch area.
		Rect row = new(columns[1].X, TOP + HEAD + 1, columns[4].Right - columns[1].X - 1, ROW);
		for (int i = Form.scrollValue_; i < shelves_.Length && i < Form.scrollValue_ + RowsInView; i++, row.Y += ROW)
			DrawRow(g, row, columns, i);
		// The top comes to Height - FOOT + 2, just where the frame drawn by DrawTable ends, so
		// table and foot meet without a gap.
		DrawFoot(g, new Rect(left, TOP + Height - FOOT - TOP + 2, WIDTH, FOOT), Form.select_ < shelves_.Length ? shelves_[Form.select_] : null);
	}

	private void DrawTable(Graphics g, int left, Rect[] columns)
	{
		int bottom = Height - FOOT;
		GUtil.FillRect2(g, left, TOP - 1, WIDTH, bottom - TOP + 3, Paper.FRAME, Paper.CLOTH);
		for (int i = 0; i < columns.Length; i++)
			g.FillRect(columns[i].X, TOP + HEAD, columns[i].Width, bottom - TOP - HEAD + 1, i % 2 == 0 ? Paper.STRIPE : Paper.PLAIN);
		g.PushFont(10);
		DrawHead(1, "商品名");
		DrawHead(2, "売上");
		DrawHead(3, "販売数");
		DrawHead(4, "在庫");
		g.PopFont();

		void DrawHead(int column, string text) => TextLayout.Draw(
			g, text, columns[column].X, columns[column].Y, columns[column].Width, HEAD, GUtil.COLOR_WHITE, 0, CENTERED);
	}

	private void DrawRow(Graphics g, Rect row, Rect[] columns, int index)
	{
		Building shelf = shelves_[index];
		int y = row.Center.Y;
		if (index == Form.select_)
			GUtil.FillRect2(g, row, Paper.FRAME, Paper.CHOSEN);
		// The index is packed into the same number as VALUE_SELECT, so a touch tells which row was
		// meant.
		ZvGameView.AddTouch(
			g, ZvGameView.ID_SLIST, row.X, row.Y, row.Width, row.Height, ZvGameView.VALUE_SELECT | index, TouchOption.Create());
		shelf.urimono_.DrawIcon(g, row.X + 2, y, LEFT_MIDDLE);
		TextLayout.Draw(g, shelf.urimono_.name_, row.X + 18, row.Y, 76, ROW, GUtil.COLOR_BLACK, 0, LEFT_MIDDLE);
		if (shelf.IsInSeason)
			Com.Yazirushi3.DrawAnchor(g, columns[1].Right - 2, y - Form.draw_ / 10 % 2, 0, RIGHT_MIDDLE);
		GUtil.DrawNumConnmaImage(g, Num.NumBlue, shelf.salesMonth_, columns[2].Right - 1, y, 0, RIGHT_MIDDLE);
		GUtil.DrawNumConnmaImage(g, Num.NumBlue, shelf.salesNumMonth_, columns[3].Right - 2, y, 0, RIGHT_MIDDLE);
		GUtil.DrawNumConnmaImage(
			g, shelf.zaikoNum > 0 ? Num.NumYellow : Num.NumRed, shelf.zaikoNum, columns[4].Right - 2, y, 0, RIGHT_MIDDLE);
		int width = columns[4].Width - 2;
		g.FillRect(columns[4].X + 1, row.Y + 14, width, 2, Paper.FRAME);
		// Multiplying before dividing keeps the fraction: 5 of 10 in stock gives 26 * 5 / 10 = 13
		// pixels. The lower limit of 1 prevents a division by zero.
		g.FillRect(columns[4].X + 1, row.Y + 14, width * shelf.zaikoNum / Math.Max(shelf.GetZaikoMax(), 1), 2, Paper.SKY);
		if (index == Form.select_)
			Com.FingerR.Draw(g, row.X - 6, y - 1);
	}

	/// <param name="shelf">What is told of; null for nothing.</param>
	private static void DrawFoot(Graphics g, Rect foot, Building shelf)
	{
		GUtil.FillRect2(g, foot, Paper.FRAME, Paper.LABEL);
		// The two lines are centred 10 and 27 pixels below the top of the foot.
		int first = foot.Y + FOOT / 4 + 1;
		int second = foot.Y + FOOT * 3 / 4;
		Paper.DrawLabel(g, "年間売上", foot.X + 4, first - 6, 52);
		Paper.DrawLabel(g, "価格", foot.X + 4, second - 6, 52);
		Paper.DrawLabel(g, "仕入値", foot.X + 128, second - 6, 52);
		// Without a shelf the yearly figures are drawn as zero, while price and cost, which need a
		// shelf, are left out further down.
		GUtil.DrawNumConnmaImage(
			g, Num.NumYellow, "", shelf?.salesNumYear_ ?? 0, GUtil.NUM_KO, foot.X + 113, first, 0, RIGHT_MIDDLE);
		GUtil.DrawMoneyImage(g, shelf?.salesYear_ ?? 0, foot.Right - 7, first, RIGHT_MIDDLE);
		if (shelf == null)
			return;
		GUtil.DrawMoneyImage(g, shelf.GetParam(ChipModel.PARAM2, false, true), foot.X + 113, second, RIGHT_MIDDLE);
		GUtil.DrawMoneyImage(g, -shelf.GetShiireMoney(), foot.Right - 7, second, RIGHT_MIDDLE);
	}
}
