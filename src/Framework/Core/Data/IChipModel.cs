using zorva.framework.map.data;

namespace zorva.framework.data;

/// <summary>A row that is a model on the map.</summary>
public interface IChipModel : IBaseData
{
	ModelCore MakeCore();
}
