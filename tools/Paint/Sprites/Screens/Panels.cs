using static Paint.Colour;

namespace Paint;

/// <summary>Bars above and below the map, and the parts of windows that only this game has.</summary>
internal static class Panels
{
	/// <summary>Bars repeat after so many pixels.</summary>
	private const int TILE = 48;

	public static void Fill(Sheet sheet)
	{
		sheet.Add("top", TopBar());
		sheet.Add("top-end", TopBarEnd());
		sheet.Add("bottom", BottomBar());
		sheet.Add("cell", Cell(Earth2, White, Earth3));
		sheet.Add("cell-chosen", Cell(Wood2, Straw, Orange));
		sheet.Add("tab", Tab(Leaf1, Leaf2));
		sheet.Add("tab-shown", Tab(Teal1, Teal2));
		foreach (Colour colour in new[] { Wood1, Wood3, Wood4, Wood5 })
			sheet.Add($"colour-{colour}".ToLowerInvariant(), new Picture(4, 4, colour));
		sheet.Add("label", Label());
		sheet.Add("label-tail", new Picture("pwwwwwp .pwwwp. ..pwp.. ...p...", "pw", Plum, White));
		sheet.Add("banner", Banner());
		sheet.Add("report", Report());
		sheet.Add("count", Count());
		sheet.Add("newspaper", Newspaper());
		for (int amount = 0; amount < 3; amount++)
			sheet.Add($"takings-{amount}", Takings(amount));
		sheet.Add("collect", Collect(isPressed: false));
		sheet.Add("collect-pressed", Collect(isPressed: true));
		sheet.Add("sum", Sum(Cream));
		sheet.Add("sum-pressed", Sum(Earth3));
		Picture edge = new(16, 3, Yellow);
		edge.Row(0, 2, 16, Orange);
		sheet.Add("edge-up", edge);
		sheet.Add("edge-down", edge.UpsideDown());
		sheet.Add("edge-left", edge.Transposed());
		sheet.Add("edge-right", edge.Transposed().Mirrored());
	}

	/// <summary>A strip of paper let into a plank, for the date and the money.</summary>
	private static Picture TopBar()
	{
		Picture bar = new(TILE, 19, Cream);
		bar.Row(0, 0, TILE, Wood5);
		bar.Row(0, 1, TILE, Wood4);
		bar.Row(0, 2, TILE, Wood2);
		bar.Row(0, 3, TILE, Earth3);
		bar.Row(0, 17, TILE, Wood2);
		bar.Row(0, 18, TILE, Wood1);
		return bar;
	}

	private static Picture TopBarEnd()
	{
		Picture end = new(1, 19);
		end.Paste(TopBar(), 0, 0);
		end.Column(0, 2, 16, Wood2);
		return end;
	}

	/// <summary>A strip of paper let into a plank, for prompts and prices.</summary>
	private static Picture BottomBar()
	{
		Picture bar = new(TILE, 22, Cream);
		bar.Row(0, 0, TILE, Wood1);
		bar.Row(0, 1, TILE, Wood5);
		bar.Row(0, 2, TILE, Wood2);
		bar.Row(0, 3, TILE, Earth3);
		bar.Row(0, 19, TILE, Wood2);
		bar.Row(0, 20, TILE, Wood4);
		bar.Row(0, 21, TILE, Wood3);
		return bar;
	}

	/// <summary>For a thing that can be built.</summary>
	private static Picture Cell(Colour dark, Colour face, Colour lip)
	{
		Picture cell = new(110, 56);
		cell.Rounded(0, 0, 110, 56, 3, dark);
		cell.Rounded(1, 1, 108, 54, 2, lip);
		cell.Rounded(1, 1, 108, 52, 2, face);
		return cell;
	}

	private static Picture Tab(Colour face, Colour light)
	{
		Picture tab = new(24, 19);
		tab.Rounded(0, 0, 24, 23, 3, Leaf1);
		tab.Rounded(1, 1, 22, 22, 2, face);
		tab.Row(3, 1, 18, light);
		return tab;
	}

	private static Picture Label()
	{
		Picture label = new(24, 20);
		label.Rounded(0, 0, 24, 20, 3, Plum);
		label.Rounded(1, 1, 22, 18, 2, White);
		label.Row(3, 18, 18, Stone4);
		return label;
	}

	/// <summary>Of light cloth, since the game writes black on it. It hangs by the middle of its upper edge.</summary>
	private static Sprite Banner()
	{
		const int WIDTH = 136;
		const int HEIGHT = 24;
		const int END = 9;
		Sprite banner = new(WIDTH + 2 * END, HEIGHT, (END + WIDTH / 2, 0));
		Picture ribbon = new(END + 3, 14, Orange);
		ribbon.Row(0, 0, END + 3, Wood2);
		ribbon.Row(0, 13, END + 3, Wood2);
		for (int y = 1; y < 13; y++)
		{
			int notch = 4 - System.Math.Abs(2 * y - 13) / 3;
			ribbon.Row(0, y, notch, None);
			ribbon[notch, y] = Wood2;
		}
		banner.Paste(ribbon, 0, 8);
		banner.Paste(ribbon.Mirrored(), WIDTH + END - 3, 8);
		banner.Rounded(END, 0, WIDTH, HEIGHT, 2, Wood2);
		banner.Rounded(END + 1, 1, WIDTH - 2, HEIGHT - 3, 1, Yellow);
		banner.Row(END + 2, 1, WIDTH - 4, Straw);
		banner.Row(END + 1, HEIGHT - 2, WIDTH - 2, Orange);
		for (int x = 6; x < WIDTH - 7; x += 5)
		{
			banner.Row(END + x, 3, 3, Orange);
			banner.Row(END + x, HEIGHT - 5, 3, Orange);
		}
		return banner;
	}

