/*
 * Guards the painted art: reference pictures by hash, the sheets and the icon stored with the
 * program against what the painting code makes now, the repair of damaged sheet files, and the
 * distinctness of the letters. The stored files are read from the art folder beside the test
 * program.
 */
using System;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Paint;
using Xunit;

namespace Tests;

public class ArtTest
{
	/// <summary>
	/// All art is judged by these pictures. A change of them has to be meant; then the new hash belongs here.
	/// </summary>
	[Theory]
	[InlineData("camp", "42acfc26b955bf35")]
	[InlineData("title", "eb44002851d2eb45")]
	[InlineData("window", "da678b4a0cea9cdb")]
	[InlineData("sheet", "7ad1d9063888b2ee")]
	public void ReferencePicturesStayAsTheyAre(string name, string hash)
	{
		uint[] pixels = Reference.Pictures[name]().Pixels;
		// The first 16 hex digits stand for 8 of the 32 bytes of the hash. They cover the pixels
		// only, so width and height aren't part of it.
		Assert.Equal(hash, Convert.ToHexStringLower(SHA256.HashData(MemoryMarshal.AsBytes(pixels.AsSpan())))[..16]);
	}

	/// <summary>If it isn't, "dotnet run --project tools/Paint -- sheets content/art" paints it anew.</summary>
	[Fact]
	public void TheGameHasTheSheetsAsTheyArePainted()
	{
		foreach (var (name, sheet) in Sheets.Paint())
		{
			string file = Path.Combine(AppContext.BaseDirectory, "art", name);
			Bitmap kept = Png.Read(File.ReadAllBytes($"{file}.png"));
			Assert.True(kept.Shows(sheet.ToBitmap()), $"{name}.png is out of date");
			Assert.True(File.ReadAllText($"{file}.tsv") == sheet.ToTable(), $"{name}.tsv is out of date");
		}
	}

	/// <summary>If it hasn't, "dotnet run --project tools/Paint -- icon src/Desktop/icon.ico" paints it anew.</summary>
	[Fact]
	public void TheProgramHasItsIconAsItIsPainted() =>
		Assert.Equal(AppIcon.ToFile(), File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "art", "icon.ico")));

	[Fact]
	public void ADamagedPictureIsReplaced()
	{
		string folder = Directory.CreateTempSubdirectory().FullName;
		Sheet sheet = new();
		sheet.Add("coin", Icons.Icon("coin"));
		sheet.Save(folder, "icons");
		string file = Path.Combine(folder, "icons.png");
		byte[] whole = File.ReadAllBytes(file);
		// A PNG has 8 bytes of signature and a header chunk of 25. The cuts thus leave nothing,
		// half a header, a little more than the header, and a file without its closing chunk.
		foreach (int length in (int[])[0, 20, 40, whole.Length - 30])
		{
			File.WriteAllBytes(file, whole[..length]);
			// Saving the same sheet has to notice that the file at hand is broken, not just that
			// there is one.
			sheet.Save(folder, "icons");
			Assert.Equal(whole, File.ReadAllBytes(file));
		}
		Directory.Delete(folder, recursive: true);
	}

	[Fact]
	public void OfAllLatinLettersOnlyZeroAndOLookAlike()
	{
		// 95 characters of ASCII and 64 from À to ÿ.
		var letters = Enumerable.Range(' ', '~' - ' ' + 1).Concat(Enumerable.Range('À', 'ÿ' - 'À' + 1));
		var alike = letters.Select(code => (char)code).GroupBy(Shape).Where(group => group.Count() > 1);
		// Groups keep the order of the codes, so the zero stands before the O.
		Assert.Equal(["0O"], alike.Select(group => string.Concat(group)));

		static string Shape(char character)
		{
			Sprite letter = Letters.Letter(character);
			// Only the places of pixels count, not their colours. Heights are taken from the
			// anchor, so a comma and an apostrophe of the same form would still differ.
			return string.Concat(letter.Pixels().Select(pixel => (pixel.X, pixel.Y - letter.Anchor.Y)));
		}
	}
}
