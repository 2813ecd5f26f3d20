using zorva.framework.data;

namespace data;

/// <summary>A tour for a special guest.</summary>
public partial class SyoutaiData : BaseData<SyoutaiData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
