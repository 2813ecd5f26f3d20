namespace R;

/// <summary>The maps.</summary>
[Package("map")]
public static partial class Map;
