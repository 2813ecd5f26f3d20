using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>
/// Fences, stairs, falls, bridges and what else is built into the land. Anchors are the far corner of the cell, as those of
/// the ground are.
/// </summary>
internal static class Works
{
	private const int HALF = Ground.CELL_WIDTH / 2;
	private const int MARGIN = 24;

	// The columns of the bridge's cell where they stand.
	private const double FAR_RAIL = 3;
	private const double NEAR_RAIL = 20;

	public static void FillFences(Sheet sheet)
	{
		(string Name, Action<Picture, int, int, int> Paint)[] fences = [("fence", PaintRails), ("hedge", PaintHedge), ("pickets", PaintPickets)];
		foreach (var (name, paint) in fences)
		{
			// On the upper right, lower right, lower left and upper left side, and then on two sides at once, from the far corner on.
			int[][] sides = [[0], [1], [2], [3], [3, 0], [0, 1], [1, 2], [2, 3]];
			foreach (var (frame, at) in sides.Index())
			{
				Sprite fence = Start(20);
				foreach (int side in at)
					PaintSide(fence, side, paint);
				if (name == "hedge")
					OutlineHedge(fence);
				else if (name == "fence")
					fence.Outline();
				else if (at.Length == 2)
					PaintCornerPost(fence, frame - 4);
				sheet.Add($"{name}-{frame}", fence);
			}
			sheet.EndRow();
		}
	}

	public static void Fill(Sheet sheet, Season season)
	{
		bool hasSnow = season == Season.Winter;
		FillEdges(sheet, season);
		for (int frame = 0; frame < 4; frame++)
			sheet.Add($"scaffold-{frame}", Scaffold(frame));
		foreach (bool mirrored in (bool[])[false, true])
		{
			string name = mirrored ? "right" : "left";
			sheet.EndRow();
			sheet.Add($"stairs-{name}", Turn(Stairs(hasSnow), mirrored));
			for (int frame = 0; frame < 3; frame++)
				sheet.Add($"fall-{name}-{frame}", Turn(Fall(frame), mirrored));
			for (int frame = 0; frame < 3; frame++)
				sheet.Add($"splash-{name}-{frame}", Turn(Splash(frame), mirrored));
		}
		sheet.EndRow();
		sheet.Add("bridge", Bridge(hasSnow, FAR_RAIL, NEAR_RAIL));
		sheet.Add("stepping-stones", SteppingStones(hasSnow));
		sheet.Add("boulder", Boulder(hasSnow));
		sheet.Add("parking", Parking(), whole: true);
		sheet.Add("pavement", Pavement(hasSnow), whole: true);
		sheet.Add("bridge-rail", BridgeRail(hasSnow));
	}

	/// <summary>Where the map ends, under its near corner, its last column and its last row.</summary>
	public static void FillEdges(Sheet sheet, Season season)
	{
		for (int frame = 0; frame < 3; frame++)
			sheet.Add($"edge-{frame}", Edge(right: frame != 2, left: frame != 1).In(season));
	}

	private static Sprite Start(int above) =>
		new(Ground.CELL_WIDTH + 2 * MARGIN, Ground.CELL_HEIGHT + above + MARGIN, (HALF + MARGIN, above));

	private static Sprite Turn(Sprite sprite, bool mirrored) => mirrored ? sprite.Mirrored() : sprite;

	/// <summary>Calls a brush for every column of a side, from its upper end down.</summary>
	/// <param name="cell">Gets the side.</param>
	/// <param name="side">0 upper right, 1 lower right, 2 lower left, 3 upper left.</param>
	/// <param name="paint">Gets the cell, the column, the ground there and how far along the side it is.</param>
	private static void PaintSide(Sprite cell, int side, Action<Picture, int, int, int> paint)
	{
		var (x, y) = cell.Anchor;
		for (int i = 0; i < HALF; i++)
		{
			(int column, int row) = side switch
			{
				0 => (x + i, y + 1 + i / 2),
				1 => (x + HALF - 1 - i, y + 11 + i / 2),
				2 => (x - HALF + i, y + 11 + i / 2),
				_ => (x - 1 - i, y + 1 + i / 2),
			};
			paint(cell, column, row, i);
		}
	}

