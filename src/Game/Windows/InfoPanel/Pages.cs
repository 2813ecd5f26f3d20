/*
 * Draws the panel's further pages: how guests like a facility and what its surroundings add, the
 * things that come with goods, and a figure wearing a hat or a bag. DrawSurroundings reads Model,
 * Building and Goods, so Show has to come before it. It works down the box with one rectangle,
 * which DrawLine and DrawAffinity move on by reference. DrawContents and DrawMannequin are static
 * and use only what they are given. Bonuses of both sorts end in DrawAddition, so a missing one
 * looks alike everywhere.
 */
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;

namespace form;

// The other pages: who likes it, what its surroundings add, and what one gets with goods.
internal sealed partial class InfoPanel
{
	private const int LINE_HEIGHT = 19;
	private const int CONTENT_COLUMNS = 3;
	private const int CONTENT_CELLS = 6;

	/// <summary>Draws what its surroundings add, and above that its picture with goods, or else who likes it.</summary>
	public void DrawSurroundings(Graphics g, in WindowInfo window)
	{
		Rect line = new(window.Box.Left + 5, window.Box.Top + 1, window.Box.Width - 9, LINE_HEIGHT);
		if (Goods != null)
		{
			line.Y = DrawPicture(g, window, GetContents()).Bottom + 1;
			line.Height = 23;
		}
		else
		{
			DrawLine(g, window.Center, ref line, "客層との相性");
			DrawAffinity(g, ref line);
		}
		// A mere kind of facility stands nowhere, so it has no surroundings to add anything.
		if (Building == null)
			return;
		DrawLine(g, window.Center, ref line, "周囲からのﾎﾞｰﾅｽ");
		line.Height = Goods != null ? 24 : LINE_HEIGHT;
		int width = line.Width / 3;
		Rect[] cells = GUtil.SplitRectH(line, -1, [width, width, width]);
		foreach (Rect cell in cells)
			Paper.DrawCell(g, cell);
		if (Model.category_ >= ChipModel.CATEGORY_03)
		{
			DrawShopBonus(g, cells[0], "購入数", Building.GetCombinationBonus(CombinationData.CHIP_PARAM_TYPE5));
			DrawShopBonus(
				g, cells[1], "在庫",
				Building.GetCombinationBonus(CombinationData.CHIP_PARAM_TYPE6) + AppData.GetInstance().mapShop_.GetZaikoUp());
			// Raise gives the goods' price at this building, and the difference is what the place
			// adds: 100 raised to 120 shows +20.
			int price = Goods?.GetMoney() ?? 0;
			DrawParamBonus(g, cells[2], ChipModel.PARAM2, Raise(ChipModel.PARAM2, price) - price);
			return;
		}
		// With a building set, GetParam asks the building and Model gives the bare figure, so
		// subtracting leaves the bonus alone.
		DrawParamBonus(g, cells[0], ChipModel.PARAM0, GetParam(ChipModel.PARAM0) - Model.GetParam(ChipModel.PARAM0));
		DrawParamBonus(g, cells[1], ChipModel.PARAM1, GetParam(ChipModel.PARAM1) - Model.GetParam(ChipModel.PARAM1));
		// Where there is no fee, a 0 is passed on, which comes out as a dash.
		DrawParamBonus(g, cells[2], ChipModel.PARAM2, Model.GetRyoukin() == 0 ? 0 : Building.GetRyoukinKankyouBonus());
	}

	/// <summary>Draws what one gets with goods: things for the camp, or else hats, or else bags.</summary>
	public static void DrawContents(Graphics g, in WindowInfo window, UrimonoData goods)
	{
		for (int i = 0; i < CONTENT_CELLS; i++)
		{
			// Cells fill row by row, with 2 pixels between them: i = 4 is column 1 of row 1, thus
			// 76 to the right of the box's edge and 61 below its top.
			Rect cell = Paper.DrawCell(
				g, new Rect(window.Box.Left + 4 + 72 * (i % CONTENT_COLUMNS), window.Box.Top + 4 + 57 * (i / CONTENT_COLUMNS), 70, 55),
				Paper.STRIPE);
			// Entry 0 decides for the whole grid which sort of thing is shown. A later entry that
			// is null leaves its striped cell empty.
			if (goods.GetChipModel(0) != null)
				DrawContent(g, cell, goods.GetChipModel(i));
			else if (goods.GetBoushiData(0) != null)
				DrawWearer(g, cell, goods.GetBoushiData(i)?.id_ ?? -1, -1);
			else
				DrawWearer(g, cell, -1, goods.GetKabanData(i)?.id_ ?? -1);
		}
	}

