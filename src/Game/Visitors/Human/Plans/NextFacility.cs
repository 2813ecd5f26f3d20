using System;
using System.Collections.Generic;
using map;

namespace game;

// Where the goods lead that a guest carries.
public partial class Human
{
	/// <summary>The facility near this one where the goods are used, or null.</summary>
	/// <param name="home_kukaku_percent">How often it is looked for at the group's own site.</param>
	public Building GetNextStayBuilding(int home_kukaku_percent, int range) => throw new NotImplementedException();

	public Building GetNextStayBuilding(List<Building> buildings) => throw new NotImplementedException();

	/// <summary>Plans a visit of what the group has hired, if it has.</summary>
	public bool MakeRentalshisetsuCommand() => throw new NotImplementedException();
}
