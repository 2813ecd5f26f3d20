using System.Collections.Generic;

namespace Content.Sprites;

/// <summary>Pictures and sprites by their numbers.</summary>
/// <param name="Lists">Names of the lists of pictures, and the word for which "*" stands in each. Most packs have one.</param>
internal sealed record Pack(
	IReadOnlyList<(string Name, string Word)> Lists, SortedDictionary<int, PackPicture> Pictures,
	SortedDictionary<int, PackSprite> Sprites);
