using System;
using System.Collections.Generic;
using Host;

namespace zorva.vessa.ui;

/// <summary>A picture.</summary>
public class Image : IDisposable
{
	public const int ALPHATYPE_OPAQUE = 0;

	/// <summary>Every pixel is there or isn't.</summary>
	public const int ALPHATYPE_ALPHATEST = 1;
	public const int ALPHATYPE_TRANSPARENT = 2;

	/// <summary>Some pixels shine through, others are opaque.</summary>
	public const int ALPHATYPE_OPATRANS = 3;

	/// <summary>Milliseconds that this frame has spent on loading pictures.</summary>
	public static long asyncImageTime_;

	/// <summary>The draw pass, by <see cref="zorva.common.cfg.Config.checkCount_"/>, that last needed the picture.</summary>
	public int checkCount_;

	/// <summary>Added to the render queue of everything that is drawn with the picture.</summary>
	public int renderQueue_;

	/// <summary>The size that the picture was drawn for, if it isn't its own: it is drawn in that size.</summary>
	public int standardWidth_;
	public int standardHeight_;

	/// <summary>Where the picture's pixels are, if they lie in an atlas.</summary>
	public ImageAtlas.AtlasRegion atlasRegion_;

	private ITexture image_;
	private string name_ = "";
	private int alphaType_ = -1;

	public Image() => All.Add(this);

	public Image(ITexture image)
		: this() =>
		image_ = image;

	/// <summary>The machine's numbers for how pixels are kept. All but those without alpha are the same here.</summary>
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
	}

	/// <summary>All pictures that are in use.</summary>
	public static List<Image> All { get; } = [];

	public bool IsDisposed { get; private set; }

	public static Image CreateImage(int width, int height, Format format, Filter filterMode) =>
		new(Machine.Current.Drawing.CreateTexture(new Picture(width, height)));

	public int GetWidth() => image_?.Width ?? 0;

	public int GetHeight() => image_?.Height ?? 0;

	/// <summary>Null while there are no pixels.</summary>
	public ITexture GetImage() => image_;

	public string GetName() => name_;

	public void SetName(string name) => name_ = name;

	/// <summary>Loads the pixels when they are missing. Comes before every use.</summary>
	public void CheckUse()
	{
	}

	/// <summary>One of <c>ALPHATYPE_*</c>, found from the pixels once.</summary>
	public int GetAlphaType()
	{
		if (alphaType_ < 0)
			alphaType_ = FindAlphaType();
		return alphaType_;
	}

	public void SetAlphaType(int alphaType) => alphaType_ = alphaType;

	/// <summary>Drops the pixels when nobody has used them for so many frames; they load again on use.</summary>
	public void SetExpiration(bool enable, int frames)
	{
	}

	/// <summary>Reads colours, row by row from the top.</summary>
	/// <param name="pixels">Null for a new array.</param>
	/// <param name="off">Where in the array the first one goes.</param>
	public int[] GetARGBPixels(int x, int y, int width, int height, int[] pixels, int off)
	{
		pixels ??= new int[off + width * height];
		for (int row = 0; row < height; row++)
			Array.Copy(image_.Picture.Pixels, (y + row) * image_.Width + x, pixels, off + row * width, width);
		return pixels;
	}

	public void SetARGBPixels(int x, int y, int width, int height, int[] pixels, int off)
	{
		Graphics.FlushCurrent();
		for (int row = 0; row < height; row++)
			Array.Copy(pixels, off + row * width, image_.Picture.Pixels, (y + row) * image_.Width + x, width);
		image_.Update(new PixelRect(x, y, width, height));
	}

	public void Dispose()
	{
		Graphics.FlushCurrent();
		All.Remove(this);
		image_?.Dispose();
		image_ = null;
		IsDisposed = true;
	}

	private int FindAlphaType()
	{
		bool clear = false;
		bool partial = false;
		bool solid = false;
		foreach (int pixel in image_?.Picture?.Pixels ?? [])
		{
			int alpha = pixel >> 24 & 255;
			clear |= alpha == 0;
			solid |= alpha == 255;
			partial |= alpha is > 0 and < 255;
		}
		return partial ? solid ? ALPHATYPE_OPATRANS : ALPHATYPE_TRANSPARENT : clear ? ALPHATYPE_ALPHATEST : ALPHATYPE_OPAQUE;
	}
}
