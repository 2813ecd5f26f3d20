using System;
using System.Numerics;
using Host;

namespace zorva.vessa.ui;

// Pixels are 0xAARRGGBB, and rows count from the top. Reading follows a picture into its atlas; writing is for pictures with
// pixels of their own. The texture takes over what was written when it is next drawn.
public partial class Image
{
	private const int OPAQUE = unchecked((int)0xFF000000);
	private const int WHITE = -1;

	/// <summary>The pixels of the picture itself: null when it isn't loaded or lies in an atlas. They stay in memory from then on.</summary>
	public Picture Picture => target_ == null
		? picture_ ?? (image_ == null ? null : Recall())
		: throw new InvalidOperationException("2Dテクスチャ以外のｲﾒｰｼﾞのﾋﾟｸｾﾙにはｱｸｾｽできません");

	/// <summary>What every pixel of a picture without alpha has set.</summary>
	private int OpaqueBits => IsAlphaFormat(format_) ? 0 : OPAQUE;

	/// <summary>The colour nearest to a point; white when the picture isn't loaded.</summary>
	public int GetARGBPixel(int x, int y)
	{
		(Picture picture, PixelRect area) = FindPixels();
		return picture == null ? WHITE : GetNearest(picture, area, x, y);
	}

	/// <summary>The colour nearest to a point of the size that the picture was made for.</summary>
	internal int GetStandardPixel(int x, int y) => GetARGBPixel(
		standardWidth_ < 1 ? x : x * Width / standardWidth_, standardHeight_ < 1 ? y : y * Height / standardHeight_);

	public int GetRGBPixel(int x, int y) => GetARGBPixel(x, y) | OPAQUE;

	/// <summary>The colour at a point between pixels.</summary>
	public int GetARGBPixelBilinear(float x, float y)
	{
		(Picture picture, PixelRect area) = FindPixels();
		return picture == null ? WHITE : Mix(picture, area, x, y);
	}

	public int GetRGBPixelBilinear(float x, float y) => GetARGBPixelBilinear(x, y) | OPAQUE;

	/// <summary>Reads a rectangle into an array, row by row, and returns the array.</summary>
	/// <param name="pixels">Null for a new one. It stays as it is when the picture isn't loaded.</param>
	/// <param name="off">Where in the array the pixels begin.</param>
	public int[] GetARGBPixels(int x, int y, int width, int height, int[] pixels, int off)
	{
		IApplication.OnUiThread(() =>
		{
			(Picture picture, PixelRect area) = FindPixels();
			if (picture == null)
				return;
			CheckInside(x, y, width, height, area.Width, area.Height);
			pixels ??= new int[off + width * height];
			for (int row = 0; row < height; row++)
				picture.Pixels.AsSpan((area.Y + y + row) * picture.Width + area.X + x, width)
					.CopyTo(pixels.AsSpan(off + row * width));
		});
		return pixels;
	}

	public int[] GetRGBPixels(int x, int y, int width, int height, int[] pixels, int off)
	{
		pixels = GetARGBPixels(x, y, width, height, pixels, off);
		for (int i = off; pixels != null && i < off + width * height; i++)
			pixels[i] |= OPAQUE;
		return pixels;
	}

	public void SetARGBPixel(int x, int y, int color) => Clear(x, y, 1, 1, color);

	public void SetRGBPixel(int x, int y, int color) => SetARGBPixel(x, y, color | OPAQUE);

	/// <summary>Writes a rectangle from an array, row by row.</summary>
	public void SetARGBPixels(int x, int y, int width, int height, int[] pixels, int off) =>
		SetPixels(x, y, width, height, pixels, off, OpaqueBits);

	/// <summary>Writes a rectangle from an array of colours whose alpha doesn't count.</summary>
	public void SetRGBPixels(int x, int y, int width, int height, int[] pixels, int off) =>
		SetPixels(x, y, width, height, pixels, off, OPAQUE);

