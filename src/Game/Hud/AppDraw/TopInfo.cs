using System.Collections.Generic;
using data;
using form;
using game;
using map;
using R;
using zorva.framework.util;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// What the camp and the shop show below the top bar: popularity and research on the left, the shop's stock and the sites on the right.
public static partial class AppDraw
{
	private const int TOP_RANK = 20;

	// The room that the counters' icons take: from one number to the next, and from the last to the edge of the plate.
	private const int STOCK_ICON = 26;
	private const int SITES_ICON = 24;

	private const int PLATE_HEIGHT = 20;

	/// <summary>The plate behind them from outside to inside: how far from its edge, how much is cut off its corner, and its colour.</summary>
	private static readonly (int Inset, int Corner, int Color)[] PLATE =
	[
		(0, 2, unchecked((int)0xFF57303A)), (1, 2, unchecked((int)0xFFDDA564)), (3, 1, Paper.FRAME), (4, 1, Paper.STRIPE),
	];

	/// <summary>The first frames of a gain still show the old number.</summary>
	private const int GAIN_SHOWN = 4;

	private static readonly Word MAX =
		new("MAX", 0, 3, 18, Graphics.GetColorOfRGB(255, 120, 0), Graphics.GetColorOfRGB(75, 57, 44), 11, 0.8f);

	/// <param name="frame">Counts the frames, for what blinks.</param>
	/// <param name="mainmenu">Does the menu lie on the left side?</param>
	/// <returns>Where the counters on the right are.</returns>
	public static Rect DrawTopInfo(Graphics g, int frame, bool mainmenu)
	{
		GameView view = GameView.GetInstance();
		AppData game = AppData.GetInstance();
		int edge = view.GetGameWidth();
		int right = edge - (view.GetSensorHousing() == Alignment.Right ? 27 : 2);
		int stock = game.IsOpenShop ? CountStock(game.mapShop_) : 0;
		int stockLeft = right - 2 - GUtil.GetNumConnmaWidth(Num.NumYellow, "", stock, GUtil.NUM_KO, 0);
		int sitesRight = (game.IsOpenShop ? stockLeft - STOCK_ICON : right) - Num.TextSet.GetBRect(0).Width - 2;
		(int taken, int sites) = (CountGroups(game, game.map_.KukakuList), game.map_.KukakuList.Count);
		int left = sitesRight - GUtil.GetSlushNumWidth(Num.NumYellow, taken, sites, "") - SITES_ICON;
		DrawPlate(g, left, edge);
		if (game.IsOpenShop)
			DrawShopStock(g, stock, right, frame);
		DrawSites(g, taken, sites, sitesRight, frame);
		if (!mainmenu)
		{
			DrawPopularity(g, game.map_.GetNinnki());
			DrawProgress(g);
		}
		return new Rect(left, TOPBAR_HEIGHT, edge - left, PLATE_HEIGHT);
	}

	/// <summary>Says that there is no more to reach.</summary>
	public static void DrawMax(Graphics g, float x, float y, int anchor) => DrawBadge(g, Com.Max00, MAX, x, y, anchor);

	/// <summary>Draws an icon in a line of text. The point is the middle of its left edge.</summary>
	public static void DrawLineIcon(Graphics g, Seb icon, int frame, float x, float y)
	{
		const float SCALE = 0.6f;
		Rect size = icon.GetBRect(frame);
		g.PushMatrix(Matrix.ScaleTemporary(SCALE, SCALE, 0, 0));
		icon.Draw(g, x - SCALE * size.X, y - SCALE * (size.Y + size.Height / 2f), frame, -1);
		g.PopMatrix();
	}

	/// <summary>What kind of thing a research is about, in a line of text.</summary>
	/// <inheritdoc cref="DrawLineIcon(Graphics, Seb, int, float, float)"/>
	public static void DrawLineIcon(Graphics g, KenkyuuData research, float x, float y)
	{
		const int VEHICLE = 4;
		const int SITE = 2;
		(Seb icon, int frame) = research switch
		{
			{ Item: { } item } => item.type_ == ItemData.TYPE_SYOUHI ? (Com.IconZisseki, 1) : (Com.IconZisseki2, 0),
			{ Model: { } model } => (Com.IconKenchiku, model.category_),
			{ Vehicle: not null } => (Com.IconKenchiku, VEHICLE),
			{ Kukaku: not null } => (Com.IconKenchiku, SITE),
			_ => (Com.IconZisseki, 1),
		};
		DrawLineIcon(g, icon, frame, x, y);
	}

