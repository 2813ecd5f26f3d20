using System;
using System.Numerics;

namespace zorva.vessa.ui;

/// <summary>The drawing context.</summary>
public class Graphics
{
	/// <summary>Packs red, green, blue and alpha of 0 to 1.</summary>
	public static int ColorToArgb(Vector4 color) =>
		GetColorOfRGB(ToByte(color.X), ToByte(color.Y), ToByte(color.Z), ToByte(color.W));

	public static Vector4 ArgbToColor(int argb) =>
		new((argb >> 16 & 255) / 255f, (argb >> 8 & 255) / 255f, (argb & 255) / 255f, (argb >> 24 & 255) / 255f);

	public static int GetColorOfRGB(int r, int g, int b) => GetColorOfRGB(r, g, b, 255);

	public static int GetColorOfRGB(int r, int g, int b, int a) =>
		Math.Clamp(a, 0, 255) << 24 | Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8 | Math.Clamp(b, 0, 255);

	public void SetColor(int c)
	{
	}

	public void SetColor(int r, int g, int b) => SetColor(GetColorOfRGB(r, g, b));

	public void SetColor(int r, int g, int b, int a) => SetColor(GetColorOfRGB(r, g, b, a));

	public void FillRect(float x, float y, float width, float height)
	{
	}

	public void PushFont(int fontSize)
	{
	}

	public void PopFont()
	{
	}

	/// <summary>In pixels, in the current font.</summary>
	public int StringWidth(string text) => 0;

	public void DrawString(string str, float x, float y)
	{
	}

	// The small addend keeps a component that was divided by 255 from falling to the value below.
	private static int ToByte(float component) => (int)(component * 255 + 0.001f);
}
