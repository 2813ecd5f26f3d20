using System.Collections.Generic;
using System.Linq;
using zorva.framework.map.data;

namespace Content.Maps;

/// <summary>The words of texts on maps, each at the place of its value.</summary>
internal static class Words
{
	public static readonly string[] WAYS = ["given", "open", "closed", "through"];
	public static readonly string[] DIRECTIONS = ["up", "right", "down", "left"];
	public static readonly string[] QUEUE_POINTS = ["outside", "node"];
	public static readonly string[] QUEUE_LOGICS = ["auto", "meandering", "straight"];
	public static readonly string[] LAYERS = ["", "behind", "before"];

	/// <summary>What a step is: closed, open, half open, left to what lies below, weakly open.</summary>
	public const string STEPS = "xoh-w";

	public const string FREE_AND_BLOCKED = ".#";

	/// <summary>The cells of a grid, or one for all if they are equal.</summary>
	public static string Write<T>(IEnumerable<IEnumerable<T>> rows)
	{
		string[][] cells = [.. rows.Select(row => row.Select(cell => $"{cell}").ToArray())];
		return FrameSet.IsEven(cells) ? cells[0][0] : string.Join(" / ", cells.Select(row => string.Join(' ', row)));
	}

	public static string WriteSteps(ChipStructure.Cost[] steps) => string.Concat(steps.Select(step => STEPS[(int)step]));

	public static string WriteGroups(int[] groups) => groups.Length == 0 ? "-" : string.Join(',', groups);
}
