using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Bars, buttons and frames of the screens.</summary>
public static class Uif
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
	public const int BUTTON1 = 35;
	public const int KAZARI0 = 39;
	public const int TOPBAR = 41;
	public const int WAKU_NUM = 42;
	public const int SCROLL_ARROW4 = 43;
	public const int BTMBAR = 75;

	private static readonly Package package_ = new("uif", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.uif;
		set => data.Resource.uif = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb Box => seb[BOX];
	public static Seb Tab => seb[TAB];
	public static Seb Wndcorner => seb[WNDCORNER];
	public static Seb IconShop => seb[ICON_SHOP];
	public static Seb IconTrophy => seb[ICON_TROPHY];
	public static Seb Menu => seb[MENU];
	public static Seb IconMenu => seb[ICON_MENU];
	public static Seb BuildUi => seb[BUILD_UI];
	public static Seb Color => seb[COLOR];
	public static Seb BuildBase => seb[BUILD_BASE];
	public static Seb FukiBtmbar => seb[FUKI_BTMBAR];
	public static Seb TitleBar01 => seb[TITLE_BAR01];
	public static Seb TitleBar02 => seb[TITLE_BAR02];
	public static Seb MenuInfo => seb[MENU_INFO];
	public static Seb Button0 => seb[BUTTON0];
	public static Seb Bar01 => seb[BAR01];
	public static Seb Button1 => seb[BUTTON1];
	public static Seb Kazari0 => seb[KAZARI0];
	public static Seb Topbar => seb[TOPBAR];
	public static Seb WakuNum => seb[WAKU_NUM];
	public static Seb ScrollArrow4 => seb[SCROLL_ARROW4];
	public static Seb Btmbar => seb[BTMBAR];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.uif, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.uif);

	public static JarInflater Open() => package_.Open();
}
