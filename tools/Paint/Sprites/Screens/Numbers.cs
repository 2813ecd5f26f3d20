using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>Digits, and the signs that stand beside them. Each kind has a colour that tells what is counted.</summary>
internal static class Numbers
{
	/// <summary>
	/// The code knows signs by their places after the digits: comma, nothing, plus, minus, money, people, percent, pieces, dot, animals,
	/// slash, times, gold, nothing, number of times, points. Only Japanese names people and pieces.
	/// </summary>
	private static readonly string?[] BOLD =
	[
		.. "0123456789".Select(digit => BoldLetters.Shape(digit)),
		".. .. .. .. .. ## ## .# #.",
		null,
		"..... ..#.. ..#.. ##### ..#.. ..#.. .....",
		"..... ..... ..... ##### ##### ..... .....",
		"..#.. .#### ##... .###. ...## ####. ..#..",
		"..... ..... ..... ..... ..... ..... .....",
		"##..# ##.## ...#. ..##. .##.. ##.## #..##",
		"..... ..... ..... ..... ..... ..... .....",
		".. .. .. .. .. ## ##",
		"#.#.# #.#.# ..... .###. ##### ##### ##.##",
		"....# ...## ...#. ..##. ..#.. .##.. ##...",
		"..... ##.## ##### .###. ##### ##.## .....",
		".###. ##### ##.## ##.## ##.## ##### .###.",
		null,
		"..... ##.## ##### .###. ##### ##.## .....",
		"####. ##.## ##.## ####. ##... ##... ##...",
	];

	/// <summary>What Japanese players read in place of some signs.</summary>
	private static readonly Dictionary<int, string> JAPANESE = new()
	{
		[14] = "##.## ##.## .###. ##### ..#.. ##### ..#..",
		[15] = "..#.. ..#.. ..#.. .###. .#.#. ##.## #...#",
		[17] = "..... ##### ...## ...## ...## ##### .....",
		[19] = "##### #.#.# #.#.# #.#.# ##.## #.... #####",
		[24] = "##### #...# #.#.# #.#.# #...# ##### #...#",
	};

	/// <summary>3 x 5.</summary>
	private static readonly string[] SMALL =
	[
		"### #.# #.# #.# ###", ".#. ##. .#. .#. ###", "### ..# ### #.. ###", "### ..# ### ..# ###", "#.# #.# ### ..# ..#",
		"### #.. ### ..# ###", "### #.. ### #.# ###", "### ..# ..# .#. .#.", "### #.# ### #.# ###", "### #.# ### ..# ###",
		".. .. .. .# #.", "... ... ... ... ...", "... .#. ### .#. ...", "... ... ### ... ...",
	];

	private const string YEAR =
		"""
		..#......
		..######.
		.#..#....
		....#....
		.######..
		.#..#....
		#########
		....#....
		....#....
		....#....
		""";

	private const string MONTH =
		"""
		.######
		.#....#
		.#....#
		.######
		.#....#
		.#....#
		.######
		.#....#
		#.....#
		#....##
		""";

	/// <summary>Dark ones with a white rim stand on paper, and can still be read above the map. Light ones lie on strong colours.</summary>
	private static readonly (string Name, Colour Fill, Colour Outline)[] KINDS =
	[
		("brown", Wood2, White), ("blue", Water1, White), ("red", Red2, White), ("white", White, Blue1), ("dark", Wood1, White),
		("green", Leaf3, White), ("sky", Water2, White),
	];

	public static void Fill(Sheet sheet)
	{
		foreach (var (name, fill, outline) in KINDS)
		{
			sheet.EndRow();
			for (int sign = 0; sign < BOLD.Length; sign++)
			{
				// With a white hole, a fat zero can't be taken for a gem.
				string? shape = sign == 0 && outline == White ? BoldLetters.Shape('O') : BOLD[sign];
				if (shape != null)
					sheet.Add($"{name}-{sign:00}", BoldLetters.Paint(shape, fill, fill, outline));
			}
		}
		foreach (var (name, colour, outline) in ((string, Colour, Colour)[])[("small-yellow", Straw, Wood1), ("small-blue", Water4, Water1)])
		{
			sheet.EndRow();
			foreach (var (sign, shape) in SMALL.Index())
				sheet.Add($"{name}-{sign:00}", BoldLetters.Paint(shape, colour, colour, outline));
		}
		sheet.EndRow();
		for (int digit = 0; digit < 10; digit++)
			sheet.Add($"large-{digit}", Large(digit));
		for (int digit = 0; digit < 10; digit++)
			sheet.Add($"date-{digit}", Date(digit));
		sheet.Add("year", Mark(SmallLetters.Paint("YR", Wood2)));
		sheet.Add("month", Mark(SmallLetters.Paint("MO", Wood2)));
		foreach (var (digit, shape) in SMALL.Take(10).Append("... .#. ... .#. ...").Index())
			sheet.Add($"clock-{digit:00}", BoldLetters.Paint(shape, Ink, Ink, Cream));
		sheet.Add("plus-0", BoldLetters.Paint(BOLD[12]!, Grass5, Grass4, Leaf1));
		sheet.Add("plus-1", BoldLetters.Paint(BOLD[12]!, Straw, Yellow, Wood1));
		// The tent beside the number says it all.
		sheet.Add("groups", new Picture(1, 7));
	}

	public static void FillJapanese(Sheet sheet)
	{
		foreach (var (name, fill, outline) in KINDS)
			foreach (var (sign, shape) in JAPANESE)
				sheet.Add($"{name}-{sign:00}", BoldLetters.Paint(shape, fill, fill, outline));
		sheet.Add("year", Mark(new(YEAR, "#", Wood2)));
		sheet.Add("month", Mark(new(MONTH, "#", Wood2)));
	}

	private static Picture Large(int digit)
	{
		Picture picture = new(8, 12);
		picture.Write(1, 1, $"{digit}", Yellow, rim: Wood1, bold: true);
		foreach (var (x, y, colour) in picture.Pixels())
			if (colour == Yellow && y < 6)
				picture[x, y] = Straw;
		return picture;
	}

	/// <summary>As fat as the digits of the money beside it, with room around it, so that it stands in the middle of the bar.</summary>
	private static Picture Date(int digit)
	{
		Picture picture = new(6, 12);
		picture.Paste(new(BoldLetters.Shape(digit == 0 ? 'O' : (char)('0' + digit)), "#", Ink), 0, 3);
		return picture;
	}

	private static Picture Mark(Picture sign)
	{
		Picture mark = new(sign.Width, 12);
		mark.Paste(sign, 0, 1);
		return mark;
	}
}
