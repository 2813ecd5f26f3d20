/*
 * Builds the archive of the game's tables with their English, the archive of language packs, and
 * three text files for those who write packs. Run reads the texts first, since the table checks,
 * the text tables and the templates all draw on that one TextList. Packing the tables also adds to
 * it the texts found there without English, so the notes on these have to come last.
 */
using System.Collections.Generic;
using System.IO;
using System.Text;
using Content.Building;
using Content.Texts;
using zorva.vessa.util;

namespace Content.Tables;

/// <summary>Makes the data tables, the English of all texts, and what language packs need.</summary>
internal sealed class TableStep : BuildStep
{
	public const string TABLES = "tables";

	/// <summary>Holds the players' language packs and the settings of languages.</summary>
	private const string LANGUAGES = "languages";

	private const string LETTERS = "art/letters.tsv";

	private static readonly Place SOFTKEY = new(44, 2);

	private const string TABLE_ARCHIVE = "xls.dat";
	private const string PACK_ARCHIVE = "language.dat";

	/// <summary>The game looks here for what only an English player reads.</summary>
	private const string ENGLISH = "English.lproj/";

	public override string Name => "tables and texts";

	public override IEnumerable<string> Sources => [TABLES, TextList.FOLDER, LANGUAGES, LETTERS];

	public override void Run(string content, Output output)
	{
		TextList texts = new(Path.Join(content, TextList.FOLDER));
		Letters letters = new(Path.Join(content, LETTERS));
		// Without a place only the letters and not the width are checked; the soft keys below must
		// also fit 44 pixels and two lines.
		ContentException.ForEach(texts.Texts, text => letters.Check(text));
		ContentException.ForEach(texts.Softkeys, text => letters.Check(text, SOFTKEY));
		JarWriter tables = new();
		// Without table sources the archive holds just the two text tables.
		if (Directory.Exists(Path.Join(content, TABLES)))
			TableList.Pack(Path.Join(content, TABLES), tables, texts, letters);
		tables.Add(ENGLISH + "text.txt", TextList.Pack(texts.Texts));
		tables.Add(ENGLISH + "softkey.txt", TextList.Pack(texts.Softkeys));
		output.Write(TABLE_ARCHIVE, tables.ToFile(TABLE_ARCHIVE));

		// Its places count from 0 in the order of the two text tables packed above, so the third
		// text stands at "2-1".
		PackTemplates templates = new(texts);
		output.Write("language_pack_template_ja.txt", Encoding.UTF8.GetBytes(templates.Japanese));
		output.Write("language_pack_template_en.txt", Encoding.UTF8.GetBytes(templates.English));
		output.Write("language_pack_format.txt", Encoding.UTF8.GetBytes(PackTemplates.FORMATS));
		PlayerPacks.Check(Path.Join(content, LANGUAGES), templates.English);
		output.Write(PACK_ARCHIVE, Archives.Pack(Path.Join(content, LANGUAGES), PACK_ARCHIVE));

		foreach (Text text in texts.Untranslated)
			Messages.Note($"{text} (no English)");
	}
}
