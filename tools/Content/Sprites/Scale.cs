using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using zorva.vessa.ui;

namespace Content.Sprites;

/// <summary>
/// How large a pixel of the art is to the code that draws with it: <paramref name="Over"/> / <paramref name="Under"/>.
/// </summary>
internal readonly partial record struct Scale(int Over, int Under)
{
	public static readonly Scale One = new(1, 1);

	/// <summary>What in a key is a length or a place.</summary>
	private static readonly int[] LENGTHS =
		[Seb.SP_U, Seb.SP_V, Seb.SP_W, Seb.SP_H, Seb.SP_TRANS_X, Seb.SP_TRANS_Y];

	private Scale Reversed => new(Under, Over);

	/// <summary>Null when the text is no scale, as "3/2" and "2" are.</summary>
	public static Scale? Parse(string text)
	{
		int[] numbers = [.. text.Split('/').Select(part => int.TryParse(part, out int number) ? number : 0)];
		return numbers.Length <= 2 && numbers.All(number => number is > 0 and < 100)
			? Reduce(numbers[0], numbers.ElementAtOrDefault(1) is > 0 and int under ? under : 1)
			: null;
	}

	/// <summary>The scale of a picture whose options tell the size that the code sees.</summary>
	public static Scale Find(string options, int width) =>
		Size.Match(options) is { Success: true } size ? Reduce(int.Parse(size.Groups[1].Value), width) : One;

	/// <summary>The option that tells it.</summary>
	public string ToOption(int width, int height) => this == One ? "" : $",{width * Over / Under}x{height * Over / Under}";

	/// <summary>Null when the result isn't whole.</summary>
	public int? Apply(int length) => length * Over % Under == 0 ? length * Over / Under : null;

	/// <summary>Null when something in the keys doesn't come out whole.</summary>
	public int[][]? Apply(IEnumerable<int[]> keys)
	{
		int[][] scaled = [.. keys.Select(key => key.ToArray())];
		foreach (int[] key in scaled)
		{
			foreach (int field in LENGTHS)
			{
				if (Apply(key[field]) is not { } length)
					return null;
				key[field] = length;
			}
		}
		return scaled;
	}

	/// <summary>Takes keys back to the pixels of the art.</summary>
	public int[][] Undo(int[][] keys) => Reversed.Apply(keys) ?? keys;

	public override string ToString() => Under == 1 ? $"{Over}" : $"{Over}/{Under}";

	private static Scale Reduce(int over, int under)
	{
		int divisor = Enumerable.Range(1, under).Last(number => over % number == 0 && under % number == 0);
		return new Scale(over / divisor, under / divisor);
	}

	/// <summary>A size for every language.</summary>
	[GeneratedRegex(@"(?<=,)(\d+)x\d+")]
	private static partial Regex Size { get; }
}
