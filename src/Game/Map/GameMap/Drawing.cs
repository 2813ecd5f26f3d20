using System;
using data;
using zorva.vessa.ui;

namespace map;

// How the cells are drawn.
public partial class GameMap
{
	public override void OnStaticRenderMapChip(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight, Building building) => throw new NotImplementedException();

	public override void OnDynamicRenderMapChip(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight, Building building) => throw new NotImplementedException();

	/// <summary>The frame of the automatic doors.</summary>
	public int GetDrawZidouDoorFrame() => throw new NotImplementedException();
}
