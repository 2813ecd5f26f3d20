using zorva.vessa.ui;

namespace zorva.framework.view;

// The pad's buttons, and what all of a kind have in common.
public partial class ZvGamePad
{
	public const int ID_SOFT1 = 100;
	public const int ID_SOFT2 = 101;
	public const int ID_SOFT3 = 102;
	public const int ID_SOFT4 = 103;

	/// <summary>The one key in the middle, where only one of the last two has a word.</summary>
	public const int ID_SOFTM = 104;

	/// <summary>The left soft key where its word is that of the maker's site.</summary>
	public const int ID_WEB = 105;

	// For developers.
	public const int ID_DEBUG = 106;
	public const int ID_SKIP = 107;
	public const int ID_DIALOG = 108;
	public const int ID_HITTEST = 109;
	public const int ID_SLOW = 110;
	public const int ID_OPTION = 111;
	public const int ID_LAYOUT = 112;
	public const int ID_PAUSE = 113;
	public const int ID_CAPTCHA = 114;
	public const int ID_HIDE = 115;
	public const int ID_TEXTRECT = 116;
	public const int ID_TRANSLATE = 117;
	public const int ID_PROFILE = 118;

	public const int ID_UP = 119;
	public const int ID_DOWN = 120;
	public const int ID_LEFT = 121;
	public const int ID_RIGHT = 122;
	public const int ID_SELECT = 123;

	/// <summary>The tab that pulls the full pad up, and lets it down again.</summary>
	public const int ID_PAD = 124;

	/// <summary><see cref="ID_SKIP"/> on the full pad.</summary>
	public const int ID_SKIP2 = 125;

	/// <summary><see cref="ID_PAD"/> among the developer's buttons.</summary>
	public const int ID_PAD_MINI = 126;

	private const int FIRST_ID = ID_SOFT1;

	/// <summary>By their ids from <see cref="FIRST_ID"/> on.</summary>
	private static readonly ButtonKind[] COMPONENTS =
	[
		new(10, -2, 10, 10, Face.SOFT, Canvas.KEY_SOFT1),
		new(-1, 10, 10, 10, Face.SOFT, Canvas.KEY_SOFT2),
		new(10, -2, 10, 10, Face.SOFT, Canvas.KEY_SOFT3),
		new(-1, 10, 10, 10, Face.SOFT, Canvas.KEY_SOFT4),
		new(10, 10, 10, 10, Face.SOFT, Canvas.KEY_SOFT3),
		new(10, -2, 10, 10, Face.SOFT, Canvas.KEY_SOFT1),
		Developer("debug|200,0,0", Canvas.KEY_0),
		Developer("skip||0,255,0,64", Canvas.KEY_4),
		Developer("dialog||0,255,0,64"),
		Developer("hittest"),
		Developer("slow|128,0,128|0,255,0,64"),
		Developer(null),
		Developer("viewport"),
		Developer("pause"),
		Developer("captcha"),
		Developer("hide"),
		Developer("text"),
		Developer("localize"),
		Developer("profiler"),
		new(-5, -5, -5, -5, Face.CROSS_UP, Canvas.KEY_UP),
		new(-5, -5, -5, -5, Face.CROSS_DOWN, Canvas.KEY_DOWN),
		new(-5, -5, -5, -5, Face.CROSS_LEFT, Canvas.KEY_LEFT),
		new(-5, -5, -5, -5, Face.CROSS_RIGHT, Canvas.KEY_RIGHT),
		new(-15, -15, -15, -15, Face.CROSS_SELECT, Canvas.KEY_SELECT),
		new(0, 0, 0, 0, Face.TAB, 0),
		new(5, 5, 5, 5, Face.SKIP, Canvas.KEY_4, "skip"),
		Developer(null),
	];

	/// <summary>
	/// How a button looks. The first ones have three frames each among the buttons, for one that is off, one that isn't touched
	/// and one that is. The last ones are lit parts of the full pad.
	/// </summary>
	private enum Face
	{
		SOFT = 0,
		DEVELOPER = 1,
		SKIP = 2,
		TAB = 3,
		CROSS = 100,
		CROSS_UP = 101,
		CROSS_RIGHT = 102,
		CROSS_DOWN = 103,
		CROSS_LEFT = 104,
		CROSS_SELECT = 105,
	}

	private static ButtonKind Developer(string label, int value = 0) => new(1, 1, 0, 0, Face.DEVELOPER, value, label);

	/// <param name="Left">How far it can be touched beyond its picture, as Right, Top and Bottom.</param>
	/// <param name="Value">The key that it presses; 0 for none.</param>
	/// <param name="Label">What is written on it; null for nothing, or for a word that changes.</param>
	private readonly record struct ButtonKind(int Left, int Right, int Top, int Bottom, Face Face, int Value, string Label = null);
}
