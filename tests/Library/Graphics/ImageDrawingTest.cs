/*
 * These tests check where `DrawImage` and `DrawScaledImage` put an image and which part of its
 * texture they show. Most paint through the base class's `Paint` and read the recorded corners:
 * positions give the place, texture coordinates the part. The tables pair a drawing action with
 * its expected edges, or with no draw at all. Other tests cover batching, images assembled from
 * pieces, and changes to an image whose draws are still pending.
 */
using System;
using System.Linq;
using System.Numerics;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;

public sealed class ImageDrawingTest : DrawingTest
{
	/// <summary>An image of 100 x 50 at (10, 20), unless the state says otherwise: the edges of what is drawn, and of what is shown.</summary>
	public static TheoryData<Action<Graphics, Image>, string, string> Parts => new()
	{
		{ (g, image) => g.DrawImage(image, 10, 20), "10 20 110 70", "0 0 100 50" },
		{ (g, image) => g.DrawImage(image, 10, 20, 30, 10, 5, 6), "10 20 15 26", "30 10 35 16" },
		{ (g, image) => g.DrawScaledImage(image, 10, 20, 20, 20, -4, 0, 10, 10), "10 20 30 40", "0 0 6 10" },
		{ (g, image) => { g.SetImageClip(60, 0, 999, 999); g.DrawImage(image, 10, 20); }, "60 20 110 70", "50 0 100 50" },
		{ (g, image) => { g.SetImageClip(float.NaN, 0, 0, 30); g.DrawImage(image, 10, 20); }, "10 20 110 30", "0 0 100 10" },
		{ (g, image) => { g.SetImageClip(30, 0, 99, 99); g.DrawScaledImage(image, 10, 20, 40, 40, 0, 0, 20, 20); }, "30 20 50 60", "10 0 20 20" },
		{ (g, image) => { g.SetFlipMode(Graphics.FLIP_HORIZONTAL); g.SetImageClip(20, 0, 999, 999); g.DrawImage(image, 10, 20); }, "20 20 110 70", "0 0 90 50" },
		{ (g, image) => { g.SetImageClip(60, 0, 999, 999); g.PushMatrix(Matrix.TranslateTemporary(10, 0)); g.DrawImage(image, 10, 20); }, "60 20 120 70", "40 0 100 50" },
		{ (g, image) => { g.SetImageClip(60, float.NaN, 50, 0); g.PushMatrix(Matrix.ScaleTemporary(2, 1, 0, 0)); g.DrawImage(image, 10, 20); }, "60 20 110 70", "25 0 50 50" },
		{ (g, image) => { g.PushMatrix(Matrix.ScaleTemporary(2, 1, 0, 0)); g.BeginLocalCoordination(10, 20); g.SetImageClip(25, 0, 25, 99); g.DrawImage(image, 0, 0); }, "60 20 110 70", "25 0 50 50" },
		{ (g, image) => { g.SetImageClip(float.NaN, 50, 0, 99); g.PushMatrix(Matrix.RotateTemporary(90, 0, 0)); g.DrawImage(image, 10, 20); }, "-40 50 10 120", "30 0 100 50" },
		{ (g, image) => { g.SetCulling(0, 0, 10, 10); g.PushMatrix(null); g.DrawImage(image, 10, 20); }, "10 20 110 70", "0 0 100 50" },
		{ (g, image) => { image.SetStandardResolution(50, 25); g.DrawImage(image, 10, 20); }, "10 20 60 45", "0 0 100 50" },
		{ (g, image) => { image.SetStandardResolution(50, 25); g.DrawImage(image, 10, 20, 5, 5, 10, 10); }, "10 20 20 30", "10 10 30 30" },
	};

	/// <summary>
	/// Several cases sit just on a limit: a clip from 0 with width 10 ends exactly where the image
	/// at x = 10 begins, and one of width 15 ends before the image that a matrix has moved to 20.
	/// Adding with a source share of 0 changes nothing, so it gives no draw either.
	/// </summary>
	public static TheoryData<Action<Graphics, Image>> Nothing => new()
	{
		(g, image) => g.DrawImage(null, 0, 0),
		(g, image) => g.DrawImage(image, 0, 0, 100, 0, 10, 10),
		(g, image) => { g.SetCulling(0, 0, 9, 9); g.DrawImage(image, 10, 20); },
		(g, image) => { g.SetImageClip(0, 0, 10, 99); g.DrawImage(image, 10, 20); },
		(g, image) => { g.SetImageClip(0, 0, 15, 99); g.PushMatrix(Matrix.TranslateTemporary(10, 0)); g.DrawImage(image, 10, 20); },
		(g, image) => { g.SetRenderMode(Graphics.OP_ADD, 0, 255); g.DrawImage(image, 0, 0); },
		(g, image) => g.DrawImage(new Image(), 0, 0),
	};

