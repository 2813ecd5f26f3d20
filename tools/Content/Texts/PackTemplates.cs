using System.Collections.Generic;
using System.Linq;
using System.Text;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Content.Texts;

/// <summary>
/// Makes the templates of language packs. They give every text an id by which packs translate it, and say where it stands in the
/// packed tables.
/// </summary>
internal sealed class PackTemplates
{
	/// <summary>The tables that packs translate, with the codes of what parts their lines and cells.</summary>
	public const string FORMATS = "text,10,9\nsoftkey,10,9\n";

	/// <summary>Ids lie below this.</summary>
	private const int IDS = 1_000_000;

	private readonly HashSet<int> ids_ = [];
	private readonly StringBuilder japanese_ = new();
	private readonly StringBuilder english_ = new();

	public PackTemplates(TextList texts)
	{
		AddTable("text", texts.Texts);
		AddTable("softkey", texts.Softkeys);
		// Where a word means something else on a soft key, the texts take the last of its ids, and the soft keys what is left.
		AddBuiltIn(Language.BUILTIN_SOFTLABEL_TABLE.Concat(Language.BUILTIN_TRANSLATE_TABLE));
	}

	public string Japanese => japanese_.ToString();
	public string English => english_.ToString();

	private void AddTable(string file, IEnumerable<Text> texts)
	{
		foreach ((int line, Text text) in texts.Index())
			Add(file, $"{line}-1", text.Japanese, text.English!);
	}

	/// <summary>A text that stands in several rows has as many places.</summary>
	private void AddBuiltIn(IEnumerable<string[]> rows)
	{
		foreach (IGrouping<(string Japanese, string English), string[]> row in rows.GroupBy(row => (row[0], row[1])))
			Add(Language.BUILTIN_FILE, string.Join('&', row.Select(_ => "0-0")), row.Key.Japanese, row.Key.English);
	}

	private void Add(string file, string places, string japanese, string english)
	{
		int id = GetId($"{file}\t{japanese}\t{(file == Language.BUILTIN_FILE ? english : "")}");
		japanese_.Append($"{id},{file},{places},{japanese}\n");
		english_.Append($"{id},{file},{places},{english}\n");
	}

	/// <summary>The id follows from the text itself, so packs outlive changes of all other texts.</summary>
	private int GetId(string text)
	{
		int id = (int)((ulong)CRC64.GetValue(Encoding.UTF8.GetBytes(text)) % IDS);
		while (!ids_.Add(id))
			id = (id + 1) % IDS;
		return id;
	}
}
