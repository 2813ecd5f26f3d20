using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using zorva.vessa.ui;

namespace Content.Texts;

/// <summary>
/// All texts of the game with their English. Each line of a source has a text, a tab and the translation; a line that begins
/// with "#" is a heading. The soft keys have a source of their own, since a word may be shorter there.
/// </summary>
internal sealed partial class TextList
{
	/// <summary>Of the content, with the sources.</summary>
	public const string FOLDER = "texts";

	private const string ENDING = ".tsv";
	private const string SOFTKEYS = "softkeys" + ENDING;

	private readonly Dictionary<string, Text> texts_ = [];
	private readonly Dictionary<string, Text> softkeys_ = [];
	private readonly List<Text> untranslated_ = [];

	/// <summary>The latest text of each column that has its English, where that stands.</summary>
	private readonly Dictionary<(string File, string Column), Text> above_ = [];

	/// <summary>What the library translates itself, and language packs can, too.</summary>
	private readonly HashSet<string> builtIn_ =
	[
		.. Language.BUILTIN_TRANSLATE_TABLE.Concat(Language.BUILTIN_SOFTLABEL_TABLE).Select(row => Key(row[0])),
	];

	/// <param name="folder">Holds the sources.</param>
	public TextList(string folder)
	{
		Messages.NoteStrays(SourceLine.FindFiles(folder).Where(file => Path.GetExtension(file) != ENDING), $"texts stand in {ENDING} files");
		ContentException.ForEach(
			SourceLine.FindFiles(folder, "*" + ENDING).SelectMany(file => SourceLine.Read(file, File.ReadAllText(file))),
			line => Add(line, Path.GetFileName(line.File) == SOFTKEYS ? softkeys_ : texts_));
	}

	/// <summary>In the order of the sources.</summary>
	public IEnumerable<Text> Texts => texts_.Values.Where(text => text.English != null);

	/// <inheritdoc cref="Texts"/>
	public IEnumerable<Text> Softkeys => softkeys_.Values.Where(text => text.English != null);

	/// <summary>What an English player would read in Japanese.</summary>
	public IReadOnlyList<Text> Untranslated => untranslated_;

	/// <summary>Looks for the English of a text that stands elsewhere in the content or in the code.</summary>
	/// <param name="column">Of a table.</param>
	public void Use(string japanese, string file, int line, string column = "")
	{
		string key = Key(japanese);
		if (texts_.TryGetValue(key, out Text? known))
			above_[(file, column)] = known;
		else if (Japanese().IsMatch(japanese) && !softkeys_.ContainsKey(key) && !builtIn_.Contains(key))
			untranslated_.Add(new Text(japanese, null, file, line, column == "" ? null : above_.GetValueOrDefault((file, column))));
	}

	/// <summary>Null for a text that nobody has translated.</summary>
	public string? FindEnglish(string japanese) => texts_.GetValueOrDefault(Key(japanese))?.English?.Replace("\\n", "\n", StringComparison.Ordinal);

	/// <summary>The table that the game reads.</summary>
	public static byte[] Pack(IEnumerable<Text> texts) =>
		Encoding.UTF8.GetBytes(string.Concat(texts.Select(text => $"{text.Japanese}\t{text.English}\n")));

	/// <summary>A line break may be written in two ways.</summary>
	private static string Key(string text) => text.Replace("\\n", "<br>", StringComparison.Ordinal).Replace("\n", "<br>", StringComparison.Ordinal);

	private void Add(SourceLine line, Dictionary<string, Text> table)
	{
		string[] fields = line.Text.Split('\t');
		if (fields.Length > 2 || fields[0] == "")
			throw line.Error("a line has a text, a tab and its English");
		Text text = new(fields[0], fields.ElementAtOrDefault(1), line.File, line.Number);
		if (Marks.FindFault(text.Japanese, text.English ?? text.Japanese) is { } fault)
			throw line.Error(fault);
		if (text.English != null && Count().Matches(text.Japanese).Any(count => HasPlural(text.English, count.Groups[1].Value)))
			throw line.Error($"\"{text.English}\" is wrong where there is only 1");
		if (!table.TryAdd(Key(text.Japanese), text))
			throw line.Error($"\"{text.Japanese}\" stands in {table[Key(text.Japanese)].File}:{table[Key(text.Japanese)].Line} already");
		if (text.English == null)
			untranslated_.Add(text);
	}

	/// <summary>Is a slot followed by a word that goes with many? Some short ones only end like those.</summary>
	private static bool HasPlural(string english, string slot) => Regex.IsMatch(english, slot + @"(</co>)? (\w+ )?(?!(as|has|is|this|was)\b)\w+s\b");

	/// <summary>A slot for how many there are.</summary>
	[GeneratedRegex(@"(<\d+>)(</co>)?[人回コｺ個件種組匹頭枚年日ﾍﾏ]")]
	private static partial Regex Count();

	[GeneratedRegex(@"[\u3040-\u30FF\u4E00-\u9FFF\uFF66-\uFF9F]")]
	private static partial Regex Japanese();
}
