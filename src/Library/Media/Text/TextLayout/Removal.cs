/*
 * Deletes tags from a text by regular expression alone, so the letters between an opening and a
 * closing tag stay.
 */
using System.Text.RegularExpressions;

namespace zorva.vessa.ui;

public partial class TextLayout
{
	/// <summary>A text without its tags. Buttons stay.</summary>
	public static string RemoveTag(string text) => AnyTag().Replace(text, "");

	public static string RemovePositionTag(string text) => PositionTag().Replace(text, "");

	public static string RemoveColorTag(string text) => ColorTag().Replace(text, "");

	/// <summary>
	/// A br tag leaves no newline or space behind, so the words on both sides of it join.
	/// </summary>
	[GeneratedRegex("</?(co|si|st|bl|po|pic|bo|br)(=[0-9A-Za-z,+-]*)?>")]
	private static partial Regex AnyTag();

	[GeneratedRegex("</po>|<po=[0-9A-Za-z]*>")]
	private static partial Regex PositionTag();

	[GeneratedRegex("</co>|<co=[0-9A-Za-z,]*>")]
	private static partial Regex ColorTag();
}
