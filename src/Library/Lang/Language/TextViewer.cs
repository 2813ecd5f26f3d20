using zorva.vessa.util;

namespace zorva.vessa.ui;

// Shows developers what the library says.
public static partial class Language
{
	/// <summary>Draws the built-in texts in two columns that scroll with the frame. Only in Japanese, as they stand in the table.</summary>
	public static void DrawDisplay_BUILTIN_TRANSLATE_TABLE(Graphics g, int viewW, int viewH, int frame)
	{
		const int LINE = 12;
		if (!Japanese())
		{
			Log.Info("DrawDisplay_BUILTIN_TRANSLATE_TABLE    [not japanese]");
			return;
		}
		int lines = viewH / LINE;
		g.SetColor(255, 255, 255);
		for (int i = 0; i < lines * 2; i++)
		{
			string[] row = BUILTIN_TRANSLATE_TABLE[(int)(((long)frame * lines * 2 + i) % BUILTIN_TRANSLATE_TABLE.Length)];
			g.DrawString(row[JAPANESE], i % 2 * (viewW / 2), i / 2 * LINE);
		}
	}
}
