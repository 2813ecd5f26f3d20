using System;
using System.IO;

namespace Paint;

/// <summary>Paints the game's art.</summary>
internal static class Program
{
	private static int Main(string[] arguments)
	{
		switch (arguments)
		{
			case ["reference", var folder]:
				Directory.CreateDirectory(folder);
				foreach (var (name, paint) in Reference.Pictures)
					File.WriteAllBytes(Path.Combine(folder, $"{name}.png"), Png.Write(paint()));
				return 0;
			case ["sheets", var folder]:
				Directory.CreateDirectory(folder);
				foreach (var (name, sheet) in Sheets.Paint())
					sheet.Save(folder, name);
				return 0;
			default:
				Console.Error.WriteLine(
					"""
					usage: paint reference FOLDER   the pictures by which all others are judged
					       paint sheets FOLDER      the sheets of the game, which are kept in content/art
					""");
				return 2;
		}
	}
}
