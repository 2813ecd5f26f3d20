using System.Linq;
using zorva.framework.script;

namespace Content.Tables;

/// <summary>Writes a compiled script as it stands in the source of a table.</summary>
internal static class ScriptText
{
	private static readonly string[] KEYWORDS = ["", "IF", "ELSE IF", "ELSE", "END IF", "RETURN"];

	/// <param name="script">The compiled script.</param>
	/// <param name="isConditions">Is it a list of conditions?</param>
	public static string[] Write(ScriptData script, bool isConditions) =>
		isConditions && script.Codes is [{ type_: ScriptType.Return, formula_: { } tests }]
			? [.. Expression.Read(tests)!.Tests.Select(test => test.ToString())]
			: [.. script.Codes.Select(WriteLine)];

	private static string WriteLine(ScriptCode code)
	{
		Expression? expression = code.formula_ == null ? null : Expression.Read(code.formula_);
		return code.type_ == ScriptType.Formula
			? expression!.ToLine()
			: $"{KEYWORDS[(int)code.type_]} {expression}".TrimEnd();
	}
}
