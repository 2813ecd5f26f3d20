using System.Linq;
using System.Text.RegularExpressions;
using zorva.framework.data;

namespace Content.Tables;

/// <summary>The engine of formulas speaks Japanese to developers. Here is what it says to people who write tables.</summary>
internal static class EngineErrors
{
	/// <summary>The engine knows tables by the classes of their rows.</summary>
	private const string NO_ROW = "^(.*) に\"(.*)\"と一致するデータが見つかりません。$";

	private static readonly (string Japanese, string English)[] MESSAGES =
	[
		(@"^数式の解析に失敗 : (.*) By \1$", "\"$1\" means nothing"),
		("^数式の解析に失敗 : (.*) By (.*)$", "\"$1\" means nothing in $2"),
		("^プロパティ引数の数が足りません : (.*)/(.*) By (.*)$", "$3 needs $2 values in its brackets, not $1"),
		("^プロパティ引数の数が多すぎます : (.*)/(.*) By (.*)$", "$3 takes $2 values in its brackets, not $1"),
		("^プロパティ引数が数値じゃありません : (.*)$", "\"$1\" isn't a number"),
		("^プロパティ引数の解析に失敗しました : (.*)$", "\"$1\" can't stand there"),
		("^動作には値がありません : (.*)$", "$1 does something and has no value; whether two things are equal is asked by \"==\""),
	];

	public static string Translate(string message)
	{
		if (Regex.Match(message, NO_ROW) is { Success: true } row
			&& DataManager.Tables.FirstOrDefault(table => table.RowType.Name == row.Groups[1].Value) is { } table)
			return $"{SourceNames.Find(table)} has no row \"{row.Groups[2]}\"";
		foreach ((string japanese, string english) in MESSAGES)
		{
			if (Regex.Match(message, japanese, RegexOptions.Singleline) is { Success: true } match)
				return match.Result(english);
		}
		return message;
	}
}
