using zorva.framework.data;

namespace data;

/// <summary>A part of the story.</summary>
public partial class EventData : BaseData<EventData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
