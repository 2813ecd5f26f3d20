using System.Collections.Generic;
using System.IO;
using System.Linq;
using Content.Building;

namespace Content.Maps;

/// <summary>Makes the packages of maps.</summary>
internal sealed class MapStep : BuildStep
{
	/// <summary>A text for each package, and folders with what they include.</summary>
	private const string MAPS = "maps";

	public override string Name => MAPS;

	public override IEnumerable<string> Sources => [MAPS];

	public override void Run(string content, Output output)
	{
		string folder = Path.Join(content, MAPS);
		if (!Directory.Exists(folder))
			return;
		foreach (string text in Directory.EnumerateFiles(folder, "*.txt").Order(System.StringComparer.Ordinal))
			output.Write(Path.GetFileNameWithoutExtension(text) + ".dat", MapFiles.Make(MapSource.Read(text)));
	}
}
