using System;
using System.IO;
using Host;
using java.io;
using java.lang;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

public partial class Image
{
	public const Format DEFAULT_FORMAT = Format.ARGB32;
	public const Filter DEFAULT_FILTER = Filter.Point;

	/// <summary>Milliseconds that this frame has spent on pictures that are made in the background.</summary>
	public static long asyncImageTime_;

	private static readonly object asyncImageLock_ = new();

	/// <summary>A picture of these colours, whose alpha doesn't count.</summary>
	public Image(int[] rgb, int width, int height, Format format, Filter filterMode)
		: this()
	{
		InitBlank(width, height, format, filterMode);
		SetRGBPixels(0, 0, width, height, rgb, 0);
	}

	public delegate Image CreateAsyncMethod();

	/// <summary>An empty picture to be written into. The default format has no alpha.</summary>
	public static Image CreateImage(int width, int height, Format format, Filter filterMode)
	{
		Image image = new();
		image.InitBlank(width, height, format, filterMode);
		return image;
	}

	/// <summary>Decodes a PNG, JPEG or GIF file, whose own alpha counts whatever the format. It is kept for loading it again.</summary>
	public static Image Load(byte[] data, Format format, Filter filterMode) =>
		new(DecodeByteArray(data)) { src_ = data, filter_ = OrDefault(filterMode), alphaType_ = GetAlphaType(data) };

	/// <summary>
	/// Decodes a picture file only when it is first drawn: nobody sees all pictures of a package in one game. What is damaged fails at
	/// once.
	/// </summary>
	internal static Image LoadLater(byte[] data, Format format, Filter filterMode) => Png.IsWhole(data)
		? new Image(data, format, filterMode) { filter_ = OrDefault(filterMode), alphaType_ = GetAlphaType(data) }
		: Load(data, format, filterMode);

	public static Image Load(InputStream stream, Format format, Filter filterMode) =>
		Load(StreamUtil.Read(stream), format, filterMode);

	/// <summary>Decodes a packaged file.</summary>
	public static Image Load(string path, Format format, Filter filterMode) =>
		Load(Storage.Read(Storage.MEDIA_RESOURCE, path) ?? throw new FileNotFoundException(null, path), format, filterMode);

	/// <summary>
	/// Returns an empty picture at once, and later fills it with what a method makes on the main thread. One is made after the
	/// other, and only while the frame has time for it.
	/// </summary>
	public static Image CreateAsyncImage(CreateAsyncMethod method)
	{
		Image image = new();
		new JThread(() => image.Fill(method)).Start();
		return image;
	}

	/// <summary>The pixels of a PNG, JPEG or GIF file.</summary>
	public static Picture DecodeByteArray(byte[] data) =>
		Machine.Current.Pictures.Decode(data) ?? throw new InvalidDataException("The bytes are no picture, or a damaged one");

	private void InitBlank(int width, int height, Format format, Filter filterMode)
	{
		format_ = format == Format.Default ? Format.RGB24 : format;
		filter_ = OrDefault(filterMode);
		isCreateImage_ = true;
		lockExpiration_ = true;
		SetPicture(new Picture(width, height));
		Array.Fill(picture_.Pixels, OpaqueBits);
		IApplication.OnUiThread(Enlist);
	}

	private void Fill(CreateAsyncMethod method)
	{
		const int FRAME_TIME = 10;
		JThread.Sleep(50);
		while (asyncImageTime_ >= FRAME_TIME)
			JThread.Sleep(FRAME_TIME);
		try
		{
			lock (asyncImageLock_)
				IApplication.OnUiThread(() =>
				{
					long start = JSystem.CurrentTimeMillis();
					Copy(method());
					asyncImageTime_ += JSystem.CurrentTimeMillis() - start;
				});
		}
		catch (Exception e) when (e is not OperationCanceledException)
		{
			Log.Error("CreateAsyncImage", e);
		}
	}

	/// <summary>Becomes the same picture. Each of the two has a texture of its own.</summary>
	private void Copy(Image image)
	{
		SetPicture(image.Picture);
		(Width, Height) = (image.Width, image.Height);
		(name_, Resource) = (image.name_, image.Resource);
		(format_, filter_, repeat_) = (image.format_, image.filter_, image.repeat_);
		(requestFormat_, requestFilter_) = (image.requestFormat_, image.requestFilter_);
		(src_, optSrc_, useBin_) = (image.src_, image.optSrc_, image.useBin_);
		(file_, paletteFile_, rsId_, rcId_) = (image.file_, image.paletteFile_, image.rsId_, image.rcId_);
		(standardWidth_, standardHeight_) = (image.standardWidth_, image.standardHeight_);
		(Optimize, TransparentColor) = (image.Optimize, image.TransparentColor);
		(lockExpiration_, checkCount_) = (image.lockExpiration_, image.checkCount_);
		isCreateImage_ = image.isCreateImage_;
		(Alpha, alphaType_) = (image.Alpha, image.alphaType_);
		(renderQueue_, imageAtlasId_) = (image.renderQueue_, image.imageAtlasId_);
	}

	private static Filter OrDefault(Filter filterMode) => filterMode == Filter.Default ? DEFAULT_FILTER : filterMode;
}
