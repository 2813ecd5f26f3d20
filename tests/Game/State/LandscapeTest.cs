/*
 * Generates a land for each of twenty seeds and checks that it can be played, that its terraces
 * can be drawn, and that no two seeds give the same. GameMap.Way says which cells can be reached,
 * and the terraces are reduced to a grid of heights that serves both the width check and the
 * comparison.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using map;
using ui;
using Xunit;

namespace Game.Tests.State;

public sealed class LandscapeTest
{
	private const int SEEDS = 20;
	private const int PLANTS = 92;

	/// <summary>The player can begin on any of them, and none looks broken.</summary>
	[Fact]
	public void EachNewGameHasALandAndLuckOfItsOwn()
	{
		HashSet<string> lands = [];
		HashSet<int> lucks = [];
		for (long seed = 0; seed < SEEDS; seed++)
		{
			AppData.GetInstance().NewGame(0, ["森", seed]);
			// Drawn right after NewGame, so it shows whether the seed of the game also reaches the
			// random numbers.
			lucks.Add(AppData.Random(int.MaxValue));
			GameMap map = AppData.GetInstance().map_;
			Assert.True(IsReached(map, Assert.Single(map.GetBuildingList2(ChipModel.TYPE_KANRIGOYA))), $"The reception of {seed}");
			Assert.Contains(map.GetBuildingList(ChipModel.ID_DEIRIGUCHI), entrance => IsReached(map, entrance));
			Assert.Equal(PLANTS, map.buildings_.Count(static building => building.syokubutsuId_ != -1));
			Assert.Contains(map.Mapchips, static row => row.Any(static cell => cell.ModelId == ChipModel.ID_KAWA_RANGE));

			int[][] terraces = Array.ConvertAll(map.Mapchips, static row => Array.ConvertAll(row, CountTerraces));
			for (int yi = 0; yi < map.Height; yi++)
				for (int xi = 0; xi < map.Width; xi++)
					Assert.True(HasRoom(terraces, xi, yi), $"({xi},{yi}) of {seed}");
			// Only heights are compared, so lands that differ merely in plants or water would
			// count as one.
			lands.Add(string.Join('\n', terraces.Select(static row => string.Concat(row))));
		}
		Assert.Equal(SEEDS, lands.Count);
		Assert.Equal(SEEDS, lucks.Count);
	}

	private static bool IsReached(GameMap map, Building building) => map.Way[building.yi_][building.xi_];

	private static int CountTerraces(MapChip cell) =>
		cell.Layers.Count(static layer => layer.ModelId != -1 && ChipModel.data[layer.ModelId].type_ == ChipModel.TYPE_SAKA);

	/// <summary>Is each terrace at least two cells wide here? There are no pictures of narrower ones.</summary>
	private static bool HasRoom(int[][] terraces, int xi, int yi)
	{
		int height = terraces[yi][xi];
		// Each corner is the upper left cell of a 2x2 block that holds this cell, and i runs
		// through the block: 3 is one down and one right. Height 0 is answered first, before cells
		// beyond an edge are asked for.
		return height == 0 || Corners().Any(corner => Enumerable.Range(0, 4).All(i => terraces[corner.Yi + i / 2][corner.Xi + i % 2] >= height));

		IEnumerable<(int Xi, int Yi)> Corners() => [(xi - 1, yi - 1), (xi, yi - 1), (xi - 1, yi), (xi, yi)];
	}
}
