/*
 * Paints the fire pit, its flames, the pot, steam and a firework, and adds them to a sheet with a
 * number for each frame. Fill sets how many frames there are, and the formulas for flames and
 * steam are tuned to those counts so that they loop. Each frame is worked out from its number
 * alone, with no state kept between them.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>Fires with what cooks on them, and all else at facilities that moves.</summary>
internal static class Fires
{
	/// <summary>
	/// Twelve rays step through these in turn. As 4 divides 12, the pattern closes round the
	/// circle; another count may leave a break between the last ray and the first.
	/// </summary>
	private static readonly Colour[] SPARKS = [Yellow, Red3, Teal2, Pink2];

	public static void Fill(Sheet sheet)
	{
		sheet.Add("pit", Pit());
		for (int frame = 0; frame < 3; frame++)
			sheet.Add($"flames-{frame}", Flames(frame, 9, 17));
		for (int frame = 0; frame < 3; frame++)
			sheet.Add($"blaze-{frame}", Flames(frame, 15, 34));
		// The anchor of the pot is in the last of its 18 rows, level with the feet of the outer
		// legs.
		sheet.Add("pot", Pot());
		for (int frame = 0; frame < 4; frame++)
			sheet.Add($"steam-{frame}", Steam(frame));
		for (int frame = 0; frame < 5; frame++)
			sheet.Add($"burst-{frame}", Burst(frame));
	}

	/// <summary>Stones round logs that wait for a match.</summary>
	private static Sprite Pit()
	{
		Sprite pit = new(34, 26, (17, 15));
		pit.Shadow.Ellipse(17, 15, 14, 6, Ink);
		pit.Ellipse(17, 14, 10, 4.4, Wood1);
		foreach (var (x0, x1) in ((int, int)[])[(9, 22), (24, 11)])
		{
			pit.Line(x0, 15, x1, 9, Wood4);
			pit.Line(x0, 16, x1, 10, Wood2);
		}
		for (int i = 0; i < 9; i++)
		{
			double angle = i * Math.PI * 2 / 9 + .2;
			double x = 17 + 12 * Math.Cos(angle);
			double y = 14.5 + 5 * Math.Sin(angle);
			pit.Ellipse(x, y, 3.2, 2.6, Stone2);
			pit.Ellipse(x - .4, y - .8, 2.4, 1.7, Stone3);
		}
		pit.Outline(Plum);
		return pit;
	}

	/// <summary>Tongues that sway. They burn on their anchor.</summary>
	private static Sprite Flames(int frame, int half, int height)
	{
		// Leaves 4 pixels round the fire for tongues that spread past half, and 4 rows under the
		// anchor.
		Sprite flames = new(2 * half + 8, height + 8, (half + 4, height + 4));
		(double Share, Colour Colour)[] layers = [(1, Red2), (.78, Orange), (.56, Yellow), (.32, Straw)];
		// Goes from the largest layer to the smallest, since each one covers the middle of the
		// last.
		foreach (var (share, colour) in layers)
			for (int tongue = -2; tongue <= 2; tongue++)
			{
				double x = flames.Anchor.X + tongue * half * .36 * share;
				// A step of 2.1 is about a third of a full turn, so frame 2 leads back to frame 0
				// without a jump. A change in the number of frames needs another step.
				double sway = Math.Sin(frame * 2.1 + tongue * 1.7) * half * .3;
				// Outer tongues are lower, at .76 and .52 of the middle one, and the flicker runs
				// from .68 to 1, so no tongue rises above height.
				double up = height * (1 - Math.Abs(tongue) * .24) * share * (.84 + .16 * Math.Cos(frame * 2.1 + tongue * 2.6));
				double wide = half * .46 * share;
				double y = flames.Anchor.Y;
				flames.Polygon(
				[
					(x - wide * .7, y), (x - wide, y - up * .3), (x - wide * .5 + sway * .3, y - up * .62), (x + sway, y - up),
					(x + wide * .5 + sway * .4, y - up * .6), (x + wide, y - up * .3), (x + wide * .7, y),
				], colour);
			}
		return flames;
	}

	/// <summary>On three legs over a fire.</summary>
	private static Sprite Pot() => Typed.Sprite(
		"""
		........ss........
		........ss........
		.......ssss.......
		.......s.ss.......
		......s..k.s......
		......s..k.s......
		.....s...k..s.....
		.....s.kkkkks.....
		....s.kpppppks....
		....s.keepeeks....
		...s.kRRrrrrrks...
		...s.kRrrrrrrks...
		..s..krrrrrrrk.s..
		..s...krrrrrk..s..
		.s.....kkkkk....s.
		.s..............s.
		s................s
		s................s
		""", 9, 17);

	private static Sprite Steam(int frame)
	{
		Sprite steam = new(20, 30, (10, 28));
		for (int puff = 0; puff < 3; puff++)
		{
			// Four frames carry a puff to where the next one began: puff 0 would reach 4 / 12 in
			// frame 4, which is puff 1 in frame 0. So height and size go on smoothly when the loop
			// restarts.
			double age = (puff * 4 + frame) / 12.0;
			double size = 1.5 + 3 * age;
			double x = 10 + 3 * Math.Sin(puff * 2 + age * 5);
			steam.Ellipse(x, 26 - 22 * age, size, size, Stone4);
			steam.Ellipse(x - .5, 25.3 - 22 * age, size - .9, size - .9, White);
		}
		return steam;
	}

	/// <summary>High over its anchor.</summary>
	private static Sprite Burst(int frame)
	{
		Sprite burst = new(60, 110, (30, 108));
		// The first frame is the rocket on its way up, with a white head over a yellow trail. The
		// sparks start at frame 1.
		if (frame == 0)
		{
			burst.Column(30, 44, 22, Yellow);
			burst.Column(30, 40, 6, White);
			return burst;
		}
		for (int ray = 0; ray < 12; ray++)
			for (int dot = 0; dot < 3; dot++)
			{
				// Three rings of dots that spread with the frame: 5.4, 8.8 and 12.1 in frame 1.
				// The frame added to y below lets them sink a pixel each time.
				double radius = (6 + 6 * frame) * (.45 + .28 * dot);
				double angle = ray * Math.PI / 6;
				burst.Rect((int)(29 + radius * Math.Cos(angle)), (int)(30 + radius * Math.Sin(angle) + frame), 2, frame == 4 ? 1 : 2, SPARKS[(ray + dot) % SPARKS.Length]);
			}
		return burst;
	}
}
