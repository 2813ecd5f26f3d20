namespace Host.Boxes;

/// <summary>The parts of a window: paper in a wooden frame, a title of tent cloth, buttons and a field to write in.</summary>
internal static class Woodwork
{
	public const int BUTTON_HEIGHT = 19;
	public const int PLATE_HEIGHT = 19;

	/// <summary>The frame's own shadow falls beyond it, by 2 pixels downwards.</summary>
	public static void PaintFrame(Brush brush, int width, int height)
	{
		brush.Round(1, 2, width - 2, height, 3, Colours.INK);
		brush.Round(0, 0, width, height, 3, Colours.WOOD1);
		brush.Round(1, 1, width - 2, height - 2, 2, Colours.WOOD4);
		brush.Fill(3, 1, width - 6, 1, Colours.WOOD5);
		brush.Fill(2, height - 3, width - 4, 1, Colours.WOOD3);
		brush.Fill(3, height - 2, width - 6, 1, Colours.WOOD3);
		brush.Round(4, 4, width - 8, height - 9, 2, Colours.WOOD2);
		brush.Round(5, 5, width - 10, height - 11, 1, Colours.CREAM);
		brush.Fill(6, 5, width - 12, 1, Colours.EARTH3);
		PaintNail(brush, 3, 3);
		PaintNail(brush, width - 5, 3);
		PaintNail(brush, 3, height - 6);
		PaintNail(brush, width - 5, height - 6);
	}

	private static void PaintNail(Brush brush, int x, int y)
	{
		brush.Fill(x, y, 2, 2, Colours.STONE3);
		brush.Fill(x, y, 1, 1, Colours.WHITE);
		brush.Fill(x + 1, y + 1, 1, 1, Colours.STONE1);
	}

	/// <summary>A strip of cloth with a stitched seam. Its ends hang behind it, 10 pixels on each side.</summary>
	public static void PaintPlate(Brush brush, int x, int y, int width, int height)
	{
		PaintRibbon(brush, x - 10, y + 5, 1);
		PaintRibbon(brush, x + width + 9, y + 5, -1);
		brush.Round(x, y, width, height, 2, Colours.LEAF1);
		brush.Round(x + 1, y + 1, width - 2, height - 3, 1, Colours.TEAL1);
		brush.Fill(x + 2, y + 1, width - 4, 1, Colours.TEAL2);
		brush.Fill(x + 1, y + height - 2, width - 2, 1, Colours.LEAF2);
		for (int stitch = 6; stitch < width - 7; stitch += 5)
		{
			brush.Fill(x + stitch, y + 3, 3, 1, Colours.TEAL2);
			brush.Fill(x + stitch, y + height - 4, 3, 1, Colours.TEAL2);
		}
	}

	/// <summary>From its notched end inwards, to the right (1) or to the left (-1).</summary>
	private static void PaintRibbon(Brush brush, int x, int y, int side)
	{
		const int LENGTH = 12;
		const int HEIGHT = 13;
		for (int row = 0; row < HEIGHT; row++)
		{
			bool edge = row is 0 or HEIGHT - 1;
			int notch = edge ? 0 : 4 - 2 * System.Math.Abs(row - 6) / 3;
			int colour = edge ? Colours.LEAF1 : Colours.LEAF2;
			brush.Fill(side > 0 ? x + notch : x - LENGTH + 1, y + row, LENGTH - notch, 1, colour);
			brush.Fill(x + side * notch, y + row, 1, 1, Colours.LEAF1);
		}
	}

	/// <summary>Pressed, the face sinks by 2 pixels and the lip is gone.</summary>
	public static void PaintButton(Brush brush, PixelRect area, bool goesBack, bool chosen, bool pressed)
	{
		(int dark, int face, int light) = goesBack
			? (Colours.WOOD1, Colours.WOOD3, Colours.WOOD4)
			: (Colours.LEAF2, Colours.TEAL1, Colours.TEAL2);
		(int x, int y, int width, int height) = area;
		int sunk = pressed ? 2 : 0;
		int edge = pressed ? dark : light;
		if (chosen)
		{
			brush.Round(x - 2, y + sunk - 2, width + 4, height - sunk + 4, 4, Colours.WOOD2);
			brush.Round(x - 1, y + sunk - 1, width + 2, height - sunk + 2, 4, Colours.YELLOW);
		}
		brush.Round(x, y + sunk, width, height - sunk, 3, dark);
		brush.Round(x + 1, y + sunk + 1, width - 2, height - 4, 2, face);
		brush.Fill(x + 3, y + sunk + 1, width - 6, 1, edge);
		brush.Fill(x + 2, y + sunk + 2, 1, 1, edge);
		brush.Fill(x + width - 3, y + sunk + 2, 1, 1, edge);
	}

	public static void PaintField(Brush brush, PixelRect area, bool chosen)
	{
		(int x, int y, int width, int height) = area;
		brush.Round(x, y, width, height, 2, Colours.WOOD2);
		brush.Round(x + 1, y + 1, width - 2, height - 2, 1, chosen ? Colours.WHITE : Colours.CREAM);
		brush.Fill(x + 2, y + 1, width - 4, 1, Colours.EARTH3);
	}
}
