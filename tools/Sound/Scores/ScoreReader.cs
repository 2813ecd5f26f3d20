/*
 * Turns the text of a score into parts with timed notes, in two passes. The first takes line by
 * line: settings, parts and sections are stored in the fields, and bars go to the section begun
 * last. The second, after the last line, walks the sections in order and lets one Player for each
 * part add notes to it. Tempo, swing and transposition therefore hold for the whole score wherever
 * they stand, but the steps of a bar are checked as it is read, so the meter has to come before
 * the bars.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Sound.Instruments;

namespace Sound.Scores;

/// <summary>Reads the notation of content/sounds, which docs/sound.md describes.</summary>
internal sealed class ScoreReader
{
	private const string CHORDS = "chords";

	private readonly string file_;
	private readonly Dictionary<string, Part> parts_ = [];
	private readonly Dictionary<string, Section> sections_ = [];
	/// <summary>
	/// In the order they are played; bars are added to the last.
	/// </summary>
	private readonly List<Section> order_ = [];

	/// <summary>Parts that the current section says itself.</summary>
	private readonly HashSet<string> own_ = [];

	private Meter meter_ = new();

	/// <summary>Half tones by which all is played higher than it is written.</summary>
	private int transpose_;
	private bool loops_;

	/// <summary>In decibels.</summary>
	private double quieter_;
	/// <summary>
	/// Counts from 1 while reading; while playing it is set back to the line of each bar, so that
	/// errors point there.
	/// </summary>
	private int line_;

	private ScoreReader(string file) => file_ = file;

	/// <param name="file">Its name, for errors.</param>
	/// <param name="text">The notation.</param>
	public static Score Read(string file, string text)
	{
		ScoreReader reader = new(file);
		foreach (string line in text.Split('\n'))
		{
			reader.line_++;
			// A remark needs a space before its sign, so the sharp in "f#4" stays.
			string said = line.Split(" #")[0].Trim();
			if (said != "" && said[0] != '#')
				reader.ReadLine(said);
		}
		return reader.Play();
	}

	private void ReadLine(string line)
	{
		string[] words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
		switch (words)
		{
			case ["tempo", var value]:
				// At least 1, as times are divided by the tempo, and by the steps below.
				meter_ = meter_ with { Tempo = ReadWhole(value, 1) };
				break;
			case ["bar", var beats, "beats", var steps, "steps"]:
				meter_ = meter_ with { Beats = ReadWhole(beats, 1), Steps = ReadWhole(steps, 1) };
				break;
			case ["swing", var value]:
				meter_ = meter_ with { Swing = ReadNumber(value) };
				break;
			case ["transpose", var value]:
				transpose_ = ReadWhole(value, -60);
				break;
			case ["quieter", var value, "dB"]:
				quieter_ = ReadNumber(value);
				break;
			case ["loop"]:
				loops_ = true;
				break;
			case ["part", var name, ..]:
				// The search starts behind the word "part", or a part named "art" would be found
				// inside it.
				parts_[name] = ReadPart(name, line[(line.IndexOf(name, 4, StringComparison.Ordinal) + name.Length)..]);
				break;
			case ["section", var name]:
				Begin(name, new Section(new Dictionary<string, IReadOnlyList<Bar>>()));
				break;
			case ["section", var name, "like", var other]:
				// Section copies the dictionary, so bars replaced here leave the other section as
				// it was.
				Begin(name, new Section(sections_.GetValueOrDefault(other)?.Bars ?? throw Error($"there is no section {other}")));
				break;
			case [var name, ..] when name == CHORDS || parts_.ContainsKey(name):
				ReadBars(name, line[name.Length..]);
				break;
			default:
				throw Error($"\"{words[0]}\" is no part and no word that is known here");
		}
	}

	private Part ReadPart(string name, string text)
	{
		string[] clauses = text.Split(',', StringSplitOptions.TrimEntries);
		Part part = new(name, Band.Instruments.ContainsKey(clauses[0]) ? clauses[0] : throw Error($"nobody plays the {clauses[0]}"));
		foreach (string clause in clauses.Skip(1))
		{
			part = clause.Split(' ') switch
			{
				[var level, "dB"] => part with { Level = ReadNumber(level) },
				["left", var side] => part with { Side = -ReadNumber(side) / 100 },
				["right", var side] => part with { Side = ReadNumber(side) / 100 },
				["room", var distance] => part with { Distance = ReadNumber(distance) / 100 },
				["strum", var millis, "ms"] => part with { Strum = ReadNumber(millis) / 1000 },
				["from", var pitch] => part with { Lowest = Pitch.Parse(pitch) ?? throw Error($"{pitch} is no pitch") },
				_ => throw Error($"\"{clause}\" says nothing of a part"),
			};
		}
		return part;
	}

	private void Begin(string name, Section section)
	{
		sections_[name] = section;
		order_.Add(section);
		own_.Clear();
	}

	private void ReadBars(string name, string text)
	{
		if (order_.Count == 0)
			throw Error("a section has to begin first");
		// The first line of a name in a section replaces what came through "like"; further lines
		// add to it.
		List<Bar> bars = own_.Add(name) ? [] : [.. order_[^1].Bars[name]];
		// Bar lines at both ends are optional: "| a | b |" and "a | b" are both two bars.
		foreach (string bar in text.Trim().Trim('|').Split('|'))
		{
			string[] steps = bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
			if (name == CHORDS)
			{
				if (steps.FirstOrDefault(step => Chord.Parse(step) == null) is { } chord)
					throw Error($"there is no chord {chord}");
			}
			else if (steps.Length != meter_.Steps && steps.Length != 1)
				throw Error($"a bar has {meter_.Steps} steps, not {steps.Length}: {bar.Trim()}");
			bars.Add(new Bar(line_, steps));
		}
		order_[^1].Bars[name] = bars;
	}

	private Score Play()
	{
		int length = 0;
		// Made once for all sections, as a Player remembers which notes are held, and "-" may hold
		// them across a bar line.
		Dictionary<string, Player> players = parts_.ToDictionary(part => part.Key, part => new Player(part.Value, meter_, transpose_));
		foreach (Section section in order_)
		{
			// One bar without chords keeps the modulo below from dividing by zero.
			IReadOnlyList<Bar> chords = section.Bars.GetValueOrDefault(CHORDS) ?? [new Bar(0, [])];
			// The first counter is the bar in the section, the second the bar in the score. In a
			// section of 8 bars, a part with 2 plays them four times.
			for (int i = 0; i < section.Length; i++, length++)
			{
				foreach ((string name, IReadOnlyList<Bar> bars) in section.Bars)
				{
					Bar bar = bars[i % bars.Count];
					line_ = bar.Line;
					if (name != CHORDS)
						Play(players[name], bar, length, chords[i % chords.Count].Steps);
				}
			}
		}
		// At 120 beats a minute and 4 beats of 8 steps, each bar adds 2 seconds.
		return new Score(parts_.Values, meter_.GetTime(length * meter_.Steps), loops_, quieter_);
	}

	private void Play(Player player, Bar bar, int number, IReadOnlyList<string> chords)
	{
		try
		{
			player.Play(bar, number, chords);
		}
		catch (FormatException error)
		{
			// Player knows no line, and Main doesn't catch a FormatException, so it becomes an
			// error with file and line.
			throw Error(error.Message);
		}
	}

	/// <summary>
	/// Numbers have a decimal point, whatever the language of the machine.
	/// </summary>
	private double ReadNumber(string text) =>
		double.TryParse(text, CultureInfo.InvariantCulture, out double value) ? value : throw Error($"{text} is no number");

	private int ReadWhole(string text, int least) =>
		int.TryParse(text, CultureInfo.InvariantCulture, out int value) && value >= least
			? value
			: throw Error($"{text} is no whole number from {least} on");

	private ScoreException Error(string reason) => new(file_, line_, reason);
}
