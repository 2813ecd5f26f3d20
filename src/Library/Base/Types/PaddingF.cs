/*
 * Holds four margins with fractions, in the order left, top, right, bottom. Casting to Padding
 * cuts each side by itself, so it matters whether Size is taken before or after: 1.5 left and 1.5
 * right make a width of 3 here, but 1 and 1 make 2 after the cast. The empty flag passes through
 * conversions in both directions.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A <see cref="Padding"/> in floats.</summary>
public struct PaddingF(float left, float top, float right, float bottom, bool empty = false) : IValue<PaddingF>
{
	public static readonly PaddingF Null = new(0, 0, 0, 0, true);

	public float Left = left;
	public float Top = top;
	public float Right = right;
	public float Bottom = bottom;

	/// <summary>
	/// Gives a present padding, even for 0.
	/// </summary>
	public PaddingF(float all)
		: this(all, all, all, all)
	{
	}

	public bool IsEmpty { get; } = empty;

	/// <summary>What the margins take away from a widget.</summary>
	public readonly SizeF Size => new(Left + Right, Top + Bottom);

	/// <summary>Cuts the fractions off.</summary>
	public static explicit operator Padding(PaddingF a) =>
		new((int)a.Left, (int)a.Top, (int)a.Right, (int)a.Bottom, a.IsEmpty);

	public void Set(float all) => Set(all, all, all, all);

	/// <summary>
	/// Leaves the flag alone, so a copy of Null stays empty whatever is set.
	/// </summary>
	public void Set(float left, float top, float right, float bottom) =>
		(Left, Top, Right, Bottom) = (left, top, right, bottom);

	/// <summary>
	/// An exact comparison: margins that differ by a rounding error are unequal.
	/// </summary>
	public readonly bool Equals(PaddingF b) =>
		(Left, Top, Right, Bottom, IsEmpty) == (b.Left, b.Top, b.Right, b.Bottom, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is PaddingF b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(Left, Top, Right, Bottom, IsEmpty);

	public override readonly string ToString() =>
		IsEmpty ? "null" : $"( Left:{Left:G7} Top:{Top:G7} Right:{Right:G7} Bottom:{Bottom:G7} )";

	public readonly void Serialize(OutputStream os)
	{
		this.ThrowIfEmpty();
		StreamUtil.WriteFloat(os, Left);
		StreamUtil.WriteFloat(os, Top);
		StreamUtil.WriteFloat(os, Right);
		StreamUtil.WriteFloat(os, Bottom);
	}

	public void Deserialize(InputStream stream)
	{
		// Has to follow the order of Serialize, as nothing in the stream names the sides.
		Left = StreamUtil.ReadFloat(stream);
		Top = StreamUtil.ReadFloat(stream);
		Right = StreamUtil.ReadFloat(stream);
		Bottom = StreamUtil.ReadFloat(stream);
	}
}
