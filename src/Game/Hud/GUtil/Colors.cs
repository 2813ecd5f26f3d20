using zorva.framework.util;
using zorva.vessa.ui;

namespace ui;

/// <summary>Draws what the screens and windows of the game are made of. Each call leaves the colour that it used last.</summary>
public partial class GUtil : GraphicsUtil
{
	// The colours of texts and signs. The paper has its own, such as Paper.CHOSEN for what is selected.
	public const int COLOR_SELECT = unchecked((int)0xFF43DEFF);
	public const int COLOR_BLACK = unchecked((int)0xFF1E1E1E);
	public const int COLOR_DARK_GRAY = unchecked((int)0xFF4F4F4F);
	public const int COLOR_GRAY = unchecked((int)0xFF8F8F8F);
	public const int COLOR_BLUE = unchecked((int)0xFF1955FF);
	public const int COLOR_GREEN = unchecked((int)0xFF00FF00);
	public const int COLOR_DARK_BLUE = unchecked((int)0xFF0A3792);
	public const int COLOR_AQUA = unchecked((int)0xFF0080FF);
	public const int COLOR_DARK_GREEN = unchecked((int)0xFF04482B);
	public const int COLOR_RED = unchecked((int)0xFFEA3434);
	public const int COLOR_WHITE = Graphics.WHITE;
	public const int COLOR_LIGHT_YELLOW = unchecked((int)0xFFFFFF54);
	public const int COLOR_BROWN = unchecked((int)0xFFAB896E);
	public const int COLOR_BTM_WHITE = unchecked((int)0xFFDCEFF5);
	public const int COLOR_EVENT_RECT = unchecked((int)0xFF5454FF);
}
