/*
 * Builds bars, buttons, windows, gauges and balloons from nested shapes, where a later shape
 * covers part of an earlier one, so the order of the drawing calls decides what is seen. Fill puts
 * small blank pieces into a sheet, while PaintBars lays finished bars with text and icons over a
 * screen. Both rest on the same methods: TopBar and BottomBar are put together from Plank, Field
 * and the buttons, and ListRow and Balloon write on what BlankRow and BlankBalloon return. Nothing
 * is remembered between calls; a method that returns a picture makes a new one.
 */
using System;
using static Paint.Colour;

namespace Paint;

/// <summary>The wooden interface: bars, windows and what they hold.</summary>
internal static class Interface
{
	/// <summary>
	/// TopBar and BottomBar place their entries at fixed x positions that suit this width: in both,
	/// the last button ends at x 422, which leaves 3 pixels to the edge. Another width would
	/// stretch the planks but not move the entries.
	/// </summary>
	public const int SCREEN_WIDTH = 426;
	public const int SCREEN_HEIGHT = 240;

	/// <summary>
	/// The word is 43 pixels wide and 13 high, and a # is a painted pixel. StartButton centres it
	/// by its width: (96 - 43) / 2 puts it at x 26.
	/// </summary>
	private const string START =
		"""
		..#####....................................
		.#######.....##........................##..
		###...###....##........................##..
		##...........##........................##..
		###........######...######...##.###..######
		.######....######...#######..######..######
		..######.....##..........##..###.......##..
		......###....##.....#######..##........##..
		.......##....##....########..##........##..
		##.....##....##....##....##..##........##..
		###...###....##....##...###..##........##..
		.#######.....####..########..##........####
		..#####.......###...####.##..##.........###
		""";

	private static readonly Tones TEAL_GAUGE = new(Teal1, Teal2, White);
	private static readonly Tones RED_GAUGE = Ramp.Red.Lit;

	public static void Fill(Sheet sheet)
	{
		sheet.Add("logo", Logo.Paint());
		sheet.Add("start-button", StartButton());
		sheet.Add("window", WindowFrame(48, 48));
		sheet.Add("title-plate", TitlePlate(40, ""));
		sheet.Add("field", Field(24, 14));
		sheet.Add("row-odd", BlankRow(24, 1)); // even ones are bare paper
		sheet.Add("row-selected", BlankRow(24, 0, isSelected: true));
		// Runs over the enum itself, so a new kind gets its two sprites, named like button-do and
		// button-do-pressed, without a change here. Until Button has a case for it, it comes out
		// grey.
		foreach (ButtonKind kind in Enum.GetValues<ButtonKind>())
		{
			sheet.Add($"button-{kind}".ToLowerInvariant(), Button(24, 19, "", kind));
			sheet.Add($"button-{kind}-pressed".ToLowerInvariant(), Button(24, 19, "", kind, isPressed: true));
		}
		sheet.Add("menu-button", MenuButton());
		sheet.Add("page-arrow", PageArrow());
		sheet.Add("page-arrow-off", PageArrow(isEnabled: false));
		sheet.Add("gauge-empty", Gauge(24, 9, 0));
		sheet.Add("gauge-teal", Gauge(24, 9, 1));
		sheet.Add("gauge-red", Gauge(24, 9, 1, isRed: true));
		sheet.Add("tag", Tag(""));
		sheet.Add("balloon", BlankBalloon(24));
		sheet.Add("plank", Plank(SCREEN_WIDTH, 19));
	}

	public static Picture Plank(int width, int height)
	{
		Picture plank = new(width, height, Wood4);
		for (int x = 0; x < width; x++)
		{
			// The grain is made of dashes 9 pixels long, one in every 36, and each part of 31
			// pixels shifts them and moves them to another of three rows. At height 19, x 0 to 8
			// is dark in row 7, but the next dash is cut to x 31 to 35 in row 9, because part 1
			// only begins at 31.
			int part = x / 31;
			if ((x / 9 + part) % 4 == 0)
				plank[x, height / 2 - 2 + 2 * (part % 3)] = Wood3;
		}
		plank.Row(0, 0, width, Wood5);
		plank.Row(0, height - 2, width, Wood3);
		plank.Row(0, height - 1, width, Wood1);
		return plank;
	}

