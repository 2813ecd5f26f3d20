using System;
using zorva.vessa.type;

namespace zorva.vessa.ui;

/// <summary>A sprite that texts can show among their letters. It is laid out for letters that are 12 pixels high.</summary>
public class Pictograph(string key, Seb seb, int frame, int wait, int x, int y, int margin, int scale, bool enableColor)
{
	/// <summary>Shows all frames, one after the other.</summary>
	public const int LOOP = -1;

	/// <summary>What texts call it.</summary>
	public string Key { get; } = key;
	public Seb Seb { get; set; } = seb;

	/// <summary>The frame to show, or <see cref="LOOP"/>.</summary>
	public int Frame { get; set; } = frame;

	/// <summary>How often each frame of a loop is drawn; once at least.</summary>
	public int Wait { get; set; } = wait;
	public int X { get; set; } = x;
	public int Y { get; set; } = y;

	/// <summary>Room behind it.</summary>
	public int Margin { get; set; } = margin;

	/// <summary>Acts on it once it is as large as the letters.</summary>
	public Matrix Transform { get; set; } = new();

	/// <summary>Percent.</summary>
	public int Scale { get; set; } = scale;

	/// <summary>Does it take on the colour of the letters?</summary>
	public bool EnableColor { get; set; } = enableColor;

	/// <summary>The right edge of a frame, or of all frames.</summary>
	internal int GetRight(int frame)
	{
		Rect rect = frame == LOOP ? Seb.GetBRect() : Seb.GetBRect(Math.Min(frame, Seb.Length - 1));
		float right = rect.X + rect.Width;
		float bottom = rect.Y + rect.Height;
		Transform.MapPoints(ref right, ref bottom);
		return (int)(right + 0.9f);
	}
}
