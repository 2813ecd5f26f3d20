/*
 * Composes pictures of a camp, a shop and pages of people from the game's sprites. Camp and shop
 * stand on a slanted grid: a column further is right and down, a row further is left and down.
 * Ground is drawn first, then what stands on it, then people, because later sprites cover earlier
 * ones. All three pictures draw people with DrawPerson, which dresses a motion by taking other
 * images for some of its layers.
 */
using System;
using System.Linq;
using zorva.vessa.ui;

namespace Proof;

/// <summary>The camp in each season, and people with all that they wear.</summary>
internal static class CampScenes
{
	/// <summary>
	/// These four are layers of a motion that DrawPerson replaces. It draws from layer 0 up, so
	/// this bag lies behind the body, and the other bag and the hat lie in front.
	/// </summary>
	private const int BAG_BEHIND = 3;
	private const int BODY = 4;
	private const int BAG = 7;
	private const int HAT = 8;

	/// <summary>
	/// From a cell to the next, in pixels. The cell at (1, 1) has the same x as (0, 0) and is 24
	/// lower.
	/// </summary>
	private const int STEP_X = 24;
	private const int STEP_Y = 12;

	/// <summary>. meadow, p path, s slabs, r road, w river, t a place for tents, h a terrace</summary>
	private const string MAP =
		"""
		hhhhhh......wwww....
		hhhhhh......wwww....
		hhhhhh.......www....
		hhhhhh.......www....
		hhhhhh........w.....
		hhhhhhp.......w.....
		......p.............
		pppppppppppppppppppp
		......p........s....
		.ttt..p..ttt...s....
		.ttt..p..ttt...sssss
		.ttt..p..ttt.......s
		......p............s
		pppppppppppppppppppp
		......p.............
		......p.............
		rrrrrrrrrrrrrrrrrrrr
		rrrrrrrrrrrrrrrrrrrr
		....................
		""";

	/// <summary>Pack, number and frame of a thing, and the near cell that it stands on.</summary>
	private static readonly (string Pack, int Number, int Frame, int Column, int Row)[] THINGS =
	[
		("chip", 204, 0, 1, 1), ("chip", 206, 0, 4, 1), ("chip", 207, 0, 2, 4), ("chip", 221, 0, 4, 3), ("chip", 205, 0, 8, 1),
		("chip", 219, 0, 10, 3), ("chip", 208, 0, 8, 4), ("chip", 200, 0, 7, 6), ("chip", 201, 0, 8, 6), ("chip", 202, 0, 9, 6),
		("chip", 213, 0, 10, 6), ("chip", 75, 0, 5, 9), ("chip", 77, 0, 9, 5), ("chip", 68, 0, 11, 6), ("chip", 70, 0, 12, 6),
		("chip_tent", 40, 0, 3, 10), ("chip_tent", 80, 0, 11, 10), ("chip", 40, 0, 1, 11), ("chip", 39, 0, 1, 11), ("chip", 42, 0, 10, 11),
		("chip_tent", 0, 0, 14, 10), ("chip", 95, 0, 18, 9), ("chip", 132, 0, 14, 15), ("chip", 115, 0, 10, 15), ("chip", 59, 0, 10, 15),
		("chip", 150, 0, 7, 8), ("chip", 151, 0, 7, 12), ("chip_tent", 3, 0, 17, 12), ("chip", 205, 0, 19, 6), ("chip", 222, 0, 17, 6),
		("chip", 113, 0, 18, 15), ("chip", 186, 0, 17, 3), ("chip", 11, 0, 16, 13), ("chip", 9, 4, 1, 9), ("chip", 9, 0, 2, 9), ("chip", 9, 0, 3, 9),
		("chip", 155, 0, 5, 12), ("chip", 74, 0, 5, 15), ("chip", 69, 0, 3, 15),
	];

