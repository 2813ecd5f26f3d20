/*
 * Checks what the drawing context leaves on a real screen: mixed colours, shapes, clips, flips,
 * matrices and depths. A test gives its drawing to a Paper and then compares single pixels or a
 * map with one letter to a pixel, where K is black and a dot is empty. Several scenes are drawn
 * twice or more, at once, between BeginGLRender and EndGLRender, or into a target by
 * PaintOffscreen, and must look the same. The theories take their cases from the static tables at
 * the top.
 */
using System;
using System.Linq;
using System.Numerics;
using Host;
using Xunit;
using zorva.vessa.graphics;
using zorva.vessa.ui;

namespace Tests;

/// <summary>The drawing context on a real screen.</summary>
public class GraphicsTest(Desktop desktop)
{
	private const int ORANGE = unchecked((int)0xFFFF8040);

	/// <summary>
	/// Source and target are weights out of 255 for orange and for the grey below. OP_ADD with 128
	/// and 128 gives red 0x80 + 0x40 = 0xC0; OP_SUB takes the source from the target, so green at
	/// 128 and 255 is 0x80 - 0x40 = 0x40. BLEND_COLOR goes towards the colour by its alpha,
	/// BLEND_LIGHT multiplies, and BLEND_GRAYSCALE takes the plain mean: (255 + 128 + 64) / 3 = 149
	/// = 0x95.
	/// </summary>
	public static TheoryData<Action<Graphics>, int> Colours => new()
	{
		{ g => Fill(g, Graphics.OP_REPL, 128, 0), 0x804020 },
		{ g => Fill(g, Graphics.OP_ADD, 128, 128), 0xC08060 },
		{ g => Fill(g, Graphics.OP_ADD, 255, 0), 0xFF8040 },
		{ g => Fill(g, Graphics.OP_ADD, 0, 255), 0x808080 },
		{ g => Fill(g, Graphics.OP_ADD, 0, 128), 0x404040 },
		{ g => Fill(g, Graphics.OP_ADD, 64, 128), 0x806050 },
		{ g => Fill(g, Graphics.OP_SUB, 128, 255), 0x004060 },
		{ g => Fill(g, Graphics.OP_SUB, 64, 128), 0x002030 },
		{ g => DrawBlended(g, Graphics.BLEND_COLOR, unchecked((int)0x800000FF)), 0x7F40A0 },
		{ g => DrawBlended(g, Graphics.BLEND_COLOR, Graphics.BLACK), 0x000000 },
		{ g => DrawBlended(g, Graphics.BLEND_LIGHT, unchecked((int)0xFF80FF00)), 0x808000 },
		{ g => DrawBlended(g, Graphics.BLEND_GRAYSCALE, 0), 0x959595 },
	};

	/// <summary>
	/// The shapes differ in whether their far edge counts. DrawRect with a width of 4 covers 5
	/// pixels, DrawRect2 covers 4, and DrawRectPoint stops before its second point. A line of width
	/// 1 includes its end pixel, while wider ones lie centred on their y and stop short of the end.
	/// The triangle's 5.5 makes row 0 reach x 0.55, just past the pixel's middle at 0.5.
	/// </summary>
	public static TheoryData<Action<Graphics>, string> Shapes => new()
	{
		{ g => g.FillRect(1, 1, 3, 2), "......\n.KKK..\n.KKK..\n......\n......\n......" },
		{ g => g.DrawRect(0, 0, 4, 4), "KKKKK.\nK...K.\nK...K.\nK...K.\nKKKKK.\n......" },
		{ g => g.DrawRect2(0, 0, 4, 4), "KKKK..\nK..K..\nK..K..\nKKKK..\n......\n......" },
		{ g => g.DrawRectPoint(2, 2, 6, 6), "......\n......\n..KKKK\n..K..K\n..K..K\n..KKKK" },
		{ g => g.DrawLine(5, 5, 5, 5, 1), "......\n......\n......\n......\n......\n.....K" },
		{ g => g.DrawLine(0, 3, 4, 3, 1), "......\n......\n......\nKKKKK.\n......\n......" },
		{ g => g.DrawLine(0, 4, 4, 4, 3), "......\n......\nKKKK..\nKKKK..\nKKKK..\n......" },
		{ g => g.DrawLine(0, 4, 4, 4, 2), "......\n......\n......\nKKKK..\nKKKK..\n......" },
		{ g => g.FillTriangle(0, 0, 0, 5, 5.5f, 5), "K.....\nKK....\nKKK...\nKKKK..\nKKKKK.\n......" },
	};

