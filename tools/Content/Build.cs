using System;
using System.IO;
using Content.Tables;
using Content.Texts;
using zorva.vessa.util;

namespace Content;

/// <summary>Makes the packages that the game loads.</summary>
internal static class Build
{
	private const string TEXTS = "texts";
	private const string TABLES = "tables";
	private const string SOUNDS = "sounds";

	/// <summary>Holds the players' language packs and the settings of languages.</summary>
	private const string LANGUAGES = "languages";

	/// <summary>The game looks here for what only an English player reads.</summary>
	private const string ENGLISH = "English.lproj/";

	/// <param name="content">Where the sources lie.</param>
	/// <param name="folder">Gets the packages.</param>
	public static void Run(string content, string folder)
	{
		Directory.CreateDirectory(folder);
		CopySettings(Path.Join(content, "settings"), Path.Join(folder, "SerializedObjects"));
		TextList texts = new(Path.Join(content, TEXTS));
		JarWriter tables = new();
		if (Directory.Exists(Path.Join(content, TABLES)))
			TableList.Pack(Path.Join(content, TABLES), tables, texts);
		tables.Add(ENGLISH + "text.txt", TextList.Pack(texts.Texts));
		tables.Add(ENGLISH + "softkey.txt", TextList.Pack(texts.Softkeys));
		Archives.Save(tables, Path.Join(folder, "xls.dat"));

		PackTemplates templates = new(texts);
		File.WriteAllText(Path.Join(folder, "language_pack_template_ja.txt"), templates.Japanese);
		File.WriteAllText(Path.Join(folder, "language_pack_template_en.txt"), templates.English);
		File.WriteAllText(Path.Join(folder, "language_pack_format.txt"), PackTemplates.FORMATS);
		Archives.Pack(Path.Join(content, LANGUAGES), Path.Join(folder, "language.dat"));
		CopySounds(Path.Join(content, SOUNDS), Path.Join(folder, "sound"));

		foreach (Text text in texts.Untranslated)
			Console.WriteLine($"{text} (no English)");
	}

	/// <summary>Copies the settings of the framework, if any differ from its own. The game knows their files without an ending.</summary>
	private static void CopySettings(string settings, string folder)
	{
		if (!Directory.Exists(settings))
			return;
		Directory.CreateDirectory(folder);
		foreach (string file in Directory.EnumerateFiles(settings, "*.txt"))
			File.Copy(file, Path.Join(folder, Path.GetFileNameWithoutExtension(file)), true);
	}

	/// <summary>Lists what an English player would read in Japanese.</summary>
	public static void ListTexts(string content, string code)
	{
		TextList texts = new(Path.Join(content, TEXTS));
		foreach (Text text in CodeTexts.Find(code))
			texts.Use(text.Japanese, text.File, text.Line);
		foreach (Text text in texts.Untranslated)
			Console.WriteLine(text);
	}

	/// <summary>Makes the pack of sounds: a folder with their list, which gives each its number.</summary>
	private static void CopySounds(string sounds, string pack)
	{
		const string LIST = "snd.txt";
		Directory.CreateDirectory(pack);
		string list = Path.Join(sounds, LIST);
		foreach (SourceLine line in SourceLine.Read(list, File.ReadAllText(list)))
		{
			string name = line.Words[^1];
			string file = Path.Join(sounds, name);
			if (!File.Exists(file))
				throw line.Error($"there is no {name}");
			File.Copy(file, Path.Join(pack, name), true);
		}
		File.Copy(list, Path.Join(pack, LIST), true);
	}
}
