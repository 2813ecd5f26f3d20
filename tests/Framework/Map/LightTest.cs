/*
 * Checks the LightMap of a field of 6 x 6 cells: how lamps fade, add up and are stopped by walls.
 * Each test opens an update with the colour of the night, adds lamps, closes it and then reads the
 * colours from the cells. PointColor is the light at the top corner of a cell, SurfaceColor that
 * of its whole surface.
 */
using System;
using Xunit;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Framework.Tests.Map;

public class LightTest
{
	private const int NIGHT = 0x102030;

	private readonly Field field_ = new(6, 6, new Model { Shapes = [new Shape()] }, new Model { Shapes = [MakeWall()] });

	/// <param name="distance">From the lamp to the top corner of a cell.</param>
	/// <param name="expected">How much of its light falls there, in percent.</param>
	[Theory]
	[InlineData(10, 100)]
	[InlineData(41, 65)]
	[InlineData(66, 37)]
	[InlineData(91, 15)]
	[InlineData(116, 0)]
	public void LightFallsOff(int distance, int expected)
	{
		field_.Light.BeginUpdate(NIGHT);
		field_.Light.AddPointLight(GetCorner(3, 3) + new Point(distance, 0, 0), 100, 0, 200, 116);
		field_.Light.EndUpdate();
		// The lamp has red 100 and blue 200, so red grows by the percentage and blue by twice as
		// much: at 41 they are 16 + 65 and 48 + 130. At 116, the reach of the lamp, nothing is
		// left.
		Assert.Equal(new Color(0x10 + expected, 0x20, 0x30 + 2 * expected), GetPointColor(3, 3));
	}

	[Fact]
	public void LampsAddToTheLightOfTheDay()
	{
		LightMap light = field_.Light;
		light.BeginUpdate(NIGHT);
		light.SetSurfaceColor(1, 1, 0x400000);
		light.AddPointLight(GetCorner(3, 3), 0x640000, 30);
		light.AddPointLight(GetCorner(3, 3), 0xC80000, 30);
		light.EndUpdate();
		// Closing twice must leave the colours as they are.
		light.EndUpdate();
		Assert.Equal((Opaque(NIGHT), Opaque(NIGHT)), (field_[5, 5].SurfaceColor, GetPointColor(5, 5)));
		Assert.Equal(Opaque(0x400000), field_[1, 1].SurfaceColor);
		// Red is 16 + 100 + 200 and stops at 255. The surfaces below get 16 + 300 / 4 = 91, or
		// 0x5B, so the mean is taken from the full sum; from the capped one it would be 0x4B.
		Assert.Equal(Opaque(0xFF2030), GetPointColor(3, 3));
		// A quarter of the light at its four corners.
		Assert.Equal(Opaque(0x5B2030), field_[3, 3].SurfaceColor);
		Assert.Equal(Opaque(0x5B2030), field_[2, 2].SurfaceColor);

		// Only the cells of the area change.
		light.BeginUpdate(new Rect(3, 3, 1, 1), 0);
		light.EndUpdate();
		Assert.Equal((Opaque(0), Opaque(0x5B2030)), (field_[3, 3].SurfaceColor, field_[2, 2].SurfaceColor));
		Assert.Equal("BeginUpdate を呼び出してください", Assert.Throws<InvalidOperationException>(() => light.SetSurfaceColor(1, 1, 0)).Message);
	}

	[Fact]
	public void WallsStopLight()
	{
		field_.Cover(0);
		for (int xi = 1; xi < 5; xi++)
			field_[xi, 3].PushLayer(1, 0);
		// Follows the laying of the walls, since the borders come from what lies on the cells.
		field_.ResetMapchipBorder();
		// Without border lines the lamp in row 4 reaches row 2; with [1] the walls of row 3 keep
		// it off, while its own side stays lit. The lines are added before the lamp.
		foreach (int[] walls in new int[][] { [], [1] })
		{
			field_.Light.BeginUpdate(NIGHT);
			field_.Light.AddBorderLines(walls);
			field_.Light.AddPointLight(field_.GetCellCenter(2, 4), 0xFF0000, 200);
			field_.Light.EndUpdate();
			Assert.Equal(walls.Length == 0, GetPointColor(2, 2).R > 0x10);
			Assert.True(GetPointColor(2, 4).R > 0x10);
		}
	}

	/// <summary>A wall along the edge towards the row above.</summary>
	private static Shape MakeWall()
	{
		Shape shape = new();
		shape.Borders[0][0][1] = true;
		return shape;
	}

	private Color GetPointColor(int xi, int yi) => field_[xi, yi].PointColor;

	private static Color Opaque(int color) => Graphics.BLACK | color;

	/// <summary>
	/// "with" binds tighter than "+", so only the step loses its Y, not the position.
	/// </summary>
	private Point GetCorner(int xi, int yi) => field_.GetCellPosition(xi, yi) + field_.ViewMode.XStep with { Y = 0 };
}
