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

	private const int TAKINGS_FONT = 10;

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

	/// <summary>An amount that rises a little.</summary>
	protected void DrawMoney(Graphics g, long value, int time) =>
		GUtil.DrawMoneyImage(g, Num.NumBlue, value, Position.X, GetRisingY(time), Graphics.ANCHOR_CENTER);

	/// <summary>Says that the takings were collected.</summary>
	protected void DrawTakings(Graphics g, int time) => GUtil.DrawStringShadow(
		g, Language.LT("売上を回収しました"), Position.X, GetRisingY(time) - 4, GUtil.COLOR_AQUA, GUtil.COLOR_WHITE, BOTTOM, TAKINGS_FONT);

	/// <summary>A star that hops from one facility to the next.</summary>
	/// <param name="to">The first of the options that say where it goes.</param>
	protected void DrawStar(Graphics g, int time, int to)
	{
		const int STAR = 3;
		PointF pos = Fly(Position, new PointF(Option[to], Option[to + 1], 0), time, 2 * GameMap.STEP_Y);
		Com.StarMini.Draw(g, pos.X, pos.Y, STAR, ALL_LAYERS);
	}

	/// <summary>A parameter that has grown.</summary>
	protected void DrawParameter(Graphics g, int para, int time)
	{
		const int BADGE_WAIT = 10;
		DrawParameter(g, para, time, Math.Max(time - BADGE_WAIT, 0));
	}

	/// <summary>The same because of what stands near it. It shines all the time.</summary>
	protected void DrawCombination(Graphics g, int para, int time) => DrawParameter(g, para, time % R.Game.EffectBuild05.GetMaxFrame(), time);

	protected virtual void DrawParameterIcon(Graphics g, int para, float x, float y) =>
		Com.IconParaKenchiku.Draw(g, x - 16, y, para, ALL_LAYERS);

	private void DrawParameter(Graphics g, int para, int shineTime, int badgeTime)
	{
		(float x, float y) = (Position.X, Position.Y);
		DrawParameterIcon(g, para, x, y);
		AppDraw.DrawUp(g, (int)x, (int)y + 4, badgeTime % Com.StrUp.GetMaxFrame());
		if (shineTime < R.Game.EffectBuild05.GetMaxFrame())
			R.Game.EffectBuild05.Draw(g, x, y + 8, shineTime, ALL_LAYERS);
	}

	private float GetRisingY(int time) => Position.Y - Position.H - Graph.Easing(2, 10, 4, time, 80);
}
