using System.Collections.Generic;

namespace Sound.Scores;

/// <summary>What stands between two bar lines.</summary>
/// <param name="Line">Where, for errors.</param>
internal sealed record Bar(int Line, IReadOnlyList<string> Steps);
