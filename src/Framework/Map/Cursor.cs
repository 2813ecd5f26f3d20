using zorva.vessa.type;

namespace zorva.framework.map;

/// <summary>What the player points at, as a cell of the map.</summary>
public class Cursor(ZvMap map)
{
	/// <summary>The point in the world.</summary>
	public Point Point => map.World.Cursor;

	public Location Location => map.GetCursorLocation();

	/// <summary>Does it lie on the map?</summary>
	public bool IsValid => map.CheckCursorDataRange();
}
