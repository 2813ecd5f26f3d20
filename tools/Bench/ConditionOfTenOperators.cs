/*
 * Evaluates one condition 100,000 times through Formula and through compiled C#, and returns how
 * many times longer the former takes. Parsing happens once, in a field, and is not part of the
 * time. Both loops write the same arguments array before each evaluation.
 */
using System;
using System.Runtime.CompilerServices;
using zorva.framework.formula;

namespace Bench;

/// <summary>A condition of ten different operators, compiled as those of tables, against the same in C#.</summary>
internal sealed class ConditionOfTenOperators : IMeasurement
{
	private const int COUNT = 100_000;

	private readonly FormulaData condition_ = Formula.Parse("$0 * 3 + $1 - 2 >= 10 && $2 / $3 % 5 != 1 || $0 == $3");
	private readonly int[] arguments_ = [0, 5, 18, 3];

	public string Name => "condition-of-ten-operators";
	public double Limit => 20;

	public double Measure()
	{
		// Times mean something only if both sides count the same.
		if (CountTables() != CountCode())
			throw new InvalidOperationException("The two conditions differ");
		return Time(CountTables) / Time(CountCode);
	}

	private static double Time(Func<int> count) => Timing.Least(clock =>
	{
		clock.Start();
		count();
		clock.Stop();
	});

	private int CountTables()
	{
		var met = 0;
		for (var i = 0; i < COUNT; i++)
		{
			// Runs from 0 to 15. As 18 / 3 % 5 is 1, the part before || never holds, and only 3
			// meets the condition, through $0 == $3.
			arguments_[0] = i & 15;
			met += Formula.Calculate(condition_, arguments_).ToBoolean() ? 1 : 0;
		}
		return met;
	}

	private int CountCode()
	{
		var met = 0;
		for (var i = 0; i < COUNT; i++)
		{
			arguments_[0] = i & 15;
			met += IsMet(arguments_) ? 1 : 0;
		}
		return met;
	}

	/// <summary>
	/// Keeps a real call, so that the compiler can't merge the condition into the loop and simplify
	/// it there.
	/// </summary>
	[MethodImpl(MethodImplOptions.NoInlining)]
	private static bool IsMet(int[] a) => (a[0] * 3 + a[1] - 2 >= 10 && a[2] / a[3] % 5 != 1) || a[0] == a[3];
}
