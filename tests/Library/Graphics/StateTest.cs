/*
 * These tests check the drawing state held by `Graphics`: transforms, clip, render mode, colours
 * and anchors. Most change a fresh instance and read the state back without drawing, following a
 * point through `GetTransPoint` or reading `GetClip`. Several pop more often than they pushed, to
 * show that the stacks stay usable.
 */
using System;
using System.Numerics;
using Xunit;
using zorva.vessa.ui;

public sealed class StateTest : DrawingTest
{
	/// <summary>
	/// The matrix pushed last acts first: shift then triple gives (1 + 1) × 3 = 6. Origin and
	/// render rectangle are added next, and the scale in percent comes last: (1 + 5) × 2 = 12. The
	/// last argument of `PushOrigin` makes it relative to the one before.
	/// </summary>
	public static TheoryData<Action<Graphics>, float, float> Transforms => new()
	{
		{ g => g.SetOrigin(5, 6), 6, 7 },
		{ g => { g.SetOrigin(5, 6); g.Scale(200); }, 12, 14 },
		{ g => { g.PushOrigin(5, 6, false); g.PushOrigin(1, 1, true); }, 7, 8 },
		{ g => { g.PushOrigin(5, 6, false); g.PopOrigin(); g.PopOrigin(); }, 1, 1 },
		{ g => g.SetRenderRect(10, 20, 100, 100), 11, 21 },
		{ g => { g.Scale(200); g.SetRenderRect(10, 20, 100, 100); }, 22, 42 },
		{ g => { g.PushMatrix(Matrix.Scale(3, 3, 0, 0)); g.PushMatrix(Matrix.Translate(1, 0)); }, 6, 3 },
		{ g => { g.PushMatrix(null); g.SetMatrix(Matrix.Scale(3, 3, 0, 0)); }, 3, 3 },
		{ g => { g.PushMatrix(Matrix.Scale(3, 3, 0, 0)); g.InsertMatrix(1, Matrix.Translate(1, 0)); g.RemoveMatrix(0); }, 2, 1 },
		{ g => { g.PushMatrix(Matrix.Scale(3, 3, 0, 0)); g.BeginLocalCoordination(10, 10); }, 13, 13 },
		{
			g =>
			{
				// From the inside out: 1 × 2 + 1 = 3, then 3 × 3 + 10 = 19.
				g.PushMatrix(Matrix.Scale(3, 3, 0, 0));
				g.BeginLocalCoordination(10, 10);
				g.PushMatrix(Matrix.Scale(2, 2, 0, 0));
				g.BeginLocalCoordination(1, 1);
			},
			19, 19
		},
		{ g => { g.PushMatrix(Matrix.Scale(3, 3, 0, 0)); g.BeginLocalCoordination(10, 10); g.EndLocalCoordination(); }, 3, 3 },
	};

	/// <summary>Follows the point (1, 1).</summary>
	[Theory, MemberData(nameof(Transforms))]
	public void PointsPassMatricesThenOriginThenScale(Action<Graphics> change, float x, float y)
	{
		Graphics g = new();
		change(g);
		Assert.Equal(new Vector2(x, y), g.GetTransPoint(1, 1));
	}

	[Fact]
	public void ALocalFrameTakesOverThePositionOnlyUnderMatrices()
	{
		Graphics g = new();
		float x = 5;
		float y = 6;
		g.BeginLocalCoordination(ref x, ref y);
		// Without a matrix the caller keeps its position and no frame is opened.
		Assert.Equal((5, 6, false), (x, y, g.CheckLocalCoordinate()));
		g.PushMatrix(Matrix.Rotate(90, 0, 0));
		g.BeginLocalCoordination(ref x, ref y);
		// Under a matrix the frame takes the position over, and the caller must go on from the (0,
		// 0) it gets back, or the offset would count twice.
		Assert.Equal((0, 0, true), (x, y, g.CheckLocalCoordinate()));
	}

	[Fact]
	public void APoppedMatrixWithoutAPushChangesNothing()
	{
		Graphics g = new();
		g.PushMatrix(Matrix.Scale(2, 2, 0, 0));
		g.PopMatrix();
		g.PopMatrix();
		Assert.True(g.GetScreenMatrix().IsIdentity());
	}

