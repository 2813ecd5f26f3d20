using System;
using System.Collections.Generic;
using System.Numerics;
using Host;
using zorva.vessa.type;

namespace zorva.vessa.ui;

// The image clip limits images, and nothing else. As long as no matrices are in force, an image's place and part are cut before it
// is drawn. Matrices may put it anywhere and turn it, so then its corners are cut where they have come to lie.
public partial class Graphics
{
	private readonly float[] GetImageClip_result = new float[4];
	private readonly Stack<(RectF Clip, Matrix3x2 Frame)> imageClipStack_ = new();

	/// <summary>In drawing coordinates; a direction with a number missing isn't clipped.</summary>
	private RectF imageClip_;

	/// <summary>The local frame in which the clip was set.</summary>
	private Matrix3x2 imageClipFrame_ = Matrix3x2.Identity;

	/// <summary>Are the corners of the image cut that is being drawn?</summary>
	private bool cutsCorners_;

	/// <summary>Limits images, and nothing else, to a rectangle in drawing coordinates.</summary>
	/// <param name="x">With this or the width not a number, only the height is limited; likewise with y.</param>
	public void SetImageClip(float x, float y, float w, float h)
	{
		imageClip_ = new RectF(x, y, w, h);
		imageClipFrame_ = GetLocalProduct(localCoordinates_.TryPeek(out LocalCoordinate frame) ? frame.Begin : 0);
	}

	public void PushImageClip() => imageClipStack_.Push((imageClip_, imageClipFrame_));

	public void PushImageClip(float x, float y, float w, float h)
	{
		PushImageClip();
		SetImageClip(x, y, w, h);
	}

	public void PopImageClip()
	{
		if (imageClipStack_.TryPop(out var clip))
			(imageClip_, imageClipFrame_) = clip;
	}

	public void ClearImageClip() => SetImageClip(float.NaN, float.NaN, float.NaN, float.NaN);

	/// <summary>X, y, width and height, or null without an x. It is the same array every time.</summary>
	public float[] GetImageClip()
	{
		if (float.IsNaN(imageClip_.X))
			return null;
		GetImageClip_result[0] = imageClip_.X;
		GetImageClip_result[1] = imageClip_.Y;
		GetImageClip_result[2] = imageClip_.Width;
		GetImageClip_result[3] = imageClip_.Height;
		return GetImageClip_result;
	}

	/// <summary>Cuts what is drawn, and with it the part of the image, in both directions.</summary>
	/// <returns>Is anything left?</returns>
	private bool Cut(
		ref float dx, ref float dy, ref float width, ref float height, ref int sx, ref int sy, ref float swidth, ref float sheight) =>
		Cut(ref dx, ref width, ref sx, ref swidth, imageClip_.X, imageClip_.Width, (flipmode_ & 1) != 0)
			&& Cut(ref dy, ref height, ref sy, ref sheight, imageClip_.Y, imageClip_.Height, (flipmode_ & 2) != 0);

	/// <param name="mirrored">Is the image's other end cut?</param>
	private static bool Cut(
		ref float start, ref float size, ref int source, ref float sourceSize, float clip, float clipSize, bool mirrored)
	{
		if (float.IsNaN(clip) || float.IsNaN(clipSize))
			return true;
		float left = Math.Max(start, clip);
		float right = Math.Min(start + size, clip + clipSize);
		float sourceLeft = (left - start) / size * sourceSize + source;
		float sourceRight = (right - start) / size * sourceSize + source;
		float cutSize = sourceRight - sourceLeft;
		source = mirrored ? (int)(2 * source + sourceSize - (cutSize + (int)sourceLeft)) : (int)sourceLeft;
		(start, size, sourceSize) = (left, right - left, cutSize);
		return size > 0 && sourceSize > 0;
	}

	/// <summary>Cuts the corners of an image, in pixels of the target.</summary>
	/// <param name="corners">The first four are the image's. It has room for another for each edge of the clip.</param>
	/// <returns>How many corners what is left has.</returns>
	private int CutCorners(Span<Vertex> corners)
	{
		// The image's own place stands in the transform, but not in that of the clip.
		Matrix3x2 world = renderMatrices_.TryPeek(out RenderMatrix before) ? before.World : worldMatrix_;
		if (!Matrix3x2.Invert(imageClipFrame_ * world, out Matrix3x2 toClip))
			return 0;
		// Neighbours must leave no gap.
		float margin = imageExpand_ / 2;
		Vector3 x = new(toClip.M11, toClip.M21, toClip.M31);
		Vector3 y = new(toClip.M12, toClip.M22, toClip.M32);
		int count = 4;
		if (!float.IsNaN(imageClip_.X + imageClip_.Width))
		{
			count = CutEdge(corners, count, x, margin - imageClip_.X);
			count = CutEdge(corners, count, -x, margin + imageClip_.Right);
		}
		if (!float.IsNaN(imageClip_.Y + imageClip_.Height))
		{
			count = CutEdge(corners, count, y, margin - imageClip_.Y);
			count = CutEdge(corners, count, -y, margin + imageClip_.Bottom);
		}
		return count;
	}

	/// <summary>Leaves what lies on the inner side of a line.</summary>
	/// <param name="way">By how much a point of the target is farther inside, for each pixel and at the corner.</param>
	/// <param name="start">What is added to that.</param>
	private static int CutEdge(Span<Vertex> corners, int count, Vector3 way, float start)
	{
		Span<Vertex> cut = stackalloc Vertex[corners.Length];
		int left = 0;
		for (int i = 0; i < count; i++)
		{
			Vertex from = corners[(i + count - 1) % count];
			Vertex to = corners[i];
			float before = Measure(from);
			float after = Measure(to);
			if (before < 0 != after < 0)
			{
				float part = before / (before - after);
				cut[left++] = new Vertex(Vector3.Lerp(from.Position, to.Position, part), Vector2.Lerp(from.Uv, to.Uv, part), to.Colour);
			}
			if (after >= 0)
				cut[left++] = to;
		}
		cut[..left].CopyTo(corners);
		return left;

		float Measure(in Vertex corner) => Vector3.Dot(way, new Vector3(corner.Position.X, corner.Position.Y, 1)) + start;
	}
}
