using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

namespace Content.Texts;

/// <summary>Players' language packs. The game leaves out whatever it can't read of them, without a word.</summary>
internal static partial class PlayerPacks
{
	private const string SETTINGS = "config.inf";

	/// <param name="folder">Where they lie.</param>
	/// <param name="template">The English template.</param>
	public static void Check(string folder, string template)
	{
		Dictionary<string, string> texts = template.Split('\n').Where(line => line != "").Select(line => line.Split(',', 4))
			.ToDictionary(fields => "#" + fields[0], fields => fields[3]);
		string[] packs = Directory.Exists(folder) ? Directory.GetFiles(folder) : [];
		ContentException.ForEach(packs.Where(pack => Path.GetFileName(pack) != SETTINGS).Order(), pack => Check(pack, texts));
	}

	private static void Check(string pack, Dictionary<string, string> texts)
	{
		if (Path.GetExtension(pack) != ".csv")
			throw new ContentException(pack, "the name of a language pack ends in .csv");
		HashSet<string> keys = [];
		ContentException.ForEach(SourceLine.Read(pack, File.ReadAllText(pack)), line =>
		{
			if (Row().Match(line.Text) is not { Success: true } row)
				throw line.Error("a row is a key and a text, as in \"#625952\",\"Bonjour\"");
			string key = row.Groups["key"].Value;
			keys.Add(key);
			if (!key.StartsWith('#'))
				return;
			if (!texts.TryGetValue(key, out string? english))
				Messages.Note(line.Error($"the game has no text {key}").Message);
			else if (Slot().Matches(english).Any(slot => !line.Text.Contains(slot.Value)))
				throw line.Error($"the text doesn't have the slots of \"{english}\"");
		});
		if (!keys.Contains("@language"))
			throw new ContentException(pack, "a row \"@language\" is missing, such as \"@language\",\"fr-FR\"");
		if (!keys.Contains("@title"))
			Messages.Note($"{pack}: without a row \"@title\" its button has no name");
	}

	[GeneratedRegex("^\"?(?<key>@[a-z]+|#[0-9]+|)\"?,")]
	private static partial Regex Row();

	[GeneratedRegex("<[0-9]>")]
	private static partial Regex Slot();
}
