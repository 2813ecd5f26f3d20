using System;
using System.Linq;
using data;
using map;
using ui;
using zorva.vessa.type;

namespace Album;

/// <summary>How ways, terraces, water, lamps and tents meet, on a meadow, in some seasons and at night.</summary>
internal sealed class Ground : Chapter
{
	private const int TERRACE_TOP = 12;

	protected override Page[] Pages =>
	[
		Look("hill-spring", 4, 12, LayHill),
		Look("hill-winter", 1, 12, LayHill),
		Look("hill-night", 7, 22, LayHill),
		Look("plots-summer", 7, 12, PutTents),
		Look("plots-winter", 1, 12, PutTents),
		Look("plots-winter-night", 1, 22, PutTents),
		Look("things-evening", 5, 17, PutThings),
		Look("things-winter", 1, 12, PutThings),
		Look("things-night", 5, 22, PutThings),
	];

	private static Page Look(string name, int month, int hour, Action<GameMap> lay) => new(name, () => AppData.GetInstance().Push(new Stage(
		100,
		() =>
		{
			GameMap map = new Meadow().Map;
			S.Gametime = AppData.GetGameTime(2, month, hour, 0, 0, 0);
			map.BeginUpdate();
			lay(map);
			map.EndUpdate();
		},
		static () => AppData.GetInstance().map_.Mapchips[Meadow.MIDDLE][Meadow.MIDDLE])), IsScene: true);

	/// <summary>Ways that cross, climb a terrace and go over a river.</summary>
	private static void LayHill(GameMap map)
	{
		Lay(map, ChipModel.ID_DANSA1, -4, -6, 1, -1);
		Lay(map, ChipModel.ID_KAWA_RANGE, 4, -8, 4, 8);
		Lay(map, ChipModel.ID_MICHI, -2, -3, 3, -3);
		Lay(map, ChipModel.ID_MICHI, -2, -3, -2, 7);
		Lay(map, ChipModel.ID_MICHI, -6, 3, 3, 3);
		Lay(map, ChipModel.ID_MICHI, 1, 2, 2, 6);
		ChipModel lamp = ChipModel.data.First(static row => row?.seb_ == R.Chip.OBJ120);
		foreach (int row in (int[])[-5, 1, 5])
			map.Build(lamp.id_, Meadow.MIDDLE - 1, Meadow.MIDDLE + row, 0, true);
	}

	private static void PutTents(GameMap map)
	{
		ChipModel[] tents = [.. ChipModel.data.Where(static row => row is { type_: ChipModel.TYPE_TENT, category_: < ChipModel.CATEGORY_03 })];
		PutAll(map, tents, 2, 6);
	}

	/// <summary>All plants and things on one cell.</summary>
	private static void PutThings(GameMap map)
	{
		ChipModel[] things = [.. ChipModel.data.Where(static row =>
			row is { category_: < ChipModel.CATEGORY_03, sizeWidth_: 1, sizeHeight_: 1 } && row.IsBuildEnable() && row.Check(ChipModel.FLAG_BUILDING))];
		PutAll(map, things, 2, 9);
	}

	/// <param name="step">From one to the next, in cells.</param>
	/// <param name="columns">So many stand beside each other on the screen.</param>
	private static void PutAll(GameMap map, ChipModel[] models, int step, int columns)
	{
		for (int i = 0; i < models.Length; i++)
		{
			int across = (i % columns - columns / 2) * step;
			int down = (i / columns - models.Length / columns / 2) * step;
			// Every second one is turned, if it can be.
			int frame = i % 2 == 0 ? 0 : Math.Max(models[i].Core.GetRotationFrame(Dir.LEFT), 0);
			MapChip cell = map.Build(models[i].id_, Meadow.MIDDLE + down + across, Meadow.MIDDLE + down - across, frame, true);
			(cell.Building as Building)?.TentBuildFinish();
		}
	}

	/// <summary>A way up the edge of a terrace is stairs.</summary>
	private static void Lay(GameMap map, int model, int left, int top, int right, int bottom)
	{
		for (int yi = Meadow.MIDDLE + top; yi <= Meadow.MIDDLE + bottom; yi++)
		{
			for (int xi = Meadow.MIDDLE + left; xi <= Meadow.MIDDLE + right; xi++)
			{
				MapChip cell = map.Mapchips[yi][xi];
				if (model == ChipModel.ID_MICHI && cell is { Model.type_: ChipModel.TYPE_SAKA, Frame: < TERRACE_TOP })
					map.Build(ChipModel.ID_KAIDAN, xi, yi, cell.Frame, false);
				else
					map.Build(model, xi, yi, false);
			}
		}
		map.EndUpdate();
		map.BeginUpdate();
	}
}
