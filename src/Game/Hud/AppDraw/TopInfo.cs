using System.Collections.Generic;
using data;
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

	/// <summary>The first frames of a gain still show the old number.</summary>
	private const int GAIN_SHOWN = 4;

	private static readonly Word MAX =
		new("MAX", 0, 3, 18, Graphics.GetColorOfRGB(255, 120, 0), Graphics.GetColorOfRGB(75, 57, 44), 11, 0.8f);

	/// <param name="frame">Counts the frames, for what blinks.</param>
	/// <param name="mainmenu">Does the menu lie on the left side?</param>
	public static void DrawTopInfo(Graphics g, int frame, bool mainmenu)
	{
		GameView view = GameView.GetInstance();
		AppData game = AppData.GetInstance();
		int right = view.GetGameWidth() - (view.GetSensorHousing() == Alignment.Right ? 27 : 2);
		if (game.IsOpenShop)
			right = DrawShopStock(g, game.mapShop_, right, frame);
		DrawSites(g, game, right, frame);
		if (mainmenu)
			return;
		DrawPopularity(g, game.map_.GetNinnki());
		DrawProgress(g);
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
			DrawGain(g, gain, Com.GaugePopular.GetBRect(0).Width + 1, 23, AppData.ninkiUPEffectFrame_);
	}

	/// <summary>What was won just now. It hops once.</summary>
	private static void DrawGain(Graphics g, int gain, float x, float y, int frame) => GUtil.DrawNumConnmaImage(
		g, Num.NumUpBlue, GUtil.NUM_PLUS, gain, "", x, frame is >= GAIN_SHOWN and < GAIN_SHOWN + 3 ? y - 2 : y, 0, 0);

	/// <returns>The right edge of what comes beside it.</returns>
	private static int DrawShopStock(Graphics g, GameMap shop, int right, int frame)
	{
		const int BOX = 5;
		int stock = 0;
		foreach (Building building in shop.buildings_)
			stock += building.zaikoNum;
		float left = GUtil.DrawNumConnmaImage(
			g, Num.NumYellow, "", stock, GUtil.NUM_KO, right - 2, 23, 0, Graphics.ANCHOR_RIGHT);
		DrawCounterIcon(g, left, BOX, stock == 0, frame);
		return (int)left - 26;
	}

	/// <summary>How many sites are taken, and how many there are.</summary>
	private static void DrawSites(Graphics g, AppData game, int right, int frame)
	{
		const int TENT = 0;
		List<Kukaku> sites = game.map_.KukakuList;
		Num.TextSet.DrawAnchor(g, right, 23, 0, Graphics.ANCHOR_RIGHT);
		float left = GUtil.DrawSlushNum(
			g, Num.NumYellow, right - Num.TextSet.GetBRect(0).Width - 2, 23, CountGroups(game, sites), sites.Count, Graphics.ANCHOR_RIGHT);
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
