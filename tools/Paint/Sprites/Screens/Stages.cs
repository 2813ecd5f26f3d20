/*
 * Paints the backdrops of windows, and a few things that go with them, and adds them to a sheet by
 * name. Most outdoor scenes start from Land, which lays sky, clouds, hills, far trees and meadow
 * over one another from back to front; the scene then stands its trees, tents and people on top.
 * Shop, Woods and GrassEdge paint their own ground. Bunting is a picture of its own that Ending
 * and Feast paste last, so it hangs before everything else. Since later paint covers earlier
 * paint, the order of the calls is the depth of the scene.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Where things happen in windows: pictures with room for people in front.</summary>
internal static class Stages
{
	/// <summary>
	/// Lake, Ending, Feast, Camp and Shop share this size, and the places of their things are
	/// fitted to it by hand; the other pictures bring their own.
	/// </summary>
	private const int WIDTH = 216;
	private const int HEIGHT = 82;

	/// <summary>
	/// Chooses the colours of the sky in Land; in the evening there is also one more band of it.
	/// </summary>
	internal enum Daytime
	{
		Noon,
		Evening,
	}

	public static void Fill(Sheet sheet)
	{
		sheet.Add("clearing", Clearing(208, 70));
		sheet.Add("lake", Lake());
		sheet.Add("ending", Ending());
		sheet.Add("feast", Feast());
		sheet.Add("camp", Camp());
		sheet.Add("shop", Shop());
		// One picture for each value of the enum, so a new season gets its tour without a change
		// here. The name is lowered, as in "tour-winter".
		foreach (Season season in Enum.GetValues<Season>())
			sheet.Add($"tour-{season}".ToLowerInvariant(), Tour(season));
		sheet.Add("woods", Woods());
		sheet.Add("manual", Manual());
		for (int frame = 0; frame < 2; frame++)
			sheet.Add($"manual-fire-{frame}", Props.Campfire(frame));
		sheet.Add("bunting", Bunting(240, 22));
		sheet.Add("grass-edge", GrassEdge());
		sheet.Add("answer", Answer());
		sheet.Add("secretary-large", LargePerson.Paint(Staff.Secretary));
		sheet.Add("helper-large", LargePerson.Paint(Staff.Helper));
	}

	/// <summary>Sky, mountains and a meadow.</summary>
	/// <param name="horizon">Where the meadow begins.</param>
	internal static Picture Land(int width, int height, int horizon, Daytime daytime = Daytime.Noon)
	{
		// The first colour fills the picture, the second the band above the horizon.
		var (sky, low) = daytime == Daytime.Noon ? (Water3, Water4) : (Violet2, Pink3);
		Picture land = new(width, height, sky);
		// A band fills everything below its top, so the higher one must come first. With the
		// horizon at 40 this one begins near row 16, and the evening's second one near row 30.
		Scenery.PaintSkyBand(land, horizon / 2 - 4, low, seed: 3);
		if (daytime == Daytime.Evening)
			Scenery.PaintSkyBand(land, 3 * horizon / 4, Skin1, seed: 5);
		// The seed comes from the sizes, so a scene looks the same each time it is painted.
		// Changing width or horizon moves its clouds, trees and patches. Lake (216 + 32) and
		// Manual (200 + 48) start from the same seed.
		Chance chance = new(width + horizon);
		// Clouds stand at least 54 pixels apart, measured from left edge to left edge. Max keeps
		// the upper bound above 10 when the horizon lies higher than row 22.
		for (int x = chance.Between(0, 20); x < width; x += chance.Between(54, 90))
			Scenery.PaintCloud(land, x, chance.Between(10, Math.Max(11, horizon / 2)), chance.Between(26, 44));
		// The hills' upper edge swings around 8 rows above the horizon. Here and for the meadow,
		// the length given is the full height, which reaches past the lower edge and is cut off
		// there.
		for (int x = 0; x < width; x++)
			land.Column(x, horizon - 8 + (int)(3 * Math.Sin(.05 * x)), height, Teal2);
		// The trees' last row is the one just above the horizon, so they stand directly on the
		// meadow painted next.
		for (int x = 0; x < width; x += 6)
			Scenery.PaintFarTree(land, x + chance.Between(-1, 1), horizon, chance.Between(9, 17), Teal1, Teal1);
		land.Rect(0, horizon, width, height, Grass3);
		land.Row(0, horizon, width, Grass5);
		land.Row(0, horizon + 1, width, Grass4);
		// One patch for every 24 pixels of width: 9 for 216, 4 for 96. The range of rows needs a
		// picture at least 10 rows higher than the horizon.
		for (int i = 0; i < width / 24; i++)
			land.Ellipse(chance.Between(8, width - 8), chance.Between(horizon + 7, height - 3), chance.Between(7, 16), 2.6, Lawn);
		return land;
	}

	private static Picture Clearing(int width, int height)
	{
		Picture clearing = Land(width, height, 34);
		clearing.Stand(
			(Trees.Fir(), 12, 44), (Trees.Fir(), 30, 40), (Tents.DomeTent(), 58, 50), (Trees.RoundTree(), 196, 46),
			(Trees.Fir(), 174, 42), (Tents.RidgeTent().Mirrored(), 148, 50), (Trees.Bush(), 4, 68),
			(Trees.Bush(berries: Red3).Mirrored(), 206, 68));
		return clearing;
	}

	private static Picture Lake()
	{
		Picture lake = Land(WIDTH, HEIGHT, 32);
		for (int y = 36; y < 50; y++)
		{
			// The third power keeps the shores nearly straight in the middle and rounds them
			// quickly at the ends: no inset at row 43, 5 at row 39 and 30 at row 36, where 76 of
			// the 136 pixels are left.
			int inset = (int)(30 * Math.Pow(Math.Abs(y - 43) / 7.0, 3));
			lake.Row(40 + inset, y, 136 - 2 * inset, y % 5 == 0 ? Water4 : Water3);
			lake.Row(40 + inset, y, 2, Water4);
			// The last two pixels of the row: 40 + 136 - 2 is 174, less the inset.
			lake.Row(174 - inset, y, 2, Water4);
		}
		lake.Stand(
			(Trees.Fir(), 14, 44), (Trees.RoundTree(), 34, 50), (Trees.Fir(), 200, 42), (Trees.RoundTree(), 188, 54),
			(Trees.Reeds(), 56, 50), (Animals.Duck(), 120, 44), (Trees.Bush(), 6, 78), (Trees.Bush(berries: Pink2), 208, 80));
		return lake;
	}

	/// <summary>The last evening. The game writes the score over its middle, and the staff stands at both sides of the fire.</summary>
	private static Picture Ending()
	{
		Picture ending = Land(WIDTH, HEIGHT, 40, Daytime.Evening);
		ending.Stand(
			(Trees.Fir(), 12, 52), (Trees.Fir(), 62, 47), (Trees.Fir(), 154, 47), (Trees.Fir(), 204, 52), (Tents.DomeTent(), 34, 62),
			(Tents.RidgeTent().Mirrored(), 184, 64), (Props.Lantern(), 90, 66), (Props.Lantern().Mirrored(), 126, 66), (Props.Campfire(), 108, 76));
		Picture flags = Bunting(WIDTH, 16);
		// After everything that stands, so that the flags hang in front of the treetops.
		ending.Paste(flags, 0, 0);
		return ending;
	}

	/// <summary>The game lays a panel over its middle.</summary>
	private static Picture Feast()
	{
		Picture feast = Land(WIDTH, HEIGHT, 36);
		feast.Stand(
			(Trees.Fir(), 14, 50), (Trees.Fir(), 202, 50), (Tents.RidgeTent(Ramp.Teal), 28, 66), (Tents.RidgeTent().Mirrored(), 188, 66));
		feast.Paste(Bunting(WIDTH, 16), 0, 0);
		return feast;
	}

	private static Picture Camp()
	{
		Picture camp = Land(WIDTH, HEIGHT, 34);
		camp.Stand(
			(Trees.Fir(), 10, 46), (Trees.RoundTree(), 62, 48), (Trees.Fir(), 132, 42), (Trees.Fir(), 206, 46),
			(Tents.DomeTent(Ramp.Red), 34, 58), (Buildings.Hut(), 172, 68), (Tents.RidgeTent(), 100, 56), (Props.Campfire(), 72, 66));
		return camp;
	}

	/// <summary>Shelves with goods along the wall.</summary>
	private static Picture Shop()
	{
		Picture shop = new(WIDTH, HEIGHT, Wood5);
		for (int x = 0; x < WIDTH; x += 12)
			shop.Column(x, 0, 46, Wood4);
		// Covers the lower ends of the lines on the wall, which run on to row 45.
		shop.Rect(0, 44, WIDTH, 3, Wood2);
		shop.Rect(0, 47, WIDTH, HEIGHT, Wood3);
		for (int y = 47; y < HEIGHT; y += 7)
			shop.Row(0, y, WIDTH, Wood2);
		// Joints between the floor boards. The lines above lie 7 rows apart and make five boards;
		// i % 5 picks the board, and six rows fill it exactly. The remainder is taken before 9 is
		// added, so the joints jump across the width instead of lining up.
		for (int i = 0; i < 14; i++)
			shop.Column(9 + 37 * i % WIDTH, 48 + 7 * (i % 5), 6, Wood2);
		string[] goods =
		[
			"lantern", "boots", "backpack", "cooler", "kettle", "mug", "noodles", "rope", "straw-hat", "camera", "book", "beach-ball",
			"towel", "compass", "pan", "saw",
		];
		// Runs on through all shelves. Three racks with two shelves of three make 18 places for 16
		// goods, so the last two places show the lantern and the boots again.
		int next = 0;
		foreach (int x in (int[])[8, 80, 152])
		{
			shop.Rect(x, 4, 56, 42, Wood1);
			shop.Rect(x + 1, 5, 54, 40, Wood2);
			foreach (int y in (int[])[22, 42])
			{
				// A board one pixel wider than the rack on both sides, with a light upper edge and
				// a shadow beneath it.
				shop.Rect(x - 1, y, 58, 3, Wood4);
				shop.Row(x - 1, y, 58, Wood5);
				shop.Row(x - 1, y + 3, 58, Wood1);
				for (int i = 0; i < 3; i++)
					shop.Paste(Icons.Icon(goods[next++ % goods.Length]), x + 2 + 18 * i, y - 15);
			}
		}
		return shop;
	}

	/// <summary>Behind somebody who wants to come.</summary>
	private static Picture Tour(Season season)
	{
		// The size is the same for all seasons, and so is the seed: only the trees and the snow
		// tell these pictures apart.
		Picture tour = Land(96, 48, 26);
		// Snow replaces just the colours that Land gives the meadow; hills and far trees stay as
		// they are. This comes before Stand, so the trees in front keep their own colours.
		if (season == Season.Winter)
			foreach (var (x, y, colour) in tour.Pixels())
				tour[x, y] = colour switch { Grass3 => Stone4, Lawn or Grass4 or Grass5 => White, _ => colour };
		tour.Stand((Trees.RoundTree(season), 16, 42), (Trees.Fir(season == Season.Winter), 80, 40));
		return tour;
	}

	/// <summary>Follows itself without a seam.</summary>
	private static Picture Woods()
	{
		const int LENGTH = 60;
		Picture woods = new(LENGTH, 62, Water4);
		woods.Rect(0, 0, LENGTH, 14, Water3);
		woods.Rect(0, 28, LENGTH, 34, Grass3);
		// Each tree is also painted one length to the left and to the right, so what is cut off at
		// one end appears at the other. Heights run from 20 to 24, by x % 5.
		foreach (int x in (int[])[2, 10, 18, 26, 34, 42, 50, 58])
			foreach (int place in (int[])[x, x - LENGTH, x + LENGTH])
				Scenery.PaintFarTree(woods, place, 32, 20 + x % 5, Leaf2, Leaf3);
		woods.Row(0, 33, LENGTH, Grass4);
		// The patches and flowers keep clear of both ends, so they need no copies.
		woods.Ellipse(18, 44, 12, 2.6, Lawn);
		woods.Ellipse(44, 53, 11, 2.6, Lawn);
		Scenery.PaintFlowers(woods, (8, 50, White), (34, 41, Yellow), (52, 44, Pink2));
		return woods;
	}

	/// <summary>The last page of the manual. Its upper 15 rows are hidden, and six guests come to stand on it.</summary>
	private static Picture Manual()
	{
		// Higher than the other scenes, with the horizon at 48, to allow for the hidden rows.
		Picture manual = Land(200, 108, 48);
		manual.Stand(
			(Trees.Fir(), 12, 60), (Trees.RoundTree(), 186, 62), (Tents.DomeTent(), 46, 72), (Buildings.Hut(), 150, 84),
			(Props.LogSeat(), 74, 94), (Trees.Bush(), 8, 104), (Trees.Bush(berries: Red3), 194, 106));
		return manual;
	}

	/// <summary>Little flags on a line that sags.</summary>
	private static Picture Bunting(int width, int height)
	{
		Picture bunting = new(width, height);
		Colour[] colours = [Red3, Yellow, Teal2, Blue3, Pink2];
		int flag = 0;
		for (int x = 0; x < width; x++)
		{
			// One sag for every 80 pixels. At height 22 the line hangs down to row 10 and at
			// height 16 to row 8; the flags need seven rows more, which still fits both.
			int y = 2 + (int)(.4 * height * Math.Sin(Math.PI * (x % 80) / 80.0));
			bunting[x, y] = Wood1;
			// A flag starts in every tenth column, from 2 on; being 7 wide, it leaves a gap of 3.
			if (x % 10 != 2)
				continue;
			// The flag narrows by two pixels every second row: 7, 7, 5, 5, 3, 3, 1. Its first row
			// is white, as a hem.
			for (int row = 0; row < 7; row++)
				bunting.Row(x + row / 2, y + 1 + row, 7 - 2 * (row / 2), row == 0 ? White : colours[flag % colours.Length]);
			flag++;
		}
		return bunting;
	}

	/// <summary>A meadow on which guests feast. The two who run the camp stand on its ends, and a table hangs down to the guests' heads.</summary>
	private static Picture GrassEdge()
	{
		// Gets no colour for a background, unlike Land, and paints only clouds, trees and ground.
		Picture edge = new(240, 156);
		Scenery.PaintCloud(edge, 36, 22, 34);
		Scenery.PaintCloud(edge, 204, 36, 40);
		Scenery.PaintCloud(edge, 120, 12, 26);
		// The product is reduced before 10 is added, so the heights go 10, 12, 14, 16 and start
		// again.
		for (int x = 0; x < 240; x += 6)
			Scenery.PaintFarTree(edge, x, 124, 10 + x * 7 % 8, Teal2, Teal2);
		for (int x = 0; x < 240; x++)
		{
			// The edge lies between rows 120 and 124. The trees end at row 123, so even where the
			// ground is lowest no gap opens under them.
			int y = 122 + (int)(3 * Math.Sin(.05 * x));
			edge.Column(x, y, 156, Grass3);
			edge[x, y] = Grass5;
			edge[x, y + 1] = Grass4;
		}
		edge.Stand(
			(Trees.Fir(), 8, 130), (Trees.Fir(), 232, 130), (Trees.Bush(), 52, 132), (Trees.Bush(berries: Pink2), 188, 132),
			(Cast.Runner.Paint(Pose.Wave), 82, 142), (Cast.Musician.Paint(Pose.Clap), 100, 148), (Props.Campfire(), 120, 146),
			(Cast.Angler.Paint(Pose.Clap).Mirrored(), 140, 148), (Cast.Neighbour.Paint(Pose.Wave).Mirrored(), 158, 142));
		Scenery.PaintFlowers(edge, (14, 146, White), (62, 148, Yellow), (178, 149, Red3), (222, 146, Pink2));
		return edge;
	}

	/// <summary>For one line of words.</summary>
	private static Picture Answer()
	{
		Picture answer = new(24, 20);
		answer.Rounded(0, 0, 24, 20, 3, Plum);
		answer.Rounded(1, 1, 22, 18, 2, White);
		// The lowest row inside the rim, shortened to stay clear of the round corners.
		answer.Row(3, 18, 18, Stone4);
		return answer;
	}
}
