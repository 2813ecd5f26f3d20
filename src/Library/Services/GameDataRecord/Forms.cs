using System;
using java.io;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.system;

// How rows are sent and kept.
public partial class GameDataRecord
{
	/// <summary>Writes the row for a request, with the values as the server's table has them.</summary>
	public void Pack(OutputStream os)
	{
		WriteOwner(os);
		StreamUtil.WriteInt(os, dataSet_.Count);
		foreach (Data column in dataSet_)
		{
			ZorvaBase.CheckWords(column.Name);
			StreamUtil.Write(os, column.Name.GetBytes(), true);
			StreamUtil.Write(os, ZorvaBase.ToDBValue(ZorvaBase.GAMEDATA, column.Name, column.Value), true);
		}
	}

	/// <summary>Writes the row as it is.</summary>
	public void Serialize(OutputStream os)
	{
		WriteOwner(os);
		StreamUtil.WriteBoolean(os, exist_);
		StreamUtil.WriteInt(os, dataSet_.Count);
		foreach (Data column in dataSet_)
		{
			StreamUtil.WriteString(os, column.Name);
			StreamUtil.Write(os, column.Value, true);
			StreamUtil.WriteBoolean(os, column.ToSet);
			StreamUtil.WriteBoolean(os, column.Acquired);
		}
	}

	/// <summary>Reads what <see cref="Serialize"/> has written. Whether it is new for the server stays as it was.</summary>
	public void Deserialize(InputStream stream)
	{
		(userId_, friendId_, number_) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
		exist_ = StreamUtil.ReadBoolean(stream);
		dataSet_.Clear();
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			string name = StreamUtil.ReadString(stream);
			byte[] value = StreamUtil.Read(stream, true);
			dataSet_.Add(new Data(name, value, StreamUtil.ReadBoolean(stream)) { Acquired = StreamUtil.ReadBoolean(stream) });
		}
	}

	/// <summary>Reads a row that the server has sent for one of those that it was asked for.</summary>
	internal static void ReadAnswer(InputStream stream, GameDataRecord[] rows)
	{
		(int user, int friend, int number) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
		GameDataRecord row = Array.Find(rows, row => (row.userId_ == user || row.friendId_ == friend) && row.number_ == number);
		if (row == null)
			return;
		row.exist_ = true;
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			string name = JString.New(StreamUtil.Read(stream, true) ?? []);
			row.Acquire(name, ZorvaBase.FromDBValue(ZorvaBase.GAMEDATA, name, StreamUtil.Read(stream, true)));
		}
	}

	/// <summary>Reads a row that the server has found.</summary>
	/// <param name="names">Its columns.</param>
	/// <param name="rank">The column for its place; null for a row that has none.</param>
	internal static GameDataRecord ReadFound(InputStream stream, string[] names, string rank)
	{
		GameDataRecord row = new(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), true);
		if (rank != null)
			row.Add(rank, StreamUtil.ReadInt(stream));
		foreach (string name in names)
			row.Add(name, StreamUtil.Read(stream, true));
		return row;
	}

	private void WriteOwner(OutputStream os)
	{
		StreamUtil.WriteInt(os, userId_);
		StreamUtil.WriteInt(os, friendId_);
		StreamUtil.WriteInt(os, number_);
	}
}
