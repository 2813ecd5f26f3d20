using System;
using System.Buffers.Binary;
using System.Linq;
using zorva.vessa.util;

namespace zorva.vessa.io;

/// <summary>
/// Numbered records in ten stores, each one a file: a checksum of eight bytes and the content, mixed with a key. While
/// packaged archives are registered, store 1 holds those instead.
/// </summary>
public partial class RecordStore
{
	private const int RECORDS_MAX = 1000;

	private readonly int rsId_;
	private readonly Storage storage_;
	private readonly byte[] encryptionKey_;

	private RecordStore(int rsId, string assemblyName, byte[] encryptionKey)
	{
		rsId_ = rsId is >= 0 and < 10 ? rsId : throw new ArgumentOutOfRangeException(nameof(rsId), rsId, "There is no such store");
		storage_ = Storage.Open(Storage.MEDIA_RECORDSTORE, assemblyName);
		encryptionKey_ = encryptionKey;
	}

	private bool IsResource => IsResourceStore(rsId_);

	/// <param name="rsId">0 to 9.</param>
	/// <param name="assemblyName">The application whose records are meant; null for the running one.</param>
	/// <param name="encryptionKey">Null for the current key of <see cref="Encrypter"/>.</param>
	public static RecordStore OpenRecordStore(int rsId, string assemblyName = null, byte[] encryptionKey = null) =>
		new(rsId, assemblyName, encryptionKey);

	public static byte[] ReadRecord(int rsId, int rcId) => OpenRecordStore(rsId).ReadRecord(rcId);

	public static void WriteRecord(int rsId, int rcId, byte[] data) => OpenRecordStore(rsId).WriteRecord(rcId, data);

	public static string GetFileName(int rsId, int rcId)
	{
		if (IsResourceStore(rsId))
			return GetResourceFileName(rcId);
		return rcId is >= 0 and < RECORDS_MAX
			? $"{rsId}{rcId:D3}"
			: throw new ArgumentOutOfRangeException(nameof(rcId), rcId, "There is no such record");
	}

	/// <summary>One more than the highest number of a record; 0 for packaged archives.</summary>
	public int GetNumRecords() => IsResource ? 0 : storage_.GetFiles().Select(GetNumber).DefaultIfEmpty(-1).Max() + 1;

	public bool ExistRecord(int rcId) => IsResource || storage_.Exists(GetFileName(rsId_, rcId));

	/// <summary>The content of a record; empty when there is none, and null for a missing archive.</summary>
	public byte[] ReadRecord(int rcId)
	{
		string name = GetFileName(rsId_, rcId);
		if (IsResource)
			return name == null ? null : Storage.Read(Storage.MEDIA_RESOURCE, name);
		byte[] file = storage_.Read(name);
		return file is null or [] ? [] : GetContent(file) ?? throw Damaged(name);
	}

	private static IllegalFileException Damaged(string name) => new($"The record {name} is damaged");

	/// <summary>Writes a record whole: if it fails, the old one stays. Packaged archives are never written.</summary>
	public void WriteRecord(int rcId, byte[] data)
	{
		ArgumentNullException.ThrowIfNull(data);
		if (IsResource)
			return;
		byte[] file = new byte[CRC64.SIZE + data.Length];
		BinaryPrimitives.WriteInt64BigEndian(file, CRC64.GetValue(data));
		data.CopyTo(file, CRC64.SIZE);
		Mix(file);
		storage_.Write(GetFileName(rsId_, rcId), file);
	}

	/// <summary>Adds an empty record behind the last and returns its number, or -1 for packaged archives.</summary>
	public int AddRecord()
	{
		if (IsResource)
			return -1;
		int rcId = GetNumRecords();
		storage_.Write(GetFileName(rsId_, rcId), null);
		return rcId;
	}

	public int AddRecord(byte[] data)
	{
		int rcId = AddRecord();
		WriteRecord(rcId, data);
		return rcId;
	}

	public void RemoveLastRecord()
	{
		int count = GetNumRecords();
		if (count > 0)
			storage_.Delete(GetFileName(rsId_, count - 1));
	}

	/// <summary>Deletes the records of all stores, with their backups.</summary>
	public void RemoveAllRecord()
	{
		if (!IsResource)
			storage_.Delete("/");
	}

	/// <summary>Bytes of the file; -1 when there is none, and 0 for packaged archives.</summary>
	public int GetRecordSize(int rcId) => IsResource ? 0 : storage_.GetSize(GetFileName(rsId_, rcId));

	/// <summary>The number of the record that a file holds; -1 for any other file.</summary>
	private int GetNumber(string file) =>
		file.Length == 4 && file.All(char.IsAsciiDigit) && file[0] - '0' == rsId_ ? int.Parse(file.AsSpan(1)) : -1;

	/// <summary>Mixes a file with the key, or restores it.</summary>
	private void Mix(byte[] file)
	{
		if (encryptionKey_ == null)
			Encrypter.Encode(file);
		else
			Encrypter.Encode(file, encryptionKey_);
	}

	/// <summary>The content of a file, which is restored in place; null when the file is damaged.</summary>
	private byte[] GetContent(byte[] file)
	{
		if (file.Length < CRC64.SIZE)
			return null;
		Mix(file);
		byte[] data = file[CRC64.SIZE..];
		return CRC64.GetValue(data) == BinaryPrimitives.ReadInt64BigEndian(file) ? data : null;
	}
}
