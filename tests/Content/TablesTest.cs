/*
 * Checks how tab-separated tables are built into the pack xls.dat, turned back into text and read
 * by the game's own loader. The constructor lays out kinds.tsv and talk.tsv in the test's folder,
 * and a test adds goods.tsv if it needs one. Build then runs the command, checks its exit status
 * against what it printed and returns that text, so that whole messages can be compared. Whatever
 * reads out/xls.dat has to come after Build.
 */
using System.IO;
using System.Linq;
using data;
using Xunit;
using zorva.framework.data;
using zorva.vessa.ui;

namespace Content.Tests;

public sealed class TablesTest : CommandTest
{
	private const string KINDS = "id\tsort\tname\tflag\trotation\twidth\n1\t0\tfood\t0\t0,4,-1,-1\t1\n2\t0\tdrink\t0\t0,4,8,9,2\t2\n";
	/// <summary>
	/// The last column takes a varying number of cells: this row has eight for six columns. The
	/// empty eighth one is dropped, which leaves the two texts that SpeechData gives back.
	/// </summary>
	private const string TALK = "id\tsort\tname\tflag\tnext\ttext\n3\t0\thello\t0\t-1\tOh, a guest!\tHello\\nthere\t\n";
	private const string EQUAL = "whether something is equal is asked by \"==\", and an action is written [word]value";
	private const string GOODS_WORD = "Goods asks something as Goods(row of goods), and does something as [Goods]row of goods,number";
	private const string GOODS = "id\tsort\tname\tflag\tkinds\texplain\tterms\teffect\n";

	public TablesTest()
	{
		ShopTables.Register();
		Directory.CreateDirectory(At("content/texts"));
		Directory.CreateDirectory(At("content/languages"));
		Write("content/tables/kinds.tsv", KINDS);
		Write("content/tables/talk.tsv", TALK);
	}

	/// <summary>Each cell must be written just as it was read.</summary>
	[Theory]
	[InlineData("", "")]
	[InlineData("", "[お金]5000\\n[会話]hello,Hi!,bread\\n[Goods]soap,$0 * 2")]
	[InlineData("", "IF お金 >= 100 && !Found(3)\\n[Find]soap\\nELSE IF $1 == 2\\n@Stop\\nELSE\\nRETURN -1\\nEND IF")]
	[InlineData("", "[お金]お金 - (3 - 2 - $0) * (-5)\\nRETURN 8 % 3 + 2.5 / 4F == \"a\" || (true || 5L > 3000000000) && 1 != 2")]
	[InlineData("", "RETURN !(1 == 2) && !((-3) * 2 - (-$0) == -$1)")]
	[InlineData("お金 >= 100\\nGoods(soap)\\nFound(3) || お金 == 0", "")]
	[InlineData("true", "")]
	[InlineData("IF お金 < 5\\nRETURN false\\nEND IF\\nRETURN Goods(soap)", "")]
	public void TablesComeBackFromTheirPack(string terms, string effect)
	{
		// Rows come back without empty cells at their end, so the tab before an empty effect is
		// trimmed here. Row 0 stops after four of the eight cells, and stands after row 5 to show
		// that the order of the file is kept.
		string goods = $"{GOODS}5\t1\tsoap\t64\t1,-1\tClean,%2C\\n100%25\t{terms}\t{effect}".TrimEnd('\t') + "\n0\t0\tbread\t0\n";
		Write("content/tables/goods.tsv", goods);
		Assert.Equal("", Build());
		Assert.Equal(0, Run("tables", At("out/xls.dat"), At("back")));
		foreach ((string name, string text) in new[] { ("goods", goods), ("kinds", KINDS), ("talk", TALK.Replace("\t\n", "\n")) })
			Assert.Equal(text, File.ReadAllText(At($"back/{name}.tsv")));
	}

	[Fact]
	public void TheGameReadsThePack()
	{
		Write("content/tables/goods.tsv", $"# Things to sell\n{GOODS}\n5\t1\tsoap\t64\t1\tA\\nB\t\t[会話]hello,やあ\n");
		Assert.Equal(At("content/tables/goods.tsv:4: やあ (no English)\n"), Build());
		SpeechData.LoadAll(null);
		DataManager.LoadAllData(File.ReadAllBytes(At("out/xls.dat")));
		Assert.Equal(["Oh, a guest!", "Hello\nthere"], SpeechData.data[3].text_);
		Assert.Equal([0, 4, -1, -1], KindData.data[1].rotation_!.Frames);
		GoodsData soap = GoodsData.data[5];
		Assert.Equal(("A\nB", true), (soap.explain_, soap.terms_!.IsEmpty));
		// The name "hello" has become 3, its row in talk.tsv. The spoken words are held as an
		// index into TextTable, which must fit into a short without being negative.
		int[] talk = soap.effect_!.GetProperty(12);
		Assert.Equal((3, "やあ"), (talk[1], TextTable.Get(talk[2])));
		Assert.InRange(talk[2], 0, short.MaxValue);
	}

