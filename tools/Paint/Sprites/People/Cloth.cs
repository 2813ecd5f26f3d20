/*
 * Names sets of three colours for what people wear, each built from the shared palette.
 */
using static Paint.Colour;

namespace Paint;

internal static class Cloth
{
	public static readonly Tones Red = new(Red1, Red2, Red3);
	/// <summary>
	/// Colour has to be written out for names that are also fields here: Orange alone would mean
	/// this field, which is a Tones and not a colour.
	/// </summary>
	public static readonly Tones Orange = new(Wood3, Colour.Orange, Colour.Yellow);
	public static readonly Tones Yellow = new(Colour.Orange, Colour.Yellow, Straw);
	public static readonly Tones Cream = new(Earth3, Colour.Cream, White);
	public static readonly Tones Khaki = new(Earth1, Earth2, Earth3);
	public static readonly Tones Green = new(Grass1, Grass2, Grass3);
	public static readonly Tones Teal = new(Leaf2, Teal1, Teal2);
	public static readonly Tones Blue = new(Blue1, Blue2, Blue3);
	public static readonly Tones Navy = new(Ink, Blue1, Blue2);
	public static readonly Tones Violet = new(Violet1, Violet2, Pink3);
	public static readonly Tones Pink = new(Pink1, Pink2, Pink3);
}
