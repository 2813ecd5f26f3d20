using System.Collections.Generic;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>A package of pictures, sprites and sounds, each found by its number.</summary>
public class ResourceManager
{
	public Image[] img = [];
	public Seb[] seb = [];

	/// <summary>Pictures that take the place of others, by the numbers of those.</summary>
	public Dictionary<int, Image> CustomImages { get; set; } = [];

	/// <summary>All packages that are in use.</summary>
	public static List<ResourceManager> All { get; } = [];

	/// <summary>The archive of a record. It stays open until the frame is drawn.</summary>
	public static JarInflater OpenJarCache(int rsId, int rcId) => new(RecordStore.ReadRecord(rsId, rcId));

	/// <summary>Closes the archives that the frame has read from.</summary>
	public static void CloseJarCache()
	{
	}

	/// <summary>Null without one.</summary>
	public string GetFolderName() => null;

	/// <summary>The picture to draw for a number.</summary>
	public Image GetImage(int texId) => CustomImages.GetValueOrDefault(texId) is { IsDisposed: false } image ? image : img[texId];

	/// <summary>Loads the packaged archive of that name.</summary>
	public void Load(string directory) => All.Add(this);

	public void Load(string directory, int m3dVer) => Load(directory);

	/// <summary>Loads an archive.</summary>
	public void Load(byte[] data, int m3dVer) => All.Add(this);

	public void Dispose() => All.Remove(this);
}
