namespace zorva.framework.map;

/// <summary>Lights the cells of a map.</summary>
public class LightMap(ZvMap map)
{
	protected readonly ZvMap map_ = map;
}
