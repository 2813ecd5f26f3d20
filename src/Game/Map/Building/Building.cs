using zorva.framework.map;

namespace map;

/// <summary>A facility that stands on a map.</summary>
public partial class Building : ZvBuilding
{
}
