using zorva.framework.data;

namespace data;

/// <summary>An issue of the newsletter.</summary>
public partial class NewsData : BaseData<NewsData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
