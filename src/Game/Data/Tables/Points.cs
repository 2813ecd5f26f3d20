using System;
using System.Collections.Generic;

namespace data;

/// <summary>Points for research come in pairs: their kind, and how many.</summary>
internal static class Points
{
	/// <summary>The pairs of all kinds of which there are any.</summary>
	public static List<int[]> Pair(params ReadOnlySpan<int> points)
	{
		List<int[]> pairs = [];
		for (int kind = 0; kind < points.Length; kind++)
		{
			if (points[kind] > 0)
				pairs.Add([kind, points[kind]]);
		}
		return pairs;
	}
}
