using zorva.framework.data;

namespace data;

/// <summary>A line that somebody says.</summary>
public partial class TalkData : BaseData<TalkData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
