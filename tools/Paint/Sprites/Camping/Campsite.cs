/*
 * Fills a sheet with tents in their sizes and colours, with the same tents lit at night, with the
 * steps of pitching them, and with tarps. The shapes come from Tents and Shelters, and this code
 * chooses measures and ramps, and adds dots, stripes or leaves. AddAll and AddPitching both begin
 * a new row and build the names by which sprites are filed, so a changed name changes the lit and
 * pitching names made from it.
 */
using static Paint.Colour;

namespace Paint;

/// <summary>The tents and tarps that visitors bring.</summary>
internal static class Campsite
{
	private static readonly Ramp Violet = new(Blue1, Violet1, Violet2, Pink3);
	private static readonly Ramp Pink = new(Violet1, Pink1, Pink2, Pink3);

	/// <summary>Green canvas has to be darker than the grass.</summary>
	private static readonly Ramp Forest = new(Leaf1, Leaf2, Leaf3, Grass2);
	private static readonly Ramp Gold = new(Wood3, Orange, Yellow, Straw);

	public static void Fill(Sheet sheet)
	{
		AddAll(sheet,
			("ridge-red", Tents.RidgeTent(Ramp.Red)), ("ridge-green", Tents.RidgeTent(Forest)), ("ridge-blue", Tents.RidgeTent(Ramp.Blue)),
			("dome-blue", Dome(Ramp.Blue, Yellow)), ("dome-orange", Dome(Gold, Red3)), ("dome-violet", Dome(Violet, Yellow)));
		AddAll(sheet,
			("tunnel-teal", Shelters.Tunnel(13, 19, 26, Ramp.Teal, White)), ("tunnel-pink", Shelters.Tunnel(13, 19, 26, Pink, White)),
			("pyramid-cream", Shelters.Pyramid(25, 32, Ramp.Cream, Ramp.Red)), ("strawberry", Dotted(Dome(Ramp.Red, Straw), Ramp.Red, Straw, Grass2)),
			("melon", Striped(Dome(Ramp.Leaves, Red3), Ramp.Leaves, Leaf2)));
		AddAll(sheet,
			("pyramid-blue", Shelters.Pyramid(33, 44, Ramp.Blue, Ramp.Cream, stripes: true)), ("pyramid-gold", Shelters.Pyramid(33, 44, Gold, Ramp.Teal)),
			("tunnel-red", Shelters.Tunnel(17, 26, 38, Ramp.Red, Cream)), ("tipi-cream", Shelters.Tipi(30, 50, Ramp.Cream, Ramp.Red)));
		AddAll(sheet,
			("cabin-green", Shelters.Cabin(28, 34, Ramp.Cream, Forest)), ("cabin-orange", Shelters.Cabin(28, 34, Ramp.Cream, Gold)),
			("yurt-small", Shelters.Yurt(28, 26, Ramp.Cream, Ramp.Blue)));
		AddAll(sheet,
			("bell-teal", Tents.BellTent(Ramp.Teal)), ("bell-red", Tents.BellTent(Ramp.Red)), ("bell-violet", Tents.BellTent(Violet)));
		AddAll(sheet,
			("tipi-large", Shelters.Tipi(40, 64, Ramp.Wood, Ramp.Teal)), ("yurt-large", Shelters.Yurt(40, 34, Ramp.Cream, Ramp.Red)),
			("pyramid-large", Shelters.Pyramid(42, 58, Ramp.Cream, Forest, stripes: true)));
		AddAll(sheet,
			("cabin-large", Shelters.Cabin(36, 38, Ramp.Blue, Ramp.Cream)), ("tunnel-large", Shelters.Tunnel(21, 31, 48, Forest, Straw)),
			("mushroom", Dotted(Tents.BellTent(Ramp.Red, Ramp.Red), Ramp.Red, White, null)));
		// The half breadths 25, 33 and 42 of the three sizes are also those of the pyramids above.
		AddPitching(
			sheet, "small", 25, 24, ("red", Ramp.Red), ("green", Forest), ("blue", Ramp.Blue), ("gold", Gold), ("violet", Violet), ("teal", Ramp.Teal),
			("pink", Pink));
		AddPitching(sheet, "medium", 33, 32, ("red", Ramp.Red), ("green", Forest), ("blue", Ramp.Blue), ("gold", Gold), ("cream", Ramp.Cream));
		AddPitching(
			sheet, "large", 42, 42, ("red", Ramp.Red), ("green", Forest), ("teal", Ramp.Teal), ("violet", Violet), ("cream", Ramp.Cream), ("brown", Ramp.Wood));
		sheet.EndRow();
		(string Name, Ramp Canvas, Ramp Trim, bool Peaked)[] tarps =
		[
			("green", Forest, Ramp.Cream, false), ("red", Ramp.Red, Ramp.Cream, true), ("blue", Ramp.Blue, Ramp.Cream, false),
			("cream", Ramp.Cream, Ramp.Teal, true), ("gold", Gold, Ramp.Red, true),
		];
		// Tarps are added directly and not through AddAll, so they get no lit twin.
		foreach (var (name, canvas, trim, peaked) in tarps)
			sheet.Add($"tarp-{name}", Shelters.Tarp(27, 22, canvas, trim, peaked));
		// Frame 0 shows the packed bag and frame 1 the standing front, since poles is true just
		// for 1.
		foreach (var (name, canvas, _, _) in tarps)
			for (int frame = 0; frame < 2; frame++)
				sheet.Add($"tarp-{name}-pitching-{frame}", Shelters.Pitching(26, 22, canvas, poles: frame == 1));
	}

