using System.Collections.Generic;

namespace Host;

/// <summary>Letters made of dots that the program brings with it.</summary>
/// <param name="Sheet">There is a dot where a pixel isn't clear.</param>
/// <param name="Size">The letters' size in dots.</param>
/// <param name="Letters">By their characters.</param>
public sealed record DotFont(Picture Sheet, int Size, IReadOnlyDictionary<int, DotLetter> Letters);

/// <param name="Area">In the sheet. The next letter stands a dot apart from it.</param>
/// <param name="BaseLine">From the area's top down to the line that the letter stands on.</param>
public readonly record struct DotLetter(PixelRect Area, int BaseLine);
