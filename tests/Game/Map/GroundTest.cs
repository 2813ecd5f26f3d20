/*
 * Checks the values a map derives from its ground: the bonus near water, the cells it remembers as
 * water, the shore one can fish from, and the steps that go when a lower one is taken away. The
 * tests lay ground cell by cell with Flood and Raise. Where a cached value is read,
 * ClearCacheValue has to come first so that it is worked out from the present ground.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using map;
using Xunit;

namespace Game.Tests.Map;

public sealed class GroundTest
{
	private readonly Camp camp_ = new();

	[Fact]
	public void WaterMakesTheLandAroundItBetter()
	{
		// Water gives 2 to the cells around it and 1 to those two cells away, and the larger value
		// counts, not the sum: in row 25, column 31 touches one pool and is two from the other,
		// and still has 2.
		Flood(30, 26);
		Flood(33, 26);
		Assert.Equal("011111111", GetBonuses(24));
		Assert.Equal("012222221", GetBonuses(25));
		// A rock counts like water, and so does the top of a step of ground.
		Raise(ChipModel.ID_DANSA1, 28, 30, 1);
		camp_.Map.Build(ChipModel.ID_IWABA, 34, 30, true);
		camp_.Map.ClearCacheValue();
		// Of the step only its middle cell, column 28, has a bonus, and it gives none to its
		// neighbours. The rock in column 34 reaches as far as column 32.
		Assert.Equal("020001222", GetBonuses(30));
		Assert.Equal((2, 0), (camp_.Place(60, 34, 29).GetZimenBonus(0), camp_.Place(60, 30, 29).GetZimenBonus(0)));

		string GetBonuses(int yi)
		{
			camp_.Map.ClearCacheValue();
			return string.Concat(camp_.Map.bonusZimen_[yi][27..36].Select(bonus => (char)('0' + bonus)));
		}
	}

	[Fact]
	public void OnlySoMuchWaterIsRemembered()
	{
		camp_.Map.BeginUpdate();
		for (int yi = 21; yi <= 35; yi++)
			for (int xi = 23; xi <= 38; xi++)
				Flood(xi, yi);
		camp_.Map.EndUpdate();
		Assert.Equal(240, Count());
		for (int xi = 23; xi <= 38; xi++)
			for (int yi = 36; yi <= 37; yi++)
				Flood(xi, yi);
		// The 32 new cells would make 272, but no more than 256 are kept.
		Assert.Equal(256, Count());

		int Count()
		{
			camp_.Map.ClearCacheValue();
			return camp_.Map.kawa_.Distinct().Count();
		}
	}

	[Fact]
	public void OneFishesFromTheShore()
	{
		Flood(30, 26);
		Flood(31, 26);
		camp_.Place(60, 30, 25);
		camp_.Map.Build(ChipModel.ID_SYOUGAIBUTSU, 32, 26, true);
		camp_.Map.UpdateWay();
		camp_.Map.ClearCacheValue();
		(int, int)[] shore = [(31, 25), (29, 26), (30, 27), (31, 27)];
		// Only straight neighbours of water are shore. Cell 30,25 is missing because of the
		// facility and 32,26 because of the obstacle.
		Assert.Equal(shore, camp_.Map.tsuriChip_.Select(chip => (chip.Xi, chip.Yi)));
		Human human = camp_.Visit(27, 26);
		Assert.Equal((29, 26), Place(camp_.Map.GetRandomTsuriChip(human, human.GetLocation(), 2)));
		Assert.Null(camp_.Map.GetRandomTsuriChip(human, human.GetLocation(), 1));
		Assert.Equal((30, 26), Place(camp_[29, 26].GetTsuriMapChip()));
		Assert.Equal((27, 26), Place(camp_[27, 26].GetTsuriMapChip2()));
	}

	[Fact]
	public void TakingAStepAwayTakesTheHigherOnesAlong()
	{
		Raise(ChipModel.ID_DANSA1, 30, 28, 3);
		Raise(ChipModel.ID_DANSA2, 30, 28, 2);
		Raise(ChipModel.ID_DANSA3, 30, 28, 1);
		// The edge of each is a slope.
		Assert.Equal([0, 12, 24, 36], Enumerable.Range(27, 4).Select(xi => camp_[xi, 28].GetFloorHeight()));
		camp_[27, 24].Layers = [];
		// The cell 27,24 lies above the first step, which begins in row 25, so only two of the
		// three cells count for ID_DANSA1.
		List<GameMap.DestructSakaInfo> steps =
			camp_.Map.TraverseDestructSakaChip([camp_[28, 28], camp_[27, 24], camp_[27, 28]], ChipModel.data[ChipModel.ID_DANSA1]);
		Assert.Equal(ChipModel.ID_GRASS, camp_[27, 24].ModelId);
		// Slopes go like the rest. Of the second step three columns lie near the cells; one of the third is left beside them.
		Assert.Equal(
			[(ChipModel.ID_DANSA1, 2), (ChipModel.ID_DANSA2, 14), (ChipModel.ID_DANSA3, 3), (ChipModel.ID_DANSA4, 0)],
			steps.Select(step => (step.destructModel_.id_, step.list_.Count)));
		Assert.Single(camp_.Map.TraverseDestructSakaChip([], ChipModel.data[ChipModel.ID_DANSA9]));
	}

	private static (int, int) Place(MapChip chip) => (chip.Xi, chip.Yi);

	private void Flood(int xi, int yi) => camp_.Map.Build(ChipModel.ID_KAWA_RANGE, xi, yi, true);

	/// <summary>Lays a step on a cell and so many to each side.</summary>
	private void Raise(int step, int xi, int yi, int range)
	{
		for (int y = yi - range; y <= yi + range; y++)
			for (int x = xi - range; x <= xi + range; x++)
				camp_.Map.Build(step, x, y, true);
	}
}
