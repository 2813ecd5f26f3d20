/*
 * Fills the cell beside the picture with numbers, either those of a facility or those of goods.
 * DrawPicture picks DrawFacilityTable or DrawGoodsTable, and each goes down the cell row by row
 * with a running y. Fees and prices both end in DrawSum. Gains come as Rise values: GetRise finds
 * the one for a parameter, and DrawGain draws it only if it is above 0. DrawStock needs the text
 * that Show has made for the goods.
 */
using System.Collections.Generic;
using data;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;

namespace form;

// The numbers beside the picture.
internal sealed partial class InfoPanel
{
	private const int ROW_HEIGHT = 20;

	/// <summary>The character for "nothing" among the yellow digits.</summary>
	private const int DASH = 13;

	private const int STOCK_ICON = 5;

	/// <summary>
	/// It is as high as the picture, 61 pixels, which is room for three rows of 20.
	/// </summary>
	private static Rect GetTable(Rect picture) => new(picture.Right + 1, picture.Y, 124, PICTURE_HEIGHT);

	private void DrawFacilityTable(Graphics g, Rect table, Rise[] rises)
	{
		Paper.DrawCell(g, table);
		int y = table.Y + 3;
		foreach (int parameter in Model.GetParameterIndex())
		{
			Rise rise = GetRise(rises, parameter);
			// The gain is already in the number shown: 30 with a gain of 5 reads 35, with +5
			// beside it.
			int value = GetParam(parameter) + rise.Gain;
			Com.IconParaKenchiku.Draw(g, table.X + 4, y, parameter, -1);
			Paper.DrawLabel(g, ChipModel.PARAM_NAME[parameter], table.X + 21, y + 2);
			if (value < 1)
				Num.NumYellow.DrawAnchor(g, table.Right - 34, y + 3, DASH, Graphics.ANCHOR_CENTER);
			else
				GraphicsUtil.DrawNumImage(g, Num.Num06A, value, table.Right - 34, y + 3, 0, Graphics.ANCHOR_CENTER);
			DrawGain(g, rise, table.Right - 2, y + 4);
			y += ROW_HEIGHT;
		}
		DrawIncome(g, table, y, rises);
	}

	/// <summary>Draws the fee, or else what guests bring instead, or the seasons.</summary>
	private void DrawIncome(Graphics g, Rect table, int y, Rise[] rises)
	{
		// The last row has room for one thing only. A fee comes first, then points, and the
		// seasons are left for a facility with neither.
		if (Model.GetRyoukin() > 0)
		{
			Rise rise = GetRise(rises, ChipModel.PARAM2);
			DrawSum(g, table, y + 3, GetParam(ChipModel.PARAM2) + rise.Gain, rise);
			return;
		}
		List<int[]> points = Model.GetKenkyuuPt();
		if (points.Count > 0)
		{
			Paper.DrawLabel(g, "ポイント", table.X + 4, y + 2);
			// The icons stand 16 apart around the middle of the column: three of them begin 50
			// from the right edge and go on at 34 and 18.
			int x = table.Right - 34 - 8 * (points.Count - 1);
			foreach (int[] pair in points)
			{
				Com.IconWork.DrawAnchor(g, x, y, pair[0], Graphics.ANCHOR_CENTER);
				x += 16;
			}
			return;
		}
		Paper.DrawLabel(g, "季節", table.X + 4, y + 2);
		if (Model.seasonFlag_ != 0)
			AppDraw.DrawSeasonFlag(g, table.Right - 56, y + 1, Model.seasonFlag_);
		else
		{
			g.SetColor(GUtil.COLOR_BLACK);
			g.DrawString("なし", table.Right - 34, y + 2, Graphics.ANCHOR_CENTER);
		}
	}

