/*
 * Paints small signs and adds them to a sheet under names put together from a prefix and a key,
 * such as "opinion-star" or "grade-07". Fill drives it all: it walks the tables of opinions,
 * seasons and faces, then adds medals, scores, tick boxes and arrows one group after another.
 * Shapes are strings with one word for each row of pixels. BoldLetters paints those with an
 * outline, Icons those whose characters stand for several colours, and the private methods set the
 * result on a plate, a disc or a shield.
 */
using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>Signs for how good something is, for seasons, and small things that fly about.</summary>
internal static class Marks
{
	/// <summary>From the worst to the best.</summary>
	private static readonly (string Name, string Shape, Colour Light, Colour Face)[] OPINIONS =
	[
		(
			"none",
			"........... ........... ........... ........... .#########. .#########. ........... ........... ........... ...........",
			Stone4, Stone3),
		(
			"cross",
			"##.......## ####...#### .####.####. ..#######.. ...#####... ...#####... ..#######.. .####.####. ####...#### ##.......##",
			Water4, Blue3),
		(
			"triangle",
			".....#..... ....###.... ...#####... ...#####... ..###.###.. ..##...##.. .###...###. .#########. ########### ...........",
			Straw, Yellow),
		(
			"circle",
			"...#####... ..#######.. .###...###. ###.....### ##.......## ##.......## ###.....### .###...###. ..#######.. ...#####...",
			Skin1, Red3),
		(
			"target",
			"...#####... ..#######.. .##.....##. ##..###..## ##.#####.## ##.#####.## ##..###..## .##.....##. ..#######.. ...#####...",
			Skin1, Red3),
		(
			"star",
			".....#..... .....#..... ....###.... ########### .#########. ..#######.. ..#######.. .#########. .###...###. ##.......##",
			White, Yellow),
		(
			"heart",
			".##.....##. ####...#### ########### ########### ########### .#########. ..#######.. ...#####... ....###.... .....#.....",
			Pink3, Red3),
	];

	/// <summary>
	/// Each symbol has nine rows of nine characters, which Season centres on its plate; a larger
	/// one must still fit into 13 x 12, the smaller of the two plates.
	/// </summary>
	private static readonly (string Name, string Symbol, Colour Plate, Colour Edge)[] SEASONS =
	[
		("spring", "..PP.PP.. .PPPPPPP. PPPPyPPPP PPPyyyPPP .PPPyPPP. ..PPPPP.. .PPPPPPP. .PPP.PPP. ..P...P..", White, Pink1),
		("summer", "....O.... .O..O..O. ..OyyyO.. ..yYYyy.. OOyYyyyOO ..yyyyy.. ..OyyyO.. .O..O..O. ....O....", Water4, Water1),
		("autumn", "....R.... ..R.R.R.. ..RRRRR.. R.RRRRR.R RRRRRRRRR .RRRRRRR. ..RRRRR.. .RR.d.RR. ....d....", Straw, Wood2),
		("winter", "....w.... .w..w..w. ..w.w.w.. ...www... wwwwwwwww ...www... ..w.w.w.. .w..w..w. ....w....", Blue3, Blue1),
	];

	/// <summary>
	/// Five rows of eight characters, which Face lays on columns 2 to 9 and rows 4 to 8 of its
	/// disc. Other sizes would need another offset there.
	/// </summary>
	private static readonly Dictionary<string, string> FACES = new()
	{
		["sad"] = ".i....i. .i....i. ........ ..iiii.. .i....i.",
		["calm"] = ".i....i. .i....i. ........ .iiiiii. ........",
		["glad"] = ".i....i. i.i..i.i ........ i......i .iiiiii.",
	};

