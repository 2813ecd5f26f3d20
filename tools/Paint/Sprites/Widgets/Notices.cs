/*
 * Draws the pictures that seek the player's notice, along with a small scene, large symbol buttons
 * and a ground tile, and hands them to a sheet under fixed names. Fill is the way in: it calls one
 * drawing method per picture, or one per frame, size or colour pair, and adds what comes back. The
 * drawing methods don't depend on each other. Within each of them the order of strokes matters,
 * since later ones cover earlier ones.
 */
using System;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>What calls the player's attention.</summary>
internal static class Notices
{
	/// <summary>The light needs so many frames to cross the word.</summary>
	private const int NEW_FRAMES = 8;

	public static void Fill(Sheet sheet)
	{
		for (int frame = 0; frame < NEW_FRAMES; frame++)
			sheet.Add($"new-{frame}", New(frame));
		sheet.Add("saving", Saving());
		sheet.Add("privacy", Privacy(isHeld: false));
		sheet.Add("privacy-held", Privacy(isHeld: true));
		sheet.Add("imprint", Imprint());
		sheet.Add("got", Got());
		sheet.Add("stage", Stage());
		for (int size = 0; size < 4; size++)
			sheet.Add($"sparkle-{size}", Sparkle(size));
		(Colour Face, Colour Shade)[] confetti =
		[
			(Red3, Red2), (Yellow, Orange), (Teal2, Teal1), (Blue3, Blue2), (Pink2, Pink1), (Grass4, Grass2), (Violet2, Violet1),
			(White, Stone3),
		];
		// The place in the table also chooses the shape: even numbers become strips and odd ones
		// scraps. Red at 0 is a strip, yellow at 1 a scrap, so a colour put in between swaps the
		// shapes of those after it.
		foreach (var (number, colours) in confetti.Index())
			sheet.Add($"confetti-{number}", Confetti(colours.Face, colours.Shade, number % 2 == 0));
		foreach (string symbol in new[] { "hammer", "map", "coin", "star", "letter", "gear" })
			sheet.Add($"large-{symbol}", LargeButton(symbol));
		sheet.Add("tile", Tile());
	}

	/// <summary>A light runs across the word. Before and after it there is none.</summary>
	private static Picture New(int frame)
	{
		Picture tag = new(21, 9);
		tag.Rounded(0, 0, 21, 9, 2, Red1);
		tag.Rounded(1, 1, 19, 7, 1, Red2);
		Picture light = new(21, 9);
		// The light leans to the left, one pixel for two rows, and moves 4 pixels a frame. In
		// frame 0 its top row starts at -3 and ends at -1, and in frame 7 even its lowest row
		// starts at 22, past the width of 21, so the first and last frames are plain.
		for (int y = 1; y < 8; y++)
			light.Row(4 * frame - y / 2 - 3, y, 3, Red3);
		// Only the face takes the light, so the Red1 rim stays as it is. The word comes afterwards
		// and keeps its white.
		tag.Paste(light, 0, 0, onto: Red2);
		Picture word = SmallLetters.Paint("NEW", White);
		tag.Paste(word, (21 - word.Width) / 2, 2);
		return tag;
	}

	/// <summary>Hung up by the middle of its upper edge. The turning mark goes round the notebook.</summary>
	private static Sprite Saving()
	{
		const string TEXT = "Saving";
		// With a width of 61, column 30 is the true middle, with 30 columns on either side.
		Sprite saving = new(61, 61, (30, 0));
		saving.Write((61 - Letters.Width(TEXT)) / 2, 5, TEXT, White, shadow: Wood1);
		saving.Paste(Signs.Symbol("notebook"), 22, 29);
		return saving;
	}

	private static Picture Privacy(bool isHeld)
	{
		const string TEXT = "Privacy";
		Picture button = Interface.Button(Letters.Width(TEXT) + 14, 19, TEXT, ButtonKind.Back, isPressed: isHeld);
		return button;
	}

	private static Picture Imprint()
	{
		Picture text = SmallLetters.Paint("HAPPY CAMP", Cream);
		Picture imprint = new(46, 10);
		imprint.Rounded(0, 0, 46, 9, 2, Wood1);
		imprint.Paste(text, (imprint.Width - text.Width) / 2, 2);
		return imprint;
	}

	private static Picture Got()
	{
		const string TEXT = "Got it!";
		// The 2 extra pixels each way hold the rim, which is why the word starts at 1, 1.
		Picture word = new(Letters.Width(TEXT, bold: true) + 2, Letters.CAPITAL_HEIGHT + 2);
		word.Write(1, 1, TEXT, Yellow, rim: Wood1, bold: true);
		return word;
	}

