using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>A package of pictures, sprites and sounds, each found by its number.</summary>
public class ResourceManager
{
	public Image[] img = [];

	/// <summary>All packages that are in use.</summary>
	public static List<ResourceManager> All { get; } = [];

	/// <summary>Loads the packaged archive of that name.</summary>
	public void Load(string directory) => All.Add(this);

	public void Load(string directory, int m3dVer) => Load(directory);

	/// <summary>Loads an archive.</summary>
	public void Load(byte[] data, int m3dVer) => All.Add(this);

	public void Dispose() => All.Remove(this);
}
