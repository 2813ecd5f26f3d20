using System;
using data;
using map;
using zorva.vessa.type;

namespace form;

// What the player is about to build, move or remove.
public partial class MapFormBase
{
	// The buttons below what he builds.
	public const int BUILDCMD_OK = 0;
	public const int BUILDCMD_ROT = 1;
	public const int BUILDCMD_BACK = 2;

	public static readonly int[] GetBuildCommand2 = [BUILDCMD_OK, BUILDCMD_BACK];
	public static readonly int[] GetBuildCommand3 = [BUILDCMD_OK, BUILDCMD_ROT, BUILDCMD_BACK];

	/// <summary>What is being built or carried, or null.</summary>
	public ChipModel buildModel_;
	public int buildFrame_;

	/// <summary>Where it may go, or what may be removed, by row and column.</summary>
	public bool[][] buildPermissions_;

	/// <summary>Where it was taken from when it is carried; else empty.</summary>
	public Location replaceFrom_ = Location.Null;

	/// <summary>The first corner of the rectangle that is being chosen; empty without one.</summary>
	public Location buildRoadStart_ = Location.Null;

	/// <summary>The model that is removed from that rectangle.</summary>
	public int destructRoadModel_;

	/// <summary>Runs from 0 to 19 while something is placed: in the first half it shows itself, in the second its cells.</summary>
	public int constructBlinkWait_;

	// The cell that was built on last, and for how long it is still shown.
	public int buildEffectX_;
	public int buildEffectY_;
	public int buildEffectWait_;

	/// <summary>Begins to build a model.</summary>
	/// <param name="buildFrame">-1 for its own.</param>
	public virtual bool BuildMode(ChipModel model, int buildFrame) => throw new NotImplementedException();

	/// <summary>Begins to move things.</summary>
	/// <param name="from">The first one; null to let the player choose.</param>
	public virtual bool ReplaceMode(MapChip from) => throw new NotImplementedException();

	/// <summary>Begins to remove things.</summary>
	public virtual bool DestructMode() => throw new NotImplementedException();

	/// <summary>Turns what is being placed.</summary>
	public virtual void Rotate() => throw new NotImplementedException();

	/// <summary>The buttons below what is being placed; null for those who play with keys.</summary>
	public int[] GetBuildCommand() => throw new NotImplementedException();

	/// <summary>What it costs to build all over the chosen rectangle.</summary>
	public int GetBuildPrice(ChipModel model) => throw new NotImplementedException();

	/// <summary>Removing from a rectangle costs nothing.</summary>
	public int GetDestructPrice(int modelNo) => 0;

	public Size GetSize(ChipModel model, int frame) => model.GetSize(frame);

	/// <summary>Builds the model at the cursor, or puts down there what is carried.</summary>
	public void BuildRun() => BuildRun(GetCursorLocation());

	/// <inheritdoc cref="BuildRun()"/>
	public abstract void BuildRun(Location loc);

	/// <summary>Comes after each change that the player has made.</summary>
	public virtual void BuildAfter() => throw new NotImplementedException();
}
