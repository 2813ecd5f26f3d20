using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Bags, by number.</summary>
public static class BodyKaban
{
	private static readonly Package package_ = new("body_kaban", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.bodyKaban;
		set => data.Resource.bodyKaban = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.bodyKaban, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.bodyKaban);

	public static JarInflater Open() => package_.Open();
}
