using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Host;
using zorva.vessa.ui;

namespace Content.Sprites;

/// <summary>Reads a pack back from its files.</summary>
/// <param name="pack">Its name, for errors.</param>
/// <param name="listEnd">Ending of the lists.</param>
internal sealed class PackReader(string pack, Dictionary<string, byte[]> files, string listEnd)
{
	/// <summary>A line of a list.</summary>
	/// <param name="Options">What stands behind the file's name, from the first comma on.</param>
	private sealed record Entry(string File, string Options, string? Name);

	public Pack Read()
	{
		string[] lists =
		[
			.. files.Keys.Where(name => name.StartsWith(PackFiles.PICTURES, StringComparison.Ordinal) && name.EndsWith(listEnd, StringComparison.Ordinal))
				.Select(name => name[..^listEnd.Length]).Order(StringComparer.Ordinal)
		];
		// The main list may only repeat the first of the others.
		if (lists.Length > 1 && lists[0] == PackFiles.PICTURES && Get(lists[0] + listEnd).AsSpan().SequenceEqual(Get(lists[1] + listEnd)))
			lists = lists[1..];
		if (lists.Length == 0)
			throw new ContentException(pack, $"there is no {PackFiles.PICTURES}{listEnd} in it");
		Dictionary<int, Entry>[] entries = [.. lists.Select(ReadList)];
		SortedDictionary<int, PackPicture> pictures = [];
		foreach ((int number, Entry entry) in entries[0])
		{
			pictures.Add(number, new PackPicture(entry.Options, [.. entries.Select(list =>
				ReadSheet(list.GetValueOrDefault(number)?.File ?? throw new ContentException(pack, $"not all lists have a picture {number}")))]));
		}
		SortedDictionary<int, PackSprite> sprites = [];
		HashSet<string> read = [];
		foreach ((int number, Entry entry) in ReadList(PackFiles.SPRITES))
		{
			string file = Path.ChangeExtension(entry.File, null);
			string name = entry.Name ?? file;
			sprites.Add(number, new PackSprite(
				name, file, entry.Options, name == file && read.Add(file) ? ReadSprite(entry.File) : null));
		}
		return new Pack([.. lists.Select((name, i) => (name, GetWord(pictures.Values, i)))], pictures, sprites);
	}

	/// <summary>What the files of a list have in front of a "-", where those of the lists differ.</summary>
	private static string GetWord(IEnumerable<PackPicture> pictures, int list) => pictures
		.Where(picture => picture.Sheets.Any(sheet => sheet.Name != picture.Sheets[0].Name))
		.Select(picture => picture.Sheets[list].Name.Split('-')[0]).FirstOrDefault("");

	private Dictionary<int, Entry> ReadList(string name)
	{
		Dictionary<int, Entry> entries = [];
		foreach (SourceLine line in SourceLine.Read($"{pack}: {name}{listEnd}", Encoding.UTF8.GetString(Get(name + listEnd))))
		{
			string[] fields = line.Text.Split('\t');
			if (fields.Length < 2 || !int.TryParse(fields[0], out int number))
				throw line.Error("this isn't a number and a file with a tab between them");
			string file = fields[1].Split(',')[0];
			entries[number] = new Entry(file, fields[1][file.Length..], fields.ElementAtOrDefault(2));
		}
		return entries;
	}

	private (string Name, Sheet Sheet) ReadSheet(string file)
	{
		string name = Path.ChangeExtension(file, null);
		if (files.TryGetValue(name + ".tsv", out byte[]? bytes))
		{
			string table = Encoding.UTF8.GetString(bytes);
			string tableName = $"{pack}: {name}.tsv";
			Sheet? japanese = files.TryGetValue(PackFiles.JAPANESE + file, out byte[]? picture)
				? new Sheet(picture, table, tableName)
				: null;
			return (name, new Sheet(Get(file), table, tableName) { Japanese = japanese });
		}
		Sheet sheet = new(Get(file), "", $"{pack}: {file}");
		sheet.TryAdd(name, new PixelRect(0, 0, sheet.Picture.Width, sheet.Picture.Height), 0, 0);
		return (name, sheet);
	}

	private SebData ReadSprite(string file)
	{
		try
		{
			return new Seb(Get(file)).Data;
		}
		catch (IOException)
		{
			throw new ContentException($"{pack}: {file}", "no sprite, or a damaged one");
		}
	}

	private byte[] Get(string file) =>
		files.TryGetValue(file, out byte[]? content) ? content : throw new ContentException(pack, $"there is no {file} in it");
}
