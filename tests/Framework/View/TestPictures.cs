/*
 * Builds sprites in memory so that drawing code finds pictures of known sizes without any resource
 * files. Show fills the static resources; for each, one Make assembles a manager, and the other
 * Make encodes every sprite. Touch areas follow from these sizes, so changing one can move the
 * numbers that tests expect.
 */
using System.Collections.Generic;
using System.Linq;
using Host;
using java.io;
using zorva.vessa.ui;

namespace Framework.Tests;

/// <summary>
/// Stands in for the pictures of the framework and the library: white rectangles, where it matters in their real sizes.
/// </summary>
internal static class TestPictures
{
	/// <summary>
	/// Replaces all three managers, which also undoes whatever a test has put into them.
	/// </summary>
	public static void Show()
	{
		R.Framework.System.resource = Make(new Dictionary<int, (int Width, int Height)[]>
		{
			[R.Framework.System.ARROW] = [.. Enumerable.Repeat((21, 21), 6)],
			[R.Framework.System.BUTTON] =
			[
				.. Enumerable.Repeat((75, 39), 3), .. Enumerable.Repeat((48, 27), 3), .. Enumerable.Repeat((72, 30), 3),
				.. Enumerable.Repeat((66, 39), 3),
			],
			[R.Framework.System.MARKER] = [.. Enumerable.Repeat((4, 4), 8)],
			[R.Framework.System.PLUS_MINUS] = [.. Enumerable.Repeat((33, 33), 4)],
			[R.Framework.System.SOFT] = [(93, 57), (93, 57)],
			[R.Framework.System.TRACK] = [(15, 21)],
			[R.Framework.System.FULLPAD] = [(360, 180), (126, 62), (62, 126), (126, 62), (62, 126), (100, 98)],
			[R.Framework.System.WATCH] = [.. Enumerable.Repeat((9, 15), 11)],
		});
		R.Framework.Component.resource = Make(new Dictionary<int, (int Width, int Height)[]>
		{
			[R.Framework.Component.POPUP_BTN] = [(50, 50), (50, 50)],
			[R.Framework.Component.SCROLL] = [.. Enumerable.Repeat((6, 2), 9)],
		});
		R.Library.Zorvalib.resource = Make([]);
	}

	/// <param name="sprites">The sizes of each sprite's frames. The others have two frames of 30 x 12.</param>
	private static ResourceManager Make(Dictionary<int, (int Width, int Height)[]> sprites)
	{
		// Sprites 0 to 24 are built. A size listed under a higher number would be ignored.
		const int COUNT = 25;
		// One picture serves all sprites; at 400 x 200 it has room for the largest frame, 360 x
		// 180. The manager must exist before its sprites, since each of them refers back to it.
		ResourceManager pictures = new() { img = [new Image(new Picture(400, 200))] };
		pictures.seb =
		[
			.. Enumerable.Range(0, COUNT).Select(number => Make(sprites.GetValueOrDefault(number, [(30, 12), (30, 12)]), pictures)),
		];
		return pictures;
	}

	public static Seb Make((int Width, int Height)[] frames, ResourceManager pictures)
	{
		// Each frame becomes one key of twelve numbers, with the frame's index first and its size
		// in fifth and sixth place: a single frame of 15 x 21 gives 0, 0, 0, 0, 15, 21 and six
		// zeros.
		int[][] keys = [.. frames.Select((size, frame) => (int[])[frame, 0, 0, 0, size.Width, size.Height, 0, 0, 0, 0, 0, 0])];
		// The data is written in the file format and read back by Seb, so tests go through the
		// real reader.
		ByteArrayOutputStream file = new();
		SebFormat.Write(file, new SebData(frames.Length, [keys]));
		return new Seb(file.ToByteArray()) { Resource = pictures };
	}
}
