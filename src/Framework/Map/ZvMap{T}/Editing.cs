using System.Linq;
using zorva.framework.map.data;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map;

// What stands on the map comes, moves and goes. Models that aren't buildings lie on a cell as its layers.
public abstract partial class ZvMap<Stage, Floor, MapChip, Building, ChipModel>
{
	/// <summary>How many cells away buildings look at their surroundings again.</summary>
	private const int INFLUENCE = 2;

	/// <summary>Builds a model with its default frame, or one that is drawn by lot.</summary>
	/// <inheritdoc cref="Build(int, int, int, int, bool)"/>
	public MapChip Build(int buildId, int xi, int yi, bool skip)
	{
		ModelCore core = Models[buildId];
		return Build(buildId, xi, yi, IsLoading ? DrawFrame(core, core.frame_) : core.frame_, skip);
	}

	/// <summary>Builds a model with its anchor on a cell.</summary>
	/// <param name="frame">Only whether it is mirrored counts where frames are drawn by lot, unless the map is being loaded.</param>
	/// <param name="skip">Is it finished at once?</param>
	public virtual MapChip Build(int buildId, int xi, int yi, int frame, bool skip)
	{
		MapChip chip = Mapchips[yi][xi];
		ModelCore core = Models[buildId];
		if (!IsLoading)
			frame = DrawFrame(core, frame);
		if (core.Check(ModelCore.Flags.Building))
			BuildBuilding(core, chip, frame, skip);
		else
			BuildLayer(core, chip, frame);
		if (!IsLoaded)
			return chip;
		Size size = core.GetSize(frame);
		updateBuildModels_.Add(buildId);
		Report(new Rect(xi + 1 - size.Width, yi + 1 - size.Height, size.Width, size.Height));
		return chip;
	}

	/// <summary>Moves what stands on a cell, and turns it.</summary>
	/// <param name="frame">-1 to leave it as it stands.</param>
	public virtual MapChip Replace(int fromXi, int fromYi, int toXi, int toYi, int frame)
	{
		MapChip from = Mapchips[fromYi][fromXi];
		MapChip to = Mapchips[toYi][toXi];
		int modelId = from.ModelId;
		if (frame == -1)
			frame = from.Frame;
		if (from.Building is Building building)
			Move(building, toXi, toYi, frame);
		else
		{
			Destruct(from);
			Build(modelId, toXi, toYi, frame, true);
		}
		return to;
	}

	/// <summary>Moves everything on a cell, in place of what stands on another.</summary>
	public virtual MapChip ReplaceAll(int fromXi, int fromYi, int toXi, int toYi)
	{
		MapChip from = Mapchips[fromYi][fromXi];
		MapChip to = Mapchips[toYi][toXi];
		if (from == to)
			return to;
		int modelId = from.ModelId;
		Building building = from.IsSubstantialBuilding ? (Building)from.Building : null;
		if (to.Building != null && to.Building != building)
			Destruct(to);
		to.Layers = [.. from.Layers.Select(layer => new Layer(to, layer.ModelId, layer.Frame))];
		from.Layers = [];
		if (building != null)
			Move(building, toXi, toYi, building.Frame);
		else
		{
			updateDestructModels_.Add(modelId);
			updateBuildModels_.Add(modelId);
		}
		BuildDefaultGround(from);
		foreach (MapChip chip in new[] { from, to })
		{
			MergeAround(chip.Xi, chip.Yi);
			chip.InfluenceAround(INFLUENCE);
			Report(new Rect(chip.Xi, chip.Yi, 1, 1));
		}
		return to;
	}

	/// <summary>Takes away the building that covers a cell, or else the cell's top layer.</summary>
	public virtual void Destruct(MapChip chip)
	{
		int modelId = chip.ModelId;
		Rect area = new(chip.Xi, chip.Yi, 1, 1);
		if (chip.Building is { } building)
		{
			area = building.Footprint;
			building.DestructEnd();
			building.InfluenceAround(INFLUENCE);
		}
		else
		{
			chip.DestructEnd(true);
			BuildDefaultGround(chip);
			chip.InfluenceAround(INFLUENCE);
		}
		updateDestructModels_.Add(modelId);
		Report(area);
	}

	/// <summary>Draws one of the frames that a model is built with. It stays mirrored.</summary>
	private static int DrawFrame(ModelCore core, int frame)
	{
		int choice = ZvUtil.RandomChoice(core.random_, 1);
		return choice == -1 ? frame : Seb.GetFlipFrame(core.random_[choice][0], Seb.IsFlipFrame(frame));
	}

	private void BuildBuilding(ModelCore core, MapChip chip, int frame, bool skip)
	{
		GetFootprint(core.GetSize(frame), chip.Xi, chip.Yi);
		Building building = new();
		building.Init(this, chip.Xi, chip.Yi);
		building.SetModelId(core.Id, frame);
		building.TakeCells();
		buildings_.Add(building);
		building.StartWorking(ZvBuilding.WorkingModes.Build, core.buildTime_, core.isBuildRealtime_);
		CommonControl.DoEvent(ZvCommonControl.EVT_BUILD_START, core.Id, "b", building);
		if (core.buildTime_ <= 0 || skip)
			building.CompleteWorking();
		else if (IsLoaded)
			MergeAround(chip.Xi, chip.Yi);
		if (IsLoaded)
			building.InfluenceAround(INFLUENCE);
	}

	private void BuildLayer(ModelCore core, MapChip chip, int frame)
	{
		if (core.CheckSpace(frame))
			chip.PushLayer(core.Id, frame);
		else
			chip.SetModelId(core.Id, frame);
		chip.BuildEnd(true);
		if (IsLoaded)
			chip.InfluenceAround(INFLUENCE);
	}

	private void BuildDefaultGround(MapChip chip)
	{
		if (chip.Length == 0 && GetDefaultGround(chip.Xi, chip.Yi) is not -1 and var ground)
			Build(ground, chip.Xi, chip.Yi, true);
	}

	private void Move(Building building, int xi, int yi, int frame)
	{
		updateDestructModels_.Add(building.ModelId);
		updateBuildModels_.Add(building.ModelId);
		Rect before = building.Footprint;
		building.Replace(xi, yi, frame);
		foreach (ZvMapChip chip in GetCells(before))
		{
			chip.InfluenceAround(INFLUENCE);
			BuildDefaultGround((MapChip)chip);
		}
		building.InfluenceAround(INFLUENCE);
		Report(before);
		Report(building.Footprint);
	}
}
