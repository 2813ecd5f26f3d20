using System;
using System.IO;
using System.Linq;
using data;
using Framework;
using Xunit;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.util;

namespace Framework.Tests.Core;

public class TableTest
{
	private const string HEADER = "@id\t@sort\t@name\t@flag\tkind\ttexts\teffect";

	[Fact]
	public void RowsStandAtTheirIds()
	{
		GoodsData.Load(HEADER, "5\t1\tsoap\t4294967296\t70000\ta%2Cb,c,,%41%zz", "0\t2\tsoap", "2\t3\tfirst", "2\t3\tsecond", "");
		Assert.Equal([0, 2, 5], GoodsData.data.Where(row => row != null).Select(row => row.id_));
		Assert.Equal(6, GoodsData.data.Length);
		GoodsData row = GoodsData.data[5];
		Assert.Equal((1, 4464, 3), (row.sort_, row.kind_, row.stock_));
		Assert.Equal(["a,b", "c", "", "A%zz"], row.texts_);
		Assert.True(row.Check(1L << 32));
		Assert.False(row.Check(0));
		Assert.Equal(("second", 0, 7), (GoodsData.data[2].name_, GoodsData.GetId("soap"), GoodsData.GetId("", 7)));
		Assert.False(GoodsData.TryGetId("bread", out _));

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
	[InlineData(HEADER + "\n-1\t0\tsoap\t0", "goods.txt:2: GoodsData のデータIDが -1 です。soap")]
	[InlineData(HEADER + "\n2000000000\t0\tsoap\t0", "goods.txt:2: GoodsData のデータIDが 2000000000 です。soap")]
	[InlineData(HEADER + "\n", null)]
	public void AMistakeIsToldWithFileLineAndColumn(string text, string? message)
	{
		if (message != null)
			Assert.StartsWith(message, Assert.Throws<TableException>(() => GoodsData.LoadAll(text)).Message);
	}
}
