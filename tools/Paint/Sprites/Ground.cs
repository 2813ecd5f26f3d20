using System;
using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// Cells of 48 x 24 pixels that join without gaps, and maps made of them. A map's columns run down to the right, its
/// rows down to the left. A cell's anchor is its far corner.
/// </summary>
internal static class Ground
{
	public const int CELL_WIDTH = 48;
	public const int CELL_HEIGHT = 24;
	public const int HILL_HEIGHT = 12;

	/// <summary>How far an edge of a cell goes across.</summary>
	private const int EDGE = 24;

	/// <summary>The radius of a rim's corners.</summary>
	private const int CORNER = 9;
	private const int FAR_AWAY = 99;

	private const string STONES =
		"""
		.....l.....ll.....l.....
		....ddd..............ddd
		dd..............ddd.....
		""";

	/// <summary>From cell to cell of a map: more than half of a meadow stays plain.</summary>
	private static readonly Grass[] MEADOW =
		[Grass.Patch, Grass.TallTuft, Grass.Tuft, Grass.Dashes, Grass.Flowers, .. Enumerable.Repeat(Grass.Plain, 6)];

	/// <summary>How a rim wavers along an edge.</summary>
	private static readonly int[] WOBBLE = [0, 0, 0, 0, 1, 1, 1, 1, 1, 1, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 0, 0, 0, 0];

	/// <summary>How far ice reaches from the bank, for every 2 pixels across.</summary>
	private static readonly int[] ICE = [16, 16, 17, 17, 18, 18, 19, 19, 19, 18, 18, 17];

	private static readonly int[] HANGING_GRASS =
		[2, 3, 3, 2, 2, 4, 4, 3, 2, 2, 3, 4, 3, 2, 2, 3, 3, 4, 2, 2, 3, 2, 3, 2];

	private static readonly (int X, int Y, int Length, Colour Colour)[] RIPPLES =
	[
		(14, 11, 5, Water4), (19, 12, 3, Water4), (27, 6, 4, Water4), (28, 16, 6, Water4), (34, 15, 2, Water4),
		(20, 18, 4, Water2), (24, 9, 5, Water2), (31, 12, 4, Water2), (10, 13, 3, Water2),
	];

	private static Picture Tuft => new("l.l .d.", "ld", Grass4, Grass2);
	private static Picture TallTuft => new("l..l .ll. .dd.", "ld", Grass4, Grass2);
	private static Picture Blade => new("l d", "ld", Grass4, Grass2);
	private static Picture Dash => new("ll", "l", Grass4);

	/// <summary>What skaters leave on ice.</summary>
	public static Picture Scratches => new(".....wwww ..www.... ww....www ...www...", "w", White);

	public static void Fill(Sheet sheet)
	{
		sheet.Add("meadow", Meadow(), whole: true);
		sheet.Add("meadow-patch", Meadow(Grass.Patch), whole: true);
		sheet.Add("meadow-tuft", Meadow(Grass.Tuft), whole: true);
		sheet.Add("meadow-tall-tuft", Meadow(Grass.TallTuft), whole: true);
		sheet.Add("meadow-dashes", Meadow(Grass.Dashes), whole: true);
		sheet.Add("meadow-flowers", Meadow(Grass.Flowers), whole: true);
		sheet.Add("hill", Hill(Meadow()), whole: true);
		sheet.Add("hill-left", Hill(Meadow(), openRight: false), whole: true);
		sheet.Add("hill-right", Hill(Meadow(), openLeft: false), whole: true);
		foreach (var (name, petals) in ((string, Colour)[])
			[("white", White), ("yellow", Yellow), ("pink", Pink2), ("red", Red3)])
			sheet.Add($"flower-{name}", Flower(petals));
		foreach (Season season in Enum.GetValues<Season>())
			foreach (var (i, mark) in Litter(season).Index())
				sheet.Add($"litter-{season}-{i}".ToLowerInvariant(), mark);
		AddJoining("path", 2, Neighbours.All, Path);
		AddJoining("road", 2, Neighbours.All, Road);
		AddJoining("water", 3, Neighbours.All, (joined, frame) => Water(joined, frame));
		AddJoining("pitch", 1, Neighbours.All.Where(joined => !joined.HasCorners), (joined, _) => Pitch(joined));

		// Named by its neighbours, as in "path-000-110-000-0".
		void AddJoining(
			string name, int variants, IEnumerable<Neighbours> neighbours, Func<Neighbours, int, Sprite> paint)
		{
			for (int variant = 0; variant < variants; variant++)
			{
				sheet.EndRow();
				foreach (Neighbours joined in neighbours)
					sheet.Add($"{name}-{joined.Rows.Replace(' ', '-')}-{variant}", paint(joined, variant), whole: true);
			}
		}
	}

