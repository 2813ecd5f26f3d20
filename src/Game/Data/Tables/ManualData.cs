using zorva.framework.data;

namespace data;

/// <summary>A page of the manual.</summary>
public partial class ManualData : BaseData<ManualData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
