/*
 * Checks each file in the folder of languages, config.inf as settings and any other as a language
 * pack. Both kinds go through the game's own reader and through further tests, the settings line
 * by line and the packs row by row against the English template. Check rewords what the readers
 * throw, so that the message begins with file and line.
 */
using System.IO;
using System.Text.RegularExpressions;
using zorva.vessa.ui;

namespace Content.Texts;

/// <summary>
/// Players' language packs, and the settings of languages. The game's own readers look at them here, since the game leaves out whatever
/// they can't read, without a word.
/// </summary>
internal static partial class PlayerPacks
{
	private const string SETTINGS = "config.inf";

	/// <param name="folder">Where they lie.</param>
	/// <param name="template">The English template.</param>
	public static void Check(string folder, string template)
	{
		ContentException.ForEach(Directory.Exists(folder) ? SourceLine.FindFiles(folder) : [], file =>
		{
			try
			{
				if (Path.GetFileName(file) == SETTINGS)
					CheckSettings(file);
				else
					CheckPack(file, template);
			}
			catch (InvalidDataException error)
			{
				// The readers tell the line in front of the reason, or behind it.
				throw new ContentException(LineBehind().Replace(LineInFront().Replace($"{file}: {error.Message}", ":$1"), ":$2: $1 "));
			}
		});
	}

	private static void CheckSettings(string file)
	{
		// Loaded just for the error that unreadable settings raise.
		new LanguageConfig().Load(File.ReadAllBytes(file));
		ContentException.ForEach(SourceLine.Read(file, File.ReadAllText(file)), line =>
		{
			if (!Setting().IsMatch(line.Text))
				throw line.Error($"there is no such setting: {line.Text}");
		});
	}

	private static void CheckPack(string file, string template)
	{
		if (!Language.PackName().IsMatch(Path.GetFileName(file)))
			throw new ContentException(file, "the name of a language pack has only letters from a to z, digits, \"-\" and \"_\", and ends in .csv");
		byte[] pack = File.ReadAllBytes(file);
		string text = File.ReadAllText(file);
		// A row's line number less 1 is the index here, so this needs every line of the file.
		SourceLine[] lines = [.. SourceLine.ReadAll(file, text)];
		Language.LanguagePackInfo info = Language.GetLanguagePackInfo(pack);
		if (string.IsNullOrEmpty(info.Title))
			Messages.Note($"{file}: without a row \"@title\" at its top, the language has no name in the list");
		if (!LanguageCode().IsMatch(info.Code))
			throw new ContentException(file, $"the language \"{info.Code}\" has to be as in \"fr-FR\"");
		Language.LangPackRecord?[] records = Language.ReadPack(pack, template);
		ContentException.ForEach(Language.ReadRows(text), row =>
		{
			SourceLine line = lines[row.Line - 1];
			if (row.Key is "" or ['@', ..])
				return;
			// The key "#12" asks for record 12. A key without a record is only noted, but slots or
			// tags that don't fit the original are an error.
			if (row.Key[0] != '#' || !int.TryParse(row.Key[1..], out int id) || records[id] is not { } record)
				Messages.Note(line.Error($"the game has no text \"{row.Key}\"; each goes by \"#\" and its number").Message);
			else if (Marks.FindFault(record.From[0], record.To[0]) is { } fault)
				throw line.Error(fault);
		});
	}

	/// <summary>
	/// "fr" and "zh-Hant-TW" pass, "fr_FR" doesn't.
	/// </summary>
	[GeneratedRegex("^[a-zA-Z]{2,3}(-[a-zA-Z]+)*$")]
	private static partial Regex LanguageCode();

	[GeneratedRegex(": Line ([0-9]+)")]
	private static partial Regex LineInFront();

	/// <summary>
	/// Makes "a.csv: bad", a line break and "7:" into "a.csv:7: bad".
	/// </summary>
	[GeneratedRegex(@": (.*)\r\n([0-9]+):")]
	private static partial Regex LineBehind();

	/// <summary>
	/// Case doesn't count, so "Code = fr" passes, while "name=x" fails.
	/// </summary>
	[GeneratedRegex(@"^(;.*|\[(config|(global|language) settings.*)\]|(version|flag|code|priority)\s*=.*)$", RegexOptions.IgnoreCase)]
	private static partial Regex Setting();
}
