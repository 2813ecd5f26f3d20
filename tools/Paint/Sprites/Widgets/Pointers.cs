/*
 * Draws hands, touch rings, arrows, plus and minus buttons, a marker and a slider, and adds them
 * to a sheet. Fill turns and mirrors one small hand to get all four ways, and gives each hand the
 * fingertip as its anchor. The buttons come in a normal and a pressed state: Plate draws the body,
 * Arrow or Sign puts the mark on it, and Name makes the matching name.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>What points at things, and small buttons that move or change them.</summary>
internal static class Pointers
{
	private const string HAND =
		"""
		...oo......
		..owwo.....
		..owwo.....
		..owwo.....
		..owwo.....
		..owwooo...
		.oowwowwoo.
		owowwowwowo
		owwwwwwwwwo
		owwwwwwwwwo
		.owwwwwwwso
		.owwwwwwso.
		..ooooooo..
		..TTTTttt..
		..ttttttt..
		""";

	/// <summary>For the room between two words.</summary>
	private const string SMALL_HAND =
		"""
		...oo......
		..owwo.....
		..owwo.....
		..owwooo...
		.oowwowwoo.
		owowwowwowo
		owwwwwwwwwo
		.owwwwwwwso
		.owwwwwwso.
		..ooooooo..
		..TTTTttt..
		""";

	public static void Fill(Sheet sheet)
	{
		sheet.Add("hand", Anchored(Hand(HAND), 4, 0));
		Picture up = Hand(SMALL_HAND);
		// Transposing swaps columns and rows, so the fingertip moves from (4, 0) to (0, 4) and the
		// finger points left. Mirrored, this hand also serves for the right.
		Picture left = up.Transposed();
		sheet.Add("finger-up", Anchored(up, 4, 0));
		sheet.Add("finger-right", Anchored(left.Mirrored(), left.Width, 4));
		// The anchor lies at the far edge, since the fingertip is now at the bottom.
		sheet.Add("finger-down", Anchored(up.UpsideDown(), 4, up.Height));
		sheet.Add("finger-left", Anchored(left, 0, 4));
		foreach (int size in new[] { 1, 2, 3 })
			sheet.Add($"touch-{size}", Touch(4 + 3 * size));
		sheet.Add("go-on", GoOn());

		foreach (Direction direction in Enum.GetValues<Direction>())
			foreach (bool isPressed in new[] { false, true })
				sheet.Add(Name($"arrow-{direction}", isPressed), Arrow(direction, isPressed));
		foreach (bool isPressed in new[] { false, true })
		{
			sheet.Add(Name("plus", isPressed), Sign(true, isPressed));
			sheet.Add(Name("minus", isPressed), Sign(false, isPressed));
		}
		sheet.Add("marker", Marker());
		sheet.Add("slider", Slider());
	}

	/// <summary>
	/// The names of these members become part of the names on the sheet, so renaming one renames
	/// its pictures.
	/// </summary>
	private enum Direction
	{
		Left,
		Right,
		Up,
		Down,
	}

	/// <summary>
	/// Lower case is needed because the name of a direction comes with a capital: "arrow-Left"
	/// becomes "arrow-left-pressed".
	/// </summary>
	private static string Name(string name, bool isPressed) => name.ToLowerInvariant() + (isPressed ? "-pressed" : "");

	private static Picture Hand(string rows) => new(rows, "owstT", Plum, White, Stone4, Red2, Red3);

	private static Sprite Anchored(Picture picture, int x, int y)
	{
		Sprite sprite = new(picture.Width, picture.Height, (x, y));
		sprite.Paste(picture, 0, 0);
		return sprite;
	}

	/// <summary>A ring where a finger came down.</summary>
	private static Sprite Touch(int radius)
	{
		// Leaves room for the outline. A radius of 7 gives a side of 16 with the middle at 8.
		int side = 2 * radius + 2;
		Sprite ring = new(side, side, (side / 2, side / 2));
		ring.Ellipse(side / 2, side / 2, radius, radius, White);
		// Empties the inside and leaves a ring 2 pixels wide. This comes before the outline, which
		// would otherwise go round a full disc.
		ring.Ellipse(side / 2, side / 2, radius - 2, radius - 2, None);
		ring.Outline(Red2);
		return ring;
	}

	/// <summary>There is more to read.</summary>
	private static Picture GoOn()
	{
		Picture arrow = new(9, 7);
		for (int y = 0; y < 5; y++)
			arrow.Row(y, y, 9 - 2 * y, Wood1);
		// The bright part lies one pixel inside the dark one: in row 1 it covers columns 2 to 6 of
		// 1 to 7.
		for (int y = 1; y < 4; y++)
			arrow.Row(1 + y, y, 7 - 2 * y, y == 1 ? Straw : Yellow);
		return arrow;
	}

	/// <summary>Like <see cref="Interface.PageArrow"/>, for all ways.</summary>
	private static Picture Arrow(Direction direction, bool isPressed)
	{
		Picture arrow = Plate(14, isPressed, Wood1, Orange, Yellow);
		int down = isPressed ? 1 : 0;
		// Each step draws one line of the arrow from its tip, 2 pixels longer than the last. Tips
		// to the side are 1 pixel high, those up and down 2 wide, to sit in the middle of 14
		// columns.
		for (int i = 0; i < 5; i++)
		{
			switch (direction)
			{
				case Direction.Left:
					arrow.Column(4 + i, 6 + down - i, 1 + 2 * i, Wood1);
					break;
				case Direction.Right:
					arrow.Column(9 - i, 6 + down - i, 1 + 2 * i, Wood1);
					break;
				case Direction.Up:
					arrow.Row(6 - i, 4 + down + i, 2 + 2 * i, Wood1);
					break;
				default:
					arrow.Row(6 - i, 8 + down - i, 2 + 2 * i, Wood1);
					break;
			}
		}
		return arrow;
	}

	private static Picture Sign(bool isPlus, bool isPressed)
	{
		Picture sign = isPlus ? Plate(22, isPressed, Leaf2, Leaf2, Teal1) : Plate(22, isPressed, Wood1, Wood2, Wood3);
		// The mark sinks by one pixel with the pressed face. Each bar is 2 by 10 and lies evenly
		// round this row.
		int middle = isPressed ? 11 : 10;
		sign.Rect(6, middle - 1, 10, 2, White);
		if (isPlus)
			sign.Rect(10, middle - 5, 2, 10, White);
		return sign;
	}

	/// <summary>Pressed, it gets dark above, and its face sinks to the lower edge.</summary>
	private static Picture Plate(int side, bool isPressed, Colour dark, Colour shade, Colour face)
	{
		Picture plate = new(side, side);
		plate.Rounded(0, 0, side, side, 3, dark);
		plate.Rounded(1, 1, side - 2, side - 3, 2, shade);
		// With a side of 14, the raised face covers rows 1 to 9, with shade in 10 and 11 and dark
		// below. Pressed, it covers 3 to 12, and the shade shows in rows 1 and 2.
		if (isPressed)
			plate.Rounded(1, 3, side - 2, side - 4, 2, face);
		else
			plate.Rounded(1, 1, side - 2, side - 5, 2, face);
		return plate;
	}

	/// <summary>Lies round what a first touch chose.</summary>
	private static Picture Marker()
	{
		Picture marker = new(24, 24);
		marker.Rounded(0, 0, 24, 24, 2, Wood1);
		marker.Rounded(1, 1, 22, 22, 1, Yellow);
		marker.Rect(3, 3, 18, 18, Wood1);
		// Leaves a hole of 16 x 16 with a dark line round it, inside a yellow band 2 pixels wide.
		marker.Rect(4, 4, 16, 16, None);
		return marker;
	}

	private static Picture Slider()
	{
		Picture slider = new(10, 14);
		slider.Rounded(0, 0, 10, 14, 2, Wood1);
		slider.Rounded(1, 1, 8, 11, 1, Yellow);
		slider.Row(2, 1, 6, Straw);
		slider.Row(1, 11, 8, Orange);
		// A dark column beside a light one looks like a notch to hold on to.
		slider.Column(4, 4, 5, Wood2);
		slider.Column(5, 4, 5, Straw);
		return slider;
	}
}
