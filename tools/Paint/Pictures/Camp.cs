/*
 * Composes a scene of the camp in layers, each painted over the one before. PaintGround makes a
 * new picture with the map, the road marks and the flowers; PaintCampsite stands buildings, trees,
 * people and animals on it; Paint adds smoke, a speech balloon, earnings and the bars. Each step
 * returns the picture it was given by the one below, so a call paints everything anew and the
 * caller may draw on the result.
 */
using static Paint.Colour;

namespace Paint;

/// <summary>The camp by day, as the player sees it.</summary>
internal static class Camp
{
	/// <summary>
	/// It has 21 columns and 20 rows. At 48 x 24 pixels a cell that spreads over 984 x 492 pixels,
	/// far more than the 427 x 240 that Reference can show, so the corners stay out of sight. The
	/// places of things, flowers and road marks are pixels, not cells: whoever shifts the map must
	/// shift them as well.
	/// </summary>
	private const string MAP =
		"""
		.....................
		.....................
		wwwwwwwwwwwwwwwwwwwww
		wwwwwwwwwwwwwwwwwwwww
		wwwwwwwwwwwwwwwwwwwww
		hhhhhhh...p..........
		hhhhhhh...p..........
		hhhhhhh...p..........
		hhhhhhh...p..........
		hhhhhhh...pppppp.....
		hhhhhhh...p...33.....
		..........p...33.....
		..........p1122......
		..........p1122......
		..........p..........
		..........p..........
		rrrrrrrrrrrrrrrrrrrrr
		rrrrrrrrrrrrrrrrrrrrr
		.....................
		.....................
		""";

	/// <summary>Two colours in turn, and the middle of each flower.</summary>
	private static readonly (Colour Even, Colour Odd, (int X, int Y)[] Places)[] FLOWER_BEDS =
	[
		(Pink2, White, [(182, 120), (187, 122), (185, 121), (167, 117), (190, 119), (189, 113), (178, 115)]),
		(Yellow, White, [(254, 138), (241, 135), (248, 142), (260, 134), (261, 134), (256, 134), (240, 141)]),
		(Red3, Yellow, [(140, 91), (160, 98), (142, 99), (149, 96), (140, 99), (153, 99), (158, 92)]),
		(White, Pink2, [(355, 85), (362, 85), (356, 93), (337, 92), (346, 90), (337, 85), (341, 94)]),
		(White, Yellow, [(5, 116), (24, 118), (9, 112), (14, 116), (3, 116), (21, 117), (1, 118)]),
	];

	public static Picture Paint()
	{
		Picture picture = PaintCampsite();
		// These come in a Stand of their own, after the whole campsite, to lie over it. The
		// balloon shares its x of 259 with the listener who sits at 259, 147; if one moves, so
		// must the other.
		picture.Stand(
			(Props.Smoke(), 118, 70),
			(Interface.Balloon("Yum!"), 259, 119),
			(Interface.Earnings("+120"), 371, 81));
		Interface.PaintBars(picture, "person", "The Rivers family pitched a tent.");
		return picture;
	}

	/// <summary>The map without what lies over it.</summary>
	public static Picture PaintCampsite()
	{
		Picture picture = PaintGround();
		// Each pair is the spot where the sprite's anchor comes, not its corner. Mirrored turns
		// the anchor as well, so a thing can look the other way without a new place. The list runs
		// only roughly from back to front: the hut at 163 comes before the listener at 147.
		picture.Stand(
			(Props.Jetty(), 328, 62),
			(Animals.Duck().Mirrored(), 392, 31),
			(Trees.Fir(), 206, 23),
			(Trees.Fir(), 71, 28),
			(Trees.Reeds(), 302, 42),
			(Animals.Duck(), 419, 50),
			(Trees.RoundTree(), 173, 45),
			(Cast.Angler.Paint(fromBehind: true).Mirrored(), 347, 61),
			(Props.FishingRod(20, 16, -2).Mirrored(), 348, 54),
			(Trees.Bush(berries: Red3), 230, 61),
			(Props.FishSign(), 295, 67),
			(Trees.RoundTree().Mirrored(), 89, 58),
			(Trees.Fir(), 133, 61),
			(Trees.Fir(), 39, 81),
			(Trees.RoundTree().Mirrored(), 5, 95),
			(Props.Rock(), 397, 100),
			(Buildings.Lodge().Mirrored(), 213, 117),
			(Trees.Reeds(), 417, 104),
			(Props.Clothesline(), 45, 108),
			(Cast.Diner.Paint(Pose.Sit), 345, 108),
			(Props.PicnicTable(), 323, 118),
			(Trees.Fir(), 424, 118),
			(Props.Lantern(), 183, 131),
			(Props.Fence(4), -25, 141),
			(Props.LogSeat().Mirrored(), 260, 145),
			(Props.LogSeat(), 220, 146),
			(Buildings.Hut().Mirrored(), 121, 163),
			(Cast.Listener.Paint(Pose.Sit), 259, 147),
			(Cast.Hiker.Paint(Pose.Step, fromBehind: true).Mirrored(), 172, 154),
			(Cast.Storyteller.Paint(Pose.Sit).Mirrored(), 222, 147),
			(Props.Campfire(), 239, 155),
			(Props.Cooler(), 195, 160),
			(Buildings.Shop(), 381, 180),
			(Props.Woodpile(), 261, 168),
			(Cast.Girl.Paint(Pose.OtherStep, fromBehind: true).Mirrored(), 130, 174),
			(Tents.RidgeTent(), 198, 189),
			(Trees.Bush(), 417, 184),
			(Cast.Customer.Paint(Pose.Step, fromBehind: true), 368, 185),
			(Props.PitchNumber(2), 267, 188),
			(Cast.Warden.Paint().Mirrored(), 111, 188),
			(Props.Gate(), 71, 190),
			(Props.PitchNumber(1), 157, 190),
			(Props.Chair(), 176, 197),
			(Vehicles.Car().Mirrored(), 36, 198),
			(Tents.DomeTent(), 237, 211),
			(Tents.BellTent(), 309, 216),
			(Animals.Dog(1), 370, 207),
			(Cast.Neighbour.Paint(Pose.Wave), 199, 208),
			(Cast.Boy.Paint(Pose.Step), 395, 209));
		return picture;
	}

	private static Picture PaintGround()
	{
		Picture picture = new(Interface.SCREEN_WIDTH, Interface.SCREEN_HEIGHT);
		Ground.PaintMap(picture, MAP, 213, -120);
		// Each mark starts 24 pixels right of the last and 12 below it, half a cell both ways, and
		// so follows the slant of the road.
		foreach (var (x, y) in ((int, int)[])[(4, 183), (28, 195), (52, 207)]) // the middle of the road
			picture.Slope(x, y, 12, 1, Stone4, 2);
		foreach (var (even, odd, places) in FLOWER_BEDS)
			for (int i = 0; i < places.Length; i++)
			{
				// Flowers 0, 2, 4 and 6 of a bed get the even colour, the three between them the
				// odd one.
				var (x, y) = places[i];
				// A darker row goes under the flower first. For the place 182, 120 it covers 181
				// to 183 in row 122, and the flower's upper left corner comes to 181, 119.
				picture.Row(x - 1, y + 2, 3, Grass2);
				picture.Paste(Ground.Flower(i % 2 == 0 ? even : odd), x - 1, y - 1);
			}
		return picture;
	}
}
