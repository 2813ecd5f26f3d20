using System;
using System.IO;
using java.io;
using java.lang;

namespace zorva.vessa.util;

/// <summary>
/// Five sections of values, each an array or null: children, ints, longs, texts and byte strings. Loading lays the stored
/// values over those that are there, item by item: a section that exists keeps its length, and its own values behind a
/// shorter one. So old data fits a newer layout and the reverse.
/// </summary>
public abstract class PropertyNode<TNode> : PropertyBase
	where TNode : PropertyNode<TNode>, new()
{
	// Real trees are a few levels deep; damaged data could nest until the stack is full.
	private const int MAX_DEPTH = 100;
	private const int FIRST_ITEMS = 1024;

	public TNode[] pros;
	public int[] ints;
	public long[] lngs;
	public string[] strs;

	protected PropertyNode()
	{
	}

	protected PropertyNode(int[] ints, long[] lngs, string[] strs, byte[][] bins)
	{
		SetData(ints);
		SetData(lngs);
		SetData(strs);
		SetData(bins);
	}

	/// <summary>Makes copies, the children's values included; an absent child becomes an empty one.</summary>
	public void SetData(TNode[] pros) => this.pros = CopyChildren(pros);

	public void SetData(int[] ints) => this.ints = ArrayUtil.Copy(ints);

	public void SetData(long[] lngs) => this.lngs = ArrayUtil.Copy(lngs);

	public void SetData(string[] strs) => this.strs = ArrayUtil.Copy(strs);

	public void SetData(byte[][] bins) => this.bins = bins == null ? null : Array.ConvertAll(bins, ArrayUtil.Copy);

	public void Load(byte[] data) => Load(data, 0);

	/// <summary>Leaves the stream behind the stored form, which tells its own length.</summary>
	public void Load(InputStream stream) => Load(stream, 0, false);

	/// <summary>As <see cref="Load(byte[])"/>, for data that may end after any section.</summary>
	public void Load_iOS_OLD(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		Load_iOS_OLD(stream);
	}

	public void Load_iOS_OLD(InputStream stream) => Load(stream, 0, true);

	/// <summary>Reads the items of a section; an unknown type has none.</summary>
	public void Read(InputStream stream, int type, int size) => Read(stream, type, size, 0);

	public override byte[] ToByteArray()
	{
		ByteArrayOutputStream os = new();
		ToByteArray(os);
		return os.ToByteArray();
	}

	public void ToByteArray(OutputStream os)
	{
		StreamUtil.WriteInt(os, GetTypeNum());
		for (int type = 0; type < GetTypeNum(); type++)
		{
			StreamUtil.WriteInt(os, type);
			StreamUtil.WriteInt(os, Size(type));
			Write(os, type);
		}
	}

	/// <summary>The number of items in a section.</summary>
	public int Size(int type) => type switch
	{
		TYPE_PRO => pros?.Length,
		TYPE_INT => ints?.Length,
		TYPE_LNG => lngs?.Length,
		TYPE_STR => strs?.Length,
		TYPE_BIN => bins?.Length,
		_ => null,
	} ?? 0;

	/// <summary>Writes the items of a section.</summary>
	public void Write(OutputStream os, int type)
	{
		switch (type)
		{
			case TYPE_PRO:
				foreach (TNode child in pros ?? [])
					StreamUtil.Write(os, child.ToByteArray(), true);
				break;
			case TYPE_INT:
				foreach (int value in ints ?? [])
					StreamUtil.WriteInt(os, value);
				break;
			case TYPE_LNG:
				foreach (long value in lngs ?? [])
					StreamUtil.WriteLong(os, value);
				break;
			case TYPE_STR:
				foreach (string text in strs ?? [])
					StreamUtil.Write(os, text?.GetBytes(), true);
				break;
			case TYPE_BIN:
				foreach (byte[] bytes in bins ?? [])
					StreamUtil.Write(os, bytes, true);
				break;
		}
	}

	/// <summary>Empties every byte string, for when they are used up and only take memory.</summary>
	public void DisposeBin() => Array.Fill(bins ?? [], []);

	/// <summary>Its values in plain nodes, which share the byte strings.</summary>
	public Property Get() => new()
	{
		pros = pros == null ? null : Array.ConvertAll(pros, child => child?.Get()),
		ints = ArrayUtil.Copy(ints),
		lngs = ArrayUtil.Copy(lngs),
		strs = ArrayUtil.Copy(strs),
		bins = ArrayUtil.Copy(bins),
	};

	public override Property ToProperty() => Get();

	/// <summary>Takes over copies of all that another node holds, if there is one.</summary>
	protected void CopyFrom<TOther>(PropertyNode<TOther> source)
		where TOther : PropertyNode<TOther>, new()
	{
		if (source == null)
			return;
		SetData(source.ints);
		SetData(source.lngs);
		SetData(source.strs);
		SetData(source.bins);
		pros = CopyChildren(source.pros);
	}

	protected static TNode[] CopyChildren<TOther>(TOther[] children)
		where TOther : PropertyNode<TOther>, new() =>
		children == null ? null : Array.ConvertAll(children, CopyChild);

	private static TNode CopyChild<TOther>(TOther child)
		where TOther : PropertyNode<TOther>, new()
	{
		TNode copy = new();
		copy.CopyFrom(child);
		return copy;
	}

	private void Load(byte[] data, int depth)
	{
		ArgumentNullException.ThrowIfNull(data);
		using ByteArrayInputStream stream = new(data);
		Load(stream, depth, false);
	}

	private void Load(InputStream stream, int depth, bool mayEnd)
	{
		if (depth > MAX_DEPTH)
			throw new InvalidDataException("The values are nested too deeply");
		int sections = StreamUtil.ReadInt(stream);
		for (int i = 0; i < sections && (!mayEnd || stream.Available() > 0); i++)
			Read(stream, StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), depth);
	}

	private void Read(InputStream stream, int type, int size, int depth)
	{
		switch (type)
		{
			case TYPE_PRO:
				Overlay(ref pros, size, child => ReadChild(stream, child, depth));
				break;
			case TYPE_INT:
				Overlay(ref ints, size, _ => StreamUtil.ReadInt(stream));
				break;
			case TYPE_LNG:
				Overlay(ref lngs, size, _ => StreamUtil.ReadLong(stream));
				break;
			case TYPE_STR:
				Overlay(ref strs, size, _ => StreamUtil.Read(stream, true) is { } text ? StringUtil.GetString(text) : null);
				break;
			case TYPE_BIN:
				Overlay(ref bins, size, _ => StreamUtil.Read(stream, true));
				break;
		}
	}

	private static TNode ReadChild(InputStream stream, TNode defaults, int depth)
	{
		TNode child = CopyChild(defaults);
		child.Load(StreamUtil.Read(stream, true), depth + 1);
		return child;
	}

	private static void Overlay<T>(ref T[] section, int size, Func<T, T> read)
	{
		bool made = section == null;
		// The size may come from damaged data, so a new section grows as its items really arrive.
		section ??= new T[Math.Min(size, FIRST_ITEMS)];
		for (int i = 0; i < size; i++)
		{
			if (made && i == section.Length)
				Array.Resize(ref section, (int)Math.Min(size, section.Length * 2L));
			T item = read(i < section.Length ? section[i] : default);
			if (i < section.Length)
				section[i] = item;
		}
	}
}
