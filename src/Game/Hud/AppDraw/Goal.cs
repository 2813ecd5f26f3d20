/*
 * Draws the scene from the frame number alone and keeps nothing between calls, so the caller has
 * to count the frames. DrawMokutekiTassei turns that number into the place of the picture and into
 * a time within the scene. DrawHappyGuest and DrawGoalCaption take this time and the box, so all
 * that moves stays in step and slides along with the picture.
 */
using data;
using form;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace ui;

// A guest has got what he came for: he walks through a small picture and rejoices.
public static partial class AppDraw
{
	/// <param name="frame">Since he got it.</param>
	/// <returns>Where the picture is.</returns>
	public static Rect DrawMokutekiTassei(Graphics g, int x, int y, Character chara, int frame)
	{
		const int WIDTH = 80;
		const int HEIGHT = 50;
		const int SLIDE = 20;
		const int LEAVING = 160;
		// It leaves to the left from frame 161 on; at 180 it is at -80, its whole width beyond 0.
		if (frame is > 0 and <= SLIDE)
			x = Graph.Easing(-WIDTH, 0, SLIDE, frame, 0);
		else if (frame > LEAVING)
			x = Graph.Easing(0, -WIDTH, SLIDE, frame - LEAVING, 0);
		// Stays 0 while the picture slides in. Frame 44 gives 24, when both the cheer and the
		// sparkle start.
		int time = System.Math.Max(frame - SLIDE, 0);

		Rect box = GUtil.FillRect2(g, x, y, WIDTH, HEIGHT, Paper.FRAME, Paper.PLAIN);
		Rect inside = GUtil.ContractRect(box, 2);
		g.PushImageClip(inside.X, inside.Y, inside.Width, inside.Height);
		Event.Bg11.DrawAnchor(g, box.Left, box.Bottom - 4, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_BOTTOM);
		DrawHappyGuest(g, chara, box, time);
		g.PopImageClip();
		DrawGoalCaption(g, box, time);
		int sparkle = time - 24;
		if (sparkle >= 0 && sparkle < Com.Effect00.GetMaxFrame())
			Com.Effect00.DrawAnchor(g, box.Center.X, box.Top + 14, sparkle, CENTERED);

		// Painted after the scene, so it covers the scene's lowest rows. Its clip cuts off a name
		// that is too long.
		Rect plate = GUtil.FillRect(g, box.Left + 1, box.Bottom - 13, WIDTH - 2, 12, Paper.PLAIN);
		g.PushClip(plate.X, plate.Y, plate.Width, plate.Height);
		TextLayout.Draw(g, chara.name_, plate.X, plate.Y, plate.Width, plate.Height, GUtil.COLOR_BLACK, 0, CENTERED);
		g.PopClip();
		return box;
	}

	private static void DrawHappyGuest(Graphics g, Character chara, Rect box, int time)
	{
		const int WALK = 60;
		// Depends on the time alone, so he moves on even during the cheer, from 24 to 31.
		int x = Graph.Easing(box.Left + 10, box.Right - 10, WALK, time, 0);
		(int animation, int frame) = time switch
		{
			0 => (Body.WAIT_R, 0),
			>= 24 and < 32 => (chara.ConvSeb(Body.YOROKOBU_R), time - 24),
			< WALK => (Body.WALK_R, time),
			< WALK + 10 => (Body.WAIT_D, time),
			_ => (Body.HAKUSYU_L, time - WALK - 10),
		};
		chara.Draw(g, x, box.Bottom - 6, animation, frame, -1, -1);
	}

	/// <summary>First what he wants, then, growing, that he has it.</summary>
	private static void DrawGoalCaption(Graphics g, Rect box, int time)
	{
		const int REACHED = 34;
		const int GROWTH = 10;
		bool reached = time >= REACHED;
		// Rises by 4 from time 30 on. The new words start at that same -4, so nothing jumps at 34,
		// and sink to 10 as they grow. Before 30 the step is negative, and the caption rests only
		// if Easing holds its start value.
		int shift = reached ? Graph.Easing(-4, 10, GROWTH, time - REACHED, 0) : Graph.Easing(0, -4, 4, time - 30, 0);
		float scale = reached ? Graph.Easing(100, 150, GROWTH, time - REACHED, 0) / 100f : 1;
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		g.SetColor(Paper.WORD);
		g.DrawStringBold(
			MyFormBase.LT(reached ? "達成!!" : "目的"), box.Center.X + 1, box.Top + 10 + shift, GUtil.COLOR_WHITE, CENTERED);
		g.PopMatrix();
	}
}
