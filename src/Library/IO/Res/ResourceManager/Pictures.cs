using System.Collections.Generic;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// All pictures of a package at once, and the archives from which single ones are read while a frame is drawn.
public partial class ResourceManager
{
	/// <summary>Milliseconds for which these may hold up a frame.</summary>
	private const int SLICE = 200;

	private static readonly List<(int RsId, int RcId, JarInflater Jar)> jarCache_ = [];

	/// <summary>The archive of a record. It stays open until the frame is drawn.</summary>
	public static JarInflater OpenJarCache(int rsId, int rcId)
	{
		JarInflater jar = jarCache_.Find(entry => (entry.RsId, entry.RcId) == (rsId, rcId)).Jar;
		if (jar == null)
		{
			jar = new JarInflater(RecordStore.ReadRecord(rsId, rcId));
			jarCache_.Add((rsId, rcId, jar));
		}
		return jar;
	}

	/// <summary>Closes the archives that drawing has opened.</summary>
	public static void CloseJarCache()
	{
		foreach ((_, _, JarInflater jar) in jarCache_)
			jar.Dispose();
		jarCache_.Clear();
	}

	public void UseAllImages() => StartAsyncTask(SLICE, img, image => image?.Use());

	public void UnuseAllImages() => StartAsyncTask(SLICE, img, image => image?.Unuse());

	/// <summary>Loads all pictures, to keep them, and the files of those that keep theirs.</summary>
	public void LoadJarImages() => StartAsyncTask(SLICE, img, image =>
	{
		if (image is { useBin_: true, rsId_: not -1 })
		{
			JarInflater jar = OpenJarCache(image.rsId_, image.rcId_);
			image.src_ = Image.OverwritePaletteData(Read(image.file_), Read(image.paletteFile_));
			image.optSrc_ = Read(Image.GetOptionFile(image.file_));

			byte[] Read(string file) => file != null && jar.Exist(file) ? jar.GetData(file) : null;
		}
		else if (image != null)
		{
			image.Use();
			image.lockExpiration_ = true;
		}
	});

	/// <summary>Gives up all pictures, and the files that can be read again.</summary>
	public void DisposeJarImages() => StartAsyncTask(SLICE, img, image =>
	{
		if (image == null)
			return;
		image.Unuse();
		image.lockExpiration_ = true;
		if (image.rsId_ != -1)
			image.src_ = image.optSrc_ = null;
	});
}
