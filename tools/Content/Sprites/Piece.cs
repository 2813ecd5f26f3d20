using Host;

namespace Content.Sprites;

/// <summary>A named part of a sheet.</summary>
/// <param name="AnchorX">With <paramref name="AnchorY"/>, the pixel of the piece that comes on the spot where it is drawn.</param>
/// <param name="Shadow">Name of its shadow in the sheet of shadows; empty for none.</param>
internal sealed record Piece(Sheet Sheet, string Name, PixelRect Place, int AnchorX, int AnchorY, string Shadow);
