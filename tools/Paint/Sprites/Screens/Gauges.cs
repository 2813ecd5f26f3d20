/*
 * Paints gauges for the sheet as separate parts: an empty body under one name and its filling, in
 * one or more colours, under another. A filling has to fit inside the rim of its body, so their
 * sizes in Fill and in the painters must change together. Plain bodies and bars share two
 * painters, Trough and Bar; the other shapes have their own. Nothing is kept between calls.
 */
using static Paint.Colour;

namespace Paint;

/// <summary>Bars that fill up, and rows of marks.</summary>
internal static class Gauges
{
	public static void Fill(Sheet sheet)
	{
		sheet.Add("small", Trough(36, 8));
		foreach (var (name, tones) in ((string, Tones)[])
			[("teal", Cloth.Teal), ("orange", Cloth.Orange), ("blue", Cloth.Blue), ("green", Cloth.Green), ("red", Cloth.Red)])
		{
			// Leaves 2 free on every side of the 36 x 8 trough: its rim and a line of the groove.
			// The tiles, 6 high, fill a trough of 8 from rim to rim.
			sheet.Add($"small-{name}", Bar(32, 4, tones));
			sheet.Add($"tile-{name}", Bar(8, 6, tones));
		}
		sheet.Add("trough", Trough(16, 8));
		sheet.Add("heat", Trough(44, 9));
		sheet.Add("heat-full", Bar(40, 5, Cloth.Red));
		sheet.Add("shelter", Trough(44, 11));
		// Leaves 3 free on every side, as 44 - 38 and 11 - 5 are both 6.
		sheet.Add("shelter-full", Bar(38, 5, Cloth.Green));
		sheet.Add("popularity", Popularity());
		sheet.Add("popularity-full", Bar(38, 6, Cloth.Orange));
		sheet.Add("corner", Corner());
		sheet.Add("tube", Tube());
		sheet.Add("tube-full", Juice());
		sheet.Add("plate", Plate());
		for (int level = 0; level <= 4; level++)
			sheet.Add($"fever-{level}", Thermometer(level));
		sheet.Add("experience-left", new Picture(1, 6, Wood1));
		sheet.Add("experience-back", Slot(8));
		sheet.Add("experience-full", Bar(8, 4, Cloth.Blue));
		sheet.Add("sales", Column(Cloth.Teal));
		sheet.Add("losses", Column(Cloth.Red));
		sheet.Add("pip", Pip(Straw, Yellow, Orange));
		sheet.Add("pip-off", Pip(Stone3, Stone2, Stone2));
		sheet.Add("spark", Pip(White, Water4, Water3));
		sheet.Add("star-on", Star(Straw, Yellow));
		sheet.Add("star-off", Star(Stone4, Stone3));
		foreach (var (name, tones) in ((string, Tones)[])[("filled", Cloth.Orange), ("empty", new(Stone2, Stone3, Stone4)), ("full", Cloth.Red)])
			sheet.Add($"step-{name}", Step(tones));
	}

	private static Picture Trough(int width, int height)
	{
		Picture trough = new(width, height);
		trough.Rounded(0, 0, width, height, 1, Wood1);
		trough.Rect(1, 1, width - 2, height - 2, Wood2);
		return trough;
	}

	/// <summary>Light above, shade below.</summary>
	private static Picture Bar(int width, int height, Tones tones)
	{
		// The columns are alike, so a bar can be cut or repeated across without a seam. At a
		// height of 1 the shade would cover the light.
		Picture bar = new(width, height, tones.Base);
		bar.Row(0, 0, width, tones.Light);
		bar.Row(0, height - 1, width, tones.Dark);
		return bar;
	}

	/// <summary>A star and a trough, which begins 18 further to the right and 6 down.</summary>
	private static Picture Popularity()
	{
		Picture gauge = new(57, 16);
		gauge.Paste(Trough(40, 8), 17, 5);
		gauge.Paste(Icons.Icon("star"), 0, 0);
		return gauge;
	}

	/// <summary>Hangs from the bar above the map, for popularity and for what is being researched.</summary>
	private static Picture Corner()
	{
		Picture corner = new(64, 32);
		// Starting at -4 pushes the other corners off the picture, so just the lower right one is
		// round. Each smaller layer leaves a strip of the last: right edges at 64, 63, 61 and 60
		// give rims of 1, 2 and 1 round the cream.
		corner.Rounded(-4, -4, 68, 36, 3, Wood1);
		corner.Rounded(-4, -4, 67, 35, 2, Wood4);
		corner.Rounded(-4, -4, 65, 33, 2, Wood2);
		corner.Rounded(-4, -4, 64, 32, 1, Cream);
		corner.Row(3, 17, 54, Earth3);
		return corner;
	}

