using System;
using data;
using zorva.vessa.ui;

namespace map;

// How the cells are drawn.
public partial class GameMap
{
	// The automatic doors are open from one of their frames on, and shut again so many before the last.
	private const int DOOR_OPEN = 3;
	private const int DOOR_SHUTTING = 23;

	public override void OnStaticRenderMapChip(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight, Building building) =>
		throw new NotImplementedException();

	public override void OnDynamicRenderMapChip(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight, Building building) =>
		throw new NotImplementedException();

	/// <summary>The picture of the automatic doors, from 0 for shut to 4 for open.</summary>
	public int GetDrawZidouDoorFrame() => doorFrame_ switch
	{
		< DOOR_OPEN => doorFrame_ + 1,
		< DOOR_SHUTTING => DOOR_OPEN + 1,
		_ => DOOR_FRAMES - 1 - doorFrame_,
	};
}
