/*
 * Draws the gauges and badges of AppDraw on three painted pages, straight onto the Graphics they
 * are handed, with no form behind them. PaintBars sets a column of gauges for each of five values,
 * PaintBadges puts the signs at fixed places, and PaintGoal borrows a guest from the character
 * table.
 */
using System.Linq;
using data;
using R;
using ui;
using zorva.vessa.ui;

namespace Album;

internal sealed class Gauges : Chapter
{
	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	private static readonly int RED = GUtil.COLOR_RED;

	protected override Page[] Pages => [Paint("bars", PaintBars), Paint("badges", PaintBadges), Paint("goal", PaintGoal)];

	/// <summary>Each empty, at the first bit, half full, nearly full and full.</summary>
	private static void PaintBars(Graphics g, int frame)
	{
		AppDraw.DrawTopBar(g);
		int[] values = [0, 1, 50, 99, 100];
		for (int i = 0; i < values.Length; i++)
		{
			int value = values[i];
			// Columns are 47 dots apart: x runs 4, 51, 98, 145, 192, so that a bar 40 wide in the
			// last column ends at 232.
			int x = 4 + 47 * i;
			AppDraw.DrawGaugeNinki(g, x, 22, value, 100);
			AppDraw.DrawGaugeNanido(g, x, 44, value, 100);
			AppDraw.DrawGaugeDoubutsu(g, x, 56, value, 100);
			// Flags and styles follow the column too: i % 2 == 0 holds in columns 0, 2 and 4, and
			// i + 1 below runs from 1 to 5.
			AppDraw.DrawGaugeEXP(g, x, 68, 30, value, 100, i % 2 == 0);
			AppDraw.DrawGauge00(g, x + 20, 80, value, 100, i + 1);
			AppDraw.DrawSeisakubutsuGauge(g, x + 20, 92, value, 100);
			AppDraw.DrawGaugeBar(g, x, 104, 40, 8, value, 100, GUtil.COLOR_BLACK, GUtil.COLOR_WHITE, RED);
			AppDraw.DrawGaugeBar2(g, x, 114, 40, 4, value, 100, GUtil.COLOR_BLACK, RED);
			AppDraw.DrawGaugeBar3(g, x, 120, 40, value, 100, i % 4);
			// This and the next three take the column index, 0 to 4, and not the percentage.
			AppDraw.DrawGaugeTec(g, x, 130, i, 5, 0);
			AppDraw.DrawGaugeTec2(g, x, 140, i, 5, 128);
			AppDraw.DrawGaugeStar(g, x, 150, i, 4);
			AppDraw.DrawGaugePlus(g, x, 162, i, Graphics.ANCHOR_LEFT);
			AppDraw.DrawGaugeYazirushi(g, x + 20, 176, value, 100);
			AppDraw.DrawGaugeTensyon(g, x + 30, 196, value, 100);
			AppDraw.DrawGaugeManzoku(g, x + 18, 208, value, 100, i, false, false, i % 2 == 0);
		}
	}

	private static void PaintBadges(Graphics g, int frame)
	{
		AppDraw.DrawKenkyuuPt(g, true);
		AppDraw.DrawGet(g, 30, 60);
		AppDraw.DrawLv(g, 60, 50, CENTERED);
		AppDraw.DrawNew(g, 90, 50, CENTERED, -1, -1);
		AppDraw.DrawUp(g, 110, 45, 0);
		AppDraw.DrawUpDown(g, 150, 50, 0, CENTERED);
		AppDraw.DrawUpDown(g, 170, 50, 1, CENTERED);
		AppDraw.DrawShinkiroku(g, 200, 50, CENTERED);
		AppDraw.DrawMax(g, 220, 45, Graphics.ANCHOR_CENTER);
		// The frame counter may outgrow the animation, so the remainder wraps it: with 20 frames,
		// 45 becomes 5.
		AppDraw.DrawNew3(g, 60, 70, frame % Com.New3.GetMaxFrame());
		AppDraw.DrawGet3(g, 160, 70, frame % Com.Get3.GetMaxFrame());
		AppDraw.DrawFukiBtmBar(g, 10, 110, 100);
		AppDraw.DrawKenkyuuPt(g, false);
	}

	/// <summary>A guest who got what he came for, at four moments.</summary>
	private static void PaintGoal(Graphics g, int frame)
	{
		// The pattern passes over null rows as well; First throws if no row is left.
		Character guest = Character.data.First(static row => row is { type_: Character.TYPE_CHARACTER });
		AppDraw.DrawMokutekiTassei(g, 0, 30, guest, 20);
		AppDraw.DrawMokutekiTassei(g, 0, 85, guest, 52);
		AppDraw.DrawMokutekiTassei(g, 0, 140, guest, 90);
	}
}
