using System.Collections.Generic;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// The bar at the lower edge of the screen. Soft keys may lie over its ends.
public static partial class AppDraw
{
	/// <summary>The width that it takes to write on it in letters of the usual size.</summary>
	private const int BAR_WIDTH = 209;

	/// <summary>By how much it is higher where a camera hides the lower edge.</summary>
	public const int CAMERA_HEIGHT = 10;

	/// <returns>What no soft key covers.</returns>
	public static Rect DrawBottomBar(Graphics g)
	{
		GameView view = GameView.GetInstance();
		GamePad pad = GamePad.GetInstance();
		(int width, int height) = (view.GetGameWidth() + 1, Uif.Btmbar.GetBRect(0).Height);
		int top = view.GetGameHeight() - height;
		if (view.GetSensorHousing() != Alignment.None)
		{
			top -= CAMERA_HEIGHT;
			Boot.Bg.DrawRepeat(g, 0, top + height, width, CAMERA_HEIGHT + 1, 0);
		}
		Uif.Btmbar.DrawRepeat(g, 0, top, width, -1, 0);
		view.GetBottomSize(out int side, out int free);
		int left = pad.LeftSoftRect.IsEmpty ? 0 : side;
		return new Rect(left, top, free + side - left + (pad.RightSoftRect.IsEmpty ? side : 0), height);
	}

	/// <summary>Says on the bar what something is called and what it costs.</summary>
	/// <param name="price">-1 for what has no price.</param>
	/// <param name="points">Pairs of a kind of points for research, and how many it takes; null for none.</param>
	public static void DrawPriceBar(Graphics g, string name, int price, List<int[]> points = null)
	{
		const int MARGIN = 4;
		Rect bar = DrawBottomBar(g);
		float right = bar.Right - MARGIN;
		for (int i = (points?.Count ?? 0) - 1; i >= 0; i--)
			right = GUtil.DrawKenkyuuPtImage2(g, points[i][0], points[i][1], right, bar.Y + 6, Graphics.ANCHOR_RIGHT) - MARGIN;
		if (price != -1)
			right = GUtil.DrawMoneyImage2(g, price, right, bar.Y + 6, Graphics.ANCHOR_RIGHT) - MARGIN;
		bool narrow = bar.Width < BAR_WIDTH;
		if (narrow)
			g.PushFont(10);
		TextLayout.Draw(
			g, name, bar.X + MARGIN, bar.Y, (int)right - bar.X - MARGIN, bar.Height, GUtil.COLOR_BLACK, 0,
			Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE);
		if (narrow)
			g.PopFont();
	}
}
