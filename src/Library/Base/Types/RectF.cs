/*
 * Describes a rectangle in floats by corner and extent, with a flag for an empty one. Right and
 * Bottom follow from the stored fields, so they move along with the corner. Rect converts to it
 * implicitly, and the way back is explicit because it loses fractions; both conversions keep the
 * flag, but scaling yields a present result. Set and Deserialize change the numbers only.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A <see cref="Rect"/> in floats.</summary>
public struct RectF(float x, float y, float width, float height, bool empty = false) : IValue<RectF>
{
	/// <summary>
	/// Emptiness lies in the flag, so default(RectF), with the same zeros, is present.
	/// </summary>
	public static readonly RectF Null = new(0, 0, 0, 0, true);

	public float X = x;
	public float Y = y;
	public float Width = width;
	public float Height = height;

	public bool IsEmpty { get; } = empty;

	/// <summary>Setting it moves the rectangle.</summary>
	public float Left
	{
		readonly get => X;
		set => X = value;
	}

	/// <summary>Setting it moves the rectangle.</summary>
	public float Top
	{
		readonly get => Y;
		set => Y = value;
	}

	/// <summary>The first column outside. Setting it changes the width.</summary>
	public float Right
	{
		readonly get => X + Width;
		// Measured from the current X, so a later change of Left shifts this edge again. A value
		// left of X makes the width negative.
		set => Width = value - X;
	}

	/// <summary>The first row outside. Setting it changes the height.</summary>
	public float Bottom
	{
		readonly get => Y + Height;
		set => Height = value - Y;
	}

	/// <summary>
	/// Keeps halves, unlike the whole-number version: X 0 and width 5 give 2.5. The height is 0,
	/// and the point is present even for an empty rectangle.
	/// </summary>
	public readonly PointF Center => new(X + Width * 0.5f, Y + Height * 0.5f, 0);

	/// <summary>Cuts the fractions off.</summary>
	public static explicit operator Rect(RectF a) =>
		new((int)a.X, (int)a.Y, (int)a.Width, (int)a.Height, a.IsEmpty);

	public static RectF operator *(RectF a, float n) => new(a.X * n, a.Y * n, a.Width * n, a.Height * n);

	/// <summary>
	/// Dividing by zero gives infinity or NaN instead of throwing.
	/// </summary>
	public static RectF operator /(RectF a, float n) => new(a.X / n, a.Y / n, a.Width / n, a.Height / n);

	public void Set(float x, float y, float width, float height) => (X, Y, Width, Height) = (x, y, width, height);

	/// <summary>
	/// X 0.5 and width 2 take in 0.5 but not 2.5, so rectangles that share an edge don't both claim
	/// it. NaN fails each comparison.
	/// </summary>
	public readonly bool Contains(float x, float y) => !IsEmpty && X <= x && x < Right && Y <= y && y < Bottom;

	/// <summary>
	/// Includes the flag and the numbers behind it, so two empty rectangles with different numbers
	/// differ here, though not under the shared == operator.
	/// </summary>
	public readonly bool Equals(RectF b) =>
		(X, Y, Width, Height, IsEmpty) == (b.X, b.Y, b.Width, b.Height, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is RectF b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(X, Y, Width, Height, IsEmpty);

	public override readonly string ToString() =>
		IsEmpty ? "null" : $"( X:{X:G7} Y:{Y:G7} Width:{Width:G7} Height:{Height:G7} )";

	public readonly void Serialize(OutputStream os)
	{
		// An empty rectangle throws here, before the stream is touched.
		this.ThrowIfEmpty();
		StreamUtil.WriteFloat(os, X);
		StreamUtil.WriteFloat(os, Y);
		StreamUtil.WriteFloat(os, Width);
		StreamUtil.WriteFloat(os, Height);
	}

	public void Deserialize(InputStream stream)
	{
		// Corner first, then extent, as Serialize writes them.
		X = StreamUtil.ReadFloat(stream);
		Y = StreamUtil.ReadFloat(stream);
		Width = StreamUtil.ReadFloat(stream);
		Height = StreamUtil.ReadFloat(stream);
	}
}
