/*
 * Tells the player which item he gets and how many. Init takes the item's index and the number
 * from the form and must run before drawing, since the text and the prize picture both depend on
 * it.
 */
using data;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>The player gets items. Whoever tells him has put them into his stock.</summary>
internal sealed class ItemNotice : PrizeNotice
{
	private ItemData item_;
	private string text_;

	protected override string Title => "アイテム";

	protected override string Text => text_;

	public override void Init()
	{
		base.Init();
		item_ = ItemData.data[Form.value1_];
		// The tab separates the name, for the first place, from the number, for the second.
		text_ = LT("<co=003CFF>『<0>』</co>を\n<co=003CFF><1>個</co>手に入れました!!", $"{item_.name_}\t{Form.value2_}");
	}

	protected override void DrawPrize(Graphics g, Point center)
	{
		const int BELOW_TITLE = 6;
		g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
		if (item_.type_ == ItemData.TYPE_CAMP_DOUGU)
			Body.Item000.DrawAnchor(g, center.X, center.Y + BELOW_TITLE, item_.icon_, CENTERED);
		else
			item_.DrawAnchor(g, center.X, center.Y + BELOW_TITLE, CENTERED);
		g.PopMatrix();
	}
}
