using System.Collections.Generic;
using System.IO;
using Content.Building;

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
		foreach (string ending in ENDINGS)
			output.Write(FONT + ending, File.ReadAllBytes(Path.Join(content, LETTERS + ending)));
	}
}
