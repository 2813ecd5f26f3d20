/*
 * Draws a sprite of a package by its number through the Draw and Render methods of ResourceManager
 * and compares the quads with texts giving position, size and colour. The cases share one static
 * package whose sprite is built in memory, so no drawing may leave a trace in it.
 */
using System;
using System.Linq;
using Xunit;
using zorva.vessa.ui;
using static Sprites;

public sealed class PackageDrawingTest : QuadTest
{
	/// <summary>Sprite 1 has 5 frames, each of another colour, of 16 x 16 about (0, -8). Its second layer is the upper half, at depth 2.</summary>
	private static readonly ResourceManager package_ = new()
	{
		seb =
		[
			null!,
			Make(
				5,
				[.. Enumerable.Range(0, 5).Select(i => Key(i, Seb.TEXID_FRECT, -8, -16, 16, 16, color: i))],
				[.. Enumerable.Range(0, 5).Select(i => Key(i, Seb.TEXID_HIDERECT, 0, 0, 1, 2))],
				[.. Enumerable.Range(0, 5).Select(i => Key(i, Seb.TEXID_FRECT, -8, -16, 16, 8, color: 9))]),
		],
	};

	/// <summary>
	/// Frames wrap round: 13 of 5 is frame 3, hence the colour 3. The offset (-8, -16) moves 50,50
	/// to 42,34, whereas an anchor places the 16 x 16 box itself, so right and bottom give 34,34.
	/// </summary>
	public static TheoryData<Action<Graphics>, string> Drawn => new()
	{
		{ g => package_.DrawSeb(g, 50, 50, 1), "42,34 16x16 FF000000\n42,34 16x8 FF000009" },
		{ g => package_.DrawSeb(g, 50, 50, 1, 13, 0), "42,34 16x16 FF000003" },
		{ g => package_.DrawSebAnchor(g, 50, 50, 1, 13, 0, 0), "50,50 16x16 FF000003" },
		{ g => package_.DrawSebAnchor(g, 50, 50, 1, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE), "42,42 16x16 FF000000\n42,42 16x8 FF000009" },
		{ g => package_.RenderSebAnchor(g, 50, 50, 7, 1, 13, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM), "34,34 16x16 FF000003" },
	};

	[Theory, MemberData(nameof(Drawn))]
	public void ASpriteIsDrawnByItsNumber(Action<Graphics> draw, string expected)
	{
		Assert.Equal(expected, Show(draw));
		// Frame 0 must still appear at its usual place after each case.
		Assert.Equal("42,34 16x16 FF000000", Show(g => package_.DrawSeb(g, 50, 50, 1, 0, 0)));
	}

	[Fact]
	public void EachLayerLiesAtItsOwnDepth()
	{
		var corners = Paint(g =>
		{
			g.BeginGLRender(false);
			package_.RenderSeb(g, 50, 50, 10, 1, 13);
			package_.RenderSebAnchor(g, 50, 50, 20, 1, 0);
			package_.RenderSeb(g, 50, 50, 30, 1, 0, 2);
			g.EndGLRender(false);
		}).SelectMany(draw => draw.Corners);
		// The formula turns a corner's Z back into a depth, for example -1100 into 10. Whole
		// sprites at 10 and 20 add their second layer at 12 and 22, but a layer drawn alone lies
		// at the given 30.
		Assert.Equal([10, 12, 20, 22, 30], corners.Select(corner => MathF.Round(corner.Position.Z / -100 - 1)).Distinct().Order());
	}
}
