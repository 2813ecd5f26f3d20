using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using java.lang;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// The tables in which texts are looked up. A row holds a text and its translation.
public static partial class Language
{
	private const string DATA_ARCHIVE = "xls.dat";
	private const string SOFTKEY_FILE = "softkey.txt";
	private const string TEXT_FILE = "text.txt";

	private static readonly string[] FOLDERS = ["Japanese.lproj", "English.lproj"];
	private static readonly string[] SCOPES = ["co", "si", "st"];

	private static Action translateTableMethod_;

	/// <summary>Where packaged files for the built-in language in use lie.</summary>
	public static string GetFolder() => GetFolder(Get());

	public static string GetFolder(int language) => FOLDERS[language == JAPANESE ? JAPANESE : ENGLISH];

	/// <summary>Lets an application load its tables itself, by <see cref="SetTextTable"/> and <see cref="SetSoftLabelTable"/>.</summary>
	public static void RegistTranslateTable(Action method) => translateTableMethod_ = method;

	/// <summary>Loads the data archive's translations. What is missing or damaged leaves the tables as they are.</summary>
	public static void LoadTranslateTable()
	{
		if (translateTableMethod_ != null)
		{
			translateTableMethod_();
			return;
		}
		byte[] archive = Storage.Read(Storage.MEDIA_RESOURCE, DATA_ARCHIVE);
		if (archive == null)
			return;
		try
		{
			LoadTranslateTable(archive);
		}
		catch (Exception e)
		{
			Log.Error(DATA_ARCHIVE, e);
		}
	}

	/// <param name="rows">Null for no table.</param>
	public static void SetTextTable(string[][] rows)
	{
		Current.textTable_ = rows == null ? null : MakeTextTable(rows);
		Current.ClearCache();
	}

	/// <param name="rows">Null for no table.</param>
	public static void SetSoftLabelTable(string[][] rows)
	{
		Current.softlabelTable_ = rows == null ? null : MakeSoftLabelTable(rows);
		Current.ClearCache();
	}

	public static void ClearTextTable() => SetTextTable(null);

	public static void ClearSoftLabelTable() => SetSoftLabelTable(null);

	/// <summary>
	/// A table in which texts are found however their colours are written, with or without their last closing tags, and with
	/// either kind of wave. The first row of a text counts.
	/// </summary>
	internal static Dictionary<string, string> MakeTextTable(string[][] rows)
	{
		Dictionary<string, string> table = [];
		bool japanese = Japanese();
		foreach (string[] row in rows)
		{
			string text = HexColours(row[0]);
			text = text[GetPosition(text).Length..];
			string translation = row[1];
			if (GetPosition(translation) is { Length: > 0 } position)
				translation = AdjustMacroScope(translation[position.Length..]);
			string closed = DecimalColours(AdjustMacroScope(text));
			foreach (string key in new[] { text, closed, closed.Replace('～', '〜') })
				table.TryAdd(japanese ? key : WithYen(key), japanese ? translation : WithYen(translation));
		}
		return table;
	}

	internal static Dictionary<string, string> MakeSoftLabelTable(string[][] rows)
	{
		Dictionary<string, string> table = [];
		foreach (string[] row in rows)
			table.TryAdd(WithYen(row[0]), WithYen(row[1]));
		return table;
	}

	/// <summary>Closes what is still open at the end of a text.</summary>
	internal static string AdjustMacroScope(string src)
	{
		List<string> open = [];
		for (int i = src.IndexOf('<'); i >= 0; i = src.IndexOf('<', i + 1))
		{
			ReadOnlySpan<char> tag = src.AsSpan(i + 1);
			foreach (string scope in SCOPES)
			{
				string end = $"/{scope}>";
				if (tag.StartsWith(scope + "=", StringComparison.Ordinal))
					open.Add(end);
				else if (tag.StartsWith(end, StringComparison.Ordinal) && open.LastIndexOf(end) is >= 0 and int last)
					open.RemoveAt(last);
			}
		}
		return src + string.Concat(open.Select(end => "<" + end));
	}

	/// <summary>The tag at the start of a text that says where it stands, or "".</summary>
	internal static string GetPosition(string text) =>
		text.StartsWith("<po=", StringComparison.Ordinal) ? text[..(text.IndexOf('>') + 1)] : "";

	/// <summary>Writes the letters of hexadecimal colours small.</summary>
	internal static string LowerColours(string text) =>
		text.Contains("<co=", StringComparison.Ordinal) ? HexDigits().Replace(text, tag => tag.Value.ToLowerCase()) : text;

	/// <summary>Reads the tables of the archive as the language in use has them.</summary>
	private static void LoadTranslateTable(byte[] archive)
	{
		using JarInflater jar = new(archive);
		HashSet<string> defines = [];
		string[][] softlabels = ReadTable(jar, SOFTKEY_FILE, defines);
		string[][] texts = ReadTable(jar, TEXT_FILE, defines);
		if (softlabels != null)
			SetSoftLabelTable(softlabels);
		if (texts != null)
			SetTextTable(texts);
		Current.langPackDefines_ = defines;
	}

	/// <summary>The rows of a table; null without one.</summary>
	/// <param name="defines">Gets the texts that the language pack translates.</param>
	private static string[][] ReadTable(JarInflater jar, string name, HashSet<string> defines)
	{
		string[][] lines = ReadLines(jar, name);
		if (lines != null && Current.langPackRecords_ != null)
		{
			jar.UseLanguagePack = false;
			foreach ((string[] line, string[] original) in lines.Zip(ReadLines(jar, name)))
			{
				if (IsRow(line) && IsRow(original) && line[1] != original[1])
					defines.Add(line[0]);
			}
			jar.UseLanguagePack = true;
		}
		return lines?.Where(IsRow).ToArray();
	}

	private static string[][] ReadLines(JarInflater jar, string name) => StringUtil.LoadStringArray(jar, name)?
		.Select(line => line.Replace("\\n", "\n", StringComparison.Ordinal).Split('\t'))
		.ToArray();

	/// <summary>Has a line a text and a translation? A blank one hasn't.</summary>
	private static bool IsRow(string[] fields) => fields.Length > 1;

	private static string WithYen(string text) => text.Replace('\\', '¥');

	private static string HexColours(string text) => DecimalColour().Replace(
		LowerColours(text),
		tag => $"<co={Component(tag, 1):x2}{Component(tag, 2):x2}{Component(tag, 3):x2}>");

	private static string DecimalColours(string text) => HexColour().Replace(text, tag =>
	{
		int colour = Convert.ToInt32(tag.Groups[1].Value, 16);
		return $"<co={colour >> 16},{colour >> 8 & 0xFF},{colour & 0xFF}>";
	});

	private static int Component(Match tag, int index) => JInteger.ParseInt(tag.Groups[index].Value);

	[GeneratedRegex("<co=[0-9A-Fa-f]+>")]
	private static partial Regex HexDigits();

	[GeneratedRegex("<co=([0-9a-f]{6})[0-9a-f]*>")]
	private static partial Regex HexColour();

	[GeneratedRegex(@"<co=\s*(\d{1,3})\s*,\s*(\d{1,3})\s*,\s*(\d{1,3})\s*>")]
	private static partial Regex DecimalColour();
}
