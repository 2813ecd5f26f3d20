using System;
using System.Collections.Generic;
using System.IO;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.native;

// Not on a desktop: values that a phone keeps for the game, and those that the players' club shares with it. Whatever is written is
// dropped, and nothing is found.
public static partial class ZorvaPlugin
{
	/// <summary>How the values of a record begin.</summary>
	private enum ValueKind : byte
	{
		Int = 0,
		Text = 1,
		Bytes = 2,
		Null = 3,
	}

	/// <summary>Tells the plug-in something by name.</summary>
	public static void SetParam(string key, string value)
	{
	}

	public static string GetParam(string key) => "";

	public static void PutPreference(string key, byte[] data)
	{
	}

	public static byte[] GetPreference(string key) => null;

	public static void RemovePreference(string key)
	{
	}

	public static string[] GetPreferenceKeys() => [];

	/// <summary>The binary form of a record: each field's name, the kind of its value, and the value.</summary>
	/// <param name="records">Fields with numbers, texts, bytes or null.</param>
	public static byte[] PackRecords(IEnumerable<KeyValuePair<string, object>> records)
	{
		ByteArrayOutputStream stream = new();
		foreach ((string name, object value) in records)
		{
			StreamUtil.WriteString(stream, name);
			switch (value)
			{
				case null:
					stream.Write((byte)ValueKind.Null);
					break;
				case int number:
					stream.Write((byte)ValueKind.Int);
					StreamUtil.WriteInt(stream, number);
					break;
				case string text:
					stream.Write((byte)ValueKind.Text);
					StreamUtil.WriteString(stream, text);
					break;
				case byte[] bytes:
					stream.Write((byte)ValueKind.Bytes);
					StreamUtil.Write(stream, bytes, true);
					break;
				default:
					throw new ArgumentException($"A record can't hold the {value.GetType().Name} {name}");
			}
		}
		return stream.ToByteArray();
	}

	/// <summary>The records that the club answers with, each after its length. Fields of an unknown kind are left out.</summary>
	public static Dictionary<string, object>[] UnpackRecords(byte[] reply)
	{
		List<Dictionary<string, object>> records = [];
		using ByteArrayInputStream stream = new(reply);
		while (stream.Available() > 0)
			records.Add(UnpackRecord(StreamUtil.Read(stream, true) ?? throw new InvalidDataException("A record has no length")));
		return [.. records];
	}

	/// <inheritdoc cref="PackRecords"/>
	public static void InsertSQL(string table, IEnumerable<KeyValuePair<string, object>> records) => PackRecords(records);

	/// <inheritdoc cref="PackRecords"/>
	public static void UpdateSQL(string table, IEnumerable<KeyValuePair<string, object>> records, string where, string[] whereArgs) =>
		PackRecords(records);

	public static void DeleteSQL(string table, string where, string[] whereArgs)
	{
	}

	public static bool ExistsSQL(string table, string where) => false;

	/// <summary>Null for a table that isn't there.</summary>
	public static Dictionary<string, object>[] SelectSQL(string table, string get, string where) => null;

	private static Dictionary<string, object> UnpackRecord(byte[] row)
	{
		Dictionary<string, object> record = [];
		using ByteArrayInputStream stream = new(row);
		while (stream.Available() > 0)
		{
			string name = StreamUtil.ReadString(stream) ?? throw new InvalidDataException("A field has no name");
			ValueKind kind = (ValueKind)StreamUtil.ReadUnsignedByte(stream);
			if (kind > ValueKind.Null)
				continue;
			record[name] = kind switch
			{
				ValueKind.Int => StreamUtil.ReadInt(stream),
				ValueKind.Text => StreamUtil.ReadString(stream),
				ValueKind.Bytes => StreamUtil.Read(stream, true),
				_ => null,
			};
		}
		return record;
	}
}
