using System.Collections.Generic;
using Host;

namespace Content.Sprites;

/// <summary>
/// A layout that several pictures share, so that a sprite can be drawn with any of them: cells of one size, each for a pose of
/// whoever the picture shows.
/// </summary>
/// <param name="AnchorX">With <paramref name="AnchorY"/>, the anchor of all cells.</param>
/// <param name="Slots">The poses, row by row. "sit/stand" takes the second where nobody painted the first.</param>
internal sealed record Grid(
	string Name, int CellWidth, int CellHeight, int AnchorX, int AnchorY, int Columns, IReadOnlyList<string> Slots)
{
	public int Width => Columns * CellWidth;
	public int Height => (Slots.Count + Columns - 1) / Columns * CellHeight;

	public PixelRect GetPlace(int slot) =>
		new(slot % Columns * CellWidth, slot / Columns * CellHeight, CellWidth, CellHeight);
}
