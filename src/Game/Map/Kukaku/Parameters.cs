using System;

namespace game;

// What it offers, and what it costs to stay there.
public partial class Kukaku
{
	/// <summary>Forgets what was worked out.</summary>
	public void ClearCacheValue() => throw new NotImplementedException();

	/// <param name="p">0 for popularity, 1 for environment, 3 for upkeep.</param>
	public int GetParam(int p) => throw new NotImplementedException();

	/// <summary>The fee of a stay.</summary>
	public int GetSyukuhakuRyoukin() => throw new NotImplementedException();

	/// <summary>The part of the fee that its surroundings bring.</summary>
	public int GetSyukuhakuRyoukinBonus() => throw new NotImplementedException();

	/// <summary>How much a stay pleases somebody.</summary>
	public int GetBonusManzokuPt(Human human) => throw new NotImplementedException();

	/// <inheritdoc cref="map.Building.GetHosei"/>
	public static int GetHosei(int param, int check, int step) => map.Building.GetHosei(param, check, step);
}