	public static void Fill(Sheet sheet)
	{
		foreach (var (name, shape, light, face) in OPINIONS)
			sheet.Add($"opinion-{name}", BoldLetters.Paint(shape, light, face, Palette.Outline(face)));
		foreach (var (name, symbol, plate, edge) in SEASONS)
		{
			sheet.Add($"season-{name}", Season(13, 12, Icons.Paint(symbol), plate, edge));
			// Painted a second time because the loop below recolours the picture itself. The
			// symbol becomes a flat shape in a single grey before it goes on the grey plate.
			Picture grey = Icons.Paint(symbol);
			foreach (var (x, y, _) in grey.Pixels())
				grey[x, y] = Stone2;
			sheet.Add($"season-{name}-off", Season(13, 12, grey, Stone4, Stone2));
			sheet.Add($"season-{name}-large", Season(17, 17, Icons.Paint(symbol), plate, edge));
		}
		foreach (var (name, features) in FACES)
			sheet.Add($"mood-{name}", Face(features));
		sheet.EndRow();
		// From 0, which has no number yet, to 20. Two digits in the name keep the grades in order
		// when sorted as text.
		for (int grade = 0; grade <= 20; grade++)
			sheet.Add($"grade-{grade:00}", Medal(grade));
		// The letter is painted as a capital, but the name is lowered as a whole, so "S" ends up
		// as "score-s".
		foreach (var (name, light, face, rim) in ((string, Colour, Colour, Colour)[])
		[
			("E", Stone4, Stone3, Stone1), ("D", Grass5, Grass4, Leaf1), ("C", White, Teal2, Leaf1), ("B", White, Blue3, Blue1),
			("A", Skin1, Red3, Red1), ("S", Straw, Yellow, Wood1),
		])
			sheet.Add($"score-{name}".ToLowerInvariant(), Score(name, light, face, rim));

		sheet.Add("unticked", CheckBox(isTicked: false));
		sheet.Add("ticked", CheckBox(isTicked: true));
		sheet.Add("question", BoldLetters.Write("?", White, Water4, Water1));
		sheet.Add("shout", BoldLetters.Paint(".### .### .### .### .### .### .##. .... .##. .##.", Skin1, Red3, Red1));
		sheet.Add("shout-blue", BoldLetters.Paint(".### .### .### .### .### .### .##. .... .##. .##.", White, Blue3, Blue1));
		foreach (var (name, light, face) in ((string, Colour, Colour)[])
			[("pink", Pink3, Pink2), ("green", Grass5, Grass3), ("orange", Yellow, Orange), ("yellow", Straw, Yellow)])
			sheet.Add($"mini-star-{name}", BoldLetters.Paint(
				"...#... ...#... ####### .#####. ..###.. .##.##. .#...#.", light, face, Palette.Outline(face)));
		sheet.Add("mini-heart", BoldLetters.Paint(".##.##. ####### ####### .#####. ..###.. ...#...", Pink3, Red3, Red1));
		sheet.Add("rise", Arrow(Skin1, Red3));
		// Turned over after painting, so the light and the outline turn with the shape.
		sheet.Add("fall", Arrow(Blue3, Water4).UpsideDown());
		sheet.Add("in-season", Arrow(Straw, Orange));
	}

	/// <summary>
	/// Centres a symbol on a plate with a rim. The symbol must not be larger than the plate, or the
	/// offsets turn negative.
	/// </summary>
	private static Picture Season(int width, int height, Picture symbol, Colour plate, Colour edge)
	{
		Picture season = new(width, height);
		season.Rounded(0, 0, width, height, 2, edge);
		// One pixel smaller on each side, so that much of the edge colour stays visible as a rim.
		season.Rounded(1, 1, width - 2, height - 2, 1, plate);
		// Whole-number division leaves an odd spare row below: on a plate 12 high, a symbol 9 high
		// starts at row 1, with two rows under it.
		season.Paste(symbol, (width - symbol.Width) / 2, (height - symbol.Height) / 2);
		return season;
	}

	private static Picture Face(string features)
	{
		Picture face = new(12, 12);
		// Three discs, each over the last. The yellow one ends at about 10.1 and the orange one at
		// 11, so a crescent of orange is left below as shade.
		face.Ellipse(6, 6, 6, 6, Wood1);
		face.Ellipse(6, 6, 5, 5, Orange);
		face.Ellipse(6, 5.5, 5, 4.6, Yellow);
		face.Paste(Icons.Paint(features), 2, 4);
		return face;
	}

