/*
 * Composes still pictures of the game's own windows with sample values: the bars round the map,
 * the choice of buildings and a report. Each draws its background first and then icons and text,
 * placed from the edges or the middle and by the measured size of sprites. Numbers go through
 * WriteNumber, which works from right to left and returns the left end, so that a caller can put
 * something before them. WriteMoney does that with a sprite for sums of money.
 */
using System.Linq;
using zorva.common.cfg;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Proof;

/// <summary>What lies over the map, and windows of the game's own.</summary>
internal static class GameScenes
{
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
	/// <summary>
	/// The frame after those of the digits 0 to 9. WriteNumber needs it from 1000 on.
	/// </summary>
	private const int COMMA = 10;

	/// <summary>The bars above and below the map, and what stands below the date.</summary>
	public static void Bars(Graphics g, Packs packs, int width, int height)
	{
		Seb[] com = packs["com"].seb;
		Seb[] num = packs["num"].seb;
		Seb[] uif = packs["uif"].seb;
		uif[41].DrawRepeat(g, 0, 0, width, -1, 0);
		uif[41].DrawAnchor(g, width, 0, 1, Graphics.ANCHOR_RIGHT);
		WriteNumber(g, num[1], 12, 40, 3);
		num[1].Draw(g, 42, 3, 10, -1);
		WriteNumber(g, num[1], 11, 71, 3);
		num[1].Draw(g, 73, 3, 11, -1);
		com[129].DrawAnchor(g, 95, 10, 1, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		WriteNumber(g, num[12], 11, 93, 10);
		num[12].Draw(g, 93, 10, 10, -1);
		// WriteNumber wants the right end. Two digits as wide as a 0 make the number begin at
		// about 98.
		WriteNumber(g, num[12], 50, 98 + 2 * num[12].GetBRect(0).Width, 10);
		WriteMoney(g, packs, num[20], 1234567, width - 1, 5);
		com[234].Draw(g, 2, 1, 1, -1);
		// Two of three pips are lit. They are 4 high and 5 apart, so a pixel stays free between
		// them.
		for (int pip = 0; pip < 3; pip++)
		{
			g.SetColor(pip < 2 ? unchecked((int)0xFFFFF130) : Graphics.BLACK);
			g.FillRect(21, 2 + 5 * pip, 2, 4);
		}

		com[50].Draw(g, 0, 19, 0, -1);
		com[56].Draw(g, 1, 19, 0, -1);
		com[56].DrawRect(g, 19, 25, 25, -1, 1, Seb.WrapModes.Magnify, Seb.WrapModes.Magnify);
		int x = WriteNumber(g, num[27], 150, 92, 23);
		num[27].Draw(g, x - 7, 23, 12, -1);
		g.PushMatrix(Matrix.ScaleTemporary(.6f, .6f, 0, 0));
		com[130].DrawAnchor(g, 2, 43, 1, Graphics.ANCHOR_MIDDLE);
		g.PopMatrix();
		WriteNumber(g, num[21], 2, 20, 39);
		com[93].DrawAnchor(g, 39, 40, 0, Graphics.ANCHOR_CENTER);
		com[93].DrawRect(g, 39 - 16, 42, 20, -1, 3, Seb.WrapModes.Magnify, Seb.WrapModes.Magnify);

		// From here the row is built from right to left. Each x comes from what was drawn before
		// it, so a change of one part moves all that stand to its left.
		int right = width - 2;
		num[40].DrawAnchor(g, right, 23, 0, Graphics.ANCHOR_RIGHT);
		x = WriteNumber(g, num[21], 12, right - num[40].GetBRect(0).Width - 2, 23);
		num[21].Draw(g, x - 8, 22, 20, -1);
		x = WriteNumber(g, num[21], 8, x - 8, 23);
		com[73].DrawAnchor(g, x - 2, 20, 0, Graphics.ANCHOR_RIGHT);
		com[48].DrawAnchor(g, x - 21, 20, 0, Graphics.ANCHOR_RIGHT);

		uif[75].DrawRepeat(g, 0, height - 22, width, -1, 0);
		g.SetColor(Graphics.WHITE);
		g.DrawString("丸太小屋", 4, height - 18);
		WriteMoney(g, packs, num[22], 1800, width - 4, height - 16);

		// What a place gains, and what rises from the map.
		uif[20].DrawHorizontal(g, 150, 70, 70, 0);
		uif[20].Draw(g, 214, 70, 5, -1);
		uif[20].DrawAnchor(g, 185, 70, 6, Graphics.ANCHOR_CENTER);
		com[161].Draw(g, 154, 72, 0, -1);
		WriteNumber(g, num[21], 25, 190, 75);
		uif[22].Draw(g, 300, 60, 0, -1);
		g.SetColor(Graphics.BLACK);
		g.DrawText("春の報告", 236, 66, 128, Graphics.ANCHOR_CENTER);
		com[81].Draw(g, 100, 120, 0, -1);
		com[82].Draw(g, 200, 120, 2, -1);
		com[30].Draw(g, 300, 150, 0, -1);
		com[38].Draw(g, 320, 150, 4, -1);
		com[42].Draw(g, 310, 120, 5, -1);
		com[110].Draw(g, 100, 160, 0, -1);
		com[131].Draw(g, 170, 160, 0, -1);
		WriteNumber(g, num[7], 4, 192, 159);
	}

	/// <summary>Things that can be built, on pages with tabs.</summary>
	public static void Building(Graphics g, Packs packs, int width, int height)
	{
		Seb[] com = packs["com"].seb;
		Seb[] num = packs["num"].seb;
		Seb[] uif = packs["uif"].seb;
		Rect cell = uif[0].GetBRect();
		int tab = uif[3].GetBRect().Height;
		// Two columns and three rows of cells, with the tabs above. The rest is for the frame and
		// the gaps of one pixel between cells.
		int windowWidth = 15 + 2 * cell.Width;
		int windowHeight = tab + 11 + 3 * cell.Height;
		int x = width / 2 - windowWidth / 2;
		// Keeps 20 free beside the window's height and moves it down by 9. A window of 200 in a
		// picture of 240 begins at 19.
		int y = (height - windowHeight - 20) / 2 + 9;
		// Each rectangle is one pixel smaller on each side than the last and leaves a thin line of
		// it in sight. The colours are read from the sprite, so they follow its art.
		foreach (var (frame, inset) in new[] { (0, 0), (2, 1), (1, 2) })
		{
			g.SetColor(uif[11].GetPixel(frame, 0, 0, 0));
			g.FillRect(x + inset, y + inset, windowWidth - 2 * inset, windowHeight - 2 * inset);
		}
		g.SetColor(uif[11].GetPixel(3, 0, 0, 0));
		g.FillRect(x + 3, y + 2, windowWidth - 6, windowHeight - 5);
		string[] pages = ["環境", "施設", "ｱｸﾃｨﾋﾞﾃｨ", "ショップ"];
		// Takes off 3 at each side and a pixel between tabs. The division drops what is left: a
		// window of 215 gives tabs of 51 and leaves 2 at the right.
		int tabWidth = (windowWidth - 6 - (pages.Length - 1)) / pages.Length;
		foreach (var (i, page) in pages.Index())
		{
			int left = x + 3 + i * (tabWidth + 1);
			uif[3].DrawHorizontalLayer(g, left, y + 3, tabWidth, i == 1 ? 1 : 0, 0);
			g.SetColor(i == 1 ? unchecked((int)0xFFFFEDED) : unchecked((int)0xFF919CB2));
			g.DrawString(page, left + tabWidth / 2, y + 3 + tab / 2, CENTERED);
		}
		// k runs along the rows, so 3 is the right cell of the second row. Cell 2 is the chosen
		// one and gets another frame and a mark.
		for (int k = 0; k < 6; k++)
		{
			int left = x + 4 + k % 2 * (cell.Width + 1);
			int top = y + tab + 5 + k / 2 * (cell.Height + 1);
			uif[0].Draw(g, left, top, k == 2 ? 1 : 0, -1);
			// Shows one to four seasons, k % 4 + 1 of them: four for cell 3, one again for cell 4.
			for (int season = 0; season <= k % 4; season++)
				com[65].DrawAnchor(g, left + 4 + 13 * season, top + cell.Height - 5, season, 1, Graphics.ANCHOR_BOTTOM);
			// The inner call draws the number first, and its left end places the sprite before it.
			num[20].Draw(g, WriteNumber(g, num[20], k + 3, left + cell.Width - 3, top + 3) - 7, top + 3, 21, -1);
			if (k == 2)
				com[1].Draw(g, left - 5, top + cell.Height - 15, 0, -1);
		}
		com[8].Draw(g, x, y + 9, 3, -1);
		com[8].Draw(g, x + windowWidth - 1, y + 9, 1, -1);
		com[88].Draw(g, x + 6, y - 2, 0, -1);
	}

	public static void Report(Graphics g, Packs packs, int width, int height)
	{
		Seb[] com = packs["com"].seb;
		Seb[] num = packs["num"].seb;
		Seb report = packs["uif"].seb[29];
		Rect size = report.GetBRect(2);
		report.DrawAnchor(g, width / 2, height / 2 - 2, 2, CENTERED);
		int top = height / 2 - size.Height / 2;
		int left = width / 2 - size.Width / 2;
		com[17].DrawAnchor(g, width / 2 - 55, top + 11, 12, CENTERED);
		g.SetColor(Graphics.BLACK);
		g.DrawStringBold(Config.APPLI_TITLE, width / 2 + 24, top + 11, Graphics.WHITE, CENTERED);
		foreach (var (row, icon, digits) in new[] { (0, 0, 6), (1, 1, 6), (2, 2, 21), (3, 3, 21) })
		{
			int y = top + 29 + 20 * row;
			g.SetColor(unchecked((int)0xFF088D28));
			g.FillRect(left + 25, y, 95, 19);
			g.SetColor(Graphics.WHITE);
			g.FillRect(left + 120, y, 95, 19);
			com[161].Draw(g, left + 40, y + 1, icon, -1);
			WriteNumber(g, num[digits], 1234 * (row + 1), left + 190, y + 5);
		}
		for (int month = 0; month < 12; month++)
		{
			// Sample values that jump about: month 5 gives 35 % 31 = 4, so 14. They stay between
			// 10 and 40.
			int sales = 10 + month * 7 % 31;
			// The top rises by as much as the bar is high, so all bars stand on one line. Months 3
			// and 8, counted from 0, have the other frame.
			com[16].DrawRepeat(g, left + 30 + 12 * month, top + 175 + com[16].GetBRect(0).Height - sales, -1, sales, month % 5 == 3 ? 1 : 0);
		}
	}

	private static void WriteMoney(Graphics g, Packs packs, Seb digits, int value, int right, int y) =>
		packs["com"].seb[232].Draw(g, WriteNumber(g, digits, value, right, y) - 14, y - 2, 0, -1);

	/// <summary>Digits with commas, which end at a point.</summary>
	/// <returns>Where they begin.</returns>
	private static int WriteNumber(Graphics g, Seb digits, int value, int right, int y)
	{
		// Writes the last digit first: 1234567 becomes 7, 6, 5, comma, 4, 3, 2, comma, 1. The loop
		// ends once nothing is left, so a value of 0 or below draws nothing and returns right.
		int x = right;
		for (int count = 0; value > 0; value /= 10, count++)
		{
			if (count > 0 && count % 3 == 0)
				digits.Draw(g, x -= digits.GetBRect(COMMA).Width, y, COMMA, -1);
			// x moves by the digit's own width before drawing, so digits of unequal width still
			// meet, and x ends as the number's left edge.
			digits.Draw(g, x -= digits.GetBRect(value % 10).Width, y, value % 10, -1);
		}
		return x;
	}
}
