/*
 * Rewrites Devanagari text, which is stored in the order of speech, as glyph codes in the order of
 * sight. MoveShortI and MoveReph first shift the two signs whose place differs, while the viramas
 * that bind a cluster can still be followed. Then the rows of GLYPHS, from top to bottom, swap
 * letters for glyphs, and ORDER puts right the glyphs that ended up side by side in the wrong
 * order. Apart from the fixed tables no state is kept.
 */
using System;

namespace zorva.vessa.ui;

/// <summary>
/// Turns Hindi into the codes of a font that has its glyphs in the places of Latin letters, in the order in which they are seen.
/// </summary>
internal static class Chanakya
{
	/// <summary>
	/// Binds the consonant before it to the one after. Both Move methods therefore cross a cluster
	/// two characters at a time.
	/// </summary>
	private const char VIRAMA = '\u094D';
	/// <summary>
	/// Has no row in GLYPHS; only MoveShortI turns it into a glyph.
	/// </summary>
	private const char SHORT_I = '\u093F';

	/// <summary>A short i as the font has it: in front of its consonants.</summary>
	private const char SHORT_I_GLYPH = 'ç';

	/// <summary>An r in front of consonants, which the font has above their end.</summary>
	private const string REPH = "\u0930\u094D";
	private const string REPH_GLYPH = "ü";

	/// <summary>Signs that belong to the consonant before them.</summary>
	private const string SIGNS = "\u093E\u093F\u0940\u0941\u0942\u0943\u0947\u0948\u094B\u094C\u0902:\u0901\u0945";

	/// <summary>Clusters with glyphs of their own, which no rule below may take apart.</summary>
	private static readonly (string Text, string Glyphs)[] CLUSTERS =
	[
		("\u0936\u094D\u0930\u094D", "Ÿ"),
		("\u0924\u094D\u0930\u094D\u092F", "˜Ø"),
	];

