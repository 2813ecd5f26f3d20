using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Hats, by number.</summary>
public static class BodyBoushi
{
	private static readonly Package package_ = new("body_boushi", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.bodyBoushi;
		set => data.Resource.bodyBoushi = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.bodyBoushi, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.bodyBoushi);

	public static JarInflater Open() => package_.Open();
}
