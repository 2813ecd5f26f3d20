using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.framework.form;

// All saves in one piece: a mark, a version, the kind of the build and a byte 255, then the content of each record with its length in
// front.
public partial class ZvSpFormEngine
{
	private const int STORE = 0;
	private const int HEADER = 7;

	private static ReadOnlySpan<byte> Mark => "save"u8;

	/// <summary>The player's saves.</summary>
	public static byte[] SendSave()
	{
		ByteArrayOutputStream pack = new();
		pack.Write([.. Mark, (byte)'0', (byte)Config.APPLI_TYPE, 0xFF]);
		RecordStore store = RecordStore.OpenRecordStore(STORE);
		for (int i = 0; i < store.GetNumRecords(); i++)
			StreamUtil.Write(pack, store.ReadRecord(i), true);
		return pack.ToByteArray();
	}

	/// <summary>Puts other saves in the place of the player's. Nothing happens with data that hold none.</summary>
	public static void RecvData(byte[] data)
	{
		if (HasSaves(data))
			WriteSaves(ReadSaves(data));
	}

	private static bool HasSaves(byte[] data) => data.Length >= HEADER && data.AsSpan().StartsWith(Mark);

	/// <summary>The content of each record; empty for one that there wasn't.</summary>
	private static List<byte[]> ReadSaves(byte[] data)
	{
		if (!HasSaves(data))
			throw new IllegalFileException("These are no saves");
		using ByteArrayInputStream stream = new(data, HEADER, data.Length - HEADER);
		List<byte[]> records = [];
		while (stream.Available() > 0)
			records.Add(StreamUtil.Read(stream, true) ?? throw new IllegalFileException($"The save {records.Count} has no length"));
		return records;
	}

	/// <summary>Writes all records that have a content, or none of them: when one fails, the others get their old files back.</summary>
	private static void WriteSaves(List<byte[]> records)
	{
		int[] written = [.. Enumerable.Range(0, records.Count).Where(i => records[i].Length > 0)];
		string[] files = Array.ConvertAll(written, i => RecordStore.GetFileName(STORE, i));
		Storage storage = Storage.Open(Storage.MEDIA_RECORDSTORE);
		byte[][] before = Array.ConvertAll(files, storage.Read);
		try
		{
			foreach (int i in written)
				RecordStore.WriteRecord(STORE, i, records[i]);
		}
		catch
		{
			for (int i = 0; i < files.Length; i++)
			{
				if (before[i] == null)
					storage.Delete(files[i]);
				else
					storage.Write(files[i], before[i]);
			}
			throw;
		}
	}
}
