using zorva.framework.data;

namespace data;

/// <summary>A hint at what to do next.</summary>
public partial class YuudouTextData : BaseData<YuudouTextData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
