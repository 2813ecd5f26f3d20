/*
 * Checks single cells of a camp's map: the numbering of places within a cell, the way to
 * neighbouring cells, and which visitor animations a cell offers. Each test gets its own Camp,
 * whose bought meadow starts at column 23. The animation test rewrites table rows first and then
 * draws many times, because the choice is random.
 */
using System.Linq;
using data;
using map;
using ui;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Map;

public sealed class CellTest
{
	private readonly Camp camp_ = new();

	/// <summary>
	/// Places are numbered row by row, 0 to 8. Place 5 is at the right of the middle row, so its
	/// row is 3, 4, 5 and its column 2, 5, 8. Values outside, such as 9 and -1, come back
	/// unchanged.
	/// </summary>
	[Theory]
	[InlineData(5, 3, 4, 5, 2, 5, 8)]
	[InlineData(0, 0, 1, 2, 0, 3, 6)]
	[InlineData(9, 9, 9, 9, 9, 9, 9)]
	[InlineData(-1, -1, -1, -1, -1, -1, -1)]
	public void PlacesMoveAlongTheirRowsAndColumns(int pos, int left, int center, int right, int top, int middle, int bottom)
	{
		Assert.Equal((left, center, right), (MapChip.ConvPosLeft(pos), MapChip.ConvPosCenter(pos), MapChip.ConvPosRight(pos)));
		Assert.Equal((top, middle, bottom), (MapChip.ConvPosTop(pos), MapChip.ConvPosMiddle(pos), MapChip.ConvPosBottom(pos)));
	}

	[Fact]
	public void TheNearestPlaceIsFound()
	{
		MapChip chip = camp_[30, 25];
		for (int pos = 0; pos < MapChip.POS_END; pos++)
			Assert.Equal(pos, chip.GgetNearPos(chip.GetCellPos(pos).X, chip.GetCellPos(pos).Y));
		// Halfway between two places, the first counts.
		Assert.Equal(MapChip.POS_TOP_LEFT, chip.GgetNearPos(chip.X + 20, chip.Y + 6));
	}

	[Fact]
	public void OnlyBoughtNeighboursCount()
	{
		// Column 22 lies just outside the bought land. GetTonari gives only the bought neighbour
		// at 23, while GetTonari2 also gives the one at 21.
		MapChip chip = camp_[22, 25];
		Assert.Equal((null, camp_[21, 25]), (chip.GetTonari(Dir.LEFT), chip.GetTonari2(Dir.LEFT)));
		Assert.Equal((camp_[23, 25], null), (chip.GetTonari(Dir.RIGHT), chip.GetTonari2(Dir.END)));
		Assert.Null(camp_[0, 0].GetTonari2(Dir.UP));
		// A direction needs a shared row or column, at any distance; the same cell or a diagonal
		// gives -1.
		Assert.Equal((Dir.RIGHT, Dir.UP, -1, -1), (
			MapChip.GetDirection(chip, camp_[30, 25]), MapChip.GetDirection(chip, camp_[22, 20]),
			MapChip.GetDirection(chip, chip), MapChip.GetDirection(chip, camp_[23, 26])));
	}

	[Fact]
	public void WhatVisitorsDoDependsOnTimeCompanyAndWater()
	{
		S.Gametime = AppData.GetGameTime(1, 4, 12, 0, 0, 0);
		Camp.Change<ChipModel>(ChipModel.ID_GRASS, row => row.visitAnime_ = [[1, 2], [3, 34]]);
		Set(1, VisitAnimeData.FLAG_YORU);
		Set(2, 0, max: 2);
		Set(3, VisitAnimeData.FLAG_SYUUI_MIZU);
		Set(34, 0);
		// While none of the listed animations is found, 6 comes back, which is in neither list.
		Assert.Equal([6], Draw(1, found: false));
		Assert.Equal([2], Draw(1));
		// Animation 2 allows at most two people, so a company of three is left with 34 alone.
		Assert.Equal([2, 34], Draw(2));
		Assert.Equal([34], Draw(3));
		S.Gametime = AppData.GetGameTime(1, 4, 23, 0, 0, 0);
		Assert.Equal([1, 2], Draw(1));
		camp_.Map.Build(ChipModel.ID_KAWA_RANGE, 31, 25, true);
		// With a river beside the cell, 3 takes the place of 1 and 2.
		Assert.Equal([3], Draw(1));

		// A max of -1 sets no limit.
		void Set(int id, int flags, int max = -1) => Camp.Change<VisitAnimeData>(id, row => (row.flag_, row.max_) = (flags, max));

		int[] Draw(int num, bool found = true)
		{
			foreach (int id in (int[])[1, 2, 3, 34])
				VisitAnimeData.data[id].state_ = found ? VisitAnimeData.STATE_FINDED : VisitAnimeData.STATE_UNFINDED;
			// Fifty draws, reduced to the different ids in order, show the whole choice; missing
			// one of two equally likely ids is next to impossible.
			return [.. Enumerable.Range(0, 50).Select(_ => camp_[30, 25].GetRandomVisitAnimeData(null, num, -1).id_).Distinct().Order()];
		}
	}
}
