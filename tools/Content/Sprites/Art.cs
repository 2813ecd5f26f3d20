using System.Collections.Generic;
using System.IO;

namespace Content.Sprites;

/// <summary>The sheets of a folder, by their names.</summary>
internal sealed class Art(string folder)
{
	private readonly Dictionary<string, Sheet?> sheets_ = [];

	/// <summary>Null when there is none of that name.</summary>
	public Sheet? Find(string name)
	{
		if (sheets_.TryGetValue(name, out Sheet? sheet))
			return sheet;
		string path = Path.Join(folder, name);
		if (File.Exists(path + ".png") && File.Exists(path + ".tsv"))
			sheet = new Sheet(File.ReadAllBytes(path + ".png"), File.ReadAllText(path + ".tsv"), path + ".tsv");
		return sheets_[name] = sheet;
	}
}
