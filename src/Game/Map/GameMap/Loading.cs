using data;
using zorva.vessa.type;

namespace map;

// What the game adds when a map was loaded.
public partial class GameMap
{
	/// <summary>How much can be seen around the land, in dots of the screen.</summary>
	private const int VIEW_MARGIN = 220;

	/// <summary>The width and the height of a cell's picture. They hold for both maps.</summary>
	public static new int SIZE_W { get; private set; }
	public static new int SIZE_H { get; private set; }

	// From one cell to the next on the screen.
	public static int STEP_X => SIZE_W / 2;
	public static int STEP_Y => (SIZE_H + 1) / 2;

	/// <summary>Lays out the sites that a new map only marks, and remembers the ground of each cell of the camp.</summary>
	public override void OnLoaded()
	{
		(SIZE_W, SIZE_H) = (ViewMode.ChipSize.Width, ViewMode.ChipSize.Height);
		if (IsShop)
			return;
		foreach (MapChip[] row in Mapchips)
		{
			foreach (MapChip chip in row)
			{
				if (chip.Model is { type_: ChipModel.TYPE_EDITOR_KUKAKU })
					ReplaceMark(chip, KukakuData.ID_3);
				if (chip.Model is { type_: ChipModel.TYPE_EDITOR_KUKAKU2 })
					ReplaceMark(chip, KukakuData.ID_1);
				if (chip.Model == null)
					Build(ChipModel.ID_GRASS, chip.Xi, chip.Yi, 0, false);
				if (chip.initGroundModelId_ == -1)
					chip.KeepGround();
			}
		}
	}

	public override void OnSetup(int stage)
	{
		SetUpLand();
		UpdateViewRange();
		UpdateWay();
		ClearCacheValue();
	}

	protected override int GetLostModel(int id) => ChipModel.ID_GRASS;

	public override void UpdateViewRange() => SetViewRange(Lot, new Padding(VIEW_MARGIN, VIEW_MARGIN, VIEW_MARGIN, VIEW_MARGIN));

	private void ReplaceMark(MapChip chip, int kind)
	{
		(int xi, int yi) = chip.Building is { } mark ? (mark.xi_, mark.yi_) : (chip.Xi, chip.Yi);
		Destruct(chip);
		BuildKukaku(xi, yi, KukakuData.data[kind], 0, false);
	}
}
