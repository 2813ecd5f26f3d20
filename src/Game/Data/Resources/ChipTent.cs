using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Tents and tarps.</summary>
public static class ChipTent
{
	public const int TENT_TARP001A = 0;
	public const int TENT_TARP001B = 1;
	public const int TENT103 = 3;
	public const int TENT105 = 5;
	public const int TENT106 = 6;
	public const int TENT107 = 7;
	public const int TENT108 = 8;
	public const int TENT111 = 11;
	public const int TENT113 = 13;
	public const int TENT116 = 16;
	public const int TENT117 = 17;
	public const int TENT118 = 18;
	public const int TENT100A = 20;
	public const int TENT_TARP002A = 21;
	public const int TENT_TARP002B = 22;
	public const int TENT_TARP003A = 23;
	public const int TENT_TARP003B = 24;
	public const int TENT_TARP004A = 25;
	public const int TENT_TARP004B = 26;
	public const int TENT_TARP005A = 27;
	public const int TENT_TARP005B = 28;
	public const int TENT200 = 40;
	public const int TENT201 = 41;
	public const int TENT204 = 44;
	public const int TENT209 = 49;
	public const int TENT211 = 51;
	public const int TENT216 = 56;
	public const int TENT200A = 60;
	public const int TENT300 = 80;
	public const int TENT301 = 81;
	public const int TENT303 = 83;
	public const int TENT306 = 86;
	public const int TENT307 = 87;
	public const int TENT308 = 88;
	public const int TENT310 = 90;
	public const int TENT311 = 91;
	public const int TENT313 = 93;
	public const int TENT300A = 100;
	public const int TENT224 = 127;

	private static readonly Package package_ = new("chip_tent", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.chipTent;
		set => data.Resource.chipTent = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb TentTarp001A => seb[TENT_TARP001A];
	public static Seb TentTarp001B => seb[TENT_TARP001B];
	public static Seb Tent103 => seb[TENT103];
	public static Seb Tent105 => seb[TENT105];
	public static Seb Tent106 => seb[TENT106];
	public static Seb Tent107 => seb[TENT107];
	public static Seb Tent108 => seb[TENT108];
	public static Seb Tent111 => seb[TENT111];
	public static Seb Tent113 => seb[TENT113];
	public static Seb Tent116 => seb[TENT116];
	public static Seb Tent117 => seb[TENT117];
	public static Seb Tent118 => seb[TENT118];
	public static Seb Tent100A => seb[TENT100A];
	public static Seb TentTarp002A => seb[TENT_TARP002A];
	public static Seb TentTarp002B => seb[TENT_TARP002B];
	public static Seb TentTarp003A => seb[TENT_TARP003A];
	public static Seb TentTarp003B => seb[TENT_TARP003B];
	public static Seb TentTarp004A => seb[TENT_TARP004A];
	public static Seb TentTarp004B => seb[TENT_TARP004B];
	public static Seb TentTarp005A => seb[TENT_TARP005A];
	public static Seb TentTarp005B => seb[TENT_TARP005B];
	public static Seb Tent200 => seb[TENT200];
	public static Seb Tent201 => seb[TENT201];
	public static Seb Tent204 => seb[TENT204];
	public static Seb Tent209 => seb[TENT209];
	public static Seb Tent211 => seb[TENT211];
	public static Seb Tent216 => seb[TENT216];
	public static Seb Tent200A => seb[TENT200A];
	public static Seb Tent300 => seb[TENT300];
	public static Seb Tent301 => seb[TENT301];
	public static Seb Tent303 => seb[TENT303];
	public static Seb Tent306 => seb[TENT306];
	public static Seb Tent307 => seb[TENT307];
	public static Seb Tent308 => seb[TENT308];
	public static Seb Tent310 => seb[TENT310];
	public static Seb Tent311 => seb[TENT311];
	public static Seb Tent313 => seb[TENT313];
	public static Seb Tent300A => seb[TENT300A];
	public static Seb Tent224 => seb[TENT224];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.chipTent, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.chipTent);

	public static JarInflater Open() => package_.Open();
}
