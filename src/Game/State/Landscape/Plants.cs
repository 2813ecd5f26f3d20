using System.Collections.Generic;
using System.Linq;
using data;
using map;
using zorva.vessa.type;

namespace savedata;

// Each piece of land that can be bought hides some plants. Whoever clears a cell gets what grows there.
internal sealed partial class Landscape
{
	/// <summary>Of each kind.</summary>
	private const int PLANTS = 4;

	/// <summary>After so many draws without any room, all cells are tried in turn.</summary>
	private const int PATIENCE = 1000;

	// What hides plants.
	private const int BUSH = 36;
	private const int STUMP = 80;

	/// <summary>By the pieces of land, from the first that is bought on.</summary>
	private static readonly (int Plant, int Cover)[][] PLANTINGS =
	[
		[(133, BUSH), (134, STUMP), (135, BUSH), (136, STUMP), (46, STUMP)],
		[(190, STUMP), (198, STUMP), (137, STUMP), (195, BUSH), (197, STUMP)],
		[(139, STUMP), (196, BUSH), (140, STUMP), (138, BUSH), (144, STUMP)],
		[(193, BUSH), (200, STUMP), (194, BUSH), (143, STUMP)],
		[(191, BUSH), (141, STUMP), (192, BUSH), (142, STUMP)],
	];

	private void PlantAll()
	{
		for (int i = 0; i < PLANTINGS.Length; i++)
		{
			Rect strip = GetStrip(i + 1);
			foreach ((int plant, int cover) in PLANTINGS[i])
				Plant(strip, plant, cover);
		}
	}

	/// <summary>What a purchase adds: a strip above the land so far, or one on its left.</summary>
	private Rect GetStrip(int purchase)
	{
		(int[] land, int[] before) = (map.LOT_INFO[purchase], map.LOT_INFO[purchase - 1]);
		(int left, int top) = (land[0], land[1]);
		return top == before[1]
			? new Rect(left, top, before[0] - left, Hill.LAND_HEIGHT - top)
			: new Rect(left, top, Hill.LAND_WIDTH - left, before[1] - top);
	}

	/// <summary>Plants some together, and others elsewhere where there is no more room.</summary>
	private void Plant(Rect strip, int plant, int cover)
	{
		int left = PLANTS;
		for (int tries = 0; left > 0 && tries < PATIENCE; tries++)
		{
			int xi = strip.Left + Draw(strip.Width - 1);
			int yi = strip.Top + Draw(strip.Height - 1);
			left -= Plant([.. map.GetCells(new Rect(xi, yi, 2, 2)).Take(left)], plant, cover);
		}
		if (left > 0)
			Plant([.. map.GetCells(strip).Where(HasRoom).Take(left)], plant, cover);
	}

	/// <returns>How many have found room.</returns>
	private int Plant(List<MapChip> cells, int plant, int cover)
	{
		List<MapChip> free = cells.FindAll(HasRoom);
		foreach (MapChip cell in free)
			((Building)map.Build(cover, cell.Xi, cell.Yi, false).Building).syokubutsuId_ = plant;
		return free.Count;
	}

	private static bool HasRoom(MapChip cell) =>
		cell.Building == null
		&& cell.ModelId != ChipModel.ID_SYOUGAIBUTSU
		&& cell.Model.type_ != ChipModel.TYPE_MIZU
		&& GameMap.IsFlat(cell);
}
