/*
 * Shows fonts, blend modes, clips, transformations and an offscreen picture on one page. Init
 * creates the offscreen, whose callback PaintScene fills it, and Finish disposes it. Draw lets the
 * base page paint the meadow first, then writes the texts and moves the origin for the three rows
 * of pictures. Whatever moves is computed from the inherited draw_. Each helper has to leave the
 * context as it found it, because the next one draws with the same.
 */
using System;
using zorva.framework.view;
using zorva.vessa.graphics;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.Component;

namespace Gallery;

/// <summary>What a context can draw.</summary>
internal sealed class DrawingPage() : Page(null)
{
	private const int TILE = 30;
	private const int STEP = TILE + 3;

	private static readonly int[] SIZES = [8, 10, 12, 14, 16, 18, 20, 22, 24, 28, 30, 32, 36];
	private static readonly int SHADE = Graphics.GetColorOfRGB(0, 0, 0, 96);

	/// <summary>
	/// An entry only pushes its mode and never pops it; DrawBlends brackets the call with
	/// BeginState and EndState. The first pushes nothing and serves for comparison.
	/// </summary>
	private static readonly (string Name, Action<Graphics> Push)[] BLENDS =
	[
		("plain", static _ => { }),
		("clear", static g => g.PushRenderMode(Graphics.OP_ADD, 128, 127)),
		("glow", static g => g.PushRenderMode(Graphics.OP_ADD, 128, 255)),
		("take", static g => g.PushRenderMode(Graphics.OP_SUB, 255, 255)),
		("mix", static g => g.PushBlendMode(Graphics.BLEND_COLOR, 255, 255, 255, 128)),
		("dark", static g => g.PushBlendMode(Graphics.BLEND_LIGHT, 128, 128, 255, 255)),
		("grey", static g => g.PushBlendMode(Graphics.BLEND_GRAYSCALE, 0)),
	];

	/// <summary>Null while the page isn't open.</summary>
	private Offscreen? scene_;

	public override bool Init()
	{
		// LayOut sets 64 x 32, the units in which PaintScene draws.
		scene_ = Offscreen.CreateOffscreen(PaintScene, null, LayOut, 0, 2);
		return base.Init();

		static void LayOut(out int width, out int height, out Image.Format format, out Image.Filter filter) =>
			(width, height, format, filter) = (64, 32, Image.Format.ARGB32, Image.Filter.Point);
	}

	public override bool Finish()
	{
		scene_?.Dispose();
		return base.Finish();
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		// The rows stand beside the texts in a wide view and below them in a narrow one. Seven
		// tiles take 7 x 33 - 3 = 228, which just fits into 240 with the margin of 4; an eighth
		// would not.
		bool wide = ZvGameView.GetInstance().GetGameWidth() > 300;
		DrawTexts(g);
		g.PushOrigin(wide ? 190 : 4, wide ? 4 : 170, false);
		DrawBlends(g);
		DrawClips(g, 44);
		DrawMirrored(g, 84);
		g.PopOrigin();
	}

	/// <summary>In pixels of the window.</summary>
	private static void DrawTexts(Graphics g)
	{
		const int WINDOW = 100;
		// Kept so that it can be put back at the end, or the rows that follow would come out in
		// the wrong size.
		float scale = g.GetScale();
		g.Scale(WINDOW);
		g.SetColor(Graphics.BLACK);
		int y = 4;
		foreach (int size in SIZES)
		{
			g.PushFont(size);
			g.DrawString($"{size} 森のキャンプ場 Camp fire", 8, y);
			g.PopFont();
			// All sizes together end at 326 window pixels. With two pixels to a unit that is 163,
			// just above the rows at 170.
			y += size + 4;
		}
		g.Scale(scale);
	}

