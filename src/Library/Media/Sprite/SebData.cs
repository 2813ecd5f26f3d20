using System;
using System.Linq;
using zorva.vessa.type;

namespace zorva.vessa.ui;

/// <summary>
/// What a sprite file holds. Each layer has key records, sorted by their frames: it shows from its first to its last one, and
/// glides from key to key.
/// </summary>
public sealed class SebData
{
	public static readonly SebData Empty = new(0, []);

	/// <param name="maxFrame">Number of frames.</param>
	/// <param name="layers">The key records of each layer.</param>
	/// <param name="pixelRects">
	/// Rectangles of the first frames, where layouts and touches need others than what is drawn; or null.
	/// </param>
	public SebData(int maxFrame, int[][][] layers, Rect[] pixelRects = null)
	{
		MaxFrame = maxFrame;
		Layers = layers;
		BoundingRects = new Rect[maxFrame];
		int[] sprite = new int[Seb.SP_END];
		for (int frame = 0; frame < maxFrame; frame++)
			BoundingRects[frame] = GetBoundingRect(frame, sprite);
		BoundingRect = Unite(BoundingRects);
		if (pixelRects != null)
			PixelRects = [.. pixelRects.Take(maxFrame), .. BoundingRects.Skip(pixelRects.Length)];
		PixelRect = Unite(PixelRects ?? BoundingRects);
	}

	public int MaxFrame { get; }

	/// <summary>Layer, key, and the values of the record in the order of <see cref="Seb"/>'s <c>SP_*</c>.</summary>
	public int[][][] Layers { get; }

	/// <summary>What is drawn in each frame.</summary>
	public Rect[] BoundingRects { get; }

	/// <summary>What is drawn in all frames together.</summary>
	public Rect BoundingRect { get; }

	/// <summary>For layouts and touches; null when <see cref="BoundingRects"/> serve.</summary>
	public Rect[] PixelRects { get; }
	public Rect PixelRect { get; }

	/// <summary>Writes what a layer shows in a frame into a record.</summary>
	/// <param name="flipU">Turned round from left to right, about the sprite's origin.</param>
	/// <param name="flipV">Turned upside down.</param>
	/// <param name="sprite">Stays as it is when the layer shows nothing.</param>
	/// <returns>Does it show anything?</returns>
	public bool Find(int frame, int layer, bool flipU, bool flipV, int[] sprite)
	{
		int[][] keys = Layers[layer];
		if (keys.Length == 0 || frame < keys[0][Seb.SP_FRAME_NO] || frame > keys[^1][Seb.SP_FRAME_NO])
			return false;
		int at = FindKey(keys, frame);
		Copy(keys[at], flipU, flipV, sprite);
		int span = sprite[Seb.SP_FRAME_NO];
		if (span == frame)
			return true;
		int x = sprite[Seb.SP_TRANS_X];
		int y = sprite[Seb.SP_TRANS_Y];
		Copy(keys[at - 1], flipU, flipV, sprite);
		int gone = frame - sprite[Seb.SP_FRAME_NO];
		span -= sprite[Seb.SP_FRAME_NO];
		sprite[Seb.SP_FRAME_NO] = frame;
		Glide(ref sprite[Seb.SP_TRANS_X], x);
		Glide(ref sprite[Seb.SP_TRANS_Y], y);
		return true;

		// In steps of 1/4096, always rounded towards the start.
		void Glide(ref int from, int to) => from += gone * ((to - from) * 4096 / span) / 4096;
	}

	/// <summary>The position of a length that is turned round about 0. An odd length comes out one off.</summary>
	public static int Flip(int position, int size) => -size / 2 * 2 - position;

	/// <summary>The first key that isn't before a frame.</summary>
	private static int FindKey(int[][] keys, int frame)
	{
		int low = 0;
		for (int high = keys.Length - 1; low < high;)
		{
			int middle = (low + high) / 2;
			if (keys[middle][Seb.SP_FRAME_NO] < frame)
				low = middle + 1;
			else
				high = middle;
		}
		return low;
	}

	private static void Copy(int[] key, bool flipU, bool flipV, int[] sprite)
	{
		key.CopyTo(sprite, 0);
		if (flipU)
			Flip(sprite, Seb.SP_TRANS_X, Seb.SP_U, Seb.SP_W, Seb.SP_REVERS_U);
		if (flipV)
			Flip(sprite, Seb.SP_TRANS_Y, Seb.SP_V, Seb.SP_H, Seb.SP_REVERS_V);
	}

	private static void Flip(int[] sprite, int position, int source, int size, int reverse)
	{
		sprite[reverse] ^= 1;
		if (sprite[Seb.SP_TEX_ID] == Seb.TEXID_HIDELINE)
		{
			// Its source and size are the ways of two lines from the position.
			sprite[position] *= -1;
			sprite[source] *= -1;
			sprite[size] *= -1;
		}
		else
			sprite[position] = Flip(sprite[position], sprite[size]);
	}

	private Rect GetBoundingRect(int frame, int[] sprite)
	{
		Rect all = Rect.Null;
		for (int layer = 0; layer < Layers.Length; layer++)
		{
			if (Find(frame, layer, false, false, sprite)
				&& sprite[Seb.SP_TEX_ID] is not (Seb.TEXID_NONE or Seb.TEXID_HIDELINE or Seb.TEXID_HIDERECT))
				all = Unite(all, new Rect(
					sprite[Seb.SP_TRANS_X], sprite[Seb.SP_TRANS_Y], sprite[Seb.SP_W], sprite[Seb.SP_H]));
		}
		return all.IsEmpty ? default : all;
	}

	private static Rect Unite(Rect[] rects)
	{
		Rect all = Rect.Null;
		foreach (Rect rect in rects)
			all = Unite(all, rect);
		return all.IsEmpty ? default : all;
	}

	private static Rect Unite(Rect a, Rect b)
	{
		if (a.IsEmpty)
			return b;
		int left = Math.Min(a.X, b.X);
		int top = Math.Min(a.Y, b.Y);
		return new Rect(left, top, Math.Max(a.Right, b.Right) - left, Math.Max(a.Bottom, b.Bottom) - top);
	}
}
