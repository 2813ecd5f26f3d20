using System;
using form;
using zorva.vessa.io;
using zorva.vessa.ui;

namespace ui;

public partial class AppData
{
	public const int GRADE_F = 1;
	public const int GRADE_E = 2;
	public const int GRADE_D = 3;
	public const int GRADE_C = 4;
	public const int GRADE_B = 5;
	public const int GRADE_A = 6;
	public const int GRADE_S = 7;
	public const int GRADE_END = 8;

	/// <summary>By the grades; there is none of 0.</summary>
	public static readonly string[] GRADE_NAME = ["", "F", "E", "D", "C", "B", "A", "S"];

	/// <summary>How popular the camp is.</summary>
	public static readonly string[] RANK_NAME =
	[
		"F", "F+", "E", "E+", "D", "D+", "C", "C+", "B", "B+", "A", "A+", "AA", "AA+", "AAA", "AAA+", "S", "S+", "SS", "SS+", "SSS",
	];

	/// <summary>A number with a comma after each group of three digits.</summary>
	[Obsolete("Nothing in the game calls this. MyFormBase.Comma does it.")]
	public static string CommaSeparate(long value) => MyFormBase.Comma(value);

	/// <summary>What to tell the player after a request has failed.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public string GetHttpErrorText() =>
		Http.GetErrorText() is { Length: > 0 } text ? text : Language.LT("通信を許可し電波状況\nを確認して下さい");
}
