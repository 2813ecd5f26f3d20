using ui;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>The player gets money. It comes to him when the window leaves, however that happens.</summary>
internal sealed class MoneyNotice : PrizeNotice
{
	protected override string Title => "報告";

	protected override string Text => "<co=003CFF>お金</co>を手にいれました!!";

	public override void Finish() => apdat_.AddMoney(Form.value1_);

	protected override void DrawPrize(Graphics g, Point center) => GUtil.DrawMoneyImage(
		g, Form.value1_, center.X, center.Y + 5, CENTERED);
}
