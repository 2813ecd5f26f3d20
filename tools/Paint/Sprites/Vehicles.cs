/*
 * Paints a packed car in three colours and a holiday bus with a driver and passengers. Fill puts
 * them on the sheet. Car skews flat pictures of its front, side, windscreen and cabin around two
 * near corners, one of the body and one of the cabin. Bus is a flat side view: BusBody returns the
 * painted body with its windows, and the wheels and the luggage are then painted straight onto the
 * sprite. In both, the outline follows once the parts are in place.
 */
using System;
using static Paint.Colour;

namespace Paint;

internal static class Vehicles
{
	/// <summary>
	/// Of the body alone. The bumper is 5 longer and starts 3 before it.
	/// </summary>
	private const int BUS_WIDTH = 132;

	public static void Fill(Sheet sheet)
	{
		sheet.Add("car-red", Car());
		sheet.Add("car-blue", Car(Ramp.Blue));
		sheet.Add("car-teal", Car(Ramp.Teal));
		sheet.Add("bus", Bus());
	}

	/// <summary>Packed for the holidays.</summary>
	public static Sprite Car(Ramp? paint = null)
	{
		// Without a paint the car is red.
		paint ??= Ramp.Red;
		Sprite car = new(60, 48, (25, 38));
		car.Shadow.Ellipse(25, 38, 24, 9, Ink);
		// The front takes columns 9 to 24 and falls by one row for two columns, to meet the side,
		// which starts in column 25 and rises in the same way.
		car.Skew(CarFront(paint), 9, 28, 1);
		car.Skew(CarSide(paint), 25, 35, -1);
		car.Level(25, 34, 16, 32, paint.Base);
		car.Slope(25, 34, -16, -1, paint.Light);
		car.Skew(CarWindscreen(paint), 18, 16, 1);
		car.Skew(CarCabin(paint), 32, 22, -1);
		car.Level(32, 21, 14, 23, paint.Light);
		car.Box(35, 19, 10, 8, 4, Teal2, Teal2, Teal1);
		car.Box(45, 14, 9, 7, 5, Wood5, Wood4, Wood3);
		car.Column(42, 12, 4, Cream);
		// The rear wheel is 18 further right and 9 higher, along the slope of the side.
		foreach (var (x, y) in ((int, int)[])[(32, 40), (50, 31)])
		{
			car.Ellipse(x + .5, y + .5, 3.6, 4.3, Ink);
			car.Ellipse(x + 1, y + .5, 1.9, 2.4, Stone3);
			car[x + 1, y] = White;
		}
		car.Ellipse(12, 39, 2, 2.5, Ink);
		car.Outline();
		return car;
	}

	/// <summary>Seen from the side, with windows as big as a head.</summary>
	/// <param name="lift">How far a bump throws it up. The wheels stay on the road.</param>
	public static Sprite Bus(int lift = 0)
	{
		// With no lift the tips of the canoe are in row 11, so a bump can't throw the bus higher
		// than that without pushing them out of the picture.
		Sprite bus = new(150, 84, (77, 79));
		bus.Shadow.Ellipse(77, 79, 72, 4, Ink);
		bus.Paste(BusBody(), 12, 28 - lift);
		bus.Rect(9, 66 - lift, BUS_WIDTH + 5, 1, White);
		bus.Rect(9, 67 - lift, BUS_WIDTH + 5, 2, Stone3);
		bus.Rect(9, 69 - lift, BUS_WIDTH + 5, 1, Stone2);
		// The wheels come after the body and the bumper, because they cut their arches out of
		// both.
		PaintBusWheel(bus, 46, 71, lift);
		PaintBusWheel(bus, 120, 71, lift);
		PaintLuggage(bus, 25 - lift);
		bus.Outline();
		// Column 54 is the only one free between the cases, which take 44 to 53 and 55 to 67.
		// Painted after the outline, this has the last word there.
		bus.Column(54, 17 - lift, 7, Plum); // between the cases
		return bus;
	}

