/*
 * Adds nothing to the inherited panel: one constructor hands its five arguments on, the other
 * relies on the base's defaults.
 */
using System;

namespace system.panel;

/// <summary>Asks the player for any text.</summary>
[Obsolete("Nothing in the game calls this. MainPanel asks for names.")]
public class InputPanel : zvw.panel.MainPanel
{
	public InputPanel()
	{
	}

	/// <inheritdoc/>
	public InputPanel(string label, string defaultText, int maxLength, int inputMode, string itemName)
		: base(label, defaultText, maxLength, inputMode, itemName)
	{
	}
}