	/// <summary>Copies a picture into a part that nothing was drawn of yet.</summary>
	internal void Fill(int x, int y, Picture picture)
	{
		if (!HasPixels)
		{
			Count(Width * Height);
			SetTexture(Machine.Current.Drawing.CreateTexture(Width, Height));
		}
		picture_?.Paste(x, y, picture);
		image_?.Write(x, y, picture);
	}

	/// <summary>Fills the picture with one colour.</summary>
	public void Clear(int color) => Clear(0, 0, Width, Height, color);

	public void Clear(int x, int y, int width, int height, int color)
	{
		if (!HasPixels)
			return;
		Picture part = new(width, height);
		Array.Fill(part.Pixels, color | OpaqueBits);
		Change(x, y, part);
	}

	/// <summary>Smooth between pixels, or not.</summary>
	public void SetFilterMode(Filter filterMode)
	{
		filter_ = OrDefault(filterMode);
		IApplication.OnUiThread(SetUpTexture);
	}

	/// <summary>Repeat the picture beyond its edges, or go on with their pixels.</summary>
	public void SetWrapMode(bool repeat)
	{
		repeat_ = repeat;
		IApplication.OnUiThread(SetUpTexture);
	}

	private void SetPixels(int x, int y, int width, int height, int[] pixels, int off, int opaque)
	{
		if (!HasPixels)
			return;
		Picture part = new(width, height);
		for (int i = 0; i < part.Pixels.Length; i++)
			part.Pixels[i] = pixels[off + i] | opaque;
		Change(x, y, part);
	}

	/// <summary>Are there colours between the pixels when it is drawn larger?</summary>
	private bool IsSmooth => (atlasRegion_ is { } region && region.IsValid() ? region.Atlas.GetImage() : this).filter_ != Filter.Point;

	/// <summary>The picture that holds this one's pixels, and their place in it.</summary>
	private (Picture Picture, PixelRect Area) FindPixels() => atlasRegion_ is { } region && region.IsValid()
		? (region.Atlas.GetImage().Picture, new PixelRect(region.X, region.Y, region.Width, region.Height))
		: (Picture, new PixelRect(0, 0, Width, Height));

	private void Change(int x, int y, Picture part) => IApplication.OnUiThread(() =>
	{
		FinishDrawing();
		translucent_ = null;
		Fill(x, y, part);
	});

	private void SetTexture(ITexture texture)
	{
		image_ = texture;
		SetUpTexture();
	}

	private void SetUpTexture()
	{
		if (image_ == null)
			return;
		image_.Smooth = filter_ is Filter.Bilinear or Filter.Trilinear;
		image_.Even = filter_ == Filter.Even;
		image_.Repeat = repeat_;
	}

	private static int GetNearest(Picture picture, PixelRect area, int x, int y) => picture.Pixels[
		(area.Y + Math.Clamp(y, 0, area.Height - 1)) * picture.Width + area.X + Math.Clamp(x, 0, area.Width - 1)];

	/// <summary>Mixes the four pixels around a point.</summary>
	private static int Mix(Picture picture, PixelRect area, float x, float y)
	{
		int left = (int)MathF.Floor(x);
		int top = (int)MathF.Floor(y);
		return Graphics.ColorToArgb(Vector4.Lerp(MixRow(top), MixRow(top + 1), y - top));

		Vector4 MixRow(int row) => Vector4.Lerp(
			Graphics.ArgbToColor(GetNearest(picture, area, left, row)),
			Graphics.ArgbToColor(GetNearest(picture, area, left + 1, row)),
			x - left);
	}

	private static void CheckInside(int x, int y, int width, int height, int allWidth, int allHeight)
	{
		if (x < 0 || y < 0 || width < 0 || height < 0 || x > allWidth - width || y > allHeight - height)
			throw new ArgumentOutOfRangeException(null, $"({x}, {y}) {width} x {height} isn't inside {allWidth} x {allHeight}");
	}
}
