using System;
using System.Collections.Generic;
using map;

namespace game;

// The group uses a facility.
public partial class Human
{
	/// <summary>The group gets on its bicycles if it has any and the way is long. Does it?</summary>
	public bool TaskRideVeheicle(MapChip goal) => throw new NotImplementedException();

	/// <summary>The group queues at a building and uses it.</summary>
	/// <param name="group">The group of seats; -1 for any.</param>
	/// <param name="syokuzikau">Does it buy a meal there?</param>
	public void TaskAddQueue(Building building, int group, bool syokuzikau) => throw new NotImplementedException();

	/// <summary>Chooses a building and plans to use it. False if there is none.</summary>
	/// <param name="activity">Only one for activities?</param>
	public bool MakeUseBuildingCommand(bool activity) => throw new NotImplementedException();

	/// <param name="blist">The buildings, the most popular first.</param>
	/// <param name="ninkirandom">How likely each is taken, in percent; 0 begins anywhere and takes the first that suits.</param>
	/// <inheritdoc cref="MakeUseBuildingCommand(bool)"/>
	public bool MakeUseBuildingCommand(bool activity, List<Building> blist, int ninkirandom) =>
		throw new NotImplementedException();
}
