using System;
using System.Collections.Generic;
using System.Text;

namespace zorva.framework.formula;

// From the text of an expression to its operands and operators, in the order in which they are computed.
public abstract partial class FormulaBase
{
	private const string OPERATOR_CHARACTERS = "!<>=+-*/%&|";

	/// <summary>Compiles an expression.</summary>
	public FormulaData _parse(string expression)
	{
		string trimmed = expression.Trim();
		if (trimmed.Length == 0)
			return new FormulaData();
		string text = Rewrite(trimmed);
		List<string> tokens = [];
		JoinTree(tokens, Split(text).ToArray(), text);
		return new FormulaData(StrToContents(tokens, text));
	}

	/// <summary>Compiles an expression that isn't an action.</summary>
	internal FormulaData ParseValue(string expression) =>
		_parse(expression) is { IsAction: false } data ? data : throw NoValue(expression);

	/// <summary>Parts operands, operators and brackets. A property keeps the brackets behind it.</summary>
	private static List<string> Split(string text)
	{
		List<string> tokens = [];
		StringBuilder quoted = new();
		StringBuilder arguments = new();
		int depth = 0;
		for (int i = 0; i < text.Length; i++)
		{
			char c = text[i];
			if (c == ' ')
				continue;
			if (c == '(' && depth == 0 && (tokens.Count == 0 || !tokens[^1].AsSpan().ContainsAnyExcept(OPERATOR_CHARACTERS + "()")))
				tokens.Add("(");
			else if (c == ')' && depth == 0)
				tokens.Add(")");
			else if (c is '(' or ')' || depth > 0)
			{
				arguments.Append(c);
				depth += c == '(' ? 1 : c == ')' ? -1 : 0;
				if (depth == 0)
				{
					tokens[^1] += arguments;
					arguments.Clear();
				}
			}
			else if (quoted.Length > 0 || IsQuote(text, i))
			{
				bool ends = quoted.Length > 0 && IsQuote(text, i);
				quoted.Append(c);
				if (ends)
				{
					tokens.Add(quoted.ToString());
					quoted.Clear();
				}
			}
			else if (text.AsSpan(i).StartsWith(NOT_MARK))
			{
				tokens.Add("!");
				i += NOT_MARK.Length - 1;
			}
			else
			{
				ReadOnlySpan<char> rest = text.AsSpan(i);
				int length = OPERATOR_CHARACTERS.Contains(c)
					? rest.IndexOfAnyExcept(OPERATOR_CHARACTERS)
					: rest.IndexOfAny(OPERATOR_CHARACTERS + " ()");
				tokens.Add(length < 0 ? rest.ToString() : rest[..length].ToString());
				i += tokens[^1].Length - 1;
			}
		}
		return quoted.Length + depth == 0 ? tokens : throw Invalid(quoted.Length > 0 ? quoted.ToString() : tokens[^1] + arguments, text);
	}

	private static bool IsQuote(string text, int index) => text[index] == '"' && (index == 0 || text[index - 1] != '\\');

	/// <summary>Lists operands and operators, each operator behind its operands.</summary>
	private static void JoinTree(List<string> list, ReadOnlySpan<string> tokens, string expression)
	{
		tokens = RemoveScope(tokens);
		int split = SplitLowestPriorityOperator(tokens);
		ReadOnlySpan<string> ignored = default;
		if (split < 0)
		{
			// Conditions leave closing brackets behind their operands. Anything else there would get lost.
			ignored = tokens.IsEmpty ? throw Invalid("", expression) : tokens[1..].TrimStart(")");
			list.Add(tokens[0]);
		}
		else
		{
			if (tokens[split] == "!")
				ignored = tokens[..split];
			else
				JoinTree(list, tokens[..split], expression);
			JoinTree(list, tokens[(split + 1)..], expression);
			list.Add(tokens[split]);
		}
		if (!ignored.IsEmpty)
			throw Invalid(ignored[0], expression);
	}

	/// <summary>Takes away the brackets around the whole.</summary>
	private static ReadOnlySpan<string> RemoveScope(ReadOnlySpan<string> tokens)
	{
		while (tokens.Length > 1 && tokens[0] == "(")
		{
			int end = 0;
			for (int depth = 1; depth > 0 && ++end < tokens.Length;)
				depth += tokens[end] == "(" ? 1 : tokens[end] == ")" ? -1 : 0;
			if (end != tokens.Length - 1)
				break;
			tokens = tokens[1..^1];
		}
		return tokens;
	}

	/// <summary>The operator to compute last, or -1. Those of one priority are computed from the left.</summary>
	private static int SplitLowestPriorityOperator(ReadOnlySpan<string> tokens)
	{
		const int BRACKET = 100;
		int split = -1;
		int lowest = int.MaxValue;
		int offset = 0;
		for (int i = 0; i < tokens.Length; i++)
		{
			offset += tokens[i] == "(" ? BRACKET : tokens[i] == ")" ? -BRACKET : 0;
			if (!Operator.GetOperator(tokens[i], out Operator op))
				continue;
			int priority = op.Priority + offset;
			if (priority < lowest || (priority == lowest && op.Name != "!"))
				(split, lowest) = (i, priority);
		}
		return split;
	}

	private static FormulaException NoValue(string action) => new("動作には値がありません : " + action);

	private static FormulaException Invalid(string token, string expression) =>
		new($"数式の解析に失敗 : {token} By {expression}");
}
