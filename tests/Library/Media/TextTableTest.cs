/*
 * Checks the table of numbered texts, which holds those loaded from a jar's file and those
 * registered while the game runs. The table is static, so each test begins and ends by emptying
 * it. Registered texts belong to the tag set last, which decides what a later registration finds
 * and what a clearing removes.
 */
using System;
using System.IO;
using System.Text;
using java.io;
using Xunit;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Library.Tests.Media;

public sealed class TextTableTest : IDisposable
{
	/// <summary>
	/// The first number of a registered text; saved numbers count from here.
	/// </summary>
	private const int HEAD = TextTable.USERHEAD;

	public TextTableTest() => Dispose();

	/// <summary>Leaves no text behind.</summary>
	public void Dispose()
	{
		TextTable.SetTag("");
		Read("");
		Load("");
	}

	[Fact]
	public void TheSystemsTextsHaveTheNumbersOfTheirFile()
	{
		// The third column is the text, in which a written \n becomes a line break. Rows without a
		// number, without a text or with a number out of range are passed over, and the last row
		// for 7 decides.
		Load("5\ta\tHello\\nWorld\n7\tb\tx\ty\nno\ta\tb\n8\tno text\n-1\ta\tb\n1000000\ta\tb\n7\tb\tz\n");
		Assert.Equal(("Hello\nWorld", "z"), (TextTable.Get(5), TextTable.Get(7)));
		Assert.All([6, 8, -1, HEAD], id => Assert.Null(TextTable.Get(id)));
		// A jar without the file empties the loaded texts as well.
		TextTable.Load(new JarInflater(new JarWriter().ToByteArray()));
		Assert.Null(TextTable.Get(5));
	}

	[Fact]
	public void ATextKeepsItsNumberUnderItsTagUntilThatIsCleared()
	{
		TextTable.SetTag("save");
		Assert.Equal(HEAD, TextTable.Regist("a"));
		TextTable.SetTag("");
		Assert.Equal(HEAD + 1, TextTable.Regist("a"));
		Assert.Equal(HEAD + 2, TextTable.Regist(null!));
		Assert.Equal(HEAD + 1, TextTable.Regist("a"));

		TextTable.SetTag("save");
		TextTable.Clear();
		Assert.Equal((null, "a"), (TextTable.Get(HEAD), TextTable.Get(HEAD + 1)));
		// "b" fills the gap that clearing left at HEAD; the next free number is then HEAD + 3,
		// since "a" and the null text still hold theirs.
		Assert.Equal((HEAD, HEAD + 3), (TextTable.Regist("b"), TextTable.Regist("c")));
	}

	[Fact]
	public void NumbersStayInASave()
	{
		TextTable.SetTag("save");
		TextTable.Regist("a");
		TextTable.SetTag("");
		TextTable.Regist("B");
		TextTable.SetTag("save");
		TextTable.Clear();
		// A count, then for each text its distance from HEAD and the tag and the text, each after
		// its length. 42 is "B".
		const string SAVED = "00000001" + "00000001" + "00000000" + "00000001" + "42";
		Assert.Equal(SAVED, Bytes.Written(TextTable.Serialize));

		Read("");
		Assert.Null(TextTable.Get(HEAD + 1));
		Read(SAVED);
		Assert.Equal((null, "B"), (TextTable.Get(HEAD), TextTable.Get(HEAD + 1)));
		TextTable.SetTag("");
		Assert.Equal((HEAD + 1, HEAD), (TextTable.Regist("B"), TextTable.Regist("C")));
	}

	/// <summary>
	/// The first promises two texts and holds one. The others have numbers outside the range: -1,
	/// and one that overflows an int when HEAD is added.
	/// </summary>
	[Theory]
	[InlineData(typeof(EOFException), "00000002" + "00000000" + "00000000" + "00000001" + "42")]
	[InlineData(typeof(InvalidDataException), "00000001" + "FFFFFFFF" + "00000000" + "00000001" + "42")]
	[InlineData(typeof(InvalidDataException), "00000001" + "7FFFFFFF" + "00000000" + "00000001" + "42")]
	public void ADamagedSaveLeavesTheTextsAsTheyAre(Type error, string saved)
	{
		int id = TextTable.Regist("a");
		Assert.Throws(error, () => Read(saved));
		Assert.Equal("a", TextTable.Get(id));
	}

	private static void Read(string hex) => TextTable.Deserialize(Bytes.Of(hex));

	private static void Load(string lines)
	{
		JarWriter jar = new();
		jar.Add("strtbl.txt", Encoding.UTF8.GetBytes(lines));
		TextTable.Load(new JarInflater(jar.ToByteArray()));
	}
}
