/*
 * Names entries of the uif package by number, for code that draws the frames and controls of the
 * screens. Gaps are entries without a name here.
 */
namespace R;

/// <summary>Bars, buttons and frames of the screens.</summary>
[Package("uif")]
public static partial class Uif
{
	public const int BOX = 0;
	public const int TAB = 3;
	public const int WNDCORNER = 5;
	public const int ICON_SHOP = 6;
	public const int ICON_TROPHY = 7;
	public const int MENU = 8;
	public const int ICON_MENU = 9;
	public const int BUILD_UI = 10;
	public const int COLOR = 11;
	public const int BUILD_BASE = 14;
	public const int FUKI_BTMBAR = 20;
	public const int TITLE_BAR01 = 22;
	public const int TITLE_BAR02 = 23;
	public const int MENU_INFO = 29;
	public const int BUTTON0 = 33;
	public const int BAR01 = 34;
	/// <summary>
	/// Not BUTTON0 plus 1: BAR01 lies between the two, so a button can't be chosen by adding to the
	/// first.
	/// </summary>
	public const int BUTTON1 = 35;
	public const int KAZARI0 = 39;
	public const int TOPBAR = 41;
	public const int WAKU_NUM = 42;
	public const int SCROLL_ARROW4 = 43;
	public const int BTMBAR = 75;
}
