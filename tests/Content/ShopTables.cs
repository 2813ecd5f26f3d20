using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.map.data;
using zorva.framework.script;

namespace data;

public sealed class KindData : BaseData<KindData>
{
	public ChipRotation? rotation_;

	public override DataFormat GetFormat() => new("kinds.txt", DataLoad.FieldOrder, -1, null);
}

public sealed class GoodsData : BaseData<GoodsData>
{
	[RowOf<KindData>]
	public int[] kinds_ = [];
	public string explain_ = "";
	[Conditions]
	public ScriptData? terms_;
	public ScriptData? effect_;

	[PlayState]
	public int stock_;
	public int sold_;

	public override DataFormat GetFormat() => new("goods.txt", DataLoad.FieldOrder, -1, null);
}

/// <summary>A class whose lines end with as many texts as they like.</summary>
public sealed class SpeechData : BaseData<SpeechData>
{
	public int next_;
	[AllTexts]
	public string[] text_ = [];

	public override DataFormat GetFormat() => new("talk.txt", DataLoad.FieldOrder, -1, null);
}

public sealed class ShopEngine : FormulaBase<ShopEngine, FormulaArgs>
{
	public ShopEngine()
	{
		AddProperty(10, "お金", "i", null);
		AddProperty(11, "Goods", "GoodsData,i", "GoodsData");
		AddProperty(12, "会話", "SpeechData,s...", null);
		AddProperty(13, "Stop", null, null);
		// A read and a call may share an id.
		AddProperty(44, "Find", "GoodsData", null);
		AddProperty(44, "Found", null, "i");
	}
}