	/// <summary>What each letter or cluster looks like. Those that the font lacks are left out; they fall into their letters.</summary>
	private static readonly (string Text, string Glyphs)[] GLYPHS = Array.ConvertAll(
	[
		("\u2018", "\u00D2"),
		("\u2019", "\u00D3"),
		("\u0902", "\u00B4"),
		("\u0911", "\u00A5\u00E6\u00F2"),
		("\u0924\u094D\u0930\u094D", "\u02DC"),
		("\u0936\u094D\u0930\u094D", "\u0178"),
		("\u0915\u094D\u0930", "\u0052\u00A4"),
		("\u0917\u094D\u0930", "\u00BB\u00FD"),
		("\u0918\u094D\u0930", "\u0192\u00E6\u00FD"),
		("\u091B\u094D\u0930", "\u00C0\u00FE"),
		("\u091F\u094D\u0930", "\u00C5\u00FE"),
		("\u0921\u094D\u0930", "\u00C7\u00FE"),
		("\u0922\u094D\u0930", "\u00C9\u00FE"),
		("\u0924\u094D\u0930", "\u02DC\u00E6"),
		("\u0926\u094D\u0930", "\u00CE\u00FD"),
		("\u0927\u094D\u0930", "\u00CF\u00FD"),
		("\u092A\u094D\u0930", "\u00C2\u00FD"),
		("\u092B\u094D\u0930", "\u00C8\u00A4\u00FD"),
		("\u092C\u094D\u0930", "\u00D5\u00FD"),
		("\u092D\u094D\u0930", "\u00D6\u00FD"),
		("\u092E\u094D\u0930", "\u00D7\u00FD"),
		("\u0935\u094D\u0930", "\u00DF\u00FD"),
		("\u0936\u094D\u0930", "\u0178\u00E6"),
		("\u0938\u094D\u0930", "\u0064"),
		("\u0939\u094D\u0930", "\u004F"),
		("\u0937\u094D\u091F\u094D\u0930", "\u0063\u00C5\u00FE"),
		("\u0930\u0941", "\u004C\u00A4"),
		("\u0930\u0942", "\u004D\u00A4"),
		("\u0915\u094D\u0937\u094D", "\u00FF"),
		("\u0915\u094D\u0937", "\u00FF\u00E6"),
		("\u091C\u094D\u091E", "\u2122\u00E6"),
		("\u0958", "\u00B7\u00B8\u00A4"),
		("\u0959", "\u00B9\u00B8"),
		("\u095A", "\u00BB\u00B8"),
		("\u095B\u094D", "\u00CA"),
		("\u095B", "\u00C1\u00B8"),
		("\u095C", "\u00C7\u00B8"),
		("\u095D", "\u00C9\u00B8"),
		("\u095E", "\u00C8\u00B8\u00A4"),
		("\u095F", "\u00D8\u00B8"),
		("\u0931", "\u00DA\u00B8"),
		("\u0929", "\u00D9\u00B8"),
		("\u0915\u094D\u091A", "\u0042\u00A4"),
		("\u0937\u094D\u091F", "\u0043"),
		("\u0937\u094D\u0920", "\u0044"),
		("\u0936\u094D\u0935", "\u0045"),
		("\u0965", "\u0048"),
		("\u0922\u094D\u0922", "\u0049"),
		("\u091B\u094D\u0935", "\u004A"),
		("\u0939\u0943", "\u004E"),
		("\u0915\u094D\u0915", "\u0050\u00A4"),
		("\u0915\u094D\u0924", "\u0051\u00A4"),
		("\u091E\u094D\u091C", "\u0054"),
		("\u0919\u094D\u0915", "\u0056"),
		("\u0919\u094D\u0916", "\u0057"),
		("\u0919\u094D\u0917", "\u0058"),
		("\u0919\u094D\u0918", "\u0059"),
		("\u091F\u094D\u091F", "\u005E"),
		("\u091F\u094D\u0920", "\u005F"),
		("\u0915\u094D\u0935", "\u0060\u00A4"),
		("\u0921\u094D\u0921", "\u0061"),
		("\u0921\u094D\u0922", "\u0062"),
		("\u0926\u094D\u0917", "\u0065"),
		("\u0926\u094D\u0918", "\u0066"),
		("\u0926\u094D\u0926", "\u0067"),
		("\u0926\u094D\u0927", "\u0068"),
		("\u0926\u094D\u092C", "\u0069"),
		("\u0926\u094D\u092D", "\u006A"),
		("\u0926\u094D\u092E", "\u006B"),
		("\u0926\u094D\u092F", "\u006C"),
		("\u0926\u094D\u0935", "\u006D"),
		("\u0920\u094D\u0920", "\u006E"),
		("\u0936\u094D\u091A", "\u0070"),
		("\u0939\u094D\u0928", "\u0071"),
		("\u0939\u094D\u092E", "\u0072\u00E6"),
		("\u0939\u094D\u092E\u094D", "\u0072"),
		("\u0939\u094D\u092F", "\u0073"),
		("\u0939\u094D\u0932", "\u0074"),
		("\u0939\u094D\u0935", "\u0075"),
		("\u091E\u094D\u091A", "\u0040"),
		("\u0932\u094D\u0932", "\u201E"),
		("\u0937\u094D\u091F\u094D\u0935", "\u00A6"),
		("\u0919\u094D\u0915\u094D\u0937", "\u00A8"),
		("\u0964", "\u00D0"),
		("\u094D\u0930", "\u00FD"),
		("\u0936\u0943", "\u006F\u00EB"),
		("\u0936\u0944", "\u006F\u00EC"),
		("\u0915\u0962", "\u2022\u00ED"),
		("\u0939\u094D\u0923", "\u00F6"),
		("\u0913", "\u00A5\u00F4"),
		("\u0914", "\u00A5\u00F5"),
		("\u0906", "\u00A5\u00E6"),
		("\u0905", "\u00A5"),
		("\u0908\u0902", "\u00A7\u005A"),
		("\u0908", "\u00A7\u00FC"),
		("\u0907", "\u00A7"),
		("\u0909", "\u00A9"),
		("\u090A", "\u00AA\u00A4"),
		("\u090B", "\u00AB\u00A4"),
		("\u0960", "\u00AC\u00A4"),
		("\u090C", "\u00AD"),
		("\u0910", "\u00B0\u00F0"),
		("\u090F", "\u00B0"),
		("\u0915\u0947", "\u00B7\u00D4\u00A4"),
		("\u0915\u0948", "\u00B7\u00F1\u00A4"),
		("\u092B\u0947", "\u00C8\u00D4\u00A4"),
		("\u092B\u0948", "\u00C8\u00F1\u00A4"),
		("\u0915", "\u00B7\u00A4"),
		("\u0916", "\u00B9"),
		("\u0917\u094D", "\u201A"),
		("\u0917", "\u00BB"),
		("\u0918\u094D", "\u0192"),
		("\u0918", "\u0192\u00E6"),
		("\u0919", "\u00BE"),
		("\u091A\u094D\u091A\u094D", "\u201C"),
		("\u091A\u094D", "\u2018"),
		("\u091A", "\u00BF"),
		("\u091B", "\u00C0"),
		("\u091C\u094D\u091C\u094D", "\u201D"),
		("\u091C\u094D", "\u2019"),
		("\u091C", "\u00C1"),
		("\u091D\u094D", "\u00DB"),
		("\u091D", "\u00DB\u00E6"),
		("\u091E\u094D", "\u2020"),
		("\u091E", "\u2020\u00E6"),
		("\u091F", "\u00C5\u0055"),
		("\u0920", "\u00C6"),
		("\u0921", "\u00C7"),
		("\u0922", "\u00C9"),
		("\u0923\u094D", "\u2021"),
		("\u0923", "\u2021\u00E6"),
		("\u0924\u094D", "\u02C6"),
		("\u0924", "\u00CC"),
		("\u0925\u094D", "\u2030"),
		("\u0925", "\u00CD"),
		("\u0926", "\u00CE"),
		("\u0927\u094D", "\u0160"),
		("\u0927", "\u00CF"),
		("\u0928\u094D\u0928\u094D", "\u00F3"),
		("\u0928\u094D\u0928", "\u00F3\u00E6"),
		("\u0928\u094D", "\u2039"),
		("\u0928", "\u00D9"),
		("\u092A\u094D", "\u0152"),
		("\u092A", "\u00C2"),
		("\u092B", "\u00C8\u00A4"),
		("\u092C", "\u00D5"),
		("\u092D", "\u00D6"),
		("\u092E", "\u00D7"),
		("\u092F\u094D", "\u00C4"),
		("\u092F", "\u00D8"),
		("\u0930", "\u00DA\u0055"),
		("\u0932\u094D", "\u00CB"),
		("\u0932", "\u00DC"),
		("\u0933", "\u00DD"),
		("\u0935\u094D", "\u00C3"),
		("\u0935", "\u00DF"),
		("\u0936\u094D", "\u00E0"),
		("\u0936", "\u00E0\u00E6"),
		("\u0937\u094D", "\u0063"),
		("\u0937", "\u00E1"),
		("\u0938\u094D", "\u0053"),
		("\u0938", "\u00E2"),
		("\u0939\u094D", "\u00B1"),
		("\u0939", "\u00E3"),
		("\u094D\u092F", "\u004B"),
		("\u0949", "\u00E6\u00F2"),
		("\u093E", "\u00E6"),
		("\u0940", "\u00E8"),
		("\u0941", "\u00E9"),
		("\u0942", "\u00EA"),
		("\u0943", "\u00EB"),
		("\u0944", "\u00EC"),
		("\u0962", "\u00ED"),
		("\u0947", "\u00F0"),
		("\u0948", "\u00F1"),
		("\u094B", "\u00F4"),
		("\u094C", "\u00F5"),
		("\u0901", "\u00A1"),
		("\u0903", "\u00D1"),
		("\u093C", "\u00B8"),
		("\u0945", "\u00F2"),
		("\u093D", "\u00F9"),
		("\u094D", "\u00F7"),
	],
	((string Text, string Glyphs) row) => (row.Text, Language.conv(row.Glyphs)));

