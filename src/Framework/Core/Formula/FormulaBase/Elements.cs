/*
 * Turns each token, already ordered so that operators follow their operands, into one element by
 * trying one kind after another; what is left must be a property. A property's arguments are read
 * by the kinds declared in AddProperty, and those that are expressions go back through ParseValue,
 * so nested properties compile recursively. Properties must therefore be added before an
 * expression that names them is compiled. A name that no property has ends in a FormulaException.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using zorva.framework.data;

namespace zorva.framework.formula;

// From words to the elements of a compiled expression.
public abstract partial class FormulaBase
{
	private Contents[] StrToContents(List<string> tokens, string expression)
	{
		Contents[] contents = [.. tokens.Select(token => StrToContents(token, expression))];
		return contents.Length > 1 && Array.Exists(contents, element => element.Type == ContentsType.Call)
			? throw NoValue(expression)
			: contents;
	}

	private Contents StrToContents(string token, string expression)
	{
		if (Operator.GetIndex(token) is var op and >= 0)
			return new ContentsInt(ContentsType.Operator, op);
		if (token.Length > 1 && token[0] == '"' && token[^1] == '"')
			return new ContentsString(token[1..^1]);
		if (bool.TryParse(token, out bool truth))
			return new ContentsInt(ContentsType.Boolean, truth ? 1 : 0);
		// The narrowest kind is tried first: 5 becomes Integer, 5000000000 doesn't fit and becomes
		// Long, and 1.5 is left for Single. Trying floats earlier would take the whole numbers too
		// and round large ones.
		if (TryParseInt(token, out int number))
			return new ContentsInt(ContentsType.Integer, number);
		if (TryParseLong(token, out long large))
			return new ContentsLong(ContentsType.Long, large);
		if (TryParseFloat(token, out float real))
			return new ContentsFloat(ContentsType.Single, real);
		if (Argument().Match(token) is { Success: true } match)
			return new ContentsInt(
				ContentsType.Argument, int.TryParse(match.Groups[1].Value, out int index) ? index : throw Invalid(token, expression));
		return ReadProperty(token, expression);
	}

	private ContentsInt ReadProperty(string token, string expression)
	{
		int bracket = token.IndexOf('(');
		bool isCall = token[0] == '@';
		string name = (bracket < 0 ? token : token[..bracket])[(isCall ? 1 : 0)..];
		PropertyFormat property = FindProperty(name) ?? throw Invalid(token, expression);
		if (!property.Use.HasFlag(isCall ? PropertyUse.Call : PropertyUse.Read))
			throw NoUse(property.Id, isCall, property);

		// Without declared kinds a read takes no arguments and a call at most one.
		PropertyFormat.ArgumentsInfo[] infos = (isCall ? property.CallArgs : property.GetArgs) ?? [];
		string[] arguments = bracket < 0 ? [] : SplitArguments(token, bracket + 1, expression);
		// A repeated last argument may be left out: "i,s..." requires one argument, not two.
		int required = infos.Length > 0 && infos[^1].dot_ ? infos.Length - 1 : infos.Length;
		if (arguments.Length < required)
			throw new FormulaException($"プロパティ引数の数が足りません : {arguments.Length}/{required} By {expression}", property);
		int most = GetMostArguments(infos, isCall);
		// Empty brackets count as one empty argument, so they are let through even where none is
		// allowed; that argument compiles to an empty expression.
		if (arguments.Length > most && arguments is not [""])
			throw new FormulaException($"プロパティ引数の数が多すぎます : {arguments.Length}/{most} By {expression}", property);
		return new ContentsInt(isCall ? ContentsType.Call : ContentsType.Property, property.Id)
		{
			Arguments = bracket < 0
				? null
				: [.. arguments.Select((text, index) => ReadArgument(property.Id, index, text, isCall, GetInfo(infos, index)))],
		};
	}

	/// <summary>An action may always be given a value, as an assignment does.</summary>
	private static int GetMostArguments(PropertyFormat.ArgumentsInfo[] infos, bool isCall) => infos switch
	{
		[] => isCall ? 1 : 0,
		[.., { dot_: true }] => int.MaxValue,
		_ => infos.Length,
	};

	/// <summary>Parts the arguments at commas that aren't within brackets. Empty brackets hold one empty argument.</summary>
	private static string[] SplitArguments(string token, int start, string expression)
	{
		List<string> arguments = [];
		for (int i = start, depth = 1; depth > 0; i++)
		{
			// Only depth 1 belongs to this property: "p(a,q(b,c))" gives "a" and "q(b,c)".
			depth += token[i] == '(' ? 1 : token[i] == ')' ? -1 : 0;
			if (depth == 0 || (depth == 1 && token[i] == ','))
			{
				arguments.Add(token[start..i]);
				start = i + 1;
			}
		}
		// The closing bracket has to end the token. In "p(1)(2)" the loop stops behind the first
		// pair, and the rest is refused.
		return start == token.Length ? [.. arguments] : throw Invalid(token, expression);
	}

	private static PropertyFormat.ArgumentsInfo GetInfo(PropertyFormat.ArgumentsInfo[] infos, int index) =>
		index < infos.Length ? infos[index] : infos.Length > 0 && infos[^1].dot_ ? infos[^1] : null;

	private FormulaData ReadArgument(int id, int index, string text, bool isCall, PropertyFormat.ArgumentsInfo info)
	{
		switch (info?.type_)
		{
			case PropertyFormat.ArgumentsInfo.Type.Integer:
				FormulaData number = ParseValue(text);
				// Only the first element is examined, since operands come before operators. An
				// empty argument has none and is refused, while 1.5 or $0 passes.
				return number.Contents.FirstOrDefault()?.Type is null or ContentsType.Operator or ContentsType.Boolean or ContentsType.String
					? throw new FormulaException("プロパティ引数が数値じゃありません : " + text)
					: number;
			case PropertyFormat.ArgumentsInfo.Type.String:
				// The text is taken as written and not compiled, so quotes would become part of
				// it.
				return new FormulaData(new ContentsString(text));
			case PropertyFormat.ArgumentsInfo.Type.Data:
				return new FormulaData(new ContentsInt(ContentsType.Integer, GetRow(info.table_, text)));
			case PropertyFormat.ArgumentsInfo.Type.User:
				return new FormulaData(ToContents(ReadPropertyArgument(id, index, text, isCall)));
			default:
				return ParseValue(text);
		}
	}

	/// <summary>A row has its name or, where others have the same, "#" and its number.</summary>
	private static int GetRow(DataTable table, string text) =>
		text is ['#', .. var number] && int.TryParse(number, out int id) && table.Rows.ElementAtOrDefault(id) != null
			? id
			: table.GetId(text);

	private static Contents ToContents(FormulaValue value)
	{
		// Must come before ToLong, which would lose the fraction.
		if (value.type_ == FormulaValue.Type.Single)
			return new ContentsFloat(ContentsType.Single, value.ToFloat());
		long number = value.ToLong();
		// The cast changes a number outside the int range, so 3000000000 differs from its cast and
		// becomes a Long.
		return number == (int)number
			? new ContentsInt(ContentsType.Integer, (int)number)
			: new ContentsLong(ContentsType.Long, number);
	}

	[GeneratedRegex(@"\$([0-9]+)$")]
	private static partial Regex Argument();
}
