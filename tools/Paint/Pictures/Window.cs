/*
 * Shows the build window over a camp that has been darkened pixel by pixel. The order matters: the
 * bars are painted after the darkening and so keep their full colours, and then come shadow,
 * frame, title plate and page, each over the last. PaintPage lays out fixed sample rows and a
 * footer within the width it is given.
 */
using static Paint.Colour;

namespace Paint;

/// <summary>A window over the darkened camp.</summary>
internal static class Window
{
	public static Picture Paint()
	{
		Picture picture = Camp.PaintCampsite();
		foreach (var (x, y, colour) in picture.Pixels())
			picture[x, y] = Darkened(colour);
		Interface.PaintBars(picture, "hammer", "Choose what to build next.");

		const int WIDTH = 218;
		const int HEIGHT = 178;
		int x0 = (Interface.SCREEN_WIDTH - WIDTH) / 2;
		int y0 = 32;
		// Starting two rows lower than the frame at the same height, it shows as two rows of Ink
		// beneath it.
		picture.Rounded(x0 + 1, y0 + 2, WIDTH - 2, HEIGHT, 3, Ink);
		picture.Paste(Interface.WindowFrame(WIDTH, HEIGHT), x0, y0);
		Picture plate = Interface.TitlePlate(120, "Build");
		picture.Paste(plate, (Interface.SCREEN_WIDTH - plate.Width) / 2, y0 - 8);
		PaintPage(picture, x0 + 9, y0 + 16, WIDTH - 18);
		return picture;
	}

	private static void PaintPage(Picture picture, int x, int y, int width)
	{
		(string Symbol, string Name, string Price)[] facilities =
		[
			("tent", "Small tent", "$300"), ("dome-tent", "Dome tent", "$450"), ("cabin", "Log cabin", "$1,800"),
			("campfire", "Campfire", "$120"), ("kitchen", "Open kitchen", "$600"), ("lantern", "Lantern", "$40"),
		];
		// Rows are 18 pixels apart, and number 2, the cabin, is the selected one.
		for (int number = 0; number < facilities.Length; number++)
		{
			var (symbol, name, price) = facilities[number];
			picture.Paste(
				Interface.ListRow(width, symbol, name, price, number, isSelected: number == 2), x, y + 18 * number);
		}
		picture.Paste(Interface.Tag("New"), x + 92, y + 21);

		// From here y is the top of the footer, 110 pixels below the first row, so anything placed
		// by rows has to come before.
		y += 18 * facilities.Length + 2;
		picture.Row(x, y, width, Earth2);
		picture.Paste(Interface.PageArrow(isEnabled: false), x, y + 4);
		picture.Write(x + 18, y + 6, "1/4", Wood2);
		picture.Paste(Interface.PageArrow().Mirrored(), x + 38, y + 4);
		picture.Write(x + 66, y + 6, "Space", Ink);
		// The share .7 matches the 14/20 written beside it, and the two have to be changed
		// together.
		picture.Paste(Interface.Gauge(62, 9, .7), x + 98, y + 7);
		picture.Write(x + width - 31, y + 6, "14/20", Ink);
		picture.Paste(Interface.Button(92, 19, "Build it"), x + 18, y + 22);
		picture.Paste(Interface.Button(58, 19, "Back", ButtonKind.Back), x + width - 76, y + 22);
	}

	/// <summary>
	/// Colours that aren't listed, such as Skin1, become Skin3. A second pass would darken further:
	/// Grass3 turns to Grass1, and Grass1 to Leaf1.
	/// </summary>
	private static Colour Darkened(Colour colour) => colour switch
	{
		Ink or Plum or Stone1 or Wood1 or Leaf1 or Water1 or Red1 or Blue1 => Ink,
		Earth1 or Pink1 or Violet1 => Plum,
		Stone2 or Stone3 or Earth2 or Pink3 => Stone1,
		Stone4 or White or Earth3 or Cream => Stone2,
		Wood2 or Wood3 or Red2 or Skin3 => Wood1,
		Wood4 or Wood5 or Orange or Skin2 => Wood2,
		Yellow or Straw => Earth1,
		Grass3 or Lawn or Grass4 or Grass5 => Grass1,
		Grass1 or Leaf2 or Teal1 => Leaf1,
		Grass2 or Leaf3 or Teal2 => Leaf2,
		Water3 or Blue3 => Water1,
		Water4 => Water2,
		Water2 or Blue2 or Violet2 => Blue1,
		Red3 => Red1,
		Pink2 => Pink1,
		_ => Skin3,
	};
}
