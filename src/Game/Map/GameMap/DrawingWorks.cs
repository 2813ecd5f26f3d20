using System;
using data;
using ui;
using zorva.framework.map;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace map;

// Facilities that are coming or going.
public partial class GameMap
{
	// What was just built fades in while it hops, and what is removed does so backwards.
	private const int HOP_TIME = 20;
	private const int FADING_TIME = 10;
	private const int FAINT = 10;
	private const int OPAQUE = 255;
	private const int BENT = 80;

	private const int LAST_SCAFFOLD = 3;

	/// <summary>From the frames of a tent that is being pitched to those of one that looks to the left.</summary>
	private const int PITCHING_TO_LEFT = 10;

	private static void DrawWorks(Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, Building building)
	{
		if (building.IsTentBuild() || building.IsTentRemove())
			DrawPitching(g, chip, model, frame, groundHeight, building);
		else if (building.BuildEffectTime > 0)
			DrawHop(g, chip, model, frame, groundHeight, building, building.GetBuildEffectTime() - building.BuildEffectTime);
		else if (building.RemoveEffectTime > 0)
			DrawHop(g, chip, model, frame, groundHeight, building, building.RemoveEffectTime);
		else
			DrawScaffold(g, building);
	}

	/// <summary>A tent or a piece of gear that guests put up or take down.</summary>
	private static void DrawPitching(Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, Building building)
	{
		(int time, int total) = ((int)building.TentBuildTime, (int)building.TentBuildTimeMax);
		bool isRising = building.IsTentBuild();
		if (isRising && time <= 0)
			return;
		int seb = ChipModel.GetTentBuildSebId(model, time, total);
		int stage = isRising ? ChipModel.GetTentBuildFrame(model, time, total) : ChipModel.GetTentRemoveFrame(model, time, total);
		if (seb == -1 || stage == -1)
		{
			model.Render(g, chip, groundHeight + (isRising ? ChipModel.GetTentBuildOffSetY(time) : 0), frame);
			return;
		}
		if (building.GetRotation() == Dir.LEFT)
			stage += PITCHING_TO_LEFT;
		g.SetDepth(GetDepth(chip));
		model.GetResource(model.tentConstructingSeb_).seb[seb].Draw(g, chip.X, chip.Y - groundHeight, stage, ALL_LAYERS);
	}

	private static void DrawHop(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, Building building, int time)
	{
		if (time <= 1)
			return;
		int opacity = Graph.Easing(FAINT, OPAQUE, FADING_TIME, time, BENT);
		int height = groundHeight + (int)GUtil.GetYamanariH(time, HOP_TIME, SIZE_H, BENT);
		if (opacity < OPAQUE)
			g.PushRenderMode(Graphics.OP_ADD, opacity, OPAQUE - opacity);
		model.Render(g, chip, height, frame);
		building.RenderObjects(g, height, frame);
		if (opacity < OPAQUE)
			g.PopRenderMode();
	}

	/// <summary>It covers all cells of a building site, under which no ground is drawn.</summary>
	private static void DrawScaffold(Graphics g, Building building)
	{
		int stage = Math.Min(
			LAST_SCAFFOLD,
			Graph.Easing(1, LAST_SCAFFOLD + 1, (int)building.WorkingTimeMax, (int)building.WorkingTime, 0));
		foreach (ZvMapChip[] row in building.Mapchips)
		{
			foreach (ZvMapChip chip in row)
			{
				g.SetDepth(GetDepth(chip));
				R.Chip.Kouzi.Draw(g, chip.X, chip.Y - chip.GetFloorHeight(), stage, ALL_LAYERS);
			}
		}
	}
}
