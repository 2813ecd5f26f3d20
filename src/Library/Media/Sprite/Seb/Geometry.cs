using System;
using zorva.vessa.type;

namespace zorva.vessa.ui;

// Where a sprite lies about its origin. A frame, or a layer of it, that shows nothing has an empty rectangle.
public partial class Seb
{
	/// <summary>Less alpha is a shadow or a glow.</summary>
	private const int SOLID = 128;

	private readonly short[] getBoundingRectFrame_ = new short[4];
	private readonly int[] getBoundingRect_ = new int[4];

	/// <summary>What is drawn in a frame.</summary>
	public Rect GetBRect(int frame) => GetRect(Data.BoundingRects, frame);

	/// <summary>What is drawn in all frames together.</summary>
	public Rect GetBRect() => Flip(Data.BoundingRect, false);

	public Rect GetBRect(int frame, int layer) => GetSpriteLocal(frame, layer) is { } sprite
		? new Rect(sprite[SP_TRANS_X], sprite[SP_TRANS_Y], sprite[SP_W], sprite[SP_H])
		: Rect.Null;

	/// <summary>X, y, width and height of what is drawn in a frame. It is the same array every time.</summary>
	public short[] GetBoundingRect(int frame)
	{
		Rect rect = GetBRect(frame);
		getBoundingRectFrame_[0] = (short)rect.X;
		getBoundingRectFrame_[1] = (short)rect.Y;
		getBoundingRectFrame_[2] = (short)rect.Width;
		getBoundingRectFrame_[3] = (short)rect.Height;
		return getBoundingRectFrame_;
	}

	/// <summary>X, y, width and height of what is drawn in all frames together.</summary>
	public int[] GetBoundingRect()
	{
		Rect rect = GetBRect();
		getBoundingRect_[0] = rect.X;
		getBoundingRect_[1] = rect.Y;
		getBoundingRect_[2] = rect.Width;
		getBoundingRect_[3] = rect.Height;
		return getBoundingRect_;
	}

	/// <summary>The rectangle of a frame for layouts and touches.</summary>
	public Rect GetPixelRect(int frame) => GetRect(Data.PixelRects ?? Data.BoundingRects, frame);

	/// <summary>The rectangle of all frames together, for layouts and touches.</summary>
	public Rect GetPixelRect() => Flip(Data.PixelRect, false);

	/// <summary>Where the origin comes when a frame is anchored at a point. It is the same array every time.</summary>
	/// <param name="anchor">Of <see cref="Graphics"/>'s <c>ANCHOR_*</c>. In a direction without one, the origin is the anchor.</param>
	public float[] GetAnchorPosition(float x, float y, int frame, int anchor)
	{
		const int HORIZONTAL = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT;
		const int VERTICAL = Graphics.ANCHOR_TOP | Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM;
		Rect rect = GetBRect(frame);
		if ((anchor & HORIZONTAL) != 0)
			x -= rect.X;
		if ((anchor & VERTICAL) != 0)
			y -= rect.Y;
		return Graphics.GetAnchorPositionF(x, y, rect.Width, rect.Height, anchor);
	}

	/// <inheritdoc cref="GetAnchorPosition"/>
	public float[] GetAnchorPositionF(float x, float y, int frame, int anchor) => GetAnchorPosition(x, y, frame, anchor);

	/// <summary>Is nothing seen in a frame?</summary>
	public bool CheckEmpty(int frame)
	{
		foreach (int[] sprite in GetSprites(frame % FLIP))
		{
			if (IsSeen(sprite) && (sprite[SP_W] != 0 || sprite[SP_H] != 0))
				return false;
		}
		return true;
	}

	/// <summary>A colour of the picture that a layer shows, counted from the part's corner; 0 without a picture.</summary>
	public int GetPixel(int frame, int layer, int x, int y)
	{
		int[] sprite = GetSprite(frame, layer);
		Image image = sprite == null ? null : FindImage(img, Resource?.CustomImages, sprite[SP_TEX_ID]);
		image?.Use();
		return image?.GetStandardPixel(x + sprite[SP_U], y + sprite[SP_V]) ?? 0;
	}

	/// <summary>Does a layer show something solid at a point, counted from the sprite's origin?</summary>
	public bool IsSolid(int frame, int layer, float x, float y)
	{
		if (GetSpriteLocal(frame, layer) is not { } sprite || sprite[SP_TEX_ID] < 0)
			return false;
		(int u, int v) = ((int)MathF.Floor(x) - sprite[SP_TRANS_X], (int)MathF.Floor(y) - sprite[SP_TRANS_Y]);
		if ((uint)u >= (uint)sprite[SP_W] || (uint)v >= (uint)sprite[SP_H])
			return false;
		u = sprite[SP_REVERS_U] == 0 ? u : sprite[SP_W] - 1 - u;
		v = sprite[SP_REVERS_V] == 0 ? v : sprite[SP_H] - 1 - v;
		Image image = FindImage(img, Resource?.CustomImages, sprite[SP_TEX_ID]);
		image?.Use();
		return image?.GetStandardPixel(u + sprite[SP_U], v + sprite[SP_V]) >>> 24 >= SOLID;
	}

	/// <summary>Does a record show a picture or a shape?</summary>
	private static bool IsSeen(int[] sprite) => sprite != null && sprite[SP_TEX_ID] is >= 0 or TEXID_FRECT or TEXID_RECT or TEXID_LINE;

	private Rect GetRect(Rect[] rects, int frame)
	{
		int at = frame % FLIP;
		return at >= 0 && at < rects.Length ? Flip(rects[at], IsFlipFrame(frame)) : Rect.Null;
	}

	private Rect Flip(Rect rect, bool flipFrame)
	{
		if (flipFrame != flipHorizontal_)
			rect.X = SebData.Flip(rect.X, rect.Width);
		if (flipVertical_)
			rect.Y = SebData.Flip(rect.Y, rect.Height);
		return rect;
	}
}
