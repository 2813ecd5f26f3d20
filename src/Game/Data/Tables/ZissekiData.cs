using zorva.framework.data;

namespace data;

/// <summary>An achievement.</summary>
public partial class ZissekiData : BaseData<ZissekiData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
