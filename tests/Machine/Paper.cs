using System;
using System.Linq;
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
		machine.Drawing.Clear(Buffers.All, -1);
		Graphics g = new();
		paint(g);
		g.EndGLRender(true);
		pixels_ = machine.Drawing.Read(new PixelRect(0, 0, SIDE, SIDE)).Pixels;
	}

	/// <summary>Red, green and blue.</summary>
	public int this[int x, int y] => pixels_[y * SIDE + x] & 0xFFFFFF;

	/// <summary>An image by a letter for each pixel: R, G, B, K for black, or a point for none.</summary>
	public static Image MakeImage(string pixels)
	{
		string[] rows = pixels.Split('\n');
		return MakeImage(rows[0].Length, rows.Length, [.. rows.SelectMany(row => row).Select(GetColor)]);
	}

	/// <summary>An image by a colour for each pixel.</summary>
	public static Image MakeImage(int width, int height, params int[] pixels)
	{
		Image image = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Point);
		image.SetARGBPixels(0, 0, width, height, pixels, 0);
		return image;
	}

	/// <summary>The corner's pixels as letters: those of <see cref="MakeImage(string)"/>, or a question mark for another colour.</summary>
	public string Show(int width, int height) => string.Join(
		'\n',
		Enumerable.Range(0, height).Select(y => string.Concat(Enumerable.Range(0, width).Select(x => GetLetter(this[x, y])))));

	/// <summary>The greatest difference of a colour's part between two pictures.</summary>
	public int Compare(Paper other)
	{
		int most = 0;
		for (int i = 0; i < pixels_.Length; i++)
			for (int shift = 0; shift < 24; shift += 8)
				most = Math.Max(most, Math.Abs((byte)(pixels_[i] >> shift) - (byte)(other.pixels_[i] >> shift)));
		return most;
	}

	private static int GetColor(char letter) => letter switch
	{
		'R' => Graphics.RED,
		'G' => Graphics.LIME,
		'B' => Graphics.BLUE,
		'K' => Graphics.BLACK,
		_ => 0,
	};

	private static char GetLetter(int rgb) => (rgb | Graphics.BLACK) switch
	{
		Graphics.RED => 'R',
		Graphics.LIME => 'G',
		Graphics.BLUE => 'B',
		Graphics.BLACK => 'K',
		Graphics.WHITE => '.',
		_ => '?',
	};
}
