using zorva.framework.data;

namespace data;

/// <summary>Neighbours that help each other.</summary>
public partial class CombinationData : BaseData<CombinationData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
