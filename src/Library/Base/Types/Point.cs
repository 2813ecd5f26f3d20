/*
 * Holds a position in whole numbers, with arithmetic on each of the three parts. Length, Dot,
 * Cross and the direction from Normalize go by X and Y alone; Normalize passes H on unchanged. At
 * length 0 it returns the point itself as floats, flag included, which avoids a division by zero.
 * Binary operators and signs drop the empty flag, while ++, -- and the conversions keep it.
 */
using System;
using java.io;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A position: x and y on the ground plane, h the height above it.</summary>
public struct Point(int x, int y, int h, bool empty = false) : IValue<Point>
{
	public static readonly Point Null = new(0, 0, 0, true);

	public int X = x;
	public int Y = y;
	public int H = h;

	public bool IsEmpty { get; } = empty;

	/// <summary>The distance from the origin on the ground.</summary>
	public readonly float Length => FastMath.Sqrt(Length2);

	/// <summary>
	/// Dot adds the squares as ints before they become a float, so the sum has to fit an int: with
	/// Y 0, X may go up to 46340. (3, 4) gives 25 at any height.
	/// </summary>
	public readonly float Length2 => Dot(this);

	public static implicit operator PointF(Point a) => new(a.X, a.Y, a.H, a.IsEmpty);

	/// <summary>
	/// Copies the numbers without dividing by a cell size, so the caller has to do any scaling.
	/// </summary>
	public static implicit operator Location(Point a) => new(a.X, a.Y, a.H, a.IsEmpty);

	public static Point operator +(Point a, Point b) => new(a.X + b.X, a.Y + b.Y, a.H + b.H);

	public static Point operator -(Point a, Point b) => new(a.X - b.X, a.Y - b.Y, a.H - b.H);

	public static Point operator *(Point a, Point b) => new(a.X * b.X, a.Y * b.Y, a.H * b.H);

	/// <summary>
	/// Cuts each part towards zero, and throws if any part of b is 0, H included.
	/// </summary>
	public static Point operator /(Point a, Point b) => new(a.X / b.X, a.Y / b.Y, a.H / b.H);

	public static Point operator +(Point a, int n) => new(a.X + n, a.Y + n, a.H + n);

	public static Point operator -(Point a, int n) => new(a.X - n, a.Y - n, a.H - n);

	public static Point operator *(Point a, int n) => new(a.X * n, a.Y * n, a.H * n);

	public static Point operator /(Point a, int n) => new(a.X / n, a.Y / n, a.H / n);

	public static Point operator ++(Point a) => new(a.X + 1, a.Y + 1, a.H + 1, a.IsEmpty);

	public static Point operator --(Point a) => new(a.X - 1, a.Y - 1, a.H - 1, a.IsEmpty);

	public static Point operator +(Point a) => new(a.X, a.Y, a.H);

	public static Point operator -(Point a) => new(-a.X, -a.Y, -a.H);

	public void Set(int x, int y, int h) => (X, Y, H) = (x, y, h);

	/// <summary>
	/// The order counts: (1, 0) with (0, 1) gives 1, the other way round -1. Parallel directions
	/// give 0.
	/// </summary>
	public readonly int Cross(Point v) => X * v.Y - Y * v.X;

	public readonly int Dot(Point v) => X * v.X + Y * v.Y;

	/// <summary>Its direction on the ground, at length 1; the height stays.</summary>
	public readonly PointF Normalize() => Length is > 0 and var length ? new PointF(X / length, Y / length, H) : this;

	public readonly bool Equals(Point b) => (X, Y, H, IsEmpty) == (b.X, b.Y, b.H, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is Point b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(X, Y, H, IsEmpty);

	public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} )";

	public readonly void Serialize(OutputStream os)
	{
		this.ThrowIfEmpty();
		StreamUtil.WriteInt(os, X);
		StreamUtil.WriteInt(os, Y);
		StreamUtil.WriteInt(os, H);
	}

	/// <summary>
	/// The arguments are evaluated from left to right, which makes the reads match the order X, Y,
	/// H of Serialize.
	/// </summary>
	public void Deserialize(InputStream stream) =>
		Set(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
}
