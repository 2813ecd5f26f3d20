using System;
using System.Linq;
using zorva.framework.map.data;

namespace Content.Maps;

/// <summary>Writes patterns of joined neighbours row by row, as in "010/011/000", with the model itself in the middle.</summary>
internal static class JoinPattern
{
	/// <summary>Bits of a key for each row.</summary>
	private const int ROW = 5;

	/// <summary>-1 for what is no pattern.</summary>
	public static int Find(string text) => Array.IndexOf([.. Enumerable.Range(0, JoinSet.PATTERNS).Select(Write)], text);

	public static string Write(int pattern)
	{
		int key = MergeChipSet.GetKeyFromId(pattern);
		return string.Join('/', Enumerable.Range(0, 3).Select(y =>
			string.Concat(Enumerable.Range(0, 3).Select(x => (key >> y * ROW + x & 1) == 1 ? '1' : '0'))));
	}
}
