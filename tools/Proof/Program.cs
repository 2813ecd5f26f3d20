using System;
using System.IO;
using Host;
using Host.Raylib;

namespace Proof;

/// <summary>Shows packs as the game draws them, to judge the art.</summary>
internal static class Program
{
	private const string USAGE = """
		Proof FOLDER            draws the packs that every screen needs, and screens made of them, into pictures
		Proof FOLDER 480x800    the same in a window of another size than 1280x720
		""";

	private static int Main(string[] words)
	{
		if (words is not [string folder, .. string[] size] || size.Length > 1)
		{
			Console.Error.WriteLine(USAGE);
			return 2;
		}
		string[] sides = (size.Length == 0 ? "1280x720" : size[0]).Split('x');
		string data = Directory.CreateTempSubdirectory().FullName;
		try
		{
			using DesktopMachine machine = new(new DesktopOptions
			{
				ApplicationName = "Proof", Title = "Proof", Width = int.Parse(sides[0]), Height = int.Parse(sides[1]), DataFolder = data,
			});
			Machine.Current = machine;
			Directory.CreateDirectory(folder);
			Packs packs = new();
			foreach (var (name, scene) in Scenes.All)
				Paper.Draw(machine, Path.Join(folder, name + ".png"), g => scene(g, packs));
			foreach (var (name, pack) in packs.All)
				Gallery.Draw(machine, Path.Join(folder, name), pack);
			return 0;
		}
		finally
		{
			Directory.Delete(data, true);
		}
	}
}
