using System;
using System.Collections.Generic;
using System.Linq;
using zorva.framework.formula;

namespace zorva.framework.script;

// Conditions are lists of tests that must all hold. A test may stand in the form of an action, "[Name]arguments", with the
// least value that is wanted as its last argument.
public static partial class ScriptEngine
{
	private static readonly string[] COMPARISONS = ["==", "!=", ">=", "<=", ">", "<"];

	/// <summary>Compiles tests, one a line, into a script that returns whether all hold. No tests always hold.</summary>
	public static ScriptData ParseConditions(string source) =>
		Compile(JoinTests(ReadLines(string.IsNullOrWhiteSpace(source) ? "return true" : source)));

	private static IEnumerable<(ScriptType Type, string Text)> JoinTests(IEnumerable<(ScriptType Type, string Text)> lines)
	{
		string tests = "";
		foreach ((ScriptType type, string line) in lines)
		{
			string text = line.Contains('[') ? RewriteTest(line) : line;
			if (type == ScriptType.Formula)
				tests += $"{(tests.Length == 0 ? "" : " && ")}({text})";
			else
			{
				if (tests.Length > 0 && text.Length > 0)
				{
					yield return (ScriptType.Return, tests);
					tests = "";
				}
				yield return (type, text);
			}
		}
		if (tests.Length > 0)
			yield return (ScriptType.Return, tests);
	}

	private static string RewriteTest(string text)
	{
		string comparison = COMPARISONS.FirstOrDefault(text.Contains);
		if (comparison != null)
		{
			int index = text.LastIndexOf(comparison, StringComparison.Ordinal);
			return $"{ToRead(text[..index])}{text[index..]}";
		}
		int end = FindValue(text);
		string value = end < 0 ? "" : text[(end + 1)..].Trim();
		if (FormulaBase.TryParseLong(value, out _))
			return $"{ToRead(text[..end])} >= {value}";
		return bool.TryParse(value, out _) ? $"{ToRead(text[..end])} == {value}" : ToRead(text);
	}

	/// <summary>Where the property's own arguments end and the wanted value follows; -1 when nothing does.</summary>
	private static int FindValue(string text)
	{
		int bracket = text.IndexOf(']');
		if (bracket < 0)
			return -1;
		PropertyFormat property = formula_.FindProperty(text[(text.IndexOf('[') + 1)..bracket]);
		int own = (property?.GetArgs ?? []).TakeWhile(argument => !argument.dot_).Count();
		int given = text.AsSpan(bracket).Count(',') + 1;
		return given > own ? int.Max(bracket, text.LastIndexOf(',')) : -1;
	}

	/// <summary>From "[Name]arguments" to "Name(arguments)".</summary>
	private static string ToRead(string text)
	{
		string read = text.Replace("[", "");
		int bracket = read.IndexOf(']');
		return bracket < 0 || string.IsNullOrWhiteSpace(read[(bracket + 1)..])
			? read.Replace("]", "")
			: read.Replace(']', '(') + ")";
	}
}
