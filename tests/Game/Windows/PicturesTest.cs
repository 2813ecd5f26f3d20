/*
 * Checks that pictures of facilities and sites stay within the frames that windows give them.
 * Measure paints into the recording drawing and takes the bounds of all corners, and Fits compares
 * these with the frame's top and bottom. The tests gather the names of whatever doesn't fit and
 * expect none, so a failure lists the culprits.
 */
using System;
using System.Linq;
using data;
using form;
using Host;
using Host.Headless;
using ui;
using Xunit;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Game.Tests.Windows;

/// <summary>Whoever is to pay for something sees all of it: nothing of it ends at the frame, but for the lawn's nearest corner.</summary>
public sealed class PicturesTest
{
	private const int LAWN = 3;

	private readonly HeadlessDrawing drawing_ = RunningGame.Instance.Machine.Drawing;

	public PicturesTest() => AppData.GetInstance().NewGame(0, ["森", 1L]);

	[Theory]
	[InlineData(91, 61, false)]
	[InlineData(110, 56, true)]
	public void FacilitiesFitTheirFrames(int width, int height, bool build)
	{
		Rect place = new(100, 100, width, height);
		ChipModel[] offered = [.. ChipModel.data.Where(static model => model is { category_: >= ChipModel.CATEGORY_00, buildPrice_: > 0 })];
		Assert.NotEmpty(offered);
		Assert.Equal([], offered.Where(model => !Fits(place, g => SubForm.DrawChipModel(g, place, model, build: build)))
			.Select(static model => model.name_));
		// At the sides, its lawn may end.
		Assert.Equal([], offered.Where(model =>
		{
			// The scale is the painted width in the frame divided by the width at full size. If 60
			// of 120 are left, it is 0.5, and a model 160 wide takes 80, which fits into 91.
			float scale = (float)Measure(g => SubForm.DrawChipModel(g, place, model, build: build)).Width
				/ Measure(g => AppDraw.DrawModel(g, model, -1, 200, 200)).Width;
			return scale * AppDraw.GetModelWidth(model, -1) > place.Width;
		}).Select(static model => model.name_));
	}

	[Theory]
	[InlineData(216, 64, 100)]
	[InlineData(110, 56, 50)]
	public void SitesFitTheirFrames(int width, int height, int scale)
	{
		Rect place = new(100, 100, width, height);
		Assert.Equal([], KukakuData.data.Where(site => site != null && !Fits(place, g => SubForm.DrawKukaku(g, place, site, scale)))
			.Select(static site => site.name_));
	}

	private bool Fits(Rect place, Action<Graphics> paint)
	{
		Rect area = Measure(paint);
		// Only height counts here. A frame from 100 to 161 lets the picture reach down to 164.
		return area.Top >= place.Y && area.Bottom <= place.Bottom + LAWN;
	}

	/// <summary>The area that is painted.</summary>
	private Rect Measure(Action<Graphics> paint)
	{
		// Earlier draws would widen the area, so they go first. A paint that draws nothing makes
		// Min throw.
		drawing_.Forget();
		Graphics g = new();
		paint(g);
		g.EndGLRender(true);
		Vertex[] corners = [.. drawing_.Draws.SelectMany(static draw => draw.Corners)];
		(float left, float right) = (corners.Min(static corner => corner.Position.X), corners.Max(static corner => corner.Position.X));
		(float top, float bottom) = (corners.Min(static corner => corner.Position.Y), corners.Max(static corner => corner.Position.Y));
		return new Rect((int)MathF.Floor(left), (int)MathF.Floor(top), (int)MathF.Ceiling(right - left), (int)MathF.Ceiling(bottom - top));
	}
}
