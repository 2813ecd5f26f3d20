/*
 * Asks whether the shelf in Form.mapchip_ shall sell the goods shown, and gives the opener their
 * id through Form.Pop. The left soft key opens their contents if they have any.
 */
using data;
using map;
using zorva.framework.form;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>Goods that a shelf may sell. The answer is their id if it shall.</summary>
internal sealed class GoodsConfirmWindow : GoodsWindow
{
	/// <summary>What the shelf has in stock would be gone.</summary>
	public override int CostlyKeys => Shelf.urimono_ != null ? Canvas.KEY_SELECT : 0;

	protected override string Title => Shelf.urimono_ != null ? LT("在庫を片づけて替えますか？") : LT("この商品にしますか？");

	protected override string Button => Shelf.IsFullWith(Goods) ? LT("この商品を販売する") : LT("月末に仕入れて販売する");

	/// <summary>
	/// The opener must have set a map chip with a Building, as title, button and answer all read
	/// it.
	/// </summary>
	private Building Shelf => (Building)Form.mapchip_.Building;

	public override WindowUpdate Update()
	{
		// The base comes first; if it has dealt with the frame, the soft key is not asked.
		if (base.Update() == WindowUpdate.Done)
			return WindowUpdate.Done;
		if (!ZvSoftLabel.SYOUSAI.IsPush())
			return WindowUpdate.GoOn;
		Form.Push(SubForm.MakeGoodsContents(Goods, Form.chipModel_));
		return WindowUpdate.Done;
	}

	public override void UpdateSoftLabel(ref int left, ref int right) =>
		left = FacilityInfoWindow.HasContents(Goods) ? ZvSoftLabel.SYOUSAI.Id : ZvSoftLabel.NONE.Id;

	protected override void Choose()
	{
		if (Shelf.urimono_ == Goods)
		{
			Form.Push(LT("現在販売している\n商品と同じです。"));
			return;
		}
		EventData.data[EventData.ID_HAZIMETE_SYOUHINDANA_SYOUHIN_SET].CheckAndExecute(null, null);
		S.ShopHenkouShitenaiMonth = 0;
		Form.Pop(Goods.id_);
	}
}
