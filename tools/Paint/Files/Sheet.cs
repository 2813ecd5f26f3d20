using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

namespace Paint;

/// <summary>
/// Sprites in one picture, NAME.png, and a table beside it, NAME.tsv, with a line for each: where it lies in the
/// picture, its anchor (the point that comes on the spot where it stands, from the sprite's upper left corner), and the
/// sprite of the sheet "shadows" that lies under it. Frames of one thing end in -0, -1 and so on.
/// </summary>
/// <param name="shadows">Takes the shadows; things of one build share theirs.</param>
/// <param name="pixel">All painted pixels become this one; without it, each shows its colour.</param>
/// <param name="gap">Between sprites.</param>
internal sealed class Sheet(Sheet? shadows = null, uint? pixel = null, int gap = 1)
{
	/// <summary>The ground shows through.</summary>
	public static readonly uint SHADOW = Bitmap.Pixel(Colour.Ink, 77);

	private const int LONGEST_ROW = 512;

	private readonly List<Entry> entries_ = [];

	/// <summary>Where the next sprite goes.</summary>
	private int x_;
	private int y_;

	/// <summary>Where the next row goes.</summary>
	private int nextY_;

	/// <summary>Does snow lie on its sprites?</summary>
	public bool HasSnow { get; init; }

	/// <summary>Adds a picture as large as it is, with its anchor in the upper left corner.</summary>
	public void Add(string name, Picture picture) => Add(new Entry(name, picture, 0, 0));

	/// <summary>
	/// Adds a sprite, without the empty space around it unless it is to stay <paramref name="whole"/>.
	/// </summary>
	public void Add(string name, Sprite sprite, bool whole = false)
	{
		if (HasSnow && sprite.Snowed is { } snowed)
			sprite = snowed;
		else if (HasSnow)
			sprite.Snow();
		Entry entry = new(name, sprite, sprite.Anchor.X, sprite.Anchor.Y);
		Entry shadow = entry with { Picture = sprite.Shadow };
		Add((whole ? entry : entry.Trimmed()) with { Shadow = shadows?.Share(shadow) });
	}

	/// <summary>
	/// Adds a sprite with its shadow in the same picture, for code that draws it in one piece. What a shadow lies on shows through.
	/// </summary>
	public void AddGrounded(string name, Sprite sprite) =>
		Add(new Entry(name, sprite, sprite.Anchor.X, sprite.Anchor.Y) { Ground = sprite.Shadow }.Trimmed());

	/// <summary>A full row ends by itself; this ends one before.</summary>
	public void EndRow()
	{
		x_ = 0;
		y_ = nextY_;
	}

	/// <summary>Writes both files.</summary>
	public void Save(string folder, string name)
	{
		Bitmap picture = ToBitmap();
		string path = Path.Combine(folder, $"{name}.png");
		// Another machine may pack the same pixels into other bytes. That is no reason for a new file.
		if (!Holds(path, picture))
			File.WriteAllBytes(path, Png.Write(picture));
		File.WriteAllText(Path.Combine(folder, $"{name}.tsv"), ToTable());
	}

	public Bitmap ToBitmap()
	{
		Bitmap bitmap = new(Width, nextY_ - gap);
		foreach (Entry entry in entries_)
		{
			foreach (var (x, y, _) in entry.Ground?.Pixels() ?? [])
				bitmap.Pixels[(entry.Y + y) * bitmap.Width + entry.X + x] = SHADOW;
			foreach (var (x, y, colour) in entry.Picture.Pixels())
				bitmap.Pixels[(entry.Y + y) * bitmap.Width + entry.X + x] = pixel ?? Bitmap.Pixel(colour);
		}
		return bitmap;
	}

	/// <summary>The sprites as they are to be judged: on grass, with a person.</summary>
	public Picture ToProof()
	{
		Picture proof = new(Width + gap, nextY_ + 30, Colour.Grass3);
		foreach (Entry entry in entries_)
		{
			if (shadows?.entries_.Find(other => other.Name == entry.Shadow) is { } shadow)
			{
				int left = entry.X + entry.AnchorX - shadow.AnchorX;
				int top = entry.Y + entry.AnchorY - shadow.AnchorY;
				foreach (var (x, y, _) in shadow.Picture.Pixels())
					proof.Darken(left + x, top + y, 1, 1);
			}
			foreach (var (x, y, _) in entry.Ground?.Pixels() ?? [])
				proof.Darken(entry.X + x, entry.Y + y, 1, 1);
			proof.Paste(entry.Picture, entry.X, entry.Y);
		}
		proof.Stand((Cast.Camper.Paint(), 12, proof.Height - 4));
		return proof;
	}

	public string ToTable()
	{
		StringBuilder table = new("name\tx\ty\twidth\theight\tanchor x\tanchor y\tshadow\n");
		foreach (Entry entry in entries_)
			table.AppendJoin('\t',
				entry.Name, entry.X, entry.Y, entry.Picture.Width, entry.Picture.Height, entry.AnchorX, entry.AnchorY,
				entry.Shadow).Append('\n');
		return $"{table}";
	}

	private int Width => entries_.Max(entry => entry.X + entry.Picture.Width);

	private static bool Holds(string path, Bitmap picture)
	{
		if (!File.Exists(path))
			return false;
		try
		{
			return Png.Read(File.ReadAllBytes(path)).Shows(picture);
		}
		catch (InvalidDataException)
		{
			return false;
		}
	}

	private void Add(Entry entry)
	{
		if (entries_.Any(other => other.Name == entry.Name))
			throw new ArgumentException($"Two sprites have the name \"{entry.Name}\".");
		if (x_ + entry.Picture.Width > LONGEST_ROW)
			EndRow();
		entries_.Add(entry with { X = x_, Y = y_ });
		x_ += entry.Picture.Width + gap;
		nextY_ = Math.Max(nextY_, y_ + entry.Picture.Height + gap);
	}

	/// <summary>The name of this shadow, which is that of the first thing that cast it.</summary>
	private string? Share(Entry shadow)
	{
		if (!shadow.Picture.Pixels().Any())
			return null;
		shadow = shadow.Trimmed();
		if (entries_.Find(shadow.LooksLike) is { } same)
			return same.Name;
		Add(shadow);
		return shadow.Name;
	}

	private sealed record Entry(string Name, Picture Picture, int AnchorX, int AnchorY)
	{
		public int X { get; init; }
		public int Y { get; init; }
		public string? Shadow { get; init; }

		/// <summary>A shadow that is part of the picture, and as large.</summary>
		public Picture? Ground { get; init; }

		public bool LooksLike(Entry other) =>
			(AnchorX, AnchorY) == (other.AnchorX, other.AnchorY) && Picture.Pixels().SequenceEqual(other.Picture.Pixels());

		public Entry Trimmed()
		{
			Picture all = new(Picture.Width, Picture.Height);
			all.Paste(Picture, 0, 0);
			if (Ground != null)
				all.Paste(Ground, 0, 0);
			var (x, y, width, height) = all.Bounds();
			return this with
			{
				Picture = Picture.Cut(x, y, width, height),
				Ground = Ground?.Cut(x, y, width, height),
				AnchorX = AnchorX - x,
				AnchorY = AnchorY - y,
			};
		}
	}
}