	public static Picture Flower(Colour petals) =>
		new(".p. php .p. .s.", "phs", petals, petals == Yellow ? Orange : Yellow, Grass2);

	/// <summary>Small things that lie under a tree.</summary>
	public static Picture[] Litter(Season season) => season switch
	{
		Season.Spring => [new("ll", "l", Pink3), new("ll", "l", Pink2)],
		Season.Autumn => [new("ll .l", "l", Orange), new("ll .l", "l", Red2), new("ll .l", "l", Yellow)],
		Season.Winter => [new(".ww.. sssss", "ws", White, Stone3)],
		_ => [Tuft],
	};

	public static Sprite Meadow(Grass grass = Grass.Plain)
	{
		Sprite cell = EmptyCell();
		foreach (var (x, y, _, _) in CellPixels())
			cell[x, y] = Grass3;
		switch (grass)
		{
			case Grass.Patch:
				PaintLawn(cell, 20, 11, 10, 4);
				cell.Paste(Dash, 12, 11);
				cell.Paste(Tuft, 30, 15);
				break;
			case Grass.TallTuft:
				cell.Paste(TallTuft, 20, 7);
				cell.Paste(Dash, 29, 12);
				break;
			case Grass.Tuft:
				cell.Paste(Tuft, 16, 15);
				cell.Paste(Blade, 34, 11);
				break;
			case Grass.Dashes:
				PaintLawn(cell, 29, 14, -8, 3);
				cell.Paste(Tuft, 18, 16);
				cell.Paste(Dash, 12, 10);
				cell.Paste(Dash, 26, 6);
				break;
			case Grass.Flowers:
				cell.Paste(Flower(White), 19, 10);
				cell.Paste(Flower(White), 26, 13);
				cell.Paste(Blade, 16, 13);
				break;
		}
		return cell;
	}

	/// <param name="joined">Where it goes on.</param>
	/// <param name="variant">0 or 1; they differ in their pebbles.</param>
	public static Sprite Path(Neighbours joined, int variant = 0) => Track(joined, variant, Ramp.Earth.Lit);

	/// <param name="joined">Where it goes on.</param>
	/// <param name="variant">0 or 1; they differ in their pebbles.</param>
	public static Sprite Road(Neighbours joined, int variant = 0) => Track(joined, variant, Ramp.Stone.Shaded);

	/// <summary>An earth bank on the far sides, a line of foam on the near ones.</summary>
	/// <param name="joined">Where it goes on.</param>
	/// <param name="frame">0 to 2, of its ripples.</param>
	/// <param name="isIcy">Ice grows from the banks, and leaves the middle open.</param>
	public static Sprite Water(Neighbours joined, int frame = 0, bool isIcy = false)
	{
		Sprite cell = EmptyCell();
		foreach (var (x, y, column, row) in CellPixels())
		{
			var (inside, inFront) = RimDistances(column, row, joined, margin: 2.5);
			if (inside >= 0)
				cell[x, y] = inFront switch
				{
					< 1 => Grass1,
					< 3 => Earth1,
					< 4.5 => Wood2,
					_ when isIcy => Ice(inside, inFront, ICE[(x + 1) % EDGE / 2]),
					< 5.6 => Water4,
					< 7.5 => Water2,
					_ => inside < 1 ? Water4 : Water3,
				};
		}
		if (isIcy)
		{
			cell.Paste(Scratches, 21, 10, onto: Water4);
			cell.Paste(new("...wwwww.. wwwwwwwwww .wwwwww...", "w", White), 9, 10, onto: Water4);
		}
		Picture ripples = new(CELL_WIDTH, CELL_HEIGHT);
		foreach (var (i, (x, y, length, colour)) in RIPPLES.Index())
			if ((i + frame) % 3 != 0)
				ripples.Row(x, y, length, colour);
		cell.Paste(ripples, 0, 0, onto: Water3);
		return cell;

		// Where it ends towards us, its thickness is seen.
		static Colour Ice(double inside, double inFront, int reach) =>
			inside < 1 || inside >= reach - 1 && inside < reach ? White : inside < reach ? Water4 : inside < reach + 1 || inFront < reach + 3 ? Water2 : Water3;
	}