	[Fact]
	public void TheClipIsCutToWholePixelsAndNeverTurnsInsideOut()
	{
		Graphics g = new();
		g.SetClip(10, 10, 20, 20);
		g.ClipRect(100, 5, 10, 10, true);
		// In x, 10 to 30 and 100 to 110 do not meet, so the width becomes 0 rather than negative.
		// In y, 10 to 30 and 5 to 15 share 10 to 15.
		Assert.Equal([100, 10, 0, 5], g.GetClip());
		int[] shared = g.GetClip();
		g.PopClip();
		// `GetClip` refills one array, so a caller that wants to keep the values has to copy them.
		Assert.Same(shared, g.GetClip());
		Assert.Equal([10, 10, 20, 20], shared);
		var draw = Assert.Single(Paint(other =>
		{
			other.SetClip(10.995f, 0, 5, 5);
			other.FillRect(0, 0, 99, 99);
		}));
		// The left edge 10.995 becomes 11, and the width stays 5.
		Assert.Equal(new Host.PixelRect(11, 0, 5, 5), draw.State.Clip);
	}

	[Fact]
	public void AStateFramePopsWhatWasPushedWithinIt()
	{
		Graphics g = new();
		g.PushClip(0, 0, 5, 5);
		g.BeginState();
		g.PushClip(0, 0, 4, 4);
		g.PushRenderMode(Graphics.OP_ADD, 100, 155);
		g.PushMatrix(Matrix.Scale(2, 2, 0, 0));
		g.PushFont(40);
		g.EndState();
		// The clip of width 5 was pushed before the frame and survives it.
		Assert.Equal((5, Graphics.OP_REPL, false), (g.GetClip()[2], g.GetRenderModeOperator(), g.CheckLocalMatrix()));
		Assert.Equal(12, g.GetFont().GetHeight());

		// What was popped too often stays popped.
		g.BeginState();
		// This takes the clip pushed before the frame; `EndState` does not bring it back, and one
		// more pop finds nothing to remove.
		g.PopClip();
		g.EndState();
		g.PopClip();
		Assert.Equal(g.GetRenderRect()[2], g.GetClip()[2]);
	}

	[Theory]
	[InlineData(Graphics.OP_ADD, 128, 128, 127)]
	[InlineData(Graphics.OP_ADD, 100, 156, 155)]
	[InlineData(Graphics.OP_SUB, 128, 128, 128)]
	public void HalvesMakeAWhole(int op, int source, int target, int stored)
	{
		Graphics g = new();
		g.SetRenderMode(op, source, target);
		// 128 + 128 is one more than 255, so for adding the target share drops to 127, and 156
		// beside 100 drops to 155. Subtracting keeps both shares as given.
		Assert.Equal(stored, g.GetRenderModeDstRatio());
	}

	[Fact]
	public void ColoursAreCutOffAtTheirLimits()
	{
		Assert.Equal(Graphics.RED, Graphics.GetColorOfRGB(300, -5, 0));
		// 0.5 × 255 = 127.5 is cut to 127, which is 0x7F.
		Assert.Equal(unchecked((int)0xFFFF7F00), Graphics.ColorToArgb(new Vector4(1, 0.5f, 0, 1)));
		Assert.Equal(new Graphics.ARGB(128, 255, 64, 32), Graphics.GetColorElements(unchecked((int)0x80FF4020)));
		Assert.Throws<ArgumentException>(() => new Graphics().SetBlendMode(-1, 0));
	}

	[Theory]
	[InlineData(Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, 10, 10)]
	[InlineData(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, 8, 8)]
	[InlineData(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM, 8, 5)]
	public void AnAnchorPlacesABox(int anchor, int x, int y)
	{
		// Half of 5 is taken as 2, also in the float variant, so centring gives 10 - 2 = 8. When
		// centre and right are both set, centre wins.
		Assert.Equal([x, y], Graphics.GetAnchorPosition(10, 10, 5, 5, anchor));
		Assert.Equal([x, y], Graphics.GetAnchorPositionF(10, 10, 5, 5, anchor));
	}
}
