using System;
using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>The logo: fat letters, drawn with a round brush along their strokes.</summary>
internal static class Logo
{
	private const string TENT =
		"""
		............Rr............
		...........Rcer...........
		...........Rcer...........
		..........RRRrrr..........
		..........RcRrer..........
		.........RRcRrerr.........
		.........RRcRrerr.........
		........RRRcRrerrr........
		........RRccRreerr........
		.......RRRcRRrrerrr.......
		.......RRRcYoyrerrr.......
		......RRRcYoooyeerrr......
		......RRRcYoooyeerrr......
		......RRRcYoooyeerrr......
		.....RRRccYoooyeeerrr.....
		.....RRRcYoooooyeerrr.....
		....RRRRcYoooooyeerrrr....
		....RRRccYoooooyeeerrr....
		...RRRRcYoooooooyeerrrr...
		...RRRRcYoooooooyeerrrr...
		..RRRRRcYoooooooyeerrrrr..
		..RRRRcYoooooooooyeerrrr..
		.RRRRRcYoooooooooyeerrrrr.
		.RRRRRcYoooooooooyeerrrrr.
		RRRRRccYoooooooooyeeerrrrr
		RRRRRcYoooooooooooyeerrrrr
		""";

	public static Picture Paint()
	{
		Picture letters = new(246, 75);
		WriteWord(letters, "HAPPY".Select(letter => FatLetters.Letter(letter, 22, 3.2, White, Straw, Yellow, Orange)), 72, 4, .9);
		WriteWord(letters, "CAMPGROUND".Select(letter => letter switch
		{
			'A' => TentLetter(),
			'O' => LogLetter(),
			_ => FatLetters.Letter(letter, 26, 3.3, White, White, Cream, Earth3),
		}), 4, 37, .25);
		return Frame(letters);
	}

	/// <summary>The name in Japanese, in a picture of the same size.</summary>
	public static Picture PaintJapanese()
	{
		Picture letters = new(246, 75);
		WriteWord(letters, "ハッピー".Select(letter => letter switch
		{
			'ピ' => Ringed(Upper('ヒ')),
			'ッ' => Upper(letter, 2.6),
			_ => Upper(letter),
		}), 58, 4, .8);
		WriteWord(letters, "キャンプ場".Select(letter => letter switch
		{
			'プ' => Ringed(Lower('フ')),
			'場' => Lower(letter, 1.8),
			_ => Lower(letter),
		}), 33, 35, .3);
		return Frame(letters);

		static Picture Upper(char letter, double brush = 3.3) => FatLetters.Letter(letter, 27, brush, White, Straw, Yellow, Orange);

		static Picture Lower(char letter, double brush = 3.5) => FatLetters.Letter(letter, 31, brush, White, White, Cream, Earth3);
	}

	/// <summary>A light rim outside, a dark one within, and a lower edge for depth.</summary>
	private static Picture Frame(Picture letters) =>
		FatLetters.Rim(letters, (White, 9, 3, 2), (Wood1, 5, 3, 1), (Wood2, 5, 2, 1), (Wood1, 5, 0, 1));

	/// <summary>An A, whose slopes let the next letter come closer.</summary>
	private static Picture TentLetter()
	{
		Picture tent = new(TENT, "RrceoYy", Red3, Red2, Cream, Earth3, Wood1, Straw, Yellow);
		Picture picture = new(tent.Width + FatLetters.GAP - 1, tent.Height);
		picture.Paste(tent, 0, 0);
		return picture;
	}

	/// <summary>An O, with the rings of a tree.</summary>
	private static Picture LogLetter()
	{
		const int WIDTH = 23;
		const int HEIGHT = 26;
		Picture picture = new(WIDTH + FatLetters.GAP, HEIGHT);
		foreach (var (share, colour) in ((double, Colour)[])
			[(1, Wood2), (.84, Wood5), (.7, Wood4), (.6, Wood5), (.42, Wood4), (.3, Wood5), (.14, Wood3)])
			picture.Ellipse(WIDTH / 2.0, HEIGHT / 2.0, share * WIDTH / 2, share * HEIGHT / 2, colour);
		picture.Line(14, 9, 16, 7, Wood3);
		return picture;
	}

	/// <summary>Makes a P of an H, with the end of a log.</summary>
	private static Picture Ringed(Picture letter)
	{
		Picture ringed = new(letter.Width + 3, letter.Height);
		ringed.Paste(letter, 0, 0);
		int x = letter.Width - 2;
		ringed.Ellipse(x, 5, 7, 7, None);
		ringed.Ellipse(x, 5, 5, 5, Wood2);
		ringed.Ellipse(x, 5, 4, 4, Wood5);
		ringed.Ellipse(x, 5, 2, 2, Wood3);
		return ringed;
	}

	/// <summary>The outer letters hang lower, by the square of their distance from the middle.</summary>
	private static void WriteWord(Picture picture, IEnumerable<Picture> word, int x, int y, double bend)
	{
		Picture[] letters = [.. word];
		foreach (var (i, letter) in letters.Index())
		{
			picture.Paste(letter, x, y + (int)Math.Round(bend * Math.Pow(i - (letters.Length - 1) / 2.0, 2)));
			x += letter.Width;
		}
	}
}
