/*
 * Paints the mountains and the sky once for each time of day, by swapping colours rather than
 * drawing anew, and adds a field of stars. Land takes the mountains, sets trees on them and
 * applies the colours of the season; Fill then hands the result to its local Add, which applies
 * those of the hour. The two tables therefore work one after the other: in autumn, Grass3 becomes
 * Moss2 and in the evening Earth1.
 */
using System.Collections.Generic;
using static Paint.Colour;

namespace Paint;

/// <summary>What is seen beyond the edge of the map, by day, in the evening and at night.</summary>
internal static class Horizon
{
	private const int SKY_HEIGHT = 232;

	/// <summary>
	/// A colour that is not listed stays as it is. A pixel is looked up just once, so entries do
	/// not chain: in the evening Water3 ends as Violet2, although Violet2 itself turns into
	/// Violet1.
	/// </summary>
	private static readonly (string Name, Dictionary<Colour, Colour> Colours)[] TIMES =
	[
		("day", []),
		("evening", new()
		{
			[Water2] = Violet1, [Water3] = Violet2, [Water4] = Pink2, [Pink3] = Orange, [Skin1] = Yellow, [White] = Pink3, [Stone4] = Pink2,
			[Violet2] = Violet1, [Blue3] = Pink1, [Blue2] = Plum, [Teal2] = Teal1, [Teal1] = Leaf2, [Leaf3] = Leaf2, [Grass3] = Leaf3,
			[Moss3] = Wood3, [Moss2] = Earth1, [Orange] = Red2, [Wood3] = Wood2, [Frost2] = Violet2, [Frost1] = Violet1,
		}),
		("night", new()
		{
			[Water2] = Ink, [Water3] = Blue1, [Water4] = Water1, [Pink3] = Water1, [Skin1] = Water1, [White] = Stone2, [Cream] = Stone2,
			[Stone4] = Stone1, [Straw] = Water1, [Violet2] = Blue1, [Blue3] = Stone1, [Blue2] = Ink, [Teal2] = Leaf2, [Teal1] = Leaf1,
			[Leaf3] = Leaf1, [Violet1] = Ink, [Grass3] = Grass1, [Moss3] = Leaf2, [Moss2] = Grass1, [Orange] = Wood1, [Wood3] = Leaf1,
			[Frost2] = Stone1, [Frost1] = Blue1,
		}),
	];

	/// <summary>Of the land at the foot of the mountains.</summary>
	private static readonly Dictionary<Season, Dictionary<Colour, Colour>> SEASONS = new()
	{
		[Season.Summer] = [],
		[Season.Autumn] = new() { [Teal2] = Moss3, [Grass3] = Moss2, [Teal1] = Wood3, [Leaf3] = Orange },
		[Season.Winter] = new() { [Teal2] = Frost2, [Grass3] = Frost1, [Leaf3] = White },
	};

	public static void Fill(Sheet sheet, Season season)
	{
		// The night sky gets a copy of its table in which Water3 is None. The mountains use the
		// table itself, where Water3 is Blue1, and it must stay unchanged for later calls.
		foreach (var (name, colours) in TIMES)
		{
			Add($"mountains-{name}", Land(season), colours);
			Picture sky = Landscape.Sky();
			Picture low = new(sky.Width, SKY_HEIGHT);
			low.Paste(sky, 0, SKY_HEIGHT - sky.Height);
			// At night the stars shine through, but not through clouds.
			Add($"sky-{name}", low, name == "night" ? new(colours) { [Water3] = None } : colours);
		}
		Chance chance = new(12);
		Picture stars = new(240, 120);
		for (int i = 0; i < 46; i++)
			stars.Rect(chance.Between(2, 236), chance.Between(2, 114), i % 4 == 0 ? 2 : 1, i % 4 == 0 ? 2 : 1, i % 3 == 0 ? Straw : White);
		sheet.Add("stars", stars);

		void Add(string name, Picture picture, Dictionary<Colour, Colour> colours)
		{
			// The anchor is at the lower left, so strips of different heights stand on the same
			// line.
			Sprite strip = new(picture.Width, picture.Height, (0, picture.Height));
			foreach (var (x, y, colour) in picture.Pixels())
				strip[x, y] = colours.GetValueOrDefault(colour, colour);
			sheet.Add(name, strip, whole: picture.Height == SKY_HEIGHT);
		}
	}

	/// <summary>Groups of trees stand on the meadow, and its near part is greener.</summary>
	private static Picture Land(Season season)
	{
		// In winter the topmost Teal1 pixel of a run turns white, unless white is above it
		// already. The loop reads colours from a second copy, as this one changes meanwhile. Trees
		// come later, or they would be capped too.
		Picture land = Landscape.Mountains();
		if (season == Season.Winter)
			foreach (var (x, y, colour) in Landscape.Mountains().Pixels())
				if (colour == Teal1 && land[x, y - 1] is not (Teal1 or White))
					land[x, y] = White;
		Chance chance = new(21);
		foreach (var (left, y, trees) in ((int, int, int)[])[(34, 137, 4), (96, 131, 3), (176, 139, 5), (248, 133, 3), (318, 140, 5), (404, 134, 4)])
		{
			land.Ellipse(left + 4 * trees, y + 6, 9 * trees, 3, Grass3);
			for (int i = 0; i < trees; i++)
				Scenery.PaintFarTree(land, left + 8 * i, y + 6 - i % 2 * 3, chance.Between(11, 17), Teal1, Leaf3);
		}
		// Has to follow the trees, so that they change with the season as well: their Leaf3 turns
		// orange in autumn and white in winter.
		foreach (var (x, y, colour) in land.Pixels())
			land[x, y] = SEASONS[season].GetValueOrDefault(colour, colour);
		return land;
	}
}
