/*
 * Reads the command line, opens a desktop machine with a throwaway data folder and runs ProofGame
 * in it. Photographer wraps the game loop, saves a picture of each scene into the given folder and
 * quits at the end, which is the normal way out of Run.
 */
using System;
using System.IO;
using Framework;
using Gallery;
using Host;
using Host.Raylib;
using main;
using zorva.framework;
using zorva.vessa.ui;

namespace Proof;

/// <summary>Shows the packs that every screen needs as the game draws them, to judge the art.</summary>
internal static class Program
{
	private const string USAGE = """
		Proof FOLDER            draws the packs that every screen needs, and screens made of them, into pictures
		Proof FOLDER 480x800    the same in a window of another size than 1280x720
		""";

	private static int Main(string[] words)
	{
		string[] sides = (words.Length > 1 ? words[1] : "1280x720").Split('x');
		// Three sides, as in 480x800x2, or a side that is no whole number give the usage text and
		// exit code 2, before any folder is made.
		if (words.Length is 0 or > 2 || sides.Length != 2
			|| !int.TryParse(sides[0], out int width) || !int.TryParse(sides[1], out int height))
		{
			Console.Error.WriteLine(USAGE);
			return 2;
		}
		string folder = Directory.CreateDirectory(words[0]).FullName;
		string data = Directory.CreateTempSubdirectory().FullName;
		try
		{
			using DesktopMachine machine = new(new DesktopOptions
			{
				ApplicationName = "Proof", Title = "Proof", Width = width, Height = height, DataFolder = data,
			});
			Machine.Current = machine;
			Registration.Add<NoSaves>();
			Registration.Add<ProofGame>();
			Registration.Add<ProofSaves>();
			machine.Run(new Photographer(new ApplicationLoop(new ZvMain { Settings = new MyConfig() }), machine, folder));
			return 0;
		}
		finally
		{
			// The machine is disposed at the end of the try block, so it is gone before its data
			// folder is deleted.
			Directory.Delete(data, true);
		}
	}
}
