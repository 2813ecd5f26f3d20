/*
 * Draws the shop's own popups: prices at a checkout, goods falling into a basket, and experience
 * with a level gauge. The inherited render step calls Draw with the frames since the popup began,
 * and Draw picks the picture by Type. The pictures only read state: purchases come from the
 * customer's basket, while Gain books the money, adds the experience and counts levelUpFrames_
 * down. Frame constants shared with Gain keep picture and gain in step.
 */
using System;
using data;
using form;
using game;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace map.effect;

// What the shop shows.
public partial class MyEffectShop
{
	/// <summary>The shelf on whose other side customers stand.</summary>
	private const int ID_BAGS = 361;

	/// <summary>Whoever takes a bicycle is hidden by it.</summary>
	private const int ID_BICYCLE = 75;
	private const int BICYCLE_HEIGHT = 16;

	private static readonly int LEVEL_UP_COLOR = Graphics.GetColorOfRGB(255, 218, 83);
	private static readonly int LEVEL_UP_OUTLINE = Graphics.GetColorOfRGB(75, 57, 44);

	protected override void Draw(Graphics g, int time)
	{
		base.Draw(g, time);
		switch (Type)
		{
			case Types.Money2:
				if (Customer is { } customer)
					DrawCheckout(g, customer, time);
				break;
			case Types.KagoniIreru:
				DrawBasket(g, time);
				break;
			case Types.Exp:
				// Gain adds the experience in this same frame, so the level and gauge already
				// include it when first drawn.
				if (time >= EXP_FRAME)
					DrawExp(g, UrimonoData.data[GetOption(2)], time);
				break;
		}
	}

	/// <summary>A neighbour may let customers buy more, and shelves hold more.</summary>
	protected override void DrawParameterIcon(Graphics g, int para, float x, float y)
	{
		const int CRATE = 4;
		// The type counts too: with BuildParaUp the same parameters keep the common icon.
		if (Type == Types.Combination && para == CombinationData.CHIP_PARAM_TYPE5)
			Body.Bag01.DrawAnchor(g, x - 1, y, 0, Graphics.ANCHOR_RIGHT);
		else if (Type == Types.Combination && para == CombinationData.CHIP_PARAM_TYPE6)
			Com.IconUnder.DrawAnchor(g, x - 1, y, CRATE, Graphics.ANCHOR_RIGHT);
		else
			base.DrawParameterIcon(g, para, x, y);
	}

	/// <summary>The prices drop one after the other.</summary>
	private void DrawCheckout(Graphics g, Human2 customer, int time)
	{
		const int DROP = 12;
		const int DROPPING = 10;
		long sum = 0;
		// Purchase i starts at frame 4 * i, so the third appears at frame 8.
		for (int i = 0; i < customer.kago_.Count && time >= PURCHASE_INTERVAL * i; i++)
		{
			int t = time - PURCHASE_INTERVAL * i;
			Character.Kounyuu purchase = customer.kago_[i];
			// Added before the skip below, so the total keeps prices that have already vanished.
			sum += (long)purchase.money_ * purchase.num_;
			// A price shows for 10 frames, the last one for 20.
			if (t >= (i == customer.kago_.Count - 1 ? 2 * DROPPING : DROPPING))
				continue;
			float y = Position.Y - Position.H - Graph.Easing(DROP, 0, DROPPING, t, 80);
			DrawGain(g, Num.Num14SmallYellow, purchase.GetTakings(), Position.X + 4, y, BOTTOM);
		}
		if (!main.MyConfig.PICK && sum > 0)
			GUtil.DrawMoneyImage(g, Num.NumBlue, sum, Position.X, Position.Y - Position.H - 10, Graphics.ANCHOR_CENTER);
	}

	/// <summary>Goods drop into the basket, the last one first.</summary>
	private void DrawBasket(Graphics g, int time)
	{
		const int HEIGHT = 31;
		const int WAIT = 12;
		const int FALL = 16;
		const int FALLING = 5;
		const int ICON_SIZE = 16;
		UrimonoData goods = UrimonoData.data[GetOption(4)];
		// Either 2 to the right, or 18 to the left so that the icon's right edge ends 2 short of
		// the middle.
		int x = (int)(Position.X + (GetOption(3) == ID_BAGS ? 2 : -2 - ICON_SIZE));
		for (int i = 0; i < GetOption(2); i++)
		{
			// Each earlier index runs 2 frames behind the next. Of three pieces, the last vanishes
			// at frame 17 and the first at 21.
			int t = time - 2 * (GetOption(2) - 1 - i);
			if (t < WAIT + FALLING)
			{
				// A negative or short t counts as 0, so the piece hovers until its fall begins.
				int fallen = Graph.Easing(0, FALL, FALLING, Math.Max(t - WAIT, 0), 0);
				goods.DrawIcon(g, x, (int)(Position.Y - Position.H - HEIGHT + fallen), Graphics.ANCHOR_LEFT);
			}
		}
	}

	/// <summary>How much goods have sold, and whether they have got better by that.</summary>
	private void DrawExp(Graphics g, UrimonoData goods, int time)
	{
		const int ANCHOR = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM;
		const int GAUGE_COLOR = 3;
		(float x, float y) = (Position.X, Position.Y - Position.H - (goods.id_ == ID_BICYCLE ? BICYCLE_HEIGHT : 0));
		(int left, int top) = ((int)x, (int)y - 1);
		goods.DrawIcon(g, left - 19, top, ANCHOR);
		AppDraw.DrawLv(g, left - 2, top, ANCHOR);
		GraphicsUtil.DrawNumImage(g, Num.Num06B, goods.Level, left + Com.StrLv00.GetBRect(0).Width - 1, top, 0, ANCHOR);
		// Full is drawn as 1 of 1, which also keeps a zero maximum from the gauge.
		bool isFull = levelUpFrames_ > 0 || goods.GetNextExp() == 0;
		AppDraw.DrawGauge00(g, x, y, isFull ? 1 : goods.Exp, isFull ? 1 : goods.GetNextExp(), GAUGE_COLOR);
		DrawGain(g, Num.Num14SmallBlue, GetOption(3), x + 19, y - (time < EXP_FRAME + 4 ? 1 : 0), Graphics.ANCHOR_LEFT);
		if (levelUpFrames_ > 0)
			DrawLevelUp(g, x, y, time);
	}

	private void DrawLevelUp(Graphics g, float x, float y, int time)
	{
		// Shifts by one pixel every 4 frames.
		float top = y - 18 + time / 4 % 2;
		if (MyFormBase.LanguageAddVersion())
		{
			GUtil.DrawStringBold_NoneFukidasi(
				g, "LEVEL UP!", x - 22, top - 5, 48, LEVEL_UP_COLOR, LEVEL_UP_OUTLINE, 12, CENTER, 1, 1.1f);
		}
		else
			Com.StrLevelUp00.DrawAnchor(g, x, top, 0, BOTTOM);
		// The countdown turned round: 16 left gives frame 0, 1 left gives 15.
		int frame = LEVEL_UP_TIME - levelUpFrames_;
		if (frame < R.Game.EffectTenantuse01.GetMaxFrame())
			R.Game.EffectTenantuse01.Draw(g, x, y, frame, ALL_LAYERS);
	}
}
