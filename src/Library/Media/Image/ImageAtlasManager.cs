using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>Keeps the atlases by their ids.</summary>
public sealed class ImageAtlasManager
{
	private const int DEFAULT_SIZE = 512;

	/// <summary>The player's folder, where development dumps go.</summary>
	private const int DUMP_MEDIA = Storage.MEDIA_DATAFOLDER;
	private const string DUMP_FOLDER = "atlas/";

	private static readonly ImageAtlasManager instance_ = new();

	/// <summary>By id; null where there is none.</summary>
	private readonly List<ImageAtlas> imageAtlas_ = [];
	private bool enable_ = true;

	private ImageAtlasManager()
	{
	}

	/// <summary>Has a ready-made atlas been loaded, from which packages may take their pictures?</summary>
	public bool LoadAtlas { get; private set; }

	public static ImageAtlasManager GetInstance() => instance_;

	/// <summary>While atlases are off, every picture keeps its own texture.</summary>
	public void SetEnable(bool enable) => enable_ = enable;

	public bool IsEnable() => enable_;

	/// <summary>Makes an empty atlas. The pictures of one that was there get their own pixels back.</summary>
	public void CreateImageAtlas(int id, int width, int height, Image.Filter filterMode)
	{
		if (enable_)
			Replace(id, () => new ImageAtlas(id, width, height, filterMode));
	}

	/// <summary>Makes sure that there is an atlas with sides of that size; 0 or less takes any.</summary>
	public void CheckAtlas(int id, int size)
	{
		Image image = id < imageAtlas_.Count ? imageAtlas_[id]?.GetImage() : null;
		int side = Image.GetPowerOf2Value(size > 0 ? size : DEFAULT_SIZE);
		if (image is null or { IsDisposed: true } || size > 0 && (image.Width, image.Height) != (side, side))
			CreateImageAtlas(id, side, side, Image.Filter.Default);
	}

	/// <summary>The highest id and one, whether there is an atlas for each or not.</summary>
	public int GetAtlasCount() => imageAtlas_.Count;

	public ImageAtlas GetAtlas(int id) => imageAtlas_[id];

	/// <summary>Puts a picture into an atlas. It counts as put there, too, when a hint keeps it out.</summary>
	public Image.Result ImageToAtlas(int id, Image image)
	{
		Image.Result result = Image.Result.Failure;
		IApplication.OnUiThread(() =>
		{
			try
			{
				CheckAtlas(id, 0);
				ImageAtlas.AtlasRegion region = imageAtlas_[id].ImageToAtlas(image);
				result = region.IsValid() || region.Hint ? Image.Result.Success : Image.Result.Over;
			}
			catch (Exception e)
			{
				Log.Info("ImageToAtlas", e);
			}
		});
		return result;
	}

	/// <summary>Sends each picture to an atlas when it is loaded, so that what nobody draws takes neither time nor a place.</summary>
	/// <param name="images">May have gaps. None is loaded yet.</param>
	/// <inheritdoc cref="ImageToAtlas(int, int, int, Image[], string)"/>
	public void Expect(int id, int size, Image[] images)
	{
		if (!enable_)
			return;
		CheckAtlas(id, size);
		foreach (Image image in images)
			image?.imageAtlasId_ = id;
	}

	public void ImageToAtlas(int id, int size, Image[] images, string hint) => ImageToAtlas(id, 1, size, images, hint);

	/// <summary>Puts pictures into an atlas, and what doesn't fit into those that follow it.</summary>
	/// <param name="id">The first atlas.</param>
	/// <param name="max">How many atlases may be filled. What fits into none keeps its own texture.</param>
	/// <param name="size">Of each side; 0 or less keeps an atlas that is there.</param>
	/// <param name="images">May have gaps.</param>
	/// <param name="hint">The places in the first atlas, as <see cref="ImageAtlas.GetHint"/> tells them; or null.</param>
	public void ImageToAtlas(int id, int max, int size, Image[] images, string hint)
	{
		if (!enable_)
			return;
		Image[] rest = ImageAtlas.SortForAtlas(images);
		for (int atlas = id; rest.Length > 0 && atlas < id + max; atlas++)
		{
			CheckAtlas(atlas, size);
			if (atlas == id && hint != null)
				imageAtlas_[atlas].SetHint(hint);
			rest = Send(atlas, rest);
			if (rest.Length == 0)
				return;
			imageAtlas_[atlas].RaiseHeightMap();
			rest = Send(atlas, rest);
		}
	}