	/// <summary>Of wood, bronze, silver, gold and jewels, five grades each.</summary>
	private static Picture Medal(int grade)
	{
		// Rounds up to steps of five, so that 0 stands alone: 1 to 5 give 1, 6 to 10 give 2, 11 to
		// 15 give 3, and 16 to 20 give 4, which the last case takes.
		var (rim, dark, face, light) = ((grade + 4) / 5) switch
		{
			0 => (Plum, Stone2, Stone3, Stone4),
			1 => (Wood1, Wood3, Wood4, Wood5),
			2 => (Plum, Stone2, Stone4, White),
			3 => (Wood1, Orange, Yellow, Straw),
			_ => (Leaf1, Teal1, Teal2, Water4),
		};
		Picture medal = new(19, 20);
		// The ribbon goes first, since the disc begins at row 2 and has to cover the lower ends of
		// it.
		medal.Paste(new("rr..rr rr..rr rrrrrr rrrrrr", "r", Red2), 6, 0);
		medal.Ellipse(9.5, 11, 9.5, 9, rim);
		// The dark disc reaches lower than the face and shows as shade below; the light one begins
		// higher than the second face and shows as a gleam above. Another order would hide one of
		// them.
		medal.Ellipse(9.5, 11, 8.5, 8, dark);
		medal.Ellipse(9.5, 10.4, 8.5, 7.4, face);
		medal.Ellipse(9.5, 9.8, 7, 6.4, light);
		medal.Ellipse(9.5, 10.8, 7, 6.2, face);
		Picture number = BoldLetters.Write(grade == 0 ? "?" : $"{grade}", White, White, rim);
		// The added 1 puts an odd spare column on the left: with 7 columns to spare, 4 lie before
		// the number and 3 after it.
		medal.Paste(number, (medal.Width - number.Width + 1) / 2, 6);
		return medal;
	}

	/// <summary>A shield, hardly higher than the line of text that it stands in.</summary>
	private static Picture Score(string letter, Colour light, Colour face, Colour rim)
	{
		Picture shield = new(15, 16);
		// The same shield twice, the second ending two rows higher, so the darker colour remains
		// as a lower edge. Both keep clear of the border to leave room for the rim.
		shield.Polygon([(1, 1), (14, 1), (14, 11), (7.5, 15.4), (1, 11)], Palette.Darker(face));
		shield.Polygon([(1, 1), (14, 1), (14, 9), (7.5, 13.4), (1, 9)], face);
		shield.Row(1, 1, 13, light);
		shield.Outline(rim);
		shield.Paste(BoldLetters.Write(letter, White, White, rim), 4, 3);
		return shield;
	}

	/// <summary>
	/// The box fills columns 0 to 10 and begins at row 1. Column 11 is left free because the tick
	/// sticks out there.
	/// </summary>
	private static Picture CheckBox(bool isTicked)
	{
		Picture box = new(12, 12);
		box.Rounded(0, 1, 11, 11, 1, Wood2);
		box.Rect(1, 2, 9, 9, White);
		box.Row(1, 2, 9, Stone4);
		if (!isTicked)
			return box;
		// The dark tick comes first and one row lower; the brighter one then covers all but its
		// lower edge.
		foreach (var (x, y, colour) in ((int, int, Colour)[])[(0, 1, Red1), (0, 0, Red2)])
		{
			// Each stroke is drawn twice, one column apart, to make it two pixels wide.
			box.Line(2, 5 + y, 4, 8 + y, colour);
			box.Line(3, 5 + y, 5, 8 + y, colour);
			box.Line(5, 8 + y, 10, 1 + y, colour);
			box.Line(6, 8 + y, 11, 1 + y, colour);
		}
		return box;
	}

	/// <summary>
	/// Points up; Fill turns it over for "fall".
	/// </summary>
	private static Picture Arrow(Colour light, Colour face) => BoldLetters.Paint(
		"....#.... ...###... ..#####.. .#######. ######### ...###... ...###... ...###... ...###...", light, face, Palette.Outline(face));
}
