using System.Collections.Generic;
using System.IO;
using Content.Building;
using Content.Sprites;

namespace Content.Texts;

/// <summary>Brings the letters that the game has of its own.</summary>
internal sealed class LetterStep : BuildStep
{
	private const string LETTERS = "art/letters";

	/// <summary>The game looks for them here.</summary>
	private const string FONT = "Fonts/default";

	private static readonly string[] ENDINGS = [".png", ".tsv"];

	public override string Name => "letters";

	public override IEnumerable<string> Sources => [LETTERS + ENDINGS[0], LETTERS + ENDINGS[1]];

	public override void Run(string content, Output output)
	{
		if (new Art(content).Find(LETTERS) == null)
			throw new ContentException(Path.Join(content, LETTERS + ENDINGS[0]), "the game's own letters are missing");
		foreach (string ending in ENDINGS)
			output.Write(FONT + ending, File.ReadAllBytes(Path.Join(content, LETTERS + ending)));
	}
}
