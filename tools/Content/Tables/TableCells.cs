using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text.RegularExpressions;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.map.data;
using zorva.framework.script;
using zorva.vessa.type;

namespace Content.Tables;

/// <summary>
/// The two forms of a cell: people write scripts as text, rotations as numbers, and "\n" for the end of a line. All else is
/// the same in both.
/// </summary>
internal static partial class TableCells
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
		if (column.FieldType == typeof(ScriptData))
			return source == "" || takeTexts == null ? "" : PackScript(column, source.Replace(LINE_END, "\n", StringComparison.Ordinal), takeTexts);
		if (column.FieldType == typeof(ChipRotation))
			return source == "" ? "" : ReadRotation(source).Pack();
		return source.Replace(LINE_END, "%0A", StringComparison.Ordinal);
	}

	/// <summary>A line as people write it.</summary>
	public static string Unpack(FieldInfo[] columns, string line) =>
		string.Join('\t', line.Split('\t').Select((cell, i) => Unpack(columns[int.Min(i, columns.Length - 1)], cell))).TrimEnd('\t');

	private static string Unpack(FieldInfo column, string cell)
	{
		if (column.FieldType == typeof(ScriptData))
			return string.Join(LINE_END, ScriptText.Write(ScriptData.Read(cell), IsConditions(column)));
		return column.FieldType == typeof(ChipRotation) && cell != ""
			? WriteRotation(cell)
			: cell.Replace("%0A", LINE_END, StringComparison.OrdinalIgnoreCase);
	}

	private static string PackScript(FieldInfo column, string text, Action<ScriptData> takeTexts)
	{
		ScriptData script = IsConditions(column) ? CompileConditions(text) : ScriptEngine.Parse(text);
		// What can't be named is written back by its number, and people have to write that, too.
		if (ScriptText.Write(script, IsConditions(column)).SelectMany(line => RowNumber().Matches(line))
			.FirstOrDefault(number => !text.Contains(number.Value, StringComparison.Ordinal)) is { } unclear)
			throw new FormulaException($"several rows have that name; write {unclear} for the first of them");
		CheckBlocks(script);
		foreach (ScriptCode code in script.Codes.Where(code => code.formula_ != null))
			CheckLine(code);
		takeTexts(script);
		return script.Pack();
	}

	/// <summary>All of them make one expression, in which nobody could tell where a mistake is. So each is tried by itself.</summary>
	private static ScriptData CompileConditions(string text)
	{
		foreach (string line in text.Split('\n'))
			ScriptEngine.ParseConditions(line);
		return ScriptEngine.ParseConditions(text);
	}

	/// <summary>The engine takes lines that do nothing, or something else than was meant, and some that end the game when their time comes.</summary>
	private static void CheckLine(ScriptCode code)
	{
		Expression line = Expression.Read(code.formula_)!;
		if (line.HasAssignment)
			throw new FormulaException(EngineErrors.ASSIGNMENT);
		if (line.FindNoNumber() is { } answer)
			throw new FormulaException($"\"{answer}\" isn't a number");
		if (code.type_ == ScriptType.Formula && !code.formula_.IsAction)
			throw new FormulaException($"\"{line}\" does nothing; what does something has its word in square brackets");
	}

	/// <summary>The engine takes a script with half a block, and leaves out more of it than was meant.</summary>
	private static void CheckBlocks(ScriptData script)
	{
		int open = 0;
		foreach (ScriptCode code in script.Codes)
		{
			if (open == 0 && code.type_ is ScriptType.ElseIf or ScriptType.Else or ScriptType.EndIf)
				throw new FormulaException("there is an ELSE or END IF without its IF");
			open += code.type_ switch { ScriptType.If => 1, ScriptType.EndIf => -1, _ => 0 };
		}
		if (open > 0)
			throw new FormulaException("an IF has no END IF");
	}

	[GeneratedRegex("#[0-9]+")]
	private static partial Regex RowNumber();

	public static bool IsConditions(FieldInfo column) => column.IsDefined(typeof(ConditionsAttribute));

	/// <summary>The first frames up, right, down and left, and the direction of the model's size unless the default frame tells it.</summary>
	private static ChipRotation ReadRotation(string source) => Array.ConvertAll(source.Split(','), int.Parse) switch
	{
		[.. { Length: Dir.END } frames] => new ChipRotation { Frames = frames },
		[.. { Length: Dir.END } frames, var priority] => new ChipRotation { Frames = frames, Priority = priority },
		_ => throw new FormatException("a rotation has a frame for each of the four directions"),
	};

	private static string WriteRotation(string cell)
	{
		ChipRotation rotation = new();
		rotation.UnPack(cell);
		return string.Join(',', rotation.Priority == -1 ? rotation.Frames : [.. rotation.Frames, rotation.Priority]);
	}
}
