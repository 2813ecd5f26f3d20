using System;

namespace zorva.framework.formula;

/// <param name="Name">How it is written.</param>
/// <param name="Priority">The larger, the tighter it binds.</param>
/// <param name="Arithmetic">Does it compute, rather than compare, join or assign?</param>
public readonly record struct Operator(string Name, int Priority, bool Arithmetic)
{
	// Indexes of the table below, which compiled expressions hold.
	public const int SUBSTITUTION = 0;
	public const int OR = 1;
	public const int AND = 2;
	public const int EQUAL = 3;
	public const int NOT_EQUAL = 4;
	public const int GREATER = 5;
	public const int GREATER_EQUAL = 6;
	public const int LESS = 7;
	public const int LESS_EQUAL = 8;
	public const int ADDITION = 9;
	public const int SUBTRACT = 10;
	public const int MULTIPLY = 11;
	public const int DIVISION = 12;
	public const int SURPLUS = 13;

	/// <summary>The only one without a left side.</summary>
	public const int NOT = 14;

	public static readonly Operator[] data =
	[
		new("=", 1, false),
		new("||", 2, false),
		new("&&", 3, false),
		new("==", 4, false),
		new("!=", 4, false),
		new(">", 4, false),
		new(">=", 4, false),
		new("<", 4, false),
		new("<=", 4, false),
		new("+", 5, true),
		new("-", 5, true),
		new("*", 6, true),
		new("/", 6, true),
		new("%", 6, true),
		new("!", 7, true),
	];

	public static bool GetOperator(string s, out Operator op)
	{
		int index = GetIndex(s);
		op = index < 0 ? default : data[index];
		return index >= 0;
	}

	public override string ToString() => Name;

	internal static int GetIndex(string s) => Array.FindIndex(data, op => op.Name == s);
}
