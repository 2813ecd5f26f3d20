using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text.RegularExpressions;
using ui.formula;
using Xunit;
using zorva.framework.formula;
using zorva.framework.script;

namespace Game.Tests.Data;

/// <summary>Holds <c>docs/scripts.md</c>, by which people write conditions and scripts, to the game's words and tables.</summary>
public sealed partial class WordsTest
{
	private const string PAGE = "scripts.md";

	/// <summary>Expressions are printed with its words once it is there.</summary>
	private readonly CustomFormula engine_ = CustomFormula.instance;
	private readonly string page_;

	/// <summary>How words are written, and lines that have them.</summary>
	private readonly (string[] Words, string[] Examples)[] rows_;

	public WordsTest()
	{
		using Stream page = Assembly.GetExecutingAssembly().GetManifestResourceStream(PAGE)!;
		page_ = new StreamReader(page).ReadToEnd();
		rows_ =
		[
			.. from line in page_.Split("\n# Words\n")[1].Split('\n')
				where line.StartsWith("| `", StringComparison.Ordinal)
				let cells = line.Split(" | ")
				select (FindCode(cells[0]), cells.Length > 2 ? FindCode(cells[2]) : []),
		];
	}

	[Fact]
	public void ThePageHasTheWordsOfTheGame()
	{
		string[] written = [.. rows_.SelectMany(static row => row.Words)];
		Dictionary<string, int?> game = engine_.PropertyFormats.SelectMany(GetUses).ToDictionary();
		string[] faults =
		[
			.. game.Keys.Except(written.Select(GetWord)).Select(static word => $"{PAGE} lacks {word}"),
			.. written.Select(GetWord).Except(game.Keys).Select(static word => $"the game has no {word}"),
			.. from word in written
				where game.GetValueOrDefault(GetWord(word)) is { } values && values != CountValues(word)
				select $"{word} needs other values",
		];
		Assert.Equal([], faults);
	}

	/// <summary>An example of what no table uses only has to mean something.</summary>
	[Fact]
	public void TheExamplesStandInTheTables()
	{
		FormulaData[] lines = [.. ScriptsTest.FindLines().Select(static line => line.Code.formula_).OfType<FormulaData>()];
		string tables = string.Concat(lines.Select(Print));
		HashSet<string> used = [.. lines.SelectMany(static line => line.Contents).SelectMany(FindWord)];
		Dictionary<string, string> examples = rows_.SelectMany(static row => row.Examples)
			.ToDictionary(static line => line, static line => Print(ScriptEngine.Parse(line).Codes[0].formula_));
		Assert.Equal(
			[],
			from row in rows_
			from word in row.Words.Select(GetWord)
			where used.Contains(word)
				&& !row.Examples.Any(line => GetWord(line) == word && tables.Contains(examples[line], StringComparison.Ordinal))
			select $"{word} needs an example that stands in a table");
	}

	[Fact]
	public void WhatExplainsTheLanguageMeansSomething()
	{
		string[] lines = [.. page_.Split('\n').Where(static line => line.StartsWith('\t'))];
		Assert.NotEmpty(lines);
		ScriptEngine.Parse(string.Concat(lines).Replace('\t', '\n').Replace("\\n", "\n", StringComparison.Ordinal));
	}

	/// <summary>Operands before their operators, so what stands in a longer line is a piece of this.</summary>
	private static string Print(FormulaData line) =>
		$" {string.Join(' ', line.Contents.Select(static element => (element.Type == ContentsType.Call ? "@" : "") + element))} ";

	private IEnumerable<string> FindWord(Contents element) =>
		from word in engine_.PropertyFormats
		where word.Id == element.ToInt() && element.Type is ContentsType.Call or ContentsType.Property
		from use in GetUses(word)
		where use.Key.StartsWith('[') == (element.Type == ContentsType.Call)
		select use.Key;

	/// <summary>How a word stands in scripts, and how many values it needs there: null for those that don't care.</summary>
	private static IEnumerable<KeyValuePair<string, int?>> GetUses(PropertyFormat word)
	{
		if (word.Use.HasFlag(PropertyUse.Read))
			yield return new(word.Name, word.GetArgs?.Length ?? 0);
		if (word.Use.HasFlag(PropertyUse.Call))
			yield return new($"[{word.Name}]", word.CallArgs?.Count(static value => !value.dot_));
	}

	private static string[] FindCode(string cell) => [.. Code().Matches(cell).Select(static code => code.Groups[1].Value)];

	/// <summary>The word without what stands before it and behind it.</summary>
	private static string GetWord(string line) => Word().Match(line).Value;

	private static int CountValues(string written) => Word().Replace(written, "", 1) is { Length: > 0 } values ? values.Count(',') + 1 : 0;

	[GeneratedRegex("`([^`]+)`")]
	private static partial Regex Code();

	[GeneratedRegex(@"\[[^]]+\]|[^!( ]+")]
	private static partial Regex Word();
}
