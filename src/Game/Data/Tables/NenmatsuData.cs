using zorva.framework.data;

namespace data;

/// <summary>A ranking at the end of the year.</summary>
public partial class NenmatsuData : BaseData<NenmatsuData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
