using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text;
using Host;
using zorva.vessa.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>The game's own letters: a picture, and a table that tells where each letter lies in it.</summary>
public static class LetterSheet
{
	public const string FILE = "Fonts/default";

	/// <summary>A line's height in the picture's pixels.</summary>
	private const int SIZE = 12;

	/// <summary>Null when none are packaged, or damaged ones.</summary>
	public static DotFont Load()
	{
		byte[] picture = AssetReader.GetData(FILE + ".png");
		byte[] table = AssetReader.GetData(FILE + ".tsv");
		if (picture == null || table == null)
			return null;
		try
		{
			DotFont font = new(Image.DecodeByteArray(picture), SIZE, Read(Encoding.UTF8.GetString(table)));
			return font.Letters.Values.All(letter => IsWithin(letter.Area, font.Sheet))
				? font
				: throw new InvalidDataException("A letter lies beside the picture");
		}
		catch (Exception e)
		{
			Log.Error(FILE, e);
			return null;
		}
	}

	private static bool IsWithin(PixelRect area, Picture sheet) =>
		area is { X: >= 0, Y: >= 0, Width: >= 0, Height: >= 0 } && area.Width <= sheet.Width - area.X && area.Height <= sheet.Height - area.Y;

	/// <summary>A line begins as in "U+0041 A"; then come left, top, width, height, and the pen's place on the base line.</summary>
	internal static Dictionary<int, DotLetter> Read(string table)
	{
		const string CODE = "U+";
		const int DIGITS = 4;
		Dictionary<int, DotLetter> letters = [];
		foreach (string line in table.Split('\n'))
		{
			if (!line.StartsWith(CODE, StringComparison.Ordinal))
				continue;
			string[] fields = line.Split('\t');
			letters.Add(
				int.Parse(line.AsSpan(CODE.Length, DIGITS), NumberStyles.HexNumber),
				new DotLetter(new PixelRect(Number(1), Number(2), Number(3), Number(4)), Number(6)));

			int Number(int field) => int.Parse(fields[field]);
		}
		return letters;
	}
}
