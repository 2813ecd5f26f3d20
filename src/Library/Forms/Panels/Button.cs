/*
 * Carries a label that FepPanel passes to the machine.
 */
using zorva.vessa.ui;

namespace zorva.vessa.panel;

public class Button(string label) : Component(60)
{
	/// <summary>
	/// Translated once, on construction.
	/// </summary>
	internal readonly string label_ = Language.TranslateSoftLabel(Language.LT(label));
}
