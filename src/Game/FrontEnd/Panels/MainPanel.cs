using zorva.vessa.panel;

namespace panel;

/// <summary>Asks the player for a name in the game.</summary>
/// <param name="label">Says what the player is to type.</param>
/// <param name="defaultText">What stands there at first.</param>
/// <param name="maxLength">In letters of half the usual width.</param>
public class MainPanel(string label, string defaultText, int maxLength = 14)
	: zvw.panel.MainPanel(label, defaultText, maxLength, TextBox.KANA, null);