	private void DrawGoodsTable(Graphics g, Rect table, Rect picture)
	{
		Paper.DrawCell(g, table);
		int y = table.Y;
		// Both layouts have three rows. News puts the stock in a row of its own; otherwise the
		// season takes the first row and the stock goes over the picture.
		if (!IsNews)
		{
			Paper.DrawLabel(g, "需要", table.X + 4, y + 5);
			AppDraw.DrawSeasonFlag(g, table.Right - 60, y + 5, Model.seasonFlag_);
			DrawStock(g, picture);
			y += ROW_HEIGHT;
		}
		DrawPrice(g, table, y);
		y += ROW_HEIGHT;
		if (IsNews)
		{
			Com.IconUnder.Draw(g, table.X + 4, y + 3, STOCK_ICON, -1);
			Paper.DrawLabel(g, "在庫", table.X + 21, y + 5);
			GraphicsUtil.DrawNumImage(g, Num.NumYellow, "", Goods.zaiko_, GUtil.NUM_KO, table.Right - 37, y + 6, 0, Graphics.ANCHOR_CENTER);
			y += ROW_HEIGHT;
		}
		Paper.DrawLabel(g, "仕入値", table.X + 4, y + 5);
		GUtil.DrawMoneyImage(g, -Goods.GetShiireMoney(), table.Right - 37, y + 6, Graphics.ANCHOR_CENTER);
	}

	/// <summary>Draws over the picture how much the shelf holds.</summary>
	private void DrawStock(Graphics g, Rect picture)
	{
		Rect strip = new(picture.X + 2, picture.Bottom - 15, picture.Width - 4, 13);
		GUtil.DrawPaleStrip(g, strip);
		g.PushFont(10);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(stock_, strip.Right - 2, strip.Center.Y, RIGHT_MIDDLE);
		// The icon goes left of the text, whose width has to be measured while the small font is
		// still set.
		Com.IconUnder.DrawAnchor(g, strip.Right - g.StringWidth(stock_) - 4, strip.Center.Y, STOCK_ICON, RIGHT_MIDDLE);
		g.PopFont();
	}

	private void DrawPrice(Graphics g, Rect table, int y)
	{
		int price = Raise(ChipModel.PARAM2, Goods.GetMoney());
		// The price without the season's bonus, raised by the place in the same way, so that the
		// difference is what the season really brings. With no building, a price of 120 with a
		// bonus of 20 gives 100 here, and +20 is shown.
		int usual = Raise(ChipModel.PARAM2, Goods.GetMoney() - Goods.GetSeasonBonus());
		DrawSum(g, table, y + 6, price, new Rise(ChipModel.PARAM2, price - usual, 0));
	}

	/// <summary>Draws a fee or a price, which makes room for what is being added to it. Its coin speaks for itself where no label fits.</summary>
	private void DrawSum(Graphics g, Rect table, int y, int money, Rise rise)
	{
		int right = table.Right - 2;
		// With a gain, the money ends where the plus sign begins; without one, it is centred in
		// the column. Either way, left is where the label has to stop.
		float left = rise.Gain > 0
			? GUtil.DrawMoneyImage(
				g, money, right - 2 - GraphicsUtil.GetNumWidth(g, Num.NumUp, GUtil.NUM_PLUS, rise.Gain, "", 0, -1), y, Graphics.ANCHOR_RIGHT)
			: GUtil.DrawMoneyImage(g, money, table.Right - 37, y, Graphics.ANCHOR_CENTER);
		DrawGain(g, rise, right, y);
		string label = Model.GetRyoukinName();
		// If the money begins 55 to the right of the table's edge, a label up to 51 wide is drawn,
		// and a wider one is left out.
		if (g.StringWidth(label) <= left - table.X - 4)
			Paper.DrawLabel(g, label, table.X + 4, y - 1);
	}

	private static Rise GetRise(Rise[] rises, int parameter)
	{
		foreach (Rise rise in rises)
			if (rise.Parameter == parameter)
				return rise;
		// The default has a gain of 0, so callers can add it and draw it without asking whether
		// anything was found.
		return default;
	}

	private static void DrawGain(Graphics g, Rise rise, int x, int y)
	{
		// Subtracting the lift moves the number up, since y grows downwards.
		if (rise.Gain > 0)
			GraphicsUtil.DrawNumImage(g, Num.NumUp, GUtil.NUM_PLUS, rise.Gain, "", x, y - rise.Lift, 0, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>What is just being added to one of the numbers.</summary>
	/// <param name="Lift">How much higher than usual it is drawn.</param>
	public readonly record struct Rise(int Parameter, int Gain, int Lift);
}
