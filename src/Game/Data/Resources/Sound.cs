/*
 * Names the entries of the sound package by number. Unlike the packages that are archives, this
 * one sets IsFolder, so Package.Open reads the folder itself and looks for no .dat file.
 */
namespace R;

/// <summary>Music, jingles and effects.</summary>
[Package("sound", IsFolder = true)]
public static partial class Sound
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
	/// <summary>
	/// The CAMP_SE entries are 57 plus the number in their name, so 03 is 60. The SE entries
	/// further up keep no such rule: SE_02 is 14, but SE_04_NYUKIN is 22.
	/// </summary>
	public const int CAMP_SE_00_KARASU = 57;
	public const int CAMP_SE_01_HUKUROU = 58;
	public const int CAMP_SE_02_KOTORI = 59;
	public const int CAMP_SE_03_SEMI1 = 60;
	public const int CAMP_SE_04_SEMI2 = 61;
	public const int CAMP_SE_05_KIRIGIRISU = 62;
	public const int CAMP_SE_06_KOOROGI = 63;
	public const int CAMP_SE_07_SUZUMUSI = 64;
}
