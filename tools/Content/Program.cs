using System;
using System.IO;
using Content.Building;
using Content.Maps;
using Content.Sprites;
using Content.Tables;
using Content.Texts;
using Host;
using Host.Headless;
using zorva.common.cfg;

namespace Content;

/// <summary>The commands that work on the game's content.</summary>
internal static class Program
{
	/// <summary>Comes before a command that a build runs.</summary>
	private const string FOR_BUILD = "--for-build";

	private const string USAGE = """
		Content build CONTENT FOLDER    makes what the game loads of its sources, as far as they changed; a word behind it picks
		                                what has the word in its name
		Content texts CONTENT CODE      lists the texts of a folder of code that have no English
		Content tables FILE FOLDER      writes the sources of the data tables in an archive into a folder
		Content pack FOLDER FILE        packs the files of a folder into an archive
		Content list FILE               lists the members of an archive and their sizes
		Content unpack FILE FOLDER      writes the members of an archive into a folder
		Content sprites TEXT ART PACK   makes a pack of sprites as a text says, of the sheets in a folder
		Content maps TEXT PACKAGE       makes a package of maps as a text says
		Content source PACK FOLDER      writes the text and the sheets of such a pack or package into a folder
		""";

	/// <summary>Ends with 0 when all went well, 1 when something is wrong with a file, 2 when the command is.</summary>
	internal static int Run(string[] args)
	{
		// What the game tells developers of a damaged table, this program says itself.
		Config.PRINT = false;
		try
		{
			switch (args)
			{
				case ["build", string content, string folder]:
					Build.Run(content, folder);
					return 0;
				case ["build", string content, string folder, string word]:
					Build.Run(content, folder, word);
					return 0;
				case ["texts", string content, string code]:
					CodeTexts.ListUntranslated(content, code);
					return 0;
				case ["tables", string file, string folder]:
					TableList.Unpack(file, folder);
					return 0;
				case ["pack", string folder, string file]:
					Output.Replace(file, Archives.Pack(folder, file));
					return 0;
				case ["list", string file]:
					Archives.List(file);
					return 0;
				case ["unpack", string file, string folder]:
					Archives.Unpack(file, folder);
					return 0;
				case ["sprites", string text, string art, string pack]:
					foreach ((string path, byte[] file) in PackFiles.Make(PackSource.Read(text, art), pack))
						Output.Replace(path, file);
					return 0;
				case ["maps", string text, string package]:
					Output.Replace(package, MapFiles.Make(MapSource.Read(text), package));
					return 0;
				case ["source", string pack, string folder]:
					string name = Path.GetFileNameWithoutExtension(Path.TrimEndingDirectorySeparator(pack));
					if (MapFiles.IsPackage(pack))
						MapText.Write(MapFiles.Read(pack), folder, name + ".txt");
					else
						PackText.Write(PackFiles.Read(pack), folder, name + ".txt");
					return 0;
				default:
					Console.Error.WriteLine(USAGE);
					return 2;
			}
		}
		catch (Exception error) when (error is ContentException or IOException or UnauthorizedAccessException)
		{
			Messages.Error(error.Message);
			return 1;
		}
	}

	private static int Main(string[] args)
	{
		// The rules ask the game's own classes, and these ask a machine now and then.
		Machine.Current = new HeadlessMachine();
		// The tables are those of the registered row classes.
		Game.Registration.Run();
		if (args is not [FOR_BUILD, .. string[] command])
			return Run(args);
		Messages.ForBuild = true;
		try
		{
			return Run(command);
		}
		catch (Exception error)
		{
			Messages.Error(error.ToString());
			return 1;
		}
	}
}
