using System;
using System.Linq;
using data;
using map;
using ui;
using zorva.framework.component;

namespace Album;

/// <summary>An empty meadow at noon, in the place of the player's camp.</summary>
internal sealed class Meadow : IDisposable
{
	/// <summary>The column and the row of the cell in the middle.</summary>
	public const int MIDDLE = 20;

	private const int RADIUS = 15;

	private readonly WorldComponent camp_ = Hub.world_;
	private readonly (long Time, int Fever) before_ = (S.Gametime, S.FeverFrameNokori);

	public Meadow()
	{
		S.Gametime = AppData.GetGameTime(1, 4, 12, 0, 0, 0);
		S.FeverFrameNokori = 0;
		Building.StopCombinationEffect = true;
		// An animal that is seen for the first time opens a window.
		foreach (Character animal in Character.data.Where(static row => row?.type_ == Character.TYPE_ANIMAL))
			animal!.ChangeState(Character.STATE_FINDED);
		Hub.world_ = new WorldComponent("meadow");
		GameMap map = Hub.world_.Add(new GameMap());
		map.Load(ChipModel.MAPFOLDER, "map00.mab");
		map.PurchaseLotCount = map.LOT_INFO.Length - 1;
		map.BeginUpdate();
		for (int yi = MIDDLE - RADIUS; yi < MIDDLE + RADIUS; yi++)
			for (int xi = MIDDLE - RADIUS; xi < MIDDLE + RADIUS; xi++)
				while (map.Mapchips[yi][xi] is { ModelId: not ChipModel.ID_GRASS } cell)
					map.Destruct(cell);
		map.EndUpdate();
		map.UpdateWay();
	}

	private static AppData Hub => AppData.GetInstance();

	public void Dispose()
	{
		Building.StopCombinationEffect = false;
		Hub.world_ = camp_;
		(S.Gametime, S.FeverFrameNokori) = before_;
	}
}
