using static Paint.Colour;

namespace Paint;

/// <summary>Explains how a controller moves the pointer.</summary>
internal static class Help
{
	public static void Fill(Sheet sheet)
	{
		sheet.Add("panel", Interface.WindowFrame(310, 170));
		sheet.Add("controller-0", Controller(-2));
		sheet.Add("controller-1", Controller(2));
	}

	/// <param name="tilt">How far its left stick is pushed to the right.</param>
	private static Sprite Controller(int tilt)
	{
		Sprite controller = new(64, 42, (32, 21));
		foreach (var (colour, edge) in ((Colour, int)[])[(Plum, 0), (Stone3, 1), (White, 2)])
		{
			// Light comes from above, so the shade only shows below.
			int lift = edge == 2 ? 1 : 0;
			controller.Ellipse(15, 26 - lift, 14 - edge, 15 - edge, colour);
			controller.Ellipse(49, 26 - lift, 14 - edge, 15 - edge, colour);
			controller.Rounded(8 + edge, 5 + edge - lift, 48 - 2 * edge, 22 - 2 * edge, 4, colour);
		}
		controller.Rounded(26, 9, 12, 4, 1, Stone3);
		controller.Ellipse(18, 17, 7, 7, Plum);
		controller.Ellipse(18, 17, 6, 6, Stone1);
		controller.Ellipse(18 + tilt, 16, 5, 5, Plum);
		controller.Ellipse(18 + tilt, 15.5, 4, 4, Red3);
		foreach (var (x, y, colour) in ((int, int, Colour)[])[(46, 11, Blue3), (51, 16, Red3), (46, 21, Yellow), (41, 16, Teal2)])
		{
			controller.Ellipse(x, y, 3, 3, Plum);
			controller.Ellipse(x, y, 2, 2, colour);
		}
		return controller;
	}
}
