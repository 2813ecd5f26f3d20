using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using java.lang;

namespace zorva.vessa.util;

/// <summary>Writes archives for <see cref="JarInflater"/>.</summary>
public class JarWriter
{
	private readonly OrderedDictionary<string, byte[]> members_ = new(StringComparer.OrdinalIgnoreCase);

	/// <summary>Adds a member. Two names may not differ by their letter case alone.</summary>
	public void Add(string name, byte[] content)
	{
		if (!members_.TryAdd(name, content))
			throw new ArgumentException($"The archive has a \"{name}\" already");
	}

	public byte[] ToByteArray()
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, 0);
		StreamUtil.WriteInt(os, members_.Values.Sum(GetRecordSize));
		StreamUtil.WriteInt(os, members_.Count);
		foreach (string name in members_.Keys)
			StreamUtil.Write(os, name.GetBytes(), true);
		int offset = 0;
		foreach (byte[] content in members_.Values)
		{
			StreamUtil.WriteInt(os, offset);
			offset += GetRecordSize(content);
		}
		foreach (byte[] content in members_.Values)
			StreamUtil.WriteInt(os, content.Length);
		os.Write(new byte[members_.Count]);
		foreach (byte[] content in members_.Values)
			StreamUtil.Write(os, content, true);
		return os.ToByteArray();
	}

	/// <summary>The archive with a checksum behind it, by which damage is noticed.</summary>
	public byte[] ToFile()
	{
		byte[] archive = ToByteArray();
		ByteArrayOutputStream os = new();
		os.Write(archive);
		StreamUtil.WriteLong(os, CRC64.GetValue(archive));
		return os.ToByteArray();
	}

	private static int GetRecordSize(byte[] content) => sizeof(int) + content.Length;
}
