using zorva.vessa.ui;

namespace zorva.framework.view;

// What can be touched on the view, what touching it means, and the keys that it stands for.
public partial class ZvGameView
{
	/// <summary>Turns the pages of a dialog. It is drawn as an arrow, like all whose names say so.</summary>
	public const int ID_DLGPAGE = 100;

	/// <summary>Something to do, at the foot of a dialog.</summary>
	public const int ID_DLGCMD = 101;

	/// <summary>Something to choose.</summary>
	public const int ID_DLGSEL = 102;

	// Each presses a key: with a tap, as long as it is held, when it is touched, and when it is let go.
	public const int ID_KEYCLICK = 103;
	public const int ID_KEYPRESS = 104;
	public const int ID_KEYDOWN = 105;
	public const int ID_KEYUP = 106;

	/// <summary>A row of a list, which takes touches from far beside it.</summary>
	public const int ID_LIST = 107;

	/// <summary>A row of a list that scrolls.</summary>
	public const int ID_SLIST = 108;
	public const int ID_VSCROLLBAR = 109;

	/// <summary>What lies above and below a list that scrolls. Whoever drags a row there scrolls on.</summary>
	public const int ID_VSCROLLBTN = 110;
	public const int ID_VSCROLLBAR2 = 111;

	/// <summary>A scroll bar that isn't drawn.</summary>
	public const int ID_VSCROLLBAR3 = 112;

	/// <summary>All that isn't marked. It lies below everything.</summary>
	public const int ID_UNMARKER = 113;
	public const int ID_CAMERA = 114;
	public const int ID_ARROW = 115;
	public const int ID_TRACKBAR = 116;
	public const int ID_PLUS = 117;
	public const int ID_MINUS = 118;

	/// <summary>Sets its value again and again while the touch is on it.</summary>
	public const int ID_OVER = 119;
	public const int ID_ARROWPRESS = 120;
	public const int ID_ARROWPRESS_L = 121;
	public const int ID_ARROWPRESS_R = 122;
	public const int ID_PAGE_L = 123;
	public const int ID_PAGE_R = 124;
	public const int ID_NOTES = 125;
	public const int ID_BUTTON = 126;

	/// <summary>Opens the players' meeting place in the browser.</summary>
	public const int ID_CHAT = 127;
	public const int ID_SHARE_BUTTON = 128;
	public const int ID_APPLINK = 129;
	public const int ID_TAB = 130;
	public const int ID_BACK = 131;

	// Kinds of touch values. The lower half of a value is its index.

	/// <summary>The index is that of a key: nothing is set.</summary>
	public const int VALUE_KEY = 0;
	public const int VALUE_SELECT = 1 << 16;
	public const int VALUE_SELECT2 = 2 << 16;
	public const int VALUE_SELECT3 = 3 << 16;
	public const int VALUE_SCROLL = 4 << 16;
	public const int VALUE_CATEGORY = 5 << 16;
	public const int VALUE_QUALITY = 6 << 16;
	public const int VALUE_GAMESPEED = 7 << 16;
	public const int VALUE_BGM_VOLUME = 8 << 16;
	public const int VALUE_SE_VOLUME = 9 << 16;
	public const int VALUE_CURRENCY = 10 << 16;
	public const int VALUE_ORIENTATION = 11 << 16;
	public const int VALUE_PAGE = 12 << 16;
	public const int VALUE_TAB = 13 << 16;

	/// <summary>Nobody has it.</summary>
	public const int VALUE_DUMMY = 14 << 16;

