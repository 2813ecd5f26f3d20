using System;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>A small camp. Land that wasn't bought yet lies in the shade, and nothing that was built there shows.</summary>
internal sealed class CampMap : ZvMap<ZvStage, ZvFloor<CampCell>, CampCell, ZvBuilding, Thing>
{
	/// <summary>The model on which people sit.</summary>
	public const int BENCH = 10;

	/// <summary>Lets people come to its world, each on a cell from which he can walk.</summary>
	public void Populate(int people)
	{
		Random random = new(1);
		for (int who = 0; who < people;)
		{
			CampCell cell = Mapchips[random.Next(Height)][random.Next(Width)];
			if (cell.Building == null && cell.CheckRoute(Dir.UP))
				World.Add(new Camper(this, who++) { Position = GetCellCenter(cell.Xi, cell.Yi) });
		}
	}

	public override int OnGetDefaultGround(int xi, int yi) => 0;

	public override void OnStaticRenderMapChip(
		Graphics g, CampCell chip, Thing model, int frame, int groundHeight, int floorHeight, ZvBuilding building)
	{
		ModelCore core = ModelCore.GetCore(model);
		if (CheckLot(chip.Xi, chip.Yi))
		{
			ShadeStyles style = chip.GetFloorHeight() == 0 ? ShadeStyles.Point : ShadeStyles.Surface;
			core.RenderShading(g, chip, groundHeight, frame, style, 0);
			return;
		}
		g.PushBlendMode(Graphics.BLEND_LIGHT, Graphics.SILVER);
		core.Render(g, chip, groundHeight, frame);
		g.PopBlendMode();
	}

	public override void OnDynamicRenderMapChip(
		Graphics g, CampCell chip, Thing model, int frame, int groundHeight, int floorHeight, ZvBuilding? building)
	{
		if (!CheckLot(chip.Xi, chip.Yi))
			return;
		ModelCore.GetCore(model).RenderShading(g, chip, groundHeight, frame, ShadeStyles.Surface, 0);
		building?.RenderObjects(g, groundHeight, frame);
	}
}
