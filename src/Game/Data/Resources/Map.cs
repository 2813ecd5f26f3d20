using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>The maps.</summary>
public static class Map
{
	private static readonly Package package_ = new("map", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.map;
		set => data.Resource.map = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.map, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.map);

	public static JarInflater Open() => package_.Open();
}
