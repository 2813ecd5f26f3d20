using data;
using zorva.framework.map;

namespace map;

/// <summary>The map of the camp, or that of the shop.</summary>
public partial class GameMap : ZvMap<Stage, Floor, MapChip, Building, ChipModel>
{
}
