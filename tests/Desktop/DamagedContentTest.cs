/*
 * Harms the content of an installed game and checks what the player is told. Every case has its
 * own Installation, whose copy of the content can be spoilt without touching another case. A file
 * that the game needs leads to a dialog and an orderly end, while one that it can spare leads to
 * the same dialog and then the title.
 */
using System;
using System.IO;
using Xunit;

namespace Tests;

public sealed class DamagedContentTest : IDisposable
{
	private readonly Installation game_ = new();

	[Theory]
	[InlineData(Harm.Lost, "zorvalib.dat", "zorvalib")]
	[InlineData(Harm.CutShort, "boot.dat", "boot")]
	[InlineData(Harm.Lost, "xls.dat", "xls.dat")]
	[InlineData(Harm.Changed, "xls.dat", "xls.dat")]
	[InlineData(Harm.Changed, "event.dat", "event")]
	[InlineData(Harm.Lost, "map.dat", "map")]
	[InlineData(Harm.Lost, "chip/BASE.seb", "chip")]
	[InlineData(Harm.Lost, "chip/seb.txt", "chip")]
	[InlineData(Harm.Lost, "chip/img.txt", "chip")]
	public void TheGameEndsWithoutAPackage(Harm harm, string file, string name)
	{
		game_.Do(harm, "content/" + file);
		// The name told isn't always that of the file: the three files below chip are all told as
		// "chip".
		game_.EndsWith(CantRead(name));
	}

	/// <summary>Not even a window can be relied on then.</summary>
	[Fact]
	public void WithoutItsFolderTheGameAsksToBeUnpacked()
	{
		game_.Do(Harm.Lost, "content/");
		(int status, string errors) = game_.Start("until TitleForm 600");
		// Start is used because Play insists on status 0. The message is looked for in the
		// standard error, not in a dialog.
		Assert.Equal((1, "Please unpack the whole folder first."), (status, errors.Trim()));
	}

	/// <summary>All of them are whole, but not what their names say.</summary>
	[Theory]
	[InlineData("component.dat", "zorvalib.dat", "zorvalib")]
	[InlineData("map.dat", "xls.dat", "xls.dat")]
	[InlineData("num.dat", "com.dat", "com")]
	[InlineData("com.dat", "map.dat", "map")]
	public void TheGameEndsWhenAnotherPackageLiesInThePlaceOfOne(string other, string file, string name)
	{
		File.Copy(game_.PathOf("content/" + other), game_.PathOf("content/" + file), overwrite: true);
		game_.EndsWith(CantRead(name));
	}

	[Theory]
	[InlineData(Harm.CutShort, "sound/title_intro.ogg", "title_intro.ogg")]
	[InlineData(Harm.Changed, "language.dat", "language.dat")]
	[InlineData(Harm.CutShort, "Fonts/default.png", "Fonts/default")]
	public void TheGameGoesOnWithoutWhatItCanSpare(Harm harm, string file, string name)
	{
		game_.Do(harm, "content/" + file);
		// The title is asked for again after the wait, so a game that shows it and ends at once
		// doesn't pass.
		game_.Play($"until Dialog 600\nexpect {CantRead(name)}\nanswer OK\nuntil TitleForm 600\nwait 20\nuntil TitleForm 0");
	}

	public void Dispose() => game_.Dispose();

	private static string CantRead(string name) => $"The game's file \"{name}\" can't be read. Please install the game again.";
}
