using zorva.framework.data;

namespace data;

/// <summary>What is remembered of a place.</summary>
public partial class SyoutaiKekkaTextData : BaseData<SyoutaiKekkaTextData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
