/*
 * Holds a width and a height in floats, with a flag, set only through the constructor, that marks
 * an empty size.
 */
using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>A <see cref="Size"/> in floats.</summary>
public struct SizeF(float width, float height, bool empty = false) : IValue<SizeF>
{
	public float Width = width;
	public float Height = height;

	public bool IsEmpty { get; } = empty;

	/// <summary>
	/// Leaves the flag alone, so an empty size stays empty whatever numbers it gets.
	/// </summary>
	public void Set(float width, float height) => (Width, Height) = (width, height);

	public readonly bool Equals(SizeF b) => (Width, Height, IsEmpty) == (b.Width, b.Height, b.IsEmpty);

	public override readonly bool Equals(object obj) => obj is SizeF b && Equals(b);

	public override readonly int GetHashCode() => HashCode.Combine(Width, Height, IsEmpty);

	public override readonly string ToString() => IsEmpty ? "null" : $"( Width:{Width:G7} Height:{Height:G7} )";

	public readonly void Serialize(OutputStream os)
	{
		// Stops an empty size before the first byte is written.
		this.ThrowIfEmpty();
		StreamUtil.WriteFloat(os, Width);
		StreamUtil.WriteFloat(os, Height);
	}

	/// <summary>
	/// Takes the width, then the height, matching the order in Serialize.
	/// </summary>
	public void Deserialize(InputStream stream) => Set(StreamUtil.ReadFloat(stream), StreamUtil.ReadFloat(stream));
}
