using zorva.vessa.ui;

namespace zorva.vessa.panel;

/// <summary>Says what the player is to type.</summary>
public class Label(string text = "") : Component(PANEL_SIZE)
{
	internal readonly string text_ = Language.LT(text);
}
