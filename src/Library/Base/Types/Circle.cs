/*
 * Holds a centre and a radius as a mutable value, with X, Y and H passing straight through to the
 * centre. The empty flag is set at construction alone: Set, the setters and Deserialize change the
 * numbers but leave it as it was. Serialize and Deserialize have to keep the same order of fields.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A circle by its centre, whose height is that of the circle's plane.</summary>
public struct Circle(Point position, int radius) : IValue<Circle>
{
	public static readonly Circle Null = new(0, 0, 0, 0, true);

	/// <summary>
	/// Has to stay a field: through a property the setters below would get a copy of the point,
	/// which C# refuses to assign to.
	/// </summary>
	public Point Position = position;
	public int Radius = radius;

	public Circle(int x, int y, int h, int radius, bool empty = false)
		: this(new Point(x, y, h), radius) => IsEmpty = empty;

	/// <summary>Whether there is a circle; a centre of its own that is empty doesn't matter.</summary>
	public bool IsEmpty { get; }

	public int X
	{
		readonly get => Position.X;
		set => Position.X = value;
	}

	public int Y
	{
		readonly get => Position.Y;
		set => Position.Y = value;
	}

	public int H
	{
		readonly get => Position.H;
		set => Position.H = value;
	}

	/// <summary>
	/// A float holds whole numbers exactly up to 16777216; 16777217 becomes 16777216.
	/// </summary>
	public static implicit operator CircleF(Circle a) => new(a.X, a.Y, a.H, a.Radius, a.IsEmpty);

	public void Set(int x, int y, int h, int radius) => Set(new Point(x, y, h), radius);

	public void Set(Point position, int radius) => (Position, Radius) = (position, radius);

	public readonly bool Equals(Circle b) => (X, Y, H, Radius, IsEmpty) == (b.X, b.Y, b.H, b.Radius, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is Circle b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(X, Y, H, Radius, IsEmpty);

	public override readonly string ToString() => IsEmpty ? "null" : $"( X:{X} Y:{Y} H:{H} Radius:{Radius} )";

	public readonly void Serialize(OutputStream os)
	{
		// The flag isn't written, so an empty circle has to be stopped before the first number
		// goes out.
		this.ThrowIfEmpty();
		StreamUtil.WriteInt(os, X);
		StreamUtil.WriteInt(os, Y);
		StreamUtil.WriteInt(os, H);
		StreamUtil.WriteInt(os, Radius);
	}

	public void Deserialize(InputStream stream)
	{
		X = StreamUtil.ReadInt(stream);
		Y = StreamUtil.ReadInt(stream);
		H = StreamUtil.ReadInt(stream);
		Radius = StreamUtil.ReadInt(stream);
	}
}
