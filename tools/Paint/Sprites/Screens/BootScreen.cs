/*
 * Paints the pieces of the loading screen onto a sheet: a framed night scene, fire and falling
 * star as frames to lay over it, a lawn that repeats, and a progress bar in two parts. The
 * overlays are as large as the scene without its wood and have an anchor of minus FRAME, so on the
 * scene's own spot they land inside the wood. FIRE_X and FIRE_Y tie the light painted into the
 * scene to the flames laid over it.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>What players see while the game loads: a camp at night, and a bar below it.</summary>
internal static class BootScreen
{
	private const int WIDTH = 166;
	private const int HEIGHT = 100;
	private const int HORIZON = 58;

	/// <summary>Where the camp-fire burns.</summary>
	private const int FIRE_X = 84;
	private const int FIRE_Y = 82;

	/// <summary>How wide the wood round the picture is.</summary>
	private const int FRAME = 5;

	private const int STAR_FRAMES = 10;

	private const int BAR_WIDTH = 120;
	private const int BAR_HEIGHT = 8;

	public static void Fill(Sheet sheet)
	{
		sheet.Add("night", Framed(Night()));
		for (int frame = 0; frame < STAR_FRAMES; frame++)
			sheet.Add($"falling-star-{frame}", FallingStar(frame));
		for (int frame = 0; frame < 2; frame++)
			sheet.Add($"fire-{frame}", Fire(frame));
		sheet.Add("lawn", Lawn());
		sheet.Add("loading", Loading());
		sheet.Add("loaded", Loaded());
	}

	private static Picture Framed(Picture picture)
	{
		// The wood is 5 wide on three sides and 6 below: 166 x 100 becomes 176 x 111.
		Picture framed = Interface.WindowFrame(picture.Width + 2 * FRAME, picture.Height + 2 * FRAME + 1);
		framed.Paste(picture, FRAME, FRAME);
		return framed;
	}

	private static Picture Night()
	{
		Picture night = new(WIDTH, HEIGHT, Blue1);
		Scenery.PaintSkyBand(night, 34, Water1, seed: 2);
		Scenery.PaintSkyBand(night, 50, Violet1, seed: 8);
		Chance chance = new(12);
		for (int x = 5; x < WIDTH; x += 7)
			night[x + chance.Between(-2, 2), chance.Between(3, 36)] = chance.Choice([White, Straw, Violet2]);
		foreach (var (x, y) in ((int, int)[])[(9, 11), (48, 5), (67, 24), (101, 13), (154, 7)])
			night.Paste(new Picture(".s. sws .s.", "sw", Violet2, White), x - 1, y - 1);
		night.Ellipse(136, 18, 9, 9, Straw);
		// A disc in the colour of the sky covers the moon's upper left and leaves a crescent, so
		// it must follow the full disc.
		night.Ellipse(132, 15, 8, 8, Blue1);

		foreach (var (peak, top, slope) in ((int, int, double)[])[(24, 34, .6), (70, 42, .5), (118, 36, .55), (160, 40, .5)])
			for (int x = 0; x < WIDTH; x++)
				night.Column(x, (int)(top + Math.Abs(x - peak) * slope), HEIGHT, Plum);
		for (int x = 2; x < WIDTH; x += 7)
			Scenery.PaintFarTree(night, x + chance.Between(-2, 2), HORIZON + 4, chance.Between(14, 24), Leaf1, Leaf1);

		// Painted by day and then darkened, except where the fire shines.
		Picture camp = new(WIDTH, HEIGHT);
		camp.Rect(0, HORIZON, WIDTH, HEIGHT, Grass3);
		camp.Stand(
			(Trees.Fir(), 15, 74), (Trees.Fir(), 152, 70), (Tents.DomeTent(Ramp.Red), 45, 82), (Tents.RidgeTent().Mirrored(), 128, 82),
			(Trees.Bush(), 8, 98), (Cast.Storyteller.Paint(Pose.Sit), 108, 90),
			(Cast.Scout.Paint(Pose.Sit).Mirrored(), 60, 92), (Animals.Dog(), 128, 94));
		foreach (var (x, y, colour) in camp.Pixels())
		{
			// Heights count double, so the light lies on the ground as a flat ellipse, 60 across
			// but 30 up and down.
			double distance = double.Hypot(x + .5 - FIRE_X, 2 * (y + .5 - FIRE_Y));
			// It goes by place alone, so grass and tent cloth near the fire keep their day colours
			// too. Straight above the fire, row 63 stays bright at a distance of 37, while row 62
			// is darkened by one step.
			bool isPerson = y > 62 && distance < 44;
			int steps = isPerson ? 0 : distance < 60 ? 1 : 2;
			Colour dark = colour;
			for (int i = 0; i < steps; i++)
				dark = Palette.Darker(dark);
			camp[x, y] = dark;
		}
		night.Paste(camp, 0, 0);
		return night;
	}

	private static Sprite Fire(int frame)
	{
		Sprite fire = Props.Campfire(frame);
		Sprite placed = new(WIDTH, HEIGHT, (-FRAME, -FRAME));
		placed.Paste(fire, FIRE_X - fire.Anchor.X, FIRE_Y - fire.Anchor.Y);
		return placed;
	}

	/// <summary>It crosses the sky and goes out.</summary>
	private static Sprite FallingStar(int frame)
	{
		Sprite star = new(WIDTH, HEIGHT, (-FRAME, -FRAME));
		int x = 104 - 8 * frame;
		int y = 6 + 3 * frame;
		// The tail grows and shrinks again: 5, 10, then 14 for frames 2 to 7, then 10 and 5.
		int tail = Math.Min(14, 5 * Math.Min(frame + 1, STAR_FRAMES - frame));
		// Rises 3 for 8 across, just as the star falls, so the tail lies along the path it has
		// come.
		star.Line(x, y, x + tail, y - 3 * tail / 8, Violet2);
		star.Line(x, y, x + tail / 2, y - 3 * tail / 16, White);
		star.Paste(new Picture(".s. sws .s.", "sw", Straw, White), x - 1, y - 1);
		return star;
	}

	/// <summary>Mown like a cloth, and without an end on any side.</summary>
	private static Picture Lawn()
	{
		const int SIDE = 48;
		Picture lawn = new(SIDE, SIDE, Grass3);
		// The full name is needed, since Lawn alone means this method here. Two quarters on the
		// diagonal make a check that goes on over the edges of the tile.
		lawn.Rect(0, 0, SIDE / 2, SIDE / 2, Colour.Lawn);
		lawn.Rect(SIDE / 2, SIDE / 2, SIDE / 2, SIDE / 2, Colour.Lawn);
		lawn.Paste(Ground.Flower(White), 10, 10);
		lawn.Paste(Ground.Flower(Yellow), 34, 34);
		return lawn;
	}

	/// <summary>The other bar fills it, 3 from the left and 2 from above.</summary>
	private static Picture Loading()
	{
		Picture bar = new(BAR_WIDTH + 6, BAR_HEIGHT + 4);
		bar.Rounded(0, 0, bar.Width, bar.Height, 2, Wood1);
		bar.Rounded(1, 1, bar.Width - 2, bar.Height - 2, 1, Wood4);
		bar.Rect(3, 2, BAR_WIDTH, BAR_HEIGHT, Wood2);
		return bar;
	}

	private static Picture Loaded()
	{
		// All columns are alike, so the bar can be cut at any width.
		Picture bar = new(BAR_WIDTH, BAR_HEIGHT, Orange);
		bar.Rect(0, 0, BAR_WIDTH, BAR_HEIGHT - 2, Yellow);
		bar.Row(0, 0, BAR_WIDTH, White);
		return bar;
	}
}
