using System;
using System.IO;
using System.Linq;
using Host;
using Host.Raylib;

namespace Proof;

/// <summary>Shows packs as the game draws them, to judge the art.</summary>
internal static class Program
{
	private const string USAGE = """
		Proof FOLDER                 draws all packs, and screens made of them, into pictures
		Proof FOLDER title           only what has that word in its name
		Proof FOLDER title 480x800   the same in a window of another size than 1280x720
		""";

	private static int Main(string[] words)
	{
		if (words is not [string folder, .. string[] rest] || rest.Length > 2)
		{
			Console.Error.WriteLine(USAGE);
			return 2;
		}
		string word = rest.Length > 0 ? rest[0] : "";
		string[] sides = (rest.Length > 1 ? rest[1] : "1280x720").Split('x');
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
			float unit = Paper.GetUnit(machine.Window);
			(int width, int height) = ((int)(machine.Window.Width / unit), (int)(machine.Window.Height / unit));
			foreach (var (name, scene) in Scenes.All.Where(scene => scene.Key.Contains(word, StringComparison.Ordinal)))
				Paper.Draw(machine, Path.Join(folder, name + ".png"), g => scene(g, packs, width, height));
			foreach (string name in Packs.Names.Where(name => name.Contains(word, StringComparison.Ordinal)))
				Gallery.Draw(machine, Path.Join(folder, name), packs[name]);
			return 0;
		}
		finally
		{
			Directory.Delete(data, true);
		}
	}
}
