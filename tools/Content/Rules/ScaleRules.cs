/*
 * Checks that each scale has all its steps in order, with rising values, and that some grade
 * reaches the highest possible score.
 */
using System.Linq;
using data;

namespace Content.Rules;

/// <summary>Levels, ranks and grades.</summary>
internal sealed class ScaleRules : RuleSet<SuuchiTableData>
{
	public ScaleRules()
	{
		Each(row => row.type_ switch
		{
			SuuchiTableData.TYPE_0 or SuuchiTableData.TYPE_2 => FindFault(row, 1, 8),
			SuuchiTableData.TYPE_1 => FindFault(row, 1, SuuchiTableData.MAX_RANK),
			SuuchiTableData.TYPE_3 => FindFault(row, 0, 5),
			_ => "belongs to no scale",
		});
		Some("has to be a grade for the best score", row => row.type_ == SuuchiTableData.TYPE_3 && row.values_[1] == int.MaxValue);
	}

	/// <summary>The steps of a scale come one after the other, each with a higher value than the last.</summary>
	private static string? FindFault(SuuchiTableData row, int first, int last)
	{
		// Nothing catches exceptions for this kind of rule, so the length is tested before values
		// are read.
		int[][] steps = SuuchiTableData.GetSuuchiTable(row.type_);
		// Arrays are compared by reference, so this finds the row's own place. In a scale from 1,
		// index 2 has to hold step 3.
		int index = System.Array.IndexOf(steps, row.values_);
		return row.values_.Length != 2 ? "needs a step and its value"
			: steps.Length != last - first + 1 || row.values_[0] != first + index ? $"needs the steps {first} to {last} of its scale"
			: index > 0 && row.values_[1] <= steps[index - 1].ElementAtOrDefault(1) ? "needs a higher value than the step before"
			: null;
	}
}
