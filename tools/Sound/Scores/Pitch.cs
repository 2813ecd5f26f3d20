using System;

namespace Sound.Scores;

/// <summary>Pitches as numbers of half tones, 60 for middle C.</summary>
internal static class Pitch
{
	private const int OCTAVE = 12;

	/// <summary>Half tones from C up to A, B, C ... G.</summary>
	private static readonly int[] LETTERS = [9, 11, 0, 2, 4, 5, 7];

	/// <summary>Reads a name such as "c5", "f#4" or "bb3".</summary>
	/// <returns>Null when it is none.</returns>
	public static int? Parse(string name)
	{
		if (name.Length < 2 || !char.IsAsciiDigit(name[^1]) || ParseClass(name[..^1]) is not { } tone)
			return null;
		return (name[^1] - '0' + 1) * OCTAVE + tone;
	}

	/// <summary>Reads a name without an octave, in capital or small letters, as half tones above C.</summary>
	public static int? ParseClass(string name)
	{
		if (name.Length is 0 or > 2 || char.ToLowerInvariant(name[0]) is not (>= 'a' and <= 'g' and var letter))
			return null;
		int tone = LETTERS[letter - 'a'];
		return name.Length == 1 ? tone : name[1] switch
		{
			'#' => tone + 1,
			'b' => tone - 1,
			_ => null,
		};
	}

	/// <summary>The lowest pitch of a class that isn't below another.</summary>
	public static int Above(int lowest, int tone) => lowest + ((tone - lowest) % OCTAVE + OCTAVE) % OCTAVE;

	/// <summary>In hertz.</summary>
	public static double ToFrequency(double pitch) => 440 * Math.Pow(2, (pitch - 69) / OCTAVE);
}
