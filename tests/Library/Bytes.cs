using System;
using java.io;

namespace Library.Tests;

/// <summary>The binary form as hexadecimal text, for tests that compare it.</summary>
internal static class Bytes
{
	public static string Written(Action<OutputStream> write)
	{
		ByteArrayOutputStream stream = new();
		write(stream);
		return Convert.ToHexString(stream.ToByteArray());
	}

	public static InputStream Of(string hex) => new ByteArrayInputStream(Convert.FromHexString(hex));
}
