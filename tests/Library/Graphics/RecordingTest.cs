/*
 * These tests check how recorded primitives become draw calls: which material each gets, how they
 * are sorted, and what depth they receive. Most record through `Paint` or `Order` and inspect the
 * resulting list. `Mark` draws a one-pixel image with a name, and `GetMark` finds that name again
 * from a draw's texture, so an expected order can be written as words. Others read the
 * `MeshManager` or `MaterialManager` directly.
 */
using System;
using System.Linq;
using System.Numerics;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.graphics;
using zorva.vessa.ui;

/// <summary>Materials, and the order in which a recording is drawn.</summary>
public sealed class RecordingTest : DrawingTest
{
	/// <summary>
	/// Black with an alpha of 0x7F, partly transparent, which sends a primitive to the sorted
	/// translucent draws.
	/// </summary>
	private const int SHADE = 0x7F000000;

	/// <summary>
	/// The number before the name is the queue. Within a pass without clipping, alpha 0x7F goes to
	/// 3000 while alpha 0 goes to 2450, so full transparency does not count as translucent.
	/// </summary>
	public static TheoryData<Action<Graphics>, string> Names => new()
	{
		{ g => g.FillRect(0, 0, 1, 1), "2000 Zorva/GUI/ClippedShape" },
		{ g => { g.SetClipEnable(false); g.DrawImage(MakeImage(1, 1), 0, 0); }, "2000 Zorva/GUI/Unc/Texture-Opaque : unknown" },
		{ g => { g.BeginGLRender(false); g.SetRenderMode(Graphics.OP_ADD, 100, 155); g.FillRect(0, 0, 1, 1); }, "3000 Zorva/Shape-Add0-Trans" },
		{ g => { g.BeginGLRender(false); g.FillRect(0, 0, 1, 1, SHADE); }, "3000 Zorva/Shape-Trans" },
		{ g => { g.BeginGLRender(false); g.FillRect(0, 0, 1, 1, 0); }, "2450 Zorva/Shape-Alpha" },
		{ g => { g.SetFigureClipBegin(true); g.FillRect(0, 0, 1, 1); }, "3000 Zorva/GUI/Clip/Shape" },
	};

	[Theory, MemberData(nameof(Names))]
	public void DrawCallsAreCountedByMaterial(Action<Graphics> paint, string name)
	{
		// Counting has to start before the paint.
		zorva.vessa.util.Log.StartLogDrawCall();
		Paint(paint);
		Assert.Equal(name, Assert.Single(zorva.vessa.util.Log.EndLogDrawCall()).Key);
	}

	[Fact]
	public void RenderModesNeedOneDrawOrTwo()
	{
		RecordedDraw[] draws = [.. Paint(g =>
		{
			g.SetRenderMode(Graphics.OP_SUB, 100, 100);
			g.FillRect(0, 0, 1, 1);
		})];
		// Subtracting takes two draws: the first dims the target to 100 by covering it with 255 -
		// 100 = 155, the second subtracts the source at 100.
		Assert.Equal([155, 100], draws.Select(draw => draw.Corners[0].Colour >>> 24));
		Assert.Equal([BlendEquation.Add, BlendEquation.ReverseSubtract], draws.Select(draw => draw.State.Blend.Equation));
		// Shares that add up to a whole fit into one ordinary blend, so a single draw with alpha
		// 128 does both.
		Assert.Equal(128, Assert.Single(Paint(g =>
		{
			g.SetRenderMode(Graphics.OP_ADD, 128, 128);
			g.FillRect(0, 0, 1, 1);
		})).Corners[0].Colour >>> 24);
	}