	/// <summary>
	/// X and Y are pixels of the picture. They don't move with its width, while the map is centred.
	/// </summary>
	private static readonly (int Motion, int Body, int Hat, int X, int Y)[] PEOPLE =
	[
		(2, 3, 2, 250, 118), (1, 23, -1, 200, 96), (0, 12, 11, 300, 128), (18, 30, -1, 228, 190), (10, 44, 25, 90, 128), (66, 8, 13, 262, 60),
		(77, 41, -1, 150, 140), (3, 52, 33, 330, 150), (238, 15, 1, 110, 150),
	];

	/// <summary>A camp in a season, from 0 on.</summary>
	public static void DrawCamp(Graphics g, Packs packs, int width, int season)
	{
		int left = width / 2 - STEP_X;
		// The far corner of the map lies above the picture. Cells begin inside it once column and
		// row add up to 9, as -100 + 12 * 9 = 8.
		const int TOP = -100;
		Seb[] chips = packs.GetChips(season).seb;
		string[] rows = MAP.Split('\n');
		for (int row = 0; row < rows.Length; row++)
			for (int column = 0; column < rows[row].Length; column++)
			{
				char here = rows[row][column];
				(int number, int frame) = here switch
				{
					'.' => (R.Chip.ZIMEN100, column * 7 + row * 5 + column * row & 7),
					'p' => (R.Chip.ROAD01, GetJoint(column, row)),
					's' => (R.Chip.ROAD02, GetJoint(column, row)),
					'r' => (R.Chip.DOURO100, GetJoint(column, row)),
					'w' => (R.Chip.KAWA0, GetJoint(column, row)),
					't' => (R.Chip.KUKAKU_ZIMEN102, GetPlace(column, row)),
					_ => (R.Chip.DANSA00_100, GetBank(column, row)),
				};
				// The pattern for meadow keeps the lowest three bits, 0 to 7, and 6 and 7 become 0
				// here. Column 2 in row 1 gives 21, so frame 5; column 1 in row 0 gives 7, so
				// frame 0.
				Draw(chips, number, number == R.Chip.ZIMEN100 && frame > 5 ? 0 : frame, column, row);
			}
		// Far cells come first, so that near things cover them. The sort is stable: things on the
		// same cell keep the order of the table, and there the later one lies on top.
		foreach (var (pack, number, frame, column, row) in THINGS.OrderBy(thing => thing.Column + thing.Row))
			Draw(pack == "chip" ? chips : packs[pack].seb, number, frame, column, row);
		foreach (var (motion, body, hat, x, y) in PEOPLE)
			DrawPerson(g, packs, x, y, motion, 0, body, hat);

		// What stands on a terrace is lifted by one STEP_Y. The terrace's own tile is not; it is
		// known by being the same object as the one in chips.
		void Draw(Seb[] pack, int number, int frame, int column, int row) => pack[number].Draw(
			g, left + STEP_X * (column - row), TOP + STEP_Y * (column + row) - (At(column, row) == 'h' && pack[number] != chips[R.Chip.DANSA00_100] ? STEP_Y : 0), frame, -1);

		// Beyond the edge the nearest cell counts, so a road that reaches the edge seems to go on.
		// 19 is the last column of rows that are 20 wide.
		char At(int column, int row) =>
			row >= 0 && row < rows.Length && column >= 0 && column < rows[row].Length ? rows[row][column] : rows[Math.Clamp(row, 0, rows.Length - 1)][Math.Clamp(column, 0, 19)];

		// Adds up the sides at which the ground changes: 1 for the row before, 2 for the next
		// column, 4 for the next row, 8 for the column before. Path and slabs count as the same
		// ground, so they join.
		int GetClosed(int column, int row)
		{
			bool IsClosed(int x, int y) => At(column + x, row + y) != At(column, row) && (At(column + x, row + y), At(column, row)) is not ('p' or 's', 'p' or 's');
			return (IsClosed(0, -1) ? 1 : 0) + (IsClosed(1, 0) ? 2 : 0) + (IsClosed(0, 1) ? 4 : 0) + (IsClosed(-1, 0) ? 8 : 0);
		}

		// Moves the sum down by one, and 0, open on all sides, wraps to 15. The path at column 6,
		// row 14 is closed at 2 and 8, so 10 gives frame 9.
		int GetJoint(int column, int row) => (GetClosed(column, row) + 15) % 16;

		// Four edges, four corners, and 8 for the rest, such as the inside. The place's cell at
		// column 1, row 9 is closed at 1 and 8, so 9 gives frame 4.
		int GetPlace(int column, int row) => GetClosed(column, row) switch { 1 => 0, 2 => 1, 4 => 2, 8 => 3, 9 => 4, 3 => 5, 6 => 6, 12 => 7, _ => 8 };

		// Here the frames have another order than in GetPlace. The terrace's cell at column 5, row
		// 5 is closed at 2 and 4, so 6 gives frame 7; a cell inside gives 12.
		int GetBank(int column, int row) => GetClosed(column, row) switch { 4 => 0, 8 => 1, 1 => 2, 2 => 3, 12 => 4, 9 => 5, 3 => 6, 6 => 7, _ => 12 };
	}

