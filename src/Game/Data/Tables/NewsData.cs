using System;
using System.Linq;
using ui.formula;
using zorva.framework.data;

namespace data;

/// <summary>An issue of the camp's newsletter.</summary>
public class NewsData : BaseData<NewsData>
{
	/// <summary>Means nothing.</summary>
	public int type_;

	public string title_;
	public string text_;

	/// <summary>What publishes it, once that was looked for.</summary>
	[PlayState]
	public EventData event_;

	public override DataFormat GetFormat() => new("news.txt", DataLoad.FieldOrder, -1, null);

	/// <summary>The event that publishes it; null for none.</summary>
	public EventData GetEventData() => event_ ??= Array.Find(EventData.data, Publishes);

	private bool Publishes(EventData row) => row?.execsScript_?.GetProperties(CustomFormula.NEWS)
		?.Any(call => call is [CustomFormula.NEWS, var issue, ..] && issue == id_) == true;
}