	/// <summary>
	/// Under a matrix, an image is transformed about its own position: scaled by 2 at x = 10 it
	/// spans 10 to 210, so a clip from 60 to 110 shows pixels 25 to 50. A clip set inside a local
	/// frame is itself in that frame's coordinates. NaN leaves an axis of the clip unlimited. With
	/// a flip, cutting 10 pixels from the left of the place removes the last 10 of the image.
	/// </summary>
	[Theory, MemberData(nameof(Parts))]
	public void APartOfAnImageFillsItsPlace(Action<Graphics, Image> draw, string place, string part)
	{
		Image image = MakeImage(100, 50);
		RecordedDraw quad = Assert.Single(Paint(g =>
		{
			// Without this, the edges would include the slight widening that images get by
			// default.
			g.PushImageExpand(0);
			draw(g, image);
		}));
		(float left, float top, float right, float bottom) = GetBounds(quad);
		Assert.Equal(place, $"{left} {top} {right} {bottom}");
		// Texture coordinates run from 0 to 1, so the image's size turns them back into pixels.
		float[] u = [.. quad.Corners.Select(corner => corner.Uv.X * 100)];
		float[] v = [.. quad.Corners.Select(corner => corner.Uv.Y * 50)];
		Assert.Equal(part, $"{u.Min():0} {v.Min():0} {u.Max():0} {v.Max():0}");
	}

	[Theory, MemberData(nameof(Nothing))]
	public void WhatCannotBeSeenIsNotDrawn(Action<Graphics, Image> draw) =>
		Assert.Empty(Paint(g => draw(g, MakeImage(100, 50))));

	[Fact]
	public void AnImageIsDrawnALittleLargerAndShowsALittleLess()
	{
		RecordedDraw quad = Assert.Single(Paint(g => g.DrawImage(MakeImage(64, 32), 10, 10)));
		// Each side moves out by 0.12: 10 becomes 9.88, and 10 + 64 becomes 74.12.
		Assert.Equal((9.88f, 9.88f, 74.12f, 42.12f), GetBounds(quad));
		// The texture coordinates are drawn in a little, by 0.005 of a pixel at the start and 0.01
		// at the end. Corner 0 is the top left, corner 2 the bottom right.
		Assert.Equal(new Vector2(0.005f / 64, 0.005f / 32), quad.Corners[0].Uv);
		Assert.Equal(new Vector2(63.99f / 64, 31.99f / 32), quad.Corners[2].Uv);
	}

	[Fact]
	public void ARunOfOneImageIsOneDraw()
	{
		Image first = MakeImage(8, 8);
		Image second = MakeImage(8, 8);
		Assert.Equal(2, Paint(Draw).Count);
		// Inside a pass the runs alternate first, second, first, second, yet two draws suffice,
		// because these opaque images may be regrouped by texture.
		Assert.Equal(2, Paint(g =>
		{
			g.BeginGLRender(true);
			Draw(g);
			Draw(g);
			g.EndGLRender(false);
		}).Count);

		void Draw(Graphics g)
		{
			for (int i = 0; i < 20; i++)
				g.DrawImage(i < 10 ? first : second, i, i);
		}
	}

	[Fact]
	public void APackedImageIsPutTogetherFromPieces()
	{
		// Two blocks of 16 x 16; the second shows, 4 pixels from its left, what the other image has at (20, 0).
		byte[] packed = [16, 16, 2, 1, 0, 1, 0, 0, 0, 4, 0, 0, 0, 20, 0, 0, 0, 8, 0, 16];
		Image source = MakeImage(64, 16);
		Image image = new();
		image.LoadOptimize(packed, [source]);
		RecordedDraw quad = Assert.Single(Paint(g =>
		{
			g.PushImageExpand(0);
			g.DrawImage(image, 100, 0);
		}));
		// The second block starts at 100 + 16 and its picture 4 further on, which gives 120.
		Assert.Equal((120, 0, 128, 16), GetBounds(quad));
		Assert.Equal(20, quad.Corners[0].Uv.X * 64, 0.01);
		quad = Assert.Single(Paint(g =>
		{
			g.PushImageExpand(0);
			g.SetFlipMode(Graphics.FLIP_HORIZONTAL);
			g.DrawScaledImage(image, 100, 0, 16, 16, 16, 0, 16, 16);
		}));
		// Only the second block is drawn, into 100 to 116. Its picture covers 4 to 12 there;
		// mirrored in a width of 16 that is again 4 to 12, hence 104 to 112.
		Assert.Equal((104, 0, 112, 16), GetBounds(quad));
	}

	[Fact]
	public void ChangingAnImageLeavesWhatWasDrawnBefore()
	{
		Image image = MakeImage(8, 8);
		Drawing.Forget();
		Graphics g = new();
		g.DrawImage(image, 0, 0);
		// Drawing only records. Changing the image must first send out what was recorded with it,
		// or the earlier draw would show the new colour. No pass is ended here, so both draws come
		// from `Clear` and `Dispose`.
		image.Clear(Graphics.BLUE);
		Assert.Single(Drawing.Draws);
		g.DrawImage(image, 0, 0);
		image.Dispose();
		Assert.Equal(2, Drawing.Draws.Count);
	}
}
