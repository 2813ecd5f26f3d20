/*
 * Makes a kind of site a row type built on BaseData.
 */
using zorva.framework.data;

namespace data;

/// <summary>A kind of site.</summary>
public partial class KukakuData : BaseData<KukakuData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
