using System;
using java.io;

namespace zorva.vessa.util;

/// <summary>Marks at the start of records that grew over the program's versions.</summary>
public static partial class StreamUtil
{
	private const int LATEST_VERSION = 1000;

	private static readonly byte[] VersionCodeMark = "VER"u8.ToArray();

	/// <summary>Writes the mark. The result only lets writers look like readers.</summary>
	public static VersionObject WriteVersion(OutputStream stream, int code)
	{
		Write(stream, VersionCodeMark);
		WriteInt(stream, code);
		return new VersionObject(null);
	}

	/// <summary>
	/// Reads the mark, if there is one, and makes its version the stream's <see cref="InputStream.Version"/> until the
	/// result is disposed. A record without a mark has version 0.
	/// </summary>
	public static VersionObject ReadVersion(InputStream stream)
	{
		stream.PushVersion(ReadMark(stream));
		return new VersionObject(stream);
	}

	private static int ReadMark(InputStream stream)
	{
		if (stream.Available() < VersionCodeMark.Length + sizeof(int))
			return 0;
		stream.Mark(VersionCodeMark.Length + sizeof(int));
		if (Read(stream, VersionCodeMark.Length).AsSpan().SequenceEqual(VersionCodeMark))
		{
			int version = ReadInt(stream);
			if (version is >= 0 and <= LATEST_VERSION)
				return version;
		}
		stream.Reset();
		return 0;
	}

	/// <summary>The time during which a record's version holds.</summary>
	public sealed class VersionObject : IDisposable
	{
		private InputStream stream_;

		internal VersionObject(InputStream stream) => stream_ = stream;

		public void Dispose()
		{
			stream_?.PopVersion();
			stream_ = null;
		}
	}
}
