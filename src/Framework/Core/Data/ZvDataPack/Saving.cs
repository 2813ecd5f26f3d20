using System;
using System.Collections.Generic;
using java.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.data;

// A saved pack names its thing by a number. A thing without one is kept in a table of the save, once for all packs that have it.
public abstract partial class ZvDataPack
{
	private const int NO_TYPE = -1;

	// What stands in the place of a number.
	private const int INLINE = -1;
	private const int SHARED = -2;

	private static List<(Type Type, object Data)> serializeObjects_ = [];

	/// <summary>Begins the table of a save.</summary>
	public static void BeginSerialize() => serializeObjects_ = [];

	/// <summary>The table of the packs that have been written.</summary>
	public static byte[] EndSerialize()
	{
		ByteArrayOutputStream things = new();
		// A thing may hold packs itself, whose things join the table.
		for (int i = 0; i < serializeObjects_.Count; i++)
		{
			(Type type, object data) = serializeObjects_[i];
			WriteType(things, type);
			StreamUtil.WriteObject(things, data, type);
		}
		ByteArrayOutputStream table = new();
		StreamUtil.WriteInt(table, serializeObjects_.Count);
		table.Write(things.ToByteArray());
		return table.ToByteArray();
	}

	/// <summary>Reads the table of a save, before its packs are read.</summary>
	/// <param name="bytes">Null or empty for a save without one.</param>
	public static void BeginDeserialize(byte[] bytes)
	{
		serializeObjects_ = [];
		if (bytes is null or [])
			return;
		ByteArrayInputStream stream = new(bytes);
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			Type type = ReadType(StreamUtil.ReadInt(stream));
			serializeObjects_.Add((type, StreamUtil.ReadObject(stream, type)));
		}
	}

	/// <summary>All packs of a save have been read.</summary>
	public static void EndDeserialize()
	{
	}

	public void Serialize(OutputStream os)
	{
		if (Type == null)
		{
			StreamUtil.WriteInt(os, NO_TYPE);
			return;
		}
		WriteType(os, Type);
		WriteData(os);
		StreamUtil.WriteInt(os, Num);
		StreamUtil.WriteArray(os, Argi, 4);
		StreamUtil.WriteArray(os, Args, 4);
	}

	/// <summary>What is named by a number is found only after the whole save has been read.</summary>
	public void Deserialize(InputStream stream)
	{
		int typeName = StreamUtil.ReadInt(stream);
		if (typeName == NO_TYPE)
		{
			(Type, Data, Num, Argi, Args) = (null, null, 0, null, null);
			return;
		}
		Type = ReadType(typeName);
		ReadData(stream);
		Num = StreamUtil.ReadInt(stream);
		Argi = StreamUtil.ReadArray<int[]>(stream, 4);
		Args = StreamUtil.ReadArray<string[]>(stream, 4);
	}

	private void WriteData(OutputStream os)
	{
		if (Type.IsValueType)
		{
			StreamUtil.WriteInt(os, INLINE);
			StreamUtil.WriteObject(os, Data, Type);
			return;
		}
		int id = Data is BaseData row ? row.id_ : DataToId(Type, Data);
		if (id >= 0)
		{
			StreamUtil.WriteInt(os, id);
			return;
		}
		int index = serializeObjects_.FindIndex(shared => shared.Type == Type && ReferenceEquals(shared.Data, Data));
		if (index < 0)
		{
			index = serializeObjects_.Count;
			serializeObjects_.Add((Type, Data));
		}
		StreamUtil.WriteInt(os, SHARED);
		StreamUtil.WriteInt(os, index);
	}

	private void ReadData(InputStream stream)
	{
		int id = StreamUtil.ReadInt(stream);
		if (id == INLINE)
			Data = StreamUtil.ReadObject(stream, Type);
		else if (id == SHARED)
		{
			int index = StreamUtil.ReadInt(stream);
			StreamUtil.AddFinalDeserialize(() => Data = serializeObjects_[index].Data);
		}
		else
			StreamUtil.AddFinalDeserialize(() => Data = Find(id) ?? Data);
	}

	private object Find(int id)
	{
		if (!Type.IsSubclassOf(typeof(BaseData)))
			return DataFromId(Type, id);
		BaseData[] rows = BaseData.GetDataList(Type);
		return id < rows?.Length ? rows[id] : null;
	}

	/// <summary>Refuses a type that could not be read again.</summary>
	private static void WriteType(OutputStream os, Type type) =>
		StreamUtil.WriteInt(os, TextTable.Regist(Library.Registration.Find(type.FullName).FullName));

	private static Type ReadType(int typeName) => Library.Registration.Find(TextTable.Get(typeName) ?? "");
}
