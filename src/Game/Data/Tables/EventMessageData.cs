using zorva.framework.data;

namespace data;

/// <summary>A page of a message.</summary>
public partial class EventMessageData : BaseData<EventMessageData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
