using System.Collections.Generic;

namespace Paint;

/// <summary>Text in the pixel font of <see cref="Letters"/>.</summary>
internal partial class Picture
{
	/// <param name="x">The left edge of the first letter.</param>
	/// <param name="y">The upper edge of capitals, which are 10 pixels high.</param>
	/// <param name="text">One line.</param>
	/// <param name="colour">Of the letters.</param>
	/// <param name="shadow">Under each pixel.</param>
	/// <param name="rim">Round the letters.</param>
	/// <param name="bold">Letters a pixel thicker.</param>
	public void Write(
		int x, int y, string text, Colour colour, Colour? shadow = null, Colour? rim = null, bool bold = false)
	{
		List<(int X, int Y)> dots = [];
		foreach (char character in text)
		{
			Sprite letter = Letters.Letter(character, bold);
			foreach (var (column, row, _) in letter.Pixels())
				dots.Add((x + column, y + Letters.CAPITAL_HEIGHT - letter.Anchor.Y + row));
			x += letter.Width + 1;
		}
		foreach (var (dotX, dotY) in dots)
		{
			if (rim is { } rimColour)
				Rect(dotX - 1, dotY - 1, 3, 3, rimColour);
			if (shadow is { } shadowColour)
				this[dotX, dotY + 1] = shadowColour;
		}
		foreach (var (dotX, dotY) in dots)
			this[dotX, dotY] = colour;
	}
}
