/*
 * Reports the month's sales and moves the fans won over to the town, both as running numbers
 * driven by frame_. Update calls CountSales and MoveFans before it looks at the keys; they don't
 * just animate, but also set the tip state in S and give the town experience. A press before END
 * jumps ahead, and a later one books the fans, closes the window and moves the clock on.
 */
using System;
using System.Linq;
using data;
using main;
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

/// <summary>What the shop has sold in a month, and how many fans it has won, who make its town like it better.</summary>
internal sealed class MonthEndReport : GameWindow
{
	/// <summary>For how long numbers change.</summary>
	private const int COUNTING = 60;

	// When they begin to, and when all is told.
	private const int SALES = 10;
	private const int FANS = 70;
	/// <summary>
	/// Sales run from frame 10 to 70 and fans from 70 to 130, so both are through before this.
	/// </summary>
	private const int END = 140;

	/// <summary>The clock stands this long before midnight.</summary>
	private const int TO_MIDNIGHT = (int)(10 * GameCalender.TIME_MINUTE);

	/// <summary>
	/// Made once in Init: its visitors are chosen at random, and a new one would show others.
	/// </summary>
	private Crowd crowd_;
	private int frame_;

	/// <summary>As much of the sales as is shown.</summary>
	private int sales_;

	/// <summary>How many fans have gone over to the town.</summary>
	private int fans_;
	private string title_;
	private string restocking_;

	/// <summary>
	/// Looked up at each use, so DrawTown shows the experience that MoveFans has just given.
	/// </summary>
	private static MachiData Town => MachiData.data[S.SelectMachi];

	private static GameMap Shop => apdat_.mapShop_;

	public override void Init()
	{
		apdat_.PlaySe(Sound.SE_PINGPONG);
		crowd_ = new Crowd();
		int month = AppData.GetGameCalendar().Month;
		title_ = LT("<0>月の報告", month);
		restocking_ = AppDraw.GetRestocking(month);
	}

