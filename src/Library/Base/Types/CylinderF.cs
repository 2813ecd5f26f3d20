/*
 * Keeps an upright cylinder with fractions, as a base circle and a height above it. X, Y, H and
 * Radius are views of that circle, so changing either side changes the other. A Cylinder converts
 * to this without a cast, while the way back needs one and cuts each number by itself: H 1.5 with
 * Height 1.5 reaches 3, but after the cast 1 and 1 reach 2.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A <see cref="Cylinder"/> in floats.</summary>
public struct CylinderF(CircleF circle, float height) : IValue<CylinderF>
{
	public CircleF Circle = circle;
	public float Height = height;

	/// <summary>
	/// Builds a present circle whatever the flag says; the flag marks the cylinder alone.
	/// </summary>
	public CylinderF(float x, float y, float h, float radius, float height, bool empty = false)
		: this(new CircleF(x, y, h, radius), height) => IsEmpty = empty;

	/// <summary>Whether there is a cylinder; a circle of its own that is empty doesn't matter.</summary>
	public bool IsEmpty { get; }

	public float X
	{
		readonly get => Circle.X;
		set => Circle.X = value;
	}

	public float Y
	{
		readonly get => Circle.Y;
		set => Circle.Y = value;
	}

	public float H
	{
		readonly get => Circle.H;
		set => Circle.H = value;
	}

	public float Radius
	{
		readonly get => Circle.Radius;
		set => Circle.Radius = value;
	}

	/// <summary>Cuts the fractions off.</summary>
	public static explicit operator Cylinder(CylinderF a) =>
		new((int)a.X, (int)a.Y, (int)a.H, (int)a.Radius, (int)a.Height, a.IsEmpty);

	public void Set(float x, float y, float h, float radius, float height) => Set(new CircleF(x, y, h, radius), height);

	/// <summary>
	/// Replaces the whole circle, its own flag included, but not whether the cylinder is empty.
	/// </summary>
	public void Set(CircleF circle, float height) => (Circle, Height) = (circle, height);

	public readonly bool Equals(CylinderF b) =>
		(X, Y, H, Radius, Height, IsEmpty) == (b.X, b.Y, b.H, b.Radius, b.Height, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is CylinderF b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(X, Y, H, Radius, Height, IsEmpty);

	public override readonly string ToString() =>
		IsEmpty ? "null" : $"( X:{X:G7} Y:{Y:G7} H:{H:G7} Height:{Height:G7} Radius:{Radius:G7} )";

	public readonly void Serialize(OutputStream os)
	{
		// Checked before anything is written, since the five floats can't tell an empty cylinder
		// from one of zeros.
		this.ThrowIfEmpty();
		StreamUtil.WriteFloat(os, X);
		StreamUtil.WriteFloat(os, Y);
		StreamUtil.WriteFloat(os, H);
		StreamUtil.WriteFloat(os, Radius);
		StreamUtil.WriteFloat(os, Height);
	}

	public void Deserialize(InputStream stream)
	{
		// The same five in the same order as Serialize; a swap would go unnoticed, as they are all
		// floats.
		X = StreamUtil.ReadFloat(stream);
		Y = StreamUtil.ReadFloat(stream);
		H = StreamUtil.ReadFloat(stream);
		Radius = StreamUtil.ReadFloat(stream);
		Height = StreamUtil.ReadFloat(stream);
	}
}
