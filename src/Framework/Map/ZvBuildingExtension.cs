using java.io;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>What the game adds to the buildings of certain models.</summary>
public abstract class ZvBuildingExtension : ISerializable
{
	public ZvBuilding Building { get; set; }

	/// <summary>Null without a building.</summary>
	public ZvMap Map => Building?.Map;

	public abstract void Serialize(OutputStream os);

	public abstract void Deserialize(InputStream stream);
}
