using System;
using System.Numerics;
using Host;
using zorva.common.cfg;
using zorva.vessa.math;

namespace zorva.vessa.ui;

public partial class Graphics
{
	/// <summary>The corners of shapes that may have any number of them.</summary>
	private static Vertex[] corners_ = new Vertex[64];

	/// <summary>Draws triangles, each corner of which may have a depth, a colour and a point of an image.</summary>
	/// <param name="image">Null for plain colours.</param>
	/// <param name="verticies">X, y and depth of each corner.</param>
	/// <param name="texCoords">X and y of each corner in the image's pixels; null draws without the image.</param>
	/// <param name="colors">One for each corner. Null is white with an image, else the current colour.</param>
	/// <param name="indicies">Three corners for each triangle.</param>
	/// <param name="pivot">X and y of the point about which matrices act; null for the top left corner of all.</param>
	public void DrawPolygons(
		Image image, float[] verticies, float[] texCoords, int[] colors, int[] indicies, float[] pivot)
	{
		image = texCoords == null ? null : image;
		image?.CheckUse();
		Image owner = image;
		Vector2 corner = Vector2.Zero;
		if (image?.atlasRegion_ is { } region && region.IsValid())
		{
			owner = region.Atlas.GetImage();
			corner = new Vector2(region.X, region.Y);
		}
		if (image != null && owner.GetImage() == null)
			return;
		Span<Vertex> corners = GetCorners(verticies.Length / 3);
		Vector2 center = pivot == null ? GetTopLeft(verticies) : new Vector2(pivot[0], pivot[1]);
		int queue = renderQueue_;
		renderQueue_ += image?.renderQueue_ ?? 0;
		Vector2 moved = center;
		BeginRenderMatrix(ref moved.X, ref moved.Y);
		for (int i = 0; i < corners.Length; i++)
		{
			Vector2 point = new Vector2(verticies[3 * i], verticies[3 * i + 1]) + moved - center;
			Vector2 uv = image == null
				? default
				: (new Vector2(texCoords[2 * i], texCoords[2 * i + 1]) + corner) / new Vector2(owner.GetWidth(), owner.GetHeight());
			int color = colors?[i] ?? (image == null ? color_ : WHITE);
			corners[i] = new Vertex(new Vector3(GetTransPoint(point.X, point.Y), verticies[3 * i + 2]), uv, color);
		}
		DrawTriangles(owner, image?.GetAlphaType() ?? -1, corners, indicies);
		EndRenderMatrix();
		renderQueue_ = queue;
		if (image != null)
			Count(image, Config.COUNT_ENABLE ? GetArea(texCoords, indicies) : 0);
		else if (Config.COUNT_ENABLE)
			Config.drawShapeCount_++;
	}

	/// <summary>Room for so many corners, good until the next call.</summary>
	private static Span<Vertex> GetCorners(int count)
	{
		if (corners_.Length < count)
			corners_ = new Vertex[count + count / 2];
		return corners_.AsSpan(0, count);
	}

	private static Vector2 GetTopLeft(float[] verticies)
	{
		Vector2 corner = new(float.MaxValue);
		for (int i = 0; i < verticies.Length; i += 3)
			corner = Vector2.Min(corner, new Vector2(verticies[i], verticies[i + 1]));
		return corner + new Vector2(imageExpand_ / 2);
	}

	/// <summary>How many of an image's pixels lie in triangles.</summary>
	private static int GetArea(float[] texCoords, int[] indicies)
	{
		int area = 0;
		for (int i = 0; i < indicies.Length; i += 3)
		{
			(int a, int b, int c) = (2 * indicies[i], 2 * indicies[i + 1], 2 * indicies[i + 2]);
			area += (int)ZorvaMath.GetTriangleArea(
				texCoords[a], texCoords[a + 1], texCoords[b], texCoords[b + 1], texCoords[c], texCoords[c + 1]);
		}
		return area;
	}
}
