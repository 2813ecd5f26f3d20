/*
 * Draws the report as a panel in the middle of the screen: figures and a list of entries when
 * Form.page_ is 0, otherwise sales and accounts. Draw finds the panel's place, and the methods it
 * calls work from rectangles derived from that. Most cells lap by one pixel, so that neighbours
 * have one rim instead of two. The page number comes from pageText_, which WordPage must renew
 * whenever page_ changes.
 */
using data;
using R;
using ui;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

internal sealed partial class OverallReport
{
	private string pageText_;

	public override void Draw(Graphics g)
	{
		const int FRAME = 2;
		(int center, int middle) = (view_.GetGameWidth() / 2, view_.GetGameHeight() / 2);
		// The panel takes its size from the picture, and the offsets below are counted from its
		// edges, so they fit this picture only.
		Rect size = Uif.MenuInfo.GetBRect(FRAME);
		Rect panel = new(center - size.Width / 2, middle - size.Height / 2, size.Width, size.Height);
		Uif.MenuInfo.DrawAnchor(g, center, middle - 2, FRAME, CENTERED);
		SubForm.DrawPageArrow2(g, panel.X + 23, panel.Y + 10, Dir.LEFT, -1, true);
		SubForm.DrawPageArrow2(g, panel.Right - 25, panel.Y + 10, Dir.RIGHT, -1, true);
		Com.Grade2.DrawAnchor(g, center - 55, panel.Y + 11, SuuchiTableData.GetNinkiKakuduke(), CENTERED);
		GUtil.DrawTextLayoutShadow(
			g, S.strName, center - 34, panel.Y + 3, 112, 16, GUtil.COLOR_WHITE, GUtil.COLOR_BLACK, 0, CENTERED);
		if (Form.page_ == 0)
			DrawFigures(g, new Rect(panel.X + 25, panel.Y + 29, 190, 20));
		else
			DrawAccounts(g, panel);
		g.SetColor(GUtil.COLOR_DARK_GRAY);
		g.DrawString(pageText_, panel.Right - 16, panel.Y + 177, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>
	/// The tab parts the values for &lt;0&gt; and &lt;1&gt;. page_ counts from 0, so page 0 is
	/// shown as 1.
	/// </summary>
	private void WordPage() => pageText_ = LT("<0>/<1>ページ", $"{Form.page_ + 1}\t{PAGES}");

	private void DrawFigures(Graphics g, Rect row)
	{
		Rect value = DrawParameter(g, row, ChipModel.PARAM0, -2);
		// At the highest rank there is no next one to count towards, so the gauge gets 1 of 1 and
		// is full.
		bool isBest = S.NinkiKakudukeSaikou >= SuuchiTableData.MAX_RANK;
		AppDraw.DrawGaugeBar2(
			g, value.Center.X - 16, row.Bottom - 4, 32, 2, isBest ? 1 : apdat_.map_.GetNinnki(), isBest ? 1 : SuuchiTableData.GetNextAto(),
			Paper.LABEL, Paper.WORD);
		// Rows are 20 high here, so 19 laps their rims by one, while the 22 after the next row
		// leaves a gap of 2 before the entries.
		row.Y += 19;
		DrawParameter(g, row, ChipModel.PARAM1, -1);
		row.Y += 22;
		row.Height = 21;
		for (int i = 0; i < entries_.Length; i++, row.Y += row.Height - 1)
			DrawEntry(g, row, i);
	}

	/// <returns>The cell with its value.</returns>
	private static Rect DrawParameter(Graphics g, Rect row, int parameter, int drop)
	{
		(Rect head, Rect cell) = Split(row);
		Paper.DrawCell(g, head, Paper.CLOTH);
		Paper.DrawCell(g, cell);
		string name = ChipModel.PARAM_NAME[parameter];
		// Icon and name are centred as one block, in which the icon has 18. A name 30 wide makes
		// 48: the icon starts 24 left of the centre, and the name 6 left of it.
		int x = head.Center.X - (g.StringWidth(name) + 18) / 2;
		Com.IconParaKenchiku.DrawAnchor(g, x, row.Center.Y, parameter, Graphics.ANCHOR_MIDDLE);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawString(name, x + 18, row.Center.Y, Graphics.ANCHOR_MIDDLE);
		// A negative drop lifts the number; the -2 of the first row leaves more room for the gauge
		// at its lower edge.
		GUtil.DrawNumConnmaImage(g, Num.Num06A, apdat_.map_.GetParam(parameter), cell.Center.X, row.Center.Y + drop, 0, CENTERED);
		return cell;
	}

	private void DrawEntry(Graphics g, Rect row, int index)
	{
		Entry entry = entries_[index];
		(Rect head, Rect cell) = Split(row);
		Paper.DrawCell(g, head, Paper.LABEL);
		Paper.DrawCell(g, cell);
		if (index == 0)
			Com.IconFan.DrawAnchor(g, head.X + 6, head.Center.Y, 0, Graphics.ANCHOR_MIDDLE);
		DrawCaption(g, head, entry.Name, GUtil.COLOR_BLACK);
		GUtil.DrawNumConnmaImage(
			g, Num.NumYellow, "", entry.Value, entry.IsPeople ? GUtil.NUM_NIN : GUtil.NUM_KO, cell.Right - 5, cell.Center.Y, 0, RIGHT_MIDDLE);
		// Entries before FirstEntry can only be read: they get neither touch area nor cursor.
		if (index < FirstEntry)
			return;
		// The value carries the entry's index, which is compared with select_ below. For the mouse
		// the area grows by the width of the head.
		ZvGameView.AddTouch(
			g, ZvGameView.ID_SLIST, cell.X, cell.Y, cell.Width, cell.Height, ZvGameView.VALUE_SELECT | index,
			TouchOption.Create(TouchOption.FLAG_TOUCH_F_RECT).MouseMargin(head.Width, 0, 0, 0));
		if (index == Form.select_)
			Com.FingerL.Draw(g, cell.Right + 4, cell.Center.Y);
	}

	private static void DrawAccounts(Graphics g, Rect panel)
	{
		AppDraw.DrawMonthlySales(g, panel.X + 29, panel.Y + 27);
		Rect row = new(panel.X + 9, panel.Y + 94, 222, 17);
		Rect[] cells = SplitAccounts(row);
		// The first of these stays without words, as it stands above the names of the accounts.
		foreach (Rect cell in cells)
			Paper.DrawCell(g, cell, Paper.CLOTH);
		DrawCaption(g, cells[1], "先月", GUtil.COLOR_WHITE);
		DrawCaption(g, cells[2], "年間", GUtil.COLOR_WHITE);
		// Each call moves row down through the ref, so the order of calls is the order on the
		// panel.
		DrawAccount(g, ref row, "売上", S.MonthUriagePre, S.NennkanUriage);
		DrawAccount(g, ref row, "維持費", S.LastIzihi, S.NennkanIzihi);
		DrawAccount(g, ref row, "仕入れ", S.LastShiire, S.NennkanShiire);
		// Three accounts have moved row down by 48, so y is panel.Y + 94 + 48 + 16 + 8 + 2, which
		// is panel.Y + 168.
		int y = row.Y + 16 + row.Height / 2 + 2;
		g.SetColor(Paper.WORD);
		g.DrawString("累計来場者数", row.X + row.Width / 3, y, CENTERED);
		GUtil.DrawNumConnmaImage(
			g, Num.NumYellow, "", S.RuikeiRaijyousuu, GUtil.NUM_NIN, row.X + row.Width * 2 / 3, y, 0,
			LEFT_MIDDLE);
	}

	private static void DrawAccount(Graphics g, ref Rect row, string name, long month, long year)
	{
		// One less than the height of 17, for the shared rim. The step comes before drawing,
		// because the first call gets the row of the heads.
		row.Y += 16;
		Rect[] cells = SplitAccounts(row);
		Paper.DrawCell(g, cells[0], Paper.LABEL);
		Paper.DrawCell(g, cells[1]);
		Paper.DrawCell(g, cells[2]);
		DrawCaption(g, cells[0], name, GUtil.COLOR_BLACK);
		GUtil.DrawMoneyImage(g, month, cells[1].Right - 5, cells[1].Center.Y + 1, RIGHT_MIDDLE);
		GUtil.DrawMoneyImage(g, year, cells[2].Right - 5, cells[2].Center.Y + 1, RIGHT_MIDDLE);
	}

	private static void DrawCaption(Graphics g, Rect cell, string text, int color) => TextLayout.Draw(
		g, text, cell.X + 2, cell.Y + 2, cell.Width - 4, cell.Height - 4, color, 0, CENTERED);

	/// <summary>Neighbours share their rim.</summary>
	private static (Rect Head, Rect Value) Split(Rect row)
	{
		// A width of 190 gives two cells of 95. The second begins one before the right edge of the
		// first, so the pair takes up 189.
		Rect head = new(row.X, row.Y, row.Width / 2, row.Height);
		return (head, new Rect(head.Right - 1, row.Y, row.Width / 2, row.Height));
	}

	/// <summary>
	/// The widths add up to 222, the width of the row in DrawAccounts. Heads and accounts are both
	/// split here, which keeps the columns in line.
	/// </summary>
	private static Rect[] SplitAccounts(Rect row) => GUtil.SplitRectH(row, -1, [46, 82, 94]);
}
