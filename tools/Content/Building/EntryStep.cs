using System.Collections.Generic;
using System.IO;
using System.Linq;
using Content.Sounds;
using Content.Sprites;

namespace Content.Building;

/// <summary>Makes nothing, but looks whether the packs have all entries that the code names.</summary>
internal sealed class EntryStep : BuildStep
{
	/// <summary>Names the packs that nobody has made yet.</summary>
	private const string TO_COME = "to-come.txt";

	public override string Name => "entries";

	public override IEnumerable<string> Sources => [SpriteStep.SPRITES, SoundStep.NUMBERS, TO_COME];

	public override void Run(string content, Output output)
	{
		string list = Path.Join(content, TO_COME);
		SourceLine[] toCome = File.Exists(list) ? [.. SourceLine.Read(list, File.ReadAllText(list))] : [];
		List<ContentException> errors = [];
		foreach (ResourceClass entries in ResourceClass.FindAll())
		{
			SourceLine? expected = toCome.Cast<SourceLine?>().FirstOrDefault(line => line?.Text == entries.Pack);
			if (PackFiles.Find(output.Folder, entries.Pack) is not { } pack)
			{
				if (expected == null)
				{
					errors.Add(new ContentException(
						entries.Pack, $"there is no such pack, and the code uses it; until it comes, {TO_COME} may name it"));
				}
				continue;
			}
			if (expected is { } line)
				errors.Add(line.Error($"{entries.Pack} is there now"));
			errors.AddRange(entries.FindMissing(pack).Select(entry => new ContentException(
				Path.Join(content, SpriteStep.GetSource(entries.Pack)), $"the code uses {entry}, which isn't there")));
		}
		if (errors.Count > 0)
			throw new ContentException(errors);
	}
}