	/// <summary>The shop with its walls, shelves and clerks.</summary>
	public static void DrawShop(Graphics g, Packs packs, int width, int height)
	{
		const int SIZE = 8;
		Seb[] chips = packs["schip"].seb;
		int left = width / 2 - STEP_X;
		// The floor is 2 * SIZE * STEP_Y = 192 high, so half of that above the middle centres it;
		// 10 moves it down a little.
		int top = height / 2 - SIZE * STEP_Y + 10;
		g.FillRect(0, 0, width, height, unchecked((int)0xFF2A2138));
		// Runs one cell beyond the floor on each side, which makes a ring for the walls and doors
		// to stand on.
		for (int row = -1; row <= SIZE; row++)
			for (int column = -1; column <= SIZE; column++)
			{
				bool inside = row is >= 0 and < SIZE && column is >= 0 and < SIZE;
				Draw(inside ? R.Schip.SHOPROAD00 : R.Schip.SHOPROAD01, 0, column, row);
			}
		for (int i = 0; i < SIZE; i++)
		{
			// Each frame spans two cells: 0, 0, 1, 1, 2, 2, then 0 again. The other wall does the
			// same with 3 to 5.
			Draw(R.Schip.SHOPWALL, i / 2 % 3, -1, i);
			Draw(R.Schip.SHOPWALL, i / 2 % 3 + 3, i, -1);
		}
		// Drawn in this order without sorting, so each clerk must come before the counter on the
		// same cell.
		foreach (var (number, frame, column, row) in ((int, int, int, int)[])
		[
			(R.Schip.SHOP_GOODS01, 0, 1, 0), (R.Schip.SHOP_GOODS02, 0, 2, 0), (R.Schip.SHOP_GOODS03, 1, 3, 0), (R.Schip.SHOP_GOODS05, 0, 5, 0),
			(R.Schip.SHOP_GOODS06, 0, 6, 0), (R.Schip.SHOP_GOODS10, 0, 3, 3), (R.Schip.SHOP_GOODS11, 0, 4, 3), (R.Schip.SHOP_GOODS12, 0, 5, 3),
			(R.Schip.SHOPDECO_01, 0, 0, 0), (R.Schip.SHOPDECO_03, 0, 0, 3), (R.Schip.SHOPDECO_05, 0, 7, 3), (R.Schip.SHOPDECO_07, 0, 2, 5),
			(R.Schip.CHARA_CLERK01, 0, 6, 5), (R.Schip.SHOPPAY_01, 0, 6, 5), (R.Schip.CHARA_CLERK02, 1, 6, 7), (R.Schip.SHOPPAY_02, 0, 6, 7),
			(R.Schip.CARDBOARD, 0, 0, 6), (R.Schip.SHOPGUARD_01A, 0, 3, 7),
		])
			Draw(number, frame, column, row);
		// The near walls come after the goods, which they may cover. They fill the first four
		// cells of each side; the doors stand further on, at 5.
		for (int i = 0; i < 4; i++)
		{
			Draw(R.Schip.SHOPWALL, i == 0 ? 10 : 6 + i, i, SIZE);
			Draw(R.Schip.SHOPWALL, i == 0 ? 15 : 10 + i, SIZE, i);
		}
		Draw(R.Schip.SHOPDOOR00A, 2, 5, SIZE);
		Draw(R.Schip.SHOPDOOR00B, 1, SIZE, 5);
		DrawPerson(g, packs, left + 10, top + 96, 10, 0, 25, 12, 3);
		DrawPerson(g, packs, left + 60, top + 140, 1, 0, 9, 5, 14);

		void Draw(int number, int frame, int column, int row) =>
			chips[number].Draw(g, left + STEP_X * (column - row), top + STEP_Y * (column + row), frame, -1);
	}

