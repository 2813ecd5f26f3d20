using System;
using System.Collections.Generic;

namespace Host.Raylib;

/// <summary>A texture that fills with letters, in rows of about equal height.</summary>
internal sealed class GlyphPage(IDrawing drawing)
{
	public const int SIDE = 1024;

	/// <summary>Pixels that stay clear around each letter, so that smooth drawing never shows a neighbour.</summary>
	private const int GAP = 1;

	/// <summary>White, so that a smoothly drawn edge doesn't darken.</summary>
	private const int CLEAR = 0x00FFFFFF;

	private readonly List<Row> rows_ = [];
	private int bottom_ = GAP;

	public ITexture Texture { get; } = drawing.CreateTexture(SIDE, SIDE);

	public bool IsEmpty => rows_.Count == 0;

	public void Clear()
	{
		rows_.Clear();
		bottom_ = GAP;
	}

	/// <summary>Puts a letter on the page and tells where; null when the page is full.</summary>
	public PixelRect? Add(in Ink ink)
	{
		if (FindRow(ink) is not { } index)
			return null;
		var row = rows_[index];
		var area = new PixelRect(row.End, row.Y, ink.Width, ink.Height);
		rows_[index] = row with { End = row.End + ink.Width + GAP };
		var letter = new Picture(ink.Width + (GAP * 2), ink.Height + (GAP * 2));
		letter.Pixels.AsSpan().Fill(CLEAR);
		for (var y = 0; y < ink.Height; y++)
			for (var x = 0; x < ink.Width; x++)
				letter.Pixels[((GAP + y) * letter.Width) + GAP + x] |= ink.Cover[(y * ink.Width) + x] << 24;
		Texture.Write(area.X - GAP, area.Y - GAP, letter);
		return area;
	}

	private int? FindRow(in Ink ink)
	{
		for (var i = 0; i < rows_.Count; i++)
			if (rows_[i].Height >= ink.Height && rows_[i].Height <= ink.Height * 5 / 4 && rows_[i].End + ink.Width + GAP <= SIDE)
				return i;
		if (bottom_ + ink.Height + GAP > SIDE || ink.Width + (GAP * 2) > SIDE)
			return null;
		rows_.Add(new Row(bottom_, ink.Height, GAP));
		bottom_ += ink.Height + GAP;
		return rows_.Count - 1;
	}

	private readonly record struct Row(int Y, int Height, int End);
}
