namespace Host.Raylib;

/// <summary>A font that draws its characters at any size.</summary>
internal abstract class Face
{
	/// <summary>Fonts without dots keep to the same proportions.</summary>
	public static readonly DotGrid GRID = new(16, Thin: true);

	/// <summary>Dots above the base line.</summary>
	private const int DOTS_ABOVE = 14;

	public abstract bool Has(int codePoint);
	public abstract Letter Draw(int codePoint, int size);

	/// <summary>Pixels from the top of a line to its base line.</summary>
	public static int Ascent(int size) => GRID.Scale(DOTS_ABOVE, size);
}
