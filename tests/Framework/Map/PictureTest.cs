/*
 * Checks where and in which order a model, its ground and its parts are drawn. Paint runs the
 * drawing on the headless machine and lists the top left corner of each rectangle in the order
 * drawn, so the expected texts show place and depth order together.
 */
using System;
using System.Linq;
using Host;
using Host.Headless;
using Xunit;
using zorva.framework.map.data;
using zorva.vessa.ui;

namespace Framework.Tests.Map;

/// <summary>A model of 2 x 1 cells, whose picture covers its own cell, is drawn at 100,100.</summary>
public class PictureTest
{
	private const int FLIPPED = 10000;

	private readonly Field field_ = new(
		1, 1, new Model(2)
		{
			Shapes = [new Shape(2) { Parts = [1] }],
			Picture = [[0, Seb.TEXID_FRECT, 0, 0, 64, 32, 0, 0, 0, 0, 0, 0], [1, Seb.TEXID_FRECT, 0, 0, 9, 9, 3, 4, 0, 0, 0, 0]],
		},
		new Model { Shapes = [new Shape(top: 5)] });

	/// <param name="expected">The corners of what is drawn.</param>
	[Theory]
	[InlineData(0, 0, "100,100")]
	[InlineData(0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, "132,116")]
	[InlineData(0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, "84,92")]
	[InlineData(0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_BOTTOM, "36,68")]
	[InlineData(FLIPPED, 0, "100,100")]
	public void AModelIsDrawnByItsCells(int frame, int anchor, string expected) =>
		Assert.Equal(expected, Paint(g => field_.Models[0].Draw(g, 100, 100, 0, frame, field_, anchor, null, false)));

	[Theory]
	[InlineData(0)]
	[InlineData(FLIPPED)]
	public void GroundLiesUnderAllItsCells(int frame) => Assert.Equal(
		frame == 0 ? "68,84 100,100 100,95" : "132,84 100,100 100,95",
		Paint(g => field_.Models[0].Draw(g, 100, 100, 0, frame, field_, 0, field_.Models[1], false)));

	/// <param name="layer">Where the part lies, which is drawn at 103,104.</param>
	[Theory]
	[InlineData(ChipObject.Layers.Normal, "100,100 103,104")]
	[InlineData(ChipObject.Layers.Front, "100,100 103,104")]
	[InlineData(ChipObject.Layers.Back, "103,104 100,100")]
	public void PartsLieBehindOrInFront(ChipObject.Layers layer, string expected)
	{
		// Changes the structure itself; as xUnit makes a new object with its own field for each
		// case, the others do not see it.
		ChipObject part = field_.Models[0].Structure.GetFrameSet(0).Objects[0];
		(part.Frame, part.Layer) = (1, layer);
		Assert.Equal(expected, Draw());
		part.Show = false;
		Assert.Equal("100,100", Draw());

		string Draw() => Paint(g => field_.Models[0].Draw(g, 100, 100, 0, 0, field_, 0, null, true));
	}

	private static string Paint(Action<Graphics> paint)
	{
		HeadlessDrawing drawing = ((HeadlessMachine)Machine.Current).Drawing;
		// The machine is shared, so the draws of earlier calls are dropped first.
		drawing.Forget();
		Graphics g = new();
		paint(g);
		g.EndGLRender(true);
		// A rectangle is drawn as two triangles, hence six corners each.
		return string.Join(' ', drawing.Draws.SelectMany(draw => draw.Corners.Chunk(6)).Select(quad =>
			$"{quad.Min(corner => corner.Position.X)},{quad.Min(corner => corner.Position.Y)}"));
	}
}
