using System.Collections.Generic;
using System.Linq;
using Host;

namespace Content.Sprites;

/// <summary>
/// What a pack's picture holds in one place: a piece, or one for each of the pack's lists of pictures, with their anchors on the
/// same spot.
/// </summary>
internal sealed class Cell
{
	/// <param name="name">As a source names it.</param>
	/// <param name="pieces">One for each list.</param>
	public Cell(string name, IReadOnlyList<Piece> pieces, Scale scale)
	{
		Name = name;
		Scale = scale;
		Pieces = pieces;
		JapanesePieces = [.. pieces.Select(piece => piece.Sheet.Japanese?.Find(piece.Name) ?? piece)];
		Piece[] all = [.. pieces, .. JapanesePieces];
		AnchorX = all.Max(piece => piece.AnchorX);
		AnchorY = all.Max(piece => piece.AnchorY);
		Place = new PixelRect(
			0, 0, AnchorX + all.Max(piece => piece.Place.Width - piece.AnchorX),
			AnchorY + all.Max(piece => piece.Place.Height - piece.AnchorY));
	}

	/// <param name="name">As a source names it.</param>
	/// <param name="picture">Number of a picture that has it already.</param>
	/// <param name="place">Where it has it.</param>
	public Cell(string name, IReadOnlyList<Piece> pieces, int picture, PixelRect place, int anchorX, int anchorY) =>
		(Name, Pieces, Picture, Place, AnchorX, AnchorY, Scale) = (name, pieces, picture, place, anchorX, anchorY, Scale.One);

	public string Name { get; }

	public IReadOnlyList<Piece> Pieces { get; }

	/// <summary>The pieces that Japanese players see; those of all others where they have none of their own.</summary>
	public IReadOnlyList<Piece> JapanesePieces { get; } = [];

	/// <summary>That of the picture that it needs.</summary>
	public Scale Scale { get; }
	public int AnchorX { get; }
	public int AnchorY { get; }

	/// <summary>Number of the picture that has it, and where.</summary>
	public int Picture { get; set; }
	public PixelRect Place { get; set; }

	/// <summary>Paints one of its pieces into its picture.</summary>
	public void Paint(Picture to, Piece piece)
	{
		Sheet.Copy(piece, to, Place.X + AnchorX - piece.AnchorX, Place.Y + AnchorY - piece.AnchorY);
	}
}
