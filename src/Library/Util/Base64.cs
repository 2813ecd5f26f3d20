using System;
using System.Text;

namespace zorva.vessa.util;

public static class Base64
{
	public static string Encode(byte[] bytes) => Convert.ToBase64String(bytes);

	public static string Encode(string str) => Encode(Encoding.UTF8.GetBytes(str));

	/// <summary>The bytes, or null when the text is no Base64.</summary>
	public static byte[] Decode(string str)
	{
		if (str == null)
			return null;
		byte[] buffer = new byte[str.Length];
		return Convert.TryFromBase64String(str, buffer, out int length) ? buffer[..length] : null;
	}

	public static byte[] Decode(byte[] bytes) => Decode(Encoding.UTF8.GetString(bytes));
}
