using System;
using System.Numerics;
using Host;
using zorva.common.cfg;
using zorva.vessa.type;

namespace zorva.vessa.ui;

public partial class Graphics
{
	/// <summary>The source is drawn a little smaller, so that the pixels beside it never show.</summary>
	private const float INSET = 0.005f;

	/// <summary>The triangles of a shape with up to eight corners.</summary>
	private static readonly int[] FAN = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6, 0, 6, 7];

	/// <summary>Draws a part of an image, given in the pixels that the image was made for, as one quad.</summary>
	private void _drawBitmap(
		Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
	{
		// Parts of packed images come in pixels already.
		if (image.Optimize is not { IsGrid: true })
		{
			Scale(ref sx, ref swidth, image.GetWidth(), image.standardWidth_);
			Scale(ref sy, ref sheight, image.GetHeight(), image.standardHeight_);
		}
		int alphaType = image.GetAlphaType(new RectF(sx, sy, swidth, sheight));
		Image owner = image;
		if (image.atlasRegion_ is { } region && region.IsValid())
		{
			owner = region.Atlas.GetImage();
			(sx, sy) = (sx + region.X, sy + region.Y);
		}
		if (owner.GetImage() == null)
			return;
		int queue = renderQueue_;
		renderQueue_ += image.renderQueue_;
		RectF target = new(dx, dy, width, height);
		RectF source = new(sx, sy, swidth, sheight);
		BeginRenderMatrix(ref dx, ref dy);
		Clamp(ref sx, ref swidth, owner.GetWidth());
		Clamp(ref sy, ref sheight, owner.GetHeight());
		if (swidth > 0 && sheight > 0)
			DrawQuad(owner, alphaType, dx, dy, width, height, new RectF(sx, sy, swidth, sheight));
		EndRenderMatrix();
		if (isGUI_ && image.Tasks != null)
			ReplayTasks(image.Tasks, source, target);
		renderQueue_ = queue;
		Count(image, (int)(swidth * sheight));
	}

	/// <summary>Takes a part of an image from the size that it was made for to its pixels.</summary>
	private static void Scale(ref float start, ref float size, int pixels, int standard)
	{
		if (standard < 1)
			return;
		start = start * pixels / standard;
		size = size * pixels / standard;
	}

	/// <summary>Keeps a part of an image within the image.</summary>
	private static void Clamp(ref float start, ref float size, int limit)
	{
		if (start < 0)
			(start, size) = (0, size + start);
		size = Math.Min(size, limit - start);
	}

	private static void Count(Image image, int area)
	{
		if (Config.COUNT_ENABLE)
		{
			Config.drawImageCount_++;
			Config.drawImageArea_ += area;
			if (image.checkCount_ != Config.checkCount_)
				Config.drawSourceImageArea_ += image.GetWidth() * image.GetHeight();
		}
		image.checkCount_ = Config.checkCount_;
	}

	private void DrawQuad(Image image, int alphaType, float x, float y, float width, float height, in RectF source)
	{
		float expand = imageExpand_ / 2;
		Vector2 texel = Vector2.One / new Vector2(image.GetWidth(), image.GetHeight());
		Vector2 from = new Vector2(source.X + INSET, source.Y + INSET) * texel;
		Vector2 to = new Vector2(source.Right - 2 * INSET, source.Bottom - 2 * INSET) * texel;
		float left = x - expand;
		float top = y - expand;
		float right = x + width + expand;
		float bottom = y + height + expand;
		Span<Vertex> corners =
		[
			Corner(left, top, from.X, from.Y), Corner(right, top, to.X, from.Y), Corner(right, bottom, to.X, to.Y),
			Corner(left, bottom, from.X, to.Y), default, default, default, default,
		];
		int count = cutsCorners_ ? CutCorners(corners) : 4;
		if (count > 2)
			DrawTriangles(image, alphaType, corners[..count], FAN.AsSpan(0, 3 * (count - 2)));
	}

	private Vertex Corner(float x, float y, float u, float v) =>
		new(new Vector3(GetTransPoint(x, y), 0), new Vector2(u, v), WHITE);
}
