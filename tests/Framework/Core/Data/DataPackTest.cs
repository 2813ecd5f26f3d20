/*
 * Saves data packs to bytes, reads them back and compares, and checks how lists of packs merge and
 * sort. Save and Load are counterparts: Save returns the packs' bytes and a separate table, and
 * Load needs both. Pack is the game's class of pack here, and Box an object that packs can carry,
 * even with another pack inside.
 */
using System;
using System.Linq;
using data;
using java.io;
using Xunit;
using zorva.framework.data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Framework.Tests.Core;

public class DataPackTest
{
	public DataPackTest()
	{
		Shop.Open();
		GoodsData.Load("@id\t@sort\t@name\t@flag", "0\t0\tsoap\t0", "1\t0\tbread\t0");
	}

	[Fact]
	public void SavedPacksFindTheirThingsAgain()
	{
		Box box = new() { Text = "old" };
		Pack[] packs =
		[
			Pack.Make(GoodsData.data[1], 3, [1, 2], ["a", null!]),
			Pack.Make(7),
			new Pack(),
			Pack.Make(box),
			Pack.Make(box, 2),
			Pack.Make(new Box { Inner = Pack.Make(new Box { Text = "inner" }) }),
		];
		(byte[] save, byte[] table) = Save(packs);
		Pack[] read = Load(save, table, packs.Length);

		Assert.Equal(("bread", 3), (read[0].Name, read[0].Num));
		Assert.Equal([1, 2], read[0].Argi);
		Assert.Equal(["a", null!], read[0].Args);
		Assert.True(read[1] == 7 && 7 == read[1] && read[1] != 8 && read[0] != 7);
		Assert.Null(read[1].Argi);
		Assert.Equal((null, null, 0), (read[2].Type, read[2].Data, read[2].Num));
		Assert.Equal("old", read[3].Get<Box>().Text);
		Assert.Same(read[3].Data, read[4].Data);
		Assert.Equal("inner", read[5].Get<Box>().Inner!.Get<Box>().Text);
		Assert.Null(read[5].Get<GoodsData>());
	}

	[Fact]
	public void ANumberTakesTwentyFourBytes() => Assert.Equal(24, Save([Pack.Make(7)]).Save.Length);

	[Fact]
	public void WhatCouldNotBeReadAgainIsNotSaved()
	{
		Assert.Throws<ArgumentException>(() => Save([Pack.Make(new Random())]));
		// Uri implements the platform's interface called ISerializable, which isn't the one that
		// Box implements, so it is refused like Random.
		Assert.Throws<ArgumentException>(() => Save([Pack.Make(new Uri("https://example.com"))]));
	}

	[Fact]
	public void ListsCountTogetherWhatBothHave()
	{
		GoodsData[] goods = GoodsData.data;
		ZvDataList<Pack> list = new(0, Pack.Make(goods[0], 2, sort: 5), Pack.Make(7));
		ZvDataList<Pack> other = new(0, Pack.Make(goods[0], 3), Pack.Make(goods[1], 4, [1], sort: 5), Pack.Make(7));
		// The soap adds up to 2 + 3 = 5 and the bread is appended. Plain numbers aren't added up:
		// the second 7 becomes an entry of its own.
		list.Merge(other);
		list.Merge(null);
		Assert.Equal([5, 1, 4, 1], list.List.Select(pack => pack.Num));
		// The merged pack must have its own copy of the arguments, or this would change the other
		// list.
		list[2].Argi[0] = 9;
		Assert.Equal(1, other[1].Argi[0]);
		// Sorts by the sort value, here 5, 0, 5, 0. Equal ones keep their order, so 5 stays before
		// 4 both ways.
		list.Sort(true);
		Assert.Equal([1, 1, 5, 4], list.List.Select(pack => pack.Num));
		list.Sort(false);
		Assert.Equal([5, 4, 1, 1], list.List.Select(pack => pack.Num));
	}

	[Fact]
	public void ARowBecomesAPackOfTheGamesClass()
	{
		ZvDataPack pack = GoodsData.data[0];
		Assert.Equal(("soap", 1), (Assert.IsType<Pack>(pack).Name, pack.Num));
		// Null converts to null, not to an empty pack.
		Assert.Null((ZvDataPack)(GoodsData)null!);
	}

	private static (byte[] Save, byte[] Table) Save(Pack[] packs)
	{
		TextTable.SetTag("save");
		TextTable.Clear();
		ZvDataPack.BeginSerialize();
		ByteArrayOutputStream os = new();
		foreach (Pack pack in packs)
			pack.Serialize(os);
		// The bytes alone are the save that ANumberTakesTwentyFourBytes measures; the table isn't
		// part of them.
		return (os.ToByteArray(), ZvDataPack.EndSerialize());
	}

	private static Pack[] Load(byte[] save, byte[] table, int count)
	{
		StreamUtil.ClearFinalDeserialize();
		ZvDataPack.BeginDeserialize(table);
		ByteArrayInputStream stream = new(save);
		// The array is filled at once, as all packs must be read before EndDeserialize.
		Pack[] packs = [.. Enumerable.Range(0, count).Select(_ => Box.Read(stream))];
		// Nothing may be left over, which shows that reading takes just what writing gave.
		Assert.Equal(0, stream.Available());
		ZvDataPack.EndDeserialize();
		StreamUtil.ExecuteFinalDeserialize();
		return packs;
	}

	public sealed class Pack : ZvDataPack<Pack>
	{
		public override string Name => (Data as GoodsData)?.name_ ?? "";

		/// <summary>
		/// Gives no id of its own for anything, and goods are still found again after loading.
		/// </summary>
		protected override int DataToId(Type type, object data) => -1;

		protected override object DataFromId(Type type, int id) => null!;
	}

	public sealed class Box : ISerializable
	{
		public string? Text { get; set; }
		public Pack? Inner { get; set; }

		public static Pack Read(InputStream stream)
		{
			Pack pack = new();
			pack.Deserialize(stream);
			return pack;
		}

		public void Serialize(OutputStream os)
		{
			// Text and pack are read in this same order. A missing pack is written as an empty
			// one, so that Read finds one each time; Inner is thus empty and not null after
			// loading.
			StreamUtil.WriteString(os, Text);
			(Inner ?? new Pack()).Serialize(os);
		}

		public void Deserialize(InputStream stream)
		{
			Text = StreamUtil.ReadString(stream);
			Inner = Read(stream);
		}
	}
}
