using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>The title screen.</summary>
public static class Title
{
	public const int BUTTON = 1;
	public const int TITLE = 3;
	public const int BACK_BACK = 4;
	public const int BUS = 5;

	private static readonly Package package_ = new("title", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.title;
		set => data.Resource.title = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb Button => seb[BUTTON];
	public static Seb Title_ => seb[TITLE];
	public static Seb BackBack => seb[BACK_BACK];
	public static Seb Bus => seb[BUS];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.title, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.title);

	public static JarInflater Open() => package_.Open();
}
