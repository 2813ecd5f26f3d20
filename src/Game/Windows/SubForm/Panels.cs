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

	/// <summary>Draws a facility in the middle of a place.</summary>
	/// <param name="frame">-1 as it usually is.</param>
	/// <param name="build">Does it stand at the lower edge, as in the list of what can be built?</param>
	public static void DrawChipModel(Graphics g, Rect place, ChipModel model, int frame = -1, bool build = false)
	{
		model = AppDraw.GetShownModel(model);
		bool obstacle = model.type_ == ChipModel.TYPE_JAMAMONO;
		if (obstacle)
			g.PushRenderMode(Graphics.OP_REPL, 192, 0);
		int y = (build ? place.Bottom - 11 - GameMap.SIZE_H : place.Center.Y) + AppDraw.GetModelDrop(model);
		int height = -model.Core.GetSeb()?.GetBRect(frame == -1 ? model.frame_ : frame).Y ?? 0;
		int whole = height + GameMap.SIZE_H;
		if (y - height < place.Y)
			DrawScaled(g, place, model, frame, height, whole * 2 / 3 <= place.Height ? 2 / 3f : 0.5f);
		else if (!build && 2 * whole <= place.Height && model.category_ != ChipModel.CATEGORY_00)
			DrawScaled(g, place, model, frame, height, 2);
		else
			AppDraw.DrawModel(g, model, frame, place.Center.X, y, !build);
		if (obstacle)
			g.PopRenderMode();
	}

	/// <summary>What is too high for a place gets smaller until all of it is there, and what would be lost in it twice as large.</summary>
	/// <param name="height">From the upper edge of its last cell to its tip.</param>
	private static void DrawScaled(Graphics g, Rect place, ChipModel model, int frame, int height, float scale)
	{
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		g.BeginLocalCoordination(place.Center.X, place.Center.Y + scale * (height - GameMap.SIZE_H) / 2);
		AppDraw.DrawModel(g, model, frame, 0, 0, false);
		g.EndLocalCoordination();
		g.PopMatrix();
	}

	/// <summary>Draws a site in a frame, with a tent on it if it is for tents. Large ones get smaller until all of it is there.</summary>
	/// <param name="foot">How much of the picture something else will cover, from below.</param>
	/// <returns>The panel.</returns>
	public static Rect DrawKukakuPanel(Graphics g, Rect panel, KukakuData kukaku, int foot = 0)
	{
		// How far a tent rises above the farthest corner, and a roof.
		int top = kukaku.buildingModel_ == -1 ? 16 : 28;
		Rect inside = AppDraw.DrawPanel(g, panel);
		Rect place = inside with { Height = inside.Height - foot };
		int cells = kukaku.sizeWidth_ + kukaku.sizeHeight_;
		float scale = Math.Min(
			1, Math.Min(place.Width / (float)(cells * GameMap.STEP_X), place.Height / (float)(cells * GameMap.STEP_Y + top)));
		Point first = kukaku.GetFirstCell(new Point(0, top / 2, 0), 100);
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		g.BeginLocalCoordination(place.Center.X, place.Center.Y);
		kukaku.Draw(g, first.X, first.Y, AppData.GetInstance().map_, 100, ChipModel.data[ChipModel.ID_GRASS], kukaku.SampleTent);
		g.EndLocalCoordination();
		g.PopMatrix();
		g.PopClip();
		return panel;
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
