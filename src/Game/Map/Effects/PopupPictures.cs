using System;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace map.effect;

// What the camp and the shop show alike.
public abstract partial class Popup
{
	protected const int ALL_LAYERS = -1;
	protected const int CENTER = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
	protected const int BOTTOM = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM;

	/// <summary>How long something flies.</summary>
	protected const int FLIGHT = 20;

	/// <param name="time">Frames since it began.</param>
	protected virtual void Draw(Graphics g, int time)
	{
		switch (Type)
		{
			case Types.Money:
				DrawSum(g, Option[2], Option[3], time);
				break;
			case Types.URIAGE:
				DrawSum(g, Option[2], Option[3], time);
				DrawTakings(g, time);
				break;
			case Types.ComAnime:
				Com.seb[GetOption(2)].Draw(g, Position.X, Position.Y, time, ALL_LAYERS);
				break;
			case Types.GameAnime:
				R.Game.seb[GetOption(2)].Draw(g, Position.X, Position.Y, time, ALL_LAYERS);
				break;
			case Types.Season:
				DrawStar(g, time);
				break;
			case Types.BuildParaUp:
				const int BADGE_WAIT = 10;
				DrawParameter(g, time, Math.Max(time - BADGE_WAIT, 0));
				break;
			case Types.Combination:
				// It shines all the time.
				DrawParameter(g, time % R.Game.EffectBuild05.GetMaxFrame(), time);
				break;
		}
	}

	/// <summary>Moves evenly from one point to another, and hops.</summary>
	/// <param name="step">Up to <see cref="FLIGHT"/>.</param>
	protected static PointF Fly(PointF from, PointF to, int step, int height) => new(
		(int)(from.X + (to.X - from.X) * step / FLIGHT),
		(int)(from.Y + (to.Y - from.Y) * step / FLIGHT - GUtil.GetParabolaValue(height, FLIGHT, step)), 0);

	/// <summary>Draws a gain with a plus.</summary>
	protected static void DrawGain(Graphics g, Seb digits, int value, float x, float y, int anchor) =>
		GraphicsUtil.DrawNumImage(g, digits, GUtil.NUM_PLUS, value, "", x, y, 0, anchor);

	protected static void DrawSparkle(Graphics g, float x, float y, int time)
	{
		if (time >= 0 && time < Com.Effect00.GetMaxFrame())
			Com.Effect00.Draw(g, x, y, time, ALL_LAYERS);
	}

	protected virtual void DrawParameterIcon(Graphics g, int para, float x, float y) =>
		Com.IconParaKenchiku.Draw(g, x - 16, y, para, ALL_LAYERS);

	/// <summary>A sum that rises a little; one with a bonus comes digit by digit, with the bonus over its end.</summary>
	private void DrawSum(Graphics g, long value, long bonus, int time)
	{
		const int DIGIT_WIDTH = 8;
		const int COIN_WIDTH = 14;
		if (bonus <= 0)
		{
			GUtil.DrawMoneyImage(g, Num.NumBlue, value, Position.X, GetRisingY(time), Graphics.ANCHOR_CENTER);
			return;
		}
		value -= bonus;
		int figures = GUtil.GetFig(value);
		float x = Position.X - (figures * DIGIT_WIDTH + 12 >> 1) - 7;
		float y = Position.Y - Position.H - 10;
		Com.CoinAnim.Draw(g, x, y - 2 - GetJump(time, 0), time % Com.CoinAnim.GetMaxFrame(), ALL_LAYERS);
		x += COIN_WIDTH;
		long unit = 1;
		for (int i = 1; i < figures; i++)
			unit *= 10;
		for (int i = 1; i <= figures; i++, unit /= 10, x += DIGIT_WIDTH)
			GraphicsUtil.DrawNumImage(g, Num.NumBlue, value / unit % 10, x, y - GetJump(time, i), 0, Graphics.ANCHOR_LEFT);
		DrawGain(g, Num.NumUpBlue2, (int)bonus, x, y - 11 - (time <= 1 ? 1 : 0), Graphics.ANCHOR_RIGHT);
	}

	/// <summary>The pieces of a sum jump, one after the other.</summary>
	private static int GetJump(int time, int index) => time - 2 * index is >= 0 and <= 5 ? 1 : 0;

	/// <summary>Says that the takings were collected.</summary>
	private void DrawTakings(Graphics g, int time)
	{
		const int FONT = 10;
		string text = Language.LT("売上を回収しました");
		float bottom = GetRisingY(time) - 4;
		g.PushFont(FONT);
		int width = g.StringWidth(text) + 6;
		g.PopFont();
		GUtil.DrawPaleStrip(g, new Rect((int)Position.X - width / 2, (int)bottom - FONT - 1, width, FONT + 3));
		GUtil.DrawStringShadow(g, text, Position.X, bottom, GUtil.COLOR_AQUA, GUtil.COLOR_WHITE, BOTTOM, FONT);
	}

	private float GetRisingY(int time) => Position.Y - Position.H - Graph.Easing(2, 10, 4, time, 80);

	/// <summary>A star that hops from one facility to the next.</summary>
	private void DrawStar(Graphics g, int time)
	{
		const int STAR = 3;
		PointF pos = Fly(Position, new PointF(Option[2], Option[3], 0), time, 2 * GameMap.STEP_Y);
		Com.StarMini.Draw(g, pos.X, pos.Y, STAR, ALL_LAYERS);
	}

	/// <summary>A parameter that has grown.</summary>
	private void DrawParameter(Graphics g, int shineTime, int badgeTime)
	{
		(float x, float y) = (Position.X, Position.Y);
		DrawParameterIcon(g, GetOption(3), x, y);
		AppDraw.DrawUp(g, (int)x, (int)y + 4, badgeTime % Com.StrUp.GetMaxFrame());
		if (shineTime < R.Game.EffectBuild05.GetMaxFrame())
			R.Game.EffectBuild05.Draw(g, x, y + 8, shineTime, ALL_LAYERS);
	}
}
