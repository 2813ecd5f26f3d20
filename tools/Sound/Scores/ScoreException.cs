using System;

namespace Sound.Scores;

/// <summary>A score can't be read.</summary>
internal sealed class ScoreException(string file, int line, string reason) : Exception($"{file}:{line}: {reason}");
