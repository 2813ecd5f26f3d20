using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using zorva.framework.data;
using zorva.framework.formula;

namespace zorva.framework.script;

// From the text of a script to its lines.
public static partial class ScriptEngine
{
	private const RegexOptions ANY_CASE = RegexOptions.IgnoreCase | RegexOptions.CultureInvariant;

	/// <summary>Compiles lines of actions.</summary>
	public static ScriptData Parse(string source) => Compile(ReadLines(source.Trim()));

	/// <summary>Unpacks a table's cell.</summary>
	public static ScriptData Read(DataPointer p) => ScriptData.Read(p.ReadString());

	/// <summary>Compiles the cell of a table that holds conditions as text.</summary>
	public static ScriptData ReadConditions(DataPointer p) => ParseConditions(p.ReadString());

	private static ScriptData Compile(IEnumerable<(ScriptType Type, string Text)> lines)
	{
		List<ScriptCode> codes = [];
		int rank = 0;
		foreach ((ScriptType type, string text) in lines)
		{
			rank -= type == ScriptType.EndIf ? 1 : 0;
			FormulaData formula = text.Length == 0 ? null : type == ScriptType.Formula ? formula_._parse(text) : formula_.ParseValue(text);
			codes.Add(new ScriptCode(type, formula, type is ScriptType.ElseIf or ScriptType.Else ? rank - 1 : rank));
			rank += type == ScriptType.If ? 1 : 0;
		}
		return new ScriptData([.. codes]);
	}

	/// <summary>Each line's keyword and what stands behind it.</summary>
	private static IEnumerable<(ScriptType Type, string Text)> ReadLines(string source)
	{
		string text = source.Replace(';', ' ');
		if (Then().IsMatch(text))
			text = BreakLines(text);
		foreach (string line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
		{
			Match match = Keyword().Match(line);
			int type = match.Success ? Enumerable.Range(1, 5).First(i => match.Groups[i].Success) : 0;
			yield return ((ScriptType)type, line[match.Groups[type].Length..].Trim());
		}
	}

	/// <summary>Parts the form "IF condition THEN action ELSE action", which stands in a single line.</summary>
	private static string BreakLines(string text)
	{
		List<string> lines = [];
		int start = 0;
		foreach (Match match in OneLineKeyword().Matches(text))
		{
			Group keyword = match.Groups[2];
			string piece = text[start..match.Index].Trim();
			if (lines is [.., var last] && last.ToUpperInvariant() is "ELSE" or "ELSEIF")
				lines[^1] += " " + piece;
			else
				lines.Add(piece);
			if (!keyword.Value.Equals("THEN", StringComparison.OrdinalIgnoreCase))
				lines.Add(keyword.Value);
			start = keyword.Index + keyword.Length;
		}
		return string.Join('\n', [.. lines, text[start..], "END IF"]);
	}

	/// <summary>The groups have the numbers of <see cref="ScriptType"/>.</summary>
	[GeneratedRegex(@"^(?:(IF)|(ELSE\s*IF)|(ELSE)|(END\s*IF)|(RETURN))(?:$|[^a-zA-Z])", ANY_CASE)]
	private static partial Regex Keyword();

	[GeneratedRegex("(^|[^a-zA-Z])(THEN)($|[^a-zA-Z])", ANY_CASE)]
	private static partial Regex Then();

	[GeneratedRegex("(^|[^a-zA-Z])(THEN|ELSE|ELSEIF)($|[^a-zA-Z])", ANY_CASE)]
	private static partial Regex OneLineKeyword();
}
