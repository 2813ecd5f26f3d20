using System;
using System.Collections.Generic;
using System.IO;
using Content.Maps;
using Content.Rules;
using Content.Sounds;
using Content.Sprites;
using Content.Tables;
using data;

namespace Content.Building;

/// <summary>Looks whether the packs have all entries that the code, the tables and the maps name.</summary>
internal sealed class EntryStep : BuildStep
{
	public override string Name => "entries";

	public override IEnumerable<string> Sources => [SpriteStep.SPRITES, SoundStep.NUMBERS, TableStep.TABLES, MapStep.MAPS];

	public override void Run(string content, Output output)
	{
		PackRules rules = new(output.Folder);
		ContentException.ForEach<Action>(
		[
			() => ContentException.ForEach(ResourceClass.FindAll(), entries => Check(entries, content, output.Folder)),
			() => TableList.Check(Path.Join(content, TableStep.TABLES), rules),
			() => CheckMaps(Path.Join(content, MapStep.MAPS, ChipModel.MAPFOLDER + ".txt"), rules),
		], check => check());
	}

	/// <param name="maps">Their text; there may be none.</param>
	private static void CheckMaps(string maps, PackRules rules)
	{
		if (File.Exists(maps))
			rules.Check(MapSource.Read(maps));
	}

	/// <summary>Fails with all entries that the code names and a pack lacks.</summary>
	private static void Check(ResourceClass entries, string content, string folder)
	{
		string source = Path.Join(content, entries.Pack == SoundStep.PACK ? SoundStep.NUMBERS : SpriteStep.GetSource(entries.Pack));
		if (PackFiles.Find(folder, entries.Pack) is not { } pack)
			throw new ContentException(source, "there is no such pack, and the code uses it");
		ContentException.ForEach(
			entries.FindMissing(pack), entry => throw new ContentException(source, $"the code uses {entry}, which isn't there with its name and number"));
	}
}
