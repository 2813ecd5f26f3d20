/*
 * Turns command-line words into work on score files, and answers with an exit code: 0 when done, 1
 * for a score or file that fails, 2 for words it doesn't know. Rendering goes from text through
 * ScoreReader to notes, through Mixdown to a tape, and through OggFile to a sound beside the
 * score.
 */
using System;
using System.IO;
using System.Linq;
using Sound.Scores;
using Sound.Studio;

namespace Sound;

/// <summary>Plays the scores of the game's sounds, and writes what is heard.</summary>
internal static class Program
{
	private const string USAGE = """
		usage: sound render FOLDER         plays all scores whose sound is missing or older
		       sound render FOLDER NAME    plays one again, as after a change of its instruments; "*" for all
		       sound balance FILE          tells how loud each part of a score is by itself, in LUFS
		""";

	private static int Main(string[] arguments)
	{
		try
		{
			switch (arguments)
			{
				case ["render", var folder]:
					// Goes by the digest of the text kept in the sound, not by file times, so a
					// changed instrument goes unnoticed here.
					foreach (string score in FindScores(folder, "*").Where(score => !OggFile.IsUpToDate(GetSound(score), File.ReadAllText(score))))
						Render(score);
					return 0;
				case ["render", var folder, var name]:
					foreach (string score in FindScores(folder, name))
						Render(score);
					return 0;
				case ["balance", var file]:
					foreach (Part part in ScoreReader.Read(file, File.ReadAllText(file)).Parts)
						Console.WriteLine($"{Loudness.Measure(Mixdown.Play(part)),6:0.0} {part.Name}");
					return 0;
				default:
					Console.Error.WriteLine(USAGE);
					return 2;
			}
		}
		catch (Exception error) when (error is ScoreException or IOException)
		{
			Console.Error.WriteLine(error.Message);
			return 1;
		}
	}

	/// <summary>
	/// The name is a search pattern, so "*" finds all; when nothing matches, nothing is rendered
	/// and the exit code is still 0.
	/// </summary>
	private static string[] FindScores(string folder, string name) => [.. Directory.GetFiles(folder, name + ".score").Order(StringComparer.Ordinal)];

	private static string GetSound(string score) => Path.ChangeExtension(score, ".ogg");

	private static void Render(string file)
	{
		// Read once, so that the digest in the sound belongs to the very text that was played.
		string text = File.ReadAllText(file);
		Score score = ScoreReader.Read(file, text);
		Tape tape = Mixdown.Play(score);
		OggFile.Write(GetSound(file), tape, text, score.Loops);
		Console.WriteLine($"{GetSound(file)}: {tape.Seconds:0.0} s");
	}
}
