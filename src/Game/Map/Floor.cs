using zorva.framework.map;

namespace map;

/// <summary>A floor of a map.</summary>
public class Floor : ZvFloor<MapChip>;
