using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>All ground of the camp, cell by cell.</summary>
internal static class Terrain
{
	/// <summary>So narrow are boards, which go on from cell to cell.</summary>
	private const int BOARD = 4;

	/// <summary>Of each way: its material, and how wide its slabs or boards are.</summary>
	private static readonly (string Name, Tones Tones, int Slabs)[] WAYS =
	[
		("path", Ramp.Earth.Lit, 0), ("slabs", Ramp.Stone.Lit, 8), ("gravel", Ramp.Cream.Shaded, 0), ("road", Ramp.Stone.Shaded, 0),
		("deck", Ramp.Wood.Lit, BOARD),
	];

	/// <summary>What grows and what lies on it.</summary>
	public static void FillMeadow(Sheet sheet, Season season)
	{
		foreach (Grass grass in Enum.GetValues<Grass>())
		{
			Sprite meadow = season == Season.Winter ? SnowyMeadow(grass) : Ground.Meadow(grass).In(season);
			// On every cell that isn't plain, they would be all that one sees.
			if (grass is Grass.Tuft or Grass.Flowers && season is Season.Spring or Season.Autumn)
				Scatter(meadow, Ground.Litter(season), (int)grass);
			sheet.Add($"meadow-{(int)grass}", meadow, whole: true);
		}
		sheet.EndRow();
		for (int frame = 0; frame < Slopes.Count; frame++)
			sheet.Add($"slope-{frame}", Slopes.Paint(frame).In(season), whole: true);
		sheet.EndRow();
		// The closed sides of a place for tents, in the order that the game has for them.
		(int Column, int Row)[][] closedSides =
			[[(0, -1)], [(1, 0)], [(0, 1)], [(-1, 0)], [(-1, 0), (0, -1)], [(1, 0), (0, -1)], [(1, 0), (0, 1)], [(-1, 0), (0, 1)], []];
		foreach (var (frame, closed) in closedSides.Index())
		{
			Sprite pitch = Ground.Pitch(Neighbours.From((column, row) => !closed.Contains((column, row))));
			sheet.Add($"pitch-{frame}", pitch.In(season, except: White), whole: true);
		}
		sheet.EndRow();
		Works.FillEdges(sheet, season);
	}

	public static void FillWays(Sheet sheet, Season season)
	{
		foreach (var (name, tones, slabs) in WAYS)
		{
			sheet.EndRow();
			foreach (var (frame, joined) in Joints.Frames.Index())
				sheet.Add($"{name}-{frame:00}", PaintWay(joined, frame, tones, slabs).In(season), whole: true);
		}
		for (int step = 0; step < 3; step++)
		{
			sheet.EndRow();
			foreach (var (frame, joined) in Joints.Frames.Index())
				sheet.Add($"water-{frame:00}-{step}", Ground.Water(joined, step, isIcy: season == Season.Winter).In(season), whole: true);
		}
	}

	/// <summary>Drifts of fresh snow, of which no two are alike, and here and there a dry tuft.</summary>
	private static Sprite SnowyMeadow(Grass grass)
	{
		Sprite cell = Ground.Meadow().In(Season.Winter);
		switch (grass)
		{
			case Grass.Patch:
				Drift("......wwwwww........ ..wwwwwwwwwwwww..... ffffwwwwwwwwwwwwwww. ...ffffffwwwwffff... .........ffff.......", 12, 6);
				break;
			case Grass.TallTuft:
				cell.Paste(new("l..l ldl. .dd.", "ld", Earth2, Earth1), 25, 10);
				break;
			case Grass.Tuft:
				Drift("...wwwww.. .wwwwwwwff fffffff...", 27, 13);
				break;
			case Grass.Dashes:
				Drift(".......wwwwwww.. ..wwwwwwwwwww... wwwwwwwffffff... .fffff..........", 20, 4);
				break;
			case Grass.Flowers:
				Drift(".wwww... wwwwwwff ..fffff.", 13, 11);
				break;
		}
		return cell;

		void Drift(string rows, int x, int y) => cell.Paste(new(rows, "wf", White, Frost1), x, y);
	}

	/// <summary>Petals or leaves.</summary>
	private static void Scatter(Sprite meadow, Picture[] litter, int seed)
	{
		Chance chance = new(seed);
		for (int i = 0; i < 3; i++)
		{
			int y = chance.Between(5, 17);
			int reach = 2 * Math.Min(y, 22 - y) - 5;
			meadow.Paste(chance.Choice<Picture>(litter), 24 + chance.Between(-reach, reach), y);
		}
	}

	private static Sprite PaintWay(Neighbours joined, int frame, Tones tones, int slabs)
	{
		Sprite way = Ground.Track(joined, slabs > 0 ? 2 : frame % 2, tones);
		foreach (var (x, y, column, row) in Ground.CellPixels())
			if (way[x, y] == tones.Light && IsAtCrossing(joined, column, row))
				way[x, y] = tones.Base;
		if (tones == Ramp.Stone.Shaded)
			PaintDashes(way, joined);
		if (slabs == 0)
			return way;
		foreach (var (x, y, column, row) in Ground.CellPixels())
		{
			if (way[x, y] != tones.Base)
				continue;
			int line = (int)column / slabs;
			int along = (int)row + line % 2 * slabs / 2;
			bool isBoard = slabs == BOARD;
			if ((int)column % slabs == 0 || !isBoard && along % slabs == 0)
				way[x, y] = tones.Dark;
			else if ((isBoard ? line + 2 : line + along / slabs) % 3 == 0)
				way[x, y] = tones.Light;
		}
		return way;
	}

	/// <summary>The line in the middle of a road, which is two cells wide.</summary>
	private static void PaintDashes(Sprite road, Neighbours joined)
	{
		const int SIDE = 24;
		foreach (var (x, y, column, row) in Ground.CellPixels())
		{
			bool isAlongRows = joined[-1, 0] && joined[1, 0] && column is > 5 and < 17
				&& (joined[0, -1] ? row < 1.4 && !joined[0, 1] : row > SIDE - 1.4 && joined[0, 1]);
			bool isAlongColumns = joined[0, -1] && joined[0, 1] && row is > 5 and < 17
				&& (joined[-1, 0] ? column < 1.4 && !joined[1, 0] : column > SIDE - 1.4 && joined[1, 0]);
			if (isAlongRows || isAlongColumns)
				road[x, y] = Stone4;
		}
	}

	/// <summary>Is it beside one of the small pieces of meadow between ways that cross? A light rim would be larger than those.</summary>
	private static bool IsAtCrossing(Neighbours joined, double column, double row)
	{
		const int SIDE = 24;
		const int NEAR = 7;
		int i = column < SIDE / 2 ? -1 : 1;
		int j = row < SIDE / 2 ? -1 : 1;
		return joined[i, 0] && joined[0, j] && !joined[i, j]
			&& double.Hypot(i < 0 ? column : SIDE - column, j < 0 ? row : SIDE - row) < NEAR;
	}
}
