using System;
using System.Collections.Generic;

namespace Host.Raylib;

/// <summary>A texture that fills with letters, in rows of about equal height.</summary>
internal sealed class GlyphPage
{
	public const int SIDE = 1024;

	/// <summary>Pixels that stay clear around each letter, so that smooth drawing never shows a neighbour.</summary>
	private const int GAP = 1;

	/// <summary>White, so that a smoothly drawn edge doesn't darken.</summary>
	private const int CLEAR = 0x00FFFFFF;

	private readonly List<Row> rows_ = [];
	private int bottom_ = GAP;

	public ITexture Texture { get; }

	public bool IsEmpty => rows_.Count == 0;

	public GlyphPage(IDrawing drawing)
	{
		var picture = new Picture(SIDE, SIDE);
		picture.Pixels.AsSpan().Fill(CLEAR);
		Texture = drawing.CreateTexture(picture);
	}

	public void Clear()
	{
		rows_.Clear();
		bottom_ = GAP;
		Texture.Picture!.Pixels.AsSpan().Fill(CLEAR);
		Texture.Update(new PixelRect(0, 0, SIDE, SIDE));
	}

	/// <summary>Puts a letter on the page and tells where; null when the page is full.</summary>
	public PixelRect? Add(in Ink ink)
	{
		if (FindRow(ink) is not { } index)
			return null;
		var row = rows_[index];
		var area = new PixelRect(row.End, row.Y, ink.Width, ink.Height);
		rows_[index] = row with { End = row.End + ink.Width + GAP };
		var pixels = Texture.Picture!.Pixels;
		for (var y = 0; y < ink.Height; y++)
			for (var x = 0; x < ink.Width; x++)
				pixels[((area.Y + y) * SIDE) + area.X + x] = CLEAR | (ink.Cover[(y * ink.Width) + x] << 24);
		Texture.Update(area);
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
