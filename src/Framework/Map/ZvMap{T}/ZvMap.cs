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

	/// <summary>The cells by row and column; none before the map is loaded.</summary>
	public MapChip[][] Mapchips => floors_.Length > 0 ? floors_[0].Mapchips : [];

	public override int IndexOf(ZvBuilding b) => b is Building building ? buildings_.IndexOf(building) : -1;

	public override ZvBuilding GetBuilding(int index) => index == -1 ? null : buildings_[index];

	public override int GetWidthNum() => Mapchips is [var row, ..] ? row.Length : 0;

	public override int GetHeightNum() => Mapchips.Length;

	public override ZvMapChip GetChipFromLocation(int xi, int yi) => CheckDataRange(xi, yi) ? Mapchips[yi][xi] : null;

	public override ZvMapChip[][] GetMapchips() => Mapchips;

	public override ZvBuilding[] GetBuildings() => [.. buildings_];

	public override List<ZvBuilding> GetUpdateBuildings() => updateBuildings_;

	public override ZvMapChip GetMapchip(int xi, int yi) => Mapchips[yi][xi];

	public override ResourceManager GetResource(int seb) => null;
}
