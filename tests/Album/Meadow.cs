using System.Linq;
using data;
using map;
using Tests.Visitors;

namespace Album;

/// <summary>An empty meadow at noon.</summary>
internal sealed class Meadow : NewGame
{
	/// <summary>The column and the row of the cell in the middle.</summary>
	public const int MIDDLE = 20;

	private const int RADIUS = 15;

	public Meadow()
		: base(year: 1, hour: 12)
	{
		Building.StopCombinationEffect = true;
		// An animal that is seen for the first time opens a window.
		foreach (Character animal in Character.data.Where(static row => row?.type_ == Character.TYPE_ANIMAL))
			animal!.ChangeState(Character.STATE_FINDED);
		Map = Hub.world_.Add(new GameMap());
		Map.Load(ChipModel.MAPFOLDER, "map00.mab");
		Map.PurchaseLotCount = Map.LOT_INFO.Length - 1;
		Map.BeginUpdate();
		for (int yi = MIDDLE - RADIUS; yi < MIDDLE + RADIUS; yi++)
			for (int xi = MIDDLE - RADIUS; xi < MIDDLE + RADIUS; xi++)
				while (Map.Mapchips[yi][xi] is { ModelId: not ChipModel.ID_GRASS } cell)
					Map.Destruct(cell);
		Map.EndUpdate();
		Map.UpdateWay();
	}

	public GameMap Map { get; }

	public MapChip Middle => Map.Mapchips[MIDDLE][MIDDLE];
}
