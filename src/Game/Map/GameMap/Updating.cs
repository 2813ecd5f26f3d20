using System;
using System.Collections.Generic;

namespace map;

// What happens on the map in every frame.
public partial class GameMap
{
	public override void OnUpdate() => throw new NotImplementedException();

	/// <summary>Opens the automatic doors.</summary>
	public void ZidouDoor() => throw new NotImplementedException();

	/// <summary>The facilities that can be visited now, the most popular first. The next update fills the list anew.</summary>
	public List<Building> GetStayBuildingList() => throw new NotImplementedException();

	/// <summary>Those among them that are new. The next update fills the list anew.</summary>
	public List<Building> GetStayRecentlyBuildingList() => throw new NotImplementedException();
}
