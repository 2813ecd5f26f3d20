using System.Collections.Generic;
using System.Linq;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.io;

// All records of store 0 in one block: a byte that says whether the rest is compressed, then each record's number and content.
public partial class RecordStore
{
	/// <param name="exclude">Numbers to leave out; may be null.</param>
	/// <param name="compress">Pack them by <see cref="Compressor"/>?</param>
	public static byte[] ReadAllRecords(int[] exclude, bool compress)
	{
		RecordStore store = OpenRecordStore(0);
		ByteArrayOutputStream body = new();
		foreach (int rcId in Enumerable.Range(0, store.GetNumRecords()).Except(exclude ?? []))
		{
			StreamUtil.WriteInt(body, rcId);
			StreamUtil.Write(body, store.ReadRecord(rcId), true);
		}
		byte[] records = body.ToByteArray();
		return compress ? [1, .. Compressor.Compress(records)] : [0, .. records];
	}

	/// <summary>Writes the records of a block, or none of them when any part of it is damaged.</summary>
	public static void WriteAllRecords(byte[] data)
	{
		List<(int RcId, byte[] Data)> records = Unpack(data);
		RecordStore store = OpenRecordStore(0);
		foreach ((int rcId, byte[] record) in records)
		{
			while (store.GetNumRecords() < rcId)
				store.AddRecord([]);
			store.WriteRecord(rcId, record);
		}
	}

	private static List<(int RcId, byte[] Data)> Unpack(byte[] data)
	{
		if (data is not [byte compressed, .. byte[] packed])
			throw DamagedBlock();
		using ByteArrayInputStream body = new(compressed == 1 ? Compressor.Expand(packed) : packed);
		List<(int, byte[])> records = [];
		while (body.Available() > 0)
		{
			int rcId = StreamUtil.ReadInt(body);
			byte[] record = StreamUtil.Read(body, true);
			if (rcId is < 0 or >= RECORDS_MAX || record == null)
				throw DamagedBlock();
			records.Add((rcId, record));
		}
		return records;
	}

	private static IllegalFileException DamagedBlock() => new("The block of records is damaged");
}
