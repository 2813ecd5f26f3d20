using zorva.framework.data;

namespace data;

/// <summary>The manual. All its pages stand in the first row.</summary>
public class ManualData : BaseData<ManualData>
{
	[ManyTexts(SplitsFirst = true)]
	public string[] texts_;

	public override DataFormat GetFormat() => new("manual.txt", DataLoad.FieldOrder, -1, null);
}
