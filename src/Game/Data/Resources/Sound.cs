using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Music, jingles and effects.</summary>
public static class Sound
{
	public const int SE_SHUWAWAWAAAAN01 = 6;
	public const int SECCHI = 11;
	public const int TEKKYO = 12;
	public const int SE_01 = 13;
	public const int SE_02 = 14;
	public const int SE_PINGPONG = 17;
	public const int SE_04_NYUKIN = 22;
	public const int SE_05_SHUKKIN = 23;
	public const int SLIDE = 25;
	public const int TITLE_INTRO = 27;
	public const int TITLE_LOOP = 28;
	public const int CAMP_MAIN_NORMAL = 36;
	public const int CAMP_MAIN_FEVER = 37;
	public const int CAMP_JINGLE_FANFARE_MAE = 38;
	public const int CAMP_JINGLE_FANFARE_USHIRO = 39;
	public const int CAMP_JINGLE_HAPPY = 40;
	public const int CAMP_JINGLE_POWERUP = 42;
	public const int CAMP_SE_00_KARASU = 57;
	public const int CAMP_SE_01_HUKUROU = 58;
	public const int CAMP_SE_02_KOTORI = 59;
	public const int CAMP_SE_03_SEMI1 = 60;
	public const int CAMP_SE_04_SEMI2 = 61;
	public const int CAMP_SE_05_KIRIGIRISU = 62;
	public const int CAMP_SE_06_KOOROGI = 63;
	public const int CAMP_SE_07_SUZUMUSI = 64;

	private static readonly Package package_ = new("sound", isFolder: true);

	public static ResourceManager Resource
	{
		get => data.Resource.sound;
		set => data.Resource.sound = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static SoundBase SeShuwawawaaaan01 => sound[SE_SHUWAWAWAAAAN01];
	public static SoundBase Secchi => sound[SECCHI];
	public static SoundBase Tekkyo => sound[TEKKYO];
	public static SoundBase Se01 => sound[SE_01];
	public static SoundBase Se02 => sound[SE_02];
	public static SoundBase SePingpong => sound[SE_PINGPONG];
	public static SoundBase Se04Nyukin => sound[SE_04_NYUKIN];
	public static SoundBase Se05Shukkin => sound[SE_05_SHUKKIN];
	public static SoundBase Slide => sound[SLIDE];
	public static SoundBase TitleIntro => sound[TITLE_INTRO];
	public static SoundBase TitleLoop => sound[TITLE_LOOP];
	public static SoundBase CampMainNormal => sound[CAMP_MAIN_NORMAL];
	public static SoundBase CampMainFever => sound[CAMP_MAIN_FEVER];
	public static SoundBase CampJingleFanfareMae => sound[CAMP_JINGLE_FANFARE_MAE];
	public static SoundBase CampJingleFanfareUshiro => sound[CAMP_JINGLE_FANFARE_USHIRO];
	public static SoundBase CampJingleHappy => sound[CAMP_JINGLE_HAPPY];
	public static SoundBase CampJinglePowerup => sound[CAMP_JINGLE_POWERUP];
	public static SoundBase CampSe00Karasu => sound[CAMP_SE_00_KARASU];
	public static SoundBase CampSe01Hukurou => sound[CAMP_SE_01_HUKUROU];
	public static SoundBase CampSe02Kotori => sound[CAMP_SE_02_KOTORI];
	public static SoundBase CampSe03Semi1 => sound[CAMP_SE_03_SEMI1];
	public static SoundBase CampSe04Semi2 => sound[CAMP_SE_04_SEMI2];
	public static SoundBase CampSe05Kirigirisu => sound[CAMP_SE_05_KIRIGIRISU];
	public static SoundBase CampSe06Koorogi => sound[CAMP_SE_06_KOOROGI];
	public static SoundBase CampSe07Suzumusi => sound[CAMP_SE_07_SUZUMUSI];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.sound, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.sound);

	public static JarInflater Open() => package_.Open();
}
