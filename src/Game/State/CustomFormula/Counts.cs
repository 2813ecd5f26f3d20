using System;
using System.Collections.Generic;

namespace ui.formula;

// What takes long to count is counted once in a frame, however many conditions ask.
public partial class CustomFormula
{
	private static readonly Dictionary<int, int> counts_ = [];

	/// <summary>Comes with each frame of the camp and the shop.</summary>
	public static void ResetCacheNum() => counts_.Clear();

	/// <param name="id">The word that asks.</param>
	private static int Count(int id, Func<int> count)
	{
		if (!counts_.TryGetValue(id, out int number))
			counts_[id] = number = count();
		return number;
	}
}
