using System;
using map;
using zorva.vessa.type;
using TaskId = zorva.vessa.ui.Id;

namespace game;

// Where everybody stands when a group does something together.
public partial class HumanGroup
{
	/// <summary>The place of a member on a cell.</summary>
	/// <param name="seed">From 0 to 3, the same for the whole group.</param>
	/// <param name="taskId">What they do.</param>
	/// <param name="seb">His animation.</param>
	public void GetGroupKoudouPosition(
		int seed, TaskId taskId, MapChip chip, Human human, out Point pos, out int seb, out int dir) =>
		throw new NotImplementedException();

	/// <summary>Which of the whole party somebody is, from 0.</summary>
	public int GetIndex(Human human) => throw new NotImplementedException();

	/// <summary>A free place at a building.</summary>
	/// <param name="node_index">-1 if there is none.</param>
	public static void GetStayPosition(Building building, out Point pos, out int dir, out int node_index) =>
		throw new NotImplementedException();

	/// <summary>The cell on which a scattered party gathers.</summary>
	public MapChip GetSyuugouMapChip() => throw new NotImplementedException();

	/// <param name="index">From 0 to 8.</param>
	public Point GetSyuugouPoint(MapChip chip, Human human, int index) => throw new NotImplementedException();

	/// <summary>Where a rider gets off who wants to go to a point.</summary>
	public Point GetNorimonoOriruPoint(Human human, Point pos) => throw new NotImplementedException();
}
