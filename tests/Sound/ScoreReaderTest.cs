/*
 * Feeds short scores to ScoreReader and compares the notes, or the message of the mistake, with
 * what is expected. Both tests put the same five lines of START before the bars under test, so
 * that a row needs to hold only what it is about.
 */
using System.Linq;
using Sound.Scores;
using Xunit;

namespace Sound.Tests;

public sealed class ScoreReaderTest
{
	/// <summary>Half a second for each of the two steps of a bar.</summary>
	private const string START = "tempo 60\nbar 1 beats 2 steps\npart a marimba, from c4\npart b marimba, from g3\nsection A\n";

	/// <summary>Pitches by the half seconds in which they begin and end.</summary>
	[Theory]
	[InlineData("a c5 -  | - d5", "72:0-3 74:3-4")]
	[InlineData("a c5 .  | - f#5+bb4", "72:0-1 70:3-4 78:3-4")]
	[InlineData("a c5     | . | c5/d5 -", "72:0-2 72:4-4.5 74:4.5-6")]
	[InlineData("chords C | Am7 G7\na 1 3\nb 1 3", "60:0-1 64:1-2 69:2-3 71:3-4 60:0-1 64:1-2 57:2-3 59:3-4")]
	[InlineData("a c5 c5 | d5 d5\nb c4 c4\nsection A2 like A\na e5 -", "72:0-1 72:1-2 74:2-3 74:3-4 76:4-6 60:0-1 60:1-2 60:2-3 60:3-4 60:4-5 60:5-6")]
	[InlineData("transpose 2\nswing 75 # late\na c5 x", "74:0-1.5 60:1.5-2")]
	public void BarsBecomeNotes(string bars, string expected)
	{
		// Rows that begin with a "t" set something for the whole score, so their settings have to
		// stay above START, which then goes in right before the bars. In the last row c5 is 72 + 2
		// = 74, and the second step begins at 75 % of the two, at 1.5.
		string text = bars.StartsWith('t') ? bars.Replace("a c5", START + "a c5") : START + bars;
		Score score = ScoreReader.Read("test", text);
		// Times are doubled, so that 1 is one step. Notes come part by part: all of part a stand
		// before those of part b, even where they sound together.
		Assert.Equal(expected, string.Join(' ', score.Parts.SelectMany(part => part.Notes)
			.Select(note => $"{note.Pitch}:{note.Start * 2:0.#}-{(note.Start + note.Seconds) * 2:0.#}")));
	}

	[Theory]
	[InlineData("a c5 d5 e5", "test:6: a bar has 2 steps, not 3: c5 d5 e5")]
	[InlineData("a c5 h5", "test:6: \"h5\" is no tone here")]
	[InlineData("a 3 3", "test:6: \"3\" is no tone here")]
	[InlineData("c c5 d5", "test:6: \"c\" is no part and no word that is known here")]
	[InlineData("part c piano", "test:6: nobody plays the piano")]
	[InlineData("part c marimba, loud", "test:6: \"loud\" says nothing of a part")]
	[InlineData("section B like C", "test:6: there is no section C")]
	[InlineData("tempo fast", "test:6: fast is no whole number from 1 on")]
	[InlineData("bar 4 beats 0 steps", "test:6: 0 is no whole number from 1 on")]
	[InlineData("transpose 1.5", "test:6: 1.5 is no whole number from -60 on")]
	[InlineData("swing late", "test:6: late is no number")]
	[InlineData("chords H7\na 1 1", "test:6: there is no chord H7")]
	public void AMistakeIsNamedWithItsLine(string line, string message) =>
		Assert.Equal(message, Assert.Throws<ScoreException>(() => ScoreReader.Read("test", START + line)).Message);
}