	/// <summary>Paper that is let into the wood, for text.</summary>
	public static Picture Field(int width, int height)
	{
		Picture field = new(width, height);
		field.Rounded(0, 0, width, height, 2, Wood2);
		field.Rounded(1, 1, width - 2, height - 2, 1, Cream);
		// A darker row under the upper rim, as if the wood cast a shadow on the paper.
		field.Row(2, 1, width - 4, Earth3);
		return field;
	}

	/// <summary>Pressed, the face sinks by 2 pixels and the lip is gone.</summary>
	/// <param name="width">In pixels.</param>
	/// <param name="height">In pixels.</param>
	/// <param name="label">May be empty.</param>
	/// <param name="kind">What it does.</param>
	/// <param name="symbol">The name of an icon.</param>
	/// <param name="isPressed">Held down.</param>
	public static Picture Button(
		int width, int height, string label, ButtonKind kind = ButtonKind.Do, string? symbol = null, bool isPressed = false)
	{
		// Any kind without a case of its own falls to the grey of the last line.
		var (dark, face, light, text) = kind switch
		{
			ButtonKind.Do => (Leaf2, Teal1, Teal2, White),
			ButtonKind.Back => (Wood1, Wood3, Wood4, White),
			ButtonKind.Start => (Wood2, Yellow, Straw, Wood1),
			ButtonKind.Warn => (Red1, Red2, Red3, White),
			_ => (Stone1, Stone2, Stone3, Stone4),
		};
		// The size of the picture and of the face stay the same, so the two states can be swapped
		// in place. At height 19 the face covers rows 1 to 15 with three dark rows below it;
		// pressed, it covers rows 3 to 17 with one dark row below, and rows 0 and 1 stay empty.
		var (lip, top) = isPressed ? (0, 2) : (2, 0);
		Picture button = new(width, height);
		button.Rounded(0, top, width, height - top, 3, dark);
		button.Rounded(1, top + 1, width - 2, height - top - 2 - lip, 2, face);
		// A sunken face catches no light, so its upper edge turns dark.
		Colour edge = isPressed ? dark : light;
		button.Row(3, top + 1, width - 6, edge);
		button[2, top + 2] = edge;
		button[width - 3, top + 2] = edge;
		int symbolWidth = symbol is null ? 0 : 18;
		// Symbol and label are centred as one block, with 18 pixels kept for the symbol. Nothing
		// shortens the label, so both have to fit into the width.
		int x = (width - Letters.Width(label) - symbolWidth) / 2;
		if (symbol is not null)
			button.Paste(Icons.Icon(symbol), x - 1, top + (height - 17) / 2);
		// Only white text gets a shadow; the dark text of Start and the pale text on grey go
		// without.
		button.Write(x + symbolWidth, top + (height - 3) / 2 - 4, label, text, shadow: text == White ? dark : null);
		return button;
	}

	/// <summary>With a word of its own.</summary>
	public static Picture StartButton()
	{
		Picture button = BlankStartButton(96, 25);
		Picture word = new(START, "#", Wood1);
		button.Paste(word, (button.Width - word.Width) / 2, 5);
		return button;
	}

	/// <summary>Thicker than the others, with a white rim.</summary>
	public static Picture BlankStartButton(int width, int height)
	{
		Picture button = new(width, height);
		button.Rounded(0, 0, width, height, 4, White);
		button.Rounded(1, 1, width - 2, height - 2, 4, Wood1);
		// Ends 5 rows above the bottom, which leaves a thick dark lip: at height 25 the face is
		// rows 2 to 19, and its last five, from 15, are then painted orange.
		button.Rounded(2, 2, width - 4, height - 7, 3, Yellow);
		button.Rect(3, height - 10, width - 6, 5, Orange);
		button.Row(5, 2, width - 10, White);
		button.Row(4, 3, width - 8, Straw);
		return button;
	}

