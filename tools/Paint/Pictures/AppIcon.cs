using static Paint.Colour;

namespace Paint;

/// <summary>The program's picture on a desktop: a tent on a meadow. The small ones are painted anew, with less on them.</summary>
internal static class AppIcon
{
	/// <summary>d outline, r R l canvas, y Y door, s sky, c cloud, g G l meadow, k the dark inside</summary>
	private const string LETTERS = "drRlyYscgGk";

	private const string SMALL =
		"""
		..ssssssssssss..
		.ssssssssssccss.
		sssssssddssssccs
		ssssssdlrdssssss
		ssssssdlrdssssss
		sssssdlrRrdsssss
		sssssdlrRrdsssss
		ssssdlryYRrdssss
		ssssdlryYRrdssss
		sssdlryyYYRrdsss
		sssdlryykYRrdsss
		ggdlryyykkYRrdgg
		gGdlryyykkYRrdGg
		gddddddddddddddg
		.gGGGGGGGGGGGGg.
		..gggggggggggg..
		""";

	/// <summary>In the sizes that desktops show, each a whole multiple of a painted one.</summary>
	public static byte[] ToFile()
	{
		return IconFile.Write([Sized(Small(), 1), Sized(Middle(), 1), Sized(Small(), 3), Sized(Large(), 1), Sized(Large(), 2), Sized(Large(), 4)]);

		static Bitmap Sized(Picture picture, int scale) => Bitmap.Enlarge(picture, scale, picture.Width * scale, picture.Height * scale);
	}

	private static Picture Small() => new(SMALL, LETTERS, Red1, Red3, Red2, Skin2, Yellow, Orange, Water3, White, Grass3, Grass2, Ink);

	private static Picture Middle()
	{
		Picture icon = new(32, 32);
		icon.Rounded(0, 0, 32, 32, 4, Water3);
		icon.Ellipse(25, 7, 4, 4, Straw);
		icon.Rounded(2, 8, 9, 3, 1, White);
		icon.Rounded(4, 6, 5, 3, 1, White);
		icon.Rounded(0, 22, 32, 10, 4, Grass3);
		icon.Rect(0, 20, 32, 6, Grass3);
		icon.Row(0, 20, 32, Grass5);
		icon.Polygon([(16, 3), (31, 28), (1, 28)], Red1);
		icon.Polygon([(16, 5), (28.5, 27), (3.5, 27)], Red3);
		icon.Polygon([(16, 5), (28.5, 27), (22, 27)], Red2);
		icon.Polygon([(16, 5), (6.5, 27), (3.5, 27)], Skin2);
		icon.Polygon([(16, 11), (22, 27), (10, 27)], Red1);
		icon.Polygon([(16, 13), (20.5, 27), (11.5, 27)], Yellow);
		icon.Polygon([(16, 13), (20.5, 27), (16, 27)], Orange);
		icon.Row(3, 28, 26, Grass2);
		return icon;
	}

	private static Picture Large()
	{
		Picture icon = new(64, 64);
		icon.Rounded(0, 0, 64, 64, 4, Water3);
		icon.Ellipse(52, 11, 7, 7, Straw);
		icon.Ellipse(52, 11, 5, 5, White);
		Picture scene = new(64, 64);
		scene.Rect(0, 34, 64, 30, Grass3);
		scene.Row(0, 34, 64, Grass5);
		scene.Ellipse(32, 54, 30, 8, Lawn);
		scene.Stand((Trees.Fir(), 10, 44), (Tents.RidgeTent(), 33, 57));
		foreach (var (x, y, colour) in scene.Pixels())
			if (icon[x, y] != None)
				icon[x, y] = colour;
		return icon;
	}
}
