using System;
using map;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// Seats at buildings, and the lines in front of them.
public partial class Human
{
	/// <summary>A seat.</summary>
	public void GetQueuePosition(Building building, int group_index, int node_index, out Point pos, out int dir) =>
		throw new NotImplementedException();

	/// <summary>The last place taken in the line; -1 for none.</summary>
	public int GetLastQueueIndex(int visit_group_index) => throw new NotImplementedException();

	/// <summary>A place in the line.</summary>
	/// <returns>X and y, until the next call.</returns>
	public int[] GetOrderPosition(int index, int visit_group_index, int visit_node_index) => throw new NotImplementedException();

	/// <summary>One step in the line. Is it at its seat?</summary>
	public bool Narabu() => throw new NotImplementedException();

	/// <summary>A guest is content with a building.</summary>
	public void StayFinish(Building building) => throw new NotImplementedException();

	public override void ClearQueue() => throw new NotImplementedException();

	/// <summary>Mirrors somebody at a building that stands crosswise.</summary>
	public static new void Rotate(ZvBuilding b, Task.PaintInfo paint) => throw new NotImplementedException();

	/// <inheritdoc cref="Rotate(ZvBuilding, Task.PaintInfo)"/>
	public static new int Rotate(ZvBuilding b, int dir) => throw new NotImplementedException();
}
