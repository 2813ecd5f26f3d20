using System;
using data;
using zorva.vessa.util;

namespace map;

// Some land has to be cleared first.
public partial class Building
{
	// By the cells from it to the near corner of the land: up to the first of these it costs least, from the last on most.
	private const int NEAR = 40;
	private const int FAR = 100;
	private const int NEAR_COST = 75;
	private const int FAR_COST = 500;

	public bool IsJamamono() => Model.type_ == ChipModel.TYPE_JAMAMONO;

	/// <summary>Dearer with the distance; 0 for what is no obstacle.</summary>
	public int GetRemovalCost()
	{
		if (!IsJamamono())
			return 0;
		int distance = map_.GetDistanceToCorner(xi_, yi_);
		return distance * distance * Graph.Easing(NEAR_COST, FAR_COST, FAR - NEAR, Math.Max(distance - NEAR, 0), 0);
	}
}
