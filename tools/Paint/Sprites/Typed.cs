using static Paint.Colour;

namespace Paint;

/// <summary>Small things that are typed letter by letter, all with the same colours.</summary>
internal static class Typed
{
	/// <summary>
	/// wWl wood, sSm metal, rR red, oy fire, bB blue, gG green, kK dark, tT teal, pe paper, vV violet, nN pink.
	/// </summary>
	private const string LETTERS = "wWlsSmrRoybBgGkKtTpevVnN";

	private static readonly Colour[] COLOURS =
	[
		Wood3, Wood2, Wood5, Stone3, Stone2, Stone4, Red2, Red3, Orange, Yellow, Blue2, Blue3, Grass2, Grass3, Ink, Plum, Teal1, Teal2,
		Cream, Earth3, Violet1, Violet2, Pink1, Pink2,
	];

	public static Picture Picture(string rows) => new(rows, LETTERS, COLOURS);

	/// <param name="rows">From the top down.</param>
	/// <param name="x">Of the anchor.</param>
	/// <param name="y">Of the anchor.</param>
	/// <param name="outlined">Flames, notes and ropes aren't.</param>
	/// <param name="shadow">How far it reaches to both sides.</param>
	public static Sprite Sprite(string rows, int x, int y, bool outlined = true, int shadow = 0)
	{
		Picture picture = Picture(rows);
		int margin = shadow + 1;
		Sprite thing = new(picture.Width + 2 * margin, picture.Height + 2 * margin, (x + margin, y + margin));
		if (shadow > 0)
			thing.Shadow.Ellipse(x + margin, y + margin, shadow, shadow * .4, Ink);
		thing.Paste(picture, margin, margin);
		if (outlined)
			thing.Outline();
		return thing;
	}
}
