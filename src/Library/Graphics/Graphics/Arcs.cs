using System;
using System.Numerics;
using Host;
using zorva.vessa.m3d4.util3d;

namespace zorva.vessa.ui;

// Parts of the ellipse in a box. Angles are in degrees, from the right of the centre over its top; a negative arc goes the
// other way.
public partial class Graphics
{
	/// <summary>Indices of a strip of quads between two rows of corners that come in turns.</summary>
	private static int[] strip_ = [];

	/// <summary>Fills the ellipse's part between two lines from the centre.</summary>
	public void FillArc(float x, float y, float width, float height, float startAngle, float arcAngle)
	{
		const float STEP = 8;
		Vector2 radius = new Vector2(width, height) / 2;
		DrawBand(x, y, radius, Vector2.Zero, startAngle, arcAngle, STEP);
	}

	public void FillArc(float x, float y, float width, float height, float startAngle, float arcAngle, int color)
	{
		(int before, color_) = (color_, color);
		FillArc(x, y, width, height, startAngle, arcAngle);
		color_ = before;
	}

	/// <summary>Draws a band along the inside of the edge.</summary>
	/// <param name="lineWidth">0 is the thinnest that can be seen.</param>
	public void DrawArc(float x, float y, float width, float height, float startAngle, float arcAngle, float lineWidth)
	{
		Vector2 radius = new Vector2(width, height) / 2;
		// The larger the ellipse, the finer: 8 steps for each 50 pixels around the box.
		int steps = (int)(((width + height) * 2 / 50 + 1) * 8 + 8);
		DrawBand(
			x, y, radius, radius - new Vector2(lineWidth == 0 ? 1 : lineWidth), startAngle, arcAngle, 360f / Math.Max(steps, 8));
	}

	/// <summary>A band of a pixel's width whose box has its right and bottom edges within the size.</summary>
	public void DrawArc2(float x, float y, float width, float height, float startAngle, float arcAngle) =>
		DrawArc(x, y, width - 1, height - 1, startAngle, arcAngle, 1);

	/// <param name="r">Radius of the corners.</param>
	public void FillRoundRect(float x, float y, float width, float height, float r)
	{
		float d = r + r;
		bool local = CheckLocalMatrix();
		// Matrices act about the corner of the whole.
		BeginLocalCoordination(ref x, ref y);
		FillArc(x, y, d, d, 90, 90);
		FillArc(x + width - d, y, d, d, 0, 90);
		FillArc(x + width - d, y + height - d, d, d, 270, 90);
		FillArc(x, y + height - d, d, d, 180, 90);
		FillRect(x, y + r, r, height - d);
		FillRect(x + r, y, width - d, height);
		FillRect(x + width - r, y + r, r, height - d);
		if (local)
			EndLocalCoordination();
	}

	public void FillRoundRect(float x, float y, float width, float height, float r, int color)
	{
		(int before, color_) = (color_, color);
		FillRoundRect(x, y, width, height, r);
		color_ = before;
	}

	/// <summary>Draws what lies between two ellipses.</summary>
	/// <param name="radius">Of the outer ellipse, which touches the box at the point.</param>
	/// <param name="hole">Radius of the inner one.</param>
	/// <param name="step">Degrees from corner to corner, most of which lie on whole steps.</param>
	private void DrawBand(float x, float y, Vector2 radius, Vector2 hole, float startAngle, float arcAngle, float step)
	{
		float arc = Math.Clamp(arcAngle, -360, 360);
		float start = startAngle % 360;
		if (start < 0)
			start += 360;
		start += Math.Min(arc, 0);
		arc = Math.Abs(arc);
		if (arc == 0)
			return;
		BeginRenderMatrix(ref x, ref y);
		Vector2 center = new Vector2(x, y) + radius;
		Span<Vertex> corners = GetCorners(2 * ((int)(arc / step) + 3));
		int count = 0;
		Add(corners, start);
		float next = step * ((int)((start + step) / step) + 1);
		for (float angle = start; angle < start + arc; next += step)
		{
			angle = Math.Min(next, start + arc);
			Add(corners, angle);
		}
		DrawShape(corners[..count], GetStrip(count / 2 - 1));
		EndRenderMatrix();

		void Add(Span<Vertex> to, float angle)
		{
			Vector2 way = new(FastMath.Cos(angle), -FastMath.Sin(angle));
			to[count++] = Corner(center + hole * way);
			to[count++] = Corner(center + radius * way);
		}
	}

	private static ReadOnlySpan<int> GetStrip(int quads)
	{
		ReadOnlySpan<int> quad = [0, 1, 3, 0, 3, 2];
		if (strip_.Length < quads * quad.Length)
		{
			strip_ = new int[2 * quads * quad.Length];
			for (int i = 0; i < strip_.Length; i++)
				strip_[i] = i / quad.Length * 2 + quad[i % quad.Length];
		}
		return strip_.AsSpan(0, quads * quad.Length);
	}
}
