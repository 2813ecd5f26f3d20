using R.Framework;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

// The colours of windows are pixels of their pictures, so whoever paints those decides over both.
public static partial class Window
{
	/// <summary>Behind a row of a list that is chosen.</summary>
	public static int SelectBackColor => GetColor(Component.Box, 1, 0);

	/// <summary>A row of a list that is chosen.</summary>
	public static int SelectTextColor => GetColor(Component.Box, 3, 1);
	public static int TextColor => GetColor(Component.Box, 3, 0);

	/// <summary>Behind a command that is chosen.</summary>
	public static int CommandBackColor => GetColor(Component.Window, 1, 0);

	/// <summary>A command that is chosen.</summary>
	public static int CommandTextColor => GetColor(Component.Window, 3, 2);

	/// <summary>The border of a content's box.</summary>
	public static int BorderColor => Component.Box.GetPixel(0, 3, 0, Component.Box.GetBRect(0, 3).Height / 2);

	/// <summary>The pixel in the middle of what a layer shows in a frame.</summary>
	private static int GetColor(Seb art, int frame, int line)
	{
		Rect swatch = art.GetBRect(frame, line);
		return art.GetPixel(frame, line, swatch.Width / 2, swatch.Height / 2);
	}
}
