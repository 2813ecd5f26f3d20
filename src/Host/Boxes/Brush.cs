using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Host.Boxes;

/// <summary>Paints large pixels, each several of the window's, and letters of any size.</summary>
internal sealed class Brush(IMachine machine) : IDisposable
{
	/// <summary>What the corners of a rounded rectangle lack in their rows, by the corner's size.</summary>
	private static readonly int[][] CUTS = [[], [1], [2, 1], [3, 1, 1], [4, 2, 1, 1]];

	private readonly IMesh mesh_ = machine.Drawing.CreateMesh();
	private readonly List<Vertex> vertices_ = [];
	private readonly List<int> indices_ = [];
	private ITexture? texture_;
	private Vector2 origin_;
	private PixelRect? clip_;

	/// <summary>Pixels of the window in a painted one.</summary>
	public int Scale { get; private set; } = 1;

	/// <summary>Nothing is painted outside, until it is null again.</summary>
	public PixelRect? Clip
	{
		set
		{
			Finish();
			clip_ = value is { } area
				? new PixelRect((int)origin_.X + area.X * Scale, (int)origin_.Y + area.Y * Scale, area.Width * Scale, area.Height * Scale)
				: null;
		}
	}

	/// <summary>Places that follow count from here, in pixels of the window.</summary>
	public void Start(int scale, float x, float y)
	{
		Scale = scale;
		origin_ = new Vector2(x, y);
	}

	public void Fill(int x, int y, int width, int height, int colour) =>
		Quad(null, new Vector2(x, y) * Scale, new Vector2(width, height) * Scale, Vector2.Zero, Vector2.Zero, colour);

	/// <summary>A rectangle in pixels of the window.</summary>
	public void Mark(float x, float y, float width, float height, int colour) =>
		Quad(null, new Vector2(x, y), new Vector2(width, height), Vector2.Zero, Vector2.Zero, colour);

	/// <summary>A rectangle with its corners cut by up to 4 pixels.</summary>
	public void Round(int x, int y, int width, int height, int corner, int colour)
	{
		int[] cuts = CUTS[corner];
		for (int row = 0; row < corner; row++)
		{
			Fill(x + cuts[row], y + row, width - 2 * cuts[row], 1, colour);
			Fill(x + cuts[row], y + height - 1 - row, width - 2 * cuts[row], 1, colour);
		}
		Fill(x, y + corner, width, height - 2 * corner, colour);
	}

	/// <summary>A picture over the whole window, which cuts what has another shape.</summary>
	public void Cover(ITexture picture, int colour)
	{
		Vector2 window = new(machine.Window.Width, machine.Window.Height);
		Vector2 size = new(picture.Width, picture.Height);
		size *= MathF.Max(window.X / size.X, window.Y / size.Y);
		Quad(picture, (window - size) / 2 - origin_, size, Vector2.Zero, Vector2.One, colour);
	}

	/// <summary>Width of a text in pixels of the window.</summary>
	public int Measure(ReadOnlySpan<char> text, int size, GlyphStyle style = GlyphStyle.Plain)
	{
		int width = 0;
		int before = 0;
		foreach (Rune letter in text.EnumerateRunes())
			width += machine.Glyphs.GetNext(ref before, letter.Value, size, style).Advance;
		return width;
	}

	/// <summary>Writes a line whose left top corner is given in pixels of the window.</summary>
	public void Write(string text, float x, float y, int size, int colour, GlyphStyle style = GlyphStyle.Plain)
	{
		int before = 0;
		foreach (Rune letter in ReadingOrder.Arrange(text.AsMemory()).Span.EnumerateRunes())
		{
			Glyph glyph = machine.Glyphs.GetNext(ref before, letter.Value, size, style);
			if (glyph.Page != null)
			{
				Vector2 page = new(glyph.Page.Width, glyph.Page.Height);
				Vector2 start = new(glyph.Area.X, glyph.Area.Y);
				Vector2 extent = new(glyph.Area.Width, glyph.Area.Height);
				Quad(glyph.Page, new Vector2(MathF.Round(x) + glyph.X, MathF.Round(y) + glyph.Y), extent, start / page, (start + extent) / page, colour);
			}
			x += glyph.Advance;
		}
	}

	/// <summary>Draws what is still waiting.</summary>
	public void Finish()
	{
		if (indices_.Count == 0)
			return;
		Matrix4x4 pixels = Matrix4x4.CreateScale(2f / machine.Window.Width, -2f / machine.Window.Height, 1);
		pixels.Translation = new Vector3(-1, 1, 0);
		mesh_.Set(CollectionsMarshal.AsSpan(vertices_), CollectionsMarshal.AsSpan(indices_));
		machine.Drawing.Draw(mesh_, 0, -1, texture_, pixels, new DrawState { Clip = clip_ });
		vertices_.Clear();
		indices_.Clear();
	}

	public void Dispose() => mesh_.Dispose();

	private void Quad(ITexture? texture, Vector2 place, Vector2 size, Vector2 from, Vector2 to, int colour)
	{
		if (texture != texture_)
			Finish();
		texture_ = texture;
		place += origin_;
		int first = vertices_.Count;
		vertices_.Add(new Vertex(new Vector3(place, 0), from, colour));
		vertices_.Add(new Vertex(new Vector3(place.X + size.X, place.Y, 0), new Vector2(to.X, from.Y), colour));
		vertices_.Add(new Vertex(new Vector3(place + size, 0), to, colour));
		vertices_.Add(new Vertex(new Vector3(place.X, place.Y + size.Y, 0), new Vector2(from.X, to.Y), colour));
		indices_.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
	}
}
