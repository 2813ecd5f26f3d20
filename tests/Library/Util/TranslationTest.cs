/*
 * Checks that stored texts are translated on reading and that unknown texts are gathered in a
 * table file. The static constructor puts the table among the headless files before it is read.
 * The constructor sets the static switches for each test, and Dispose resets them, including
 * TranslateEnable, which one test turns off.
 */
using System;
using System.Text;
using Host;
using Host.Headless;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.util;

namespace Library.Tests.Util;

/// <summary>The table is read once for all tests, as it is in the game.</summary>
public class TranslationTest : IDisposable
{
	private const string TABLE = "テント\tTent\tignored\nno tab\n二\\n行\ttwo\\nlines\n12\ttwelve";

	private static readonly HeadlessFiles FILES = ((HeadlessMachine)Machine.Current).Files;

	static TranslationTest()
	{
		FILES.Content["translate_table.txt"] = Encoding.UTF8.GetBytes(TABLE);
		StreamUtil.ReadTranslate(null);
	}

	public TranslationTest() => Config.SAVEDATA_LOCALIZE = Config.VESSA_EDITOR = true;

	public void Dispose()
	{
		Config.SAVEDATA_LOCALIZE = Config.VESSA_EDITOR = false;
		StreamUtil.TranslateEnable = true;
	}

	/// <summary>
	/// The table has an entry for 12, yet the number stays as it is. The text with \r\n finds the
	/// entry written with \n.
	/// </summary>
	[Theory]
	[InlineData("テント", "Tent")]
	[InlineData("二\r\n行", "two\nlines")]
	[InlineData("12", "12")]
	[InlineData("池", "池")]
	[InlineData("", "")]
	[InlineData(null, null)]
	public void StoredTextsAreTranslated(string? stored, string? text)
	{
		string bytes = Bytes.Written(os => StreamUtil.WriteString(os, stored));
		Assert.Equal(text, StreamUtil.ReadString(Bytes.Of(bytes)));
		StreamUtil.TranslateEnable = false;
		Assert.Equal(stored, StreamUtil.ReadString(Bytes.Of(bytes)));
	}

	[Fact]
	public void NewTextsAreGatheredOnce()
	{
		const string GATHERED = "Resources/Data/translate_table.txt";
		// The files are shared by the class, so an older result must not be mistaken for a new
		// one.
		FILES.Delete(GATHERED);
		foreach (string known in (string[])["テント", "Tent", "123", "https://a", "GPA.1", new string('a', 128)])
			StreamUtil.WriteTranslate(known);
		Assert.False(FILES.Exists(GATHERED));

		StreamUtil.WriteTranslate("new\ttext");
		string written = Encoding.UTF8.GetString(FILES.Read(GATHERED)!);
		// The whole table is written again without its third column and the line that has no tab.
		// The new text comes last as its own translation, its tab escaped.
		Assert.StartsWith("テント\tTent\n二\\n行\ttwo\\nlines\n12\ttwelve\n", written);
		Assert.EndsWith("\nnew\\ttext\tnew\\ttext", written);
	}
}
