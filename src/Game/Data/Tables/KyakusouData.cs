using zorva.framework.data;

namespace data;

/// <summary>A kind of customers.</summary>
public partial class KyakusouData : BaseData<KyakusouData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
