using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using zorva.framework.data;
using zorva.framework.script;

namespace Content.Tables;

/// <summary>
/// The two forms of a cell: people write scripts as text, and "\n" for the end of a line. All else is the same in both.
/// </summary>
internal static class TableCells
{
	private const string LINE_END = "\\n";

	/// <summary>The column's name in the sources.</summary>
	public static string GetName(FieldInfo column) => column.Name.Trim('_');

	/// <summary>The first line as the game reads it.</summary>
	public static string PackHeader(IEnumerable<FieldInfo> columns) =>
		string.Join('\t', columns.Select(column => (column.DeclaringType == typeof(BaseData) ? "@" : "") + GetName(column)));

	/// <param name="column">The field that the cell fills.</param>
	/// <param name="source">What people wrote.</param>
	/// <param name="takeTexts">Takes the texts out of a script; null to leave scripts empty.</param>
	public static string Pack(FieldInfo column, string source, Action<ScriptData>? takeTexts)
	{
		if (column.FieldType != typeof(ScriptData))
			return source.Replace(LINE_END, "%0A", StringComparison.Ordinal);
		if (source == "" || takeTexts == null)
			return "";
		string text = source.Replace(LINE_END, "\n", StringComparison.Ordinal);
		ScriptData script = IsConditions(column) ? ScriptEngine.ParseConditions(text) : ScriptEngine.Parse(text);
		takeTexts(script);
		return script.Pack();
	}

	/// <summary>A line as people write it.</summary>
	public static string Unpack(FieldInfo[] columns, string line) =>
		string.Join('\t', line.Split('\t').Select((cell, i) => Unpack(columns[int.Min(i, columns.Length - 1)], cell))).TrimEnd('\t');

	private static string Unpack(FieldInfo column, string cell) => column.FieldType == typeof(ScriptData)
		? string.Join(LINE_END, ScriptText.Write(ScriptData.Read(cell), IsConditions(column)))
		: cell.Replace("%0A", LINE_END, StringComparison.OrdinalIgnoreCase);

	private static bool IsConditions(FieldInfo column) => column.IsDefined(typeof(ConditionsAttribute));
}
