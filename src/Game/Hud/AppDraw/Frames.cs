using System;
using form;
using R;
using zorva.vessa.ui;

namespace ui;

// Frames and boxes, and the icons of the seasons.
public static partial class AppDraw
{
	public const int ICON_SEASON_W = 13;
	public const int ICON_SEASON_H = 12;

	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	/// <summary>In the order of the icons.</summary>
	private static readonly (string Name, int Color)[] SEASONS =
	[
		("春", Graphics.GetColorOfRGB(86, 67, 41)),
		("夏", Graphics.GetColorOfRGB(33, 84, 22)),
		("秋", Graphics.GetColorOfRGB(121, 46, 48)),
		("冬", Graphics.GetColorOfRGB(45, 69, 119)),
	];

	private static readonly int DIMMED_COLOR = Graphics.GetColorOfRGB(92, 66, 50);

	/// <summary>A box with round corners and a rim.</summary>
	/// <param name="r0">Red of the box, as the next two; then follows the rim.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawFillArcRect(
		Graphics g, int x, int y, int w, int h, int r, int r0, int g0, int b0, int r1, int g1, int b1)
	{
		g.FillRoundRect(x, y, w, h, r, Graphics.GetColorOfRGB(r1, g1, b1));
		g.FillRoundRect(x + 1, y + 1, w - 2, h - 2, r, Graphics.GetColorOfRGB(r0, g0, b0));
	}

	/// <summary>A box that stands out.</summary>
	/// <param name="colors">Red, green and blue: of the rim, the box, its light edges and its dark ones.</param>
	[Obsolete("Nothing in the game calls this. Boxes are drawn by GUtil.DrawBox2.")]
	public static void Draw3DBox(Graphics g, int offset_x, int offset_y, int width, int height, int[][] colors)
	{
		int right = offset_x + width;
		int bottom = offset_y + height;
		SetColor(0);
		g.DrawRect2(offset_x, offset_y, width, height);
		SetColor(2);
		g.DrawLine(offset_x + 1, offset_y + 1, right - 2, offset_y + 1, 1);
		g.DrawLine(offset_x + 1, offset_y + 2, offset_x + 1, bottom - 3, 1);
		SetColor(3);
		g.DrawLine(offset_x + 1, bottom - 2, right - 2, bottom - 2, 1);
		g.DrawLine(right - 2, offset_y + 2, right - 2, bottom - 3, 1);
		SetColor(1);
		g.FillRect(offset_x + 2, offset_y + 2, width - 4, height - 4);

		void SetColor(int number) => g.SetColor(colors[number][0], colors[number][1], colors[number][2]);
	}

	/// <summary>A window in the middle of a screen that is 240 pixels wide.</summary>
	/// <param name="GTop">How much lower than the middle it is.</param>
	/// <param name="T_S">Its title. The last of several words isn't translated with the others.</param>
	/// <param name="center">The middle of the title.</param>
	[Obsolete("Nothing in the game calls this. Windows are drawn by GameWindow.")]
	public static void DrawWindow(Graphics g, int GWidth, int GHeight, int GTop, string T_S, int center = 120)
	{
		int left = 120 - GWidth / 2;
		int top = GTop + 120 - GHeight / 2;
		g.SetColor(77, 62, 56);
		g.DrawRect(left - 1, top - 2, GWidth + 1, GHeight + 2);
		g.SetColor(236, 224, 203);
		g.FillRect(left, top - 1, GWidth, GHeight - 1);
		g.SetColor(174, 158, 137);
		g.DrawRect(left, top - 1, GWidth - 1, GHeight);
		g.SetColor(224, 206, 166);
		g.DrawRect(left, top - 1, GWidth - 2, GHeight - 1);
		g.SetColor(174, 158, 137);
		g.FillRect(left, top + 16, GWidth - 2, 1);
		g.SetColor(240, 232, 210);
		g.FillRect(left, top + 17, GWidth - 2, 1);
		string title = TranslateTitle(T_S);
		g.SetColor(245, 255, 241);
		g.DrawString(title, center - g.StringWidthF(title) / 2, top + 2);
	}

	/// <summary>A box for the content of a window on a screen that is 240 pixels wide, between two corners.</summary>
	/// <param name="head">Makes no difference.</param>
	[Obsolete("Nothing in the game calls this. Windows are drawn by GameWindow.")]
	public static void DrawBox(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2, int head = 0)
	{
		int width = BoxX2 - BoxX1;
		int height = BoxY2 - BoxY1;
		g.SetColor(254, 242, 222);
		g.FillRect(BoxX1, BoxY1, width, height);
		g.SetColor(180, 160, 134);
		g.DrawRect2(BoxX1, BoxY1, width, height);
		g.SetColor(252, 231, 200);
		g.DrawRect2(BoxX1 + 1, BoxY1 + 1, width - 2, height - 2);
		g.SetColor(206, 187, 153);
		g.DrawRect2(BoxX1 + 2, BoxY1 + 2, width - 4, height - 4);
	}

	/// <summary>A plate with a title.</summary>
	/// <param name="title">Null for none.</param>
	public static void DrawTitleBar01(Graphics g, int x, int y, string title)
	{
		Uif.TitleBar01.Draw(g, x, y, 0, -1);
		g.SetColor(GUtil.COLOR_BLACK);
		if (title != null)
			TextLayout.Draw(g, title, x - 64, y + 6, 128, 12, GUtil.COLOR_BLACK, 0, CENTERED);
	}

	/// <summary>All seasons in a row.</summary>
	/// <param name="season_flag">A bit for each that is lit.</param>
	public static void DrawSeasonFlag(Graphics g, int x, int y, int season_flag)
	{
		for (int season = 0; season < SEASONS.Length; season++)
			DrawIconSeason(g, x + ICON_SEASON_W * season, y, season, season_flag >> season & 1, Graphics.ANCHOR_LEFT);
	}

	/// <summary>The icon of a season. Where words aren't painted, its name is written over it.</summary>
	/// <param name="frame">The season, from spring on.</param>
	/// <param name="line">1 for a lit one, 0 for a dim one.</param>
	public static void DrawIconSeason(Graphics g, float x, float y, int frame, int line, int anchor)
	{
		float[] corner = Com.IconSeason.GetAnchorPosition(x, y, 0, anchor);
		(x, y) = (corner[0], corner[1]);
		Com.IconSeason.Draw(g, x, y, frame, line);
		if (!MyFormBase.LanguageAddVersion() || frame < 0 || frame >= SEASONS.Length)
			return;
		(string name, int color) = SEASONS[frame];
		color = line == 0 ? DIMMED_COLOR : color;
		AppData game = AppData.GetInstance();
		if (game.IsTopForm(game.frmGame_) || game.IsTopForm(game.frmShop_))
			GUtil.DrawString_NoneFukidasi(g, name, x + 1, y + 1, 11, 10, color, CENTERED);
		else
			TextLayout.Draw(g, name, x + 1, y + 1, 11, 10, color, 0, CENTERED);
	}

	private static string TranslateTitle(string title)
	{
		title = Language.TranslateSoftLabel(title);
		int blank = title.LastIndexOf(' ');
		return blank < 0 ? title : Language.TranslateText(title[..blank], true) + title[blank..];
	}
}