	[Fact]
	public void QueuesComeFirstAndWhatShinesThroughFromTheBack()
	{
		// "solid" is recorded last but drawn first, being opaque. The translucent ones follow by
		// rising depth, 1, 2, 3, and the raised queue puts "late" at the end although it shares
		// depth 1 with "back".
		Assert.Equal("solid back middle front late", Order(g =>
		{
			g.SetDepth(3);
			Mark(g, "front", SHADE);
			g.SetDepth(1);
			Mark(g, "back", SHADE);
			g.PushRenderQueue(10);
			Mark(g, "late", SHADE);
			g.PopRenderQueue();
			g.SetDepth(2);
			Mark(g, "middle", SHADE);
			Mark(g, "solid", Graphics.RED);
		}));
	}

	/// <summary>A sheet's translucent pictures are drawn one by one, from the back, and all others of the sheet together.</summary>
	[Fact]
	public void OnlyWhatShinesThroughIsDrawnByDepth()
	{
		const int SHEETS = 20;
		// The fixed seed keeps the counts the same from run to run.
		Random random = new(1);
		Image[] sheets = [.. Enumerable.Range(0, SHEETS).Select(_ =>
		{
			// The top row is fully transparent, and one pixel at (150, 1) is partly so. The
			// pictures below are 10 wide and start at multiples of 10, so one column in 20
			// contains that pixel: about 200 of 4000.
			Image sheet = MakeImage(200, 3);
			sheet.Clear(0, 0, 200, 1, 0);
			sheet.Clear(150, 1, 1, 1, SHADE);
			return sheet;
		})];
		RecordedDraw[] draws = [.. Paint(g =>
		{
			g.BeginGLRender(false);
			for (int i = 0; i < 4000; i++)
				g.DrawImage(sheets[random.Next(SHEETS)], random.Next(100), random.Next(100), random.Next(20) * 10, 0, 10, 3);
		})];
		// Translucent draws are the ones that do not write depth.
		int shining = draws.Count(draw => !draw.State.DepthWrite);
		Assert.InRange(draws.Length - shining, SHEETS, 2 * SHEETS);
		Assert.InRange(shining, 150, 250);
		// What is written later counts.
		sheets[0].Clear(0, 0, 10, 1, SHADE);
		// The part at column 0 now has partly transparent pixels, and this one picture takes two
		// draws.
		Assert.Equal(2, Paint(g =>
		{
			g.BeginGLRender(false);
			g.DrawImage(sheets[0], 0, 0, 0, 0, 10, 3);
		}).Count());
	}

	[Fact]
	public void ALayerCoversThoseBelow()
	{
		// The layer outranks the usual order: opaque "high" is recorded first and still drawn
		// after translucent "low".
		Assert.Equal("low high", Order(g =>
		{
			g.GetMeshManager().CurrentDepthLayer = 1;
			Mark(g, "high", Graphics.RED);
			g.GetMeshManager().CurrentDepthLayer = 0;
			Mark(g, "low", SHADE);
		}));
		RecordedClear clear = Drawing.Clears[^1];
		// Depth alone is cleared, after the one draw of the lower layer, so that nothing in it can
		// hide the layer above.
		Assert.Equal((Buffers.Depth, 1), (clear.Buffers, clear.Draws));
	}

	/// <summary>Each primitive lies a step nearer than the last; on the screen a step is more than 1 in depth.</summary>
	[Fact]
	public void DepthsAreNearerTheLargerTheyAre()
	{
		Graphics g = new();
		g.SetDepth(1.5f);
		// One unit of depth counts as -100.
		Assert.Equal(-150, g.GetMeshManager().CurrentDepth);
		g.PushDepthOffset(2);
		g.PopDepthOffset();
		Assert.Equal(-200, g.GetMeshManager().CurrentDepth);
		g.BeginGLRender(true);
		g.SetDepth(0);
		g.FillRect(0, 0, 1, 1);
		g.FillRect(0, 0, 1, 1);
		// Two primitives from depth 0 at 107.52 each.
		Assert.Equal(-215.04, g.GetMeshManager().CurrentDepth, 0.01);
	}

