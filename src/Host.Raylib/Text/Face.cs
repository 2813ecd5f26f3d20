using System;

namespace Host.Raylib;

/// <summary>A font that draws its characters at any size.</summary>
internal abstract class Face(FontFile file)
{
	/// <summary>Sides of a letter's square in dots; fonts without dots keep to the same proportions.</summary>
	public const int DOTS = 16;

	/// <summary>Dots above the base line.</summary>
	private const int DOTS_ABOVE = 14;

	protected FontFile File { get; } = file;

	public bool Has(int codePoint) => File.Has(codePoint);
	public abstract Letter Draw(int codePoint, int size);

	/// <summary>Width of a stroke and of the gap between two letters.</summary>
	public static int Dot(int size) => Math.Max(1, (size + (DOTS / 2)) / DOTS);

	/// <summary>Pixels from the top of a line to its base line.</summary>
	public static int Ascent(int size) => Scale(DOTS_ABOVE, size);

	/// <summary>Dots in pixels, rounded.</summary>
	protected static int Scale(int dots, int size) => ((dots * size) + (DOTS / 2)) >> 4;
}
