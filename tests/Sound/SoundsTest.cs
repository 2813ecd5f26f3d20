/*
 * Checks each score in the sounds folder against the ogg file of the same name. The file is
 * decoded to a Tape, whose loudness, peak and length are then compared with the score. Music that
 * loops must also run from its end into its start without a click, while a short sound is played
 * anew from its score and compared with the file. One more test compares the list of sounds with
 * the scores.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;
using Host.Raylib;
using Sound.Scores;
using Sound.Studio;
using Xunit;

namespace Sound.Tests;

/// <summary>Measures the files of the game, as the game decodes them.</summary>
public sealed class SoundsTest
{
	/// <summary>What the game plays again and again.</summary>
	private static readonly string[] MUSIC = ["title_loop", "camp_main_normal", "camp_main_fever", "camp_jingle_fanfare_ushiro"];

	private static readonly string folder_ = Path.Combine(AppContext.BaseDirectory, "sounds");

	public static TheoryData<string> Names =>
		[.. Directory.GetFiles(folder_, "*.score").Select(file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal)];

	/// <summary>
	/// The second column of the list holds the file names. Both sides are sorted, so the order of
	/// the list is free, but a missing, extra or repeated name fails.
	/// </summary>
	[Fact]
	public void TheListNamesAllSounds() => Assert.Equal(
		Names.Select(name => name.Data + ".ogg"),
		File.ReadAllLines(Path.Combine(folder_, "snd.txt")).Select(line => line.Split('\t')[1]).Order(StringComparer.Ordinal));

	[Theory, MemberData(nameof(Names))]
	public void ASoundIsAsItsScoreSays(string name)
	{
		string text = File.ReadAllText(Path.Combine(folder_, name + ".score"));
		// Comes first, so that an outdated file is reported with the command that renders it and
		// not as a wrong loudness.
		Assert.True(OggFile.IsUpToDate(Path.Combine(folder_, name + ".ogg"), text), "Run: dotnet run --project tools/Sound -- render content/sounds");
		Score score = ScoreReader.Read(name, text);
		Tape tape = Decode(name);
		Assert.Equal(-20 - score.Quieter, Loudness.Measure(tape), 0.5);
		// 0.89 is about 1 dB below full scale.
		Assert.InRange(Peak(tape), 0, 0.89);
		Assert.Equal(MUSIC.Contains(name), score.Loops);
		if (score.Loops)
		{
			Assert.Equal(score.Seconds, tape.Seconds, 0.001);
			Assert.True(tape.Seconds > 60);
			AssertSeamless(tape.Left);
			AssertSeamless(tape.Right);
			return;
		}
		Assert.InRange(tape.Seconds, 0.3, 7);
		// The instruments may have changed since. Of noise, the file keeps little but its colour.
		Tape played = Mixdown.Play(score);
		Assert.Equal(played.Seconds, tape.Seconds, 0.05);
		// Energy of what differs, against half the energy of the sound. A silent file would reach
		// the whole energy, and an unrelated one of the same level about twice as much.
		double difference = played.Left.Zip(tape.Left, (a, b) => (double)(a - b) * (a - b)).Sum();
		Assert.True(difference < 0.5 * played.Left.Sum(sample => (double)sample * sample), "Run: dotnet run --project tools/Sound -- render content/sounds '*'");
	}

	/// <summary>A click has more highs than the music before and after it, or is a step that none beside it has.</summary>
	private static void AssertSeamless(float[] channel)
	{
		const int WINDOW = Tape.RATE / 200;
		Filter high = Filter.HighPass(4000, 0.7);
		// The last second followed by the first, as a player hears the loop. The filter carries
		// its state from sample to sample, so they have to pass in this order.
		double[] seam = [.. channel[^Tape.RATE..].Concat(channel[..Tape.RATE]).Select(sample => high.Pass(sample))];
		List<double> power = [.. seam.Chunk(WINDOW).Select(chunk => chunk.Sum(sample => sample * sample))];
		int middle = Tape.RATE / WINDOW;
		// The windows of 5 ms on either side of the seam may not have more highs than the loudest
		// one further off. Those within two of the middle don't count, since a click would raise
		// them too.
		Assert.True(Math.Max(power[middle - 1], power[middle]) <= power.Where((_, i) => Math.Abs(i - middle) > 2).Max());
		float[] near = [.. channel[^WINDOW..], .. channel[..WINDOW]];
		// The step over the seam is itself among those in near, so the strict comparison demands a
		// larger one beside it.
		Assert.True(Math.Abs(channel[0] - channel[^1]) < near.Zip(near.Skip(1), (a, b) => Math.Abs(b - a)).Max());
	}

	private static float Peak(Tape tape) => tape.Left.Concat(tape.Right).Max(Math.Abs);

	private static Tape Decode(string name)
	{
		using DecodedClip clip = new(File.ReadAllBytes(Path.Combine(folder_, name + ".ogg")));
		// Decoding goes on elsewhere, so wait for its result. Damage ends the wait too, or a bad
		// file would take the whole minute.
		Assert.True(SpinWait.SpinUntil(() => clip.Pcm != null || clip.Damaged, TimeSpan.FromSeconds(60)));
		clip.Check();
		Tape tape = new((int)Math.Round(clip.Length * (double)Tape.RATE));
		// The hundredth of a sample keeps the moment within sample i, even if the division rounds
		// down a little.
		for (int i = 0; i < tape.Length; i++)
			(tape.Left[i], tape.Right[i]) = clip.Pcm!.At((i + 0.01) / Tape.RATE, false);
		return tape;
	}
}
