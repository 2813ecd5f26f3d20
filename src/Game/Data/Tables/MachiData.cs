using zorva.framework.data;

namespace data;

/// <summary>A town.</summary>
public partial class MachiData : BaseData<MachiData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
