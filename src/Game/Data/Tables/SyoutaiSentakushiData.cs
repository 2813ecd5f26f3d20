using zorva.framework.data;

namespace data;

/// <summary>A guide or present for a tour.</summary>
public partial class SyoutaiSentakushiData : BaseData<SyoutaiSentakushiData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
