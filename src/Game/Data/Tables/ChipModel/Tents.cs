using System;
using game;
using map;
using zorva.vessa.type;

namespace data;

// How a tent is pitched and struck: what can be seen of it, and what its owners do, frame by frame.
public partial class ChipModel
{
	public const int BUILD_TENT_STATUS_MAX = 5;

	/// <summary>1 for a small tent, 2 for a medium one, 3 for a large one.</summary>
	public static int GetTentSize(ChipModel model) => throw new NotImplementedException();

	/// <summary>The frame of a tent that is being pitched; -1 once it stands.</summary>
	public static int GetTentBuildFrame(ChipModel model, int frame, int frameLimit) => throw new NotImplementedException();

	/// <summary>The sprite of those frames.</summary>
	public static int GetTentBuildSebId(ChipModel model, int frame, int frameLimit) => throw new NotImplementedException();

	/// <summary>How high the tent hops.</summary>
	public static int GetTentBuildOffSetY(int frame) => throw new NotImplementedException();

	/// <summary>How far its owners are, from 0 to 4.</summary>
	public static int GetTentBuildStatusHuman(ChipModel model, int frame) => throw new NotImplementedException();

	/// <summary>What one of them does.</summary>
	public static int GetTentBuildSebIdHuman(ChipModel model, int frame, int dir, int index, int human_num, bool animal) =>
		throw new NotImplementedException();

	/// <summary>Where he stands and where he looks.</summary>
	public static void GetTentBuildHumanPosition(Building building, Human human, int frame, out Point pos, out int dir) =>
		throw new NotImplementedException();

	/// <summary>The frame of a tent that is being struck; -1 once it is gone.</summary>
	public static int GetTentRemoveFrame(ChipModel model, int frame, int frameLimit) => throw new NotImplementedException();

	/// <summary>How far its owners are, from 0 to 3.</summary>
	public static int GetTentRemoveStatusHuman(ChipModel model, int frame, int frameLimit) => throw new NotImplementedException();

	/// <inheritdoc cref="GetTentBuildSebIdHuman"/>
	public static int GetTentRemoveSebIdHuman(
		ChipModel model, int frame, int frameLimit, int dir, int index, int human_num, bool animal) =>
		throw new NotImplementedException();

	/// <inheritdoc cref="GetTentBuildHumanPosition"/>
	public static void GetTentRemoveHumanPosition(Building building, Human human, int frame, out Point pos, out int dir) =>
		throw new NotImplementedException();

	/// <summary>Is it time to show that something is about to be finished?</summary>
	public static bool CheckKanseiEffect(int timeNow, int timeMax) => timeMax == timeNow + 32;
}