	private static void DrawContent(Graphics g, Rect cell, ChipModel model)
	{
		if (model == null)
			return;
		Rect inside = GUtil.ContractRect(cell, 2);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		SubForm.DrawChipModel(g, cell, model, model.frame_);
		g.PopClip();
	}

	private static void DrawWearer(Graphics g, Rect cell, int hat, int bag)
	{
		// Without this, an unused cell would show a figure that wears nothing.
		if (hat == -1 && bag == -1)
			return;
		Rect inside = GUtil.ContractRect(cell, 1);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		DrawMannequin(g, cell.Center.X, cell.Bottom, Body.WAIT_R, hat, bag);
		g.PopClip();
	}

	/// <summary>Draws a hat or a bag on somebody, twice as large as on the map.</summary>
	/// <param name="hat">-1 for none, as the bag.</param>
	public static void DrawMannequin(Graphics g, int x, int bottom, int seb, int hat, int bag)
	{
		g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
		// The figure is drawn at 0, 0 of a system that begins at the given point. Both settings
		// are undone in reverse order, or whatever is drawn next would be shifted and enlarged.
		g.BeginLocalCoordination(x, bottom);
		AppDraw.DrawCharacter(g, Character.data[Character.ID_MANEKIN], 0, 0, seb, 0, hat, bag);
		g.EndLocalCoordination();
		g.PopMatrix();
	}

	/// <summary>Draws a title, and goes on to the next line.</summary>
	private static void DrawLine(Graphics g, int center, ref Rect line, string text)
	{
		g.SetColor(Paper.WORD);
		g.DrawString(text, center, line.Center.Y, CENTERED);
		line.Y += line.Height;
	}

	/// <summary>Draws how much each kind of guest likes it, two in a row.</summary>
	private void DrawAffinity(Graphics g, ref Rect line)
	{
		int name = Language.English() ? 66 : 50;
		int half = line.Width / 2;
		// A row moves on by one pixel less than its height, so that neighbouring cells share a
		// border. After three rows the line is 54 pixels lower, ready for the next title.
		for (int row = 0; row < 3; row++, line.Y += LINE_HEIGHT - 1)
		{
			for (int column = 0; column < 2; column++)
			{
				// Row 1, column 1 is kind 3. The kinds run from 0 to 5, so both the names and the
				// model's values need six entries.
				int kind = 2 * row + column;
				Rect left = new(line.X + column * (half - 1), line.Y, name, LINE_HEIGHT);
				Rect right = new(left.Right - 1, line.Y, half - name + 1, LINE_HEIGHT);
				Paper.DrawCell(g, left, Paper.LABEL);
				Paper.DrawCell(g, right);
				TextLayout.Draw(
					g, KyakusouData.data[kind].name_, left.X + 1, left.Y, left.Width - 2, left.Height, GUtil.COLOR_BLACK, 0, CENTERED);
				Com.Star01.DrawAnchor(g, right.Center.X, right.Center.Y, Model.kyakusou_[kind], CENTERED);
			}
		}
	}

	private static void DrawShopBonus(Graphics g, Rect cell, string label, int value)
	{
		g.SetColor(Paper.WORD);
		g.DrawString(label, cell.X + 6, cell.Center.Y, LEFT_MIDDLE);
		DrawAddition(g, value, cell.Right - 6, cell.Center.Y, RIGHT_MIDDLE);
	}

	private static void DrawParamBonus(Graphics g, Rect cell, int parameter, int value)
	{
		// Half the width of icon and number together, which centres the pair in the cell. The
		// extra digit is for the plus sign; a dash has a fixed width instead.
		int half = value < 1 ? 14 : (Num.NumYellow.GetBRect().Width * (GUtil.GetFig(value) + 1) + 20) / 2;
		int left = cell.Center.X - half;
		Com.IconParaKenchiku.DrawAnchor(g, left, cell.Center.Y, parameter, Graphics.ANCHOR_MIDDLE);
		DrawAddition(g, value, left + 18, cell.Center.Y, LEFT_MIDDLE);
	}

	private static void DrawAddition(Graphics g, int value, int x, int y, int anchor)
	{
		if (value < 1)
			Num.NumYellow.DrawAnchor(g, x, y, DASH, anchor);
		else
			GraphicsUtil.DrawNumImage(g, Num.NumYellow, GUtil.NUM_PLUS, value, "", x, y, 0, anchor);
	}
}
