using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using Content.Building;
using Sound.Scores;

namespace Content.Sounds;

/// <summary>Makes the pack of sounds: a folder with their list, which gives each its number. Their scores are only checked.</summary>
internal sealed class SoundStep : BuildStep
{
	/// <summary>Of the content: gives each sound its number.</summary>
	public const string NUMBERS = SOUNDS + "/" + LIST;

	/// <summary>The code opens it under this name.</summary>
	public const string PACK = "sound";

	private const string SOUNDS = "sounds";
	private const string LIST = "snd.txt";

	public override string Name => SOUNDS;

	public override IEnumerable<string> Sources => [SOUNDS];

	public override IEnumerable<Assembly> Code => [typeof(SoundStep).Assembly, typeof(ScoreReader).Assembly];

	public override void Run(string content, Output output)
	{
		ContentException.ForEach(Directory.EnumerateFiles(Path.Join(content, SOUNDS), "*.score").Order(StringComparer.Ordinal), Check);
		string list = Path.Join(content, NUMBERS);
		HashSet<int> numbers = [];
		foreach (SourceLine line in SourceLine.Read(list, File.ReadAllText(list)))
		{
			if (line.Words.Length != 2 || !int.TryParse(line.Words[0], out int number))
				throw line.Error("a sound needs its number and its file");
			if (!numbers.Add(number))
				throw line.Error($"there is a sound {number} already");
			string name = line.Words[^1];
			string file = Path.Join(content, SOUNDS, name);
			if (!File.Exists(file))
				throw line.Error($"there is no {name}");
			output.Write($"{PACK}/{name}", File.ReadAllBytes(file));
		}
		output.Write($"{PACK}/{LIST}", File.ReadAllBytes(list));
	}

	private static void Check(string score)
	{
		try
		{
			ScoreReader.Read(score, File.ReadAllText(score));
		}
		catch (ScoreException error)
		{
			throw new ContentException(error.Message);
		}
	}
}
