using System;
using System.Collections.Generic;
using System.Threading;
using Host;
using zorva.common.cfg;

namespace zorva.vessa.ui;

/// <summary>
/// A picture. Its pixels are in memory, in an atlas that it shares with others, or still in the file from which they come
/// when it is first drawn. Drawing makes the texture and keeps it up to date, so that pictures can be made on every thread.
/// </summary>
public partial class Image : IDisposable
{
	private static readonly List<Image> all_ = [];

	/// <summary>Added to the number that orders what is drawn.</summary>
	internal int renderQueue_;

	/// <summary>The drawn frame, by <see cref="Config.checkCount_"/>, in which the picture was last loaded or drawn.</summary>
	internal int checkCount_;

	/// <summary>The size that the picture was designed for, at which it is drawn; 0 for its own.</summary>
	internal int standardWidth_;
	internal int standardHeight_;

	private Picture picture_;
	private ITexture image_;
	private ITarget target_;
	private Format format_ = DEFAULT_FORMAT;
	private Filter filter_ = DEFAULT_FILTER;
	private bool repeat_;
	private string name_ = "";

	/// <summary>An empty picture.</summary>
	public Image()
	{
		lock (all_)
			all_.Add(this);
	}

	public Image(Picture picture)
		: this() =>
		SetPicture(picture);

	/// <summary>A clear picture for parts that are put on it. Only the drawing device has it.</summary>
	internal Image(int width, int height)
		: this() =>
		(Width, Height) = (width, height);

	/// <summary>The picture of a target, which is disposed with it.</summary>
	public Image(ITarget target)
		: this()
	{
		target_ = target;
		image_ = target.Texture;
		Width = target.Width;
		Height = target.Height;
		Count(Width * Height);
	}

	/// <summary>A texture that somebody else has and frees. It isn't among <see cref="All"/>.</summary>
	internal Image(ITexture texture) => (image_, Width, Height) = (texture, texture.Width, texture.Height);

	/// <summary>A picture file in memory, decoded when it is first used.</summary>
	public Image(byte[] src, Format format, Filter filterMode)
		: this()
	{
		src_ = src;
		requestFormat_ = format;
		requestFilter_ = filterMode;
		(Width, Height) = GetAreaSize(src);
	}

	/// <summary>A packaged picture file, read when it is first used.</summary>
	public Image(string file, Format format, Filter filterMode)
		: this(file, null, format, filterMode)
	{
	}

	/// <param name="file">The picture.</param>
	/// <param name="paletteFile">Colours that replace those of a GIF, or null.</param>
	public Image(string file, string paletteFile, Format format, Filter filterMode)
		: this(-1, -1, file, paletteFile, format, filterMode)
	{
	}

	/// <summary>A picture file in the archive of a record, read when it is first used.</summary>
	public Image(int rsId, int rcId, string file, string paletteFile, Format format, Filter filterMode)
		: this()
	{
		rsId_ = rsId;
		rcId_ = rcId;
		file_ = file;
		paletteFile_ = paletteFile;
		requestFormat_ = format;
		requestFilter_ = filterMode;
		Width = Height = UNKNOWN_SIZE;
	}

	public enum Format
	{
		Default = -1,
		ARGB4444 = 2,
		RGB24 = 3,
		ARGB32 = 5,
		RGB565 = 7,
	}

	public enum Filter
	{
		Default = -1,
		Point = 0,
		Bilinear = 1,
		Trilinear = 2,

		/// <inheritdoc cref="ITexture.Even"/>
		Even = 3,
	}

	/// <summary>What became of putting a picture into an atlas.</summary>
	public enum Result
	{
		Success = 0,
		Failure = 1,
		Over = 2,
	}

	/// <summary>All pictures that aren't disposed, oldest first.</summary>
	public static Image[] All
	{
		get
		{
			lock (all_)
				return [.. all_];
		}
	}

	/// <summary>The package that it belongs to, or null.</summary>
	public ResourceManager Resource { get; set; }

	/// <summary>In pixels. A packaged file's size isn't known before it is loaded.</summary>
	public int Width { get; private set; }
	public int Height { get; private set; }

	/// <summary>Red, green and blue that <see cref="SetTransparentEnabled"/> makes transparent.</summary>
	public int TransparentColor { get; set; }

	/// <summary>The target that this is the picture of, or null.</summary>
	public ITarget Target => target_;

	public int GetWidth() => Width;

	public int GetHeight() => Height;

	public string GetName() => name_;

	public void SetName(string name) => name_ = name;

	/// <summary>The name with its package's folder before it.</summary>
	public string GetFullName() =>
		string.IsNullOrEmpty(Resource?.GetFolderName()) ? name_ : Resource.GetFolderName() + "/" + name_;

	public void SetStandardResolution(int width, int height) => (standardWidth_, standardHeight_) = (width, height);

	/// <summary>
	/// The texture to draw with, up to date; null when there is nothing to draw. It may be another the next time. Main thread
	/// only.
	/// </summary>
	public ITexture GetImage()
	{
		if (picture_ != null && image_ == null)
			LeaveToDevice();
		return image_;
	}

	public override string ToString() => $"[{name_}] {GetType()}";

	/// <summary>Gives the picture other pixels, or none.</summary>
	internal void SetPicture(Picture picture)
	{
		Count((picture == null ? 0 : picture.Width * picture.Height) - Area);
		FinishDrawing();
		(target_ ?? (IDisposable)image_)?.Dispose();
		image_ = null;
		target_ = null;
		picture_ = picture;
		if (picture == null)
			return;
		translucent_ = null;
		(Width, Height) = (picture.Width, picture.Height);
	}

	/// <summary>What was drawn so far still needs the old pixels. Other threads only change pictures that nobody draws yet.</summary>
	private void FinishDrawing()
	{
		// It gets its texture when it is first drawn.
		if (image_ != null && IApplication.GetCurrentApp()?.CheckUiThread() != false)
			Graphics.FlushCurrent();
	}

	private static void Count(int area)
	{
		if (Config.COUNT_ENABLE)
			Interlocked.Add(ref Config.createImageArea_, area);
	}

	/// <summary>Pixels that are held for this picture alone, wherever they are.</summary>
	private int Area => picture_ != null || image_ != null ? Width * Height : 0;
}
