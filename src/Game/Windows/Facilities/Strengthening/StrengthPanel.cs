using System;
using data;
using map;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

/// <summary>A facility with the numbers that a level changes.</summary>
/// <param name="model">The kind of facility.</param>
/// <param name="building">The one whose numbers are meant. If that is null, it is the only one, or else the kind itself.</param>
/// <param name="isReached">Has it got that level? Else it is the next one.</param>
internal sealed class StrengthPanel(ChipModel model, Building building, bool isReached)
{
	private const int WIDTH = 91;
	private const int HEIGHT = 61;
	private const int ROW = 18;

	/// <summary>The height of a number, which gives way to the next one within so many frames.</summary>
	private const int LINE = 12;
	private const int ROLL = 10;

	/// <summary>For how long a gain is higher than others.</summary>
	private const int LIFT_TIME = 4;

	private readonly Building building_ = building ?? AppData.GetInstance().map_.GetOnlyBuilding(model);

	/// <summary>The level before.</summary>
	private readonly int level_ = isReached ? model.Level - 1 : model.Level;

	public ChipModel Model => model;

	/// <summary>Since the level was reached.</summary>
	public int Frame { private get; set; }

	/// <summary>Draws picture, level and name.</summary>
	/// <returns>The picture.</returns>
	public Rect DrawPicture(Graphics g, in WindowInfo window)
	{
		WindowInfo.BoxInfo box = window.Box;
		Rect picture = SubForm.DrawChipModelPanel(
			g, new Rect(box.Left + (box.Width - WIDTH) / 2, box.Top + 3, WIDTH, HEIGHT), model, model.frame_);
		int label = Com.StrLv00.GetBRect().Width;
		int y = window.Header.Y;
		AppDraw.DrawLv(g, picture.X, y + 2, Graphics.ANCHOR_LEFT);
		int time = AppDraw.GetAnimationFrame(Frame, ROLL, 1);
		DrawNumber(
			g, Num.Num06B, level_, model.Level, picture.X + label + 1, y + 1, Graphics.ANCHOR_LEFT, time);
		DrawEffect(g, picture.X + label + 5, y + 6, time);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(model.name_, picture.X + label + 20, y);
		return picture;
	}

	/// <summary>Draws the numbers, with what the level adds to them. Once it is reached, they rise one after the other.</summary>
	public void DrawNumbers(Graphics g, Rect picture)
	{
		int rising = 0;
		int y = picture.Bottom + (model.GetRyoukin() < 1 ? 13 : 4);
		foreach (int parameter in model.GetParameterIndex())
		{
			Com.IconParaKenchiku.Draw(g, picture.X - 16, y - 2, parameter, -1);
			Paper.DrawLabel(g, ChipModel.PARAM_NAME[parameter], picture.X + 1, y);
			DrawRow(g, Num.Num06A, parameter, picture.Right, y, ref rising);
			y += ROW;
		}
		if (model.GetRyoukin() > 0)
		{
			Paper.DrawLabel(g, model.GetRyoukinName(), picture.X - 16, y);
			DrawRow(g, null, ChipModel.PARAM2, picture.Right, y, ref rising);
		}
	}

	/// <param name="digits">Null for money.</param>
	/// <param name="rising">Counts those that rise.</param>
	private void DrawRow(Graphics g, Seb digits, int parameter, int right, int y, ref int rising)
	{
		(int before, int after) = (GetValue(parameter, level_), GetValue(parameter, level_ + 1));
		int gain = after - before;
		rising += gain > 0 ? 1 : 0;
		int time = gain > 0 ? AppDraw.GetAnimationFrame(Frame, ROLL, rising + 1) : 0;
		DrawNumber(g, digits, before, after, right - 18, y, Graphics.ANCHOR_CENTER, time);
		int shown = Frame - ROLL * rising;
		if (gain > 0 && (!isReached || shown >= 0))
		{
			GraphicsUtil.DrawNumImage(
				g, Num.NumUp, GUtil.NUM_PLUS, gain, "", right + 38, isReached && shown < LIFT_TIME ? y : y + 1, 0, Graphics.ANCHOR_CENTER);
		}
		DrawEffect(g, right - 18, y + LINE / 2, time);
	}

	private int GetValue(int parameter, int level)
	{
		int own = model.GetParam(parameter, level);
		return building_?.Raise(parameter, own) ?? own;
	}

	/// <summary>Draws a number that goes up, and the next one, which comes from below.</summary>
	/// <param name="digits">Null for money.</param>
	private static void DrawNumber(Graphics g, Seb digits, int before, int after, int x, int y, int anchor, int time)
	{
		int shift = Graph.Easing(0, -LINE, ROLL, time, 0);
		g.PushImageClip(0, y, GameView.GetInstance().GetGameWidth(), LINE);
		if (time < ROLL)
			DrawNumber(g, digits, before, x, y + shift, anchor);
		if (time > 0)
			DrawNumber(g, digits, after, x, y + LINE + shift, anchor);
		g.PopImageClip();
	}

	private static void DrawNumber(Graphics g, Seb digits, int value, int x, int y, int anchor)
	{
		if (digits == null)
			GUtil.DrawMoneyImage(g, value, x, y + 1, anchor);
		else if (value > 0)
			GraphicsUtil.DrawNumImage(g, digits, value, x, y, 0, anchor);
		else
			Num.NumYellow.DrawAnchor(g, x, y + 1, GUtil.NUM_FRAME_MINUS, anchor);
	}

	private static void DrawEffect(Graphics g, int x, int y, int frame)
	{
		if (frame > 0 && frame < Math.Min(Com.Effect00.GetMaxFrame(), ROLL))
			Com.Effect00.Draw(g, x, y, frame, -1);
	}
}
