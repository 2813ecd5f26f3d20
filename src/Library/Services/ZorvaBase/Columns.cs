using System;
using System.Linq;
using System.Text.RegularExpressions;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.system;

// What the servers' tables hold. The servers make statements of their database from what the game sends, and some of that was typed by
// players. So only names, numbers and texts in quotes leave the game.
public abstract partial class ZorvaBase
{
	// The kinds of columns, which their names tell.
	private const int COLUMN_UNKNOWN = -1;
	private const int COLUMN_NUMBER = 0;
	private const int COLUMN_TEXT = 1;
	private const int COLUMN_DATA = 2;

	/// <summary>The table of players' data.</summary>
	internal const string GAMEDATA = "t_gamedata";

	/// <summary>Has the server write its own time into a column.</summary>
	private const string NOW = "CURRENT_TIMESTAMP()";

	/// <summary>0 for a number, 1 for text, 2 for data, and -1 for a column that isn't known.</summary>
	public static int GetColumnType(string table, string column)
	{
		string name = column?.Trim();
		return table switch
		{
			"t_user" when name == "name" => COLUMN_TEXT,
			GAMEDATA when name != null => name is "country" or "ins_date" or "login" or "upload" || TextName().IsMatch(name) ? COLUMN_TEXT
				: DataName().IsMatch(name) ? COLUMN_DATA
				: COLUMN_NUMBER,
			_ => COLUMN_UNKNOWN,
		};
	}

	/// <summary>A value as the server's table takes it.</summary>
	public static byte[] ToDBValue(string table, string name, byte[] value)
	{
		if (value == null)
			return null;
		switch (GetColumnType(table, name))
		{
			case COLUMN_TEXT:
				return ToDBText(JString.New(value)).GetBytes();
			case COLUMN_DATA:
				// The first byte says whether the rest is compressed.
				byte[] packed = Compressor.Compress(value);
				return packed.Length < value.Length ? [1, .. packed] : [0, .. value];
			case COLUMN_NUMBER when !Number().IsMatch(JString.New(value)):
				throw new ArgumentException($"The column \"{name}\" holds numbers only");
			default:
				return value;
		}
	}

	/// <summary>A value from the server's table as the game knows it.</summary>
	public static byte[] FromDBValue(string table, string name, byte[] value) => GetColumnType(table, name) switch
	{
		COLUMN_TEXT when value != null => JString.New(value).GetBytes(),
		COLUMN_DATA when value?.Length > 0 => value[0] == 1 ? Compressor.Expand(value[1..]) : value[1..],
		_ => value,
	};

	/// <summary>Names of columns with commas between them, as a request takes them. Null stays null.</summary>
	public static string CorrectGetGameData(string get)
	{
		CheckWords(get);
		return get == null ? null : string.Join(',', StringUtil.Split(get, ","));
	}

	/// <summary>Conditions with commas between them, such as "v0&gt;=10,s1=text", as a request takes them. Null stays null.</summary>
	public static string CorrectWhereGameData(string where) =>
		where == null ? null : string.Join(',', StringUtil.Split(where, ",").Select(CorrectCondition));

	/// <summary>Throws for anything but names and numbers with commas between them. Nulls are none.</summary>
	internal static void CheckWords(params string[] lists)
	{
		if (Array.Find(lists, list => list != null && !Words().IsMatch(list)) is { } wrong)
			throw new ArgumentException($"\"{wrong}\" isn't a list of columns");
	}

	private static string CorrectCondition(string condition)
	{
		if (condition == "")
			return condition;
		Match parts = Condition().Match(condition);
		(string column, string value) = (parts.Groups["column"].Value, parts.Groups["value"].Value);
		if (GetColumnType(GAMEDATA, column) == COLUMN_TEXT)
			return column + parts.Groups["sign"].Value + ToDBText(value);
		return parts.Success && Number().IsMatch(value) ? condition : throw new ArgumentException($"\"{condition}\" isn't a condition");
	}

	/// <summary>In quotes, and with those signs doubled that would end the text or change what comes after them.</summary>
	private static string ToDBText(string text) =>
		text.Trim() == NOW ? text : $"'{text.Trim().Replace(@"\", @"\\").Replace("'", "''")}'";

	[GeneratedRegex(@"^(s[0-9]*|str)(_|\z)")]
	private static partial Regex TextName();

	[GeneratedRegex(@"^(d[0-9]*|dat)(_|\z)")]
	private static partial Regex DataName();

	[GeneratedRegex(@"^\s*([+-]?[0-9]+(\.[0-9]+)?|CURRENT_TIMESTAMP\(\))\s*\z")]
	private static partial Regex Number();

	/// <summary>Within a name there is no blank, or more of a statement could follow it. Only the order may be told behind one.</summary>
	[GeneratedRegex(@"^ *[A-Za-z0-9_.]*( (ASC|DESC|asc|desc))?( *, *[A-Za-z0-9_.]*( (ASC|DESC|asc|desc))?)* *\z")]
	private static partial Regex Words();

	[GeneratedRegex(@"^(?<column>[A-Za-z0-9_.]+)\s*(?<sign><=>|<>|!=|<=|>=|=|<|>)(?<value>.*)\z", RegexOptions.Singleline)]
	private static partial Regex Condition();
}
