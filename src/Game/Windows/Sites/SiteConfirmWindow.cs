/*
 * Asks whether to build the kind of site on the current page of dataList_. Site reads that entry
 * anew at each use, so the drawing and the check both follow page_. On the select key,
 * Form.CheckBuild tests stock and money and pushes its own message on failure; only success pops
 * the form.
 */
using data;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>A kind of site before it is laid out. The pages show other kinds. The answer is 0 if the player wants the last one.</summary>
internal sealed class SiteConfirmWindow : SiteWindow
{
	protected override int UpkeepColor => Paper.WARNING;

	private KukakuData Site => Form.dataList_[Form.page_].Get<KukakuData>();

	public override void Init() => Form.Buttons = [LT("設置する")];

	public override WindowUpdate Update()
	{
		// Without buttons each step turns the page and wraps: on page 0 of 3, left gives (0 - 1 +
		// 3) % 3 = 2.
		Form.UpdateCommandSelect(Form.dataList_.Length, null);
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (Form.CheckBuild(Site))
			Form.Pop(0);
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		KukakuData site = Site;
		WindowInfo window = DrawWindow(g, LT("設置しますか？"), 27, Form.dataList_.Length);
		Rect picture = DrawSite(g, window, site, site.GetRyoukin(), out Rect text);
		text = GUtil.ContractRect(text, 4);
		TextLayout.Draw(
			g, site.explain_, text.X, text.Y, text.Width, text.Height, GUtil.COLOR_BLACK, 4, CENTERED);
		if (site.Check(KukakuData.FLAG_UNIQUE))
			SubForm.DrawStock(g, picture.Right - 4, picture.Y + 4, site.GetStockNum());
		Form.DrawCMDButton(g, window, ZvGameView.VALUE_SELECT, 9, 90);
		AppDraw.DrawPriceBar(g, site.GetFullName(), site.GetBuildPrice());
	}
}
