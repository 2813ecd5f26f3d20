using System.Collections.Generic;
using zorva.framework.map.data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map;

// What is drawn of the cells: a list of what stands still, which is painted anew only after changes, and one of what is drawn in
// every frame. The game draws the entries.
public abstract partial class ZvMap<Stage, Floor, MapChip, Building, ChipModel>
{
	/// <summary>From each model on a cell to the one below it.</summary>
	private const float DEPTH_STEP = -0.1f;

	private readonly List<RenderChip> staticRenderChips_ = [];
	private readonly List<RenderChip> dynamicRenderChips_ = [];

	/// <summary>Draws what stands still.</summary>
	public override void OnStaticRender(Graphics g)
	{
		OnPreStaticRender(g);
		g.PushDepthOffset();
		try
		{
			RenderMapchips(g, true);
		}
		finally
		{
			g.PopDepthOffset();
			OnPostStaticRender(g);
		}
	}

	/// <summary>Draws the rest.</summary>
	public override void OnDynamicRender(Graphics g)
	{
		OnPreDynamicRender(g);
		g.PushDepthOffset();
		try
		{
			RenderMapchips(g, false);
		}
		finally
		{
			g.PopDepthOffset();
			OnPostDynamicRender(g);
		}
	}

	public virtual void OnPreStaticRender(Graphics g)
	{
	}

	public virtual void OnPreDynamicRender(Graphics g)
	{
	}

	public virtual void OnPostStaticRender(Graphics g)
	{
	}

	public virtual void OnPostDynamicRender(Graphics g)
	{
	}

	/// <summary>Draws a model that stands still.</summary>
	/// <param name="groundHeight">The height of its foot.</param>
	/// <param name="floorHeight">The height of its top.</param>
	/// <param name="building">Null for a layer of the cell.</param>
	public virtual void OnStaticRenderMapChip(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight, Building building)
	{
	}

	/// <summary>Draws a model in a frame of the game.</summary>
	/// <inheritdoc cref="OnStaticRenderMapChip"/>
	public virtual void OnDynamicRenderMapChip(
		Graphics g, MapChip chip, ChipModel model, int frame, int groundHeight, int floorHeight, Building building)
	{
	}

	public override void ClearRenderChips()
	{
		staticRenderChips_.Clear();
		dynamicRenderChips_.Clear();
	}

	public void RenderMapchips(Graphics g, bool statics)
	{
		if (staticRenderChips_.Count == 0 && dynamicRenderChips_.Count == 0)
			foreach (MapChip[] row in Mapchips)
				foreach (MapChip chip in row)
					if (chip != null)
						AddRenderChips(chip);
		using Profiler.Controller sample = new()
		{
			Enabled = Profiler.BeginSample(statics ? nameof(OnStaticRenderMapChip) : nameof(OnDynamicRenderMapChip)),
		};
		List<RenderChip> list = statics ? staticRenderChips_ : dynamicRenderChips_;
		for (int i = 0; i < list.Count; i++)
		{
			RenderChip entry = list[i];
			int frame = entry.Building?.Frame ?? entry.Frame;
			g.SetDepthOffset(entry.DepthOffset);
			if (statics)
				OnStaticRenderMapChip(g, entry.Chip, entry.Model, frame, entry.GroundHeight, entry.FloorHeight, entry.Building);
			else
				OnDynamicRenderMapChip(g, entry.Chip, entry.Model, frame, entry.GroundHeight, entry.FloorHeight, entry.Building);
		}
	}

	/// <summary>Adds the building that stands on a cell, and the layers that can be seen.</summary>
	private void AddRenderChips(MapChip chip)
	{
		int height = chip.GetFloorHeight();
		float depth = DEPTH_STEP;
		if (chip.Building is Building building)
		{
			int ground = height - chip.GetBuildingHeight(building);
			if (chip.IsSubstantialBuilding)
				AddBuilding(chip, building, ground, height);
			if (building.IsConstructing())
			{
				if (!building.Check(ModelCore.Flags.ShowConstructGround))
					return;
			}
			else if (building.IsSpace)
				(height, depth) = (ground, 2 * DEPTH_STEP);
			else
				return;
		}
		foreach (Layer layer in chip.Layers)
		{
			int ground = height - chip.GetLayerHeight(layer);
			if (layer.Core is { } core)
				Add(new RenderChip(chip, (ChipModel)core.ChipModel, layer.Frame, ground, height, null, depth), core);
			if (!layer.IsSpace)
				return;
			height = ground;
			depth += DEPTH_STEP;
		}
	}

	private void AddBuilding(MapChip chip, Building building, int ground, int height)
	{
		RenderChip entry = new(chip, (ChipModel)building.Core.ChipModel, building.Frame, ground, height, building, DEPTH_STEP);
		if (building.IsConstructing())
			AddRenderChip(false, entry);
		else
			Add(entry, building.Core, building.Objects.Count > 0);
	}

	/// <param name="moves">Is it drawn in every frame whatever its model says?</param>
	private void Add(RenderChip entry, ModelCore core, bool moves = false)
	{
		if (!core.Check(ModelCore.Flags.NonStatics))
			AddRenderChip(true, entry);
		if (moves || !core.Check(ModelCore.Flags.NonDynamics))
			AddRenderChip(false, entry);
	}

	private void AddRenderChip(bool isStatic, RenderChip entry) =>
		(isStatic ? staticRenderChips_ : dynamicRenderChips_).Add(entry);

	/// <summary>A model to draw.</summary>
	/// <param name="GroundHeight">The height of its foot.</param>
	/// <param name="FloorHeight">The height of its top.</param>
	/// <param name="Building">Null for a layer of the cell.</param>
	private readonly record struct RenderChip(
		MapChip Chip, ChipModel Model, int Frame, int GroundHeight, int FloorHeight, Building Building, float DepthOffset);
}
