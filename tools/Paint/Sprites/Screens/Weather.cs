using static Paint.Colour;

namespace Paint;

/// <summary>What falls over the whole view. These pictures follow themselves without a seam.</summary>
internal static class Weather
{
	private const int WIDTH = 96;

	/// <summary>That of an upright window.</summary>
	private const int HEIGHT = 480;

	public static void Fill(Sheet sheet)
	{
		// From near to far; the game lets each fall at its own speed. None repeats where another one does.
		sheet.Add("snow-0", Snow(211, 236, 9, new(".w. www .w.", "w", White)), whole: true);
		sheet.Add("snow-1", Snow(173, 198, 14, new("ww ww", "w", White)), whole: true);
		sheet.Add("snow-2", Snow(139, 162, 16, new("w", "w", White)), whole: true);
		for (int frame = 0; frame < 2; frame++)
			sheet.Add($"confetti-{frame}", Confetti(frame), whole: true);
	}

	private static Sprite Snow(int width, int height, int flakes, Picture flake)
	{
		Sprite snow = new(width, height, (0, 0));
		Chance chance = new(flakes);
		for (int i = 0; i < flakes; i++)
		{
			// One to a band, so that there are neither heaps nor rows.
			int y = height * i / flakes + chance.Between(0, height / flakes - flake.Height);
			int x = (i * width * 5 / 13 + chance.Between(0, width / 6)) % (width - flake.Width);
			snow.Paste(flake, x, y);
		}
		return snow;
	}

	private static Sprite Confetti(int frame)
	{
		Sprite confetti = new(WIDTH, HEIGHT, (0, 0));
		Chance chance = new(5);
		for (int y = 4; y < HEIGHT - 8; y += 11)
		{
			int x = chance.Between(2, WIDTH - 8);
			Colour colour = chance.Choice([Red3, Yellow, Teal2, Blue3, Pink2, White]);
			if ((y / 11 + frame) % 2 == 0)
				confetti.Rect(x, y + 2 * frame, 4, 2, colour);
			else
				confetti.Rect(x + 1, y + 2 * frame, 2, 3, colour);
		}
		return confetti;
	}
}
