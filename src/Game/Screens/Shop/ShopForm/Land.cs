using System.Linq;
using data;
using map;

namespace form;

// The shop grows to the back. Its two walls move with it, and the flower boxes before its open sides get longer.
public partial class ShopForm
{
	// The frames of the wall: two in turns along a column, with a spare one, and the same along a row.
	private const int COLUMN_WALL = 0;
	private const int ROW_WALL = 3;
	private const int WALL_END = 6;

	// The boxes below the first, and beside the second: the one at the end, and three in turns.
	private const int ROW_BOX_END = 10;
	private const int ROW_BOX = 7;
	private const int COLUMN_BOX_END = 15;
	private const int COLUMN_BOX = 11;
	private const int BOXES = 3;

	protected override int LandEvent => EventData.ID_MAIKAI_SHOP_KAKUTYOU_ATO;

	protected override void ClearLand(int[] now, int[] next)
	{
		base.ClearLand(now, next);
		MapChip[] walls = [.. map_.Mapchips.SelectMany(static row => row)
			.Where(static chip => chip is { ModelId: GameMap.SHOP_WALL, Frame: < WALL_END })];
		MapChip[] columnWall = [.. walls.Where(static chip => chip.Frame < ROW_WALL)];
		MapChip[] rowWall = [.. walls.Except(columnWall)];
		if (columnWall.Length == 0 || rowWall.Length == 0)
			return;
		int column = columnWall.Min(static chip => chip.Xi);
		int row = rowWall.Min(static chip => chip.Yi);
		int right = rowWall.Max(static chip => chip.Xi);
		int bottom = columnWall.Max(static chip => chip.Yi);
		foreach (MapChip chip in walls)
			map_.Destruct(chip);
		RemoveBox(column + 1, bottom + 1);
		RemoveBox(right + 1, row + 1);
		BuildRoom(column + next[0] - now[0], row + next[1] - now[1], right, bottom);
	}

	private void RemoveBox(int xi, int yi)
	{
		if (map_.Mapchips[yi][xi] is { ModelId: GameMap.SHOP_WALL } chip)
			map_.Destruct(chip);
	}

	/// <param name="column">That of the wall.</param>
	/// <param name="row">That of the other wall.</param>
	/// <param name="right">The last column of the floor.</param>
	/// <param name="bottom">The last row of the floor.</param>
	private void BuildRoom(int column, int row, int right, int bottom)
	{
		for (int yi = row + 1; yi <= bottom; yi++)
			BuildWall(column, yi, COLUMN_WALL + yi / 2 % 2);
		for (int xi = column + 1; xi <= right; xi++)
			BuildWall(xi, row, ROW_WALL + xi / 2 % 2);
		for (int i = 0; i < BOXES; i++)
		{
			BuildWall(right + 1, row + 1 + i, i == 0 ? COLUMN_BOX_END : COLUMN_BOX + (row + i + 2) % BOXES);
			BuildWall(column + 1 + i, bottom + 1, i == 0 ? ROW_BOX_END : ROW_BOX + (column + i + 2) % BOXES);
		}
		for (int yi = row + 1; yi <= bottom; yi++)
			for (int xi = column + 1; xi <= right; xi++)
				LayFloor(map_.Mapchips[yi][xi]);
	}

	private void BuildWall(int xi, int yi, int frame)
	{
		if (map_.Mapchips[yi][xi].ModelId != GameMap.SHOP_WALL)
			map_.Build(GameMap.SHOP_WALL, xi, yi, frame, true);
	}

	private void LayFloor(MapChip chip)
	{
		if (chip.Building != null || chip.ModelId is ChipModel.ID_MISE_ZIMEN or GameMap.SHOP_DOOR)
			return;
		if (chip.Model != null)
			map_.Destruct(chip);
		map_.Build(ChipModel.ID_MISE_ZIMEN, chip.Xi, chip.Yi, true);
	}
}
