using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>What the boot screen shows.</summary>
public static class Boot
{
	public const int BG = 0;
	public const int BAR = 3;
	public const int WINDOW = 6;

	private static readonly Package package_ = new("boot", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.boot;
		set => data.Resource.boot = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb Bg => seb[BG];
	public static Seb Bar => seb[BAR];
	public static Seb Window => seb[WINDOW];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.boot, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.boot);

	public static JarInflater Open() => package_.Open();
}