	/// <summary>A mown place for a tent, with a rope round it.</summary>
	public static Sprite Pitch(Neighbours joined)
	{
		Sprite cell = EmptyCell();
		foreach (var (x, y, column, row) in CellPixels())
		{
			double inside = Rims(column, row, joined).Min();
			if (inside >= 2)
				cell[x, y] = (int)row / 6 % 2 == 0 ? Lawn : Grass4;
			else if (inside >= 1)
				cell[x, y] = x % 8 < 4 ? White : Grass2;
		}
		return cell;
	}

	/// <summary>A cell one step higher, with earth on those of its near sides that are open.</summary>
	public static Sprite Hill(Picture cell, bool openLeft = true, bool openRight = true)
	{
		Sprite hill = new(CELL_WIDTH, CELL_HEIGHT + HILL_HEIGHT, (CELL_WIDTH / 2, HILL_HEIGHT));
		hill.Paste(cell, 0, 0);
		if (openLeft)
			hill.Skew(EarthFace(Ramp.Earth.Lit), 0, CELL_HEIGHT / 2, 1);
		if (openRight)
			hill.Skew(EarthFace(Ramp.Earth.Shaded, mirrored: true), EDGE, CELL_HEIGHT - 1, -1);
		return hill;
	}

	/// <summary>
	/// Paints a map typed as rows of letters, with the far corner of its first cell at <paramref name="x"/>,
	/// <paramref name="y"/>: . meadow, h hill, p path, r road, w water; a digit is a pitch.
	/// </summary>
	public static void PaintMap(Picture picture, string map, int x, int y)
	{
		string[] rows = map.Split('\n');
		List<(Sprite, int, int)> cells = [];
		for (int row = 0; row < rows.Length; row++)
			for (int column = 0; column < rows[row].Length; column++)
			{
				char here = rows[row][column];
				string kin = here is 'p' or 'r' ? "pr" : $"{here}";
				var joined = Neighbours.From((i, j) => kin.Contains(LetterAt(column + i, row + j)));
				int spread = (4 * column + 10 * row + 3 * column * row + 5) % MEADOW.Length;
				Sprite cell = Meadow(MEADOW[spread]);
				if (here == 'h')
					cell = Hill(cell, !joined[0, 1], !joined[1, 0]);
				else if (here == 'p')
					cell.Paste(Path(joined, spread % 2), 0, 0);
				else if (here == 'r')
					cell.Paste(Road(joined, (column + row) % 2), 0, 0);
				else if (here == 'w')
					cell.Paste(Water(joined, spread % 3), 0, 0);
				else if (char.IsAsciiDigit(here))
					cell.Paste(Pitch(joined), 0, 0);
				cells.Add((cell, x + EDGE * (column - row), y + CELL_HEIGHT / 2 * (column + row)));
			}
		picture.Stand(cells);

		char LetterAt(int column, int row) =>
			row >= 0 && row < rows.Length && column >= 0 && column < rows[row].Length ? rows[row][column] : '.';
	}

	public static Sprite EmptyCell() => new(CELL_WIDTH, CELL_HEIGHT, (CELL_WIDTH / 2, 0));

	/// <summary>The pixels of a cell, and how far each lies along the map's columns and rows.</summary>
	public static IEnumerable<(int X, int Y, double Column, double Row)> CellPixels()
	{
		for (int y = 0; y < CELL_HEIGHT; y++)
		{
			int half = 2 * Math.Min(y, CELL_HEIGHT - 1 - y) + 1;
			for (int x = CELL_WIDTH / 2 - half; x < CELL_WIDTH / 2 + half; x++)
			{
				double across = x + .5 - CELL_WIDTH / 2;
				double down = y + .5;
				yield return (x, y, down + across / 2, down - across / 2);
			}
		}
	}

	/// <param name="cell">Gets a soft patch.</param>
	/// <param name="x">The middle.</param>
	/// <param name="y">The middle.</param>
	/// <param name="wide">The radius of its largest part; below 0 it leans to the other side.</param>
	/// <param name="high">The radius of its largest part.</param>
	private static void PaintLawn(Picture cell, int x, int y, int wide, int high)
	{
		Picture lawn = new(CELL_WIDTH, CELL_HEIGHT);
		int size = Math.Abs(wide);
		lawn.Ellipse(x, y, size, high, Lawn);
		lawn.Ellipse(x + .7 * wide, y + .35 * high, .6 * size, .6 * high, Lawn);
		lawn.Ellipse(x - .75 * wide, y - .3 * high, .55 * size, .55 * high, Lawn);
		cell.Paste(lawn, 0, 0, onto: Grass3);
	}

