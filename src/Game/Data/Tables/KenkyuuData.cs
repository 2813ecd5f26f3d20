/*
 * Declares research offers as table rows; calling GetFormat here throws NotImplementedException.
 */
using zorva.framework.data;

namespace data;

/// <summary>An offer of research.</summary>
public partial class KenkyuuData : BaseData<KenkyuuData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
