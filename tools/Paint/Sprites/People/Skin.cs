/*
 * Colours of one skin, which PaintHead matches with the letters s, t and c.
 */
using static Paint.Colour;

namespace Paint;

internal sealed record Skin(Colour Base, Colour Shade, Colour Cheeks)
{
	public static readonly Skin Light = new(Skin1, Skin2, Pink2);
	public static readonly Skin Tanned = new(Skin2, Skin3, Red3);
	public static readonly Skin Dark = new(Skin3, Wood2, Pink1);
}
