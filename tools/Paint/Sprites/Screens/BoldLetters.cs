using System.Collections.Generic;
using System.Linq;

namespace Paint;

/// <summary>
/// Small letters as fat as the game's digits, which are 5 x 7, in a light colour with a dark rim. The zero is a thin ring, or it
/// would look like a gem where it stands alone.
/// </summary>
internal static class BoldLetters
{
	private static readonly Dictionary<char, string> SHAPES = new()
	{
		['0'] = ".###. #...# #...# #...# #...# #...# .###.",
		['1'] = "..##. .###. ..##. ..##. ..##. ..##. .####",
		['2'] = ".###. ##.## ...## ..##. .##.. ##... #####",
		['3'] = "####. ...## ...## .###. ...## ...## ####.",
		['4'] = "...## ..### .#.## ##.## ##### ...## ...##",
		['5'] = "##### ##... ####. ...## ...## ##.## .###.",
		['6'] = ".###. ##... ####. ##.## ##.## ##.## .###.",
		['7'] = "##### ...## ...## ..##. ..##. .##.. .##..",
		['8'] = ".###. ##.## ##.## .###. ##.## ##.## .###.",
		['9'] = ".###. ##.## ##.## .#### ...## ...## .###.",
		['A'] = ".###. ##.## ##.## ##### ##.## ##.## ##.##",
		['B'] = "####. ##.## ##.## ####. ##.## ##.## ####.",
		['C'] = ".#### ##... ##... ##... ##... ##... .####",
		['D'] = "####.. ##.##. ##..## ##..## ##..## ##.##. ####..",
		['E'] = "##### ##... ##... ####. ##... ##... #####",
		['F'] = "##### ##... ##... ####. ##... ##... ##...",
		['G'] = ".#### ##... ##... ##.## ##.## ##.## .####",
		['I'] = "## ## ## ## ## ## ##",
		['K'] = "##.## ##.## ####. ###.. ####. ##.## ##.##",
		['L'] = "##... ##... ##... ##... ##... ##... #####",
		['M'] = "##...## ###.### ####### ##.#.## ##...## ##...## ##...##",
		['N'] = "##..## ###.## ###### ##.### ##..## ##..## ##..##",
		['O'] = ".###. ##.## ##.## ##.## ##.## ##.## .###.",
		['P'] = "####. ##.## ##.## ####. ##... ##... ##...",
		['R'] = "####. ##.## ##.## ####. ###.. ##.## ##.##",
		['S'] = ".#### ##... ###.. .###. ..### ...## ####.",
		['T'] = "###### ..##.. ..##.. ..##.. ..##.. ..##.. ..##..",
		['U'] = "##.## ##.## ##.## ##.## ##.## ##.## .###.",
		['V'] = "##.## ##.## ##.## ##.## .###. .###. ..#..",
		['W'] = "##...## ##...## ##...## ##.#.## ####### ###.### ##...##",
		['X'] = "##.## ##.## .###. ..#.. .###. ##.## ##.##",
		['!'] = "## ## ## ## .. ## ##",
		['?'] = ".###. ##.## ...## ..##. ..##. ..... ..##.",
		[' '] = ".. .. .. .. .. .. ..",
	};

	public static string Shape(char letter) => SHAPES[letter];

	/// <summary>Its letters stand so close that they share their rims.</summary>
	public static Picture Write(string text, Colour upper, Colour lower, Colour rim)
	{
		string[][] letters = [.. text.Select(letter => SHAPES[letter].Split(' '))];
		return Paint(string.Join('\n', letters[0].Select((_, row) => string.Join('.', letters.Select(rows => rows[row])))), upper, lower, rim);
	}

	/// <summary>Any shape in the same way: its upper rows are lighter, and a rim runs round it and into its holes.</summary>
	public static Picture Paint(string shape, Colour upper, Colour lower, Colour rim)
	{
		const int UPPER_ROWS = 3;
		Picture sign = new(shape, "#", lower);
		Picture outlined = new(sign.Width + 2, sign.Height + 2);
		foreach (var (x, y, _) in sign.Pixels())
			outlined[x + 1, y + 1] = y < UPPER_ROWS ? upper : lower;
		outlined.Outline(rim);
		return outlined;
	}
}
