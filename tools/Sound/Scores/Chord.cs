namespace Sound.Scores;

/// <summary>A chord, by half tones above C.</summary>
internal sealed record Chord(int Root, int Third, int Fifth, int Seventh)
{
	/// <summary>Reads a name such as "C", "F#m7" or "Bb6". Triads have the octave in place of the seventh.</summary>
	/// <returns>Null when it is none.</returns>
	public static Chord? Parse(string name)
	{
		int kind = name.Length > 1 && name[1] is '#' or 'b' ? 2 : 1;
		if (Pitch.ParseClass(name[..kind]) is not { } root)
			return null;
		return name[kind..] switch
		{
			"" => new Chord(root, root + 4, root + 7, root + 12),
			"6" => new Chord(root, root + 4, root + 7, root + 9),
			"7" => new Chord(root, root + 4, root + 7, root + 10),
			"maj7" => new Chord(root, root + 4, root + 7, root + 11),
			"m" => new Chord(root, root + 3, root + 7, root + 12),
			"m6" => new Chord(root, root + 3, root + 7, root + 9),
			"m7" => new Chord(root, root + 3, root + 7, root + 10),
			"sus" => new Chord(root, root + 5, root + 7, root + 10),
			"dim" => new Chord(root, root + 3, root + 6, root + 9),
			_ => null,
		};
	}

	/// <summary>A tone by its number in the chord's scale; null when the chord lacks it.</summary>
	public int? GetTone(char number) => number switch
	{
		'1' => Root,
		'3' => Third,
		'5' => Fifth,
		'7' => Seventh,
		_ => null,
	};
}
