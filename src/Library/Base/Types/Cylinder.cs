/*
 * Combines a base circle with a height, and passes X, Y, H and Radius through to that circle. H is
 * the level of the base and Height the extent above it, so H 10 with Height 5 reaches up to 15.
 * Emptiness is the cylinder's own and fixed at construction; later changes to the numbers don't
 * affect it.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>An upright cylinder: the circle that it stands on, and its height above that.</summary>
public struct Cylinder(Circle circle, int height) : IValue<Cylinder>
{
	public static readonly Cylinder Null = new(0, 0, 0, 0, 0, true);

	/// <summary>
	/// The setters write through two levels of structs, which works because this and the circle's
	/// Position are both fields.
	/// </summary>
	public Circle Circle = circle;
	public int Height = height;

	/// <summary>
	/// Only the cylinder gets the flag, so the circle inside Null counts as present.
	/// </summary>
	public Cylinder(int x, int y, int h, int radius, int height, bool empty = false)
		: this(new Circle(x, y, h, radius), height) => IsEmpty = empty;

	/// <summary>Whether there is a cylinder; a circle of its own that is empty doesn't matter.</summary>
	public bool IsEmpty { get; }

	public int X
	{
		readonly get => Circle.X;
		set => Circle.X = value;
	}

	public int Y
	{
		readonly get => Circle.Y;
		set => Circle.Y = value;
	}

	public int H
	{
		readonly get => Circle.H;
		set => Circle.H = value;
	}

	public int Radius
	{
		readonly get => Circle.Radius;
		set => Circle.Radius = value;
	}

	public static implicit operator CylinderF(Cylinder a) => new(a.X, a.Y, a.H, a.Radius, a.Height, a.IsEmpty);

	public void Set(int x, int y, int h, int radius, int height) => Set(new Circle(x, y, h, radius), height);

	public void Set(Circle circle, int height) => (Circle, Height) = (circle, height);

	/// <summary>
	/// Goes by the numbers and the cylinder's flag; two cylinders that differ just in their
	/// circle's flag are equal. GetHashCode takes the same values and has to follow any change
	/// here.
	/// </summary>
	public readonly bool Equals(Cylinder b) =>
		(X, Y, H, Radius, Height, IsEmpty) == (b.X, b.Y, b.H, b.Radius, b.Height, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is Cylinder b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(X, Y, H, Radius, Height, IsEmpty);

	public override readonly string ToString() =>
		IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} Height:{Height} Radius:{Radius} )";

	public readonly void Serialize(OutputStream os)
	{
		this.ThrowIfEmpty();
		StreamUtil.WriteInt(os, X);
		StreamUtil.WriteInt(os, Y);
		StreamUtil.WriteInt(os, H);
		// Radius goes before Height, the other way round than in ToString; Deserialize relies on
		// this order.
		StreamUtil.WriteInt(os, Radius);
		StreamUtil.WriteInt(os, Height);
	}

	public void Deserialize(InputStream stream)
	{
		X = StreamUtil.ReadInt(stream);
		Y = StreamUtil.ReadInt(stream);
		H = StreamUtil.ReadInt(stream);
		Radius = StreamUtil.ReadInt(stream);
		Height = StreamUtil.ReadInt(stream);
	}
}