	private static void PaintRails(Picture cell, int x, int y, int along)
	{
		if (along % 11 < 3)
		{
			cell.Column(x, y - 12, 13, along % 11 == 2 ? Wood2 : Wood4);
			cell[x, y - 12] = Wood5;
			return;
		}
		foreach (int up in (int[])[10, 5])
		{
			cell[x, y - up] = Wood5;
			cell[x, y - up + 1] = Wood3;
		}
	}

	private static void PaintHedge(Picture cell, int x, int y, int along)
	{
		int height = 11 + (along % 7 is 2 or 3 or 4 ? 1 : 0);
		cell.Column(x, y - height, height + 2, Leaf3);
		cell.Column(x, y - height, 4, along % 5 < 3 ? Grass3 : Grass2);
		cell.Column(x, y - 2, 3, Leaf2);
		if (along % 8 == 5)
			cell.Rect(x - 1, y - 6, 2, 2, Pink2);
	}

	/// <summary>It goes on in the next cell, so there is no line at its ends.</summary>
	private static void OutlineHedge(Picture hedge)
	{
		foreach (var (x, y, _) in hedge.Pixels().ToArray())
		{
			if (hedge[x, y - 1] == None)
				hedge[x, y - 1] = Leaf1;
			if (hedge[x, y + 1] == None)
				hedge[x, y + 1] = Leaf1;
		}
	}

	/// <summary>Each has a tip and its own thin outline; two rails go on behind them.</summary>
	private static void PaintPickets(Picture cell, int x, int y, int along)
	{
		const int INTERVAL = 6;
		int part = along % INTERVAL;
		if (part is 0 or 5)
		{
			foreach (int up in (int[])[9, 4])
			{
				cell[x, y - up] = Stone4;
				cell[x, y - up + 1] = Stone1;
			}
			return;
		}
		int height = part == 4 ? 10 : part == 2 ? 13 : 12;
		cell.Column(x, y - height, height + 1, part == 4 ? Stone1 : part == 3 ? Stone4 : White);
		cell[x, y - height] = Stone1;
		cell[x, y] = Stone1;
	}

	/// <param name="cell">With pickets on two sides.</param>
	/// <param name="corner">0 the far one, 1 the right, 2 the near, 3 the left one.</param>
	private static void PaintCornerPost(Sprite cell, int corner)
	{
		int x = cell.Anchor.X + (corner == 1 ? HALF - 3 : corner == 3 ? 2 - HALF : 0);
		int y = cell.Anchor.Y + (corner == 0 ? 2 : corner == 2 ? 22 : 12);
		cell.Rect(x - 3, y - 13, 6, 15, Stone1);
		cell.Rect(x - 2, y - 12, 4, 13, White);
		cell.Column(x + 1, y - 12, 13, Stone4);
		cell.Paste(new("..oo.. .owlo. owwllo oooooo", "owl", Stone1, White, Stone4), x - 3, y - 16);
	}

	/// <summary>Earth under the near sides of a cell.</summary>
	private static Sprite Edge(bool right, bool left)
	{
		const int DEPTH = 30;
		Sprite edge = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + DEPTH, (HALF, 0));
		for (int i = 0; i < HALF; i++)
		{
			int fringe = 3 + (i * 5 % 7 > 3 ? 1 : 0) + (i % 9 == 4 ? 1 : 0);
			if (left)
				PaintColumn(i, 12 + i / 2, Ramp.Earth.Lit, fringe, i);
			if (right)
				PaintColumn(Ground.CELL_WIDTH - 1 - i, 12 + i / 2, Ramp.Earth.Shaded, fringe, i + 5);
		}
		return edge;

