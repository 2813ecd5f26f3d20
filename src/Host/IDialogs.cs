using System.Collections.Generic;

namespace Host;

/// <summary>
/// Boxes that block their caller until the player answers. They are drawn in the game's window, over its last picture,
/// and may only be opened on the main thread.
/// </summary>
public interface IDialogs
{
	/// <summary>Shows a message over a row of buttons and answers with the number of the pressed one.</summary>
	/// <param name="title">May be empty.</param>
	/// <param name="text">The message; it is wrapped at the box and may have line breaks.</param>
	/// <param name="buttons">Captions from left to right, at least one.</param>
	/// <param name="cancel">The button that Escape and closing the window press.</param>
	/// <param name="careful">Does Enter press that one, too, as long as the player doesn't choose another?</param>
	int Ask(string title, string text, IReadOnlyList<string> buttons, int cancel, bool careful = false);

	/// <summary>Lets the player edit one line of text. Null when the player cancelled.</summary>
	/// <param name="title">May be empty.</param>
	/// <param name="text">What stands there at first.</param>
	/// <param name="accept">Caption of the button that keeps the text.</param>
	/// <param name="cancel">Caption of the button that drops it.</param>
	/// <param name="longest">Most characters that fit; 0 for as many as anybody types.</param>
	string? EnterText(string title, string text, string accept, string cancel, int longest = 0);
}
