using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Backgrounds and figures of events and reports.</summary>
public static class Event
{
	public const int BG = 0;
	public const int BG01 = 1;
	public const int CHARA0 = 3;
	public const int FUKIDASHI = 4;
	public const int STR_LEVEL_UP01 = 9;
	public const int FIREWORKS = 11;
	public const int NENMATSU = 20;
	public const int KISETSU0 = 40;
	public const int BG02 = 52;
	public const int BG03 = 53;
	public const int BG30 = 60;
	public const int BG31 = 61;
	public const int BG32 = 62;
	public const int BG33 = 63;
	public const int BG34 = 64;
	public const int BG13 = 98;
	public const int BG09 = 99;
	public const int BG10 = 100;
	public const int BG11 = 101;
	public const int BG12 = 102;

	private static readonly Package package_ = new("event", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.@event;
		set => data.Resource.@event = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb Bg => seb[BG];
	public static Seb Bg01 => seb[BG01];
	public static Seb Chara0 => seb[CHARA0];
	public static Seb Fukidashi => seb[FUKIDASHI];
	public static Seb StrLevelUp01 => seb[STR_LEVEL_UP01];
	public static Seb Fireworks => seb[FIREWORKS];
	public static Seb Nenmatsu => seb[NENMATSU];
	public static Seb Kisetsu0 => seb[KISETSU0];
	public static Seb Bg02 => seb[BG02];
	public static Seb Bg03 => seb[BG03];
	public static Seb Bg30 => seb[BG30];
	public static Seb Bg31 => seb[BG31];
	public static Seb Bg32 => seb[BG32];
	public static Seb Bg33 => seb[BG33];
	public static Seb Bg34 => seb[BG34];
	public static Seb Bg13 => seb[BG13];
	public static Seb Bg09 => seb[BG09];
	public static Seb Bg10 => seb[BG10];
	public static Seb Bg11 => seb[BG11];
	public static Seb Bg12 => seb[BG12];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.@event, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.@event);

	public static JarInflater Open() => package_.Open();
}
