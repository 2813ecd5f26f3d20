using System;
using Host;
using java.io;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Where the pixels come from, and how they are given up and had again.
public partial class Image
{
	/// <summary>Either side of a packaged file that wasn't loaded yet.</summary>
	private const int UNKNOWN_SIZE = 240;

	/// <summary>The picture file and the file that says how it is put together, in memory.</summary>
	internal byte[] src_;
	internal byte[] optSrc_;

	/// <summary>The picture file and its palette by name: in the archive of a record, or packaged when there is no record.</summary>
	internal string file_;
	internal string paletteFile_;
	internal int rsId_ = -1;
	internal int rcId_ = -1;

	/// <summary>Does the package keep the file's bytes here?</summary>
	internal bool useBin_;

	/// <summary>What the package's list asks for. Loading goes by the defaults all the same.</summary>
	internal Format requestFormat_ = Format.Default;
	internal Filter requestFilter_ = Filter.Point;

	/// <summary>The source that couldn't be loaded, so that drawing doesn't try it in every frame.</summary>
	private object broken_;

	public bool IsDisposed { get; private set; }

	/// <summary>How the picture is put together from others; null for a plain one.</summary>
	public PackedBlocks Optimize { get; private set; }

	/// <summary>Can the pixels be had again?</summary>
	internal bool IsReloadable => Source != null;

	private object Source => src_ ?? (object)file_;

	private bool IsLoaded => picture_ != null || image_ != null || atlasRegion_?.IsValid() == true;

	/// <summary>Has it pixels of its own, and not those of a target or an atlas?</summary>
	private bool HasPixels => picture_ != null || image_ != null && target_ == null;

	/// <summary>Loads the pixels if there is something that they come from.</summary>
	public void Use()
	{
		if (!IsLoaded && Source != null)
			IApplication.OnUiThread(LoadSource);
	}

	/// <summary>Loads the pixels for drawing: a picture that can't be loaded is reported once and stays empty.</summary>
	public void CheckUse()
	{
		if (IsLoaded || Source == broken_)
			return;
		try
		{
			Use();
		}
		catch (Exception e)
		{
			broken_ = Source;
			Log.Info($"imageCheckUse [{name_}] {file_}: {e.Message}");
		}
	}

	/// <summary>Gives up pixels that can be had again, or that were made here.</summary>
	public void Unuse()
	{
		if (!HasPixels || !isCreateImage_ && Source == null)
			return;
		IApplication.OnUiThread(() =>
		{
			Release();
			sourceImageList_.Remove(this);
			ImageAtlasManager.GetInstance().RemoveAtlas(this);
		});
	}

	/// <summary>Frees the texture and the pixels.</summary>
	public void Release()
	{
		if (picture_ != null || image_ != null)
			IApplication.OnUiThread(() => SetPicture(null));
	}

	/// <summary>Frees the picture with all that belongs to it. It is empty from then on.</summary>
	public void Dispose()
	{
		IApplication.OnUiThread(() =>
		{
			Release();
			ImageAtlasManager.GetInstance().RemoveAtlas(this);
			ClearTasks();
			sourceImageList_.Remove(this);
			(src_, optSrc_, file_, paletteFile_) = (null, null, null, null);
			Optimize = null;
			Width = Height = 0;
			IsDisposed = true;
		});
		lock (all_)
			all_.Remove(this);
	}

	/// <summary>Reads how the picture is put together.</summary>
	/// <param name="data">Null for a plain picture.</param>
	/// <param name="images">The pictures that it is put together from.</param>
	public void LoadOptimize(byte[] data, Image[] images)
	{
		if (data != null)
			Optimize = new PackedBlocks(new ByteArrayInputStream(data), images);
	}

	/// <summary>Makes the texture. The pixels are in memory again once somebody wants to know or to change them.</summary>
	private void LeaveToDevice()
	{
		KeepAlpha();
		SetTexture(Machine.Current.Drawing.CreateTexture(picture_));
		picture_ = null;
	}

	private Picture Recall()
	{
		IApplication.OnUiThread(() => picture_ ??= image_.Read());
		return picture_;
	}

	private void LoadSource()
	{
		byte[] data = ReadSource();
		if (data == null)
		{
			broken_ = Source;
			Log.Info($"Image.use() 失敗 [{name_}] file={file_}");
			return;
		}
		Picture picture = DecodeByteArray(data);
		if (Optimize == null)
			LoadOptimize(src_ == null ? ReadFile(GetOptionFile(file_)) : optSrc_, null);
		SetPicture(picture);
		if (alphaType_ == ALPHATYPE_UNKNOWN)
			alphaType_ = GetAlphaType(data);
		Enlist();
		Evict();
		if (imageAtlasId_ != -1 && ImageAtlasManager.GetInstance().IsEnable())
			ImageAtlasManager.GetInstance().ImageToAtlas(imageAtlasId_, this);
	}

	private byte[] ReadSource() => src_ ?? OverwritePaletteData(ReadFile(file_), ReadFile(paletteFile_));

	private byte[] ReadFile(string name)
	{
		if (name == null)
			return null;
		if (rsId_ == -1)
			return Storage.Read(Storage.MEDIA_RESOURCE, name);
		JarInflater jar = ResourceManager.OpenJarCache(rsId_, rcId_);
		return jar.Exist(name) ? jar.GetData(name) : null;
	}
}
