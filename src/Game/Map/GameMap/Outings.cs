using System;
using data;
using game;
using zorva.vessa.type;

namespace map;

// Where visitors go to fish, to harvest and to get warm.
public partial class GameMap
{
	/// <summary>Somewhere to fish, or null.</summary>
	/// <param name="range"><see cref="RANGE_HOME"/> for as far as the visitor's home lets him walk.</param>
	public MapChip GetRandomTsuriChip(Human human, Location loc, int range) => throw new NotImplementedException();

	/// <summary>Somewhere to harvest, or null.</summary>
	/// <param name="itemFlg">Has no say.</param>
	/// <param name="item">What there is to harvest.</param>
	/// <param name="group">The place to take at that facility; -1 for none.</param>
	public MapChip GetRandomMapChipItem(Human human, int itemFlg, out ItemData item, out int group) => throw new NotImplementedException();

	/// <summary>The nearest camp-fire that reaches a visitor, or null.</summary>
	public Building GetCampFire(Human human) => throw new NotImplementedException();
}
