using System;
using map;
using ui;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace data;

// The marks around a site that is being placed: what pleases its guests, and how far a way may be.
public partial class KukakuData
{
	/// <summary>They lie in front of all that stands around them.</summary>
	private const int DEPTH_MARKS = 2000;

	// In frames: how long a mark moves, and how often it does.
	private const int MARK_TIME = 20;
	private const int MARK_PERIOD = 60;

	// By the part of the border: its first row, those between and its last, and so by columns.
	private static readonly int[,] BORDER = { { 6, 1, 5 }, { 0, NONE, 2 }, { 4, 3, 7 } };
	private static readonly int[,] CORNERS = { { 6, NONE, 5 }, { NONE, NONE, NONE }, { 4, NONE, 7 } };

	/// <summary>Marks the cells whose facilities please the guests of a site: marks that draw together.</summary>
	/// <param name="xii">Its last cell.</param>
	/// <param name="yii">Its last cell.</param>
	public static void DrawMapChipRange(
		Graphics g, int xii, int yii, int height, bool blue, int kukaku_width, int kukaku_height, int kukaku_range) =>
		DrawMovingMarks(g, xii, yii, height, blue, kukaku_width, kukaku_height, kukaku_range, BORDER, false);

	/// <summary>Marks the cells whose facilities please the guests of a site: marks that spread from the corners.</summary>
	/// <inheritdoc cref="DrawMapChipRange"/>
	[Obsolete("Nothing in the game calls this. DrawMapChipRange marks them.")]
	public static void DrawMapChipRange2(
		Graphics g, int xii, int yii, int height, bool blue, int kukaku_width, int kukaku_height, int kukaku_range) =>
		DrawMovingMarks(g, xii, yii, height, blue, kukaku_width, kukaku_height, kukaku_range, CORNERS, true);

	/// <summary>Marks how far from a site a way may begin.</summary>
	/// <param name="xii">Its last cell.</param>
	/// <param name="yii">Its last cell.</param>
	public static void DrawWalkRange(Graphics g, int xii, int yii, int height, int kukaku_width, int kukaku_height, int kukaku_range)
	{
		if (kukaku_range >= 0)
			DrawMarks(
				g, GetRange(xii, yii, kukaku_width, kukaku_height, kukaku_range + 1), height, R.Game.YellowRange, BORDER, 100, default);
	}

	/// <summary>
	/// The cells of a site with some around it, with the last column and row as its ends. Its own border counts as the first of them.
	/// </summary>
	private static Rect GetRange(int xii, int yii, int width, int height, int range) =>
		new(xii - width - range + 2, yii - height - range + 2, width + 2 * range - 3, height + 2 * range - 3);

	private static void DrawMovingMarks(
		Graphics g, int xii, int yii, int height, bool blue, int width, int depth, int range, int[,] pieces, bool spread)
	{
		int time = AppData.DrawFrame % MARK_PERIOD;
		if (range < 1 || time is 0 or >= MARK_TIME)
			return;
		int alpha = Graph.Easing(128, 0, MARK_TIME, time, 0);
		int way = spread ? MARK_TIME - time : time;
		Point offset = new(
			Graph.Easing(-2 * GameMap.STEP_X, 0, MARK_TIME, way, 0), Graph.Easing(-2 * GameMap.STEP_Y, 0, MARK_TIME, way, 0), 0);
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		DrawMarks(
			g, GetRange(xii, yii, width, depth, range), height, blue ? R.Game.BlueRange : R.Game.RedRange, pieces,
			Graph.Easing(300, 100, MARK_TIME, way, 0), offset);
		g.PopRenderMode();
	}

	/// <param name="scale">In percent.</param>
	private static void DrawMarks(Graphics g, Rect range, int height, Seb marks, int[,] pieces, int scale, Point offset)
	{
		GameMap map = AppData.GetInstance().map_;
		for (int row = 0; row <= range.Height; row++)
			for (int column = 0; column <= range.Width; column++)
			{
				(int xi, int yi) = (range.X + column, range.Y + row);
				int piece = pieces[ChipModel.GetThird(row, range.Height + 1), ChipModel.GetThird(column, range.Width + 1)];
				if (piece == NONE || !map.CheckDataRange(xi, yi) || !map.CheckLot(xi, yi))
					continue;
				Point cell = map.GetCellPosition(xi, yi) + offset;
				g.SetDepth(map.GetDepthLocation(xi, yi, ZvMap.DepthLayer.Normal) + DEPTH_MARKS);
				if (scale != 100)
					g.PushMatrix(Matrix.ScaleTemporary(scale / 100f, scale / 100f, 0, 0));
				marks.Draw(g, cell.X, cell.Y - height, piece, -1);
				if (scale != 100)
					g.PopMatrix();
			}
	}
}