	/// <summary>A window as large as the screen is wide, with a title between two arrows. Medals of all colours lie on its cloth.</summary>
	private static Picture Report()
	{
		const int WIDTH = 240;
		const int HEIGHT = 200;
		const int TITLE = 160;
		Picture report = new(WIDTH, HEIGHT);
		report.Paste(Interface.WindowFrame(WIDTH, HEIGHT - 8), 0, 8);
		report.Rounded((WIDTH - TITLE) / 2, 2, TITLE, 22, 3, Leaf1);
		report.Rounded((WIDTH - TITLE) / 2 + 1, 3, TITLE - 2, 19, 2, Teal1);
		report.Row((WIDTH - TITLE) / 2 + 3, 3, TITLE - 6, Teal2);
		report.Row((WIDTH - TITLE) / 2 + 2, 21, TITLE - 4, Leaf2);
		return report;
	}

	/// <summary>The head of the camp's own; its name comes between the tents.</summary>
	private static Picture Newspaper()
	{
		const int WIDTH = 176;
		Picture paper = new(WIDTH, 21);
		paper.Rounded(0, 0, WIDTH, 21, 2, Wood2);
		paper.Rounded(1, 1, WIDTH - 2, 19, 1, White);
		foreach (int y in (int[])[2, 4, 16, 18])
			paper.Row(3, y, WIDTH - 6, y is 2 or 18 ? Earth1 : Earth3);
		foreach (int x in (int[])[4, WIDTH - 20])
		{
			paper.Rect(x, 2, 16, 17, White);
			paper.Paste(Icons.Icon("tent"), x, 2);
		}
		return paper;
	}

	/// <summary>A bubble over a till with one coin or more. Its tail points at the till.</summary>
	private static Sprite Takings(int amount)
	{
		int side = 20 + 3 * amount;
		Sprite bubble = new(side, side + 4, (side / 2, side + 4));
		bubble.Ellipse(side / 2.0, side / 2.0, side / 2.0, side / 2.0, Plum);
		bubble.Ellipse(side / 2.0, side / 2.0, side / 2.0 - 1, side / 2.0 - 1, White);
		bubble.Paste(new("pwwwwwp .pwwwp. ..pwp.. ...p...", "pw", Plum, White), side / 2 - 3, side - 1);
		bubble.Row(side / 2 - 2, side - 1, 5, White);
		for (int coin = amount; coin >= 0; coin--)
			bubble.Paste(Effects.Coin(0), side / 2 - 6 + (coin == 0 ? 0 : coin == 1 ? -4 : 4), side / 2 - 6 + (coin == 0 ? amount : -2));
		return bubble;
	}

	/// <summary>Brings in what lies in all tills. Above that it has the striped cloth of a stall, on which the sum hangs like a sign.</summary>
	private static Picture Collect(bool isPressed)
	{
		Picture button = Interface.Button(48, 40, "", ButtonKind.Start, isPressed: isPressed);
		int top = isPressed ? 21 : 19;
		for (int x = 0; x < 42; x++)
		{
			var (cloth, hem) = x / 6 % 2 == 0 ? (Red3, Red2) : (Cream, Earth3);
			int length = x % 6 is 0 or 5 ? 12 : 13;
			button.Column(3 + x, top - 16, length, cloth);
			button.Column(3 + x, top - 19 + length, 3, hem);
		}
		button.Paste(Effects.Coin(0), 6, top + 2);
		button.Paste(Icons.Icon("bag"), 24, top);
		button.Paste(new("..x.. ..xx. xxxxx ..xx. ..x..", "x", Wood1), 19, top + 6);
		return button;
	}

	/// <summary>A plate that the game stretches.</summary>
	private static Sprite Sum(Colour face)
	{
		Sprite sum = new(32, 14, (16, 0));
		sum.Rounded(0, 0, 32, 14, 1, Wood2);
		sum.Rect(1, 1, 30, 12, face);
		return sum;
	}

	/// <summary>How much news there is.</summary>
	private static Sprite Count()
	{
		Sprite count = new(13, 13, (6, 6));
		count.Ellipse(6.5, 6.5, 6.5, 6.5, Red1);
		count.Ellipse(6.5, 6.5, 5.5, 5.5, Red2);
		count.Ellipse(6.5, 6, 5, 4.6, Red3);
		return count;
	}
}
