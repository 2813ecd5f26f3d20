/*
 * Scans an area of a picture once, on construction, into rows of 64-bit words, so that Contains,
 * whose coordinates count from the area's corner, can test many pixels at a time.
 */
using System;
using Host;

namespace zorva.vessa.ui;

/// <summary>Knows through which pixels of a picture something shows, one bit for each.</summary>
internal sealed class TranslucentPixels
{
	private const int BITS = 64;

	private readonly ulong[] pixels_;

	/// <summary>How many words a row has.</summary>
	private readonly int stride_;
	private readonly int width_;
	private readonly int height_;

	public TranslucentPixels(Picture picture, PixelRect area)
	{
		(width_, height_) = (area.Width, area.Height);
		stride_ = (width_ + BITS - 1) / BITS;
		pixels_ = new ulong[stride_ * height_];
		for (int y = 0; y < height_; y++)
		{
			ReadOnlySpan<int> row = picture.Pixels.AsSpan((area.Y + y) * picture.Width + area.X, width_);
			for (int x = 0; x < width_; x++)
			{
				// The shift uses only the low six bits of x, so x = 70 sets bit 6 of word 1.
				if (Image.IsTranslucent(row[x]))
					pixels_[y * stride_ + x / BITS] |= 1ul << x;
			}
		}
	}

	/// <summary>Are there any in a part of the picture?</summary>
	public bool Contains(int left, int top, int right, int bottom)
	{
		(left, top) = (Math.Max(left, 0), Math.Max(top, 0));
		(right, bottom) = (Math.Min(right, width_), Math.Min(bottom, height_));
		// Past this, right is at least 1, so right - 1 is a valid column.
		if (left >= right || top >= bottom)
			return false;
		int first = left / BITS;
		int last = (right - 1) / BITS;
		ulong start = ulong.MaxValue << left;
		// The right edge is exclusive: for 70, the last pixel is bit 5, and shifting by 58 keeps
		// bits 0 to 5.
		ulong end = ulong.MaxValue >> (BITS - 1 - (right - 1) % BITS);
		for (int row = top * stride_; row < bottom * stride_; row += stride_)
		{
			for (int word = first; word <= last; word++)
			{
				// Both masks apply where the part begins and ends in one word.
				ulong mask = (word == first ? start : ulong.MaxValue) & (word == last ? end : ulong.MaxValue);
				if ((pixels_[row + word] & mask) != 0)
					return true;
			}
		}
		return false;
	}
}
