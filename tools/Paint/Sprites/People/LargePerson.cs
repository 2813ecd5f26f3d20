/*
 * Paints one person at a larger scale from ellipses, rectangles and rows instead of the letter
 * drawings used for the map. Paint works from back to front on one sprite: ponytail, chest, head,
 * cap, raised hands, and then the outline round the finished figure. Only the ponytail and the cap
 * are told apart here; other hair and headgear change nothing in the shapes.
 */
using static Paint.Colour;

namespace Paint;

/// <summary>Somebody from close by, down to the chest, with the colours that he or she has on the map.</summary>
internal static class LargePerson
{
	private const int WIDTH = 50;
	private const int HEIGHT = 62;
	private const int MIDDLE = 25;

	/// <summary>Cheers and looks at the player. The anchor lies below the chest.</summary>
	public static Sprite Paint(Person person)
	{
		Sprite large = new(WIDTH, HEIGHT, (MIDDLE, HEIGHT));
		if (person.Style == HairStyle.Ponytail)
		{
			large.Ellipse(43, 34, 5, 10, person.Hair.Dark);
			large.Ellipse(42, 32, 4, 9, person.Hair.Base);
		}
		PaintChest(large, person);
		PaintHead(large, person);
		if (person.Headgear == Headgear.Cap)
			PaintCap(large, person.HatCloth);
		// The hands come after the chest because they lie over the arms; the Plum ellipse is one
		// pixel larger and leaves a rim.
		foreach (int x in (int[])[7, 43])
		{
			large.Ellipse(x, 49, 6, 6, Plum);
			large.Ellipse(x, 49, 5, 5, person.Skin.Shade);
			large.Ellipse(x, 48.4, 5, 4.4, person.Skin.Base);
		}
		large.Outline(Plum);
		return large;
	}

	private static void PaintChest(Picture large, Person person)
	{
		large.Rounded(10, 43, 30, 30, 4, person.Top.Base);
		large.Rect(34, 47, 6, HEIGHT, person.Top.Dark);
		large.Rect(11, 46, 3, HEIGHT, person.Top.Light);
		large.Rounded(4, 52, 8, 20, 3, person.Top.Base);
		large.Rounded(38, 52, 8, 20, 3, person.Top.Dark);
		for (int i = 0; i < 6; i++) // a scarf
			large.Row(17 + i, 43 + i, 16 - 2 * i, i < 4 ? Red3 : Red2);
	}

	private static void PaintHead(Picture large, Person person)
	{
		large.Ellipse(MIDDLE, 25, 20, 17, Plum);
		large.Ellipse(MIDDLE, 25, 19, 16, person.Hair.Base);
		// The face has its own picture so that the fringe can be cut out of it with None and the
		// hair beneath shows through. The cut is 21 to 24 rows deep in steps of 8 columns (22 at x
		// 0, 24 at x 13), and 2 less right of x 32.
		Picture face = new(WIDTH, HEIGHT);
		face.Ellipse(MIDDLE, 28, 17, 14.5, person.Skin.Base);
		for (int x = 0; x < WIDTH; x++) // the fringe ends in locks
			face.Column(x, 0, 21 + (x + 2) % 8 / 2 - (x > 32 ? 2 : 0), None);
		large.Paste(face, 0, 0);
		foreach (int x in (int[])[15, 31])
		{
			large.Rounded(x, 26, 4, 7, 1, Ink);
			large.Rect(x + 1, 27, 1, 2, White);
			large.Ellipse(x == 15 ? 13.5 : 36.5, 35.5, 2.6, 1.6, person.Skin.Cheeks);
		}
		large.Rounded(21, 34, 8, 5, 2, Red1);
		large.Row(22, 34, 6, Red1);
		large.Rect(23, 37, 4, 1, Red3);
	}

	private static void PaintCap(Picture large, Tones cloth)
	{
		Picture cap = new(WIDTH, 20);
		cap.Ellipse(MIDDLE, 17, 20, 15, Plum);
		cap.Ellipse(MIDDLE, 17, 19, 14, cloth.Base);
		cap.Ellipse(19, 10, 8, 4, cloth.Light);
		cap.Column(MIDDLE + 12, 8, 12, cloth.Dark);
		// Cuts the ellipse off flat to leave a dome; the brim from row 15 hides the cut.
		cap.Rect(0, 17, WIDTH, 3, None);
		large.Paste(cap, 0, 0);
		large.Rounded(4, 15, 42, 6, 2, Plum);
		large.Rounded(5, 16, 40, 4, 2, cloth.Dark);
		large.Row(7, 16, 36, cloth.Light);
		large.Paste(new("...ww... ..wwww.. ..wwww.. .wwddww. .wwddww.", "wd", White, cloth.Dark), 21, 8);
	}
}
