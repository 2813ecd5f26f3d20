/*
 * Gives callers a short name for a colour function of Graphics.
 */
using zorva.vessa.ui;

namespace zorva.framework.util;

/// <summary>Shorthands.</summary>
public static class ZvMacro
{
	public static int RGB(int r, int g, int b, int a) => Graphics.GetColorOfRGB(r, g, b, a);
}
