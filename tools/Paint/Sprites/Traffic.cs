/*
 * Builds the pictures of cars, vans, campers and mobile homes from a few measures and colour
 * ramps. Fill holds the table of vehicles and has Draw paint each from the front and from behind.
 * Draw fixes the near lower corner, where end and side meet, and measures the rest from it, one
 * pixel up for two across. PaintEnd and PaintSide yield flat pictures that Draw skews into place,
 * while PaintCabin and PaintBed paint straight onto the sprite. Later parts cover earlier ones, so
 * the order of the calls decides what is seen.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// What visitors arrive in. It drives to the lower left, or, seen from behind, to the upper right. The anchor is its middle.
/// </summary>
/// <param name="Paint">Of the lower part, and of the upper one unless it has another.</param>
/// <param name="Length">Across the screen.</param>
/// <param name="Hood">How much of it lies before the cabin.</param>
/// <param name="Trunk">How much of it lies behind the cabin.</param>
/// <param name="Cabin">How high it is.</param>
internal sealed record Traffic(Ramp Paint, int Length, int Hood, int Trunk, int Cabin)
{
	/// <summary>
	/// Columns of the end, to the left of the near corner. The cabin is one narrower.
	/// </summary>
	private const int WIDTH = 17;
	/// <summary>
	/// Rows of the lower part. PaintEnd places its bumper and its lowest row by fixed numbers up to
	/// 10, so they have to change together with this.
	/// </summary>
	private const int BODY = 11;

	public Ramp? Top { get; init; }

	/// <summary>A bed over the driver, and a living room behind.</summary>
	public bool IsHome { get; init; }

	/// <summary>Of the band along a home, and of the awning that is rolled up under its roof. Without it, homes have a band in their paint.</summary>
	public Ramp? Awning { get; init; }
	public bool HasLuggage { get; init; }

	/// <summary>A roof that opens.</summary>
	public Ramp? Popup { get; init; }

	/// <summary>
	/// The numbers of a vehicle are Length, Hood, Trunk and Cabin. What Hood and Trunk leave is the
	/// length of the cabin: the pickup's 36, 9 and 15 leave 12.
	/// </summary>
	public static void Fill(Sheet sheet)
	{
		Ramp gold = new(Wood3, Orange, Yellow, Straw);
		Ramp silver = new(Stone2, Stone3, Stone4, White);
		(string Name, Traffic Vehicle)[] vehicles =
		[
			("compact-red", new(Ramp.Red, 27, 7, 2, 10)), ("compact-teal", new(Ramp.Teal, 27, 7, 2, 10) { Top = Ramp.Cream }),
			("sedan-blue", new(Ramp.Blue, 34, 10, 7, 9)), ("wagon-green", new(Ramp.Leaves, 35, 9, 1, 10) { HasLuggage = true }),
			("wagon-red", new(Ramp.Red, 35, 9, 1, 10) { HasLuggage = true, Top = Ramp.Cream }), ("pickup-gold", new(gold, 36, 9, 15, 10)),
			("van-cream", new(Ramp.Cream, 35, 3, 1, 15)), ("van-blue", new(Ramp.Blue, 35, 3, 1, 15) { Top = Ramp.Cream }),
			("jeep", new(Ramp.Earth, 29, 8, 3, 11) { HasLuggage = true }),
			("camper-teal", new(Ramp.Teal, 36, 3, 1, 15) { Top = Ramp.Cream, Popup = Ramp.Red }),
			("camper-orange", new(gold, 36, 3, 1, 15) { Top = Ramp.Cream, Popup = Ramp.Teal }),
			("camper-pink", new(Ramp.Blossom, 36, 3, 1, 15) { Top = Ramp.Cream, Popup = Ramp.Blue }),
			("home-red", new(Ramp.Red, 44, 8, 0, 22) { Top = Ramp.Cream, IsHome = true }),
			("home-blue", new(Ramp.Blue, 44, 8, 0, 22) { Top = Ramp.Cream, IsHome = true }),
			("home-wood", new(Ramp.Wood, 44, 8, 0, 22) { IsHome = true, Awning = Ramp.Red }),
			("home-green", new(Ramp.Leaves, 50, 8, 0, 24) { Top = Ramp.Cream, IsHome = true, HasLuggage = true }),
			("home-stone", new(silver, 54, 2, 0, 24) { IsHome = true, Awning = Ramp.Teal }),
		];
		foreach (var (name, vehicle) in vehicles)
		{
			sheet.AddGrounded(name, vehicle.Draw(fromBehind: false));
			sheet.AddGrounded($"{name}-behind", vehicle.Draw(fromBehind: true));
		}
	}

	public Sprite Draw(bool fromBehind)
	{
		// Rows kept for what rises above the body. With Length 54, Hood 2 and Cabin 24, the near
		// corner of the roof is in row 44 and the far one about 34 rows higher, still inside the
		// picture.
		const int ROOM = 50;
		Sprite car = new(Length + WIDTH + 24, ROOM + Length / 2 + 24, (12 + (Length + WIDTH) / 2, ROOM + Length / 4 + 4));
		// The column of the near corner. With Length 27 the body takes columns 12 to 55, and the
		// anchor is in the middle, at 34.
		int x = 12 + WIDTH;
		int y = car.Anchor.Y + (Length + WIDTH) / 4 - 1;
		Ramp top = Top ?? Paint;
		car.Shadow.Level(x, y + 1, WIDTH + 3, Length + 3, Ink);
		int bottom = y - 3;

		car.Skew(PaintEnd(fromBehind), x - WIDTH, bottom - BODY + 1 - WIDTH / 2, 1);
		car.Skew(PaintSide(), x, bottom - BODY + 1, -1);
		car.Level(x, bottom - BODY, WIDTH, Length, Paint.Base);
		car.Slope(x, bottom - BODY, -WIDTH, -1, Paint.Light);

		// The part nearer to the viewer pushes the cabin back along the slope: a Hood of 8 moves
		// it 8 to the right and 4 up.
		int before = fromBehind ? Trunk : Hood;
		int length = Length - Hood - Trunk;
		int cabinX = x + before;
		int cabinY = bottom - BODY - before / 2;
		// Painted before the cabin, which has to cover it when seen from the front. There the
		// pickup's bed starts 9 + 12 = 21 to the right and 10 up.
		if (Trunk > 9)
			PaintBed(car, fromBehind ? x : x + Hood + length, bottom - BODY - (fromBehind ? 0 : (Hood + length) / 2));
		PaintCabin(car, cabinX, cabinY, length, top, fromBehind);
		if (HasLuggage)
		{
			int roof = cabinY - Cabin;
			car.Box(cabinX + 1, roof - 2, 11, 9, 5, Teal2, Teal2, Teal1);
			car.Box(cabinX + 11, roof - 7, 11, 8, 7, Wood5, Wood4, Wood3);
		}
		// The wheels follow the slope of the side: with Length 27 they are 6 and 19 along it, so 3
		// and 9 rows up.
		foreach (int along in (int[])[6, Length - 8])
		{
			int wheelX = x + along;
			int wheelY = y - along / 2 - 3;
			car.Ellipse(wheelX + .5, wheelY, 4, 5, Ink);
			car.Ellipse(wheelX + 1, wheelY, 2, 2.8, Stone3);
			car[wheelX + 1, wheelY - 1] = White;
		}
		car.Ellipse(x - WIDTH + 4, y - WIDTH / 2 + 1, 2.4, 3, Ink);
		car.Outline();
		return car;
	}

	private Picture PaintEnd(bool back)
	{
		Picture end = new(WIDTH, BODY, Paint.Base);
		end.Row(0, 0, WIDTH, Paint.Light);
		// Lamps of 3 columns, 1 to 3 and 13 to 15, which leaves one free column at both edges.
		foreach (int x in (int[])[1, WIDTH - 4])
		{
			end.Rect(x, 2, 3, back ? 4 : 3, back ? Red2 : Straw);
			end[x, 2] = back ? Red3 : White;
		}
		end.Rect(5, 3, WIDTH - 10, 2, back ? White : Paint.Dark);
		end.Rect(0, 7, WIDTH, 3, Stone3);
		end.Row(0, 7, WIDTH, Stone4);
		end.Row(0, 10, WIDTH, Plum);
		return end;
	}

	private Picture PaintSide()
	{
		Picture side = new(Length, BODY, Paint.Dark);
		side.Rect(0, 0, Length, 2, Paint.Base);
		side.Column(Hood + 4, 1, 8, Paint.Darkest);
		// The limit keeps the second seam of the door on a short side. With Hood 7 and Length 27
		// it is at 22, just before the limit of 23.
		side.Column(Math.Min(Hood + 15, Length - 4), 1, 8, Paint.Darkest);
		side.Row(Hood + 6, 3, 2, Paint.Light);
		side.Row(0, BODY - 2, Length, Stone2);
		side.Row(0, BODY - 1, Length, Plum);
		return side;
	}

	private void PaintCabin(Sprite car, int x, int y, int length, Ramp top, bool fromBehind)
	{
		int width = WIDTH - 1;
		int height = Cabin;
		Ramp band = Awning ?? Paint;
		Picture end = new(width, height, top.Base);
		// A cabin of 9 rows gets 7 rows of glass from row 1 on, one of 15 gets 9 from row 2 on,
		// and a home of 22 has its 9 in rows 12 to 20.
		int glass = IsHome ? 9 : Math.Min(9, height - 2);
		int above = IsHome ? height - 10 : height > 12 ? 2 : 1;
		if (IsHome && fromBehind)
		{
			end.Rect(4, 5, 9, 8, Wood1);
			end.Rect(5, 6, 7, 6, Water3);
			end.Rect(0, height - 6, width, 3, band.Base);
		}
		else
		{
			end.Rect(1, above, width - 2, glass, Water3);
			end.Row(1, above, width - 2, Water2);
			for (int i = 0; i < 5; i++)
				end.Row(3 + i, above + glass - 2 - i, 2, Water4);
			if (IsHome)
				end.Rect(5, 3, 7, 5, Water2);
		}
		Picture side = new(length, height, top.Dark);
		side.Row(0, 0, length, top.Base);
		if (IsHome)
		{
			side.Rect(0, height - 6, length, 3, band.Base);
			if (Awning is null)
				side.Rect(0, height - 9, length, 2, band.Dark);
			// A window with its frame takes 9 columns, and the condition keeps the last of them on
			// the side. A length of 36 has room for two, at 12 and 26, and 52 for three.
			for (int i = 12; i + 8 < length; i += 14)
			{
				side.Rect(i, 4, 9, 7, Wood1);
				side.Rect(i + 1, 5, 7, 5, Yellow);
				side.Row(i + 1, 5, 7, Straw);
				if (Awning is null)
					continue;
				side.Column(i + 1, 5, 5, White);
				side.Column(i + 7, 5, 5, White);
			}
			if (Awning is not null)
			{
				side.Rect(3, 0, length - 6, 2, band.Base);
				side.Row(3, 2, length - 6, band.Darkest);
				for (int strap = 8; strap < length - 6; strap += 14)
					side.Column(strap, 0, 2, White);
			}
			// The cab's window is at the end where the hood is. It comes after the band because
			// they overlap: with 22 rows it takes 11 to 17, and the band 16 to 18.
			side.Rect(fromBehind ? length - 9 : 2, height - 11, 6, 7, Water2);
		}
		else
			for (int i = 2; i + 6 < length; i += 10)
			{
				// The loop's condition leaves at least 6 columns for a window, as many as the
				// glint below needs, and the last column of the side stays free.
				side.Rect(i, above + 1, Math.Min(8, length - i - 1), Math.Min(6, height - 3), Water2);
				for (int glint = 0; glint < 4; glint++)
					side[i + 2 + glint, above + 5 - glint] = Water3;
			}
		car.Skew(end, x - width, y - height + 1 - width / 2, 1);
		car.Skew(side, x, y - height + 1, -1);
		car.Level(x, y - height, width, length, IsHome ? White : top.Light);
		// From behind, the hood is at the far end, and so is the bed.
		if (IsHome && !fromBehind)
		{
			// The bed hangs over the hood.
			car.Box(x - 6, y - height + 12, width, 7, 11, White, top.Base, top.Dark);
			car.Slope(x - 10, y - height + 4, -9, -1, Water2, 4);
		}
		if (Popup is { } cloth)
		{
			car.Box(x + 2, y - height - 2, width - 5, length - 5, 7, cloth.Light, cloth.Base, cloth.Dark);
			// The lid sits 7 rows higher, on top of the cloth, and juts out by one pixel around
			// it.
			car.Box(x + 1, y - height - 9, width - 3, length - 3, 2, White, Cream, Earth3);
		}
	}

	/// <summary>Open, with a tent and a crate in it.</summary>
	private void PaintBed(Sprite car, int x, int y)
	{
		car.Level(x, y, WIDTH - 1, Trunk, Paint.Darkest);
		car.Box(x + 1, y - 1, 9, 7, 7, Wood5, Wood4, Wood3);
		car.Box(x + 7, y - 5, 9, 6, 5, Teal2, Teal2, Teal1);
		// The rims come after the load, to lie over it where they meet.
		car.Slope(x, y, Trunk, -1, Paint.Base, 2);
		car.Slope(x, y, -WIDTH + 1, -1, Paint.Light, 2);
	}
}
