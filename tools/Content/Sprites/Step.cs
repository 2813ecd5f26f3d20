using Host;
using zorva.vessa.ui;

namespace Content.Sprites;

/// <summary>What a layer shows for a number of frames.</summary>
internal sealed record Step
{
	public static readonly Step Nothing = new() { Texture = Seb.TEXID_NONE };

	/// <summary>Null for shapes and markers.</summary>
	public Cell? Cell { get; init; }

	/// <summary>One of the sprites' negative textures, where there is no cell.</summary>
	public int Texture { get; init; }

	/// <summary>The part of the cell that shows; the size of a shape; the two ways of a line of depth.</summary>
	public PixelRect Part { get; init; }

	/// <summary>Where it is drawn, from the sprite's origin.</summary>
	public int X { get; init; }
	public int Y { get; init; }
	public bool Flip { get; init; }
	public bool Upside { get; init; }
	public int Blend { get; init; }
	public int Color { get; init; } = Graphics.WHITE;
	public int Frames { get; init; } = 1;

	/// <summary>Does it move evenly to where the next step begins?</summary>
	public bool Glide { get; init; }

	public int[] ToKey(int frame)
	{
		int[] key = new int[Seb.SP_END];
		key[Seb.SP_FRAME_NO] = frame;
		key[Seb.SP_TEX_ID] = Cell?.Picture ?? Texture;
		key[Seb.SP_U] = Part.X + (Cell?.Place.X ?? 0);
		key[Seb.SP_V] = Part.Y + (Cell?.Place.Y ?? 0);
		key[Seb.SP_W] = Part.Width;
		key[Seb.SP_H] = Part.Height;
		key[Seb.SP_TRANS_X] = X;
		key[Seb.SP_TRANS_Y] = Y;
		key[Seb.SP_REVERS_U] = Flip ? 1 : 0;
		key[Seb.SP_REVERS_V] = Upside ? 1 : 0;
		key[Seb.SP_BLEND] = Blend;
		key[Seb.SP_COLOR] = Color;
		return key;
	}
}