	public const int KEYID_0 = Canvas.KEYID_0;
	public const int KEYID_1 = Canvas.KEYID_1;
	public const int KEYID_2 = Canvas.KEYID_2;
	public const int KEYID_3 = Canvas.KEYID_3;
	public const int KEYID_4 = Canvas.KEYID_4;
	public const int KEYID_5 = Canvas.KEYID_5;
	public const int KEYID_6 = Canvas.KEYID_6;
	public const int KEYID_7 = Canvas.KEYID_7;
	public const int KEYID_8 = Canvas.KEYID_8;
	public const int KEYID_9 = Canvas.KEYID_9;
	public const int KEYID_ASTERISK = Canvas.KEYID_ASTERISK;
	public const int KEYID_POUND = Canvas.KEYID_POUND;
	public const int KEYID_LEFT = Canvas.KEYID_LEFT;
	public const int KEYID_UP = Canvas.KEYID_UP;
	public const int KEYID_RIGHT = Canvas.KEYID_RIGHT;
	public const int KEYID_DOWN = Canvas.KEYID_DOWN;
	public const int KEYID_SELECT = Canvas.KEYID_SELECT;
	public const int KEYID_SOFT1 = Canvas.KEYID_SOFT1;
	public const int KEYID_SOFT2 = Canvas.KEYID_SOFT2;
	public const int KEYID_SOFT3 = Canvas.KEYID_SOFT3;
	public const int KEYID_SOFT4 = Canvas.KEYID_SOFT4;
	public const int KEYID_USER1 = Canvas.KEYID_USER1;
	public const int KEYID_USER2 = Canvas.KEYID_USER2;
	public const int KEYID_USER3 = Canvas.KEYID_USER3;
	public const int KEYID_USER4 = Canvas.KEYID_USER4;
	public const int KEYID_USER5 = Canvas.KEYID_USER5;
	public const int KEYID_USER6 = Canvas.KEYID_USER6;

	static ZvGameView()
	{
		Regist(ID_DLGPAGE, 80, 80, 120, 20);
		Regist(ID_DLGCMD, 31, 31, 18, 18);
		Regist(ID_DLGSEL, 16, 16, 8, 8);
		Regist(ID_KEYCLICK, collision: false);
		Regist(ID_KEYPRESS);
		Regist(ID_KEYDOWN);
		Regist(ID_KEYUP);
		Regist(ID_LIST, 240, 240, 10, 10);
		Regist(ID_SLIST, 80, -10, 3, 3);
		Regist(ID_VSCROLLBAR, 20, 40, collision: false);
		Regist(ID_VSCROLLBTN, collision: false, limited: false);
		Regist(ID_VSCROLLBAR2, 20, 40, collision: false);
		Regist(ID_VSCROLLBAR3, 20, 40, collision: false);
		Regist(ID_UNMARKER, collision: false);
		Regist(ID_CAMERA, collision: false);
		Regist(ID_ARROW);
		Regist(ID_TRACKBAR, collision: false, limited: false);
		Regist(ID_PLUS);
		Regist(ID_MINUS);
		Regist(ID_OVER);
		Regist(ID_ARROWPRESS);
		Regist(ID_ARROWPRESS_L);
		Regist(ID_ARROWPRESS_R);
		Regist(ID_PAGE_L);
		Regist(ID_PAGE_R);
		Regist(ID_NOTES);
		Regist(ID_BUTTON);
		Regist(ID_CHAT);
		Regist(ID_SHARE_BUTTON, 5, 5, 5, 5, collision: false, limited: false);
		Regist(ID_APPLINK, collision: false, limited: false);
		Regist(ID_TAB);
		Regist(ID_BACK, collision: false, limited: false);

		// In the order of their numbers.
		string[] kinds =
		[
			nameof(VALUE_KEY), nameof(VALUE_SELECT), nameof(VALUE_SELECT2), nameof(VALUE_SELECT3), nameof(VALUE_SCROLL),
			nameof(VALUE_CATEGORY), nameof(VALUE_QUALITY), nameof(VALUE_GAMESPEED), nameof(VALUE_BGM_VOLUME), nameof(VALUE_SE_VOLUME),
			nameof(VALUE_CURRENCY), nameof(VALUE_ORIENTATION), nameof(VALUE_PAGE), nameof(VALUE_TAB), nameof(VALUE_DUMMY),
		];
		foreach (string kind in kinds)
			CreateTouchValue(kind);
	}

	private static void Regist(
		int id, int left = 0, int right = 0, int top = 0, int bottom = 0, bool collision = true, bool limited = true) =>
		RegistTouchComponent(id, left, right, top, bottom, collision, limited, null);
}