	private static void DrawPopularity(Graphics g, int popularity)
	{
		int shown = popularity;
		int gain = AppData.ninkiUPEffectFrame_ == -1 ? 0 : popularity - AppData.oldNinki_;
		if (gain != 0 && AppData.ninkiUPEffectFrame_ < GAIN_SHOWN)
			shown = AppData.oldNinki_;
		Com.PopularityBack.Draw(g, 0, TOPBAR_HEIGHT, 0, -1);
		if (SuuchiTableData.GetNinkiKakuduke() >= TOP_RANK)
		{
			DrawGaugeNinki(g, 1, TOPBAR_HEIGHT, 1, 1);
			DrawMax(g, 40, 25, Graphics.ANCHOR_CENTER);
		}
		else
			DrawGaugeNinki(g, 1, TOPBAR_HEIGHT, shown, SuuchiTableData.GetNextAto(SuuchiTableData.GetNinkiKakuduke(shown)));
		if (gain > 0)
			DrawGain(g, gain, Com.PopularityBack.GetBRect(0).Width + 1, 23, AppData.ninkiUPEffectFrame_);
	}

	/// <summary>What was won just now. It hops once.</summary>
	private static void DrawGain(Graphics g, int gain, float x, float y, int frame) => GUtil.DrawNumConnmaImage(
		g, Num.NumUpBlue, GUtil.NUM_PLUS, gain, "", x, frame is >= GAIN_SHOWN and < GAIN_SHOWN + 3 ? y - 2 : y, 0, 0);

	/// <summary>What lies behind the counters on the right. It hangs from the top bar, like that on the left.</summary>
	private static void DrawPlate(Graphics g, int left, int right)
	{
		foreach ((int inset, int corner, int color) in PLATE)
		{
			int width = right - left - inset;
			GUtil.FillRect(g, left + inset, TOPBAR_HEIGHT, width, PLATE_HEIGHT - inset - corner, color);
			GUtil.FillRect(g, left + inset + corner, TOPBAR_HEIGHT, width - corner, PLATE_HEIGHT - inset, color);
		}
	}

	private static int CountStock(GameMap shop)
	{
		int stock = 0;
		foreach (Building building in shop.buildings_)
			stock += building.zaikoNum;
		return stock;
	}

	private static void DrawShopStock(Graphics g, int stock, int right, int frame)
	{
		const int BOX = 5;
		float left = GUtil.DrawNumConnmaImage(
			g, Num.NumYellow, "", stock, GUtil.NUM_KO, right - 2, 23, 0, Graphics.ANCHOR_RIGHT);
		DrawCounterIcon(g, left, BOX, stock == 0, frame);
	}

	/// <summary>How many sites are taken, and how many there are.</summary>
	private static void DrawSites(Graphics g, int taken, int sites, int right, int frame)
	{
		const int TENT = 0;
		Num.TextSet.DrawAnchor(g, right + 2 + Num.TextSet.GetBRect(0).Width, 23, 0, Graphics.ANCHOR_RIGHT);
		float left = GUtil.DrawSlushNum(g, Num.NumYellow, right, 23, taken, sites, Graphics.ANCHOR_RIGHT);
		DrawCounterIcon(g, left, TENT, manshitsu_ && StayTime.IsDaytime, frame);
	}

	/// <summary>The groups that have a site, and those that wait at a reception for one.</summary>
	private static int CountGroups(AppData game, List<Kukaku> sites)
	{
		int count = 0;
		foreach (Kukaku site in sites)
			count += site.ReserveGroup != null ? 1 : 0;
		foreach (WorldObject someone in game.world_.Objects)
		{
			if (someone is Human { IsGroupOwner: true, entered_: true, Visit.Model.type_: ChipModel.TYPE_KANRIGOYA } guest
				&& (guest.flag_ & Human.FLAG_HIGAERI) == 0 && !HasSite(guest.group_, sites))
				count++;
		}
		return count;
	}

	private static bool HasSite(HumanGroup group, List<Kukaku> sites)
	{
		foreach (Kukaku site in sites)
		{
			if (site.ReserveGroup == group)
				return true;
		}
		return false;
	}

	/// <summary>Says what a number counts. A sign blinks over the icon when the player has to see to it.</summary>
	/// <param name="left">The left edge of the number.</param>
	private static void DrawCounterIcon(Graphics g, float left, int icon, bool alert, int frame)
	{
		const int TOP = 20;
		Com.IconUnder.DrawAnchor(g, left - 2, TOP, icon, Graphics.ANCHOR_RIGHT);
		if (alert && frame / 10 % 2 == 0)
			Com.IconBikkuri2.DrawAnchor(g, left - 5, TOP, 0, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>The research that is done next, or the shop's move, and how many such things go on.</summary>
	private static void DrawProgress(Graphics g)
	{
		const int LEFT = 1;
		const int TOP = 37;
		const int MIDDLE = 43;
		const int GAUGE = 39;
		int running = KenkyuuData.GetExecKenkyuuNum();
		if (S.MachiIten != -1)
		{
			DrawLineIcon(g, Com.IconTorakku, 0, LEFT + 1, MIDDLE);
			DrawMoveGauge(g, GAUGE, TOP + 3);
			running++;
		}
		else if (KenkyuuData.GetExecKenkyuuData() is { } next)
		{
			DrawLineIcon(g, next, LEFT + 1, MIDDLE);
			DrawResearchGauge(g, GAUGE, TOP + 3, next);
		}
		else
			return;
		GraphicsUtil.DrawNumImage(g, Num.NumYellow, running, LEFT + 12, MIDDLE, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE);
	}
}
