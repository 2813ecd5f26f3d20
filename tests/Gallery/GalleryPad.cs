using zorva.framework.view;

namespace Gallery;

/// <summary>A pad in the style that the page wants. In a wide window it always lies over the game.</summary>
internal sealed class GalleryPad : ZvGamePad
{
	/// <summary>Null for the one that the window's shape suggests.</summary>
	public static Styles? Wanted { get; set; }

	public override Styles OnUpdateStyle(Styles style) =>
		Wanted is { } wanted && (style != Styles.Overlap || wanted == Styles.Tiny) ? wanted : style;
}
