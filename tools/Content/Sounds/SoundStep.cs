using System.Collections.Generic;
using System.IO;
using System.Reflection;
using Content.Building;

namespace Content.Sounds;

/// <summary>Makes the pack of sounds: a folder with their list, which gives each its number.</summary>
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

	public override IEnumerable<Assembly> Code => [typeof(SoundStep).Assembly];

	public override void Run(string content, Output output)
	{
		string list = Path.Join(content, NUMBERS);
		foreach (SourceLine line in SourceLine.Read(list, File.ReadAllText(list)))
		{
			string name = line.Words[^1];
			string file = Path.Join(content, SOUNDS, name);
			if (!File.Exists(file))
				throw line.Error($"there is no {name}");
			output.Write($"{PACK}/{name}", File.ReadAllBytes(file));
		}
		output.Write($"{PACK}/{LIST}", File.ReadAllBytes(list));
	}
}
