using System;
using game;

namespace map;

// The tent on a site goes up and comes down.
public partial class Building
{
	public enum TENT_STATE
	{
		NONE = 0,
		WAIT = 1,
		BUILD = 2,
		REMOVE = 3,
	}

	/// <summary>Is there a tent, and is it being pitched or struck?</summary>
	public TENT_STATE TentState { get; set; }

	/// <summary>How many updates that takes.</summary>
	public long TentBuildTimeMax { get; set; }

	/// <summary>How many have passed, or are left when it is struck.</summary>
	public long TentBuildTime { get; set; }

	public bool IsTentBuild() => TentState == TENT_STATE.BUILD;

	public bool IsTentBuildEnd() => TentState == TENT_STATE.WAIT;

	public bool IsTentRemove() => TentState == TENT_STATE.REMOVE;

	public void TentBuild(Human owner, long buildTime) => throw new NotImplementedException();

	public void TentBuildFinish() => throw new NotImplementedException();

	public void TentRemove(long buildTime) => throw new NotImplementedException();

	public void TentRemoveFinish() => throw new NotImplementedException();
}
