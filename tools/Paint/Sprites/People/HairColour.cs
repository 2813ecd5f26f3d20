/*
 * Sets of three related colours for hair; a Person gets Brown unless told otherwise, and Visitors
 * gives Grey to those who are old.
 */
using static Paint.Colour;

namespace Paint;

internal static class HairColour
{
	public static readonly Tones Brown = new(Wood1, Wood2, Wood3);
	public static readonly Tones Chestnut = new(Wood2, Wood3, Wood4);
	public static readonly Tones Black = new(Ink, Plum, Stone1);
	public static readonly Tones Blond = new(Wood3, Wood4, Wood5);
	public static readonly Tones Red = new(Wood3, Orange, Wood4);
	public static readonly Tones Grey = new(Stone2, Stone3, Stone4);
}