	/// <summary>A number of motions a page. Each shows the beginning and the middle.</summary>
	public static void DrawPeople(Graphics g, Packs packs, int width, int height, int page)
	{
		const int CELL_WIDTH = 70;
		const int CELL_HEIGHT = 46;
		int columns = width / CELL_WIDTH;
		int rows = height / CELL_HEIGHT;
		Seb[] motions = packs["body"].seb;
		// Motions may have gaps. Pages count those that exist, so a gap leaves no empty cell.
		int[] numbers = [.. Enumerable.Range(0, motions.Length).Where(number => motions[number] != null)];
		g.PushFont(8);
		// The second condition ends the last page early, and a page past the end stays empty.
		for (int i = 0; i < columns * rows && page * columns * rows + i < numbers.Length; i++)
		{
			int number = numbers[page * columns * rows + i];
			int x = i % columns * CELL_WIDTH + 18;
			int y = i / columns * CELL_HEIGHT + 40;
			g.SetColor(Graphics.BLACK);
			g.DrawString($"{number}", x - 16, y - 38);
			// The clothes follow from the number, so a motion looks the same each time: 65 wears
			// body 25, hat 5 and bag 5.
			DrawPerson(g, packs, x, y, number, 0, number % 40, number % 60, number % 30);
			DrawPerson(g, packs, x + 33, y, number, motions[number].Length / 2, number % 40, number % 60, number % 30);
		}
	}

	/// <summary>A frame of a motion. Hats and bags are those with these numbers; -1 is none.</summary>
	public static void DrawPerson(Graphics g, Packs packs, int x, int y, int motion, int frame, int body, int hat = -1, int bag = -1)
	{
		Seb seb = packs["body"].seb[motion];
		for (int layer = 0; layer < seb.GetLayersNum(); layer++)
		{
			int[] sprite = seb.GetSprite(frame, layer);
			// A motion with no more than four layers has no body layer, so all its layers are
			// drawn as they are, even the one numbered BAG_BEHIND.
			bool worn = seb.GetLayersNum() > BODY && layer is BODY or BAG_BEHIND or BAG or HAT;
			if (!worn)
			{
				seb.Draw(g, x, y, frame, layer);
				continue;
			}
			(string pack, int number) = layer switch
			{
				BODY => ("body", body),
				HAT => ("body_boushi", hat),
				_ => ("body_kaban", bag),
			};
			// Skips a layer that the frame leaves out or that has no image, and what isn't worn.
			if (sprite == null || sprite[Seb.SP_TEX_ID] < 0 || number < 0)
				continue;
			g.SetFlipMode(sprite[Seb.SP_REVERS_U] + 2 * sprite[Seb.SP_REVERS_V]);
			// Place and cutout come from the motion, just the image is another. Each image of
			// clothes must therefore have its parts where the motion expects them.
			g.DrawImage(packs[pack].img[number], x + sprite[Seb.SP_TRANS_X], y + sprite[Seb.SP_TRANS_Y],
				sprite[Seb.SP_U], sprite[Seb.SP_V], sprite[Seb.SP_W], sprite[Seb.SP_H]);
			// The mode stays set in g, so without this the next drawing would be mirrored too.
			g.SetFlipMode(0);
		}
	}
}