	/// <summary>To the page before; the one to the next page is mirrored.</summary>
	public static Picture PageArrow(bool isEnabled = true)
	{
		var (dark, shade, face) = isEnabled ? (Wood1, Orange, Yellow) : (Stone2, Stone3, Stone4);
		Picture arrow = new(14, 14);
		arrow.Rounded(0, 0, 14, 14, 3, dark);
		arrow.Rounded(1, 1, 12, 11, 2, shade);
		arrow.Rounded(1, 1, 12, 9, 2, face);
		// Columns of 1, 3, 5, 7 and 9 pixels, centred on row 6, make a triangle whose tip points
		// left at x 4.
		for (int i = 0; i < 5; i++)
			arrow.Column(4 + i, 6 - i, 1 + 2 * i, dark);
		return arrow;
	}

	/// <param name="width">In pixels.</param>
	/// <param name="height">In pixels.</param>
	/// <param name="share">0 to 1.</param>
	/// <param name="isRed">For hearts; others are teal.</param>
	public static Picture Gauge(int width, int height, double share, bool isRed = false)
	{
		Tones tones = isRed ? RED_GAUGE : TEAL_GAUGE;
		Picture gauge = new(width, height);
		gauge.Rounded(0, 0, width, height, 1, Wood1);
		gauge.Rect(1, 1, width - 2, height - 2, Wood2);
		// Rounds down, so the last column fills only at a full share: 0.68 in a gauge 70 wide
		// gives 46 of 68 columns. Nothing limits the share here, and one above 1 would paint over
		// the right rim.
		int filled = (int)(share * (width - 2));
		gauge.Rect(1, 1, filled, height - 2, tones.Dark);
		gauge.Rect(1, 1, filled, height - 4, tones.Base);
		gauge.Row(1, 1, filled, tones.Light);
		return gauge;
	}

	/// <summary>Paints the bars above and below the map.</summary>
	public static void PaintBars(Picture screen, string symbol, string message)
	{
		screen.Paste(TopBar("$12,480", "Apr 12 Sat", "10:45", 68), 0, 0);
		Picture bottom = BottomBar(symbol, message);
		// Placed by its own height, so that it ends at the lower edge: 240 - 22 is row 218.
		screen.Paste(bottom, 0, SCREEN_HEIGHT - bottom.Height);
	}

	/// <param name="money">The player's.</param>
	/// <param name="date">Today.</param>
	/// <param name="clock">The hour.</param>
	/// <param name="popularity">0 to 100.</param>
	public static Picture TopBar(string money, string date, string clock, int popularity)
	{
		Picture bar = Plank(SCREEN_WIDTH, 19);
		PaintEntry(3, 70, "coin", money);
		PaintEntry(92, 90, "calendar", date);
		PaintEntry(201, 54, "sun", clock);
		bar.Paste(Field(118, 14), 280, 2);
		bar.Paste(Icons.Icon("heart"), 273, 1);
		// Divided by 100.0 because whole numbers would give 0 for everything below 100.
		bar.Paste(Gauge(70, 8, popularity / 100.0, isRed: true), 292, 5);
		bar.Write(368, 4, $"{popularity}", Ink);
		bar.Paste(MenuButton(), 404, 1);
		return bar;

		// The field begins 6 pixels right of the icon's place and is pasted first, so the icon
		// overlaps its left end. Text starts at x + 19, clear of the icon.
		void PaintEntry(int x, int width, string symbol, string text)
		{
			bar.Paste(Field(width, 14), x + 6, 2);
			bar.Paste(Icons.Icon(symbol), x, 1);
			bar.Write(x + 19, 4, text, Ink);
		}
	}

