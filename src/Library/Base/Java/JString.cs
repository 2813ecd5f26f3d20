using System;
using System.Text;

namespace java.lang;

/// <summary>Builds texts from bytes and from values.</summary>
public static class JString
{
	private const string SHIFT_JIS = "Shift_JIS";
	private const int LAST_SJIS = 0xEAFF;

	// The character of each single byte and, at lead byte * 256 + trail byte, of each pair; 0 where there is none.
	private static readonly char[] SJIS_UNICODE = CreateShiftJisTable();

	public static string New() => "";

	/// <summary>Decodes UTF-8 without its byte-order mark.</summary>
	public static string New(byte[] bytes) => Encoding.UTF8.GetString(SkipMark(bytes));

	public static string New(byte[] bytes, int off, int len) => Encoding.UTF8.GetString(bytes, off, len);

	public static string New(byte[] bytes, int off, int len, string enc) =>
		IsShiftJis(enc) ? GetSJIS(bytes, off, len) : GetEncoding(enc).GetString(bytes, off, len);

	public static string New(byte[] bytes, string enc) =>
		IsShiftJis(enc) ? GetSJIS(bytes, 0, bytes.Length) : GetEncoding(enc).GetString(SkipMark(bytes));

	public static string New(string value) => value;

	/// <summary>"True" or "False".</summary>
	public static string ValueOf(bool b) => b.ToString();

	public static string ValueOf(char c) => c.ToString();

	public static string ValueOf(char[] data) => new(data, 0, data.Length);

	public static string ValueOf(char[] data, int offset, int count) => new(data, offset, count);

	public static string ValueOf(int i) => i.ToString();

	public static string ValueOf(long l) => l.ToString();

	/// <summary>At most 15 significant digits.</summary>
	public static string ValueOf(double d) => d.ToString("G15");

	/// <summary>At most 7 significant digits.</summary>
	public static string ValueOf(float f) => f.ToString("G7");

	/// <summary>The object's own text; "null" for none.</summary>
	public static string ValueOf(object obj) => obj == null ? "null" : obj.ToString();

	/// <summary>Decodes Shift_JIS: one character for each code, U+0000 for an unknown one.</summary>
	public static string GetSJIS(byte[] sjis_bytes, int offset, int length)
	{
		ReadOnlySpan<byte> bytes = sjis_bytes.AsSpan(offset, length);
		StringBuilder text = new(length);
		for (int i = 0; i < bytes.Length; i++)
		{
			int code = bytes[i];
			if (IsLeadByte(code))
				code = code << 8 | bytes[++i];
			text.Append(GetUnicode(code));
		}
		return text.ToString();
	}

	/// <summary>The character of one Shift_JIS code, or U+0000.</summary>
	public static char GetUnicode(int sjis) => (uint)sjis <= LAST_SJIS ? SJIS_UNICODE[sjis] : '\0';

	internal static Encoding GetEncoding(string enc) =>
		CodePagesEncodingProvider.Instance.GetEncoding(enc) ?? Encoding.GetEncoding(enc);

	private static bool IsShiftJis(string enc) => SHIFT_JIS.Equals(enc, StringComparison.OrdinalIgnoreCase);

	private static bool IsLeadByte(int b) => b is >= 0x81 and <= 0x9F or >= 0xE0 and <= 0xEA;

	private static ReadOnlySpan<byte> SkipMark(byte[] bytes)
	{
		ReadOnlySpan<byte> mark = Encoding.UTF8.Preamble;
		ReadOnlySpan<byte> all = bytes.AsSpan(0, bytes.Length);
		return all.StartsWith(mark) ? all[mark.Length..] : all;
	}

	private static char[] CreateShiftJisTable()
	{
		char[] table = new char[LAST_SJIS + 1];
		for (int ascii = 0x01; ascii <= 0x7F; ascii++)
			table[ascii] = (char)ascii;
		for (int kana = 0xA1; kana <= 0xDF; kana++)
			table[kana] = (char)('\uFF61' + kana - 0xA1);

		// The platform's table decodes a pair that it doesn't define as the dot which is really this one.
		const int DOT = 0x8145;
		Encoding page = CodePagesEncodingProvider.Instance.GetEncoding(932);
		Span<char> decoded = stackalloc char[2];
		for (int code = 0x8140; code <= LAST_SJIS; code++)
			if (IsLeadByte(code >> 8))
			{
				page.GetChars([(byte)(code >> 8), (byte)code], decoded);
				if (decoded[0] != '\u30FB' || code == DOT)
					table[code] = decoded[0];
			}
		return table;
	}
}
