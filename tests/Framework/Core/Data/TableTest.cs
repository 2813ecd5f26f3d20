/*
 * Checks how tab-separated text becomes rows that stand in a static array at the index of their
 * id, and how those rows live through a new game, a save and a load. The constructor first calls
 * Shop.Open, which registers the row types and loads one row of goods; a test then replaces that
 * table with GoodsData.Load or a whole archive. As the table is static, a test that skips its own
 * load sees the row from Shop.Open. Saved blocks are merged into the rows that are loaded at that
 * moment, so the order load, save, load, deserialize matters.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using data;
using java.io;
using Xunit;
using zorva.framework.data;
using zorva.framework.map.data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests.Core;

public class TableTest
{
	private const string HEADER = "@id\t@sort\t@name\t@flag\tkind\ttexts\teffect";

	public TableTest() => Shop.Open();

	[Fact]
	public void RowsStandAtTheirIds()
	{
		// Lists are split at the commas before the escapes are decoded, so a%2Cb stays one text
		// with a comma in it, while %zz is no escape and stays as it is. The rows come out of
		// order, id 2 comes twice, and the empty line at the end makes no row.
		GoodsData.Load(HEADER, "5\t1\tsoap\t4294967296\t70000\ta%2Cb,c,,%41%zz", "0\t2\tsoap\t0", "2\t3\tfirst\t0", "2\t3\tsecond\t0", "");
		Assert.Equal([0, 2, 5], GoodsData.data.Where(row => row != null).Select(row => row.id_));
		Assert.Equal(6, GoodsData.data.Length);
		GoodsData row = GoodsData.data[5];
		// The kind keeps 16 bits: 70000 - 65536 = 4464. No column fills the stock, so it has its
		// default of 3.
		Assert.Equal((1, 4464, 3), (row.sort_, row.kind_, row.stock_));
		Assert.Equal(["a,b", "c", "", "A%zz"], row.texts_);
		// The flag is bit 32, which would be lost if the column were read as an int.
		Assert.True(row.Check(1L << 32));
		Assert.False(row.Check(0));
		// Of two rows with the id 2 the later one wins. For a name that occurs twice the lower id
		// is found, 0 rather than 5, although 5 stands first in the file. The second argument of
		// GetId comes back when there is no such name.
		Assert.Equal(("second", 0, 7), (GoodsData.data[2].name_, GoodsData.GetId("soap"), GoodsData.GetId("", 7)));
		Assert.False(GoodsData.TryGetId("bread", out _));

		// No lines, a header alone and a header with a blank line give an empty array, not null.
		foreach (string[] empty in new string[][] { [], [HEADER], [HEADER, ""] })
		{
			GoodsData.Load(empty);
			Assert.Empty(GoodsData.data);
		}
	}

	[Theory]
	[InlineData("1\t0\tsoap\t0", "goods.txt:1: GoodsData:定義データのヘッダにフィールド情報が存在しません")]
	[InlineData(HEADER + "\n1\t0\tsoap\t0\nx\t0\tsoap\t0", "goods.txt:3: @id: ")]
	[InlineData(HEADER + "\n1\t0\tsoap\t0\t1.5", "goods.txt:2: kind: ")]
	[InlineData(HEADER + "\n1\t0\tsoap\t0\t1\t\tx", "goods.txt:2: effect: A script is no Base64")]
	[InlineData(HEADER + "\n-1\t0\tsoap\t0", "goods.txt:2: @id: GoodsData のデータIDが -1 です。soap")]
	[InlineData(HEADER + "\n2000000000\t0\tsoap\t0", "goods.txt:2: @id: GoodsData のデータIDが 2000000000 です。soap")]
	[InlineData(HEADER + "\n", null)]
	public void AMistakeIsToldWithFileLineAndColumn(string text, string? message)
	{
		Exception? error = Record.Exception(() => GoodsData.LoadAll(text));
		if (message == null)
			Assert.Null(error);
		else
			Assert.StartsWith(message, Assert.IsType<TableException>(error).Message);
	}

	/// <summary>The file fills the kind only.</summary>
	[Fact]
	public void ANewGameResetsWhatTheFileDoesNotFill()
	{
		GoodsData.Load(HEADER[..^"\ttexts\teffect".Length], "0\t0\ta\t0\t1", "1\t0\tb\t0\t2");
		GoodsData.data[1].sales_ = [5];
		foreach (bool reset in new[] { false, true })
		{
			// Values that differ from the defaults, so that a reset can be told from a field left
			// alone.
			foreach (GoodsData row in GoodsData.data)
				(row.stock_, row.kind_, row.found_, row.new_, row.name_) = (9, 9, true, true, "x");
			GoodsData.data[0].kind_ = 1;
			DataManager.AutoValueInitialize = reset;
			DataManager.NewGame();
			// With the switch on, the stock goes from 9 back to 3 and the "new" mark is cleared;
			// with it off both stay. The name comes from the file and stays "x" either way.
			Assert.All(GoodsData.data, row => Assert.Equal((reset ? 3 : 9, "x", !reset), (row.stock_, row.name_, row.new_)));
			Assert.Equal((true, false), (GoodsData.data[0].found_, GoodsData.data[1].found_));
			Assert.Equal(9, GoodsData.data[1].kind_);
		}
		Assert.Equal([5], GoodsData.data[1].sales_);
	}

	[Fact]
	public void ASavedGameKeepsItsRows()
	{
		// Ids 0 and 2 leave a null in slot 1, so saving has to cope with a gap.
		GoodsData.Load(HEADER, "0\t0\ta\t0", "2\t0\tb\t0");
		(GoodsData.data[2].stock_, GoodsData.data[2].sales_, GoodsData.data[2].new_) = (40, [1, 2], true);
		byte[] saved = GoodsData.SerializeAll();

		// Loading again makes fresh rows, so a stock of 40 afterwards can have come from the saved
		// bytes alone.
		GoodsData.Load(HEADER, "0\t0\ta\t0", "2\t0\tb\t0");
		GoodsData.data[0].sales_ = null!;
		// The typed and the untyped way share one format: this reads what GoodsData.SerializeAll
		// wrote, and further down it is the other way round.
		DataManager.DeserializeAll(typeof(GoodsData), saved);
		Assert.Equal((40, true), (GoodsData.data[2].stock_, GoodsData.data[2].new_));
		Assert.Equal([1, 2], GoodsData.data[2].sales_);
		Assert.Equal([0], GoodsData.data[0].sales_);

		GoodsData.Load(HEADER);
		byte[] empty = DataManager.SerializeAll(typeof(GoodsData));
		// An empty table takes the four bytes of one int. Reading that, or no bytes whatsoever,
		// leaves the table empty without an error.
		Assert.Equal(4, empty.Length);
		GoodsData.DeserializeAll(empty);
		GoodsData.DeserializeAll([]);
		Assert.Empty(GoodsData.data);
	}

	/// <summary>A row without its columns would break whoever reads them, from the next new game on.</summary>
	[Fact]
	public void ARowThatOnlyASavedGameKnowsIsLeftOut()
	{
		GoodsData.Load(HEADER, "0\t0\ta\t0", "1\t0\tb\t0", "2\t0\tc\t0", "4\t0\td\t0");
		byte[] saved = GoodsData.SerializeAll();
		GoodsData.Load(HEADER, "0\t0\ta\t0", "2\t0\tc\t0");
		GoodsData.DeserializeAll(saved);
		// Row 1 is known to the save alone and stays null; row 4 lies beyond the three loaded
		// slots and doesn't lengthen the array.
		Assert.Equal([0, -1, 2], GoodsData.data.Select(row => row?.id_ ?? -1));
		// Find answers null below the table, in a gap and past the end.
		Assert.Equal([null, "a", null, "c", null], new[] { -1, 0, 1, 2, 3 }.Select(id => GoodsData.Find(id)?.name_));
	}

	/// <summary>One row with its "new" mark and two fields, of which the class no longer has the first.</summary>
	[Theory]
	[InlineData(1, "System.Int64", "", 8)]
	[InlineData(1, "data.Unknown", "No type data.Unknown is registered", 3)]
	[InlineData(-2, "System.Int64", "GoodsData can't have -2 rows", 3)]
	[InlineData(int.MaxValue, "System.Int64", "GoodsData can't have 2147483647 rows", 3)]
	public void AFieldThatIsNoMoreIsLeftOut(int slots, string type, string error, int stock)
	{
		ByteArrayOutputStream row = new();
		StreamUtil.WriteBoolean(row, true);
		// Belongs to old_. The reader must pass over these eight bytes to reach the stock, and it
		// learns their number from the type's name, which is why an unknown type is an error.
		StreamUtil.WriteLong(row, 5);
		StreamUtil.WriteInt(row, 8);
		ByteArrayOutputStream block = new();
		// A block starts with the count of slots and of fields, then a type and a name for each
		// field, then the count of rows, each with its id before its bytes.
		StreamUtil.WriteInt(block, slots);
		StreamUtil.WriteInt(block, 2);
		StreamUtil.WriteString(block, type);
		StreamUtil.WriteString(block, "old_");
		StreamUtil.WriteString(block, "System.Int32");
		StreamUtil.WriteString(block, "stock_");
		StreamUtil.WriteInt(block, 2);
		// Id 7 lies outside the table and comes first, so row 0 gets its stock of 8 only if the
		// reader passes over a whole row properly.
		foreach (int id in new[] { 7, 0 })
		{
			StreamUtil.WriteInt(block, id);
			StreamUtil.Write(block, row.ToByteArray(), true);
		}
		GoodsData.Load(HEADER, "0\t0\ta\t0");
		Assert.Equal(error, Record.Exception(() => GoodsData.DeserializeAll(block.ToByteArray()))?.Message ?? "");
		Assert.Equal(stock, GoodsData.data[0].stock_);
	}

	[Fact]
	public void AllTablesComeFromOneArchive()
	{
		JarWriter jar = new();
		jar.Add("strtbl.txt", "5\t\tHello"u8.ToArray());
		// The archive must hold the table of each registered row type; the error names the first
		// file that is missing.
		Assert.Contains("goods.txt", Assert.Throws<FileNotFoundException>(() => DataManager.LoadAllData(jar.ToByteArray())).Message);
		jar.Add("goods.txt", Encoding.UTF8.GetBytes(HEADER + "\n1\t0\tsoap\t0\n"));
		jar.Add("stalls.txt", "@id\t@sort\t@name\t@flag\n0\t0\ta\t0\n1\t0\tb\t0\n3\t0\tc\t0\n"u8.ToArray());
		DataManager.LoadAllData(jar.ToByteArray());
		// Count is 2 for a single row with the id 1, because the empty slot 0 counts too.
		Assert.Equal((1, "Hello", 2), (GoodsData.GetId("soap"), TextTable.Get(5), GoodsData.Count));

		List<ModelCore> models = ModelCore.Data(StallData.MAP);
		Assert.Equal([StallData.data[0], StallData.data[1], null, StallData.data[3]], models.Select(model => model?.ChipModel));
		// Awning asks for 3, 2, 9 and -1. Id 2 is a gap and 9 and -1 lie outside, so model 3 alone
		// gets the extension and the other ids are passed over.
		Assert.Equal([null, null, null, typeof(Awning)], models.Select(model => model?.typeExtension_));
	}
}
