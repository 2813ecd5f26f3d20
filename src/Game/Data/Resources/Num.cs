using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Digits and signs in many sizes and colours.</summary>
public static class Num
{
	public const int NUM00 = 0;
	public const int NUM01 = 1;
	public const int NUM99 = 2;
	public const int NUM09 = 5;
	public const int NUM06A = 6;
	public const int NUM06B = 7;
	public const int NUM07A = 8;
	public const int NUM07B = 9;
	public const int NUM11 = 10;
	public const int NUM12 = 11;
	public const int NUM_MINI_TIME = 12;
	public const int NUM13 = 13;
	public const int NUM_SEARCH = 14;
	public const int GAUGE_PLUS = 15;
	public const int NUM_RYOURI = 16;
	public const int NUM17 = 17;
	public const int NUM14_SMALL_YELLOW = 18;
	public const int NUM14_SMALL_BLUE = 19;
	public const int NUM_BLUE = 20;
	public const int NUM_YELLOW = 21;
	public const int NUM_RED = 22;
	public const int NUM_BLUE2 = 23;
	public const int NUM_DOWN = 25;
	public const int NUM_UP = 26;
	public const int NUM_UP_BLUE = 27;
	public const int NUM_UP_BLUE2 = 28;
	public const int NUM16 = 35;
	public const int TEXT_SET = 40;
	public const int WATCH_NUM = 93;

	private static readonly Package package_ = new("num", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.num;
		set => data.Resource.num = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb Num00 => seb[NUM00];
	public static Seb Num01 => seb[NUM01];
	public static Seb Num99 => seb[NUM99];
	public static Seb Num09 => seb[NUM09];
	public static Seb Num06A => seb[NUM06A];
	public static Seb Num06B => seb[NUM06B];
	public static Seb Num07A => seb[NUM07A];
	public static Seb Num07B => seb[NUM07B];
	public static Seb Num11 => seb[NUM11];
	public static Seb Num12 => seb[NUM12];
	public static Seb NumMiniTime => seb[NUM_MINI_TIME];
	public static Seb Num13 => seb[NUM13];
	public static Seb NumSearch => seb[NUM_SEARCH];
	public static Seb GaugePlus => seb[GAUGE_PLUS];
	public static Seb NumRyouri => seb[NUM_RYOURI];
	public static Seb Num17 => seb[NUM17];
	public static Seb Num14SmallYellow => seb[NUM14_SMALL_YELLOW];
	public static Seb Num14SmallBlue => seb[NUM14_SMALL_BLUE];
	public static Seb NumBlue => seb[NUM_BLUE];
	public static Seb NumYellow => seb[NUM_YELLOW];
	public static Seb NumRed => seb[NUM_RED];
	public static Seb NumBlue2 => seb[NUM_BLUE2];
	public static Seb NumDown => seb[NUM_DOWN];
	public static Seb NumUp => seb[NUM_UP];
	public static Seb NumUpBlue => seb[NUM_UP_BLUE];
	public static Seb NumUpBlue2 => seb[NUM_UP_BLUE2];
	public static Seb Num16 => seb[NUM16];
	public static Seb TextSet => seb[TEXT_SET];
	public static Seb WatchNum => seb[WATCH_NUM];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.num, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.num);

	public static JarInflater Open() => package_.Open();
}