	private static Picture CarFront(Ramp paint)
	{
		Picture front = new(16, 10, paint.Base);
		front.Row(0, 0, 16, paint.Light);
		foreach (int x in (int[])[1, 12])
		{
			front.Rect(x, 2, 3, 3, Straw);
			front[x, 2] = White;
		}
		front.Rect(5, 3, 6, 2, paint.Dark);
		front.Rect(0, 6, 16, 3, Stone3);
		front.Row(0, 6, 16, Stone4);
		front.Rect(6, 6, 4, 2, White);
		front.Row(0, 9, 16, Plum);
		return front;
	}

	private static Picture CarSide(Ramp paint)
	{
		Picture side = new(32, 10, paint.Dark);
		side.Rect(0, 0, 32, 2, paint.Base);
		side.Column(13, 1, 7, paint.Darkest);
		side.Column(23, 1, 7, paint.Darkest);
		side.Row(15, 3, 2, paint.Light);
		side.Row(0, 8, 32, Stone2);
		side.Row(0, 9, 32, Plum);
		return side;
	}

	private static Picture CarWindscreen(Ramp paint)
	{
		// 14 columns, so that it ends at column 31 of the car, just before the cabin's side at 32.
		Picture windscreen = new(14, 9, paint.Base);
		windscreen.Rect(1, 1, 12, 8, Water3);
		windscreen.Row(1, 1, 12, Water2);
		for (int i = 0; i < 5; i++)
			windscreen.Row(3 + i, 7 - i, 2, Water4);
		return windscreen;
	}

	private static Picture CarCabin(Ramp paint)
	{
		Picture cabin = new(23, 9, paint.Base);
		cabin.Row(0, 0, 23, paint.Light);
		cabin.Column(0, 0, 9, paint.Light);
		foreach (int x in (int[])[2, 12])
		{
			cabin.Rect(x, 2, 8, 6, Water2);
			for (int i = 0; i < 4; i++)
				cabin[x + 2 + i, 6 - i] = Water3;
		}
		return cabin;
	}

	private static Picture BusBody()
	{
		Picture body = new(BUS_WIDTH, 42);
		body.Rounded(0, 0, BUS_WIDTH, 42, 4, Teal2);
		body.Rounded(0, 0, BUS_WIDTH, 8, 4, Cream);
		body.Row(5, 0, BUS_WIDTH - 10, White);
		body.Row(4, 1, BUS_WIDTH - 8, White);
		// The bands fill the body from row 5 to its end, so their heights have to add up to 37.
		int y = 5;
		foreach (var (height, colour) in ((int, Colour)[])
			[(3, Earth3), (18, Teal2), (2, Cream), (1, Earth3), (1, Teal2), (9, Teal1), (3, Leaf2)])
		{
			body.Rect(0, y, BUS_WIDTH, height, colour);
			y += height;
		}
		body.Column(27, 8, 31, Leaf2);
		body.Rect(0, 30, 5, 3, Straw);
		body.Rect(0, 33, 5, 2, Yellow);
		body[3, 31] = White;
		body.Rect(BUS_WIDTH - 3, 30, 3, 4, Red3);
		// Each row starts one further left and is 2 wider, from 2 pixels at the peak to 12 at the
		// ground.
		for (int i = 0; i < 6; i++) // a tent as emblem
			body.Row(78 - i, 31 + i, 2 + 2 * i, Cream);
		body.Rect(78, 34, 2, 3, Teal1);

		// The passengers' windows are 20 apart, 17 for the glass and the rest for frames and a
		// gap. A "with" makes a changed copy, so the people of the cast keep their own hats.
		PaintDriver(body, 3, 8);
		PaintPassenger(body, 30, 8, Animals.DogFace(), 2, 4);
		PaintPassenger(body, 50, 8, (Cast.Neighbour with { Headgear = Headgear.Straw }).PaintPortrait());
		PaintPassenger(body, 70, 8, (Cast.Warden with { Headgear = Headgear.None }).PaintPortrait());
		PaintPassenger(body, 90, 8, (Cast.Musician with { HatCloth = Cloth.Yellow }).PaintPortrait());
		PaintPassenger(body, 110, 8, Cast.Runner.PaintPortrait());
		return body;
	}

