using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Text;
using Content.Building;
using Host;
using Sound.Scores;
using Sound.Studio;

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
	private const string RENDER = "dotnet run --project tools/Sound -- render content/sounds";

	public override string Name => SOUNDS;

	public override IEnumerable<string> Sources => [SOUNDS];

	public override IEnumerable<Assembly> Code => [typeof(SoundStep).Assembly, typeof(ScoreReader).Assembly];

	public override void Run(string content, Output output)
	{
		string list = Path.Join(content, NUMBERS);
		SortedDictionary<int, string> sounds = [];
		ContentException.ForEach<Action>(
		[
			() => ContentException.ForEach(SourceLine.FindFiles(Path.Join(content, SOUNDS), "*.score"), Check),
			() => ContentException.ForEach(SourceLine.Read(list, File.ReadAllText(list)), line => Add(line, sounds, output)),
		], check => check());
		Messages.NoteStrays(
			SourceLine.FindFiles(Path.Join(content, SOUNDS), "*.ogg").Where(file => !sounds.ContainsValue(Path.GetFileName(file))),
			$"{LIST} gives it no number");
		output.Write($"{PACK}/{LIST}", Encoding.UTF8.GetBytes(string.Join('\n', sounds.Select(sound => $"{sound.Key}\t{sound.Value}"))));
	}

	private static void Add(SourceLine line, SortedDictionary<int, string> sounds, Output output)
	{
		if (line.Words is not [var digits, var name] || !int.TryParse(digits, out int number) || number < 0)
			throw line.Error("a sound needs its number and its file, as in \"70 splash.ogg\"");
		if (!sounds.TryAdd(number, name))
			throw line.Error($"there is a sound {number} already");
		string file = Path.Join(Path.GetDirectoryName(line.File), name);
		if (!File.Exists(file))
			throw line.Error($"there is no {name}");
		byte[] sound = File.ReadAllBytes(file);
		try
		{
			Ogg.ReadLength(sound);
		}
		catch (InvalidDataException error)
		{
			throw new ContentException(file, error.Message);
		}
		output.Write($"{PACK}/{name}", sound);
	}

	private static void Check(string score)
	{
		string text = File.ReadAllText(score);
		try
		{
			ScoreReader.Read(score, text);
		}
		catch (ScoreException error)
		{
			throw new ContentException(error.Message);
		}
		if (!OggFile.IsUpToDate(Path.ChangeExtension(score, ".ogg"), text))
			Messages.Note($"{score}: its sound was played from another score; \"{RENDER}\" plays it anew");
	}
}
