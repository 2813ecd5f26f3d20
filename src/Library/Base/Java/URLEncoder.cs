using System.Text;
using java.lang;

namespace java.net;

/// <summary>Writes texts for queries: all but a few signs as percent escapes, letters and digits too.</summary>
public static class URLEncoder
{
	public static string Encode(string s) => Encode(s, "UTF-8");

	public static string Encode(string s, string enc)
	{
		Encoding encoding = JString.GetEncoding(enc);
		StringBuilder encoded = new();
		foreach (Rune rune in s.EnumerateRunes())
			if (rune.Value == ' ')
				encoded.Append('+');
			else if (rune.Value is '*' or '-' or '.' or '_')
				encoded.Append((char)rune.Value);
			else
				foreach (byte b in encoding.GetBytes(rune.ToString()))
					encoded.Append('%').Append(b.ToString("X2"));
		return encoded.ToString();
	}
}
