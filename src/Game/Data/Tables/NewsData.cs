using System;
using zorva.framework.data;

namespace data;

/// <summary>An issue of the camp's newsletter.</summary>
public class NewsData : BaseData<NewsData>
{
	public int type_;
	public string title_;
	public string text_;

	/// <summary>What publishes it, once that was looked for.</summary>
	[PlayState]
	public EventData event_;

	public override DataFormat GetFormat() => new("news.txt", DataLoad.FieldOrder, -1, null);

	/// <summary>The event that publishes it; null for none.</summary>
	public EventData GetEventData() => throw new NotImplementedException();
}
