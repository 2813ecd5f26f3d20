using System.Collections.Generic;

namespace zorva.vessa.ui;

// A language pack is a text of rows, each a key and a value. The key is "@" with the name of a header, "#" with the id of a
// text, or empty for a text's next cell. A template says which texts have which ids, and where they stand in the packaged files.
public static partial class Language
{
	/// <summary>The header of a pack.</summary>
	/// <param name="Code">Language and country, such as "fr-FR".</param>
	/// <param name="Title">The language's name.</param>
	/// <param name="Appli">The application that the pack was made for.</param>
	/// <param name="Version">The version of its template.</param>
	/// <param name="Scale">Size of the letters in percent, or "auto".</param>
	public sealed record LanguagePackInfo(string Author, string Code, string Title, string Appli, string Version, string Scale);

	/// <summary>A text that packs can translate.</summary>
	/// <param name="id">Its number in all packs.</param>
	/// <param name="file">Name of its packaged file without the ending, or <see cref="BUILTIN_FILE"/>.</param>
	internal sealed class LangPackRecord(int id, string file)
	{
		public int Id { get; } = id;
		public string File { get; } = file;
		public List<Position> Positions { get; init; } = [];

		/// <summary>The cells of the original.</summary>
		public List<string> From { get; init; } = [];

		/// <summary>The cells of the translation, perhaps more or fewer; none without one. Equal texts may share them.</summary>
		public List<string> To { get; set; } = [];
	}

	/// <summary>A place in a packaged file, both counted from 0.</summary>
	/// <param name="Segment">The text's first cell.</param>
	internal readonly record struct Position(int Line, int Segment);

	/// <summary>A text in its line.</summary>
	internal readonly record struct RecordPosition(int Segment, LangPackRecord Record);

	/// <summary>What parts the lines of a packaged file, and the cells in them.</summary>
	private sealed record LangPackFormat(char LineCode, char SegCode);
}