	private static void DrawBlends(Graphics g)
	{
		g.PushFont(8);
		for (int i = 0; i < BLENDS.Length; i++)
		{
			int x = STEP * i;
			// Three stripes of 10 fill the tile of 30, so that each mode is seen over two colours.
			for (int stripe = 0; stripe < 3; stripe++)
				g.FillRect(x, 10 * stripe, TILE, 10, stripe == 1 ? Graphics.TEAL : Graphics.SILVER);
			g.BeginState();
			BLENDS[i].Push(g);
			Art.Chara1.Draw(g, x + TILE / 2, 26, 0, -1);
			g.EndState();
			g.SetColor(Graphics.BLACK);
			g.DrawString(BLENDS[i].Name, x, TILE + 1);
		}
		g.PopFont();
	}

	/// <summary>A rectangle, a circle, and a limit that counts for images only.</summary>
	private void DrawClips(Graphics g, int y)
	{
		// The fill and the running text are both larger than the clip, which cuts them to 60 x 30.
		g.PushClip(0, y, 60, TILE);
		g.FillRect(0, y, 100, 100, Graphics.SILVER);
		g.SetColor(Graphics.MAROON);
		g.DrawString("切り抜き Clip", 4 - draw_ % 40, y + 9);
		g.PopClip();

		// What is drawn between begin and end becomes the shape, and the stripes after it show
		// only inside the circle. Without the clear, everything later would be cut as well.
		g.SetFigureClipBegin(true);
		g.FillArc(66, y, TILE, TILE, 0, 360);
		g.SetFigureClipEnd();
		for (int stripe = 0; stripe < 6; stripe++)
			g.FillRect(66, y + 5 * stripe, TILE, 5, stripe % 2 == 0 ? Graphics.NAVY : Graphics.YELLOW);
		g.ClearFigureClip();

		g.PushImageClip(100, y, 40, 20);
		// The fill keeps its full height of 30 although the clip ends at 20; only the figure is
		// cut.
		g.FillRect(100, y, 40, TILE, SHADE);
		Art.Chara1.Draw(g, 120, y + 27, 0, -1);
		g.PopImageClip();

		// Turns by 3 degrees per count, so once around in 120.
		g.PushMatrix(Matrix.RotateTemporary(draw_ * 3 % 360, 0, -11));
		Art.Chara1.Draw(g, 165, y + 26, 0, -1);
		g.PopMatrix();
		g.PushMatrix(Matrix.ScaleTemporary(2, 1, 0, 0));
		Art.Chara1.Draw(g, 205, y + 26, 0, -1);
		g.PopMatrix();
	}

	/// <summary>One frame in all directions, an animation, and a picture that is painted off the screen.</summary>
	private void DrawMirrored(Graphics g, int y)
	{
		// Relies on the flip constants being consecutive numbers, which also space the pictures 24
		// apart.
		for (int mode = Graphics.FLIP_NONE; mode <= Graphics.FLIP_VERTICAL; mode++)
		{
			g.SetFlipMode(mode);
			Art.Finger.Draw(g, 12 + 24 * mode, y + 16, Dir.RIGHT, -1);
		}
		// The mode is set, not pushed, so it must be reset by hand.
		g.SetFlipMode(Graphics.FLIP_NONE);
		Art.Chara1.Draw(g, 92, y + 26, draw_ % Art.Chara1.GetMaxFrame(), -1);
		if (scene_?.Image is { } scene)
		{
			// Undoes the density: at 2 the factor is 0.5, and 128 pixels cover 64 units again.
			g.PushMatrix(Matrix.ScaleTemporary(1f / scene_.Density, 1f / scene_.Density, 0, 0));
			g.DrawImage(scene, 120, y);
			g.PopMatrix();
		}
	}

	private bool PaintScene(Graphics g, Offscreen offscreen)
	{
		g.GLClear(true, true, true, Graphics.AQUA);
		// The disc runs from -10 to 53 and starts over.
		g.FillArc(draw_ % 64 - 10, 2, 10, 10, 0, 360, Graphics.YELLOW);
		g.FillRect(0, 24, 64, 8, Graphics.GREEN);
		Art.Chara1.Draw(g, 32, 28, 0, -1);
		return true;
	}
}
