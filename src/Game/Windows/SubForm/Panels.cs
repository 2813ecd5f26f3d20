using data;
using map;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Framed pictures of facilities and sites.
public partial class SubForm
{
	/// <summary>Draws a facility.</summary>
	/// <param name="frame">-1 as it usually is.</param>
	/// <param name="build">Does it stand on the panel's lower edge, as in a list? Otherwise it is in the middle.</param>
	/// <param name="draw_back">With a frame and a background?</param>
	/// <param name="offset">How much lower.</param>
	/// <param name="clip">Does it stay inside?</param>
	/// <param name="chara">Makes no difference.</param>
	/// <param name="urimono">The goods that it stands for: in their season, the background is bright. Null for none.</param>
	/// <returns>The panel.</returns>
	public Rect DrawChipModelPanel(
		Graphics g, int x, int y, int w, int h, ChipModel model, int frame, bool build, bool draw_back, int offset, bool clip,
		Character chara, UrimonoData urimono)
	{
		Rect panel = new(x, y, w, h);
		if (model == null)
			return panel;
		model = AppDraw.GetShownModel(model);
		if (draw_back && urimono != null && (model.seasonFlag_ >> (AppData.GetSeason() - 1) & 1) != 0)
			DrawSeasonPanel(g, panel);
		else if (draw_back)
			AppDraw.DrawPanel(g, panel);
		if (clip)
			g.PushClip(x + 2, y + 2, w - 4, h - 4);
		bool obstacle = model.type_ == ChipModel.TYPE_JAMAMONO;
		if (obstacle)
			g.PushRenderMode(Graphics.OP_REPL, 192, 0);
		int drop = offset + AppDraw.GetModelDrop(model);
		AppDraw.DrawModel(g, model, frame, x + w / 2, y + drop + (build ? h - 11 - GameMap.SIZE_H : h / 2), !build);
		if (obstacle)
			g.PopRenderMode();
		if (clip)
			g.PopClip();
		return panel;
	}

	/// <summary>Draws a site, with a tent on it if it is for tents.</summary>
	/// <param name="build">Does it stand on the panel's lower edge?</param>
	/// <param name="ground_model">What lies under it.</param>
	/// <returns>The panel.</returns>
	public Rect DrawKukakuPanel(Graphics g, int x, int y, int w, int h, KukakuData kukaku, bool build, ChipModel ground_model)
	{
		Rect panel = new(x, y, w, h);
		if (kukaku == null)
			return panel;
		Rect inside = AppDraw.DrawPanel(g, panel);
		(int columns, int rows) = (kukaku.GetWidthNum(), kukaku.GetHeightNum());
		int left = x + w / 2 - (columns > rows ? 0 : GameMap.STEP_X);
		int drop = rows >= 3 ? GameMap.SIZE_H + 6 * System.Math.Max(columns, rows) - 6 : build ? GameMap.SIZE_H : GameMap.STEP_Y;
		int top = y + drop - 3 + (build ? h - GameMap.SIZE_H : h / 2);
		if (!build && columns == 2 && rows == 3)
			top -= GameMap.SIZE_H;
		ChipModel tent = kukaku.buildingModel_ == -1 ? ChipModel.data[ChipModel.ID_TENT_SAMPLE] : null;
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		kukaku.Draw(g, left, top, 0, apdat_.map_, ground_model, tent);
		g.PopClip();
		return panel;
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
