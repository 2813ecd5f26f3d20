/*
 * Loads a package while a language pack is set and checks which pictures it gets. The pack's
 * folder has a list of its own, which ResourceManager lays over the general one.
 */
using System.Linq;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class PackageListTest : LanguageTest
{
	/// <summary>Its list only has what it replaces.</summary>
	[Theory]
	[InlineData("1\tx.png", "a.png x.png c.png")]
	[InlineData("x.png\n3\tx.png", "x.png b.png c.png x.png")]
	[InlineData("one\tx.png", "a.png b.png c.png")]
	public void ALanguagePackHasPicturesOfItsOwn(string list, string expected)
	{
		Config.PRINT = false;
		SetContent("language_pack_template_en.txt", "0,text,0-1,Tent");
		SetArchive("xls.dat");
		SetArchive("language.dat", ("fr.csv", "@language,fr"));
		// A number names the place to replace, counted from 0; 3 is one past the end and adds a
		// picture. A line without a number takes its own position, and one that isn't a number is
		// ignored.
		new Package("a.png", "b.png", "c.png", "x.png") { { "img.inf", "a.png\nb.png\nc.png" }, { "fr/img.inf", list } }
			.PutInto(machine_.Files, "com");
		Assert.True(Language.SetLanguagePack("fr.csv", null, false));

		ResourceManager package = new();
		package.Load("com", 3);
		Assert.Equal(expected, string.Join(' ', package.img.Select(image => image.GetName())));
		Assert.True(Language.UseResourceLanguage);
		package.Dispose();
	}
}
