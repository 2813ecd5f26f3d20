using static Paint.Colour;

namespace Paint;

/// <summary>What falls over the whole view. These pictures are as high as an upright window and follow themselves without a seam.</summary>
internal static class Weather
{
	private const int WIDTH = 96;
	private const int HEIGHT = 480;

	/// <summary>How far the snow falls until it looks the same again, and how many pictures that takes.</summary>
	private const int PERIOD = 48;
	private const int SNOW_FRAMES = 3;

	public static void Fill(Sheet sheet)
	{
		for (int frame = 0; frame < SNOW_FRAMES; frame++)
			sheet.Add($"snow-{frame}", Snow(frame));
		for (int frame = 0; frame < 2; frame++)
			sheet.Add($"confetti-{frame}", Confetti(frame));
	}

	private static Sprite Snow(int frame)
	{
		Sprite snow = new(WIDTH, HEIGHT, (0, 0));
		(int X, int Y, int Size)[] flakes = [(6, 4, 2), (23, 30, 1), (38, 14, 2), (55, 40, 1), (64, 8, 1), (76, 26, 2), (90, 44, 1)];
		for (int period = -1; period < HEIGHT / PERIOD; period++)
			foreach (var (x, y, size) in flakes)
				snow.Rect(x, period * PERIOD + y + PERIOD * frame / SNOW_FRAMES, size, size, White);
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