	/// <summary>Gives a picture its own pixels back and takes it out of its atlas.</summary>
	public void AtlasToImage(Image image)
	{
		if (image.atlasRegion_ is { } region)
			IApplication.OnUiThread(() => region.Atlas.AtlasToImage(image));
	}

	/// <summary>Takes a picture out of its atlas, without its pixels.</summary>
	public void RemoveAtlas(Image image)
	{
		if (image.atlasRegion_ is { } region)
			IApplication.OnUiThread(() => region.Atlas.RemoveAtlas(image));
	}

	/// <summary>Packs an atlas anew, or all for -1.</summary>
	public void Compaction(int id)
	{
		if (enable_)
			IApplication.OnUiThread(() =>
			{
				foreach (ImageAtlas atlas in id == -1 ? imageAtlas_ : [imageAtlas_[id]])
					atlas?.Compaction();
			});
	}

	public void Dispose()
	{
		for (int id = imageAtlas_.Count - 1; id >= 0; id--)
			Dispose(id);
	}

	public void Dispose(int id)
	{
		if (id >= 0 && id < imageAtlas_.Count && imageAtlas_[id] != null)
			Replace(id, () => null);
	}

	/// <summary>Takes over a ready-made atlas, which is disposed with its picture.</summary>
	/// <param name="hint">Tells where its pictures are.</param>
	/// <param name="excludeFiles">Pictures that are loaded from their own files all the same; or null.</param>
	public void LoadImageAtlas(int id, Image image, string hint, string[] excludeFiles)
	{
		if (!enable_)
			return;
		Replace(id, () => new ImageAtlas(id, image, hint, excludeFiles));
		LoadAtlas = true;
	}

	/// <summary>A picture from the first ready-made atlas that has it, or null.</summary>
	/// <param name="file">The picture's name.</param>
	/// <param name="data">The picture file, which tells the size.</param>
	public Image LoadImageFromAtlas(string file, byte[] data) =>
		imageAtlas_.Select(atlas => atlas?.LoadImageFromAtlas(file, data)).FirstOrDefault(image => image != null);

	/// <summary>Writes all atlases into the player's folder, for developers to look at.</summary>
	public void SavePng()
	{
		Storage.Delete(DUMP_MEDIA, DUMP_FOLDER);
		foreach (ImageAtlas atlas in imageAtlas_)
			SavePng(atlas);
	}

	public void SavePng(int id)
	{
		Storage.Delete(DUMP_MEDIA, DUMP_FOLDER);
		if (id >= 0 && id < imageAtlas_.Count)
			SavePng(imageAtlas_[id]);
	}

	/// <summary>
	/// Writes an atlas as far as it is filled and whole, the text that tells where its pictures are, and the names of those
	/// that didn't fit or are there more than once.
	/// </summary>
	public void SavePng(ImageAtlas atlas)
	{
		if (atlas == null || atlas.Regions.Count == 0)
			return;
		Save(".png", atlas.GetPng(true));
		Save("_check.png", atlas.GetPng(false));
		SaveText(".txt", atlas.GetHint());
		SaveText("_over.txt", string.Join('\n',
			atlas.Regions.Where(region => !region.IsValid()).Select(region => region.Image.GetFullName())));
		SaveText("_重複.txt", string.Concat(
			atlas.Regions.Where(region => region.Image.GetFullName() != "")
				.GroupBy(region => $"{region.Image.GetFullName()} ({region.Width}x{region.Height})\n")
				.Where(same => same.Count() > 1)
				.Select(same => same.Key)));

		void SaveText(string end, string text)
		{
			if (text != "")
				Save(end, Encoding.UTF8.GetBytes(text));
		}

		void Save(string end, byte[] data) => Storage.Write(DUMP_MEDIA, DUMP_FOLDER + atlas.GetImage().GetName() + end, data);
	}

	/// <summary>Sends pictures to an atlas, and returns those that don't fit.</summary>
	private static Image[] Send(int id, Image[] images) =>
		[.. images.Where(image => image.SetImageAtlasId(id) == Image.Result.Over)];

	private void Replace(int id, Func<ImageAtlas> create) =>
		IApplication.OnUiThread(() =>
		{
			while (imageAtlas_.Count <= id)
				imageAtlas_.Add(null);
			imageAtlas_[id]?.Dispose();
			imageAtlas_[id] = null;
			imageAtlas_[id] = create();
		});
}
