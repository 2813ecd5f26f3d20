using static form.MyFormBase;

namespace form;

/// <summary>Goods, to be read only.</summary>
internal sealed class GoodsInfoWindow : GoodsWindow
{
	protected override string Title => LT("商品情報");

	public override void Init()
	{
		base.Init();
		Form.Buttons = [LT("閉じる")];
	}

	protected override void Choose() => Form.Pop();
}
