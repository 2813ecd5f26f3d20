using System.Collections.Generic;
using System.Linq;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.script;

namespace Content.Rules;

/// <summary>The scripts of all tables.</summary>
internal static class Scripts
{
	/// <summary>The first arguments with which a word is called anywhere: mostly the ids of rows.</summary>
	public static HashSet<int> FindCalled(int word) =>
	[
		.. from table in DataManager.Tables
			from column in table.Columns
			where column.FieldType == typeof(ScriptData)
			from row in table.Rows
			where row != null
			from call in GetCalls((ScriptData?)column.GetValue(row))
			where call[0] == word && call.Length > 1
			select call[1],
	];

	/// <summary>All that a script may do, whichever way it takes: words and their arguments.</summary>
	public static IEnumerable<int[]> GetCalls(ScriptData? script) =>
		ScriptData.CheckEmpty(script) || !HasCalls(script!) ? [] : script!.GetProperties(-1);

	/// <summary>Scripts without any tell what they ask for instead.</summary>
	private static bool HasCalls(ScriptData script) => script.Codes.Where(code => code.type_ == ScriptType.Formula)
		.SelectMany(code => code.formula_.Contents).Any(element => element.Type == ContentsType.Call);
}
