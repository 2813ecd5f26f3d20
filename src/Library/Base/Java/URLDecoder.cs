/*
 * Turns escapes and plain runs into bytes and decodes them together at the end, because one
 * character may span several escapes, as in "%E3%81%82".
 */
using System.Globalization;
using System.IO;
using System.Text;
using java.lang;

namespace java.net;

/// <summary>Reads what <see cref="URLEncoder"/> wrote. Other characters stand for themselves.</summary>
public static class URLDecoder
{
	public static string Decode(string s) => Decode(s, "UTF-8");

	public static string Decode(string s, string enc)
	{
		Encoding encoding = JString.GetEncoding(enc);
		MemoryStream bytes = new(s.Length);
		for (int i = 0; i < s.Length;)
			if (s[i] == '%')
			{
				// Two hexadecimal digits must follow the sign, else this throws.
				bytes.WriteByte(byte.Parse(s.Substring(i + 1, 2), NumberStyles.HexNumber));
				i += 3;
			}
			else
			{
				int next = s.IndexOf('%', i);
				string plain = next < 0 ? s[i..] : s[i..next];
				bytes.Write(encoding.GetBytes(plain.Replace('+', ' ')));
				i += plain.Length;
			}
		// The buffer may be longer than what was written, so Length bounds it.
		return encoding.GetString(bytes.GetBuffer(), 0, (int)bytes.Length);
	}
}