		void PaintColumn(int x, int y, Tones tones, int fringe, int along)
		{
			edge.Column(x, y, DEPTH, tones.Base);
			foreach (var (top, length, start, colour) in ((int, int, int, Colour)[])
				[(9, 2, 3, tones.Dark), (14, 2, 13, tones.Light), (20, 3, 7, tones.Dark), (24, 2, 18, tones.Light)])
				if (along >= start && along < start + 5)
					edge.Column(x, y + top, length, colour);
			edge.Column(x, y + DEPTH - 2, 2, tones.Dark);
			edge.Column(x, y, fringe, Grass2);
			edge[x, y] = Grass3;
		}
	}

	/// <summary>It grows in four steps.</summary>
	private static Sprite Scaffold(int step)
	{
		Sprite scaffold = new(64, 74, (32, 42));
		int height = 10 + 9 * step;
		scaffold.Level(32, 65, 22, 22, Earth1);
		scaffold.Level(32, 64, 21, 21, Earth2);
		foreach (var (x, y) in ((int, int)[])[(31, 46), (12, 54), (50, 54), (31, 63)])
		{
			scaffold.Rect(x, y - height, 3, height, Wood4);
			scaffold.Column(x + 2, y - height, height, Wood2);
		}
		for (int up = 8; up <= height; up += 14)
		{
			scaffold.Slope(32, 62 - up, -19, -1, Wood5, 3);
			scaffold.Slope(32, 62 - up, 19, -1, Wood3, 3);
		}
		if (step > 1)
			for (int i = 0; i < 18; i++)
				scaffold.Column(14 + i, 44 - height / 2 + i / 2, height / 2, i % 6 < 3 ? Blue3 : Water4);
		scaffold.Outline();
		return scaffold;
	}

	/// <summary>Up a bank that faces to the lower left.</summary>
	private static Sprite Stairs(bool hasSnow)
	{
		Sprite stairs = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + Ground.HILL_HEIGHT, (HALF, Ground.HILL_HEIGHT));
		const int STEPS = 4;
		for (double row = .125; row < 24; row += .25)
			for (double column = .125; column < 24; column += .25)
			{
				int step = (int)(row * STEPS / 24);
				double height = Ground.HILL_HEIGHT * (STEPS - step) / (double)STEPS;
				int x = (int)Math.Floor(HALF + column - row);
				int top = (int)Math.Floor(Ground.HILL_HEIGHT + (column + row) / 2 - height);
				double within = row * STEPS / 24 - step;
				// Trodden earth behind a log; neighbours join to one wide flight.
				bool isLog = within > .62;
				stairs[x, top] = within switch
				{
					> .8 when hasSnow => Wood4,
					> .62 => hasSnow ? White : Wood5,
					< .18 => hasSnow ? Frost1 : Earth1,
					_ => hasSnow ? Frost2 : Earth2,
				};
				stairs[x, top + 1] = isLog ? Wood3 : hasSnow ? Frost2 : Earth2;
				stairs[x, top + 2] = Wood2;
				if (isLog)
					stairs[x, top + 3] = Wood2;
			}
		return stairs;
	}

	private static Sprite Fall(int step)
	{
		Sprite fall = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT + Ground.HILL_HEIGHT, (HALF, Ground.HILL_HEIGHT));
		for (double row = .125; row < 24; row += .25)
			for (double column = .125; column < 24; column += .25)
			{
				double height = Ground.HILL_HEIGHT * (1 - row / 24);
				int x = (int)Math.Floor(HALF + column - row);
				int y = (int)Math.Floor(Ground.HILL_HEIGHT + (column + row) / 2 - height);
				int strand = (int)column / 2;
				int phase = ((int)row + 24 - 4 * step + strand * 5) % 12;
				fall[x, y] = column is < 2 or > 22 ? Stone2 : row > 20 + strand * 5 % 3 ? White
					: strand % 3 == 0 && phase < 8 ? Water4 : strand % 3 == 2 && phase < 5 ? Water2 : Water3;
			}
		return fall;
	}

	/// <summary>On the cell below a fall that comes from the upper right.</summary>
	private static Sprite Splash(int step)
	{
		Sprite splash = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT, (HALF, 0));
		for (int i = 0; i < 6; i++)
		{
			double size = 2.4 + (i + step) % 3 * .9;
			splash.Ellipse(HALF + 2 + 4 * i, 4 + 2 * i - (i + step) % 3, size, size * .7, (i + step) % 2 == 0 ? White : Water4);
		}
		return splash;
	}

	/// <summary>Over one cell of water, from the lower left to the upper right.</summary>
	private static Sprite Bridge(bool hasSnow, params double[] rails)
	{
		Sprite bridge = Start(16);
		var (x, y) = bridge.Anchor;
		for (double row = .125; row < 24; row += .25)
			for (double column = 3; column < 21; column += .25)
			{
				double height = 3 + 4 * Math.Sin(row / 24 * Math.PI);
				int across = (int)Math.Floor(x + column - row);
				int top = (int)Math.Floor(y + (column + row) / 2 - height);
				// In the middle, walkers tread the snow away.
				bridge[across, top] = hasSnow && column is < 8 or > 16 ? White : (int)row % 4 == 0 ? Wood3 : (int)row / 4 % 2 == 0 ? Wood5 : Wood4;
				if (column > 20.5)
					bridge.Column(across, top + 1, 3, Wood2);
			}
		foreach (double column in rails)
			for (double row = 0; row < 24; row += .5)
			{
				double height = 12 + 4 * Math.Sin(row / 24 * Math.PI);
				int across = (int)Math.Floor(x + column - row);
				int top = (int)Math.Floor(y + (column + row) / 2 - height);
				bridge.Column(across, top, 2, Red2);
				if ((int)row % 8 == 3)
					bridge.Column(across, top, 9, Red3);
				if (hasSnow)
					bridge[across, top] = White;
			}
		bridge.Outline();
		return bridge;
	}

	/// <summary>What of the bridge lies in front of those who cross it.</summary>
	private static Sprite BridgeRail(bool hasSnow)
	{
		Sprite rail = Bridge(hasSnow, FAR_RAIL, NEAR_RAIL);
		foreach (var (x, y, colour) in Bridge(hasSnow, FAR_RAIL).Pixels())
			if (rail[x, y] == colour)
				rail[x, y] = None;
		return rail;
	}

	private static Sprite SteppingStones(bool hasSnow)
	{
		Sprite stones = Start(6);
		var (x, y) = stones.Anchor;
		foreach (var (across, down, size) in ((int, int, double)[])[(12, 7, 7), (0, 12, 6), (-12, 17, 7)])
		{
			stones.Ellipse(x + across, y + down + 1, size + 1, size * .55 + 1, Water4);
			stones.Ellipse(x + across, y + down, size, size * .55, Stone2);
			stones.Ellipse(x + across, y + down - 1.5, size - .6, size * .45, hasSnow ? White : Stone4);
		}
		return stones;
	}

	private static Sprite Boulder(bool hasSnow)
	{
		Sprite boulder = Start(14);
		var (x, y) = boulder.Anchor;
		boulder.Ellipse(x, y + 14, 17, 7, Water4);
		boulder.Ellipse(x, y + 7, 14, 11, Stone1);
		boulder.Ellipse(x - 1, y + 4, 12, 9, Stone2);
		boulder.Ellipse(x - 3, y + 1, 8, 5, hasSnow ? Stone4 : Stone3);
		boulder.Ellipse(x - (hasSnow ? 3 : 5), y - 1, hasSnow ? 8 : 4, hasSnow ? 4 : 2, hasSnow ? White : Stone4);
		return boulder;
	}

	private static Sprite Parking()
	{
		Sprite parking = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT, (HALF, 0));
		foreach (var (x, y, column, row) in Ground.CellPixels())
			parking[x, y] = column < 1.6 || row < 1.6 && column < 20 ? White : Stone2;
		return parking;
	}

	private static Sprite Pavement(bool hasSnow)
	{
		Sprite pavement = new(Ground.CELL_WIDTH, Ground.CELL_HEIGHT, (HALF, 0));
		foreach (var (x, y, column, row) in Ground.CellPixels())
			pavement[x, y] = (int)column % 12 == 0 || (int)row % 12 == 0 ? hasSnow ? Frost2 : Earth2 : hasSnow ? Stone3 : Earth3;
		return pavement;
	}
}
