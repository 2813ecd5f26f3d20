namespace zorva.framework.component;

/// <summary>Lays out and draws windows.</summary>
public static class Window
{
	/// <summary>How much wider the strip of a scroll bar is.</summary>
	public static int ScrollOffset { get; set; }
}
