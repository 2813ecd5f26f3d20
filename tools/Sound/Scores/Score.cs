using System.Collections.Generic;

namespace Sound.Scores;

/// <summary>A tune or another sound, as it is played.</summary>
/// <param name="Parts">With all their notes.</param>
/// <param name="Seconds">Length by its bars. What rings on comes after it.</param>
/// <param name="Loops">Does it go on from its beginning?</param>
/// <param name="Quieter">By how many decibels it lies below other sounds.</param>
internal sealed record Score(IReadOnlyCollection<Part> Parts, double Seconds, bool Loops, double Quieter);
