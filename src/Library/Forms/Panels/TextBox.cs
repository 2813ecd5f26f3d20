using zorva.vessa.ui;

namespace zorva.vessa.panel;

/// <summary>Holds the text while the player edits it.</summary>
public class TextBox : Component
{
	// Which letters a phone's keyboard begins with.
	public const int NUMBER = 0;
	public const int ALPHA = 1;
	public const int KANA = 2;

	public const int DISPLAY_ANY = 0;
	public const int DISPLAY_PASSWORD = 0;

	internal string text_;
	internal int mode_ = KANA;
	internal int maxLength_;

	/// <param name="text">What stands there at first.</param>
	/// <param name="columns">Makes no difference, as the rows and the mode: <see cref="SetInputMode"/> sets that.</param>
	public TextBox(string text, int columns, int rows, int mode)
		: base(PANEL_SIZE) =>
		text_ = text.Replace($"{Language.CONTROL_MARK}", "");

	/// <param name="mode">One of the constants here.</param>
	public void SetInputMode(int mode) => mode_ = mode;

	/// <param name="n">Most letters that fit.</param>
	public void SetMaxLength(int n) => maxLength_ = n;

	public string GetText() => text_;
}
