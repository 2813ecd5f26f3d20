using System.Buffers.Binary;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using zorva.common.cfg;

namespace zorva.vessa.util;

/// <summary>
/// Packs bytes by their frequency (Huffman). The form: the number of bits as an int, then the tree of codes and the code
/// of every byte, each byte of the form filled from its lowest bit.
/// </summary>
public static class Compressor
{
	private const int VALUES = 256;

	/// <summary>Null and empty data come back as they are.</summary>
	public static byte[] Compress(byte[] data)
	{
		if (data == null || data.Length == 0)
			return data;
		long start = Stopwatch.GetTimestamp();
		int[] weights = new int[VALUES];
		foreach (byte value in data)
			weights[value]++;
		Node root = BuildTree(weights);
		(ulong Steps, int Length)[] codes = new (ulong, int)[VALUES];
		int size = MeasureTree(root, codes);
		for (int value = 0; value < VALUES; value++)
			size = checked(size + weights[value] * codes[value].Length);
		LogTime("符号化時間=", start);

		start = Stopwatch.GetTimestamp();
		byte[] packed = new byte[Bits.START / 8 + (size + 7L) / 8];
		BinaryPrimitives.WriteInt32BigEndian(packed, size);
		Bits bits = new(packed);
		WriteTree(bits, root);
		foreach (byte value in data)
			bits.Write(codes[value].Steps, codes[value].Length);
		LogTime("圧縮時間=", start);
		return packed;
	}

	/// <summary>Restores what <see cref="Compress"/> packed; damaged data ends in an error.</summary>
	public static byte[] Expand(byte[] data)
	{
		if (data == null || data.Length == 0)
			return data;
		long start = Stopwatch.GetTimestamp();
		long end = Bits.START + BinaryPrimitives.ReadInt32BigEndian(data);
		Bits bits = new(data);
		int leaves = 0;
		Node root = ReadTree(bits, 0, ref leaves);
		if (root.IsLeaf && bits.Position < end)
			throw Damaged();
		MemoryStream expanded = new();
		while (bits.Position < end)
		{
			Node node = root;
			while (!node.IsLeaf)
				node = (bits.Read() == 0 ? node.Left : node.Right) ?? throw Damaged();
			expanded.WriteByte(node.Value);
		}
		LogTime("解凍時間=", start);
		return expanded.ToArray();
	}

	private static Node BuildTree(int[] weights)
	{
		List<Node> nodes = [];
		for (int value = 0; value < VALUES; value++)
			if (weights[value] > 0)
				nodes.Add(new Node(null, null, weights[value], (byte)value));
		// A single value needs a code of one bit all the same.
		if (nodes.Count == 1)
			return new Node(nodes[0], nodes[0], 0, 0);
		while (nodes.Count > 1)
		{
			Node right = TakeLightest(nodes);
			Node left = TakeLightest(nodes);
			nodes.Add(new Node(left, right, left.Weight + right.Weight, 0));
		}
		return nodes[0];
	}

	/// <summary>Of equally light nodes it takes the last; the packed bytes depend on it.</summary>
	private static Node TakeLightest(List<Node> nodes)
	{
		int lightest = nodes.Count - 1;
		for (int i = lightest - 1; i >= 0; i--)
			if (nodes[i].Weight < nodes[lightest].Weight)
				lightest = i;
		Node taken = nodes[lightest];
		nodes.RemoveAt(lightest);
		return taken;
	}

	/// <summary>Finds the code of every value, its first step in the lowest bit, and returns the bits of the written tree.</summary>
	private static int MeasureTree(Node node, (ulong Steps, int Length)[] codes, ulong steps = 0, int length = 0)
	{
		if (node.IsLeaf)
		{
			// A code of 64 steps would take more data than an array can hold.
			codes[node.Value] = (steps, length);
			return 9;
		}
		// A single value stands on both sides; the left one, which comes last, gives its code.
		int right = MeasureTree(node.Right, codes, steps | 1UL << length, length + 1);
		return 2 + right + MeasureTree(node.Left, codes, steps, length + 1);
	}

	private static void WriteTree(Bits bits, Node node)
	{
		bits.Write(node.IsLeaf ? 1UL : 0, 1);
		if (node.IsLeaf)
		{
			bits.Write(node.Value, 8);
			return;
		}
		WriteTree(bits, node.Left);
		bits.Write(0, 1);
		WriteTree(bits, node.Right);
	}

	private static Node ReadTree(Bits bits, int depth, ref int leaves)
	{
		if (bits.Read() == 1)
		{
			if (++leaves > VALUES)
				throw Damaged();
			int value = 0;
			for (int i = 0; i < 8; i++)
				value |= bits.Read() << i;
			return new Node(null, null, 0, (byte)value);
		}
		if (depth == VALUES - 1)
			throw Damaged();
		Node left = ReadTree(bits, depth + 1, ref leaves);
		Node right = bits.Read() == 1 ? null : ReadTree(bits, depth + 1, ref leaves);
		return new Node(left, right, 0, 0);
	}

	private static InvalidDataException Damaged() => new("The compressed data is damaged");

	private static void LogTime(string what, long start)
	{
		if (Config.PRINT && Config.LOG_COMPRESS)
			Log.Info(what + (long)Stopwatch.GetElapsedTime(start).TotalMilliseconds, null);
	}

	private sealed record Node(Node Left, Node Right, int Weight, byte Value)
	{
		public bool IsLeaf => Left == null;
	}

	/// <summary>The bits behind the header.</summary>
	private sealed class Bits(byte[] bytes)
	{
		public const long START = 32;

		public long Position { get; private set; } = START;

		public int Read()
		{
			int bit = bytes[Position / 8] >> (int)(Position % 8) & 1;
			Position++;
			return bit;
		}

		public void Write(ulong value, int count)
		{
			for (; count > 0; count--, Position++, value >>= 1)
				bytes[Position / 8] |= (byte)((value & 1) << (int)(Position % 8));
		}
	}
}
