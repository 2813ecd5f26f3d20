using System;
using data;
using ui;
using zorva.vessa.type;

namespace map;

// The cells beside it.
public partial class MapChip
{
	/// <summary>The neighbour in a direction when it is bought land, else null.</summary>
	public MapChip GetTonari(int dir) => GetTonari2(dir) is { } chip && Owner.CheckLot2(chip.Xi, chip.Yi) ? chip : null;

	/// <summary>The neighbour in a direction; null where the map ends.</summary>
	public MapChip GetTonari2(int dir) => (uint)dir < Dir.END
		? Owner.GetMapChipFromLocation(Xi + Dir.CELL_OFFSET[dir][0], Yi + Dir.CELL_OFFSET[dir][1])
		: null;

	/// <summary>The direction from one cell to another of its row or column, else -1.</summary>
	public static int GetDirection(MapChip from, MapChip to) => Dir.GetDirect(from.Xi, from.Yi, to.Xi, to.Yi, false);

	/// <summary>Water or a waterfall beside it, or else itself.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public MapChip GetTsuriMapChip() => GetWater(static type => type is ChipModel.TYPE_MIZU or ChipModel.TYPE_TAKI);

	/// <summary>Water beside it, but no waterfall, or else itself.</summary>
	public MapChip GetTsuriMapChip2() => GetWater(static type => type == ChipModel.TYPE_MIZU);

	/// <summary>Looks in all directions, beginning with one that is drawn by lot.</summary>
	private MapChip GetWater(Func<int, bool> isWater)
	{
		int first = AppData.Random(Dir.END);
		for (int i = 0; i < Dir.END; i++)
			if (GetTonari((first + i) % Dir.END) is { Model: { } model } chip && isWater(model.type_))
				return chip;
		return this;
	}
}
