using System;
using Host;
using zorva.vessa.type;

namespace zorva.vessa.ui;

// How much shows through a picture. Drawing chooses its way by it.
public partial class Image
{
	/// <summary>Nothing shows through.</summary>
	public const int ALPHATYPE_OPAQUE = 0;

	/// <summary>Every pixel is opaque or not there.</summary>
	public const int ALPHATYPE_ALPHATEST = 1;

	/// <summary>Something shows through wherever there is anything.</summary>
	public const int ALPHATYPE_TRANSPARENT = 2;

	/// <summary>Something shows through some pixels, and others are opaque.</summary>
	public const int ALPHATYPE_OPATRANS = 3;

	/// <summary>The pixels haven't been looked at yet.</summary>
	private const int ALPHATYPE_UNKNOWN = -1;

	/// <summary>Alpha up to here, below 0.01 of 1, is nothing.</summary>
	private const int CLEAR = 2;

	private int alphaType_ = ALPHATYPE_UNKNOWN;

	/// <summary>Null until a part is asked for, and when pixels have changed.</summary>
	private TranslucentPixels translucent_;

	/// <summary>0 to 255 for the whole picture.</summary>
	public int Alpha { get; private set; } = 255;

	public int GetAlpha() => Alpha;

	/// <summary>Gives all pixels the same alpha.</summary>
	public void SetAlpha(int alpha) =>
		IApplication.OnUiThread(() =>
		{
			if (alpha == Alpha || Picture is not { } picture)
				return;
			Alpha = alpha;
			int bits = Math.Clamp(alpha, 0, 255) << 24 | OpaqueBits;
			foreach (ref int pixel in picture.Pixels.AsSpan())
				pixel = pixel & ~OPAQUE | bits;
			Change(0, 0, picture);
			if (alpha >= 255)
				alphaType_ = ALPHATYPE_UNKNOWN;
			else if (alphaType_ is ALPHATYPE_OPAQUE or ALPHATYPE_ALPHATEST)
				alphaType_ = ALPHATYPE_TRANSPARENT;
		});

	/// <summary>One of <c>ALPHATYPE_*</c>. A picture whose pixels aren't loaded counts as opaque until they are.</summary>
	public int GetAlphaType()
	{
		if (Alpha < 255)
			return Alpha <= 0 ? ALPHATYPE_ALPHATEST : ALPHATYPE_TRANSPARENT;
		if (alphaType_ == ALPHATYPE_UNKNOWN && target_ == null && FindPixels() is ({ } picture, var area))
			alphaType_ = Classify(picture, area);
		return alphaType_ == ALPHATYPE_UNKNOWN ? ALPHATYPE_OPAQUE : alphaType_;
	}

	public void SetAlphaType(int alphaType) => alphaType_ = alphaType;

	/// <summary>
	/// One of <c>ALPHATYPE_*</c>, for what is drawn of a part. Only parts with translucent pixels need their place in the order of
	/// drawing, and one such pixel shouldn't send a whole sheet there.
	/// </summary>
	/// <param name="part">In pixels.</param>
	internal int GetAlphaType(in RectF part)
	{
		int type = GetAlphaType();
		// Between a smooth picture's opaque pixels and the others there are translucent ones that it doesn't have.
		if (type != ALPHATYPE_OPATRANS || IsSmooth)
			return type;
		if (translucent_ == null && FindPixels() is ({ } picture, var area))
			translucent_ = new TranslucentPixels(picture, area);
		return translucent_?.Contains((int)part.X, (int)part.Y, (int)MathF.Ceiling(part.Right), (int)MathF.Ceiling(part.Bottom)) == false
			? ALPHATYPE_ALPHATEST
			: type;
	}

	/// <summary>Finds out what drawing will ask, before the pixels leave the memory.</summary>
	internal void KeepAlpha() => GetAlphaType(default(RectF));

	internal static bool IsTranslucent(int pixel) => pixel >>> 24 is > CLEAR and < 255;

	/// <summary>Switches the alpha channel on or off. Switched on, <see cref="TransparentColor"/> isn't there any more.</summary>
	public void SetTransparentEnabled(bool enabled)
	{
		if (Picture is not { } picture)
			return;
		if (enabled)
		{
			if (!IsAlphaFormat(format_))
				format_ = Format.ARGB32;
			foreach (ref int pixel in picture.Pixels.AsSpan())
				if ((pixel | OPAQUE) == (TransparentColor | OPAQUE))
					pixel &= ~OPAQUE;
			if (alphaType_ == ALPHATYPE_OPAQUE)
				alphaType_ = ALPHATYPE_ALPHATEST;
		}
		else
		{
			format_ = Format.RGB24;
			foreach (ref int pixel in picture.Pixels.AsSpan())
				pixel |= OPAQUE;
			alphaType_ = ALPHATYPE_OPAQUE;
		}
		Change(0, 0, picture);
	}

	private static int Classify(Picture picture, PixelRect area)
	{
		bool clear = false;
		bool partial = false;
		bool opaque = false;
		for (int row = area.Y; row < area.Y + area.Height; row++)
		{
			foreach (int pixel in picture.Pixels.AsSpan(row * picture.Width + area.X, area.Width))
			{
				int alpha = pixel >>> 24;
				clear |= alpha <= CLEAR;
				partial |= IsTranslucent(pixel);
				opaque |= alpha == 255;
			}
		}
		return partial ? opaque ? ALPHATYPE_OPATRANS : ALPHATYPE_TRANSPARENT
			: clear ? ALPHATYPE_ALPHATEST
			: ALPHATYPE_OPAQUE;
	}
}
