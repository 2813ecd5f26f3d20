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

	/// <summary>Whose buildings it extends.</summary>
	public abstract Definition GetDefinition();

	/// <param name="Folder">The map folder of the models.</param>
	/// <param name="ModelIds">Their ids in it.</param>
	public sealed record Definition(string Folder, int[] ModelIds)
	{
		public Definition(string folder, int modelId)
			: this(folder, [modelId])
		{
		}
	}
}
