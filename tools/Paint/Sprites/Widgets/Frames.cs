using static Paint.Colour;

namespace Paint;

/// <summary>
/// Frames and plates that the game draws in any size. It repeats their middle, so that is as long as the pattern on it, and wide
/// enough to be repeated seldom.
/// </summary>
internal static class Frames
{
	/// <summary>Room above a window's wood, into which its title rises.</summary>
	public const int TITLE_RISE = 8;

	private const int LONG = 120;

	public static void Fill(Sheet sheet)
	{
		sheet.Add("window", Window());
		sheet.Add("title", Title());
		sheet.Add("board", Interface.WindowFrame(LONG, 72));
		sheet.Add("cloth", Cloth(LONG, 21, 3));
		sheet.Add("box", Box());
		sheet.Add("row-pressed", PressedRow());
		foreach (ButtonState state in new[] { ButtonState.Normal, ButtonState.Lit, ButtonState.Current })
			sheet.Add($"choice-{state}".ToLowerInvariant(), Choice(state));
		sheet.Add("menu", MenuPlate(LONG, isActive: false));
		sheet.Add("menu-active", MenuPlate(LONG, isActive: true));
		sheet.Add("menu-icon", MenuPlate(40, isActive: false));
		sheet.Add("menu-icon-active", MenuPlate(40, isActive: true));
		sheet.Add("notice", Notice(LONG, 24));
		sheet.Add("notice-floating", Notice(LONG, 21));
		sheet.Add("info", Info());
		sheet.Add("track", Track());
		sheet.Add("thumb", Thumb(Wood5, Wood4, Wood3));
		sheet.Add("thumb-lit", Thumb(Straw, Yellow, Orange));
		foreach (Colour colour in new[] { White, Ink, Wood1, Wood4, Wood5 })
			sheet.Add($"colour-{colour}".ToLowerInvariant(), new Picture(4, 4, colour));
	}

	private static Picture Window()
	{
		Picture window = new(LONG, 80);
		window.Paste(Interface.WindowFrame(window.Width, window.Height - TITLE_RISE), 0, TITLE_RISE);
		return window;
	}

	/// <summary>Like <see cref="Interface.TitlePlate"/>, but its seams leave more room for the game's letters.</summary>
	private static Picture Title()
	{
		const int WIDTH = 52;
		const int END = 7;
		Picture title = Interface.TitlePlate(WIDTH, "", END);
		title.Paste(Cloth(WIDTH, title.Height, 1), END, 0);
		return title;
	}

	/// <param name="width">In pixels.</param>
	/// <param name="height">In pixels.</param>
	/// <param name="seam">How far below the upper edge, and above the lower one. Below the light, if there is room for it.</param>
	private static Picture Cloth(int width, int height, int seam)
	{
		Picture cloth = new(width, height);
		cloth.Rounded(0, 0, width, height, 2, Leaf1);
		cloth.Rounded(1, 1, width - 2, height - 3, 1, Teal1);
		if (seam > 2)
			cloth.Row(2, 1, width - 4, Teal2);
		cloth.Row(1, height - 2, width - 2, Leaf2);
		for (int x = 6; x < width - 7; x += 5)
		{
			cloth.Row(x, seam, 3, Teal2);
			cloth.Row(x, height - 2 - seam, 3, Teal2);
		}
		return cloth;
	}

	/// <summary>White paper on the window's, for lists and texts.</summary>
	private static Picture Box()
	{
		Picture box = new(LONG, 64);
		box.Rounded(0, 0, box.Width, box.Height, 2, Earth2);
		box.Rounded(1, 1, box.Width - 2, box.Height - 2, 1, White);
		box.Row(2, 1, box.Width - 4, Stone4);
		return box;
	}

	private static Picture PressedRow()
	{
		Picture row = new(24, 18);
		row.Rounded(0, 0, 24, 18, 2, Wood2);
		row.Rounded(1, 1, 22, 16, 1, Orange);
		row.Row(2, 1, 20, Wood3);
		return row;
	}

	private enum ButtonState
	{
		Normal,
		Lit,
		Current,
	}

	/// <summary>For screens that write dark on what can be chosen. What is in use has a rim.</summary>
	private static Picture Choice(ButtonState state)
	{
		var (height, dark, face, light) = state switch
		{
			ButtonState.Normal => (18, Wood2, Earth3, White),
			ButtonState.Lit => (18, Wood2, Yellow, Straw),
			_ => (22, Leaf1, Teal1, Teal2),
		};
		Picture choice = new(LONG, height);
		choice.Rounded(0, 0, LONG, height, 3, dark);
		choice.Rounded(1, 1, LONG - 2, height - 4, 2, face);
		choice.Row(3, 1, LONG - 6, light);
		return choice;
	}

	/// <summary>A row of the menu. The lowest line stays free, since rows touch.</summary>
	private static Picture MenuPlate(int width, bool isActive)
	{
		var (dark, face, light, lip) = isActive ? (Leaf1, Teal1, Teal2, Leaf2) : (Wood2, Cream, White, Earth2);
		Picture plate = new(width, 29);
		plate.Rounded(0, 0, width, 28, 2, dark);
		plate.Rounded(1, 1, width - 2, 26, 1, lip);
		plate.Rounded(1, 1, width - 2, 24, 1, face);
		plate.Row(2, 1, width - 4, light);
		return plate;
	}

	/// <summary>A strip of paper for news, at the lower end of the screen.</summary>
	private static Picture Notice(int width, int height)
	{
		Picture notice = new(width, height);
		notice.Rounded(0, 0, width, height, 3, Wood1);
		notice.Rounded(1, 1, width - 2, height - 2, 2, Wood4);
		notice.Row(3, 1, width - 6, Wood5);
		notice.Rounded(3, 3, width - 6, height - 6, 2, Wood2);
		notice.Rounded(4, 4, width - 8, height - 8, 1, Cream);
		notice.Row(5, 4, width - 10, Earth3);
		return notice;
	}

	private static Picture Info()
	{
		Picture info = new(LONG, 20);
		info.Rounded(0, 0, LONG, 20, 2, Wood1);
		info.Rounded(1, 1, LONG - 2, 18, 1, Wood4);
		info.Row(2, 1, LONG - 4, Wood5);
		info.Row(2, 18, LONG - 4, Wood3);
		info.Paste(Interface.Field(LONG - 6, 14), 3, 3);
		return info;
	}

	private static Picture Track()
	{
		Picture track = new(4, 36);
		track.Rounded(0, 0, 4, 36, 1, Wood1);
		track.Rect(1, 1, 2, 34, Wood2);
		return track;
	}

	private static Picture Thumb(Colour light, Colour face, Colour shade)
	{
		Picture thumb = new(6, 36);
		thumb.Rounded(0, 0, 6, 36, 1, Wood1);
		thumb.Rect(1, 1, 4, 34, face);
		thumb.Column(1, 1, 34, light);
		thumb.Column(4, 1, 34, shade);
		return thumb;
	}
}
