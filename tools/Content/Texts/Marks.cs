using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using zorva.vessa.ui;

namespace Content.Texts;

/// <summary>What a text has beside its letters: slots, colours and other tags.</summary>
internal static partial class Marks
{
	/// <summary>Null for a translation that may take the place of its original.</summary>
	public static string? FindFault(string original, string translation) => !GetSlots(original).SetEquals(GetSlots(translation))
		? $"\"{translation}\" doesn't have the slots of \"{original}\""
		: FindFault(original) ?? FindFault(translation);

	/// <summary>Null for a text without any. The game would show the tag, or go on with the colour.</summary>
	public static string? FindFault(string text) => Tag().Matches(text).FirstOrDefault(tag => !KnownTag().IsMatch(tag.Value)) is { } unknown
		? $"the game knows no tag {unknown.Value}"
		: Language.AdjustMacroScope(text) != text ? $"a colour that doesn't end: {text}"
		: null;

	private static HashSet<string> GetSlots(string text) => [.. Slot().Matches(text).Select(slot => slot.Value)];

	[GeneratedRegex(@"<\d+>")]
	private static partial Regex Slot();

	[GeneratedRegex("</?[a-z][^>]*>?")]
	private static partial Regex Tag();

	[GeneratedRegex("^<(name|br|co=([0-9A-Fa-f]{6}|[0-9]+(,[0-9]+){2})|(si|st|bl|po|pic|bo|btn)=[^>]+|/(co|si|st|bl|bo))>$")]
	private static partial Regex KnownTag();
}
