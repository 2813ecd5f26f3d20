using System.Collections.Generic;
using System.IO;
using System.Linq;
using Content.Rules;
using Content.Sounds;
using Content.Sprites;
using Content.Tables;

namespace Content.Building;

/// <summary>Looks whether the packs have all entries that the code and the tables name.</summary>
internal sealed class EntryStep : BuildStep
{
	public override string Name => "entries";

	public override IEnumerable<string> Sources => [SpriteStep.SPRITES, SoundStep.NUMBERS, TableStep.TABLES];

	public override void Run(string content, Output output)
	{
		List<ContentException> errors = [];
		foreach (ResourceClass entries in ResourceClass.FindAll())
		{
			string source = Path.Join(content, entries.Pack == SoundStep.PACK ? SoundStep.NUMBERS : SpriteStep.GetSource(entries.Pack));
			IEnumerable<string> faults = PackFiles.Find(output.Folder, entries.Pack) is { } pack
				? entries.FindMissing(pack).Select(entry => $"the code uses {entry}, which isn't there with its name and number")
				: ["there is no such pack, and the code uses it"];
			errors.AddRange(faults.Select(fault => new ContentException(source, fault)));
		}
		try
		{
			TableList.Check(Path.Join(content, TableStep.TABLES), new PackRules(output.Folder));
		}
		catch (ContentException error)
		{
			errors.Add(error);
		}
		if (errors.Count > 0)
			throw new ContentException(errors);
	}
}
