/*
 * Copies the picture and the table of the game's letters, byte for byte, to where the font
 * belongs. Run first makes sure that the picture is found and the table can be parsed, so a fault
 * in either ends the step before anything is written.
 */
using System;
using System.Collections.Generic;
using System.IO;
using Content.Building;
using Content.Sprites;
using zorva.vessa.ui;

namespace Content.Texts;

/// <summary>Brings the letters that the game has of its own.</summary>
internal sealed class LetterStep : BuildStep
{
	private const string LETTERS = "art/letters";

	/// <summary>The game looks for them here.</summary>
	private const string FONT = "Fonts/default";

	/// <summary>
	/// The order counts: Run takes the table by index 1.
	/// </summary>
	private static readonly string[] ENDINGS = [".png", ".tsv"];

	public override string Name => "letters";

	public override IEnumerable<string> Sources => [LETTERS + ENDINGS[0], LETTERS + ENDINGS[1]];

	public override void Run(string content, Output output)
	{
		string table = Path.Join(content, LETTERS + ENDINGS[1]);
		if (new Art(content).Find(LETTERS) == null)
			throw new ContentException(table, "the picture of the letters is missing");
		try
		{
			// The result is dropped; the call is there for the errors it raises, which then name
			// the table.
			LetterSheet.Read(File.ReadAllText(table));
		}
		catch (Exception error) when (error is FormatException or ArgumentException)
		{
			throw new ContentException(table, error.Message);
		}
		foreach (string ending in ENDINGS)
			output.Write(FONT + ending, File.ReadAllBytes(Path.Join(content, LETTERS + ending)));
	}
}
