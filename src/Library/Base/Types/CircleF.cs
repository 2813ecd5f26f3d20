/*
 * Keeps a circle with fractions, built like the whole-number one: coordinates live in the centre
 * point, and the empty flag belongs to the circle and is fixed at construction. Going to whole
 * numbers takes a cast, because it loses the fractions: a radius of 2.9 becomes 2, and an X of
 * -2.9 becomes -2. The flag survives that cast.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A <see cref="Circle"/> in floats.</summary>
public struct CircleF(PointF position, float radius) : IValue<CircleF>
{
	public static readonly CircleF Null = new(0, 0, 0, 0, true);

	public PointF Position = position;
	public float Radius = radius;

	/// <summary>
	/// The flag goes to the circle alone; the centre made here is a present point even when the
	/// circle is empty.
	/// </summary>
	public CircleF(float x, float y, float h, float radius, bool empty = false)
		: this(new PointF(x, y, h), radius) => IsEmpty = empty;

	/// <summary>Whether there is a circle; a centre of its own that is empty doesn't matter.</summary>
	public bool IsEmpty { get; }

	public float X
	{
		readonly get => Position.X;
		set => Position.X = value;
	}

	public float Y
	{
		readonly get => Position.Y;
		set => Position.Y = value;
	}

	public float H
	{
		readonly get => Position.H;
		set => Position.H = value;
	}

	/// <summary>Cuts the fractions off.</summary>
	public static explicit operator Circle(CircleF a) =>
		new((int)a.X, (int)a.Y, (int)a.H, (int)a.Radius, a.IsEmpty);

	public void Set(float x, float y, float h, float radius) => Set(new PointF(x, y, h), radius);

	public void Set(PointF position, float radius) => (Position, Radius) = (position, radius);

	/// <summary>
	/// Compares exactly, without a tolerance, and leaves out the centre's own flag.
	/// </summary>
	public readonly bool Equals(CircleF b) => (X, Y, H, Radius, IsEmpty) == (b.X, b.Y, b.H, b.Radius, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is CircleF b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(X, Y, H, Radius, IsEmpty);

	/// <summary>
	/// Seven significant digits, so 1234.5678 shows as 1234.568; the decimal sign follows the
	/// current culture.
	/// </summary>
	public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X:G7} Y:{Y:G7} H:{H:G7} Radius:{Radius:G7} )";

	public readonly void Serialize(OutputStream os)
	{
		this.ThrowIfEmpty();
		StreamUtil.WriteFloat(os, X);
		StreamUtil.WriteFloat(os, Y);
		StreamUtil.WriteFloat(os, H);
		StreamUtil.WriteFloat(os, Radius);
	}

	public void Deserialize(InputStream stream)
	{
		// Reads in the order that Serialize writes, and doesn't touch the flag.
		X = StreamUtil.ReadFloat(stream);
		Y = StreamUtil.ReadFloat(stream);
		H = StreamUtil.ReadFloat(stream);
		Radius = StreamUtil.ReadFloat(stream);
	}
}
