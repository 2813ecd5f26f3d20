using System.Text.RegularExpressions;

namespace zorva.vessa.ui;

/// <summary>Sets texts with tags in a box.</summary>
public partial class TextLayout
{
	/// <summary>Forgets all texts that were set.</summary>
	public static void ClearCache()
	{
	}

	/// <summary>A text without its tags.</summary>
	public static string RemoveTag(string text) => Tag().Replace(text, "");

	[GeneratedRegex("</?(co|si|st|bl|po|pic|bo|br)(=[A-Za-z0-9,+-]*)?>")]
	private static partial Regex Tag();
}