	private static void PaintDriver(Picture bus, int x, int y)
	{
		Person driver = Cast.Angler with { Headgear = Headgear.Cap, HatCloth = Cloth.Red };
		Picture window = new(22, 17, Water3);
		window.Rect(0, 0, 22, 3, Water2);
		window.Paste(driver.PaintPortrait(), 5, 1);
		// The glint comes after the portrait and so lies over the driver, whereas passengers are
		// pasted over theirs.
		for (int i = 0; i < 8; i++)
			window.Row(8 - i, 12 - i, 2, Water4);
		window.Rect(0, 0, 2, 17, Water4);
		// Larger than the window and painted before it, so what remains is a frame, 2 wide on the
		// left and 1 elsewhere.
		bus.Rounded(x - 2, y - 1, 25, 19, 2, Leaf2);
		bus.Paste(window, x, y);
	}

	private static void PaintPassenger(Picture bus, int x, int y, Picture face, int faceX = 0, int faceY = 1)
	{
		Picture window = new(17, 17, Water2);
		window.Rect(0, 0, 17, 4, Water1);
		for (int i = 0; i < 7; i++)
			window.Row(13 - i, 10 - i, 2, Water3);
		window.Paste(face, faceX, faceY);
		// After the face, so that the corners of the glass look round even where the face reaches
		// them.
		foreach (var (cornerX, cornerY) in ((int, int)[])[(0, 0), (0, 16), (16, 0), (16, 16)])
			window[cornerX, cornerY] = Leaf2;
		bus.Rounded(x - 1, y - 1, 19, 19, 2, Leaf2);
		bus.Paste(window, x, y);
	}

	private static void PaintBusWheel(Picture bus, int x, int y, int lift)
	{
		bus.Ellipse(x, y - 2 - lift, 10, 10, Leaf1);
		// Empties the lower half of the arch from the row below the bumper on. The wheel has to
		// come later, or it would be cut as well, and it ignores the lift since it stays on the
		// road.
		bus.Rect(x - 11, y - 1 - lift, 22, 12, None); // the arch ends with the bumper
		bus.Ellipse(x, y, 8, 8, Ink);
		bus.Ellipse(x, y, 6.6, 6.6, Plum);
		bus.Ellipse(x, y, 4.4, 4.4, Stone3);
		bus.Ellipse(x, y - .6, 3, 2.6, Stone4);
		bus.Ellipse(x, y, 1.2, 1.2, Stone1);
	}

	/// <summary>A rack with a canoe and two cases.</summary>
	private static void PaintLuggage(Picture bus, int y)
	{
		// The rail. Its posts are 3 rows high and end right above the roof, which starts 3 rows
		// below y.
		bus.Row(43, y, 93, Stone2);
		for (int x = 43; x < 136; x += 15)
			bus.Column(x, y, 3, Stone2);
		for (int i = 0; i < 60; i++)
		{
			// From almost 0 in the middle of the 60 columns to .98 at the tips. There the canoe
			// rises by 4, and its depth would come out as -1, which Math.Max prevents; in the
			// middle it is 9 rows deep.
			double fromMiddle = Math.Abs(i - 29.5) / 30;
			int rise = (int)(5 * Math.Pow(fromMiddle, 3));
			int depth = (int)(9 * (1 - Math.Pow(fromMiddle, 4))) - rise / 2;
			bus.Column(72 + i, y - 10 - rise, Math.Max(2, depth + 1), Red2);
			bus.Column(72 + i, y - 10 - rise, 3, Red3);
			bus[72 + i, y - 10 - rise] = Skin2;
		}
		bus.Column(90, y - 10, 10, Cream);
		bus.Column(113, y - 10, 10, Cream);
		PaintCase(bus, 44, y, 10, 8, Cloth.Violet);
		PaintCase(bus, 55, y, 13, 11, Ramp.Wood.Lit);
	}

	private static void PaintCase(Picture bus, int x, int y, int width, int height, Tones tones)
	{
		// The case stands on the rack, so y is the row just below it.
		int top = y - height;
		bus.Rect(x, top, width, height, tones.Base);
		bus.Row(x, top, width, tones.Light);
		bus.Column(x, top, height, tones.Dark);
		bus.Column(x + width - 4, top + 1, height - 1, tones.Dark);
		bus.Row(x + (width - 5) / 2, top - 2, 4, tones.Dark);
	}
}
