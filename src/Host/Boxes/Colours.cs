namespace Host.Boxes;

/// <summary>The colours of wood, cloth and paper that the boxes are made of.</summary>
internal static class Colours
{
	public const int INK = unchecked((int)0xFF2A2138);
	public const int STONE1 = unchecked((int)0xFF565A74);
	public const int STONE3 = unchecked((int)0xFFB3BCC2);
	public const int WHITE = unchecked((int)0xFFFFFCEE);
	public const int WOOD1 = unchecked((int)0xFF57303A);
	public const int WOOD2 = unchecked((int)0xFF8A4B3C);
	public const int WOOD3 = unchecked((int)0xFFB97646);
	public const int WOOD4 = unchecked((int)0xFFDDA564);
	public const int WOOD5 = unchecked((int)0xFFF5D197);
	public const int EARTH3 = unchecked((int)0xFFEED6A2);
	public const int CREAM = unchecked((int)0xFFFFF2CF);
	public const int LEAF1 = unchecked((int)0xFF1D3744);
	public const int LEAF2 = unchecked((int)0xFF23574F);
	public const int YELLOW = unchecked((int)0xFFFFD25A);
	public const int TEAL1 = unchecked((int)0xFF2C8A8A);
	public const int TEAL2 = unchecked((int)0xFF6FCBB0);

	/// <summary>Multiplies the game's picture behind a box: dusk.</summary>
	public const int DUSK = unchecked((int)0xFF6874A0);
}