	/// <summary>Tents of a size while they are pitched, in the colours that they will have.</summary>
	private static void AddPitching(Sheet sheet, string size, int half, int height, params (string Name, Ramp Canvas)[] colours)
	{
		sheet.EndRow();
		foreach (var (name, canvas) in colours)
			for (int frame = 0; frame < 2; frame++)
				sheet.Add($"pitching-{size}-{name}-{frame}", Shelters.Pitching(half, height, canvas, poles: frame == 1));
	}

	private static void AddAll(Sheet sheet, params (string Name, Sprite Tent)[] tents)
	{
		sheet.EndRow();
		foreach (var (name, tent) in tents)
		{
			// AtNight works on a copy, so the tent added by day keeps its colours.
			sheet.Add(name, tent);
			sheet.Add($"{name}-lit", Shelters.AtNight(tent));
		}
	}

	/// <summary>With a window that is dark by day, so that it shines at night.</summary>
	private static Sprite Dome(Ramp canvas, Colour door) => Tents.DomeTent(canvas, door, Plum);

	/// <summary>With dots on its canvas, and perhaps leaves on top.</summary>
	private static Sprite Dotted(Sprite tent, Ramp canvas, Colour dots, Colour? leaves)
	{
		Picture marks = new(tent.Width, tent.Height);
		// Every other row of dots is shifted by 5, half their distance: row 8 starts at column 8,
		// row 15 at 3 and row 22 at 8 again.
		for (int y = 8; y < tent.Height; y += 7)
			for (int x = 3 + y / 7 % 2 * 5; x < tent.Width; x += 10)
				marks.Rounded(x, y, 3, 3, 1, dots);
		// One pass for each tone of the canvas lets a dot run across shades, while door, window
		// and outline stay free of dots. The ramp must therefore be the one that the tent was
		// painted with.
		foreach (Colour tone in (Colour[])[canvas.Base, canvas.Light, canvas.Dark])
			tent.Paste(marks, 0, 0, onto: tone);
		if (leaves is { } green)
		{
			// The leaves are 11 pixels wide, so x - 5 centres them, and they begin two rows above
			// the top of the tent.
			int x = tent.Bounds().X + tent.Bounds().Width / 2;
			int y = tent.Bounds().Y;
			tent.Paste(new(".....g..... ...ggg..... .ggggggg.g. gggGgGggggg .gg.ggg.gg. .....g.....", "gG", green, Grass3), x - 5, y - 2);
		}
		return tent;
	}

	private static Sprite Striped(Sprite tent, Ramp canvas, Colour stripes)
	{
		Picture marks = new(tent.Width, tent.Height);
		for (int y = 0; y < tent.Height; y++)
			for (int x = 0; x < tent.Width; x++)
				if ((x + (y % 8 < 4 ? 0 : 1)) % 9 < 3)
					marks[x, y] = stripes;
		// Light is left out, so the highlights of the canvas stay plain.
		tent.Paste(marks, 0, 0, onto: canvas.Base);
		tent.Paste(marks, 0, 0, onto: canvas.Dark);
		return tent;
	}
}
