/*
 * Paints the buttons of game controllers as small square pictures, numbered in the order of
 * BUTTONS. Fill walks through that list, and Paint splits each entry into words to choose between
 * Key, Stick and Cross. Where the other make differs, Fill adds a second picture with the same
 * number, from Sign or from Paint.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>The buttons of game controllers, as small as the letters beside them.</summary>
internal static class Controllers
{
	/// <summary>
	/// Disc, Stick and Cross have middles and edges that are fixed for 12, so they have to change
	/// with it.
	/// </summary>
	private const int SIDE = 12;

	/// <summary>
	/// By the numbers that the game has for them. Each is a key with a sign, or a stick or a cross with a direction.
	/// </summary>
	private static readonly string[] BUTTONS =
	[
		"A", "B", "X", "Y", "stick L", "stick R", "L", "R", "ZL", "ZR", "+", "-",
		"cross left", "cross up", "cross right", "cross down",
		"stick left", "stick up", "stick right", "stick down", "stick left", "stick up", "stick right", "stick down",
		"SL", "SR", "SL", "SR", "cross", "stick L", "stick R",
	];

	/// <summary>The other make has other signs on some.</summary>
	private static readonly string[] OTHER_SIGNS = ["circle", "cross-out", "triangle", "square"];
	/// <summary>
	/// For the buttons 6 to 9, in the same order as L, R, ZL and ZR.
	/// </summary>
	private static readonly string[] OTHER_KEYS = ["L1", "R1", "L2", "R2"];

	public static void Fill(Sheet sheet)
	{
		// The position becomes the number in the name, so repeated entries have to stay where they
		// are. Buttons 0 to 3 get another sign and 6 to 9 another key; the rest have no second
		// picture.
		for (int button = 0; button < BUTTONS.Length; button++)
		{
			sheet.Add($"button-{button:00}", Paint(BUTTONS[button]));
			if (button < OTHER_SIGNS.Length)
				sheet.Add($"other-{button:00}", Sign(OTHER_SIGNS[button]));
			else if (button - 6 is >= 0 and < 4 and var key)
				sheet.Add($"other-{button:00}", Paint(OTHER_KEYS[key]));
		}
	}

	/// <summary>
	/// A cross may come without a direction, but a stick needs its second word. Anything else is
	/// written on a key as it is.
	/// </summary>
	private static Picture Paint(string button) => button.Split(' ') switch
	{
		["cross", .. var way] => Cross(way is [var direction] ? direction : ""),
		["stick", var sign] => Stick(sign),
		_ => Key(button),
	};

	private static Picture Key(string sign)
	{
		Picture key = new(SIDE, SIDE);
		if (sign.Length == 1)
			Disc(key, Plum, Stone1);
		else
		{
			key.Rounded(0, 1, SIDE, 10, 2, Plum);
			key.Rounded(1, 2, SIDE - 2, 7, 1, Stone1);
		}
		Picture letters = SmallLetters.Paint(sign, White);
		// The + 1 puts an odd pixel on the left: letters 5 wide have 4 free columns before them
		// and 3 behind.
		key.Paste(letters, (SIDE - letters.Width + 1) / 2, 3);
		return key;
	}

	private static Picture Sign(string name)
	{
		Picture key = new(SIDE, SIDE);
		Disc(key, Plum, Stone1);
		key.Paste(name switch
		{
			"circle" => new Picture("..##.. .#..#. #....# #....# .#..#. ..##..", "#", Red3),
			"cross-out" => new Picture("#....# .#..#. ..##.. ..##.. .#..#. #....#", "#", Blue3),
			"triangle" => new Picture("..##.. ..##.. .#..#. .#..#. ######", "#", Teal2),
			_ => new Picture("###### #....# #....# #....# ######", "#", Pink2),
		}, 3, 3);
		return key;
	}

	private static Picture Stick(string sign)
	{
		Picture stick = new(SIDE, SIDE);
		Disc(stick, Plum, Stone2);
		stick.Ellipse(6, 6, 4, 4, Stone1);
		// A single letter is the stick's name, and anything longer has to be a direction, or Arrow
		// throws.
		if (sign.Length == 1)
			stick.Paste(SmallLetters.Paint(sign, White), 5, 3);
		else
			stick.Paste(Arrow(sign, White), 3, 3);
		return stick;
	}

	private static Picture Cross(string direction)
	{
		Picture cross = new(SIDE, SIDE);
		cross.Rounded(3, 0, 6, SIDE, 1, Plum);
		cross.Rounded(0, 3, SIDE, 6, 1, Plum);
		cross.Rect(4, 1, 4, 10, Stone2);
		cross.Rect(1, 4, 10, 4, Stone2);
		// The last case serves "down" and also no direction at all, for which nothing is lit
		// below.
		var (x, y) = direction switch { "left" => (1, 4), "up" => (4, 1), "right" => (8, 4), _ => (4, 8) };
		if (direction != "")
			cross.Rect(x, y, direction is "left" or "right" ? 3 : 4, direction is "left" or "right" ? 4 : 3, Yellow);
		return cross;
	}

	/// <summary>6 x 6, with a free edge where it points from.</summary>
	private static Picture Arrow(string direction, Colour colour)
	{
		// Only this one is drawn. Transposing swaps rows and columns, so the tip moves from the
		// top to the left, and mirroring takes it to the right.
		Picture up = new("...... ..##.. .####. ###### ...... ......", "#", colour);
		return direction switch
		{
			"up" => up,
			"down" => up.UpsideDown(),
			"left" => up.Transposed(),
			"right" => up.Transposed().Mirrored(),
			_ => throw new ArgumentException($"{direction} is no direction."),
		};
	}

	private static void Disc(Picture picture, Colour rim, Colour face)
	{
		picture.Ellipse(6, 6, 6, 6, rim);
		// Flatter than the rim and half a pixel higher, which leaves .9 of the rim above and 1.9
		// below, like the side of a raised button.
		picture.Ellipse(6, 5.5, 5, 4.6, face);
	}
}
