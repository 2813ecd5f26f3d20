using System;
using System.Collections.Generic;
using map;

namespace game;

// What the group has set up beside its tent.
public partial class Home
{
	public void AddEquipment(Building b) => throw new NotImplementedException();

	/// <summary>Each piece disappears by itself when its effect ends.</summary>
	public void StartRemovingEquipments() => throw new NotImplementedException();

	/// <summary>The campfire, or null.</summary>
	public Building GetTakibi() => throw new NotImplementedException();

	/// <summary>What the group has hired, or null.</summary>
	public Building GetRentalShisetsu() => throw new NotImplementedException();

	/// <summary>Where it can cook.</summary>
	public List<Building> GetRyouriShisetsu() => throw new NotImplementedException();

	/// <summary>Where it can eat.</summary>
	public List<Building> GetTableShisetsu() => throw new NotImplementedException();
}
