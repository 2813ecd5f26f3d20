using System;
using System.Buffers.Binary;
using System.IO;
using zorva.common.cfg;

namespace zorva.vessa.util;

/// <summary>
/// Packs data into a text for the companion app, and back: compressed, with its checksum in front, mixed with the shared
/// key, as Base64.
/// </summary>
public static class IntentUtil
{
	public static string PackSendData(byte[] sendData) => EncodeSendData(AddCrcTo(Compressor.Compress(sendData)));

	public static byte[] UnpackReceivedData(string receivedData) =>
		Compressor.Expand(RemoveCrcFrom(DecodeReceivedData(receivedData)));

	public static byte[] AddCrcTo(byte[] sendData)
	{
		byte[] all = new byte[CRC64.SIZE + sendData.Length];
		BinaryPrimitives.WriteInt64BigEndian(all, CRC64.GetValue(sendData));
		sendData.CopyTo(all, CRC64.SIZE);
		return all;
	}

	/// <summary>The data behind the checksum, which must be right.</summary>
	public static byte[] RemoveCrcFrom(byte[] receivedData)
	{
		long crc = BinaryPrimitives.ReadInt64BigEndian(receivedData);
		byte[] data = receivedData[CRC64.SIZE..];
		return crc == CRC64.GetValue(data) ? data : throw new InvalidDataException();
	}

	/// <summary>Changes the array that it is given.</summary>
	public static string EncodeSendData(byte[] sendData)
	{
		Encrypter.Encode(sendData, GetPackKey());
		return Base64.Encode(sendData);
	}

	public static byte[] DecodeReceivedData(string receivedData)
	{
		byte[] data = Base64.Decode(receivedData);
		Encrypter.Decode(data, GetPackKey());
		return data;
	}

	/// <summary>Each word gives four bytes, the lowest first.</summary>
	private static byte[] GetPackKey()
	{
		uint[] words = Config.PACK_KEY ?? throw new InvalidOperationException("No key is set for the companion app");
		byte[] key = new byte[words.Length * 4];
		for (int i = 0; i < words.Length; i++)
			BinaryPrimitives.WriteUInt32LittleEndian(key.AsSpan(i * 4), words[i]);
		return key;
	}
}
