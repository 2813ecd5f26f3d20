using System;
using System.Collections.Generic;
using map;
using zorva.vessa.type;

namespace game;

// Which building a customer of the shop uses, and the line in front of it.
public partial class Human2
{
	/// <summary>Chooses a building and queues for it. False if there is none.</summary>
	public bool MakeUseBuildingCommand() => throw new NotImplementedException();

	/// <param name="randomtype">One of <c>RANDOM_*</c>.</param>
	/// <inheritdoc cref="MakeUseBuildingCommand()"/>
	public bool MakeUseBuildingCommand(int randomtype) => throw new NotImplementedException();

	/// <param name="group">The group of places; -1 for any.</param>
	public void TaskAddQueue(Building building, int group) => throw new NotImplementedException();

	public void GetQueuePosition(Building building, int group_index, int node_index, out Point pos, out int dir) =>
		throw new NotImplementedException();

	/// <summary>Where the goods lead that it carries; null for nowhere.</summary>
	public Building GetNextStayBuilding(int range) => throw new NotImplementedException();

	public Building GetNextStayBuilding(List<Building> buildings) => throw new NotImplementedException();

	/// <summary>A free cell to walk to, or null.</summary>
	public MapChip GetRandomResidentChip() => throw new NotImplementedException();

	/// <summary>One step in the line. Is it at the front?</summary>
	public bool Narabu() => throw new NotImplementedException();

	/// <summary>The last place taken in the line; -1 for none.</summary>
	public int GetLastQueueIndex(int visit_group_index, int visit_node_index) => throw new NotImplementedException();

	/// <summary>A place in the line.</summary>
	/// <returns>X and y, until the next call.</returns>
	public int[] GetOrderPosition(int index, int visit_group_index, int visit_node_index) => throw new NotImplementedException();
}
