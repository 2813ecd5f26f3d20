using zorva.framework.map;

namespace map;

/// <summary>A cell of a map.</summary>
public partial class MapChip : ZvMapChip
{
}