	/// <summary>A way of any material, with a dark rim.</summary>
	public static Sprite Track(Neighbours joined, int variant, Tones tones)
	{
		Sprite cell = EmptyCell();
		foreach (var (x, y, column, row) in CellPixels())
		{
			var (inside, inFront) = RimDistances(column, row, joined, margin: 3);
			if (inside < 0)
				continue;
			if (inside < 1 || inFront < 2)
				cell[x, y] = tones.Dark;
			else
				cell[x, y] = inside < 2.2 && inFront > 6 ? tones.Light : tones.Base;
		}
		Picture pebbles = new(CELL_WIDTH, CELL_HEIGHT);
		if (variant == 0)
		{
			pebbles.Row(18, 8, 3, tones.Light);
			pebbles.Row(12, 13, 2, tones.Light);
			pebbles.Row(33, 10, 2, tones.Light);
			pebbles.Row(24, 10, 2, tones.Dark);
			pebbles.Row(31, 15, 2, tones.Dark);
		}
		else if (variant == 1)
		{
			pebbles.Row(28, 13, 4, tones.Light);
			pebbles.Row(22, 17, 3, tones.Light);
			pebbles.Row(17, 14, 1, tones.Dark);
		}
		cell.Paste(pebbles, 0, 0, onto: tones.Base);
		return cell;
	}

	/// <summary>
	/// How far a point lies inside the rims on the left, right, upper and lower side of its cell on the map. Where the
	/// ground goes on there is no rim.
	/// </summary>
	private static double[] Rims(
		double column, double row, Neighbours joined, double columnMargin = 0, double rowMargin = 0) =>
	[
		joined[-1, 0] ? FAR_AWAY : column - columnMargin,
		joined[1, 0] ? FAR_AWAY : EDGE - column - columnMargin,
		joined[0, -1] ? FAR_AWAY : row - rowMargin,
		joined[0, 1] ? FAR_AWAY : EDGE - row - rowMargin,
	];

	/// <summary>
	/// How far a point lies inside the rim of its ground, and how far in front of the far part of the rim, which runs
	/// <paramref name="margin"/> inside the cell.
	/// </summary>
	private static (double Inside, double InFront) RimDistances(double column, double row, Neighbours joined, double margin)
	{
		double[] rims = Rims(column, row, joined, margin + WOBBLE[((int)row + 7) % EDGE], margin + WOBBLE[(int)column]);
		double inside = rims.Min();
		double inFront = Math.Min(rims[0], rims[2]);
		foreach (var (i, j) in ((int, int)[])[(-1, -1), (-1, 1), (1, -1), (1, 1)])
		{
			double toSide = i < 0 ? column : EDGE - column;
			double toEnd = j < 0 ? row : EDGE - row;
			if (!joined[i, 0] && !joined[0, j])
			{
				double across = CORNER + margin - toSide;
				double along = CORNER + margin - toEnd;
				if (across > 0 && along > 0)
					inside = Math.Min(inside, CORNER - double.Hypot(across, along));
			}
			else if (joined[i, 0] && joined[0, j] && !joined[i, j])
			{
				double fromNotch = double.Hypot(toSide, toEnd) - margin - 1;
				inside = Math.Min(inside, fromNotch);
				if (i < 0 && j < 0)
					inFront = Math.Min(inFront, fromNotch);
			}
		}
		return (inside, inFront);
	}

	/// <summary>The bank of a step, under hanging grass.</summary>
	public static Picture EarthFace(Tones tones, bool mirrored = false)
	{
		Picture face = new(EDGE, HILL_HEIGHT + 1, tones.Base);
		Picture stones = new(STONES, "ld", tones.Light, tones.Dark);
		face.Paste(mirrored ? stones.Mirrored() : stones, 0, 5);
		foreach (var (x, length) in HANGING_GRASS.Index())
		{
			face.Column(x, 0, length, Grass2);
			face[x, length] = tones.Dark;
		}
		face.Row(0, 0, EDGE, Grass3);
		face.Row(0, HILL_HEIGHT - 1, EDGE, tones.Dark);
		face.Row(0, HILL_HEIGHT, EDGE, Grass2);
		return face;
	}
}
