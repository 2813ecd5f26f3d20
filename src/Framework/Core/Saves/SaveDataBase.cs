using System;
using System.Collections.Generic;
using java.io;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.framework.savedata;

/// <summary>
/// A record with values of four kinds, each found by the number that its registration gave, and some blocks of the framework's
/// own. A record of an older version leaves later values as a new one has them.
/// </summary>
public abstract class SaveDataBase
{
	private readonly Property property_;

	/// <param name="ints">These and the others are copied; null for none.</param>
	/// <param name="lngs">The longs.</param>
	/// <param name="strs">The texts.</param>
	/// <param name="bins">The blocks of bytes.</param>
	/// <param name="sysBins">How many blocks the framework has.</param>
	protected SaveDataBase(int[] ints, long[] lngs, string[] strs, byte[][] bins, int sysBins)
	{
		property_ = new Property(null, ints, lngs, strs, bins);
		this.sysBins = new byte[sysBins][];
		Array.Fill(this.sysBins, []);
	}

	public int[] ints
	{
		get => property_.ints;
		set => property_.ints = value;
	}

	public long[] lngs
	{
		get => property_.lngs;
		set => property_.lngs = value;
	}

	public string[] strs
	{
		get => property_.strs;
		set => property_.strs = value;
	}

	public byte[][] bins
	{
		get => property_.bins;
		set => property_.bins = value;
	}

	/// <summary>The framework's own blocks.</summary>
	public byte[][] sysBins { get; set; }

	/// <summary>What the four kinds of values lie in.</summary>
	internal PropertyBase Values => property_;

	// Each puts copies in the place of all values of a kind; null leaves none.

	public void SetData(int[] ints) => property_.SetData(ints);

	public void SetData(long[] lngs) => property_.SetData(lngs);

	public void SetData(string[] strs) => property_.SetData(strs);

	public void SetData(byte[][] bins) => property_.SetData(bins);

	/// <summary>Empties the blocks of bytes, which only take memory once the game has read them.</summary>
	public void DisposeBin() => property_.DisposeBin();

	public byte[] Save()
	{
		ByteArrayOutputStream stream = new();
		Serialize(stream);
		return stream.ToByteArray();
	}

	public void Load(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		Deserialize(stream);
	}

	/// <summary>Reads the values alone, which changes nothing beside them.</summary>
	public void LoadValues(byte[] data)
	{
		using ByteArrayInputStream stream = new(data);
		property_.Load(stream);
	}

	public void Serialize(OutputStream stream) => Serialize(stream, property_.ToByteArray());

	/// <param name="values">The stored form of the values that take the place of the record's own.</param>
	public virtual void Serialize(OutputStream stream, byte[] values)
	{
		StreamUtil.Write(stream, values);
		WriteSysBins(stream);
		OnInnerSerialize(stream);
		OnSerialize(stream);
	}

	public void Deserialize(InputStream stream)
	{
		property_.Load(stream);
		CheckVersion();
		ReadSysBins(stream);
		OnInnerDeserialize(stream);
		OnDeserialize(stream);
	}

	/// <summary>Writes what the framework adds.</summary>
	protected abstract void OnInnerSerialize(OutputStream stream);

	protected abstract void OnInnerDeserialize(InputStream stream);

	/// <summary>The values are there, and nothing else of the record yet. One that is too new is refused by a <see cref="NewerRecordException"/>.</summary>
	protected virtual void CheckVersion()
	{
	}

	/// <summary>Writes what the game adds behind all the rest.</summary>
	protected virtual void OnSerialize(OutputStream stream)
	{
	}

	protected virtual void OnDeserialize(InputStream stream)
	{
	}

	protected void WriteSysBins(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, sysBins.Length);
		foreach (byte[] block in sysBins)
			StreamUtil.Write(stream, block, true);
	}

	/// <summary>Blocks that the record lacks stay as they are.</summary>
	protected void ReadSysBins(InputStream stream)
	{
		int count = StreamUtil.ReadInt(stream);
		for (int i = 0; i < count; i++)
		{
			byte[] block = StreamUtil.Read(stream, true);
			if (i < sysBins.Length)
				sysBins[i] = block;
		}
	}

	/// <summary>Registers a value for all records that are made from now on.</summary>
	/// <returns>Its number.</returns>
	protected static int Regist<T>(List<T> defaults, T value)
	{
		defaults.Add(value);
		return defaults.Count - 1;
	}
}
