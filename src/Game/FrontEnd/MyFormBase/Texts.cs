using System;
using System.Globalization;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

// Texts are written in Japanese and translated where they are shown. Placeholders are "<0>", "<1>" and so on.
public partial class MyFormBase
{
	/// <summary>Translates a text. Parts with tabs between them are translated one by one.</summary>
	public static string LT(string text) => Language.LT(text);

	/// <param name="arg">What takes the place of the placeholders, translated too, with tabs between them.</param>
	/// <inheritdoc cref="LT(string)"/>
	public static string LT(string text, string arg) => Language.LT(text, arg);

	/// <inheritdoc cref="LT(string, string)"/>
	public static string LT(string text, long arg) => Language.LT(text, arg);

	/// <summary>Fills the placeholders of a text that is translated already.</summary>
	/// <inheritdoc cref="LT(string, string)"/>
	public static string Replace(string text, string arg) => StringUtil.Replace(text, arg);

	public static string Replace(string text, string oldStr, string newStr) => text.Replace(oldStr, newStr, StringComparison.Ordinal);

	/// <summary>A format of texts: size, changes to x and y, and anchor, with commas between them.</summary>
	public static TextFormat LF(string format) => TextFormat.Create(format);

	/// <summary>A format in which a translation fits where the Japanese text did. Lines are 13 pixels high.</summary>
	/// <param name="format">The usual one; null for none.</param>
	/// <returns>Null in Japanese: the usual one will do.</returns>
	[Obsolete("Nothing in the game calls this.")]
	public static TextFormat LF(string format, Graphics g, string text, int width)
	{
		const int SMALLEST = 2;
		const int LINE_HEIGHT = 13;
		if (Jp())
			return null;
		Font font = g.GetFont();
		int size = font.GetHeight();
		string x = "";
		if (format != null)
		{
			TextFormat usual = LF(format);
			if (font.StringWidth(usual, text) <= width)
				return usual;
			size = usual.GetFont() == -1 ? size : usual.GetFont() - 1;
			x = format.Split(',') is [_, var shift, ..] ? shift : "";
		}
		for (; size >= SMALLEST; size--)
		{
			TextFormat smaller = LF($"{size},{x},+{(LINE_HEIGHT - size) / 2}");
			if (size == SMALLEST || font.StringWidth(smaller, text) <= width)
				return smaller;
		}
		return null;
	}

	/// <summary>Fills a text from the front until it is so many bytes long.</summary>
	public static string Format(string str, int len, char padding = ' ') => StringUtil.FormatString(str, len, padding);

	/// <inheritdoc cref="Format(string, int, char)"/>
	public static string Format(long v, int len, char padding = ' ') => Format(v.ToString(CultureInfo.InvariantCulture), len, padding);

	/// <summary>A touch value of a kind.</summary>
	public static int Tv(int type, int value) => TouchValue.Join(type, value);

	public static bool Th() => IsLanguage("th");

	public static bool De() => IsLanguage("de");

	public static bool Ru() => IsLanguage("ru");

	public static bool Fr() => IsLanguage("fr");

	public static bool Pt() => IsLanguage("pt");

	/// <summary>Are the words on badges written instead of painted?</summary>
	public static bool LanguageAddVersion() => Th() || De() || Ru() || Fr() || Pt();

	private static bool IsLanguage(string code) => Language.GetLanguageCode() == code;
}
