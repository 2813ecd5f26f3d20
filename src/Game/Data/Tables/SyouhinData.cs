using zorva.framework.data;

namespace data;

/// <summary>Goods that guests carry and use.</summary>
public partial class SyouhinData : BaseData<SyouhinData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
