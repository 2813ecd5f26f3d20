using System;
using System.Numerics;
using zorva.vessa.m3d4.util3d;

namespace zorva.vessa.ui;

public partial class Graphics
{
	// The middle of the image, where the sector's first side meets the image's edge, up to four corners of the image, and where
	// the other side meets the edge.
	private static readonly float[] DrawImageArc_Verticies = new float[7 * 3];
	private static readonly float[] DrawImageArc_TexCoords = new float[7 * 2];
	private static readonly int[] DrawImageArc_Indicies = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6];
	private static readonly float[] DrawImageArc_Pivot = new float[2];

	/// <summary>Fills a rectangle with an image that begins anew wherever it ends.</summary>
	/// <param name="sx">With <paramref name="sy"/>, the point of the image that comes into the top left corner.</param>
	public void DrawImageRepeat(Image image, float x, float y, int sx, int sy, int width, int height)
	{
		if (!CheckImage(image))
			return;
		image.CheckUse();
		if (image.GetWidth() == 0 || image.GetHeight() == 0)
			return;
		bool local = CheckLocalMatrix();
		BeginLocalCoordination(ref x, ref y);
		for (int row = 0, h; row < height; row += h)
		{
			int v = Wrap(sy + row, image.GetHeight());
			h = Math.Min(image.GetHeight() - v, height - row);
			for (int column = 0, w; column < width; column += w)
			{
				int u = Wrap(sx + column, image.GetWidth());
				w = Math.Min(image.GetWidth() - u, width - column);
				DrawImage(image, x + column, y + row, u, v, w, h);
			}
		}
		if (local)
			EndLocalCoordination();

		static int Wrap(int position, int size) => (position % size + size) % size;
	}

	/// <inheritdoc cref="DrawImageArc(Image, float, float, int, int, int, int, float, float)"/>
	public void DrawImageArc(Image image, float x, float y, float startAngle, float arcAngle)
	{
		if (!CheckImage(image))
			return;
		image.CheckUse();
		DrawImageArc(image, x, y, 0, 0, image.GetWidth(), image.GetHeight(), startAngle, arcAngle);
	}

	/// <summary>Draws what lies between two lines from the middle of an image's part.</summary>
	/// <param name="startAngle">In degrees, from the right of the middle over its top.</param>
	/// <param name="arcAngle">A negative one goes the other way.</param>
	public void DrawImageArc(
		Image image, float x, float y, int sx, int sy, int width, int height, float startAngle, float arcAngle)
	{
		const float LEAST = 0.1f;
		if (!CheckImage(image))
			return;
		float arc = Math.Min(Math.Abs(arcAngle), 360);
		if (arc < LEAST || width <= 0 || height <= 0)
			return;
		float start = ((startAngle + Math.Min(arcAngle, 0)) % 360 + 360) % 360;
		Vector2 half = new Vector2(width, height) / 2;
		int count = 0;
		Add(Vector2.Zero);
		Add(GetEdge(start));
		// Two corners in each half turn.
		float corner = float.RadiansToDegrees(MathF.Atan2(height, width));
		for (int turn = 0, side = 1; turn < 4; turn++, side = -side)
		{
			AddCorner(turn * 180 + corner, new Vector2(side, -side));
			AddCorner(turn * 180 + 180 - corner, new Vector2(-side, -side));
		}
		while (count < DrawImageArc_Verticies.Length / 3)
			Add(GetEdge(start + arc));
		(DrawImageArc_Pivot[0], DrawImageArc_Pivot[1]) = (x, y);
		DrawPolygons(image, DrawImageArc_Verticies, DrawImageArc_TexCoords, null, DrawImageArc_Indicies, DrawImageArc_Pivot);

		void AddCorner(float angle, Vector2 side)
		{
			if (angle > start && angle < start + arc)
				Add(half * side);
		}

		// From the middle.
		void Add(Vector2 way)
		{
			Vector2 point = new Vector2(x, y) + half + way * (half + new Vector2(imageExpand_ / 2)) / half;
			(DrawImageArc_Verticies[3 * count], DrawImageArc_Verticies[3 * count + 1]) = (point.X, point.Y);
			Vector2 texel = new Vector2(sx, sy) + half + way;
			(DrawImageArc_TexCoords[2 * count], DrawImageArc_TexCoords[2 * count + 1]) = (texel.X, texel.Y);
			count++;
		}

		Vector2 GetEdge(float angle)
		{
			Vector2 way = new(FastMath.Cos(angle), -FastMath.Sin(angle));
			return way * Math.Min(half.X / Math.Abs(way.X), half.Y / Math.Abs(way.Y));
		}
	}
}
