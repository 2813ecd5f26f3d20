using System.Collections.Generic;
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>Which colours go together.</summary>
internal static class Palette
{
	/// <summary>Kin from dark to light, with the colour that outlines them.</summary>
	public static readonly (Colour Outline, Colour[] Kin)[] Families =
	[
		(Ink, [Ink, Plum]),
		(Plum, [Stone1, Stone2, Stone3, Stone4, White]),
		(Wood1, [Wood1, Wood2, Wood3, Wood4, Wood5]),
		(Wood1, [Earth1, Earth2, Earth3, Cream]),
		(Leaf1, [Grass1, Grass2, Grass3, Lawn, Grass4, Grass5]),
		(Leaf1, [Moss1, Moss2, Moss3, Moss4]),
		(Plum, [Frost1, Frost2]),
		(Leaf1, [Leaf1, Leaf2, Leaf3]),
		(Blue1, [Water1, Water2, Water3, Water4]),
		(Red1, [Red1, Red2, Red3]),
		(Wood1, [Orange, Yellow, Straw]),
		(Blue1, [Blue1, Blue2, Blue3]),
		(Leaf1, [Teal1, Teal2]),
		(Plum, [Pink1, Pink2, Pink3]),
		(Plum, [Violet1, Violet2]),
		(Plum, [Skin3, Skin2, Skin1]),
	];

	private static readonly Dictionary<Colour, Colour> OUTLINES =
		Families.SelectMany(family => family.Kin, (family, colour) => (colour, family.Outline)).ToDictionary();

	private static readonly Dictionary<Colour, Colour> DARKER = new(
		Families.SelectMany(family => family.Kin.Skip(1).Zip(family.Kin, KeyValuePair.Create)))
	{
		// In the shadow a lawn loses its fine tones, and the rim of a path must still get darker.
		[Lawn] = Grass2,
		[Grass4] = Grass2,
		[Earth1] = Wood2,
	};

	/// <summary>The colour that surrounds a thing of this one.</summary>
	public static Colour Outline(Colour colour) => OUTLINES[colour];

	/// <summary>The next tone down; the darkest stay as they are.</summary>
	public static Colour Darker(Colour colour) => DARKER.GetValueOrDefault(colour, colour);
}
