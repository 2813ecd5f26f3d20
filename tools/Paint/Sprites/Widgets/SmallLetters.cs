/*
 * Paints short words in tiny capitals, by making a picture of each letter from its rows of dots
 * and setting these side by side.
 */
using System.Collections.Generic;
using System.Linq;

namespace Paint;

/// <summary>Capitals and signs of 5 pixels for small keys and marks. They stand 1 pixel apart.</summary>
internal static class SmallLetters
{
	public const int HEIGHT = 5;

	/// <summary>
	/// Each shape has five rows parted by spaces, and all rows of a shape are equally long. Widths
	/// differ, from 2 for a blank to 5 for M and W.
	/// </summary>
	private static readonly Dictionary<char, string> SHAPES = new()
	{
		[' '] = ".. .. .. .. ..",
		['A'] = ".#. #.# ### #.# #.#",
		['B'] = "##. #.# ##. #.# ##.",
		['C'] = ".## #.. #.. #.. .##",
		['E'] = "### #.. ##. #.. ###",
		['G'] = ".## #.. #.# #.# .##",
		['H'] = "#.# #.# ### #.# #.#",
		['L'] = "#.. #.. #.. #.. ###",
		['M'] = "#...# ##.## #.#.# #...# #...#",
		['N'] = "#..# ##.# #.## #..# #..#",
		['O'] = ".#. #.# #.# #.# .#.",
		['P'] = "##. #.# ##. #.. #..",
		['R'] = "##. #.# ##. #.# #.#",
		['S'] = ".## #.. .#. ..# ##.",
		['W'] = "#...# #...# #.#.# ##.## #...#",
		['X'] = "#.# #.# .#. #.# #.#",
		['Y'] = "#.# #.# .#. .#. .#.",
		['Z'] = "### ..# .#. #.. ###",
		['1'] = ".# ## .# .# .#",
		['2'] = "##. ..# .#. #.. ###",
		['+'] = "... .#. ### .#. ...",
		['-'] = "... ... ### ... ...",
	};

	public static Picture Paint(string text, Colour colour)
	{
		// A letter without a shape, such as any small one, throws a KeyNotFoundException.
		Picture[] letters = [.. text.Select(letter => new Picture(SHAPES[letter], "#", colour))];
		// The last letter needs no gap after it, hence the -1. "NEW" takes 4 + 3 + 5 and two gaps,
		// so 14.
		Picture word = new(letters.Sum(letter => letter.Width + 1) - 1, HEIGHT);
		int x = 0;
		foreach (Picture letter in letters)
		{
			word.Paste(letter, x, 0);
			x += letter.Width + 1;
		}
		return word;
	}
}