	/// <summary>Glyphs that stand otherwise when they meet.</summary>
	private static readonly (string Text, string Glyphs)[] ORDER =
	[
		("üè", "èü"),
		("üô", "ôü"),
		("üæ", "æü"),
		("ü´", "Ě"),
		("÷ ü", "÷ü"),
		("Çç¸", "çÇ¸"),
		("Éç¸", "çÉ¸"),
		("È¤ç¸", "çÈ¸¤"),
	];

	/// <summary>
	/// The short i goes first, because it has to pass a reph too: U+0930 U+094D U+092E U+093F
	/// becomes ç U+0930 U+094D U+092E, and MoveReph makes that ç U+092E ü. CLUSTERS comes between
	/// the two. Its rows swallow viramas that MoveShortI follows, and MoveReph would take the
	/// U+0930 U+094D inside them for a reph.
	/// </summary>
	public static string Convert(string text)
	{
		text = MoveReph(Replace(MoveShortI(text), CLUSTERS));
		// The order of rows matters, since what an early row replaces is gone for the later ones:
		// U+0928 U+094D U+0928 has to be met before U+0928 alone. The quotation marks stand on top
		// because rows below them list the same characters as glyphs.
		foreach ((string letters, string glyphs) in GLYPHS)
		{
			// One Replace takes all matches that it finds; the loop is for those that only arise
			// from a replacement. A row whose glyphs held its own letters would never end.
			while (text.Contains(letters, StringComparison.Ordinal))
				text = text.Replace(letters, glyphs, StringComparison.Ordinal);
		}
		// These keys are glyphs, so they can match only now. In U+092E ü U+093E, for example, the
		// last sign has become æ, and "üæ" turns into "æü".
		return Replace(text, ORDER);
	}