	[Theory]
	[InlineData("", ": the table has no header")]
	[InlineData("id\tsort\tname\tflag\texplain\n", ":1: the column \"kinds\" is missing")]
	[InlineData("id\tsort\tname\tflag\texplain\tkinds\n", ":1: column 5 should be \"kinds\"")]
	[InlineData(GOODS, "")]
	[InlineData("id\tsort\tname\tflag\tkinds\texplain\tterms\teffect\tstock\n", ":1: there is no column \"stock\"")]
	[InlineData(GOODS + "1\t0\ta\t0\t\t\t\t\t5", ":2: the row has 9 cells for 8 columns")]
	[InlineData(GOODS + "\n# More\n1\t0\ta\t0\n1\t0\tb\t0", ":5: there is a row 1 already")]
	[InlineData(GOODS + "1\t0\ta\t0\n-1\t0\tb\t0", ":3: id: \"-1\" isn't the number of a row")]
	[InlineData(GOODS + "1\ta\t0", ":2: the row has 3 cells for 8 columns")]
	[InlineData(GOODS + "1\t0\ta\tx", ":2: flag: The input string 'x' was not in a correct format.")]
	[InlineData(GOODS + "1\t0\ta\t0\t1,3", ":2: kinds: kinds.tsv has no row 3")]
	[InlineData(GOODS + "1\t0\ta\t0\t\t\tGoods(a)\n2\t0\ta\t0", ":2: terms: several rows have that name; write #1 for the first of them")]
	[InlineData(GOODS + "1\t0\ta\t0\t\t\tGoods(#2)\n2\t0\ta\t0", "")]
	[InlineData(GOODS + "1\t0\ta\t0\t\t\tお金 = 1\\nお金 >= 0\tお金 = 5", ":2: terms: " + EQUAL, ":2: effect: " + EQUAL)]
	[InlineData(
		GOODS + "1\t0\ta\t0\t\t\tお金 > 1\\n!お宝(1)\t[Find]b",
		":2: terms: \"お宝(1)\" means nothing in (!お宝(1)): docs/scripts.md has no such word, or a bracket or \"&&\" is missing", ":2: effect: goods.tsv has no row \"b\"")]
	[InlineData(GOODS + "1\t0\ta\t0\t\t\tお金 > 1\\nGoods\t[Goods]a", ":2: terms: " + GOODS_WORD, ":2: effect: " + GOODS_WORD)]
	[InlineData(
		GOODS + "1\t0\ta\t0\t\t\tFind(a)\t[Found]3",
		":2: terms: Find does something as [Find]row of goods", ":2: effect: Found asks something as Found(number)")]
	[InlineData(
		GOODS + "1\t0\ta\t0\t\t\t6 <= お金 <= 8\tIF Found(3) > 2\\n[Find]a\\nEND IF",
		":2: terms: \"6 <= お金\" isn't a number", ":2: effect: \"Found(3)\" isn't a number")]
	[InlineData(
		GOODS + "1\t0\ta\t0\t\t\t\tGoods(a)", ":2: effect: \"Goods(a)\" does nothing; what does something has its word in square brackets")]
	[InlineData(GOODS + "1\t0\ta\t0\t\t\t\t[Find]a [Find]a", ":2: effect: each action needs a line of its own")]
	[InlineData(GOODS + "1\t0\ta\t0\t\t\t\tIF お金 > 1\\n[Find]a", ":2: effect: an IF has no END IF")]
	[InlineData(GOODS + "1\t0\ta\t0\t\t\t\t[Find]a\\nELSE\\n[Find]a", ":2: effect: there is an ELSE or END IF without its IF")]
	public void AMistakeIsToldWithItsCell(string goods, params string[] errors)
	{
		Write("content/tables/goods.tsv", goods);
		Assert.Equal(string.Concat(errors.Where(error => error != "").Select(error => At($"content/tables/goods.tsv{error}\n"))), Build());
	}

	[Fact]
	public void EveryTableHasItsFile()
	{
		Write("content/tables/others.tsv", "");
		// This must neither pass for the missing goods.tsv nor be told as an unknown table.
		Write("content/tables/.goods.tsv.swp", "what an editor notes");
		Assert.Equal(
			At("content/tables/goods.tsv: the table of GoodsData is missing\n") + At("content/tables/others.tsv: the game has no such table\n"),
			Build());
	}

	/// <returns>What the program says.</returns>
	private string Build()
	{
		// Without this, the text returned could include what an earlier run printed.
		output_.GetStringBuilder().Clear();
		int status = Run("build", At("content"), At("out"), "tables");
		string said = output_.ToString();
		// Silence or a closing note about missing English goes with status 0, anything else with
		// 1.
		Assert.Equal(said == "" || said.EndsWith("(no English)\n") ? 0 : 1, status);
		return said;
	}
}
