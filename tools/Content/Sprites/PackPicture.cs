using System.Collections.Generic;

namespace Content.Sprites;

/// <summary>A picture of a pack.</summary>
/// <param name="Options">What its line in the pack's list says behind the file's name.</param>
/// <param name="Sheets">One for each of the pack's lists, with the names of their files.</param>
internal sealed record PackPicture(string Options, IReadOnlyList<(string Name, Sheet Sheet)> Sheets)
{
	public Scale Scale => Scale.Find(Options, Sheets[0].Sheet.Picture.Width);
}