	/// <summary>
	/// A clip is fixed with the origin of the moment it is set: x 1 under an origin of 1 stays at 2
	/// after the origin goes back. ClipRect narrows the clip that is there, so 9 by 9 from (1, 2)
	/// within 3 by 3 leaves two pixels.
	/// </summary>
	public static TheoryData<Action<Graphics>, string> Clips => new()
	{
		{ g => g.SetClip(1, 1, 2, 2), "....\n.RR.\n.RR.\n...." },
		{ g => { g.SetOrigin(1, 0); g.SetClip(1, 1, 1, 2); g.SetOrigin(0, 0); }, "....\n..R.\n..R.\n...." },
		{ g => { g.SetClip(0, 0, 3, 3); g.ClipRect(1, 2, 9, 9, false); }, "....\n....\n.RR.\n...." },
		{ g => { g.PushClip(0, 0, 1, 1); g.PopClip(); }, "RRRR\nRRRR\nRRRR\nRRRR" },
		{ g => ClipFigure(g, true, () => g.FillRect(1, 1, 2, 1)), "....\n.RR.\n....\n...." },
		{ g => ClipFigure(g, false, () => g.FillRect(1, 1, 2, 1)), "RRRR\nR..R\nRRRR\nRRRR" },
		{ g => { ClipFigure(g, true, () => g.FillRect(1, 1, 2, 1)); g.ClearFigureClip(); }, "RRRR\nRRRR\nRRRR\nRRRR" },
	};

	/// <summary>Orange over grey.</summary>
	[Theory, MemberData(nameof(Colours))]
	public void ModesMixColours(Action<Graphics> paint, int expected) => desktop.Do(machine =>
	{
		Paper paper = new(machine, g =>
		{
			g.FillRect(0, 0, 4, 4, Graphics.GRAY);
			paint(g);
		});
		// Takes blue, green and red in turn and allows each to be off by 1 for rounding. The top
		// byte is not compared.
		for (int shift = 0; shift < 24; shift += 8)
			Assert.True(Math.Abs((byte)(paper[1, 1] >> shift) - (byte)(expected >> shift)) <= 1, $"{paper[1, 1]:X6} is not {expected:X6}");
	});

	[Theory, MemberData(nameof(Shapes))]
	public void ShapesCoverTheirPixels(Action<Graphics> paint, string expected) =>
		desktop.Do(machine => Assert.Equal(expected, new Paper(machine, paint).Show(6, 6)));

	/// <summary>
	/// The empty last row and column show the middle that the image turns about: half a turn moves
	/// the picture to the lower right, and a quarter turn to the left makes its right column the
	/// top row.
	/// </summary>
	[Theory]
	[InlineData(Graphics.FLIP_NONE, "RR.\nGB.\n...")]
	[InlineData(Graphics.FLIP_HORIZONTAL, ".RR\n.BG\n...")]
	[InlineData(Graphics.FLIP_VERTICAL, "...\nGB.\nRR.")]
	[InlineData(Graphics.FLIP_ROTATE, "...\n.BG\n.RR")]
	[InlineData(Graphics.FLIP_ROTATE_LEFT, "...\nRB.\nRG.")]
	public void ImagesAreTurnedAboutTheirMiddle(int flip, string expected) => desktop.Do(machine =>
	{
		Image image = MakeImage("RR.\nGB.\n...");
		Paper paper = new(machine, g =>
		{
			g.SetFlipMode(flip);
			g.DrawImage(image, 0, 0);
		});
		Assert.Equal(expected, paper.Show(3, 3));
	});

	[Fact]
	public void AnImageKeepsItsPixelsWhereverItIsDrawn() => desktop.Do(machine =>
	{
		const string PIXELS = "RGBRGB\nGBRGBR\nBRGBRG\nKRKRKR";
		Image image = MakeImage(PIXELS);
		Paper paper = new(machine, g => g.DrawImage(image, 0, 0));
		Assert.Equal(PIXELS, paper.Show(6, 4));
		paper = new Paper(machine, g =>
		{
			g.Scale(200);
			// The part of 3 by 2 that starts at (1, 1) is drawn from (-1, -1), so its pixel (2,
			// 2), a G, lands at the origin, and a scale of 200 percent makes it 2 by 2.
			g.DrawImage(image, -1, -1, 1, 1, 3, 2);
		});
		Assert.Equal("GG\nGG", paper.Show(2, 2));
	});

