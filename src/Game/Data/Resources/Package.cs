using System.IO;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>How a package of the game is found, loaded and released.</summary>
/// <param name="folder">Its name.</param>
/// <param name="isFolder">It lies open in a folder; else it is an archive.</param>
internal sealed class Package(string folder, bool isFolder)
{
	private const int MODEL_VERSION = 3;

	public string Folder => folder;

	public void Load(ref ResourceManager slot, string imgList, string sebList)
	{
		Dispose(ref slot);
		slot = new ResourceManager(imgList, sebList);
		slot.Load(folder, MODEL_VERSION);
		slot.CheckWhole(folder);
	}

	public static void Dispose(ref ResourceManager slot)
	{
		slot?.Dispose();
		slot = null;
	}

	/// <summary>The files of the package, without loading it.</summary>
	public JarInflater Open()
	{
		if (isFolder)
			return new JarInflater(folder);
		string file = folder + ".dat";
		return new JarInflater(
			Storage.Read(Storage.MEDIA_RESOURCE, file) ?? throw new FileNotFoundException($"The package {file} is missing"), file);
	}
}
