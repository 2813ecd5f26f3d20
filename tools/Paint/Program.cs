/*
 * Turns the command line into one painting job and writes the result to disk. The first argument
 * picks the case and the number of arguments has to fit, or the usage text goes to the error
 * stream and the exit code is 2 instead of 0.
 */
using System;
using System.Collections.Generic;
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
			case ["icon", var file]:
				File.WriteAllBytes(file, AppIcon.ToFile());
				return 0;
			// Sheets are painted for the guard itself, and an unknown name gives null and falls
			// through to the usage text. The folder of the file must exist already.
			case ["proof", var name, var file] when Sheets.Paint(gap: 8).GetValueOrDefault(name) is { } sheet:
				Picture proof = sheet.ToProof();
				File.WriteAllBytes(file, Png.Write(Bitmap.Enlarge(proof, 3, 3 * proof.Width, 3 * proof.Height)));
				return 0;
			default:
				Console.Error.WriteLine(
					"""
					usage: paint sheets FOLDER      the sheets of the game, which are kept in content/art
					       paint proof SHEET FILE   a sheet on grass and enlarged, to judge it
					       paint icon FILE          the program's own picture, which is kept in src/Desktop
					       paint reference FOLDER   the pictures by which all others are judged
					""");
				return 2;
		}
	}
}
