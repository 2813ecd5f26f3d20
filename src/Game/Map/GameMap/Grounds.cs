using System;
using System.Collections.Generic;

namespace map;

// What the ground is good for.
public partial class GameMap
{
	/// <summary>What the ground adds to popularity and environment, by row and column.</summary>
	public int[][] bonusZimen_;

	/// <summary>Cells of open water, not more than 256.</summary>
	public List<MapChip> kawa_ = [];

	/// <summary>Where one can stand and fish.</summary>
	public List<MapChip> tsuriChip_ = [];

	public void UpdateBonusZimen() => throw new NotImplementedException();

	public void UpdateTsuriChip() => throw new NotImplementedException();
}