	/// <summary>A clearing in the woods where somebody brings a present.</summary>
	private static Picture Stage()
	{
		const int WIDTH = 80;
		const int HEIGHT = 72;
		Picture stage = new(WIDTH, HEIGHT, Water4);
		stage.Rect(0, 0, WIDTH, 16, Water3);
		foreach (var (x, y, width) in ((int, int, int)[])[(6, 10, 18), (50, 7, 22)])
		{
			stage.Rounded(x, y, width, 7, 3, White);
			stage.Rounded(x + 5, y - 4, width - 10, 8, 3, White);
		}
		stage.Ellipse(16, 50, 34, 16, Grass2);
		stage.Ellipse(66, 52, 30, 18, Leaf3);
		// Hides the lower halves of the two ellipses, so that only their tops rise above row 46 as
		// hills.
		stage.Rect(0, 46, WIDTH, HEIGHT - 46, Grass3);
		stage.Ellipse(42, 63, 22, 6, Grass4);
		stage.Stand((Trees.Fir(), 70, 56), (Trees.Fir(), 8, 52), (Tents.RidgeTent(), 22, 58));
		// The rim is what a rounded white area leaves uncovered in a brown picture. White only
		// marks the inside here, and none of it reaches the stage. Copying the rim last lets it
		// cut off trees that reach past the edge.
		Picture frame = new(WIDTH, HEIGHT, Wood2);
		frame.Rounded(1, 1, WIDTH - 2, HEIGHT - 2, 1, White);
		foreach (var (x, y, colour) in frame.Pixels())
			if (colour == Wood2)
				stage[x, y] = Wood2;
		foreach (var (x, y) in ((int, int)[])[(0, 0), (WIDTH - 1, 0), (0, HEIGHT - 1), (WIDTH - 1, HEIGHT - 1)])
			stage[x, y] = None;
		return stage;
	}

	private static Picture Sparkle(int size)
	{
		const int SIDE = 27;
		Picture sparkle = new(SIDE, SIDE);
		// Gives 3, 6, 9 and 12. From the middle at 13 the largest reaches 1 and 25, which leaves
		// one pixel on each side for the outline. A fifth size would need a larger SIDE.
		int reach = 3 + 3 * size;
		for (int way = 0; way < 8; way++)
		{
			double angle = Math.PI / 4 * way;
			double length = way % 2 == 0 ? reach : .7 * reach;
			// The two larger sizes start halfway out, so their middle is empty and the rays fly
			// apart. Steps of half a pixel leave no gaps in a ray.
			for (double at = size < 2 ? 0 : .5 * length; at <= length; at += .5)
			{
				int x = (int)Math.Round(13 + at * Math.Cos(angle));
				int y = (int)Math.Round(13 + at * Math.Sin(angle));
				sparkle[x, y] = at > .7 * length ? Yellow : White;
			}
		}
		sparkle.Outline(Orange);
		return sparkle;
	}

	private static Picture Confetti(Colour face, Colour shade, bool isStrip)
	{
		Picture piece = new(5, 5);
		if (isStrip)
		{
			// Spaces part the rows, and the letters of "fs" stand for the colours in the same
			// order.
			piece.Paste(new Picture("...ff ..fff .fffs fffs. ss...", "fs", face, shade), 0, 0);
			return piece;
		}
		piece.Paste(new Picture("..... .fff. fffff .ssss ..ss.", "fs", face, shade), 0, 0);
		return piece;
	}

	private static Picture LargeButton(string symbol)
	{
		Picture button = new(48, 44);
		button.Rounded(0, 0, 48, 44, 4, Leaf2);
		// The face ends at row 39, so four dark rows below it make the button look thick.
		button.Rounded(1, 1, 46, 39, 3, Teal1);
		button.Row(4, 1, 40, Teal2);
		button.Rounded(12, 16, 24, 22, 3, Leaf2);
		button.Rounded(13, 17, 22, 20, 2, Cream);
		button.Paste(Icons.Icon(symbol), 16, 19);
		return button;
	}

	/// <summary>Fills the ground behind a picture that is smaller than the window.</summary>
	private static Picture Tile()
	{
		Picture tile = new(48, 48, Leaf2);
		tile.Rect(0, 0, 24, 24, Leaf1);
		tile.Rect(24, 24, 24, 24, Leaf1);
		foreach (var (x, y, colour) in ((int, int, Colour)[])[(4, 4, Leaf2), (28, 28, Leaf2), (28, 4, Leaf1), (4, 28, Leaf1)])
		{
			// A triangle that gets 2 pixels wider every second row, from 2 at the top to 14 at the
			// foot.
			for (int row = 0; row < 14; row++)
				tile.Row(x + 7 - row / 2, y + row, 2 + 2 * (row / 2), colour);
			// Cuts an opening into the foot in the colour of the square behind. Row 7 still has a
			// width of 0, and row 13 one of 6.
			for (int row = 7; row < 14; row++)
				tile.Row(x + 8 - (row - 6) / 2, y + row, 2 * ((row - 6) / 2), colour == Leaf1 ? Leaf2 : Leaf1);
		}
		return tile;
	}
}