	public static Picture MenuButton()
	{
		Picture button = new(19, 16);
		button.Rounded(0, 0, 19, 16, 2, Leaf2);
		button.Rounded(1, 1, 17, 13, 2, Teal1);
		button.Row(3, 1, 13, Teal2);
		for (int y = 4; y <= 10; y += 3)
			button.Rect(5, y, 9, 2, White);
		return button;
	}

	public static Picture BottomBar(string symbol, string message)
	{
		Picture bar = new(SCREEN_WIDTH, 22, Wood1);
		// One row lower than the bar's top, so a dark line remains between the map and the wood.
		bar.Paste(Plank(SCREEN_WIDTH, 21), 0, 1);
		bar.Paste(Field(307, 15), 3, 4);
		bar.Paste(Icons.Icon(symbol), 5, 3);
		bar.Write(25, 7, message, Ink);
		bar.Paste(Button(52, 18, "Build", ButtonKind.Do, "hammer"), 317, 3);
		bar.Paste(Button(52, 18, "Info", ButtonKind.Back, "map"), 371, 3);
		return bar;
	}

	public static Sprite Balloon(string text)
	{
		// Leaves 5 pixels on either side of the text.
		Sprite balloon = BlankBalloon(Letters.Width(text) + 10);
		balloon.Write(5, 4, text, Ink);
		return balloon;
	}

	/// <summary>Its anchor is the tip of the tail.</summary>
	public static Sprite BlankBalloon(int width)
	{
		int tip = width / 2;
		Sprite balloon = new(width, 23, (tip, 22));
		balloon.Rounded(0, 0, width, 17, 3, Plum);
		balloon.Rounded(1, 1, width - 2, 15, 2, White);
		balloon.Row(3, 15, width - 6, Stone4);
		// The tail narrows over rows 16 to 20 with widths 7, 6, 4, 3 and 1. The white loop after
		// it starts one row higher and must come second: it breaks through the body's lower rim,
		// so that body and tail become one shape.
		for (int i = 0; i < 5; i++)
			balloon.Row(tip - 3 + i / 2, 16 + i, 7 - i - i / 2, Plum);
		for (int i = 0; i < 4; i++)
			balloon.Row(tip - 2 + i / 2, 15 + i, 5 - i - i / 2, White);
		return balloon;
	}

	/// <summary>A coin and a sum that rise from where the money was spent.</summary>
	public static Sprite Earnings(string text)
	{
		const int TEXT_X = 18;
		int width = TEXT_X + Letters.Width(text, bold: true);
		// The extra column has room for the rim round the last letter.
		Sprite earnings = new(width + 1, 17, (width / 2, 3));
		earnings.Paste(Icons.Icon("coin"), 0, 0);
		earnings.Write(TEXT_X, 3, text, Yellow, rim: Wood1, bold: true);
		return earnings;
	}

	/// <summary>Paper in a wooden frame, with a nail in each corner.</summary>
	public static Picture WindowFrame(int width, int height)
	{
		Picture frame = new(width, height);
		frame.Rounded(0, 0, width, height, 3, Wood1);
		frame.Rounded(1, 1, width - 2, height - 2, 2, Wood4);
		frame.Row(3, 1, width - 6, Wood5);
		frame.Row(2, height - 3, width - 4, Wood3);
		frame.Row(3, height - 2, width - 6, Wood3);
		frame.Rounded(4, 4, width - 8, height - 9, 2, Wood2);
		frame.Rounded(5, 5, width - 10, height - 11, 1, Cream);
		frame.Row(6, 5, width - 12, Earth3);
		// The nails come last because they overlap the corners of the paper's edge. The lower ones
		// sit one pixel further from the border, as the frame is one row thicker at the bottom.
		foreach (int x in (int[])[3, width - 5])
			foreach (int y in (int[])[3, height - 6])
			{
				frame.Rect(x, y, 2, 2, Stone3);
				frame[x, y] = White;
				frame[x + 1, y + 1] = Stone1;
			}
		return frame;
	}

