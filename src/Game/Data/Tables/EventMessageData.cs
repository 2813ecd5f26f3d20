using zorva.framework.data;

namespace data;

/// <summary>The pages of a message.</summary>
public class EventMessageData : BaseData<EventMessageData>
{
	/// <summary>The kind of each page.</summary>
	public int[] type_;
	[ManyTexts]
	public string[] text_;

	public override DataFormat GetFormat() => new("evtmsgs.txt", DataLoad.FieldOrder, -1, []);
}
