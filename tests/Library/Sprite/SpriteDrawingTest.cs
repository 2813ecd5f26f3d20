/*
 * Checks what sprites put on the screen: which frames and layers are drawn, with which picture,
 * blend and depth, and that repeated drawing allocates nothing. The tests paint through helpers of
 * QuadTest and compare the resulting quads, textures or corners. Several of them change static
 * state, such as Seb.DepthMethod, Config.PRINT or Drawing.Recording, and put it back in a finally
 * block so that later tests don't see it.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Host;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.type;
using zorva.vessa.ui;
using static Sprites;

public sealed class SpriteDrawingTest : QuadTest
{
	/// <summary>A sprite of 4 frames, each 10 further right and one colour on, with a second layer below.</summary>
	private static readonly Seb steps_ = Make(
		4,
		[.. Enumerable.Range(0, 4).Select(i => Key(i, Seb.TEXID_FRECT, 10 * i, 0, 4, 4, color: i))],
		[Key(0, Seb.TEXID_FRECT, 0, 10, 4, 4, color: 9), Key(3, Seb.TEXID_FRECT, 0, 10, 4, 4, color: 9)]);

	/// <summary>
	/// Draw wraps a frame past the end, so 6 of 4 frames shows frame 2, and 10006 shows it mirrored
	/// at -(20 + 4) = -24, while DrawFrame draws nothing for 6. Frame 3 covers 34 by 14 pixels, so
	/// anchoring its lower right corner at 50,50 puts its origin at 16,36. The sprite is shared by
	/// all rows, hence the offset is cleared at once.
	/// </summary>
	public static TheoryData<Action<Graphics>, string> Frames => new()
	{
		{ g => steps_.Draw(g, 5, 5), "5,5 4x4 FF000000\n5,15 4x4 FF000009" },
		{ g => steps_.Draw(g, 0, 0, 2, 0), "20,0 4x4 FF000002" },
		{ g => steps_.Draw(g, 0, 0, 6, 0), "20,0 4x4 FF000002" },
		{ g => steps_.Draw(g, 0, 0, 10006, 0), "-24,0 4x4 FF000002" },
		{ g => steps_.Draw(g, 0, 0, -1, 0), "" },
		{ g => steps_.DrawFrame(g, 0, 0, null, 6, -1), "" },
		{ g => steps_.DrawAnchor(g, 50, 50, 3, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM), "46,36 4x4 FF000003\n16,46 4x4 FF000009" },
		{ g => { steps_.SetOffset(1, 1); steps_.Draw(g, 0, 0, 0, 0); steps_.ClearOffset(); }, "1,1 4x4 FF000000" },
	};

	/// <summary>The render mode of a layer's record, in whatever mode the rest is drawn.</summary>
	[Theory]
	[InlineData(Seb.BLEND_NONE, 0x80, 255, "FF0000FF")]
	[InlineData(Seb.BLEND_TRANSLUCENT, 0x80, 255, "800000FF")]
	[InlineData(Seb.BLEND_TRANSLUCENT, 0x80, 128, "400000FF")]
	[InlineData(Seb.BLEND_ADD, 0x40, 255, "400000FF")]
	[InlineData(Seb.BLEND_SUB, 0x40, 255, "400000FF")]
	public void ALayerBlendsByItsAlpha(int blend, int alpha, int ratio, string color)
	{
		// The alpha of the record counts unless the layer has no blend, and is multiplied by the
		// ratio of the graphics: 0x80 * 128 / 255 is 0x40.
		Seb seb = Make(Key(0, Seb.TEXID_FRECT, 0, 0, 4, 4, blend: blend, color: alpha << 24 | 0xFF));
		Assert.Equal(color, Assert.Single(GetQuads(g =>
		{
			g.SetRenderMode(Graphics.OP_REPL, ratio, 0);
			seb.Draw(g, 0, 0);
			// Drawing a layer sets a render mode of its own, so the caller's must be back
			// afterwards.
			Assert.Equal((Graphics.OP_REPL, ratio), (g.GetRenderModeOperator(), g.GetRenderModeSrcRatio()));
		})).Part);
	}

	[Theory, MemberData(nameof(Frames))]
	public void AFrameIsDrawnWithItsLayers(Action<Graphics> draw, string expected)
	{
		Assert.Equal(expected, Show(draw));
		AssertMatricesActAboutTheWhole(draw);
	}

	[Fact]
	public void APictureIsTheReplacementThePackagesOrTheGivenOne()
	{
		Seb seb = Make(Key(0, 1, 0, 0, 4, 4)).With(null, MakeImage(10, 10));
		Image replacement = MakeImage(20, 20);
		Assert.Equal(10, GetWidth(g => seb.Draw(g, 0, 0)));
		// A null in the list replaces nothing. The record asks for picture 1, the second of the
		// list.
		Assert.Equal(20, GetWidth(g => seb.Draw(g, 0, 0, [null, replacement], -1)));
		seb.Resource.CustomImages[1] = replacement;
		Assert.Equal(20, GetWidth(g => seb.Draw(g, 0, 0, 0, 0)));
		// A disposed replacement is passed over, and the picture of the package shows again.
		replacement.Dispose();
		Assert.Equal(10, GetWidth(g => seb.Draw(g, 0, 0)));

		static int GetWidth(Action<Graphics> draw) => Assert.Single(Paint(draw)).Texture!.Width;
	}

	[Fact]
	public void AMissingPictureIsSaidOnceAndDrawsNothing()
	{
		Seb seb = Make(Key(0, 7, 0, 0, 4, 4), Key(0, 0, 0, 0, 4, 4), Key(0, Seb.TEXID_FRECT, 0, 0, 4, 4));
		seb.SetName("hut.seb");
		using StringWriter log = new();
		TextWriter before = Console.Error;
		Console.SetError(log);
		Config.PRINT = true;
		try
		{
			Assert.Single(GetQuads(g => seb.Draw(g, 0, 0)));
			// The cast makes an array that holds one null; a bare null would be taken for the
			// array itself.
			seb.With((Image?)null);
			Assert.Single(GetQuads(g => seb.Draw(g, 0, 0)));
		}
		finally
		{
			Config.PRINT = false;
			Console.SetError(before);
		}
		// Two draws with two missing pictures each leave a single line.
		Assert.StartsWith("hut.seb ", Assert.Single(log.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries)), StringComparison.Ordinal);
	}

	[Fact]
	public void MarkersPartALayerStackByDepths()
	{
		Seb seb = Make(
			Key(0, Seb.TEXID_NONE, 0, 0, 0, 0), Key(0, 0, 0, 0, 4, 4), Key(0, Seb.TEXID_HIDERECT, 0, -10, 16, 20), Key(0, 0, 1, 1, 4, 4),
			Key(0, Seb.TEXID_NONE, 0, 0, 0, 0), Key(0, Seb.TEXID_HIDERECT, 0, 35, 1, 1), Key(0, Seb.TEXID_HIDELINE, 4, 3, 0, 0, 10), Key(0, 0, 0, 0, 1, 1));
		// Each entry reads start+length and depth, then the point if its x isn't 0. A marker
		// starts a new group behind it, and 3+2 takes in the marker at layer 4.
		Assert.Equal(["1+1 0 default", "3+2 20 8 9", "7+1 4 default"], Show(seb.GetDepthInfo(0, 1)));
		// These are edges, not sizes: the picture at 1,1 is 4 wide and ends at 5.
		Assert.Equal([1, 1, 5, 5], seb.GetDepthInfo(0, 1)[1].GetBoundingRect(0, 0));
		Assert.Equal([4, 3, 14, 3], seb.GetDepthInfo(0, 1)[2].depthLines);
		// The second argument multiplies the depths, so 20 becomes 40 and 4 becomes 8, while the
		// points stay.
		Assert.Equal(["1+1 0 default", "3+2 40 8 9", "7+1 8 default"], Show(seb.GetDepthInfo(10000, 2)));
		Assert.Null(seb.GetDepthInfo(1, 1));
		Assert.Equal(["1+1 5 default", "3+2 5 default 8 9", "7+1 4 default"], Show(new Seb(seb).GetDepthInfo(0, 1, 5, 20)));

		static IEnumerable<string> Show(DepthInfo[] groups) => groups.Select(group =>
			$"{group.start}+{group.length} {group.depth}{(group.isDefaultDepth ? " default" : "")}{(group.x == 0 ? "" : $" {group.x} {group.y}")}");
	}

	/// <summary>The depths that the parts of a sprite at (0, 50), 7 above the ground, are drawn at.</summary>
	[Theory]
	[InlineData(float.NaN, false, "50 70")]
	[InlineData(100, false, "100 120")]
	[InlineData(100, true, "100 109")]
	public void PartsOfASpriteLieAtTheirOwnDepths(float depth, bool map, string expected)
	{
		Seb seb = Make(
			Key(0, Seb.TEXID_FRECT, 0, 0, 4, 4), Key(0, Seb.TEXID_HIDERECT, 0, -10, 16, 20), Key(0, Seb.TEXID_FRECT, 0, 0, 4, 4));
		// Without a method the second part lies 20 deeper, which is the depth of its group. With
		// this one its y of 9 is added instead, and 100 becomes 109.
		Seb.DepthMethod = map ? (_, y) => y : null;
		try
		{
			IEnumerable<Vertex> corners = Paint(g =>
			{
				g.BeginGLRender(false);
				seb.Render(g, new PointF(0, 50, 7), depth, 0);
				g.EndGLRender(false);
			}).SelectMany(draw => draw.Corners);
			// The height is subtracted from y on the screen: 50 - 7 = 43. If no depth is given, y
			// without the height serves as the depth.
			Assert.Equal(43, corners.Min(corner => corner.Position.Y));
			// Turns the z of a corner back into the depth it was drawn at; rounding takes out the
			// float error.
			Assert.Equal(expected, string.Join(' ', corners.Select(corner => MathF.Round(corner.Position.Z / -100 - 1)).Distinct().Order()));
		}
		finally
		{
			Seb.DepthMethod = null;
		}
	}

	[Fact]
	public void AWarmFrameAllocatesNothing()
	{
		Seb seb = Make(
			10,
			[Key(0, 0, 0, 0, 4, 4), Key(9, 0, 90, 0, 4, 4, blend: Seb.BLEND_ADD, reverse: 1)],
			[Key(0, Seb.TEXID_HIDERECT, 0, 0, 1, 1), Key(9, Seb.TEXID_HIDERECT, 0, 0, 1, 1)],
			[Key(0, Seb.TEXID_RECT, 0, 0, 4, 4), Key(9, Seb.TEXID_RECT, 0, 0, 4, 4)]).With(MakeImage(10, 10));
		// Recording the draws would allocate by itself and spoil the count.
		Drawing.Recording = false;
		Graphics g = new();
		try
		{
			// Two runs fill the caches and buffers before the third is measured.
			Frame();
			Frame();
			Assert.Equal(0, Allocated.By(Frame));
		}
		finally
		{
			Drawing.Recording = true;
		}

		void Frame()
		{
			for (int frame = 0; frame < 10; frame++)
			{
				seb.Draw(g, 0, 0);
				seb.DrawAnchor(g, 0, 0, frame, Graphics.ANCHOR_CENTER);
				seb.Render(g, 0, 0, frame);
				seb.DrawRect(g, 0, 0, 50, 50, 0);
				seb.DrawRect(g, 0, 0, 50, 50, 0, Seb.WrapModes.Clamp, Seb.WrapModes.Repeat);
				seb.GetSprites(frame);
			}
			g.GetMeshManager().BeginMesh();
		}
	}
}
