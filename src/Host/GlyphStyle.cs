/*
 * Styles that combine as bits: Bold with Italic is 3.
 */
using System;

namespace Host;

[Flags]
public enum GlyphStyle
{
	Plain = 0,
	Bold = 1,
	Italic = 2,
}
