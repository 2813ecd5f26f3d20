using zorva.framework.map.objects;

namespace zorva.framework.util;

/// <summary>Switches for developers.</summary>
public static class Debug
{
	/// <summary>Is every step of formulas and scripts logged?</summary>
	public static bool Script { get; set; }

	/// <summary>Do searches for routes keep what they looked at, to be shown?</summary>
	public static bool Route { get; set; }

	/// <summary>While it looks for a route, <see cref="Route"/> is on.</summary>
	public static MapObject DebugObject { get; set; }
}
