using System.Collections.Generic;
using System.Linq;

namespace Sound.Scores;

/// <summary>Some bars of a score. A part or the chords that have fewer bars than others begin again.</summary>
internal sealed class Section(IReadOnlyDictionary<string, IReadOnlyList<Bar>> bars)
{
	/// <summary>By the name of the part.</summary>
	public Dictionary<string, IReadOnlyList<Bar>> Bars { get; } = new(bars);

	public int Length => Bars.Values.Max(bars => bars.Count);
}
