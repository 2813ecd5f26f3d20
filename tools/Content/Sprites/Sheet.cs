using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Host;

namespace Content.Sprites;

/// <summary>A picture and the table that names its pieces.</summary>
internal sealed class Sheet
{
	public const string SHADOWS = "shadows";
	private const string HEADER = "name\tx\ty\twidth\theight\tanchor x\tanchor y\tshadow";

	private readonly OrderedDictionary<string, Piece> pieces_ = [];
	private readonly byte[]? file_;

	public Sheet(Picture picture) => Picture = picture;

	/// <param name="picture">The PNG file.</param>
	/// <param name="table">The text of its table.</param>
	/// <param name="file">The table's name, for errors.</param>
	public Sheet(byte[] picture, string table, string file)
		: this(Png.Decode(picture) ?? throw new ContentException(file, "the picture beside it is no PNG file, or a damaged one"))
	{
		file_ = picture;
		SourceLine[] lines = [.. SourceLine.Read(file, table)];
		if (lines.Length > 0 && lines[0].Text != HEADER)
			throw lines[0].Error($"a sheet's first line is \"{HEADER}\"");
		foreach (SourceLine line in lines.Skip(1))
		{
			string[] cells = line.Text.Split('\t');
			int[] numbers = [.. cells.Skip(1).Take(6).Where(cell => int.TryParse(cell, out _)).Select(int.Parse)];
			if (numbers is not [int x, int y, int width, int height, int anchorX, int anchorY])
				throw line.Error("a piece needs its name, x, y, width, height, anchor x and anchor y");
			if (x < 0 || y < 0 || width < 1 || height < 1 || x > Picture.Width - width || y > Picture.Height - height)
				throw line.Error($"{cells[0]} isn't inside the picture");
			if (!TryAdd(cells[0], new PixelRect(x, y, width, height), anchorX, anchorY, cells.ElementAtOrDefault(7) ?? ""))
				throw line.Error($"{cells[0]} is there already");
		}
	}

	public Picture Picture { get; }

	/// <summary>Pieces that Japanese players see in place of those of the same names here. Null without any.</summary>
	public Sheet? Japanese { get; init; }

	/// <summary>The PNG file.</summary>
	public byte[] File => file_ ?? Png.Encode(Picture);
	public IEnumerable<Piece> Pieces => pieces_.Values;

	public Piece? Find(string name) => pieces_.GetValueOrDefault(name);

	/// <returns>False when there is a piece of that name already.</returns>
	public bool TryAdd(string name, PixelRect place, int anchorX, int anchorY, string shadow = "") =>
		pieces_.TryAdd(name, new Piece(this, name, place, anchorX, anchorY, shadow));

	public string ToTable()
	{
		StringBuilder table = new(HEADER + "\n");
		foreach (Piece piece in Pieces)
		{
			PixelRect place = piece.Place;
			table.Append(
				$"{piece.Name}\t{place.X}\t{place.Y}\t{place.Width}\t{place.Height}\t{piece.AnchorX}\t{piece.AnchorY}\t{piece.Shadow}\n");
		}
		return table.ToString();
	}

	/// <summary>Copies a piece into another picture.</summary>
	public static void Copy(Piece piece, Picture to, int x, int y)
	{
		for (int row = 0; row < piece.Place.Height; row++)
		{
			piece.Sheet.Picture.Pixels
				.AsSpan((piece.Place.Y + row) * piece.Sheet.Picture.Width + piece.Place.X, piece.Place.Width)
				.CopyTo(to.Pixels.AsSpan((y + row) * to.Width + x));
		}
	}
}
