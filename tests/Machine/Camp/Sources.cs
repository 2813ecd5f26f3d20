using System;
using System.IO;
using System.Linq;
using Content.Maps;
using Content.Sprites;
using zorva.framework.map.data;

namespace Tests.Camp;

/// <summary>What the camp is made of.</summary>
internal static class Sources
{
	/// <summary>Makes the package with the map of the camp.</summary>
	/// <param name="package">Its name.</param>
	/// <param name="edit">Changes its text first.</param>
	public static byte[] MakeMaps(string package, Func<string, string> edit)
	{
		using TemporaryFolder folder = new();
		string text = Path.Join(folder.Path, "camp.txt");
		File.WriteAllText(text, edit(File.ReadAllText(Find("Camp/camp.txt"))));
		return MapFiles.Make(MapSource.Read(text), package + ".dat");
	}

	/// <summary>Loads the sprites and the models for a package of maps. They stay, as they do in a game.</summary>
	public static void LoadThings(string package)
	{
		if (Thing.Sprites.seb.Length == 0)
		{
			Pack sprites = PackSource.Read(Find("Camp/sprites.txt"), Find("art"));
			Thing.Sprites.Load(PackFiles.Make(sprites, "chip.dat").Single().Content, 0);
		}
		if (!ModelCore.HasData(package))
			ModelCore.Data(package).AddRange(Thing.MakeAll(package).Select(thing => thing.MakeCore()));
	}

	private static string Find(string name) => Path.Join(AppContext.BaseDirectory, name);
}
