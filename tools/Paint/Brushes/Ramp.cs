using static Paint.Colour;

namespace Paint;

/// <summary>A material in four tones: all of them on roofs, tents and trees, three on each wall.</summary>
internal sealed record Ramp(Colour Darkest, Colour Dark, Colour Base, Colour Light)
{
	public static readonly Ramp Red = new(Red1, Red2, Red3, Skin2);
	public static readonly Ramp Teal = new(Leaf2, Teal1, Teal2, Water4);
	public static readonly Ramp Blue = new(Blue1, Blue2, Blue3, Water4);
	public static readonly Ramp Cream = new(Earth2, Earth3, Colour.Cream, White);
	public static readonly Ramp Wood = new(Wood2, Wood3, Wood4, Wood5);
	public static readonly Ramp Stone = new(Stone1, Stone2, Stone3, Stone4);
	public static readonly Ramp Earth = new(Wood2, Earth1, Earth2, Earth3);

	public static readonly Ramp Leaves = new(Leaf2, Leaf3, Grass2, Grass3);
	public static readonly Ramp Blossom = new(Violet1, Pink1, Pink2, Pink3);
	public static readonly Ramp Autumn = new(Red1, Red2, Orange, Yellow);
	public static readonly Ramp Snow = new(Stone2, Frost1, Frost2, White);
	public static readonly Ramp SnowyNeedles = new(Leaf2, Leaf3, Frost2, White);

	/// <summary>For what faces the light: the wall with the door.</summary>
	public Tones Lit => new(Dark, Base, Light);

	/// <summary>A tone darker, for the long wall beside it, and for things of strong colour.</summary>
	public Tones Shaded => new(Darkest, Dark, Base);
}
