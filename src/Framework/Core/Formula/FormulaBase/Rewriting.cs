using System.Text.RegularExpressions;

namespace zorva.framework.formula;

// Whoever writes tables may use full-width signs, percentages and a command form. They become plain operators and brackets
// before anything else, each rule working on what those before it have left.
public abstract partial class FormulaBase
{
	/// <summary>Marks a "!" that begins an operand.</summary>
	private const string NOT_MARK = "{！}";

	/// <summary>The expression in plain operators. Lines are joined by "and".</summary>
	private static string Rewrite(string expression)
	{
		string text = expression.Replace(';', ' ').Replace("\r\n", "\n").Replace("\n", " && ").Replace(" ", "").Replace("\u3000", "")
			.Replace('×', '*').Replace('÷', '/').Replace('＋', '+').Replace('－', '-')
			.Replace("<>", "!=").Replace("=>", ">=").Replace("=<", "<=");
		text = And().Replace(text, "$1&&$2");
		text = Or().Replace(text, "$1||$2");
		text = CompoundAssignment().Replace(text, "$1 = $1 $2 ($3)");
		text = UnaryMinus().Replace(text, "$1(0-$2)");
		text = Not().Replace(text, "$1" + NOT_MARK + "$2");
		text = PercentMore().Replace(text, "($1$2$1*$3/100)$4");
		text = PercentOf().Replace(text, "($1*$3/100)$4");
		text = text.Replace("[", "");
		for (int end; (end = text.IndexOf(']')) >= 0;)
			text = $"@{text[..end]}({text[(end + 1)..]})";
		return text;
	}

	[GeneratedRegex("([^a-zA-Z_])AND([^a-zA-Z_])")]
	private static partial Regex And();

	[GeneratedRegex("([^a-zA-Z_])OR([^a-zA-Z_])")]
	private static partial Regex Or();

	[GeneratedRegex(@"([^!=|&><+\-*/%()\s]+)\s*([+\-*/])\s*=\s*(.*)")]
	private static partial Regex CompoundAssignment();

	[GeneratedRegex(@"(^|[=|&><+\-*/%(])\s*-([^!=|&><+\-*/%()]+)")]
	private static partial Regex UnaryMinus();

	[GeneratedRegex(@"(^|[|[=|&><+\-*/%(])\s*!([^=|&><+\-*/%])")]
	private static partial Regex Not();

	[GeneratedRegex(@"([^!=|&><+\-*/%()]+)([+\-])([^+\-]+)%([+\-*/%]|$)")]
	private static partial Regex PercentMore();

	[GeneratedRegex(@"([^!=|&><+\-*/%()]+)(の)([^+\-]+)%([+\-*/%]|$)")]
	private static partial Regex PercentOf();
}
