using System;
using System.Numerics;

namespace zorva.vessa.ui;

// Colours are packed from the top byte down as alpha, red, green and blue of 0 to 255.
public partial class Graphics
{
	public const int AQUA = unchecked((int)0xFF00FFFF);
	public const int BLACK = unchecked((int)0xFF000000);
	public const int BLUE = unchecked((int)0xFF0000FF);
	public const int FUCHSIA = unchecked((int)0xFFFF00FF);
	public const int GRAY = unchecked((int)0xFF808080);
	public const int GREEN = unchecked((int)0xFF008000);
	public const int LIME = unchecked((int)0xFF00FF00);
	public const int MAROON = unchecked((int)0xFF800000);
	public const int NAVY = unchecked((int)0xFF000080);
	public const int OLIVE = unchecked((int)0xFF808000);
	public const int PURPLE = unchecked((int)0xFF800080);
	public const int RED = unchecked((int)0xFFFF0000);
	public const int SILVER = unchecked((int)0xFFC0C0C0);
	public const int TEAL = unchecked((int)0xFF008080);
	public const int WHITE = -1;
	public const int YELLOW = unchecked((int)0xFFFFFF00);

	private int color_;

	/// <summary>The parts of a colour, each of 0 to 255.</summary>
	public readonly record struct ARGB(int A, int R, int G, int B);

	/// <summary>The named colours are colours already.</summary>
	public static int GetColorOfName(int name) => name;

	/// <summary>Parts beyond 0 to 255 are cut off there.</summary>
	public static int GetColorOfRGB(int r, int g, int b) => GetColorOfRGB(r, g, b, 255);

	/// <inheritdoc cref="GetColorOfRGB(int, int, int)"/>
	public static int GetColorOfRGB(int r, int g, int b, int a) =>
		Math.Clamp(a, 0, 255) << 24 | Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8 | Math.Clamp(b, 0, 255);

	public static ARGB GetColorElements(int argb) => new(argb >> 24 & 255, argb >> 16 & 255, argb >> 8 & 255, argb & 255);

	/// <summary>Red, green, blue and alpha of 0 to 1.</summary>
	public static Vector4 ArgbToColor(int argb) =>
		new Vector4(argb >> 16 & 255, argb >> 8 & 255, argb & 255, argb >> 24 & 255) / 255;

	/// <summary>Red, green and blue of 0 to 1, and an alpha of 1.</summary>
	public static Vector4 RgbToColor(int rgb) => ArgbToColor(rgb | BLACK);

	/// <summary>Packs red, green, blue and alpha of 0 to 1.</summary>
	public static int ColorToArgb(Vector4 color) =>
		GetColorOfRGB(ToByte(color.X), ToByte(color.Y), ToByte(color.Z), ToByte(color.W));

	/// <summary>Packs red, green and blue of 0 to 1 as an opaque colour.</summary>
	public static int ColorToRgb(Vector4 color) => ColorToArgb(color) | BLACK;

	/// <summary>The colour of shapes and texts.</summary>
	public void SetColor(int argb) => color_ = argb;

	public void SetColor(int r, int g, int b) => SetColor(GetColorOfRGB(r, g, b));

	public void SetColor(int r, int g, int b, int a) => SetColor(GetColorOfRGB(r, g, b, a));

	public int GetColor() => color_;

	// The small addend keeps a part that was divided by 255 from falling to the value below.
	private static int ToByte(float part) => (int)(part * 255 + 0.001f);
}
