using System;

namespace map;

public partial class GameMap
{
	/// <summary>Drops the groups and homes that nobody belongs to, and mends the ground. Comes after the player's changes.</summary>
	public void Clean() => throw new NotImplementedException();
}
