using System;
using data;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Framed pictures of facilities and sites.
public partial class SubForm
{
	/// <summary>Of the frame round a picture.</summary>
	private const int EDGE = 3;

	/// <summary>So much of the lawn's nearest corner may be cut off.</summary>
	private const int LAWN = 4;

	/// <summary>Draws a facility in a frame.</summary>
	/// <param name="frame">-1 as it usually is.</param>
	/// <param name="urimono">The goods that it stands for: in their season, the background is bright. Null for none.</param>
	/// <returns>The panel.</returns>
	public static Rect DrawChipModelPanel(Graphics g, Rect panel, ChipModel model, int frame = -1, UrimonoData urimono = null)
	{
		if (urimono != null && model.IsInSeason())
			DrawSeasonPanel(g, panel);
		else
			AppDraw.DrawPanel(g, panel);
		g.PushClip(panel.X + 2, panel.Y + 2, panel.Width - 4, panel.Height - 4);
		DrawChipModel(g, panel, model, frame);
		g.PopClip();
		return panel;
	}

	/// <summary>Draws a facility in the middle of a place. What is too high or too wide for it gets smaller until all of it is there.</summary>
	/// <param name="frame">-1 as it usually is.</param>
	/// <param name="build">Does it stand at the lower edge, as in the list of what can be built?</param>
	public static void DrawChipModel(Graphics g, Rect place, ChipModel model, int frame = -1, bool build = false)
	{
		model = AppDraw.GetShownModel(model);
		Rect inside = GUtil.ContractRect(place, EDGE);
		int height = AppDraw.GetModelHeight(model, frame);
		int whole = height + GameMap.SIZE_H;
		bool isSmall = !build && 2 * whole <= place.Height && model.category_ != ChipModel.CATEGORY_00;
		// Only its lawn may end at the sides.
		int width = AppDraw.GetModelWidth(model, frame);
		float scale = isSmall && 2 * width <= inside.Width ? 2 : Math.Min(Shrink(whole, inside.Height, LAWN), Shrink(width, inside.Width, 0));
		float y = scale != 1 || isSmall
			? place.Center.Y + scale * (height - GameMap.SIZE_H) / 2
			: (build ? place.Bottom - 11 - GameMap.SIZE_H : place.Center.Y) + AppDraw.GetModelDrop(model);
		y = Math.Max(Math.Min(y, inside.Bottom - scale * GameMap.SIZE_H), inside.Y + scale * height);
		bool obstacle = model.type_ == ChipModel.TYPE_JAMAMONO;
		if (obstacle)
			g.PushRenderMode(Graphics.OP_REPL, 192, 0);
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		g.BeginLocalCoordination(place.Center.X, y);
		AppDraw.DrawModel(g, model, frame, 0, 0, scale == 1 && !build);
		g.EndLocalCoordination();
		g.PopMatrix();
		if (obstacle)
			g.PopRenderMode();
	}

	/// <summary>The scale in which something has room: the whole, two thirds, or half of its size, and only then any.</summary>
	/// <param name="more">The room that it may take beyond that as long as it isn't so small.</param>
	private static float Shrink(int size, int room, int more) =>
		size <= room + more ? 1 : 2 * size <= 3 * (room + more) ? 2 / 3f : Math.Min(0.5f, room / (float)size);

	/// <summary>Draws a site in a frame.</summary>
	/// <param name="foot">How much of the picture something else will cover, from below.</param>
	/// <returns>The panel.</returns>
	public static Rect DrawKukakuPanel(Graphics g, Rect panel, KukakuData kukaku, int foot = 0)
	{
		Rect inside = AppDraw.DrawPanel(g, panel);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		DrawKukaku(g, panel with { Height = panel.Height - foot }, kukaku, 100);
		g.PopClip();
		return panel;
	}

	/// <summary>Draws a site in the middle of a place: a cabin, or else its ground with a tent on it. All of it is there.</summary>
	/// <param name="scale">How large the ground may be, in percent.</param>
	public static void DrawKukaku(Graphics g, Rect place, KukakuData kukaku, int scale)
	{
		// How far a tent rises above the farthest corner.
		const int TENT = 25;
		if (kukaku.BuildingModel is { } cabin)
		{
			DrawChipModel(g, place, cabin);
			return;
		}
		Rect inside = GUtil.ContractRect(place, EDGE);
		int cells = kukaku.sizeWidth_ + kukaku.sizeHeight_;
		scale = Math.Min(
			scale, Math.Min(100 * inside.Width / (cells * GameMap.STEP_X), 100 * inside.Height / (cells * GameMap.STEP_Y + TENT)));
		Point first = kukaku.GetFirstCell(new Point(inside.Center.X, inside.Center.Y + TENT * scale / 200, 0), scale);
		kukaku.Draw(g, first.X, first.Y, AppData.GetInstance().map_, scale, ChipModel.data[ChipModel.ID_GRASS], kukaku.SampleTent);
	}

	/// <summary>Tells over a picture how many the player has left.</summary>
	/// <param name="right">Where it ends.</param>
	public static void DrawStock(Graphics g, int right, int y, int stock)
	{
		Seb digits = stock > 0 ? Num.NumYellow : Num.NumRed;
		float left = GUtil.DrawNumConnmaImage(g, digits, GUtil.NUM_MUL, stock, "", right, y, 0, Graphics.ANCHOR_RIGHT);
		g.PushFont(INFO_FONT);
		g.SetColor(GUtil.COLOR_WHITE);
		g.DrawStringBold("所持数", left - 4, y, GUtil.COLOR_BLACK, Graphics.ANCHOR_RIGHT);
		g.PopFont();
	}

	/// <summary>The background of goods that everybody wants now.</summary>
	private static void DrawSeasonPanel(Graphics g, Rect panel)
	{
		GUtil.FillRect3(g, panel.X, panel.Y, panel.Width, panel.Height, FEVER_EDGE, FEVER_EDGE, FEVER_FILL);
		Rect inside = GUtil.ContractRect(panel, 3);
		int half = inside.Height / 2;
		GUtil.DrawGradation(g, inside.X, inside.Y, inside.Width, half, FEVER_EDGE, FEVER_FILL);
		GUtil.DrawGradation(g, inside.X, inside.Y + half, inside.Width, inside.Height - half, FEVER_FILL, FEVER_EDGE);
	}
}
