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

	public byte[] ToByteArray() => ToByteArray(0);

	/// <summary>The archive with a checksum behind it, by which damage is noticed.</summary>
	/// <param name="name">The name that it must keep. Its folder doesn't matter.</param>
	public byte[] ToFile(string name)
	{
		byte[] archive = ToByteArray(JarInflater.GetMark(name));
		ByteArrayOutputStream os = new();
		os.Write(archive);
		StreamUtil.WriteLong(os, CRC64.GetValue(archive));
		return os.ToByteArray();
	}

	private byte[] ToByteArray(int mark)
	{
		ByteArrayOutputStream os = new();
		StreamUtil.WriteInt(os, mark);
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

	private static int GetRecordSize(byte[] content) => sizeof(int) + content.Length;
}
