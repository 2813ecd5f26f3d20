using zorva.framework.data;

namespace data;

/// <summary>What guests do at a facility.</summary>
public partial class VisitAnimeData : BaseData<VisitAnimeData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
