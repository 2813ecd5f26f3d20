using System.Collections.Generic;
using System.IO;
using System.Linq;
using Content.Sounds;
using Content.Sprites;

namespace Content.Building;

/// <summary>Looks whether the packs have all entries that the code names, and makes stand-ins for those that are to come.</summary>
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
		ResourceClass[] classes = [.. ResourceClass.FindAll()];
		List<ContentException> errors = [];
		foreach (SourceLine line in toCome)
		{
			if (FindMade(output.Folder, line.Text) != null)
				errors.Add(line.Error($"{line.Text} is there now"));
			else
				output.Write(line.Text + PackFiles.ARCHIVE, StandIn.Make(classes.FirstOrDefault(entries => entries.Pack == line.Text)));
		}
		foreach (ResourceClass entries in classes.ExceptBy(toCome.Select(line => line.Text), entries => entries.Pack))
		{
			if (FindMade(output.Folder, entries.Pack) is not { } pack)
			{
				errors.Add(new ContentException(
					entries.Pack, $"there is no such pack, and the code uses it; until it comes, {TO_COME} may name it"));
				continue;
			}
			errors.AddRange(entries.FindMissing(pack).Select(entry => new ContentException(
				Path.Join(content, SpriteStep.GetSource(entries.Pack)), $"the code uses {entry}, which isn't there")));
		}
		if (errors.Count > 0)
			throw new ContentException(errors);
	}

	/// <summary>A pack that is no stand-in, or null. A stand-in is removed.</summary>
	private static string? FindMade(string folder, string name)
	{
		string? pack = PackFiles.Find(folder, name);
		if (pack == null || !StandIn.Is(pack))
			return pack;
		File.Delete(pack);
		return PackFiles.Find(folder, name);
	}
}
