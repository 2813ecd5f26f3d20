using System;
using System.Collections.Generic;
using System.IO;

namespace Content.Sprites;

/// <summary>The sheets of a folder, by their names.</summary>
internal sealed class Art(string folder)
{
	/// <summary>Ends the name of a sheet in Japanese.</summary>
	public const string JAPANESE = ".ja";

	private readonly Dictionary<string, Sheet?> sheets_ = [];

	/// <summary>Null when there is none of that name.</summary>
	public Sheet? Find(string name)
	{
		if (sheets_.TryGetValue(name, out Sheet? sheet))
			return sheet;
		string path = Path.Join(folder, name);
		if (File.Exists(path + ".png"))
		{
			if (!File.Exists(path + ".tsv"))
				throw new ContentException(path + ".png", "its pieces have no names: there is no .tsv beside it");
			sheet = new Sheet(File.ReadAllBytes(path + ".png"), File.ReadAllText(path + ".tsv"), path + ".tsv")
			{
				Japanese = name.EndsWith(JAPANESE, StringComparison.Ordinal) ? null : Find(name + JAPANESE),
			};
		}
		return sheets_[name] = sheet;
	}
}
