using System;
using System.IO;
using zorva.vessa.util;

namespace Content;

/// <summary>Makes the packages that the game loads.</summary>
internal static class Build
{
	public const string TEXTS = "texts";

	/// <summary>Holds the players' language packs and the settings of languages.</summary>
	private const string LANGUAGES = "languages";

	/// <summary>The game looks here for what only an English player reads.</summary>
	private const string ENGLISH = "English.lproj/";

	/// <param name="content">Where the sources lie.</param>
	/// <param name="folder">Gets the packages.</param>
	public static void Run(string content, string folder)
	{
		Directory.CreateDirectory(folder);
		TextList texts = new(Path.Join(content, TEXTS));
		JarWriter tables = new();
		tables.Add(ENGLISH + "text.txt", TextList.Pack(texts.Texts));
		tables.Add(ENGLISH + "softkey.txt", TextList.Pack(texts.Softkeys));
		Write("xls.dat", tables.ToByteArray());

		PackTemplates templates = new(texts);
		Write("language_pack_template_ja.txt", templates.Japanese);
		Write("language_pack_template_en.txt", templates.English);
		Write("language_pack_format.txt", PackTemplates.Formats);
		Archives.Pack(Path.Join(content, LANGUAGES), Path.Join(folder, "language.dat"));

		foreach (Text text in texts.Untranslated)
			Console.WriteLine($"{text} (no English)");

		void Write(string name, byte[] bytes) => Archives.Write(bytes, Path.Join(folder, name));
	}
}
