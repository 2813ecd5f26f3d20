using System;
using System.Numerics;
using Host;
using zorva.common.cfg;

namespace zorva.vessa.ui;

// Shapes are drawn in the current colour; the forms that take one leave the current colour as it is.
public partial class Graphics
{
	private static readonly int[] TRIANGLE = [0, 1, 2];
	private static readonly int[] QUAD = [0, 1, 2, 0, 2, 3];

	/// <summary>The ring between an outer quad and an inner one.</summary>
	private static readonly int[] FRAME = [0, 1, 5, 0, 5, 4, 1, 2, 6, 1, 6, 5, 2, 3, 7, 2, 7, 6, 3, 0, 4, 3, 4, 7];

	public void FillRect(float x, float y, float width, float height)
	{
		BeginRenderMatrix(ref x, ref y);
		DrawShape([Corner(x, y), Corner(x + width, y), Corner(x + width, y + height), Corner(x, y + height)], QUAD);
		EndRenderMatrix();
	}

	public void FillRect(float x, float y, float width, float height, int color)
	{
		(int before, color_) = (color_, color);
		FillRect(x, y, width, height);
		color_ = before;
	}

	/// <summary>The right column and the bottom row are outside.</summary>
	public void FillRectPoint(float left, float top, float right, float bottom) =>
		FillRect(left, top, right - left, bottom - top);

	/// <inheritdoc cref="FillRectPoint(float, float, float, float)"/>
	public void FillRectPoint(float left, float top, float right, float bottom, int color) =>
		FillRect(left, top, right - left, bottom - top, color);

	/// <summary>Fills a rectangle in the canvas's background colour.</summary>
	public virtual void ClearRect(float x, float y, float width, float height) =>
		FillRect(x, y, width, height, Canvas.GetInstance().GetBackColor());

	/// <summary>An outline of a pixel's width that covers a column and a row more than the size.</summary>
	public void DrawRect(float x, float y, float width, float height)
	{
		BeginRenderMatrix(ref x, ref y);
		float right = x + width;
		float bottom = y + height;
		DrawShape(
			[
				Corner(x, y), Corner(right + 1, y), Corner(right + 1, bottom + 1), Corner(x, bottom + 1),
				Corner(x + 1, y + 1), Corner(right, y + 1), Corner(right, bottom), Corner(x + 1, bottom),
			],
			FRAME);
		EndRenderMatrix();
	}

	/// <inheritdoc cref="DrawRect(float, float, float, float)"/>
	public void DrawRect(float x, float y, float width, float height, int color)
	{
		(int before, color_) = (color_, color);
		DrawRect(x, y, width, height);
		color_ = before;
	}

	/// <summary>An outline of a pixel's width within the size.</summary>
	public void DrawRect2(float x, float y, float width, float height) => DrawRect(x, y, width - 1, height - 1);

	/// <inheritdoc cref="DrawRect2(float, float, float, float)"/>
	public void DrawRect2(float x, float y, float width, float height, int color) =>
		DrawRect(x, y, width - 1, height - 1, color);

	/// <summary>An outline of a pixel's width; the right column and the bottom row are outside.</summary>
	public void DrawRectPoint(float left, float top, float right, float bottom) =>
		DrawRect2(left, top, right - left, bottom - top);

	/// <inheritdoc cref="DrawRectPoint(float, float, float, float)"/>
	public void DrawRectPoint(float left, float top, float right, float bottom, int color) =>
		DrawRect2(left, top, right - left, bottom - top, color);

	/// <summary>
	/// A band without caps. A level or upright line of width 1 covers the pixels at both ends. Of an odd width, the greater
	/// part lies on the left as seen along the line.
	/// </summary>
	public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth)
	{
		Vector2 way = new(x2 - x1, y2 - y1);
		if (lineWidth == 1 && (way.X == 0 || way.Y == 0))
		{
			FillRect(x1, y1, way.X + 1, way.Y + 1);
			return;
		}
		BeginRenderMatrix(ref x1, ref y1);
		Vector2 start = new(x1, y1);
		Vector2 left = way == Vector2.Zero ? way : Vector2.Normalize(new Vector2(way.Y, -way.X));
		float right = (int)(lineWidth * 0.5f);
		Vector2 a = start - left * right;
		Vector2 b = start + left * (lineWidth - right);
		DrawShape([Corner(a), Corner(a + way), Corner(b + way), Corner(b)], QUAD);
		EndRenderMatrix();
	}

	public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth, int color)
	{
		(int before, color_) = (color_, color);
		DrawLine(x1, y1, x2, y2, lineWidth);
		color_ = before;
	}

	public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3)
	{
		Vector2 second = new(x2 - x1, y2 - y1);
		Vector2 third = new(x3 - x1, y3 - y1);
		BeginRenderMatrix(ref x1, ref y1);
		Vector2 first = new(x1, y1);
		DrawShape([Corner(first), Corner(first + second), Corner(first + third)], TRIANGLE);
		EndRenderMatrix();
	}

	public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3, int color)
	{
		(int before, color_) = (color_, color);
		FillTriangle(x1, y1, x2, y2, x3, y3);
		color_ = before;
	}

	/// <summary>Adds the present clip rectangle to the figure clip.</summary>
	private void FillClipRect()
	{
		Vector2 start = new(clipRegion_.X, clipRegion_.Y);
		Vector2 end = start + new Vector2(clipRegion_.Width, clipRegion_.Height);
		DrawTriangles(
			null, -1, [Pixel(start), Pixel(new Vector2(end.X, start.Y)), Pixel(end), Pixel(new Vector2(start.X, end.Y))], QUAD);
	}

	/// <summary>Draws a shape by its corners, and counts it.</summary>
	private void DrawShape(ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> indicies)
	{
		DrawTriangles(null, -1, corners, indicies);
		if (Config.COUNT_ENABLE)
			Config.drawShapeCount_++;
	}

	private Vertex Corner(float x, float y) => Corner(new Vector2(x, y));

	/// <summary>A corner in the current colour, by drawing coordinates.</summary>
	private Vertex Corner(Vector2 point) => new(new Vector3(Vector2.Transform(point, screenMatrix_), 0), default, color_);

	private static Vertex Pixel(Vector2 point) => new(new Vector3(point, 0), default, WHITE);
}
