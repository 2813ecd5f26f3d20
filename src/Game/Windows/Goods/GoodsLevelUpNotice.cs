/*
 * Announces that the goods in value1_ have reached a new level, with their picture and a price
 * that counts up. Init looks for a shelf to take the price from and sets off an event; Draw then
 * times its parts by frame_, with the effect first and the price after it. The goods must have
 * their new level before the window opens, since the old price is read from the level below.
 */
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
using static form.MyFormBase;

namespace form;

/// <summary>Goods that sell well have become better, and cost more from now on.</summary>
internal sealed class GoodsLevelUpNotice() : LineNotice(30, 40)
{
	// When the price rises, and for how long.
	private const int RISE = 20;
	private const int RISE_TIME = 10;

	private UrimonoData goods_;

	/// <summary>The only shelf that sells them, whose price is meant; else null.</summary>
	private Building shelf_;

	public override void Init()
	{
		Form.jingle_ = Sound.CAMP_JINGLE_POWERUP;
		goods_ = UrimonoData.data[Form.value1_];
		// The pattern fits a list of exactly one. With no shelf, or with two, whose prices may
		// differ, it stays null and the plain price is shown.
		shelf_ = apdat_.mapShop_.buildings_.FindAll(shelf => shelf.urimono_ == goods_) is [var only] ? only : null;
		SetLine(LT("商品改良により価格がアップしました!!"));
		// The event for every time runs only if the one for the first time did not.
		if (!EventData.data[EventData.ID_HAZIMETE_SYOUHIN_LEVEL_UP].CheckAndExecute(goods_.name_, null))
			EventData.data[EventData.ID_MAIKAI_SYOUHIN_LEVEL_UP].Execute(goods_.name_, null);
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = Window.Draw(g, new Point(0, Form.GetWidndowOffsetY(), 0), SubForm.WINDOW_WIDTH, 165, "", 6, 6, 27);
		AppDraw.DrawLevelUp(g, window.Center, window.Top - 4);
		Rect size = Event.Bg10.GetBRect();
		Rect stage = new(window.Center - size.Width / 2, window.Box.Top + 12, size.Width, size.Height);
		Event.Bg10.Draw(g, stage.X, stage.Y, 0, -1);
		DrawGoods(g, stage);
		DrawPrice(g, stage.Center.X, stage.Bottom + 10);
		line_.Draw(g, window.Box.Left, window.Footer.Y);
		if (IsEnd)
			Com.Push.Draw(g, window.Box.Right - 4, window.Bottom - 16);
		base.Draw(g);
	}

	private void DrawGoods(Graphics g, Rect stage)
	{
		const int EFFECT = 10;
		Point center = stage.Center;
		if (goods_.GetChipModel(0) is { } model)
			SubForm.DrawChipModel(g, stage, model, model.frame_);
		else
		{
			// Goods without a model have just an icon, which is drawn twice as large.
			g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
			goods_.DrawIcon(g, center.X, center.Y, CENTERED);
			g.PopMatrix();
		}
		int width = g.StringWidth(goods_.name_) + 12;
		GUtil.DrawPaleStrip(g, new Rect(center.X - width / 2, stage.Y + 4, width, 15));
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawStringBold(goods_.name_, center.X, stage.Y + 6, GUtil.COLOR_WHITE, Graphics.ANCHOR_CENTER);
		GraphicsUtil.DrawNumImage(g, Num.Num06B, goods_.Level, center.X + 1, stage.Bottom - 6, 0, Graphics.ANCHOR_BOTTOM);
		AppDraw.DrawLv(g, center.X, stage.Bottom - 6, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM);
		int effect = frame_ - EFFECT;
		// Starts at frame 12, as 1 and less are left out.
		if (effect > 1 && effect < Com.Effect00.GetMaxFrame())
			Com.Effect00.Draw(g, center.X, stage.Bottom - 11, effect, -1);
	}

	private void DrawPrice(Graphics g, int x, int y)
	{
		int before = GetPrice(goods_.Level - 1);
		int now = GetPrice(goods_.Level);
		// Stays 0 up to frame 20; then the price climbs for 10 frames. If it goes from 100 to 120,
		// the plus shows the full 20 from frame 21, and sits one pixel higher until frame 23.
		int since = Math.Max(frame_ - RISE, 0);
		g.SetColor(Paper.WORD);
		g.DrawString("価格", x - 50, y - 1, Graphics.ANCHOR_RIGHT);
		GUtil.DrawMoneyImage(g, Graph.Easing(before, now, RISE_TIME, since, 0), x + 20, y, Graphics.ANCHOR_RIGHT);
		if (since > 0 && now > before)
			GraphicsUtil.DrawNumImage(
				g, Num.NumUp, GUtil.NUM_PLUS, now - before, "", x + 21, since < 4 ? y - 1 : y, 0, Graphics.ANCHOR_LEFT);
	}

	private int GetPrice(int level)
	{
		int own = goods_.GetMoney(level);
		return shelf_?.Raise(ChipModel.PARAM2, own) ?? own;
	}
}
