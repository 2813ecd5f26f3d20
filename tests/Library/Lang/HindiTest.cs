/*
 * Converts Hindi from Unicode to the character order and codes of the Chanakya font. The first
 * test calls the converter directly; the second goes through Language, which converts only once a
 * Hindi pack is set and the switch is on.
 */
using Xunit;
using zorva.common.cfg;
using zorva.vessa.ui;

public sealed class HindiTest : LanguageTest
{
	/// <summary>
	/// Unicode puts the sign ि after its consonant, though it is drawn before it. With no consonant
	/// ahead, as in the sixth row, the sign stays where it is.
	/// </summary>
	[Theory]
	[InlineData("हिंदी", "çã´Îè")]
	[InlineData("धर्म", "Ï×ü")]
	[InlineData("स्थिति", "çēÍçÌ")]
	[InlineData("मूर्ति", "×êçÌü")]
	[InlineData("र्क", "Úĕ÷·¤")]
	[InlineData("िक्", "ि·¤÷")]
	[InlineData("Tent 1", "Tent 1")]
	public void HindiIsWrittenInTheOrderOfItsGlyphs(string text, string glyphs) => Assert.Equal(glyphs, Chanakya.Convert(text));

	[Fact]
	public void OnlyHindiIsConverted()
	{
		Config.PRINT = false;
		Assert.Equal("धर्म", Language.UnicodeToChanakya("धर्म"));
		SetContent("language_pack_template_en.txt", "0,text,0-1,Tent");
		SetArchive("xls.dat");
		SetArchive("language.dat", ("hi.csv", "@language,hi"));
		Assert.True(Language.SetLanguagePack("hi.csv", null, false));
		Assert.Equal("Ï×ü", Language.UnicodeToChanakya("धर्म"));
		Language.UnicodeToChanakyaEnable = false;
		Assert.Equal("धर्म", Language.UnicodeToChanakya("धर्म"));
		Language.UnicodeToChanakyaEnable = true;
	}
}
