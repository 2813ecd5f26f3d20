using data;
using map;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>A facility with the numbers that its next level changes.</summary>
/// <param name="model">The kind of facility.</param>
/// <param name="building">The one whose numbers are meant; null for those of the kind.</param>
internal sealed class StrengthPanel(ChipModel model, Building building)
{
	private const int WIDTH = 91;
	private const int HEIGHT = 61;
	private const int ROW = 18;

	public ChipModel Model => model;

	/// <summary>Draws picture, level and name.</summary>
	/// <returns>The picture.</returns>
	public Rect DrawPicture(Graphics g, in WindowInfo window, int level)
	{
		WindowInfo.BoxInfo box = window.Box;
		Rect picture = SubForm.DrawChipModelPanel(
			g, new Rect(box.Left + (box.Width - WIDTH) / 2, box.Top + 3, WIDTH, HEIGHT), model, model.frame_);
		int label = Com.StrLv00.GetBRect().Width;
		int y = window.Header.Y;
		AppDraw.DrawLv(g, picture.X, y + 2, Graphics.ANCHOR_LEFT);
		GraphicsUtil.DrawNumImage(g, Num.Num06B, level, picture.X + label + 1, y + 1, 0, Graphics.ANCHOR_LEFT);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(model.name_, picture.X + label + 20, y);
		return picture;
	}

	/// <summary>Draws the numbers with what a level adds to them.</summary>
	/// <param name="level">Which one.</param>
	/// <param name="risen">How many of those that rise have risen already.</param>
	/// <returns>How many rise.</returns>
	public int DrawNumbers(Graphics g, Rect picture, int level, int risen = 0)
	{
		// English words are longer.
		bool english = Language.English();
		if (english)
			g.PushFont(10);
		int count = 0;
		int y = picture.Bottom + (model.GetRyoukin() < 1 ? 13 : 4);
		foreach (int parameter in model.GetParameterIndex())
		{
			int gain = model.GetLevelUpBonusParam(parameter, level);
			int value = building?.GetParam(parameter, false, true) ?? model.GetParam(parameter);
			if (level == model.Level)
				value -= gain;
			if (gain > 0 && ++count <= risen)
				value += gain;
			Com.IconParaKenchiku.Draw(g, picture.X - 16, y - 2, parameter, -1);
			DrawLabel(g, ChipModel.PARAM_NAME[parameter], picture.X + 1, y);
			if (value > 0)
				GraphicsUtil.DrawNumImage(g, Num.Num06A, value, picture.Right - 18, y, 0, Graphics.ANCHOR_CENTER);
			else
				Num.NumYellow.DrawAnchor(g, picture.Right - 18, y + 1, GUtil.NUM_FRAME_MINUS, Graphics.ANCHOR_CENTER);
			DrawGain(g, gain, picture.Right + 30, y + 1);
			y += ROW;
		}
		if (model.GetRyoukin() > 0)
			DrawFee(g, picture, y, level, risen, ref count);
		if (english)
			g.PopFont();
		return count;
	}

	private void DrawFee(Graphics g, Rect picture, int y, int level, int risen, ref int count)
	{
		int gain = model.GetLevelUpBonusParam(ChipModel.PARAM2, level);
		int fee = building?.GetRyoukin(null, 0) ?? model.GetParam(ChipModel.PARAM2);
		if (level == model.Level)
			fee -= gain;
		if (gain > 0 && ++count <= risen)
			fee += gain;
		DrawLabel(g, model.GetRyoukinName(), picture.X - 16, y);
		GUtil.DrawMoneyImage(g, fee, picture.Right - 18, y + 1, Graphics.ANCHOR_CENTER);
		DrawGain(g, gain, picture.Right + 30, y + 1);
	}

	private static void DrawLabel(Graphics g, string text, int x, int y)
	{
		g.SetColor(GUtil.COLOR_BLUE);
		g.DrawString(text, x, y);
	}

	private static void DrawGain(Graphics g, int gain, int x, int y)
	{
		if (gain > 0)
			GraphicsUtil.DrawNumImage(g, Num.NumUp, GUtil.NUM_PLUS, gain, "", x, y, 0, Graphics.ANCHOR_CENTER);
	}
}
