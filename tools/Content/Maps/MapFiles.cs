/*
 * Packs a MapPackage into an archive and reads it back. Both ways run the same Take methods, with
 * a FileWriter or a FileReader, so the order of the fields is stated only once. Settings, models,
 * sets and names are a member each, and every map is one more, called after the map.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using java.io;
using zorva.common.ver;
using zorva.vessa.util;

namespace Content.Maps;

/// <summary>The files of a package of maps.</summary>
internal static class MapFiles
{
	private const string SETTINGS = "setting.sys";
	private const string MODELS = "chip.sys";
	private const string SETS = "merge.sys";
	private const string NAMES = "names.sys";
	private const string MAP = ".mab";

	/// <param name="file">The name that the package gets.</param>
	public static byte[] Make(MapPackage package, string file)
	{
		JarWriter jar = new();
		Add(SETTINGS, package.TakeSettings);
		Add(MODELS, file => file.List(package.Models, model => MapModel.Take(file, model)));
		Add(SETS, file => file.List(package.Sets, set => JoinSet.Take(file, set)));
		Add(NAMES, package.TakeNames);
		foreach ((string name, Layer[][][] rows) in package.Maps)
			Add(name + MAP, file => MapPackage.TakeMap(file, rows));
		return jar.ToFile(file);

		void Add(string name, Action<Transfer> take)
		{
			using VersionOutputStream stream = ToolVersions.MapEditor.OpenWrite();
			take(new FileWriter(stream));
			jar.Add(name, stream.ToByteArray());
		}
	}

	/// <summary>Does a file hold maps, and not sprites?</summary>
	public static bool IsPackage(string file) => File.Exists(file) && Archives.Read(file).Exists(member => member.Name == SETTINGS);

	public static MapPackage Read(string file)
	{
		Dictionary<string, byte[]> members = Archives.Read(file).ToDictionary(member => member.Name, member => member.Content);
		MapPackage package = new();
		Take(SETTINGS, package.TakeSettings);
		Take(MODELS, reader => package.Models = reader.List(package.Models, model => MapModel.Take(reader, model)));
		Take(SETS, reader => package.Sets = reader.List(package.Sets, set => JoinSet.Take(reader, set)));
		// Must follow the models, because TakeNames reads one name for each entry of
		// package.Models. A package without this member is read all the same, with empty names and
		// no letters.
		if (members.ContainsKey(NAMES))
			Take(NAMES, package.TakeNames);
		// The name loses its ending again, so "town.mab" becomes the map "town". TakeMap starts
		// without rows and learns the size from the file.
		foreach (string name in members.Keys.Where(name => name.EndsWith(MAP, StringComparison.Ordinal)))
			Take(name, reader => package.Maps[name[..^MAP.Length]] = MapPackage.TakeMap(reader, []));
		return package;

		void Take(string name, Action<Transfer> take)
		{
			// The member is looked up in here, so one that is missing is reported with file and
			// name, just as one that ends too early or holds bad data.
			try
			{
				using InputStream stream = ToolVersions.MapEditor.OpenRead(members[name]);
				take(new FileReader(stream));
			}
			catch (Exception error) when (error is KeyNotFoundException or EndOfStreamException or InvalidDataException)
			{
				throw new ContentException($"{file}/{name}", error.Message);
			}
		}
	}
}
