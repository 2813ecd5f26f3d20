/*
 * Builds houses from two flat walls, a gable and a side, which Carpentry joins under a roof.
 * Doors, windows and signs go onto the walls first, then FitUnderRoof runs, then the roof is made
 * from the fitted walls, and the outline comes last so that it goes round the whole house. Callers
 * may pass another roof ramp, and null takes the building's own.
 */
using static Paint.Colour;

namespace Paint;

/// <summary>Buildings on 2 x 2 cells and more.</summary>
internal static class Buildings
{
	public static Sprite Hut(Ramp? roof = null)
	{
		var (gable, side) = HutWalls();
		Sprite hut = Carpentry.House(gable, side, Carpentry.ShingledRoof(gable, side, roof ?? Ramp.Red), chimney: (24, 14));
		hut.Outline();
		return hut;
	}

	public static void Fill(Sheet sheet)
	{
		sheet.Add("hut", Hut());
		sheet.Add("lodge", Lodge());
		sheet.Add("shop", Shop());
	}

	public static (Picture Gable, Picture Side) HutWalls(bool finished = true)
	{
		// A gable is as high as the side wall plus three quarters of its own width: 24 + 27 for a
		// width of 36.
		Picture gable = Carpentry.Logs(36, 24 + 27, Ramp.Wood.Lit);
		Picture side = Carpentry.Logs(36, 24, Ramp.Wood.Shaded);
		gable.StoneFoot(Ramp.Stone.Lit);
		side.StoneFoot(Ramp.Stone.Shaded);
		if (finished)
		{
			// Row 31 plus a height of 18 ends at 49, which leaves the lowest two of the 51 rows
			// free below the door.
			gable.Door(17, 31, 10, 18, Ramp.Teal.Shaded);
			gable.Window(4, 33, 8, 8, bars: 4);
			gable.FlowerBox(3, 41, 10, Pink2);
			side.Window(6, 8, 24, 8, lit: true, 7, 15);
			gable.Sign(Halls.TENT);
		}
		Carpentry.FitUnderRoof(gable, side);
		return (gable, side);
	}

	/// <summary>Its roof nearly reaches the ground, and its gable is full of light.</summary>
	public static Sprite Lodge(Ramp? roof = null)
	{
		Picture gable = Carpentry.Planks(44, 7 + 33, Ramp.Wood.Lit);
		Picture side = new(40, 7, Wood1);
		gable.StoneFoot(Ramp.Stone.Lit);
		PaintGableWindow(gable);
		PaintBalcony(gable);
		int middle = gable.Width / 2;
		// The door begins on row 27, where the balcony's floor lies, and has to be painted after
		// it to stay in front.
		gable.Door(middle - 5, 27, 9, 11, Ramp.Red.Shaded);
		gable.Window(middle - 14, 28, 6, 6);
		gable.Window(middle + 7, 28, 6, 6);
		Carpentry.FitUnderRoof(gable, side);

		Picture shingles = Carpentry.ShingledRoof(gable, side, roof ?? Ramp.Teal);
		shingles.Skylight(8, 22);
		shingles.Skylight(24, 22);
		Sprite lodge = Carpentry.House(gable, side, shingles, chimney: (30, 20));
		lodge.Outline();
		return lodge;
	}

	/// <summary>A counter under an awning runs along its side.</summary>
	public static Sprite Shop(Ramp? roof = null)
	{
		Picture gable = Carpentry.Planks(32, 28 + 24, Ramp.Cream.Lit);
		Picture side = Carpentry.Planks(40, 28, Ramp.Cream.Shaded);
		gable.StoneFoot(Ramp.Stone.Lit);
		side.StoneFoot(Ramp.Stone.Shaded);
		gable.Door(11, 32, 10, 18, Ramp.Red.Shaded);
		gable.Ellipse(16, 22, 4.5, 4.5, Wood1);
		gable.Ellipse(16, 22, 3.5, 3.5, Water3);
		gable[15, 21] = Water4;
		PaintCounter(side);
		Carpentry.FitUnderRoof(gable, side);

		Sprite shop = Carpentry.House(gable, side, Carpentry.ShingledRoof(gable, side, roof ?? Ramp.Blue));
		// The awning is placed from the anchor of the finished house, and before the outline so
		// that it gets one too.
		shop.Awning(shop.Anchor.X + 3, shop.Anchor.Y - 30, 34);
		shop.Outline();
		return shop;
	}

	private static void PaintGableWindow(Picture gable)
	{
		int middle = gable.Width / 2;
		for (int y = 9; y < 21; y++)
		{
			int half = (int)((y - 7) * .62) + 1;
			gable.Row(middle - half, y, 2 * half, Wood1);
		}
		// The glass widens like the frame but two rows later, which leaves one or two pixels of
		// Wood1 on either side. On row 12 the frame reaches 4 from the middle and the glass 2.
		for (int y = 11; y < 20; y++)
		{
			int half = (int)((y - 9) * .62) + 1;
			gable.Row(middle - half, y, 2 * half, y > 12 ? Yellow : Orange);
			if (y > 14)
				gable.Row(middle - half + 2, y, 2, Straw);
		}
		gable.Column(middle - 1, 9, 12, Wood1);
	}

	private static void PaintBalcony(Picture gable)
	{
		int width = gable.Width - 16;
		gable.Row(8, 22, width, Wood5);
		gable.Row(8, 23, width, Wood2);
		for (int x = 9; x < 8 + width; x += 3)
		{
			gable.Column(x, 24, 3, Wood5);
			gable.Column(x + 1, 24, 3, Wood2);
		}
		gable.Row(6, 27, width + 4, Wood5);
		gable.Row(6, 28, width + 4, Wood1);
	}

	/// <summary>With goods on it, in a long wall.</summary>
	public static void PaintCounter(Picture side)
	{
		side.Rect(4, 9, 32, 12, Wood1);
		side.Rect(5, 9, 30, 11, Plum);
		(Colour Dark, Colour Light)[] goods =
			[(Red2, Red3), (Orange, Yellow), (Teal1, Teal2), (Red2, Red3), (Pink1, Pink2), (Orange, Yellow)];
		// Six goods, five pixels apart, fill the recess: the last covers columns 31 to 33, and a
		// seventh would start at 36, outside it.
		for (int i = 0; i < goods.Length; i++)
		{
			side.Rect(6 + 5 * i, 16, 3, 4, goods[i].Dark);
			side.Column(6 + 5 * i, 16, 3, goods[i].Light);
		}
		side.Row(3, 20, 34, Wood5);
		side.Row(3, 21, 34, Wood3);
	}
}