	[Theory, MemberData(nameof(Clips))]
	public void NothingIsDrawnOutsideOfTheClip(Action<Graphics> clip, string expected) => desktop.Do(machine =>
	{
		Assert.Equal(expected, new Paper(machine, Paint).Show(4, 4));
		Paper pass = new(machine, g =>
		{
			g.BeginGLRender(true);
			Paint(g);
			g.EndGLRender(false);
		});
		Assert.Equal(expected, pass.Show(4, 4));
		Assert.Equal(expected, PaintOffscreen(machine, Paint).Show(4, 4));

		// The fill asks for all 4 by 4 pixels, so whatever is missing was taken away by the clip.
		void Paint(Graphics g)
		{
			g.SetClipEnable(true);
			clip(g);
			g.FillRect(0, 0, 4, 4, Graphics.RED);
		}
	});

	[Fact]
	public void MatricesActAboutEachPrimitive() => desktop.Do(machine =>
	{
		Paper paper = new(machine, g =>
		{
			// Rotation acts about the rectangle's own corner at (4, 0): 1 by 3 downwards becomes 3
			// by 1 to the left, over x 1 to 3. The scale pushed next is combined with it, so blue
			// becomes 2 by 2 and still turns left. Lime shows that both are gone after the pops.
			g.PushMatrix(Matrix.RotateTemporary(90, 0, 0));
			g.FillRect(4, 0, 1, 3, Graphics.RED);
			g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
			g.FillRect(4, 2, 1, 1, Graphics.BLUE);
			g.PopMatrix();
			g.PopMatrix();
			g.FillRect(4, 0, 1, 1, Graphics.LIME);
		});
		Assert.Equal(".RRRG\n.....\n..BB.\n..BB.", paper.Show(5, 4));
	});

	[Fact]
	public void APassIsOrderedByDepth() => desktop.Do(machine =>
	{
		Paper paper = new(machine, g =>
		{
			g.BeginGLRender(true);
			// A greater depth lies nearer: red stays in front of the lime that is drawn after it.
			g.SetDepth(20);
			g.FillRect(0, 0, 2, 1, Graphics.RED);
			g.SetDepth(10);
			g.FillRect(1, 0, 3, 1, Graphics.LIME);
			// What shines through lies between the two as well.
			g.FillRect(0, 0, 3, 1, 0x7F000000);
			g.SetDepth(0);
			g.FillRect(0, 0, 5, 1, Graphics.BLUE);
			// A pass within it covers everything.
			g.BeginGLRender(true);
			g.FillRect(4, 0, 1, 1, Graphics.BLACK);
			g.EndGLRender(false);
			g.EndGLRender(false);
			g.FillRect(5, 0, 1, 1, Graphics.RED);
		});
		Assert.Equal("RR?GKR", paper.Show(6, 1));
		// Black with an alpha of 0x7F leaves about half of the lime below it, 0xFF to 0x80.
		Assert.Equal(0x008000, paper[2, 0]);
	});

	/// <summary>Each image lies just a little in front of the last, while another lies at the far end of a large map.</summary>
	[Fact]
	public void ATargetTellsNeighboursApart() => desktop.Do(machine =>
	{
		Image[] images = [MakeImage("RRR\nRRR\nRRR"), MakeImage("GGG\nGGG\nGGG")];
		Paper paper = PaintOffscreen(machine, g =>
		{
			g.SetDepth(3000);
			// Depths of 3000 and -3000 in one picture stretch the range that the small steps
			// between the images must survive in.
			g.FillRect(4, 0, 1, 1, Graphics.BLUE);
			g.SetDepth(-3000);
			for (int y = 0; y < Paper.SIDE; y++)
				g.DrawImage(images[y % 2], 0, y);
		});
		// Each image is 3 high and the next one covers all but its first row, so the colours
		// alternate. Show ends without a line break, which is added here.
		Assert.Equal(string.Concat(Enumerable.Repeat("R\nG\n", Paper.SIDE / 2)), paper.Show(1, Paper.SIDE) + "\n");
	});

	/// <summary>Nothing but depths may make a pass differ from drawing at once: not what shines through, nor a render mode.</summary>
	[Fact]
	public void APassLooksLikeDrawingAtOnce() => desktop.Do(machine =>
	{
		// One image of each alpha type.
		Image[] images =
		[
			Paper.MakeImage(2, 2, Graphics.RED, Graphics.GREEN, Graphics.BLUE, Graphics.GRAY),
			Paper.MakeImage(2, 2, Graphics.RED, 0, 0, Graphics.GREEN),
			Paper.MakeImage(2, 2, 0x40FF0000, 0x7F00FF00, 0x700000FF, 0),
			Paper.MakeImage(2, 2, Graphics.TEAL, 0x7F00FF00, 0x400000FF, 0),
		];
		for (int seed = 0; seed < 100; seed++)
		{
			// Both scenes get a new Random with the same seed and so make the same calls.
			Paper once = new(machine, g => Scribble(g, images, new Random(seed)));
			Paper pass = new(machine, g =>
			{
				g.BeginGLRender(true);
				Scribble(g, images, new Random(seed));
				g.EndGLRender(false);
			});
			Assert.True(once.Compare(pass) <= 3, $"Scene {seed} differs by {once.Compare(pass)}");
		}
	});

