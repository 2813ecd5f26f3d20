/*
 * Describes a rectangle in whole numbers by corner and extent, with a flag for an empty one. Right
 * and Bottom are computed from these fields, so moving the corner carries them along. Scaling by
 * an int stays in whole numbers, while scaling by a float goes through RectF and returns one. Set
 * and Deserialize replace the numbers but leave the flag alone.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A rectangle by its top left corner and its extent. The right and bottom edges lie outside it.</summary>
public struct Rect(int x, int y, int width, int height, bool empty = false) : IValue<Rect>
{
	/// <summary>
	/// The flag makes it empty, not the zero extent: default(Rect) has equal numbers but is
	/// present.
	/// </summary>
	public static readonly Rect Null = new(0, 0, 0, 0, true);

	public int X = x;
	public int Y = y;
	public int Width = width;
	public int Height = height;

	public bool IsEmpty { get; } = empty;

	/// <summary>Setting it moves the rectangle.</summary>
	public int Left
	{
		readonly get => X;
		set => X = value;
	}

	/// <summary>Setting it moves the rectangle.</summary>
	public int Top
	{
		readonly get => Y;
		set => Y = value;
	}

	/// <summary>The first column outside. Setting it changes the width.</summary>
	public int Right
	{
		readonly get => X + Width;
		// Depends on the current X, so set Left first when changing both: with X 10, a Right of 30
		// gives width 20.
		set => Width = value - X;
	}

	/// <summary>The first row outside. Setting it changes the height.</summary>
	public int Bottom
	{
		readonly get => Y + Height;
		set => Height = value - Y;
	}

	/// <summary>
	/// Halves are cut towards zero: X 0 and width 5 give 2. An empty rectangle still yields a
	/// present point.
	/// </summary>
	public readonly Point Center => new(X + Width / 2, Y + Height / 2, 0);

	/// <summary>
	/// Keeps the flag, so an empty rectangle stays empty.
	/// </summary>
	public static implicit operator RectF(Rect a) => new(a.X, a.Y, a.Width, a.Height, a.IsEmpty);

	public static Rect operator *(Rect a, int n) => new(a.X * n, a.Y * n, a.Width * n, a.Height * n);

	/// <summary>
	/// Each number is cut towards zero on its own, so X 1 and width 3 halved give 0 and 1. A zero
	/// divisor throws.
	/// </summary>
	public static Rect operator /(Rect a, int n) => new(a.X / n, a.Y / n, a.Width / n, a.Height / n);

	/// <summary>
	/// The cast comes first to keep fractions: width 5 times 0.5 gives 2.5. The result is present.
	/// </summary>
	public static RectF operator *(Rect a, float n) => (RectF)a * n;

	public static RectF operator /(Rect a, float n) => (RectF)a / n;

	public void Set(int x, int y, int width, int height) => (X, Y, Width, Height) = (x, y, width, height);

	/// <summary>
	/// With a width or height of zero or less, no point passes.
	/// </summary>
	public readonly bool Contains(int x, int y) => !IsEmpty && X <= x && x < Right && Y <= y && y < Bottom;

	public readonly bool Equals(Rect b) =>
		(X, Y, Width, Height, IsEmpty) == (b.X, b.Y, b.Width, b.Height, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is Rect b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(X, Y, Width, Height, IsEmpty);

	public override readonly string ToString() =>
		IsEmpty ? "null" : $"( X:{X} Y:{Y} Width:{Width} Height:{Height} )";

	public readonly void Serialize(OutputStream os)
	{
		// Throws before anything is written if the rectangle is empty.
		this.ThrowIfEmpty();
		StreamUtil.WriteInt(os, X);
		StreamUtil.WriteInt(os, Y);
		StreamUtil.WriteInt(os, Width);
		StreamUtil.WriteInt(os, Height);
	}

	public void Deserialize(InputStream stream)
	{
		// The reads must follow the order of the writes in Serialize.
		X = StreamUtil.ReadInt(stream);
		Y = StreamUtil.ReadInt(stream);
		Width = StreamUtil.ReadInt(stream);
		Height = StreamUtil.ReadInt(stream);
	}
}
