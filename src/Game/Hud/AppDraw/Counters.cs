using System;
using form;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace ui;

// The points for research, and the fans.
public static partial class AppDraw
{
	/// <summary>Draws the points of each kind in a row.</summary>
	/// <param name="top">Below the top bar, instead of at the lower edge?</param>
	public static void DrawKenkyuuPt(Graphics g, bool top)
	{
		const int WIDTH = 60;
		const int ROW = AppData.KENKYUU_PT_EMD * WIDTH;
		GameView view = GameView.GetInstance();
		if (top)
		{
			DrawPoints(g, view.GetGameWidth() - ROW, TOPBAR_HEIGHT);
			return;
		}
		view.GetBottomSize(out int left, out int width);
		int y = view.GetGameHeight() - (view.GetSensorHousing() == Alignment.None ? 19 : 29);
		int middle = left + width / 2;
		if (width >= ROW)
		{
			DrawPoints(g, middle - ROW / 2, y);
			return;
		}
		// Between two soft keys there may be less room.
		g.PushMatrix(Matrix.ScaleTemporary(width / (float)ROW, 1, 0, 0));
		g.BeginLocalCoordination(middle, 0);
		DrawPoints(g, -ROW / 2, y);
		g.EndLocalCoordination();
		g.PopMatrix();

		static void DrawPoints(Graphics g, int x, int y)
		{
			for (int kind = 0; kind < AppData.KENKYUU_PT_EMD; kind++, x += WIDTH)
			{
				Paper.DrawCell(g, new Rect(x, y, WIDTH, 17));
				Com.IconWork.Draw(g, x + 1, y, kind, -1);
				GUtil.DrawNumConnmaImage(g, Num.NumYellow, AppData.GetInstance().GetKenkyuuPt(kind), x + 38, y + 9, 0, CENTERED);
			}
		}
	}

	/// <summary>Shows the fans while they grow.</summary>
	public static void DrawFunUp(Graphics g, float left, float bottom)
	{
		const string FANS = "ファン";
		int fans = data.MachiData.GetFunTotal();
		int frame = AppData.funUPEffectFrame_;
		int shown = frame < GAIN_SHOWN ? AppData.oldFun_ : fans;
		(float x, float y) = (left + 1, bottom - 14);
		Com.IconFan.Draw(g, x, y - 3, 0, -1);
		x += 18;
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawStringBold(FANS, x, y - 1, GUtil.COLOR_WHITE, Graphics.ANCHOR_LEFT);
		x += g.StringWidth(FANS) + 2;
		GUtil.DrawNumConnmaImage(g, Num.NumYellow, "", shown, GUtil.NUM_NIN, x, y, 0, 0);
		int digits = GUtil.GetFig(shown);
		x += digits * Num.NumYellow.GetBRect(0).Width + (digits - 1) / 3 * 3 + 10;
		DrawGain(g, fans - AppData.oldFun_, x, y, frame);
	}

	/// <summary>The gain of popularity is shown beside its gauge already.</summary>
	public static void DrawNinkiUp(Graphics g, float right, float bottom)
	{
	}

	/// <summary>There is nothing to say by default.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static void DrawDefaultInfo(Graphics g, int frame)
	{
	}
}