	/// <summary>However many primitives there are, none leaves the depth range.</summary>
	[Fact]
	public void AnyNumberOfPrimitivesFitsIntoAPass()
	{
		RecordedDraw draw = Assert.Single(Paint(g =>
		{
			g.BeginGLRender(true);
			g.SetDepth(0);
			for (int i = 0; i < 20_000; i++)
				g.FillRect(0, 0, 1, 1);
		}));
		// The first primitive lies near the far end, 1, and the last near 0; the 20,000 steps
		// between share the range and remain a single draw.
		Assert.InRange(draw.Place(0).Z, 0.99f, 1);
		Assert.InRange(draw.Place(draw.Corners.Count - 1).Z, 0, 0.01f);
	}

	[Fact]
	public void RecordingsAreDrawnAsOnePicture()
	{
		using ITarget target = Drawing.CreateTarget(64, 64);
		Image image = new(target);
		MeshManager ground = Record(image, "ground", "leaf");
		MeshManager walkers = Record(image, "walker", "shadow");
		Drawing.Forget();
		MeshManager.RenderMesh([walkers, ground], [Matrix4x4.Identity, Matrix4x4.CreateTranslation(5, 0, 0)]);
		// The opaque parts of both recordings come first, in the order of the list, then the
		// translucent parts. Drawn one recording after the other, "ground" would come after
		// "shadow".
		Assert.Equal("walker ground shadow leaf", string.Join(' ', Drawing.Draws.Select(GetMark)));
		// "ground" is shifted by its own matrix: 5 less the 0.12 of widening.
		Assert.Equal(4.88f, GetBounds(Drawing.Draws[1]).Item1);
		Assert.False(ground.CheckBrokenMesh());
	}

	[Fact]
	public void MaterialsGoWithTheirImageOrWhenNobodyAsksForThem()
	{
		MaterialManager materials = MaterialManager.GetInstance();
		Graphics g = new();
		Image image = MakeImage(4, 4);
		Material plain = Get(true);
		Material tinted = Get(false);
		Assert.Same(plain, Get(true));
		Age(50);
		// Asking renews the age, so the material outlives 50 steps but not the 51 after this call.
		Assert.Same(tinted, Get(false));
		Age(51);
		Assert.NotSame(tinted, Get(false));
		// The white material was last asked for 101 steps ago and is still there; it goes only
		// with its image.
		Assert.Same(plain, Get(true));
		image.Dispose();
		Age(1);
		Assert.NotSame(plain, Get(true));

		Material Get(bool white) => materials.GetMaterial(
			g, new RenderPass(Graphics.OP_REPL, 255, 0, 255, 255, Graphics.BLEND_NONE, 0, RenderPass.ORDER_ALL), image, 1, white);

		void Age(int steps)
		{
			for (int i = 0; i < steps; i++)
				materials.RemoveInvalidMaterials();
		}
	}

	private static MeshManager Record(Image target, string solid, string shade)
	{
		Graphics g = new(target);
		Mark(g, solid, Graphics.RED);
		Mark(g, shade, SHADE);
		// The recording must be ended before it is handed to `RenderMesh`.
		g.GetMeshManager().EndMesh();
		return g.GetMeshManager();
	}

	/// <summary>The marks of a pass in the order of drawing.</summary>
	private static string Order(Action<Graphics> paint) => string.Join(' ', Paint(g =>
	{
		g.BeginGLRender(true);
		paint(g);
	}).Select(GetMark));

	/// <summary>Draws an image of one colour, to be known again by its name.</summary>
	private static void Mark(Graphics g, string name, int color)
	{
		Image image = MakeImage(1, 1, color);
		image.SetName(name);
		g.DrawImage(image, 0, 0);
	}

	/// <summary>
	/// Works after the paint because `MakeImage` keeps its images until the test is disposed. The
	/// width of 1 leaves out larger images such as a render target.
	/// </summary>
	private static string GetMark(RecordedDraw draw) =>
		Image.All.First(image => image.GetWidth() == 1 && image.GetImage() == draw.Texture).GetName();
}
