using System;
using form;
using R;
using zorva.framework.component;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// The accounts of a month, and the sales of a year.
public static partial class AppDraw
{
	private static readonly string[] MONTHS = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "10", "11", "12"];

	/// <summary>What is said in each month of a quarter, from its last one on.</summary>
	private static readonly string[] RESTOCKING = ["商品の仕入れを2か月後に行います。", "商品の仕入れを来月行います。", "お店の商品を仕入れました。"];

	/// <summary>The report of a month.</summary>
	/// <param name="frame">Since the report has come; -1 while it isn't there.</param>
	[Obsolete("Nothing in the game calls this. The month is reported by MonthEndReport.")]
	public static void DrawGetsumatsuHoukoku(Graphics g, int frame)
	{
		const int FADE = 10;
		if (frame == -1)
			return;
		int alpha = Graph.Easing(10, 255, FADE, frame, 0);
		if (alpha < 255)
			g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		int month = AppData.GetGameCalendar().Month;
		WindowInfo window = Window.Draw(g, 232, 178, MyFormBase.LT("<0>月の報告", month), 8, 74, 0);
		DrawMonthlySales(g, window.Left + (window.Width - 182) / 2, window.Box.Top - 67);
		DrawAccounts(g, window.Box);
		TextLayout.Draw(
			g, GetRestocking(month), window.Box.Left + 3, window.Box.Top + 80, window.Box.Width - 6, 12,
			GUtil.COLOR_BLACK, 0, Graphics.ANCHOR_CENTER);
		if (alpha < 255)
			g.PopRenderMode();
		if (frame >= FADE)
			Com.Push.Draw(g, window.Right - 6, window.Bottom - 5);
	}

	/// <summary>Says when the shop gets new goods.</summary>
	public static string GetRestocking(int month) => RESTOCKING[month % RESTOCKING.Length];

	/// <summary>A bar for each of the last twelve months. The present month comes first, with what it had a year ago.</summary>
	public static void DrawMonthlySales(Graphics g, int x, int y)
	{
		const int WIDTH = 182;
		const int HEIGHT = 66;
		const int STEP = 13;
		const long SMALLEST_SCALE = 10_000;
		GUtil.FillRect4(g, x, y, WIDTH, HEIGHT, Paper.EDGE, Paper.LABEL, Paper.LABEL, Paper.PLAIN);
		GUtil.FillRect(g, x + 2, y + 53, WIDTH - 4, 1, Paper.EDGE);

		long[] sales = AppData.GetInstance().monthlySales_;
		long scale = SMALLEST_SCALE;
		foreach (long month in sales)
			scale = Math.Max(scale, Math.Abs(month));
		int first = AppData.GetGameCalendar().Month;
		g.PushFont(9);
		DrawCell(g, x + 8, y + 54, "月", true);
		for (int column = 0; column < MONTHS.Length; column++)
		{
			int month = (first - 1 + column) % MONTHS.Length + 1;
			int left = x + 21 + STEP * column;
			DrawCell(g, left, y + 54, MONTHS[month - 1], column % 2 != 0);
			DrawSales(g, left + 2, y + 101, sales[month], scale);
		}
		g.PopFont();
	}

	/// <summary>A field of the line below the graph.</summary>
	private static void DrawCell(Graphics g, int x, int y, string text, bool dark)
	{
		GUtil.FillRect(g, x, y, 13, 9, Paper.RULE);
		GUtil.FillRect(g, x + 1, y, 11, 9, dark ? Paper.STRIPE : Paper.PLAIN);
		g.SetColor(Paper.WORD);
		g.DrawString(text, x + 6, y + 1, Graphics.ANCHOR_CENTER);
	}

	/// <param name="bottom">The picture's own place is as much higher as it is high.</param>
	private static void DrawSales(Graphics g, int x, int bottom, long sales, long scale)
	{
		int height = (int)(Math.Abs(sales) * Com.BarSales.GetBRect(0).Height / scale);
		if (sales > 0)
			height = Math.Max(height, 1);
		if (height > 0)
			Com.BarSales.DrawRepeat(g, x, bottom - height, -1, height, sales < 0 ? 1 : 0);
	}

	private static void DrawAccounts(Graphics g, in WindowInfo.BoxInfo box)
	{
		const int INDENT = 30;
		const int SUB_INDENT = 46;
		const int ROW = 15;
		long shop = AppData.GetInstance().mapShop_.GetSalesMoney();
		int y = box.Top + 5;
		DrawAccount(g, box, "売り上げ", Paper.WORD, INDENT, y, S.MonthUriagePre);
		DrawAccount(g, box, "ｷｬﾝﾌﾟ場", GUtil.COLOR_BLACK, SUB_INDENT, y += ROW, S.MonthUriagePre - shop);
		DrawAccount(g, box, "ショップ", GUtil.COLOR_BLACK, SUB_INDENT, y += ROW, shop);
		DrawAccount(g, box, "仕入れ", Paper.WORD, INDENT, y += ROW, -S.LastShiire);
		DrawAccount(g, box, "維持費", Paper.WORD, INDENT, y + ROW, -S.LastIzihi);
	}

	private static void DrawAccount(Graphics g, in WindowInfo.BoxInfo box, string name, int color, int indent, int y, long amount)
	{
		g.SetColor(color);
		g.DrawString(name, box.Left + indent, y);
		GUtil.DrawMoneyImage(g, amount, box.Right - 30, y + 1, Graphics.ANCHOR_RIGHT);
		GUtil.FillRect(g, box.Left + 30, y + 13, box.Width - 60, 1, Paper.RULE);
	}
}
