/*
 * Paints small animals from rows of letters. A picture gets its rows, a key of letters and then
 * colours in the order of that key, so key and colours have to be changed together; dots have no
 * colour and stay clear. Fill puts the dog and the gnome on a sheet, while Duck is left to other
 * callers.
 */
using static Paint.Colour;

namespace Paint;

internal static class Animals
{
	private static readonly string[] DOG =
	[
		"""
		...oo...........
		..obbo......oo..
		.oBBbo.....owbo.
		oBBBBoo....obbo.
		eeBeBno....obo..
		owBBBBnoooobbo..
		.oowwBBBBBBbo...
		...owbbBBBBbo...
		....obbbbbbbo...
		....obobo.obo...
		....owowo.owo...
		....oo.o...oo...
		""",
		"""
		................
		...oo.......oo..
		..obbo.....obo..
		.oBBbo....owbo..
		oBBBBoo...obo...
		eeBeBnoooobbo...
		owBBBBBBBBBbo...
		.oowwBBBBBBbo...
		...owbbbbbbbo...
		..obbobo..obbo..
		..owo.o....owo..
		..oo........oo..
		""",
	];

	private const string DOG_FACE =
		"""
		..oo......oo..
		.obbo....obbo.
		.obbBooooBbbo.
		.onBBBBBBBBno.
		..oBBBBBBBBo..
		..oBeBBBBeBo..
		..oBeBBBBeBo..
		..oBBBwwBBBo..
		..oBwweewwBo..
		...owwwwwwo...
		....owttwo....
		.....otto.....
		""";

	private const string DUCK =
		"""
		...ooo.....
		..owwwo....
		yyowewo..oo
		.yywwwooowo
		..owwwwwwwo
		..owwssswso
		..fooooooff
		.ffffffff..
		""";

	public static void Fill(Sheet sheet)
	{
		for (int frame = 0; frame < DOG.Length; frame++)
			sheet.Add($"dog-{frame}", Dog(frame));
		sheet.Add("dog-face", DogFace());
		sheet.Add("gnome", Furniture.Gnome());
	}

	/// <param name="frame">0 or 1, of its walk.</param>
	public static Sprite Dog(int frame = 0)
	{
		// The art is 12 rows high and the anchor lies on its last row, 11. Two more rows make room
		// for the shadow, which reaches row 13.
		Sprite dog = new(16, 14, (8, 11));
		dog.Shadow.Ellipse(8, 11, 7, 2, Ink);
		dog.Paste(new(DOG[frame], "obBnwe", Plum, Wood4, Wood5, Wood3, White, Ink), 0, 0);
		return dog;
	}

	/// <summary>Seen from the front, at a window.</summary>
	public static Picture DogFace() => new(DOG_FACE, "obBnwet", Plum, Wood3, Wood5, Wood4, White, Ink, Red3);

	public static Sprite Duck()
	{
		Sprite duck = new(11, 8, (6, 6));
		duck.Paste(new(DUCK, "owseyf", Plum, White, Stone4, Ink, Orange, Water4), 0, 0);
		return duck;
	}
}
