using zorva.vessa.ui;

namespace R.Library;

/// <summary>The numbers of the library's own pictures.</summary>
public static class Zorvalib
{
	public static ResourceManager resource { get; set; }
}
