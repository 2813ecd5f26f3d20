/*
 * Gives the goods window a title and a button that only closes it.
 */
using static form.MyFormBase;

namespace form;

/// <summary>Goods, to be read only.</summary>
internal sealed class GoodsInfoWindow : GoodsWindow
{
	protected override string Title => LT("商品情報");

	protected override string Button => LT("閉じる");

	protected override void Choose() => Form.Pop();
}
