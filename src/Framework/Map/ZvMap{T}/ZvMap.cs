using System.Collections.Generic;
using zorva.framework.data;
using zorva.vessa.ui;

namespace zorva.framework.map;

/// <summary>A map whose cells, buildings and so on are of the game's own classes.</summary>
public abstract partial class ZvMap<Stage, Floor, MapChip, Building, ChipModel> : ZvMap
	where Stage : ZvStage, new()
	where Floor : ZvFloor<MapChip>, new()
	where MapChip : ZvMapChip, new()
	where Building : ZvBuilding, new()
	where ChipModel : class, IChipModel
{
	protected Floor[] floors_ = [];
	protected Stage[] stages_ = [];

	/// <summary>All that stand on the map, in the order in which they were built.</summary>
	public List<Building> buildings_ = [];

	/// <summary>The buildings that the present update has still to reach. Others may come and go meanwhile.</summary>
	private readonly List<Building> updating_ = [];

	/// <summary>The cells by row and column; none before the map is loaded.</summary>
	public MapChip[][] Mapchips => floors_.Length > 0 ? floors_[0].Mapchips : [];

	public override void OnUpdate()
	{
		base.OnUpdate();
		updating_.Clear();
		updating_.AddRange(buildings_);
		foreach (Building building in updating_)
			if (!building.IsDisposed)
				building.Update();
	}

	public override ResourceManager GetResource(int seb) => null;

	protected internal override void RemoveBuilding(ZvBuilding b) => buildings_.Remove((Building)b);
}
