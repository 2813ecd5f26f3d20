using System;
using System.Buffers.Binary;

namespace ui;

// Arrays as bytes: their length and then their elements, the most significant byte first.
public partial class Util
{
	[Obsolete("Nothing in the game calls this.")]
	public static byte[] BooleanToByteArray(bool[] bools)
	{
		byte[] bytes = new byte[sizeof(int) + bools.Length];
		BinaryPrimitives.WriteInt32BigEndian(bytes, bools.Length);
		for (int i = 0; i < bools.Length; i++)
			bytes[sizeof(int) + i] = (byte)(bools[i] ? 1 : 0);
		return bytes;
	}

	/// <param name="size">How many elements the result has; -1 for as many as there are.</param>
	[Obsolete("Nothing in the game calls this.")]
	public static bool[] ByteArrayToBoolean(byte[] src, int size = -1)
	{
		ReadOnlySpan<byte> elements = GetElements(src, 1);
		bool[] bools = new bool[size == -1 ? elements.Length : size];
		for (int i = 0; i < Math.Min(bools.Length, elements.Length); i++)
			bools[i] = elements[i] == 1;
		return bools;
	}

	[Obsolete("Nothing in the game calls this.")]
	public static byte[] IntToByteArray(int[] ints)
	{
		byte[] bytes = new byte[sizeof(int) * (ints.Length + 1)];
		BinaryPrimitives.WriteInt32BigEndian(bytes, ints.Length);
		for (int i = 0; i < ints.Length; i++)
			BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(sizeof(int) * (i + 1)), ints[i]);
		return bytes;
	}

	/// <inheritdoc cref="ByteArrayToBoolean"/>
	[Obsolete("Nothing in the game calls this.")]
	public static int[] ByteArrayToInt(byte[] src, int size = -1)
	{
		ReadOnlySpan<byte> elements = GetElements(src, sizeof(int));
		int[] ints = new int[size == -1 ? elements.Length / sizeof(int) : size];
		for (int i = 0; i < Math.Min(ints.Length, elements.Length / sizeof(int)); i++)
			ints[i] = BinaryPrimitives.ReadInt32BigEndian(elements[(sizeof(int) * i)..]);
		return ints;
	}

	/// <summary>The bytes of the elements. A damaged length doesn't reach beyond the end.</summary>
	private static ReadOnlySpan<byte> GetElements(byte[] src, int elementSize)
	{
		int count = BinaryPrimitives.ReadInt32BigEndian(src);
		int room = (src.Length - sizeof(int)) / elementSize;
		return src.AsSpan(sizeof(int), Math.Clamp(count, 0, room) * elementSize);
	}
}
