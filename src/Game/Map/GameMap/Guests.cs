using System;
using game;

namespace map;

// The groups of visitors and their homes, each with a number of its own.
public partial class GameMap
{
	public Home CreateHome(Human owner) => throw new NotImplementedException();

	/// <summary>Whoever lived there has no home any more.</summary>
	public void RemoveHome(Home home) => throw new NotImplementedException();

	/// <param name="groupType">One of <c>HumanGroup.TYPE_*</c>.</param>
	public HumanGroup CreateHumanGroup(Human owner, int groupType) => throw new NotImplementedException();

	/// <summary>Whoever belonged to it has no group any more.</summary>
	public void RemoveHumanGroup(HumanGroup group) => throw new NotImplementedException();
}
