using System.Collections.Generic;
using System.Linq;

namespace Sound.Scores;

/// <summary>What one instrument plays.</summary>
/// <param name="Name">As the score calls it.</param>
/// <param name="Instrument">One of <see cref="Instruments.Band"/>.</param>
internal sealed record Part(string Name, string Instrument)
{
	/// <summary>In decibels.</summary>
	public double Level { get; init; }

	/// <summary>Where it stands, from -1 on the left to 1 on the right.</summary>
	public double Side { get; init; }

	/// <summary>How much the room answers to it; 1 is usual.</summary>
	public double Distance { get; init; } = 1;

	/// <summary>Seconds between two strings of a chord.</summary>
	public double Strum { get; init; }

	/// <summary>The lowest pitch that it takes for a tone of a chord, and the one of a plain stroke.</summary>
	public int Lowest { get; init; } = 60;

	/// <summary>Gives each part a chance of its own, the same every time.</summary>
	public int Seed => Name.Sum(letter => letter);

	public List<Note> Notes { get; } = [];
}