	public override WindowUpdate Update()
	{
		frame_++;
		CountSales();
		MoveFans();
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (frame_ < END)
		{
			// Puts both counts past their end: for the fans 200 - 70 is 130, more than COUNTING.
			// The next update then takes them to their totals in the usual way, with tips and
			// experience handled as if nobody had pressed.
			frame_ = END + COUNTING;
			return WindowUpdate.Done;
		}
		// AddFun needs the month's number, so FanExp is cleared only after it. MoveFans has read
		// it to the end by now; clearing it earlier would cut the town's experience short.
		Town.AddFun(S.FanExp);
		S.FanExp = 0;
		Form.Pop();
		apdat_.ProgressTime(TO_MIDNIGHT);
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, title_, 11, 87, 8);
		WindowInfo.BoxInfo box = window.Box;
		DrawShop(g, box, window.Center);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(Town.name_, window.Center, box.Top + 5, Graphics.ANCHOR_CENTER);
		g.FillRect(box.Left + 55, box.Top + 18, box.Width - 110, 1, Paper.RULE);
		Paper.DrawLabel(g, "店売上", box.Left + 30, box.Top + 23);
		GUtil.DrawMoneyImage(g, sales_, box.Right - 30, box.Top + 24, Graphics.ANCHOR_RIGHT);
		DrawTown(g, box);
		g.FillRect(box.Left + 10, box.Top + 56, box.Width - 20, 1, Paper.RULE);
		if (frame_ > END)
		{
			TextLayout.Draw(g, restocking_, box.Left + 3, box.Top + 60, box.Width - 6, 12, GUtil.COLOR_BLACK, 0, Graphics.ANCHOR_CENTER);
			Com.Push.Draw(g, box.Right - 8, box.Bottom - 5);
		}
		AddTouchAnywhere();
	}

	private void CountSales()
	{
		int all = Shop.GetSalesMoney();
		int shown = Graph.Easing(0, all, COUNTING, Math.Max(frame_ - SALES, 0), 0);
		// Holds on the step that reaches the full sum, so tips are offered once and not in each
		// update. Sales of 0 are equal from the start and don't get here.
		if (shown != sales_ && shown == all)
			OfferTips();
		sales_ = shown;
	}

	/// <summary>Once the sales are known, the pad offers what customers have left on top.</summary>
	private static void OfferTips()
	{
		bool hasTips = Shop.buildings_.Cast<Building>().Any(static building => building.tipAmount_ > 0 && building.tip_ > 0);
		// Has to come before AllpickShow is overwritten: AllpickFrame starts over only when the
		// offer wasn't shown yet.
		if (hasTips && S.AllpickShow == 0)
			S.AllpickFrame = 0;
		S.AllpickShow = hasTips ? 1 : 0;
		// Without tips AllpickEnable keeps its value.
		if (hasTips)
			S.AllpickEnable = 1;
		S.AllpickCount = 0;
	}

	private void MoveFans()
	{
		// Easing gives the total due so far, and only its growth is passed on: with 7 moved and 10
		// due, the town gets 3. The parts thus add up to FanExp, whatever the rounding.
		int moved = Graph.Easing(0, S.FanExp, COUNTING, Math.Max(frame_ - FANS, 0), 0);
		if (moved <= fans_)
			return;
		Town.AddExp(moved - fans_);
		fans_ = moved;
	}

	private void DrawShop(Graphics g, WindowInfo.BoxInfo box, int center)
	{
		int height = Event.Bg11.GetBRect().Height;
		Rect wall = GUtil.FillRect(g, box.Left, box.Top - height - 2, box.Width, height, Paper.FRAME);
		Rect inside = GUtil.ContractRect(wall, 1);
		GUtil.FillRect(g, inside, GUtil.COLOR_WHITE);
		// Keeps background, stock and crowd off the frame around them.
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		Event.Bg13.DrawAnchor(g, wall.X, wall.Y, 0, Graphics.ANCHOR_TOP);
		DrawStock(g, wall);
		crowd_.Draw(g, center, inside.Bottom - 13);
		g.PopClip();
	}

	private static void DrawStock(Graphics g, Rect wall)
	{
		const int STOCK_ICON = 5;
		int stock = 0;
		int most = 0;
		foreach (Building building in Shop.buildings_)
		{
			stock += building.zaikoNum;
			most += building.GetZaikoMax();
		}
		GUtil.DrawPaleStrip(g, new Rect(wall.X, wall.Y + 1, wall.Width, 15));
		AppDraw.DrawGauge00(g, wall.Right - 20, wall.Y + 6, stock, most, 1);
		// Laid out from the right: label and icon start from the left edge of the number, so they
		// make room for longer ones.
		float left = GUtil.DrawSlushNum(g, Num.NumYellow, wall.Right - 40, wall.Y + 4, stock, most, Graphics.ANCHOR_RIGHT);
		g.SetColor(Paper.WORD);
		g.DrawStringBold("在庫", left - 4, wall.Y + 3, GUtil.COLOR_WHITE, Graphics.ANCHOR_RIGHT);
		Com.IconUnder.DrawAnchor(g, left - 6 - g.StringWidth("在庫"), wall.Y + 2, STOCK_ICON, Graphics.ANCHOR_RIGHT);
	}

	private void DrawTown(Graphics g, WindowInfo.BoxInfo box)
	{
		int y = box.Top + 41;
		MachiData town = Town;
		Paper.DrawLabel(g, "親密度", box.Left + 30, y);
		float left = GUtil.DrawNumConnmaImage(g, Num.Num06B, town.Level, box.Right - 61, y, 0, Graphics.ANCHOR_RIGHT);
		bool isMax = town.IsLevelMax();
		// At the highest level the bar gets 1 of 1 and is full.
		AppDraw.DrawGaugeBar3(g, box.Right - 59, y + 1, 30, isMax ? 1 : town.Exp, isMax ? 1 : town.GetNextExp(), 0);
		if (fans_ > 0)
			GraphicsUtil.DrawNumImage(g, Num.NumUpBlue2, GUtil.NUM_PLUS, fans_, "", box.Right - 24, y + 1, 0, Graphics.ANCHOR_LEFT);
		if (isMax && IsBlinkOn)
			AppDraw.DrawMax(
				g, left + Num.Num06B.GetBRect().Width / 2, y + 5, CENTERED);
	}
}
