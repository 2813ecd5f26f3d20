using static Paint.Colour;

namespace Paint;

/// <summary>What falls over the whole view. These pictures are as high as an upright window and follow themselves without a seam.</summary>
internal static class Weather
{
	private const int WIDTH = 96;
	private const int HEIGHT = 480;
	private const int SNOW_WIDTH = 224;

	private const int SNOW_FRAMES = 3;

	public static void Fill(Sheet sheet)
	{
		for (int frame = 0; frame < SNOW_FRAMES; frame++)
			sheet.Add($"snow-{frame}", Snow(frame));
		for (int frame = 0; frame < 2; frame++)
			sheet.Add($"confetti-{frame}", Confetti(frame));
	}

	/// <summary>Three layers, from near to far. The game lets them fall at their own speeds.</summary>
	private static Sprite Snow(int layer)
	{
		Sprite snow = new(SNOW_WIDTH, HEIGHT, (0, 0));
		Chance chance = new(40 + layer);
		int count = 14 + 10 * layer;
		for (int i = 0; i < count; i++)
		{
			// One to a band, so that there are neither heaps nor rows.
			int y = HEIGHT * i / count + chance.Between(0, HEIGHT / count - 4);
			int x = (i * 89 + chance.Between(0, 40)) % (SNOW_WIDTH - 4);
			if (layer == 0)
				snow.Paste(new(".w. www .w.", "w", White), x, y);
			else
				snow.Rect(x, y, 3 - layer, 3 - layer, White);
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
