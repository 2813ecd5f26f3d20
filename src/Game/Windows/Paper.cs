using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>The colours of all that windows draw on their paper. That itself, its frame and its boxes are pictures, which have the same.</summary>
internal static class Paper
{
	/// <summary>Cells of tables.</summary>
	public const int PLAIN = unchecked((int)0xFFFFFCEE);

	/// <summary>Every second row of a list.</summary>
	public const int STRIPE = unchecked((int)0xFFFFF2CF);

	/// <summary>A cell that says what stands in the next one.</summary>
	public const int LABEL = unchecked((int)0xFFEED6A2);

	/// <summary>A thin line between two things.</summary>
	public const int RULE = unchecked((int)0xFFDAB680);

	/// <summary>The rim of a cell.</summary>
	public const int EDGE = unchecked((int)0xFFB0845A);

	/// <summary>The rim of a picture.</summary>
	public const int FRAME = unchecked((int)0xFF8A4B3C);

	/// <summary>Below a head in white letters.</summary>
	public const int CLOTH = unchecked((int)0xFF2C8A8A);

	/// <summary>Below what the cursor is on, or what was chosen.</summary>
	public const int CHOSEN = unchecked((int)0xFFFFD25A);

	public const int SKY = unchecked((int)0xFF62B9D7);
	public const int SKY_LIGHT = unchecked((int)0xFFA8E5E6);
	public const int MEADOW = unchecked((int)0xFFD8EE95);

	/// <summary>Words that stand out: what a number is about, and names in a text.</summary>
	public const int WORD = unchecked((int)0xFF2C4F88);

	/// <summary>What is lacking or can't be done.</summary>
	public const int WARNING = unchecked((int)0xFFC8424B);

	/// <summary>How happy somebody is.</summary>
	public const int JOY = unchecked((int)0xFFF29CAE);

	/// <summary>The blues that texts name.</summary>
	private static readonly int[] BLUES = [GUtil.COLOR_BLUE, Graphics.BLUE, unchecked((int)0xFF003CFF), unchecked((int)0xFF0070FF)];

	/// <summary>Texts name bright colours. From here on they are drawn in those of the paper.</summary>
	public static void ColourTexts()
	{
		foreach (int blue in BLUES)
			TextLayout.SetReplaceColor(blue, WORD);
		TextLayout.SetReplaceColor(Graphics.RED, WARNING);
	}

	/// <summary>Draws a cell of a table.</summary>
	public static Rect DrawCell(Graphics g, Rect cell, int fill = PLAIN) => GUtil.FillRect2(g, cell, EDGE, fill);

	/// <summary>Draws what the number beside it is about. Long words get smaller letters.</summary>
	public static void DrawLabel(Graphics g, string text, int x, int y, int width = 58) =>
		TextLayout.Draw(g, text, x, y, width, 12, Paper.WORD, 0, GameWindow.LEFT_MIDDLE);

	/// <summary>Draws the place of a row: each second one has another tone, and that with the cursor stands out.</summary>
	public static void DrawRow(Graphics g, Rect row, int index, bool isChosen)
	{
		if (isChosen)
			GUtil.FillRect2(g, row, FRAME, CHOSEN);
		else if (index % 2 == 0)
			GUtil.FillRect(g, row, STRIPE);
	}
}