	private static string MoveShortI(string text)
	{
		// Works in place, as the short i only changes its position and the length stays the same.
		Span<char> letters = text.ToCharArray();
		// Starts at 1, since a short i at the very beginning has no consonant to pass.
		for (int i = 1; i < letters.Length; i++)
		{
			if (letters[i] != SHORT_I)
				continue;
			int start = i - 1;
			// Goes back over each virama and the consonant before it. In U+0938 U+094D U+0925
			// U+093F start falls from 2 to 0, so the sign lands before the whole cluster. With
			// start above 1 the step can't leave the text.
			while (start > 1 && letters[start - 1] == VIRAMA)
				start -= 2;
			// Shifts the cluster one place to the right, over the old short i. CopyTo copes with
			// ranges that overlap.
			letters[start..i].CopyTo(letters[(start + 1)..]);
			letters[start] = SHORT_I_GLYPH;
		}
		return letters.ToString();
	}

	private static string MoveReph(string text)
	{
		// Each round takes out two characters and puts in one, so the text shrinks and the loop
		// ends.
		for (int reph; (reph = text.IndexOf(REPH, StringComparison.Ordinal)) > 0;)
		{
			int start = reph + REPH.Length;
			int end = start;
			while (end < text.Length && SIGNS.Contains(text[end]))
				end++;
			// Moves on to the last consonant of the cluster: in U+0924 U+094D U+092F from the
			// first letter to the third.
			while (end + 1 < text.Length && text[end + 1] == VIRAMA)
				end += 2;
			// Makes end exclusive. The limit matters when nothing follows the reph, as end is then
			// the length already.
			end = Math.Min(end + 1, text.Length);
			text = text[..reph] + text[start..end] + REPH_GLYPH + text[end..];
		}
		return text;
	}

	/// <summary>
	/// Applies each row once, in the order of the table, so later rows see what earlier ones have
	/// written. Ordinal comparison matches the exact characters, whatever the culture.
	/// </summary>
	private static string Replace(string text, (string Text, string Glyphs)[] table)
	{
		foreach ((string old, string glyphs) in table)
			text = text.Replace(old, glyphs, StringComparison.Ordinal);
		return text;
	}
}