	/// <summary>A strip of tent cloth with a stitched seam; its ends hang behind it like a ribbon's.</summary>
	/// <param name="width">Of the cloth alone.</param>
	/// <param name="text">May be empty.</param>
	/// <param name="end">How far each end of the ribbon shows.</param>
	public static Picture TitlePlate(int width, string text, int end = 10)
	{
		Picture ribbon = new(end + 2, 13, Leaf2);
		ribbon.Row(0, 0, end + 2, Leaf1);
		ribbon.Row(0, 12, end + 2, Leaf1);
		for (int y = 1; y < 12; y++)
		{
			// Cuts a swallowtail: the notch is 4 deep in rows 5 to 7 and shrinks to 1 in rows 1
			// and 11. The division is of whole numbers, so row 4 gives 4 - 4 / 3 = 3.
			int notch = 4 - 2 * Math.Abs(y - 6) / 3;
			ribbon.Row(0, y, notch, None);
			ribbon[notch, y] = Leaf1;
		}

		Picture cloth = new(width, 19);
		cloth.Rounded(0, 0, width, 19, 2, Leaf1);
		cloth.Rounded(1, 1, width - 2, 16, 1, Teal1);
		cloth.Row(2, 1, width - 4, Teal2);
		cloth.Row(1, 17, width - 2, Leaf2);
		// Stitches of 3 pixels with gaps of 2. At width 40 the last one covers x 31 to 33, which
		// leaves 6 pixels free at both ends.
		for (int x = 6; x < width - 7; x += 5)
		{
			cloth.Row(x, 3, 3, Teal2);
			cloth.Row(x, 15, 3, Teal2);
		}
		cloth.Write((width - Letters.Width(text, bold: true)) / 2, 5, text, White, shadow: Leaf2, bold: true);

		Picture plate = new(width + 2 * end, 19);
		// Both ribbons reach 2 pixels under the cloth, which is pasted last and hides the joint.
		// With width 40 and end 10 they cover x 0 to 11 and 48 to 59, the cloth 10 to 49.
		plate.Paste(ribbon, 0, 5);
		plate.Paste(ribbon.Mirrored(), width + end - 2, 5);
		plate.Paste(cloth, end, 0);
		return plate;
	}

	/// <param name="width">In pixels.</param>
	/// <param name="symbol">The name of an icon.</param>
	/// <param name="name">Of the thing.</param>
	/// <param name="price">At the right end.</param>
	/// <param name="number">Rows differ in turn.</param>
	/// <param name="isSelected">Chosen.</param>
	public static Picture ListRow(int width, string symbol, string name, string price, int number, bool isSelected = false)
	{
		Picture row = BlankRow(width, number, isSelected);
		row.Paste(Icons.Icon(symbol), 3, 1);
		row.Write(23, 4, name, Ink);
		// Measured from the right, so prices of any length end at the same place.
		row.Write(width - Letters.Width(price) - 6, 4, price, Ink);
		return row;
	}

	public static Picture BlankRow(int width, int number, bool isSelected = false)
	{
		// Selection goes before the turn of the rows. An even row that is not selected stays
		// empty, so what lies behind it shows.
		Picture row = new(width, 18);
		if (isSelected)
		{
			row.Rounded(0, 0, width, 18, 2, Wood2);
			row.Rounded(1, 1, width - 2, 16, 1, Yellow);
			row.Row(2, 1, width - 4, Straw);
			row.Row(2, 16, width - 4, Orange);
		}
		else if (number % 2 == 1)
			row.Rect(1, 0, width - 2, 18, Earth3);
		return row;
	}

	public static Picture Tag(string text)
	{
		int width = Letters.Width(text) + 9;
		Picture tag = new(width, 13);
		tag.Rounded(0, 0, width, 13, 2, Red1);
		// One row shorter than the dark shape under it, which is left as a lower edge.
		tag.Rounded(0, 0, width, 12, 2, Red2);
		tag.Write(4, 1, text, White);
		return tag;
	}
}
