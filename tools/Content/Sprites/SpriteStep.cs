using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Content.Building;

namespace Content.Sprites;

/// <summary>Makes a pack of sprites.</summary>
/// <param name="pack">Its name.</param>
internal sealed class SpriteStep(string pack) : BuildStep
{
	/// <summary>A text for each pack.</summary>
	public const string SPRITES = "sprites";

	/// <summary>Texts that several packs include.</summary>
	private const string COMMON = SPRITES + "/common";
	private const string ART = "art";

	/// <summary>The code opens these as folders, and all others as archives.</summary>
	private static readonly string[] FOLDERS = ["chip"];

	public override string Name => $"{SPRITES}/{pack}";

	public override IEnumerable<string> Sources => [GetSource(pack), COMMON, ART];

	public static string GetSource(string pack) => $"{SPRITES}/{pack}.txt";

	public static IEnumerable<SpriteStep> FindAll(string content)
	{
		string folder = Path.Join(content, SPRITES);
		return !Directory.Exists(folder) ? [] : SourceLine.FindFiles(folder, "*.txt")
			.Select(file => Path.GetFileNameWithoutExtension(file))
			.Select(pack => new SpriteStep(pack));
	}

	public override void Run(string content, Output output)
	{
		Pack source = PackSource.Read(Path.Join(content, GetSource(pack)), Path.Join(content, ART));
		foreach ((string name, byte[] file) in PackFiles.Make(source, FOLDERS.Contains(pack) ? pack : pack + PackFiles.ARCHIVE))
			output.Write(name, file);
	}
}
