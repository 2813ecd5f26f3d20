using System;
using Host;
using Host.Raylib;
using zorva.vessa.ui;

namespace Tests;

/// <summary>What a paint leaves in the top left corner of the real screen, on white.</summary>
internal sealed class Paper
{
	public const int SIDE = 64;

	private readonly int[] pixels_;

	public Paper(DesktopMachine machine, Action<Graphics> paint)
	{
		Host.Machine.Current = machine;
		machine.Drawing.Clear(Buffers.All, -1);
		Graphics g = new();
		paint(g);
		g.EndGLRender(true);
		Picture = machine.Drawing.Read(new PixelRect(0, 0, SIDE, SIDE));
		pixels_ = Picture.Pixels;
	}

	public Picture Picture { get; }

	/// <summary>Red, green and blue.</summary>
	public int this[int x, int y] => pixels_[y * SIDE + x] & 0xFFFFFF;

	/// <summary>The greatest difference of a colour's part between two pictures.</summary>
	public int Compare(Paper other)
	{
		int most = 0;
		for (int i = 0; i < pixels_.Length; i++)
			for (int shift = 0; shift < 24; shift += 8)
				most = Math.Max(most, Math.Abs((byte)(pixels_[i] >> shift) - (byte)(other.pixels_[i] >> shift)));
		return most;
	}

	/// <summary>An image by a colour for each pixel, from the top left.</summary>
	public static Image MakeImage(int width, int height, params ReadOnlySpan<int> pixels)
	{
		Image image = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Point);
		image.SetARGBPixels(0, 0, width, height, pixels.ToArray(), 0);
		return image;
	}
}
