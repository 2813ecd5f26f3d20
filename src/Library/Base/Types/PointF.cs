/*
 * Holds a position as two ground coordinates and a height, with a flag that tells an empty
 * position from one at the origin. Length, the products and the normalizing work on the ground
 * alone, while the arithmetic operators work on all three numbers. The flag is fixed at
 * construction, so Set and Deserialize change the numbers but leave it as it was. Serialize and
 * Deserialize must keep the same order of fields.
 */
using System;
using java.io;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A <see cref="Point"/> in floats.</summary>
public struct PointF(float x, float y, float h, bool empty = false) : IValue<PointF>
{
	/// <summary>
	/// Differs from default(PointF), which has the same zeros but counts as present. Being
	/// readonly, a call of Set on it changes only a copy.
	/// </summary>
	public static readonly PointF Null = new(0, 0, 0, true);

	public float X = x;
	public float Y = y;
	public float H = h;

	/// <summary>From a vector, whose height is its y; empty without one.</summary>
	public PointF(Vector3D vec)
		: this(vec?.GetX() ?? 0, vec?.GetZ() ?? 0, vec?.GetY() ?? 0, vec == null)
	{
	}

	public bool IsEmpty { get; } = empty;

	/// <summary>The distance from the origin on the ground.</summary>
	public readonly float Length => FastMath.Sqrt(Length2);

	/// <summary>
	/// Spares the square root, so it suits comparing distances; the height is left out.
	/// </summary>
	public readonly float Length2 => Dot(this);

	/// <summary>Cuts the fractions off. The result is present even for an empty position.</summary>
	public static explicit operator Point(PointF a) => new((int)a.X, (int)a.Y, (int)a.H);

	/// <summary>
	/// The binary operators don't pass the flag on, so their result is present even when an operand
	/// is empty.
	/// </summary>
	public static PointF operator +(PointF a, PointF b) => new(a.X + b.X, a.Y + b.Y, a.H + b.H);

	public static PointF operator -(PointF a, PointF b) => new(a.X - b.X, a.Y - b.Y, a.H - b.H);

	public static PointF operator *(PointF a, PointF b) => new(a.X * b.X, a.Y * b.Y, a.H * b.H);

	/// <summary>
	/// A zero divisor throws nothing: it gives infinity, or NaN for 0 / 0.
	/// </summary>
	public static PointF operator /(PointF a, PointF b) => new(a.X / b.X, a.Y / b.Y, a.H / b.H);

	public static PointF operator +(PointF a, float n) => new(a.X + n, a.Y + n, a.H + n);

	public static PointF operator -(PointF a, float n) => new(a.X - n, a.Y - n, a.H - n);

	public static PointF operator *(PointF a, float n) => new(a.X * n, a.Y * n, a.H * n);

	public static PointF operator /(PointF a, float n) => new(a.X / n, a.Y / n, a.H / n);

	/// <summary>
	/// Unlike the addition of 1, this keeps an empty position empty.
	/// </summary>
	public static PointF operator ++(PointF a) => new(a.X + 1, a.Y + 1, a.H + 1, a.IsEmpty);

	public static PointF operator --(PointF a) => new(a.X - 1, a.Y - 1, a.H - 1, a.IsEmpty);

	public static PointF operator +(PointF a) => new(a.X, a.Y, a.H);

	public static PointF operator -(PointF a) => new(-a.X, -a.Y, -a.H);

	public void Set(float x, float y, float h) => (X, Y, H) = (x, y, h);

	/// <summary>
	/// Positive when the turn from this to v leads from +X towards +Y: (1, 0) with (0, 1) gives 1.
	/// </summary>
	public readonly float Cross(PointF v) => X * v.Y - Y * v.X;

	public readonly float Dot(PointF v) => X * v.X + Y * v.Y;

	/// <summary>Its direction on the ground, at length 1; the height stays.</summary>
	public readonly PointF Normalize() => Length is > 0 and var length ? new(X / length, Y / length, H) : this;

	/// <summary>
	/// Compares the numbers of empty positions too, which the shared == operator skips.
	/// </summary>
	public readonly bool Equals(PointF b) => (X, Y, H, IsEmpty) == (b.X, b.Y, b.H, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is PointF b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(X, Y, H, IsEmpty);

	public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X:G7} Y:{Y:G7} H:{H:G7} )";

	public readonly void Serialize(OutputStream os)
	{
		// Comes before the first write, so an empty position leaves no partial data in the stream.
		this.ThrowIfEmpty();
		StreamUtil.WriteFloat(os, X);
		StreamUtil.WriteFloat(os, Y);
		StreamUtil.WriteFloat(os, H);
	}

	/// <summary>
	/// Arguments are evaluated from left to right, so the floats arrive as X, Y, H, just as they
	/// were written.
	/// </summary>
	public void Deserialize(InputStream stream) =>
		Set(StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream));
}
