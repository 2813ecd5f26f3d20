namespace zorva.framework.map;

/// <summary>What a game adds to the buildings of some models.</summary>
public abstract class ZvBuildingExtension
{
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
