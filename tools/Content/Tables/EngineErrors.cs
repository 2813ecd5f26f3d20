/*
 * Rewrites the messages of exceptions, chiefly those of the formula engine, for people who write
 * tables. Translate first explains the word that a FormulaException carries, then looks for a
 * missing row, then goes through MESSAGES, and returns the message unchanged if nothing fits.
 * SourceNames supplies the file names that it puts in place of row classes.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using zorva.framework.data;
using zorva.framework.formula;

namespace Content.Tables;

/// <summary>The engine of formulas speaks Japanese to developers. Here is what it says to people who write tables.</summary>
internal static partial class EngineErrors
{
	public const string ASSIGNMENT = "whether something is equal is asked by \"==\", and an action is written [word]value";

	/// <summary>The engine knows tables by the classes of their rows.</summary>
	private const string NO_ROW = "^(.*) に\"(.*)\"と一致するデータが見つかりません。$";

	/// <summary>
	/// The first match wins, so a narrow pattern must stand before the wider one that would also
	/// take its message. The pattern for ASSIGNMENT finds a lone "=", as in "a=b", but not "==",
	/// "!=", "&lt;=" or "&gt;=".
	/// </summary>
	private static readonly (string Japanese, string English)[] MESSAGES =
	[
		("^数式の解析に失敗 : @@", "each action needs a line of its own"),
		(@"^数式の解析に失敗 : (.*) By \1$", "\"$1\" means nothing; docs/scripts.md has all words"),
		("^数式の解析に失敗 : (.*) By (.*)$", "\"$1\" means nothing in $2: docs/scripts.md has no such word, or a bracket or \"&&\" is missing"),
		("^プロパティ引数が数値じゃありません : (.*)$", "\"$1\" isn't a number"),
		("^プロパティ引数の解析に失敗しました : (.*)$", "\"$1\" can't stand there"),
		("^動作には値がありません : .*[^=!<>]=[^=].*$", ASSIGNMENT),
		("^動作には値がありません : (.*)$", "$1 does something; what asks has no square brackets"),
	];

	public static string Translate(Exception error)
	{
		if (error is FormulaException { Property: { } word })
			return $"{word.Name} {string.Join(", and ", Explain(word))}";
		string message = error.Message;
		if (Regex.Match(message, NO_ROW) is { Success: true } row
			&& DataManager.Tables.FirstOrDefault(table => table.RowType.Name == row.Groups[1].Value) is { } table)
			return $"{SourceNames.Find(table)} has no row \"{row.Groups[2]}\"";
		foreach ((string japanese, string english) in MESSAGES)
		{
			if (Regex.Match(message, japanese, RegexOptions.Singleline) is { Success: true } match)
				return Action().Replace(match.Result(english).Replace("{！}", "!", StringComparison.Ordinal), "[$1]$2");
		}
		return message;
	}

	/// <summary>How a word is written.</summary>
	private static IEnumerable<string> Explain(PropertyFormat word)
	{
		// A word may have both uses, and then Translate joins the two texts with ", and ".
		if (word.Use.HasFlag(PropertyUse.Read))
			yield return $"asks something as {word.Name}{(word.GetArgs == null ? "" : $"({Explain(word.GetArgs)})")}";
		if (word.Use.HasFlag(PropertyUse.Call))
			yield return $"does something as [{word.Name}]{Explain(word.CallArgs ?? [])}";
	}

	/// <summary>
	/// The dots are added after the switch, so they can follow a row, a number or a text.
	/// </summary>
	private static string Explain(PropertyFormat.ArgumentsInfo[] values) => string.Join(',', values.Select(value => value.type_ switch
	{
		PropertyFormat.ArgumentsInfo.Type.Data => $"row of {Path.GetFileNameWithoutExtension(SourceNames.Find(value.table_))}",
		PropertyFormat.ArgumentsInfo.Type.Integer => "number",
		_ => "text",
	} + (value.dot_ ? "..." : "")));

	/// <summary>How the engine writes an action, whose word people put into square brackets.</summary>
	[GeneratedRegex(@"@([^()]+)\((.*)\)")]
	private static partial Regex Action();
}