	/// <summary>Stands upright; the juice in it lies 1 lower.</summary>
	private static Picture Tube()
	{
		Picture tube = new(9, 30);
		tube.Rounded(0, 0, 9, 30, 2, Plum);
		tube.Rounded(1, 1, 7, 28, 1, White);
		return tube;
	}

	private static Picture Juice()
	{
		// As wide as the tube, with an empty column at each side, so both can be laid at the same
		// x.
		Picture juice = new(9, 28);
		juice.Rounded(1, 0, 7, 28, 1, Pink2);
		juice.Column(2, 1, 26, Pink3);
		// Runs from row 1 to 26 of 0 to 27, or it would fill the rounded corners.
		juice.Column(7, 1, 26, Pink1);
		return juice;
	}

	private static Picture Plate()
	{
		Picture plate = new(36, 16);
		plate.Rounded(0, 0, 36, 16, 3, Plum);
		plate.Rounded(1, 1, 34, 14, 2, White);
		return plate;
	}

	/// <summary>How much people long for the woods, from not at all to a fever.</summary>
	private static Picture Thermometer(int level)
	{
		Tones mercury = level switch { 0 => Cloth.Blue, 1 => Cloth.Teal, 2 => Cloth.Yellow, 3 => Cloth.Orange, _ => Cloth.Red };
		Picture thermometer = new(16, 16);
		thermometer.Rounded(4, 0, 6, 12, 2, Plum);
		thermometer.Ellipse(7, 12, 4, 4, Plum);
		thermometer.Rounded(5, 1, 4, 11, 1, White);
		thermometer.Ellipse(7, 12, 3, 3, mercury.Base);
		int height = 1 + 2 * level;
		// Ends at row 11, inside the bulb, at any height: level 0 starts at row 9, and level 4 at
		// row 1, the top of the glass.
		thermometer.Rect(6, 10 - height, 2, height + 2, mercury.Base);
		thermometer[6, 11] = mercury.Light;
		for (int y = 2; y < 9; y += 2)
			thermometer.Row(11, y, 2, level == 4 ? Red2 : Plum);
		return thermometer;
	}

	/// <summary>Of no end; the caps stand beside it.</summary>
	private static Picture Slot(int width)
	{
		// Rows 1 to 4 stay open for the bar that is 4 high.
		Picture slot = new(width, 6, Wood2);
		slot.Row(0, 0, width, Wood1);
		slot.Row(0, 5, width, Wood1);
		return slot;
	}

	/// <summary>Of a chart.</summary>
	private static Picture Column(Tones tones)
	{
		Picture column = new(9, 48, tones.Base);
		column.Row(0, 0, 9, tones.Light);
		column.Column(0, 0, 48, tones.Light);
		// Drawn last, so the upper right corner is dark. With no lower edge, the column can be cut
		// from below and keep its lit top.
		column.Column(8, 0, 48, tones.Dark);
		return column;
	}

	private static Picture Pip(Colour light, Colour face, Colour shade)
	{
		Picture pip = new(8, 8);
		pip.Rounded(0, 0, 8, 8, 2, Wood1);
		pip.Rounded(1, 1, 6, 6, 1, shade);
		// One row less than the shade, which shows below it. The pip that is off has one colour
		// for both and looks flat.
		pip.Rounded(1, 1, 6, 5, 1, face);
		pip.Rect(2, 2, 2, 1, light);
		return pip;
	}

	private static Picture Star(Colour light, Colour face)
	{
		Picture star = new(11, 11);
		// The shape is 9 x 9 and starts at 1, 1, which leaves room for the outline all round.
		star.Paste(new(
			"""
			....l....
			....l....
			...lll...
			lllllffff
			.lllffff.
			..lffff..
			..lffff..
			.lff.fff.
			.f.....f.
			""", "lf", light, face), 1, 1);
		star.Outline(Wood2);
		return star;
	}

	/// <summary>Points up.</summary>
	private static Picture Step(Tones tones)
	{
		Picture step = new(11, 12);
		// Each letter takes the colour at its own place in the list, so the two must stay in the
		// same order.
		step.Paste(new(
			"""
			....l....
			...lbb...
			..lbbbb..
			.lbbbbbb.
			lbbbbbbbd
			...bbb...
			...bbb...
			...bbb...
			...bbd...
			...ddd...
			""", "lbd", tones.Light, tones.Base, tones.Dark), 1, 1);
		step.Outline(Wood1);
		return step;
	}
}
