using System;
using System.Collections.Generic;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.math;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>
/// Lights the cells of a map: first all of an area in one colour, then single cells, then by lamps. The cells get their colours when
/// the update ends. Lamps light the corners of the cells.
/// </summary>
public partial class LightMap(ZvMap map)
{
	/// <summary>How much slower than evenly light falls off at first.</summary>
	private const int EDGING = 40;

	private readonly List<(PointF, PointF)> borderLines_ = [];
	private bool beginUpdate_;
	private Rect updateArea_;

	/// <summary>The colours of the cells, by row and column.</summary>
	private ColorElement[][] surfaceBuffer_ = [];

	/// <summary>The lamps' light at the top corners of the cells, by row and column.</summary>
	private ColorElement[][] pointBuffer_ = [];
	private Color defaultColor_;

	public ColorElement[][] UpdatingSurfaceColor => CheckUpdate(surfaceBuffer_);

	public ColorElement[][] UpdatingPointColor => CheckUpdate(pointBuffer_);

	public void BeginUpdate(int defaultSurfaceColor) =>
		BeginUpdate(new Rect(0, 0, map.Width, map.Height), defaultSurfaceColor);

	/// <summary>Begins to light an area anew.</summary>
	public void BeginUpdate(Rect area, int defaultSurfaceColor)
	{
		if (surfaceBuffer_.Length != map.Height || surfaceBuffer_[0].Length != map.Width)
			(surfaceBuffer_, pointBuffer_) = (MakeBuffer(), MakeBuffer());
		defaultColor_ = defaultSurfaceColor;
		Rect around = GetAround(area);
		for (int yi = around.Top; yi < around.Bottom; yi++)
		{
			for (int xi = around.Left; xi < around.Right; xi++)
			{
				surfaceBuffer_[yi][xi].Set(defaultColor_.R, defaultColor_.G, defaultColor_.B);
				pointBuffer_[yi][xi].Set(0, 0, 0);
			}
		}
		borderLines_.Clear();
		updateArea_ = area;
		beginUpdate_ = true;
	}

	/// <summary>Gives a cell a colour of its own.</summary>
	public void SetSurfaceColor(int xi, int yi, int r, int g, int b) => UpdatingSurfaceColor[yi][xi].Set(r, g, b);

	/// <inheritdoc cref="SetSurfaceColor(int, int, int, int, int)"/>
	public void SetSurfaceColor(int xi, int yi, int color)
	{
		Color c = color;
		SetSurfaceColor(xi, yi, c.R, c.G, c.B);
	}

	/// <summary>Lights the four corners of a cell.</summary>
	public void SetPointColor(int xi, int yi, int r, int g, int b)
	{
		for (int y = yi; y <= yi + 1; y++)
			for (int x = xi; x <= xi + 1; x++)
				if (map.CheckDataRange(x, y))
					UpdatingPointColor[y][x].Set(r, g, b);
	}

	/// <inheritdoc cref="SetPointColor(int, int, int, int, int)"/>
	public void SetPointColor(int xi, int yi, int color)
	{
		Color c = color;
		SetPointColor(xi, yi, c.R, c.G, c.B);
	}

	public void AddPointLight(Point pos, int color, int radius)
	{
		Color c = color;
		AddPointLight(pos, c.R, c.G, c.B, radius);
	}

	/// <summary>Adds a lamp.</summary>
	/// <param name="radius">How far it reaches, in dots of the screen.</param>
	public void AddPointLight(Point pos, int r, int g, int b, int radius)
	{
		Point step = map.ViewMode.XStep;
		int reach = radius + 3 * map.ViewMode.YStep.Y;
		Location top = map.GetCellLocation(pos.X, pos.Y - reach);
		Location bottom = map.GetCellLocation(pos.X, pos.Y + reach);
		Rect around = GetAround(updateArea_);
		int right = Math.Min(bottom.Xi, around.Right - 1);
		int end = Math.Min(bottom.Yi, around.Bottom - 1);
		for (int yi = Math.Max(top.Yi, around.Top); yi <= end; yi++)
		{
			for (int xi = Math.Max(top.Xi, around.Left); xi <= right; xi++)
			{
				Point corner = map.GetCellPosition(xi, yi) + new Point(step.X, 0, 0);
				int distance2 = (corner - pos).Dot(corner - pos);
				if (distance2 >= radius * radius || IsBlocked(corner, pos))
					continue;
				int inner = step.X / 2;
				int percent = (int)Graph.Easing<float>(100, 0, radius - inner, FastMath.Sqrt(distance2) - inner, EDGING);
				UpdatingPointColor[yi][xi].Add(percent * r / 100, percent * g / 100, percent * b / 100);
			}
		}
	}

	/// <summary>Ends the update: the cells of the area get their colours.</summary>
	public void EndUpdate()
	{
		if (!beginUpdate_)
			return;
		foreach (ZvMapChip chip in map.GetCells(updateArea_))
		{
			ColorElement surface = surfaceBuffer_[chip.Yi][chip.Xi];
			AddCorners(surface, chip.Xi, chip.Yi);
			chip.SurfaceColor = surface.GetArgbColor();
			ColorElement point = pointBuffer_[chip.Yi][chip.Xi];
			chip.PointColor = new Color(defaultColor_.R + point.r, defaultColor_.G + point.g, defaultColor_.B + point.b);
		}
		beginUpdate_ = false;
	}

	private ColorElement[][] MakeBuffer()
	{
		ColorElement[][] buffer = new ColorElement[map.Height][];
		for (int yi = 0; yi < buffer.Length; yi++)
		{
			buffer[yi] = new ColorElement[map.Width];
			for (int xi = 0; xi < buffer[yi].Length; xi++)
				buffer[yi][xi] = new ColorElement();
		}
		return buffer;
	}

	/// <summary>An area with the cells beside it, as far as the map goes.</summary>
	private Rect GetAround(Rect area)
	{
		int left = Math.Max(area.Left - 1, 0);
		int top = Math.Max(area.Top - 1, 0);
		return new Rect(left, top, Math.Min(area.Right + 1, map.Width) - left, Math.Min(area.Bottom + 1, map.Height) - top);
	}

	/// <summary>Adds the mean of the light at a cell's corners to a colour.</summary>
	private void AddCorners(ColorElement surface, int xi, int yi)
	{
		(int r, int g, int b, int count) = (0, 0, 0, 0);
		for (int y = yi; y <= yi + 1; y++)
		{
			for (int x = xi; x <= xi + 1; x++)
			{
				if (!map.CheckDataRange(x, y))
					continue;
				ColorElement point = pointBuffer_[y][x];
				(r, g, b, count) = (r + point.r, g + point.g, b + point.b, count + 1);
			}
		}
		surface.Add(r / count, g / count, b / count);
	}

	private bool IsBlocked(PointF corner, PointF lamp)
	{
		foreach ((PointF from, PointF to) in borderLines_)
			if (ZorvaMath.CheckHitLine(corner, lamp, from, to))
				return true;
		return false;
	}

	private ColorElement[][] CheckUpdate(ColorElement[][] buffer) =>
		beginUpdate_ ? buffer : throw new InvalidOperationException("BeginUpdate を呼び出してください");
}
