using System;
using Sound.Scores;

namespace Sound.Instruments;

/// <summary>Plays one note.</summary>
/// <param name="note">Its start doesn't matter.</param>
/// <param name="chance">Makes each note a little different.</param>
/// <returns>Samples of one channel, with all that rings on. A strong note comes near 1.</returns>
internal delegate float[] Instrument(Note note, Random chance);
