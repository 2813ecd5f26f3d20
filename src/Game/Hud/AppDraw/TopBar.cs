/*
 * Paints the strip along the upper edge of the screen from one reading of the game calendar and
 * the current money. DrawTopBar lays the background first, since the helpers paint over it.
 * Drawing also moves state on: while a season change runs, each call of DrawSeason advances the
 * shared seasonFrame_, so a second call within a frame would double the speed of the slide.
 */
using form;
using java.lang;
using main;
using R;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// The bar at the upper edge: the date, the time, the season and the money.
public static partial class AppDraw
{
	/// <summary>
	/// What hangs below the bar starts at this height. The bar itself takes its height from its
	/// picture, so the two have to be kept in step.
	/// </summary>
	public const int TOPBAR_HEIGHT = 19;

	/// <summary>Frames in which the icon of one season gives way to the next.</summary>
	private const int SEASON_SLIDE = 15;

	/// <summary>Behind the digits of a date, and the colon of a time.</summary>
	private const int YEAR_MARK = 10;
	private const int MONTH_MARK = 11;
	/// <summary>
	/// Counts in Num.NumMiniTime, not in Num.Num01 as the two marks above do, so it may equal
	/// YEAR_MARK.
	/// </summary>
	private const int COLON = 10;

	private static readonly int PIP_COLOR = Graphics.GetColorOfRGB(240, 154, 63);
	private static readonly Word AM = new("AM", 88, 4, 20, Graphics.GetColorOfRGB(167, 242, 255), NOON_OUTLINE, 9, 1);
	private static readonly Word PM = new("PM", 88, 4, 20, Graphics.GetColorOfRGB(134, 193, 255), NOON_OUTLINE, 9, 1);

	/// <summary>
	/// A property, because AM and PM above read it while the static fields are being set. A field
	/// down here would still be 0 then.
	/// </summary>
	private static int NOON_OUTLINE => Graphics.GetColorOfRGB(78, 48, 51);

	public static void DrawTopBar(Graphics g)
	{
		GameView view = GameView.GetInstance();
		int width = view.GetGameWidth();
		GameCalender now = AppData.GetGameCalendar();
		Uif.Topbar.DrawRepeat(g, 0, 0, width + 1, Uif.Topbar.GetBRect(0).Height, 0);
		Uif.Topbar.DrawAnchor(g, width + 1, 0, 1, Graphics.ANCHOR_RIGHT);
		DrawDate(g, now);
		DrawTime(g, now);
		DrawMoney(g, view.GetSensorHousing() == Alignment.None ? width - 1 : width - 9);
		DrawSeason(g, now.Season, width);
		// Three bars, 4 high with a gap of 1, fill from the top: an entry of 2 for the month
		// colours those at 2 and 7 and leaves the one at 12 plain.
		for (int i = 0; i < 3; i++)
			GUtil.FillRect(g, 21, 2 + 5 * i, 2, 4, i < SEASON_MONTH[now.Month] ? PIP_COLOR : Paper.LABEL);
		if (Config.DEBUG && !Config.PTW && !FormManager.GetInstance().IsCapturing())
			DrawSpeed(g, width / 2);
	}

	private static void DrawDate(Graphics g, GameCalender now)
	{
		const int TOP = 3;
		GraphicsUtil.DrawNumImage(g, Num.Num01, now.Year, 40, TOP, 0, Graphics.ANCHOR_RIGHT);
		Num.Num01.Draw(g, 42, TOP, YEAR_MARK, -1);
		GraphicsUtil.DrawNumImage(g, Num.Num01, now.Month, 71, TOP, 0, Graphics.ANCHOR_RIGHT);
		Num.Num01.Draw(g, 73, TOP, MONTH_MARK, -1);
	}

	/// <summary>Only every tenth minute is shown.</summary>
	private static void DrawTime(Graphics g, GameCalender now)
	{
		const int TOP = 10;
		bool afternoon = now.Hour >= 12;
		if (MyFormBase.LanguageAddVersion())
			DrawWord(g, afternoon ? PM : AM, 0, 0);
		else
			Com.Ampm.DrawAnchor(g, 95, TOP, afternoon ? 1 : 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		// Noon and midnight both show as 0, told apart only by the half of the day.
		GraphicsUtil.DrawNumImage(g, Num.NumMiniTime, now.Hour % 12, 93, TOP, 0, Graphics.ANCHOR_RIGHT);
		Num.NumMiniTime.Draw(g, 93, TOP, COLON, -1);
		// The division drops the last digit: 47 gives 40. Below ten minutes the value is 0, and
		// the "0" in front makes it "00".
		GraphicsUtil.DrawNumImage(g, Num.NumMiniTime, now.Minute / 10 == 0 ? "0" : "", now.Minute / 10 * 10, "", 98, TOP, 0, 0);
	}

	private static void DrawMoney(Graphics g, int right)
	{
		const int TOP = 5;
		if (S.Money < 0)
			GUtil.DrawMoneyImage(g, Num.NumRed, GUtil.NUM_MINUS, -S.Money, right, TOP, Graphics.ANCHOR_RIGHT);
		else
			GUtil.DrawMoneyImage(g, S.Money, right, TOP, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>For developers: the frames of the last second, and the free memory in KiB.</summary>
	private static void DrawSpeed(Graphics g, int x)
	{
		int rate = FormManager.GetInstance().GetFps();
		int digit = Num.Num99.GetBRect(0).Width;
		// A rate of one digit moves right by a digit's width, so that its units stay in place.
		GraphicsUtil.DrawNumImage(g, Num.Num99, rate, x + (rate < 10 ? digit : 0), 0, 0, 0);
		GraphicsUtil.DrawNumImage(g, Num.Num99, (int)(JRuntime.GetRuntime().FreeMemory() / 1024), x, 10, 0, 0);
	}

	/// <summary>A new season pushes the old one down.</summary>
	private static void DrawSeason(Graphics g, int season, int width)
	{
		if (seasonFrame_ == STOPPED)
		{
			Com.IconSeason2.Draw(g, 2, 1, season - 1, -1);
			return;
		}
		// The old icon lies 17 below the new one. At way = 17 the new one is at 1, where it rests,
		// and the old one at 18, just outside the clip.
		int way = Graph.Easing(0, 17, SEASON_SLIDE, ++seasonFrame_, 50);
		g.PushImageClip(0, 1, width, 17);
		Com.IconSeason2.Draw(g, 2, way - 16, season - 1, -1);
		// Seasons count from 1 and pictures from 0, so this is the season before: 1 gives 3, 2
		// gives 0.
		Com.IconSeason2.Draw(g, 2, way + 1, (season + 2) % 4, -1);
		g.PopImageClip();
		if (seasonFrame_ >= SEASON_SLIDE)
			seasonFrame_ = STOPPED;
	}
}
