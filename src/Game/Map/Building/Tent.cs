using System;
using game;

namespace map;

// The tent on a site goes up and comes down.
public partial class Building
{
	// A tarp is half up when it is begun.
	private const int TARP_START = 96;
	private const int TARP_SAVING = 32;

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

	/// <summary>Is there something between a building site and a building?</summary>
	internal bool IsInTheWorks => IsConstructing() || TentState is TENT_STATE.BUILD or TENT_STATE.REMOVE;

	public bool IsTentBuild() => TentState == TENT_STATE.BUILD;

	[Obsolete("Nothing in the game calls this. Home.IsTentBuildEnd tells.")]
	public bool IsTentBuildEnd() => TentState == TENT_STATE.WAIT;

	public bool IsTentRemove() => TentState == TENT_STATE.REMOVE;

	public void TentBuild(Human owner, long buildTime)
	{
		(TentState, Owner) = (TENT_STATE.BUILD, owner);
		(TentBuildTime, TentBuildTimeMax) = Model.IsTarp() ? (TARP_START, buildTime - TARP_SAVING) : (0, buildTime);
	}

	public void TentBuildFinish() => TentState = TENT_STATE.WAIT;

	public void TentRemove(long buildTime)
	{
		(TentState, Owner) = (TENT_STATE.REMOVE, null);
		TentBuildTime = TentBuildTimeMax = buildTime;
	}

	public void TentRemoveFinish()
	{
		TentState = TENT_STATE.NONE;
		TentBuildTime = TentBuildTimeMax = 0;
	}

	private void UpdateTent()
	{
		if (TentState == TENT_STATE.BUILD && ++TentBuildTime > TentBuildTimeMax)
			TentBuildFinish();
		else if (TentState == TENT_STATE.REMOVE && --TentBuildTime < 0)
			TentRemoveFinish();
	}
}
