using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using java.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Content.Sprites;

/// <summary>
/// The files of a pack: lists of its pictures and sprites, the pictures with the names of what is on them, and the sprites. They
/// lie in an archive, or in a folder where lists are texts.
/// </summary>
internal static class PackFiles
{
	/// <summary>Names of the lists.</summary>
	public const string PICTURES = "img";
	public const string SPRITES = "seb";
	public const string SOUNDS = "snd";

	/// <summary>Where a Japanese player's game looks first.</summary>
	public const string JAPANESE = "Japanese.lproj/";

	public const string ARCHIVE = ".dat";
	private const string ARCHIVE_LIST = ".inf";
	private const string FOLDER_LIST = ".txt";

	/// <param name="target">Name of the archive, or else of a folder.</param>
	public static IEnumerable<(string Name, byte[] Content)> Make(Pack pack, string target)
	{
		if (!target.EndsWith(ARCHIVE, StringComparison.OrdinalIgnoreCase))
			return GetFiles(pack, FOLDER_LIST).Select(file => ($"{target}/{file.Key}", file.Value));
		JarWriter jar = new();
		foreach ((string name, byte[] content) in GetFiles(pack, ARCHIVE_LIST))
			jar.Add(name, content);
		return [(target, jar.ToFile(target))];
	}

	/// <summary>The archive or the folder of a pack; null without any.</summary>
	public static string? Find(string folder, string pack)
	{
		string path = Path.Join(folder, pack);
		return File.Exists(path + ARCHIVE) ? path + ARCHIVE : Directory.Exists(path) ? path : null;
	}

	/// <summary>The names of the entries of a list, or else of their files, by their numbers; none without such a list.</summary>
	public static Dictionary<int, string> ReadNames(string pack, string list) => ReadList(pack, list, ReadFiles(pack))
		.ToDictionary(fields => int.Parse(fields[0]), fields => Path.GetFileNameWithoutExtension(fields[^1]));

	/// <summary>The numbers of the pictures whose pieces lie as on the first one, so that they can take its place: all people, say.</summary>
	public static IEnumerable<int> ReadFigures(string pack)
	{
		Dictionary<string, byte[]> files = ReadFiles(pack);
		return ReadList(pack, PICTURES, files)
			.GroupBy(fields => Encoding.UTF8.GetString(files[Path.ChangeExtension(fields[^1], ".tsv")]), fields => int.Parse(fields[0]))
			.Take(1).SelectMany(figures => figures);
	}

	/// <summary>How many frames each sprite has, by its number.</summary>
	public static Dictionary<int, int> ReadLengths(string pack)
	{
		Dictionary<string, byte[]> files = ReadFiles(pack);
		return ReadList(pack, SPRITES, files).ToDictionary(fields => int.Parse(fields[0]), fields => new Seb(files[fields[1].Split(',')[0]]).Length);
	}

	public static Pack Read(string pack) => new PackReader(pack, ReadFiles(pack), GetListEnd(pack)).Read();

	private static string GetListEnd(string pack) => Directory.Exists(pack) ? FOLDER_LIST : ARCHIVE_LIST;

	private static IEnumerable<string[]> ReadList(string pack, string list, Dictionary<string, byte[]> files) =>
		Encoding.UTF8.GetString(files.GetValueOrDefault(list + GetListEnd(pack), [])).Split('\n', StringSplitOptions.RemoveEmptyEntries)
			.Select(entry => entry.Split('\t'));

	private static Dictionary<string, byte[]> ReadFiles(string pack) => Directory.Exists(pack)
		? Directory.GetFiles(pack, "*", SearchOption.AllDirectories)
			.ToDictionary(file => Path.GetRelativePath(pack, file).Replace('\\', '/'), File.ReadAllBytes)
		: Archives.Read(pack).ToDictionary(file => file.Name, file => file.Content);

	private static Dictionary<string, byte[]> GetFiles(Pack pack, string listEnd)
	{
		Dictionary<string, byte[]> files = new(StringComparer.OrdinalIgnoreCase);
		for (int i = 0; i < pack.Lists.Count; i++)
			AddList(pack.Lists[i].Name, pack.Pictures.Select(picture =>
				$"{picture.Key}\t{picture.Value.Sheets[i].Name}.png{picture.Value.Options}"));
		// A pack is loaded by this one when nobody names a list.
		files.TryAdd(PICTURES + listEnd, files[pack.Lists[0].Name + listEnd]);
		Dictionary<string, Sheet> sheets = new(StringComparer.OrdinalIgnoreCase);
		foreach ((string name, Sheet sheet) in pack.Pictures.Values.SelectMany(picture => picture.Sheets))
		{
			if (!sheets.TryAdd(name, sheet) && sheets[name] != sheet)
				throw new ContentException(name + ".png", "two pictures of the pack have this name");
			files[name + ".png"] = sheet.File;
			files[name + ".tsv"] = Encoding.UTF8.GetBytes(sheet.ToTable());
			if (sheet.Japanese != null)
				files[$"{JAPANESE}{name}.png"] = sheet.Japanese.File;
		}
		// The game doesn't read the names behind the entries.
		AddList(SPRITES, pack.Sprites.Select(sprite =>
			$"{sprite.Key}\t{sprite.Value.File}.seb{sprite.Value.Options}\t{sprite.Value.Name}"));
		foreach (PackSprite sprite in pack.Sprites.Values.Where(sprite => sprite.Data != null))
		{
			ByteArrayOutputStream file = new();
			SebFormat.Write(file, sprite.Data);
			files.Add(sprite.File + ".seb", file.ToByteArray());
		}
		return files;

		// An empty line at the end would be an entry.
		void AddList(string name, IEnumerable<string> lines) =>
			files.Add(name + listEnd, Encoding.UTF8.GetBytes(string.Join('\n', lines)));
	}
}
