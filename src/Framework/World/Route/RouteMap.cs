namespace zorva.framework.map.route;

/// <summary>Finds ways on a map.</summary>
public class RouteMap(ZvMap map)
{
	protected readonly ZvMap map_ = map;

	/// <summary>Fits it to the map's size and forgets all corrections.</summary>
	public void Reset()
	{
	}
}
