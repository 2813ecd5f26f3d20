/*
 * Holds four margins in whole numbers, in the order left, top, right, bottom that the constructor,
 * Set and the stream share. Size adds up opposite sides: 4 left and 6 right take 10 from the
 * width. The empty flag is fixed at construction, and Size pays no heed to it.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>The inner margins of a widget or a frame.</summary>
public struct Padding(int left, int top, int right, int bottom, bool empty = false) : IValue<Padding>
{
	/// <summary>
	/// Differs from new Padding(0) by the flag alone, which is enough to make them unequal.
	/// </summary>
	public static readonly Padding Null = new(0, 0, 0, 0, true);

	public int Left = left;
	public int Top = top;
	public int Right = right;
	public int Bottom = bottom;

	public Padding(int all)
		: this(all, all, all, all)
	{
	}

	public bool IsEmpty { get; } = empty;

	/// <summary>What the margins take away from a widget.</summary>
	public readonly Size Size => new(Left + Right, Top + Bottom);

	/// <summary>
	/// Needs no cast, yet margins beyond 16777216 may be rounded to what a float can hold.
	/// </summary>
	public static implicit operator PaddingF(Padding a) => new(a.Left, a.Top, a.Right, a.Bottom, a.IsEmpty);

	public void Set(int all) => Set(all, all, all, all);

	public void Set(int left, int top, int right, int bottom) => (Left, Top, Right, Bottom) = (left, top, right, bottom);

	public readonly bool Equals(Padding b) =>
		(Left, Top, Right, Bottom, IsEmpty) == (b.Left, b.Top, b.Right, b.Bottom, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is Padding b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(Left, Top, Right, Bottom, IsEmpty);

	public override readonly string ToString() =>
		IsEmpty ? "null" : $"( Left:{Left} Top:{Top} Right:{Right} Bottom:{Bottom} )";

	public readonly void Serialize(OutputStream os)
	{
		// The stream holds four numbers and no flag, so emptiness has to be refused here.
		this.ThrowIfEmpty();
		StreamUtil.WriteInt(os, Left);
		StreamUtil.WriteInt(os, Top);
		StreamUtil.WriteInt(os, Right);
		StreamUtil.WriteInt(os, Bottom);
	}

	public void Deserialize(InputStream stream)
	{
		Left = StreamUtil.ReadInt(stream);
		Top = StreamUtil.ReadInt(stream);
		Right = StreamUtil.ReadInt(stream);
		Bottom = StreamUtil.ReadInt(stream);
	}
}
