/*
 * Makes one .dat package of each text in the content's maps folder, reading the text together with
 * what the tables say of models under the same name; without that folder nothing is made.
 */
using System.Collections.Generic;
using System.IO;
using Content.Building;
using Content.Rules;
using Content.Tables;
using data;

namespace Content.Maps;

/// <summary>Makes the packages of maps.</summary>
internal sealed class MapStep : BuildStep
{
	/// <summary>A text for each package, and folders with what they include.</summary>
	public const string MAPS = "maps";

	public override string Name => MAPS;

	public override IEnumerable<string> Sources => [MAPS, TableStep.TABLES];

	public override void Run(string content, Output output)
	{
		string folder = Path.Join(content, MAPS);
		if (!Directory.Exists(folder))
			return;
		foreach (string text in SourceLine.FindFiles(folder, "*.txt"))
		{
			string name = Path.GetFileNameWithoutExtension(text);
			MapPackage package = MapSource.Read(text, TableList.ReadModels(Path.Join(content, TableStep.TABLES), name));
			// The check comes before the writing, so a text that makes it throw leaves no new
			// package.
			if (name == ChipModel.MAPFOLDER && ChipModel.data.Length > 0)
				MapRules.Check(text, package);
			output.Write(name + ".dat", MapFiles.Make(package, name + ".dat"));
		}
	}
}
