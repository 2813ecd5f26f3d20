using System.Collections.Generic;
using System.Linq;
using zorva.framework.formula;

namespace zorva.framework.script;

// What a script does or asks for, so that others can tell the player.
public partial class ScriptData
{
	/// <summary>
	/// The first call of a property: its id and its arguments. Without a call the first read, with the numbers behind it. Null
	/// without either.
	/// </summary>
	/// <param name="propertyId">-1 for any.</param>
	public int[] GetProperty(int propertyId) => GetCalls(propertyId).FirstOrDefault() ?? GetReads(propertyId).FirstOrDefault();

	/// <summary>All calls of a property or, without any, all reads; null without either.</summary>
	/// <param name="propertyId">-1 for any.</param>
	public int[][] GetProperties(int propertyId)
	{
		int[][] calls = [.. GetCalls(propertyId)];
		int[][] found = calls.Length > 0 ? calls : [.. GetReads(propertyId)];
		return found.Length > 0 ? found : null;
	}

	private IEnumerable<int[]> GetCalls(int propertyId) =>
		from code in Codes
		where code.type_ == ScriptType.Formula
		from element in code.formula_.Contents
		where element.Type == ContentsType.Call && (propertyId == -1 || element.ToInt() == propertyId)
		select (int[])[element.ToInt(), .. (element.Arguments ?? []).Select(ToNumber)];

	/// <summary>A text is its number in the text table.</summary>
	private static int ToNumber(FormulaData argument) => argument.Contents is [ContentsString text]
		? text.ToInt()
		: ScriptEngine.formula_._calculate(argument, null, null).ToInt();

	private IEnumerable<int[]> GetReads(int propertyId)
	{
		List<int> read = null;
		foreach (Contents element in Codes.Where(code => code.formula_ != null).SelectMany(code => code.formula_.Contents))
		{
			if (element.Type == ContentsType.Property)
			{
				if (read != null)
					yield return [.. read];
				read = propertyId == -1 || element.ToInt() == propertyId
					? [element.ToInt(), .. GetIntegers((element.Arguments ?? []).SelectMany(argument => argument.Contents))]
					: null;
			}
			else
				read?.AddRange(GetIntegers([element]));
		}
		if (read != null)
			yield return [.. read];
	}

	private static IEnumerable<int> GetIntegers(IEnumerable<Contents> elements) =>
		elements.Where(element => element.Type == ContentsType.Integer).Select(element => element.ToInt());
}
