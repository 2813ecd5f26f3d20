/*
 * Holds a width and a height in whole numbers, with a flag, fixed at construction, that marks an
 * empty size.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>
/// A size of 0 by 0 is present unless the flag says otherwise, and default(Size) is such a size.
/// </summary>
public struct Size(int width, int height, bool empty = false) : IValue<Size>
{
	public static readonly Size Null = new(0, 0, true);

	public int Width = width;
	public int Height = height;

	public bool IsEmpty { get; } = empty;

	/// <summary>
	/// Passes the flag on, so an empty size stays empty.
	/// </summary>
	public static implicit operator SizeF(Size a) => new(a.Width, a.Height, a.IsEmpty);

	public void Set(int width, int height) => (Width, Height) = (width, height);

	public readonly bool Equals(Size b) => (Width, Height, IsEmpty) == (b.Width, b.Height, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is Size b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(Width, Height, IsEmpty);

	public override readonly string ToString() => IsEmpty ? "null" : $"( Width:{Width} Height:{Height} )";

	public readonly void Serialize(OutputStream os)
	{
		this.ThrowIfEmpty();
		StreamUtil.WriteInt(os, Width);
		StreamUtil.WriteInt(os, Height);
	}

	/// <summary>
	/// Reads the width first, as written, because arguments are evaluated from left to right.
	/// </summary>
	public void Deserialize(InputStream stream) => Set(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
}
