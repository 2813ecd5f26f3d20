using System;
using System.Collections.Generic;
using System.Text;
using Host;
using java.lang;
using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>
/// The translation that stored texts pass through while <see cref="Config.SAVEDATA_LOCALIZE"/> is on. In the development
/// environment the written texts are gathered in its table, for translators to fill in.
/// </summary>
public static partial class StreamUtil
{
	private const string TRANSLATE_TABLE = "translate_table.txt";
	private const int LONGEST_TRANSLATED = 127;

	/// <summary>Switched off around texts that must stay as they are.</summary>
	public static bool TranslateEnable = true;

	// Both are null until the table was read, which happens once.
	private static OrderedDictionary<string, string> translateTable_;
	private static Dictionary<string, string> translateTableRev_;

	/// <summary>The translation of a stored text, or the text itself.</summary>
	public static string ReadTranslate(string s)
	{
		if (!TranslateEnable)
			return s;
		LoadTranslateTable();
		return IsTranslated(s) && translateTable_.TryGetValue(ToKey(s), out string translation)
			? translation.Replace("\\n", "\n").Replace("\\t", "\t")
			: s;
	}

	/// <summary>Gathers a text that is being stored.</summary>
	public static void WriteTranslate(string s)
	{
		if (!Config.VESSA_EDITOR || !TranslateEnable)
			return;
		LoadTranslateTable();
		if (!IsTranslated(s))
			return;
		string key = ToKey(s);
		if (translateTable_.ContainsKey(key) || translateTableRev_.ContainsKey(key))
			return;
		Log.Info(s.Length + ":" + key);
		translateTable_[key] = key;
		translateTableRev_[key] = key;
		SaveTranslateTable();
	}

	private static bool IsTranslated(string s) =>
		s is { Length: <= LONGEST_TRANSLATED }
		&& s.AsSpan().ContainsAnyExceptInRange('0', '9')
		&& !s.StartsWith("http://", StringComparison.Ordinal)
		&& !s.StartsWith("https://", StringComparison.Ordinal)
		&& !s.StartsWith("GPA.", StringComparison.Ordinal);

	private static string ToKey(string s) =>
		s.Replace("\r\n", "\n").Replace("\n", "\\n").Replace("\t", "\\t").Replace("\b", "");

	private static void LoadTranslateTable()
	{
		if (translateTable_ == null)
			IApplication.GetCurrentApp().RunOnUiThread(ReadTranslateTable, true);
	}

	private static void ReadTranslateTable()
	{
		translateTable_ = [];
		translateTableRev_ = [];
		foreach (string line in ReadTranslateFile().Split('\n'))
			if (line.Split('\t') is [string key, string value, ..])
			{
				translateTable_[key] = value;
				translateTableRev_[value] = key;
			}
	}

	// Texts that stay untranslated are no reason to refuse a save.
	private static string ReadTranslateFile()
	{
		try
		{
			byte[] file = Storage.Read(Storage.MEDIA_RESOURCE, TRANSLATE_TABLE);
			return file == null ? "" : JString.New(file);
		}
		catch (Exception e)
		{
			Log.Error(TRANSLATE_TABLE, e);
			return "";
		}
	}

	private static void SaveTranslateTable()
	{
		StringBuilder file = new();
		foreach ((string key, string value) in translateTable_)
			file.Append(file.Length == 0 ? "" : "\n").Append(key).Append('\t').Append(value);
		Machine.Current.Files.Write(
			"Resources/Data/" + Config.ROOT_FOLDER + TRANSLATE_TABLE, Encoding.UTF8.GetBytes(file.ToString()));
	}
}
