using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace zorva.vessa.util;

/// <summary>
/// Mixes bytes with a key that repeats; doing it twice restores them. It keeps curious eyes out of the files and protects
/// no secret.
/// </summary>
public static class Encrypter
{
	/// <summary>Bytes from which on vectors pay.</summary>
	private const int LONG = 1024;

	// The first key changes nothing.
	private static byte[] key_ = [0];
	private static byte[] storedKey_;
	private static readonly Stack<byte[]> keyStack_ = new();

	/// <summary>Uses the array itself as the current key and forgets the keys pushed before.</summary>
	public static void SetEncryptionKey(byte[] key)
	{
		key_ = key;
		keyStack_.Clear();
	}

	public static void SetEncryptionKey(sbyte[] key) => SetEncryptionKey(ToBytes(key));

	public static void PushEncryptionKey(byte[] key)
	{
		keyStack_.Push(key_);
		key_ = key;
	}

	public static void PushEncryptionKey(sbyte[] key) => PushEncryptionKey(ToBytes(key));

	public static void PopEncryptionKey()
	{
		if (keyStack_.TryPop(out byte[] key))
			key_ = key;
	}

	/// <summary>Remembers the current key, one at a time, for <see cref="RestoreKey"/>.</summary>
	public static void BackupKey() => storedKey_ = key_;

	public static void RestoreKey() => key_ = storedKey_ ?? key_;

	public static void Encode(byte[] src) => Encode(src, key_);

	public static void Encode(byte[] src, sbyte[] key) => Encode(src, ToBytes(key));

	public static void Encode(byte[] src, byte[] key)
	{
		int i = 0;
		if (src.Length >= LONG)
		{
			// After so many vectors the key begins anew, so one round of them serves for all.
			byte[] round = [.. Enumerable.Repeat(key, Vector<byte>.Count).SelectMany(bytes => bytes)];
			for (; i <= src.Length - Vector<byte>.Count; i += Vector<byte>.Count)
				(new Vector<byte>(src, i) ^ new Vector<byte>(round, i % round.Length)).CopyTo(src, i);
		}
		for (; i < src.Length; i++)
			src[i] ^= key[i % key.Length];
	}

	public static void Decode(byte[] src) => Encode(src);

	public static void Decode(byte[] src, sbyte[] key) => Encode(src, key);

	public static void Decode(byte[] src, byte[] key) => Encode(src, key);

	private static byte[] ToBytes(sbyte[] key) => Array.ConvertAll(key, b => (byte)b);
}
