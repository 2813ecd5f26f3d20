using System;

namespace zorva.vessa.ui;

// What everybody calls who shows a text.
public static partial class Language
{
	public static string LT(string text) => Current.TranslateText(text, true);

	/// <summary>Translates a text and fills its slots "&lt;0&gt;", "&lt;1&gt;" and so on with the translated items.</summary>
	/// <param name="text">The Japanese text.</param>
	/// <param name="arg">The items, with tabs between them; may be null.</param>
	public static string LT(string text, string arg) => string.IsNullOrEmpty(arg) ? LT(text) : Current.LT(text, arg);

	public static string LT(string text, long arg) => Current.LT(text, null, arg);

	public static string LT(string text, Exception e) => LT(text, e?.ToString());

	/// <summary>Translates a whole text. Whoever draws a text calls this himself.</summary>
	/// <param name="text">The Japanese text.</param>
	/// <param name="tabCheck">Shall the pieces between tabs be looked up, too?</param>
	public static string TranslateText(string text, bool tabCheck) => Current.TranslateText(text, tabCheck);

	/// <summary>Translates what a soft key says.</summary>
	public static string TranslateSoftLabel(string softlabel) => Current.TranslateSoftLabel(softlabel);

	/// <inheritdoc cref="Wording.TranslateBuiltInMultiLangText"/>
	public static bool TranslateBuiltInMultiLangText(string text, out string to) =>
		Current.TranslateBuiltInMultiLangText(text, out to);

	/// <inheritdoc cref="Wording.TranslateConsoleText"/>
	public static bool TranslateConsoleText(string text, out string to) => Current.TranslateConsoleText(text, out to);
}
