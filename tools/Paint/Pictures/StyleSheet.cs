/*
 * Paints one tall picture that explains the style: colours, ground, trees, how a hut is built,
 * tents, people and interface. Paint makes the sheet and hands it to one method for each section,
 * together with the y where that section starts. Most sections put a heading there, go down 18
 * pixels and show their examples on a panel. The examples come from the same painters that fill
 * the game's sheets, so a change there shows up here. Places are fixed numbers, and nothing moves
 * when a section grows.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>A labelled sheet that shows how things are built.</summary>
internal static class StyleSheet
{
	/// <summary>
	/// The margin on the left. Full panels are 412 wide and end at 418, which leaves the same 6 on
	/// the right of the 424.
	/// </summary>
	private const int LEFT = 6;

	/// <summary>
	/// PaintInterface lays them out 11 to a row. These 22 fill both rows of its panel; one more
	/// would land below it.
	/// </summary>
	private static readonly string[] ICONS =
	[
		"coin", "heart", "star", "sun", "moon", "calendar", "tent", "dome-tent", "cabin", "campfire", "lantern",
		"kitchen", "fish", "wood", "leaf", "paw", "person", "letter", "map", "hammer", "gear", "shopping",
	];

	/// <summary>
	/// The 11 x 11 cells would take 528 x 264 pixels, but only a window of 86 x 84 is shown.
	/// </summary>
	private const string MAP =
		"""
		...........
		wwwwwwwwwww
		wwwwwwwwwww
		....p......
		....p......
		ppppp......
		....p......
		....p......
		....p......
		....p......
		...........
		""";

	public static Picture Paint()
	{
		// Reference enlarges exactly this size, so its numbers must change along with these. The
		// last section ends at 770, 6 above the lower edge.
		Picture picture = new(424, 776, Cream);
		PaintPalette(picture, 6);
		PaintGround(picture, 46);
		PaintTrees(picture, 156);
		PaintHut(picture, 260);
		PaintPlanes(picture, 402);
		PaintTents(picture, 518);
		PaintPeople(picture, 608);
		PaintInterface(picture, 708);
		return picture;
	}

	private static void PaintHeading(Picture picture, int x, int y, string text)
	{
		// Leaves 6 pixels on either side of the text, which starts at x + 6: a text of 40 gets a
		// box of 52.
		int width = Letters.Width(text, bold: true) + 12;
		picture.Rounded(x, y, width, 15, 2, Leaf1);
		// Set in by 1 and only 12 of 15 high, it leaves a dark rim of one row above and two below,
		// so the heading looks raised.
		picture.Rounded(x + 1, y + 1, width - 2, 12, 1, Teal1);
		picture.Row(x + 2, y + 1, width - 4, Teal2);
		picture.Write(x + 6, y + 2, text, White, shadow: Leaf2, bold: true);
	}

	private static void PaintLabel(Picture picture, int middle, int y, string text) =>
		picture.Write(middle - Letters.Width(text) / 2, y, text, Ink);

	/// <summary>A piece of meadow, or of snow, to show things on.</summary>
	private static void PaintPanel(
		Picture picture, int x, int y, int width, int height, bool snow = false,
		params ReadOnlySpan<(int X, int Y, int Radius)> patches)
	{
		// Patches are counted from the panel's corner and come last, in the lightest of the three
		// colours, so they lie on the ground colour.
		var (rim, ground, light) = snow ? (Stone3, Stone4, White) : (Grass2, Grass3, Lawn);
		picture.Rounded(x, y, width, height, 3, rim);
		picture.Rounded(x + 1, y + 1, width - 2, height - 2, 2, ground);
		foreach (var patch in patches)
			picture.Ellipse(x + patch.X, y + patch.Y, patch.Radius, 2.6, light);
	}

	private static void PaintPalette(Picture picture, int y)
	{
		const int WIDTH = 6;
		PaintHeading(picture, LEFT, y, "Palette");
		int x = LEFT;
		foreach (var (_, colours) in Palette.Families)
		{
			// The frame goes first, and the colours cover all but a rim of one pixel: four colours
			// of 6 need a frame of 26 x 16.
			picture.Rect(x - 1, y + 17, WIDTH * colours.Length + 2, 16, Wood1);
			foreach (Colour colour in colours)
			{
				picture.Rect(x, y + 18, WIDTH, 14, colour);
				x += WIDTH;
			}
			// Both frames reach one pixel into these 3, so a single column of the sheet stays free
			// between families.
			x += 3;
		}
	}

	private static void PaintGround(Picture picture, int y)
	{
		PaintHeading(picture, LEFT, y, "Ground: one cell is 48 x 24");
		// The digits choose the form of a cell: 000 111 000 gives a straight path or road, 000 011
		// 010 a bend.
		Neighbours along = new("000 111 000");
		Neighbours everywhere = new("111 111 111");
		PaintCells(picture, y + 20,
			("plain", Ground.Meadow()), ("patch", Ground.Meadow(Grass.Patch)), ("tuft", Ground.Meadow(Grass.Tuft)),
			("flowers", Ground.Meadow(Grass.Flowers)), ("pitch", Ground.Pitch(new("000 010 000"))),
			("hill: 12", Ground.Hill(Ground.Meadow())));
		PaintCells(picture, y + 64,
			("path", Ground.Path(along)), ("bend", Ground.Path(new("000 011 010"))),
			("far bank", Ground.Water(new("000 111 111"))), ("near bank", Ground.Water(new("111 111 000"))),
			("open", Ground.Water(everywhere, 1)), ("road", Ground.Road(along)));
		// A picture of its own cuts the map off at the window's edge; painted straight onto the
		// sheet, it would run over the other examples. The frame is one pixel larger on each side.
		Picture view = new(86, 84);
		Ground.PaintMap(view, MAP, 40, -52);
		picture.Rect(331, y + 17, 88, 86, Wood2);
		picture.Paste(view, 332, y + 18);
	}

	private static void PaintCells(Picture picture, int y, params ReadOnlySpan<(string Name, Sprite Cell)> cells)
	{
		// Cells 48 wide, 54 apart, leave 6 between them. The sixth stands at 304 and ends at 328,
		// just before the map's frame at 331, so a row has no room for a seventh.
		int x = 34;
		foreach (var (name, cell) in cells)
		{
			// The meadow comes first on the same spot, so that grass shows wherever the cell
			// itself is empty.
			picture.Stand((Ground.Meadow(), x, y), (cell, x, y));
			PaintLabel(picture, x, y + 28, name);
			x += 54;
		}
	}

	private static void PaintTrees(Picture picture, int y)
	{
		PaintHeading(picture, LEFT, y, "One tree, four seasons");
		PaintHeading(picture, 262, y, "Fir");
		y += 18;
		foreach (Season season in Enum.GetValues<Season>())
		{
			// The season's number is its column, so the four must count from 0 to 3. Panels of 61
			// leave 2 between them, and the last ends at 256, before the firs at 262.
			int x = LEFT + 63 * (int)season;
			PaintPanel(picture, x, y, 61, 66, season == Season.Winter, (14, 14, 8), (31, 37, 8), (48, 16, 8));
			PaintLitter(picture, x, y, season);
			picture.Stand((Trees.RoundTree(season), x + 30, y + 59));
			PaintLabel(picture, x + 30, y + 69, $"{season}".ToLowerInvariant());
		}
		PaintPanel(picture, 262, y, 76, 66);
		PaintPanel(picture, 342, y, 76, 66, snow: true, (14, 18, 9), (60, 42, 10));
		picture.Stand((Trees.Fir(), 300, y + 61), (Trees.Fir(snowy: true), 380, y + 61));
		PaintLabel(picture, 300, y + 69, "summer");
		PaintLabel(picture, 380, y + 69, "winter");
	}

	/// <summary>What lies under a tree.</summary>
	private static void PaintLitter(Picture picture, int x, int y, Season season)
	{
		(int X, int Y)[] places = season switch
		{
			Season.Summer => [(8, 50), (50, 54), (46, 10)],
			Season.Winter => [(8, 51), (48, 55), (10, 21)],
			_ => [.. Enumerable.Range(0, 11).Select(i => (5 + 23 * i % 50, 44 + 7 * i % 18))],
		};
		// Summer and winter have three chosen places; the other seasons get 11 from a formula,
		// scattered but the same on each run. Place 3, for example, is 5 + 69 % 50 = 24 across and
		// 44 + 21 % 18 = 47 down. The marks are used in turn, beginning again when they run out,
		// so there must be at least one.
		Picture[] marks = Ground.Litter(season);
		for (int i = 0; i < places.Length; i++)
			picture.Paste(marks[i % marks.Length], x + places[i].X, y + places[i].Y);
	}

	private static void PaintHut(Picture picture, int y)
	{
		PaintHeading(picture, LEFT, y, "A hut on 2 x 2 cells, in four steps");
		y += 18;
		PaintPanel(picture, LEFT, y, 412, 104);
		var (gable, side) = Buildings.HutWalls(finished: false);
		Picture roof = Carpentry.ShingledRoof(gable, side, Ramp.Red);
		// Only the size is taken from the real gable. A new picture is a full rectangle, so the
		// slanting top has to be cut afterwards.
		Picture plainGable = new(gable.Width, gable.Height, Wood4);
		plainGable.CutGable();
		Picture plainSide = new(side.Width, side.Height, Wood3);
		Picture plainRoof = Carpentry.Roof(gable, side, Red3);
		// Outline changes the sprite itself. Step 3 therefore needs a house of its own, or step 2
		// would show the outline too.
		Sprite outlined = Carpentry.House(gable, side, roof);
		outlined.Outline();
		(string Name, Sprite House)[] steps =
		[
			("1 flat planes", Carpentry.House(plainGable, plainSide, plainRoof, finished: false)),
			("2 rows and eaves", Carpentry.House(gable, side, roof)),
			("3 outline", outlined),
			("4 details", Buildings.Hut()),
		];
		foreach (var (i, (name, house)) in steps.Index())
		{
			int x = LEFT + 52 + 102 * i;
			// The four lines mark the ground of 2 x 2 cells, a diamond 96 wide and 48 high: two
			// rise from its lowest corner at y + 97, two fall from its top at y + 50. The house is
			// painted after them, with its spot at the lowest corner.
			foreach (int across in (int[])[-48, 48])
			{
				picture.Slope(x, y + 97, across, -1, Grass5);
				picture.Slope(x, y + 50, across, 1, Grass5);
			}
			picture.Stand((house, x, y + 98));
			PaintLabel(picture, x, y + 107, name);
		}
	}

	private static void PaintPlanes(Picture picture, int y)
	{
		PaintHeading(picture, LEFT, y, "How it is done: paint each plane flat, then skew it");
		y += 18;
		picture.Rounded(LEFT, y, 412, 92, 3, Earth3);
		// Each plane is shown flat, then an arrow, then skewed. A slant of 1 falls one row in two
		// columns and -1 rises as much, so a side 40 wide ends 20 rows higher than it began; that
		// is why the skewed side starts lower than the flat one.
		var (gable, side) = Buildings.HutWalls();
		Picture roof = Carpentry.ShingledRoof(gable, side, Ramp.Red);

		picture.Paste(gable, 14, y + 8);
		PaintArrow(picture, 55, y + 32);
		picture.Skew(gable, 69, y + 4, 1);
		picture.Write(14, y + 78, "2 columns: 1 row down", Ink);

		picture.Paste(side, 128, y + 35);
		PaintArrow(picture, 169, y + 44);
		picture.Skew(side, 183, y + 48, -1);
		picture.Write(146, y + 78, "1 row up", Ink);

		picture.Paste(roof, 240, y + 8);
		PaintArrow(picture, 287, y + 32);
		picture.Skew(roof, 302, y + 27, -1, lean: 2);
		picture.Write(240, y + 78, "1 up, and 2 right in 5 rows", Ink);
	}

	private static void PaintArrow(Picture picture, int x, int y)
	{
		picture.Rect(x, y + 2, 5, 3, Wood2);
		// The head's columns are 7, 5, 3 and 1 high, each starting a row lower, so its tip lies in
		// row y + 3, the middle of the shaft.
		for (int i = 0; i < 4; i++)
			picture.Column(x + 5 + i, y + i, 7 - 2 * i, Wood2);
	}

	private static void PaintTents(Picture picture, int y)
	{
		PaintHeading(picture, LEFT, y, "Tents");
		PaintHeading(picture, 150, y, "Mirrored");
		PaintHeading(picture, 262, y, "Car, dog, fire");
		y += 18;
		PaintPanel(picture, LEFT, y, 138, 64);
		PaintPanel(picture, 150, y, 106, 64);
		PaintPanel(picture, 262, y, 156, 64);
		picture.Stand(
			(Tents.RidgeTent(), 39, y + 52), (Tents.DomeTent(), 105, y + 58),
			(Tents.RidgeTent().Mirrored(), 203, y + 52),
			(Vehicles.Car(), 288, y + 48),
			(Animals.Dog(0).Mirrored(), 332, y + 24), (Animals.Dog(1).Mirrored(), 332, y + 50),
			(Props.Campfire(0), 363, y + 42), (Props.Campfire(1), 397, y + 42));
	}

	private static void PaintPeople(Picture picture, int y)
	{
		PaintHeading(picture, LEFT, y, "People: 15 wide, 22 high");
		y += 18;
		PaintPanel(picture, LEFT, y, 412, 74);
		// Everyone appears twice at the same x, from the front in the upper row and from behind in
		// the lower. Show only collects them, and one Stand paints them all.
		int frontY = y + 29;
		int backY = y + 62;
		// A changed copy; the camper of the cast keeps his own headgear for the walking frames
		// below.
		Person hatted = Cast.Camper with { Headgear = Headgear.Straw };
		List<(Sprite, int, int)> people = [(hatted.Paint(), 172, frontY)];
		// A walk goes through Stand twice, between the two steps. The pose is passed for both
		// rows; the calls below that name one pose use it only in front, so the runner sits there
		// but stands when seen from behind.
		foreach (var (i, pose) in ((Pose[])[Pose.Step, Pose.Stand, Pose.OtherStep, Pose.Stand]).Index())
			Show(Cast.Camper, 20 + 20 * i, pose, pose);
		Show(Cast.Sister, 224, Pose.Step);
		Show(Cast.Gardener, 252);
		Show(Cast.Musician, 280);
		Show(Cast.Warden with { Headgear = Headgear.None }, 308, Pose.Wave);
		Show(Cast.Scout, 336);
		Show(Cast.Runner, 364, Pose.Sit);
		Show(Cast.Backpacker, 392);
		picture.Stand(people);
		picture.Paste(Cast.Camper.PaintBody(), 104, y + 6);
		picture.Paste(Cast.Camper.PaintHead(), 122, y + 6);
		picture.Paste(hatted.PaintHat(), 142, y + 10);
		picture.Write(106, y + 37, "body + head + hat", Ink);
		picture.Write(106, y + 52, "left: walk, 4 frames", Ink);

		void Show(Person person, int x, Pose pose = Pose.Stand, Pose poseFromBehind = Pose.Stand)
		{
			people.Add((person.Paint(pose), x, frontY));
			people.Add((person.Paint(poseFromBehind, fromBehind: true), x, backY));
		}
	}

	private static void PaintInterface(Picture picture, int y)
	{
		PaintHeading(picture, LEFT, y, "Icons 16 x 16");
		PaintHeading(picture, 262, y, "Interface");
		y += 18;
		picture.Rounded(LEFT, y, 250, 44, 3, Earth3);
		// Icon 13, for example, is third in the second row: 12 + 2 * 22 = 56 across and 24 below
		// y.
		foreach (var (i, name) in ICONS.Index())
			picture.Paste(Icons.Icon(name), 12 + i % 11 * 22, y + 4 + i / 11 * 20);
		// The four buttons stand 3 apart, and their widths make the last end at 418, in line with
		// the panels above.
		picture.Paste(Interface.Button(38, 19, "Build"), 262, y);
		picture.Paste(Interface.Button(38, 19, "Build", isPressed: true), 303, y);
		picture.Paste(Interface.Button(34, 19, "Back", ButtonKind.Back), 344, y);
		picture.Paste(Interface.Button(37, 19, "Start", ButtonKind.Start), 381, y);
		picture.Paste(Interface.PageArrow(), 262, y + 25);
		picture.Paste(Interface.PageArrow().Mirrored(), 280, y + 25);
		picture.Paste(Interface.PageArrow(isEnabled: false).Mirrored(), 298, y + 25);
		picture.Paste(Interface.Gauge(46, 9, .7), 320, y + 28);
		picture.Paste(Interface.Gauge(46, 9, .4, isRed: true), 372, y + 28);
	}
}