	[Fact]
	public void AWarmFrameAllocatesNothing() => desktop.Do(machine =>
	{
		Host.Machine.Current = machine;
		Image[] images = [MakeImage("RR.\nGB."), MakeImage("K")];
		Graphics g = new();
		// The first frames may fill caches and let buffers grow; the one measured after them must
		// not allocate.
		for (int i = 0; i < 3; i++)
			Frame();
		Assert.Equal(0, Allocated.By(Frame));

		void Frame()
		{
			g.ResetRender();
			for (int i = 0; i < 200; i++)
			{
				// The first half is drawn at once and the second in a pass, so both ways are
				// measured.
				if (i == 100)
					g.BeginGLRender(true);
				g.SetDepth(i % 7);
				g.PushClip(i % 10, 0, 100, 100);
				g.PushMatrix(Matrix.RotateTemporary(i, 0, 0));
				g.PushRenderMode(i % 3, i, 200);
				g.DrawImage(images[i % 2], i, i);
				g.DrawLine(0, 0, i, 1, 2, ORANGE);
				g.PopRenderMode();
				g.PopMatrix();
				g.PopClip();
			}
			g.EndGLRender(false);
			g.EndGLRender(true);
		}
	});

	private static Image MakeImage(string pixels) => Paper.MakeImage(pixels);

	private static void Fill(Graphics g, int op, int source, int target)
	{
		g.SetRenderMode(op, source, target);
		g.FillRect(0, 0, 4, 4, ORANGE);
	}

	/// <summary>
	/// The image of 2 by 2 is just large enough to cover the pixel (1, 1) that ModesMixColours
	/// reads.
	/// </summary>
	private static void DrawBlended(Graphics g, int mode, int color)
	{
		g.SetBlendMode(mode, color);
		g.DrawImage(Paper.MakeImage(2, 2, ORANGE, ORANGE, ORANGE, ORANGE), 0, 0);
	}

	/// <summary>Clips to what is drawn, or to all but that.</summary>
	private static void ClipFigure(Graphics g, bool inside, Action draw)
	{
		// What is drawn between begin and end shapes the clip and does not show up itself.
		g.SetFigureClipBegin(inside);
		g.SetFigureClipMode(inside);
		draw();
		g.SetFigureClipEnd();
	}

	/// <summary>Paints into a target, and draws the target's picture on the screen.</summary>
	private static Paper PaintOffscreen(Host.Raylib.DesktopMachine machine, Action<Graphics> paint)
	{
		using ITarget target = machine.Drawing.CreateTarget(Paper.SIDE, Paper.SIDE);
		Image image = new(target);
		image.SetAlphaType(Image.ALPHATYPE_ALPHATEST);
		Graphics g = new(image);
		paint(g);
		MeshManager mesh = g.GetMeshManager();
		// The mesh has to be ended before it is rendered. The target is set just for the
		// rendering, and null leads back to the screen before the Paper is made. That Paper is
		// painted while the target still exists, as using disposes it on return.
		mesh.EndMesh();
		machine.Drawing.Target = target;
		mesh.RenderMesh(Matrix4x4.Identity);
		machine.Drawing.Target = null;
		return new Paper(machine, screen => screen.DrawImage(image, 0, 0));
	}

	/// <summary>
	/// Draws 30 random shapes and sets no depth, so their order decides what covers what. The scene
	/// depends on the order of the calls to random: one more or one less changes all that follows.
	/// </summary>
	private static void Scribble(Graphics g, Image[] images, Random random)
	{
		for (int i = 0; i < 30; i++)
		{
			if (random.Next(2) == 0)
				g.SetRenderMode();
			else
				g.SetRenderMode(random.Next(3), random.Next(256), random.Next(256));
			// The product is 0 in five of eight cases, so plain drawing stays common.
			g.SetBlendMode(random.Next(2) * random.Next(4), random.Next());
			if (random.Next(8) == 0)
				g.SetClip(random.Next(32), random.Next(32), 32, 32);
			float x = random.Next(Paper.SIDE);
			float y = random.Next(Paper.SIDE);
			if (random.Next(2) == 0)
				g.FillRect(x, y, random.Next(40), random.Next(40), random.Next() | random.Next(2) << 31);
			else
				g.DrawScaledImage(images[random.Next(images.Length)], x, y, random.Next(40), random.Next(40), 0, 0, 2, 2);
		}
	}
}
