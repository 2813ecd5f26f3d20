/*
 * Shows the goods of the current page, with picture and explanation, above a single button whose
 * effect the derived class decides. Goods follows Form.page_, so Refresh fills the panel again on
 * each update and each draw. A derived class supplies the title, the button's label and Choose,
 * which runs when the select key is pressed.
 */
using data;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>A window that tells of goods. Its pages show other goods.</summary>
internal abstract class GoodsWindow : GameWindow
{
	private InfoPanel panel_;

	protected UrimonoData Goods => Form.dataList_[Form.page_].Get<UrimonoData>();

	protected abstract string Title { get; }

	protected abstract string Button { get; }

	public override void Init()
	{
		panel_ = new InfoPanel(Form);
		Refresh();
	}

	public override WindowUpdate Update()
	{
		// Input is read first, since it may turn the page; the panel and Choose then work with the
		// goods now open.
		Form.UpdateCommandSelect2(Form.dataList_.Length, Form.Buttons);
		Refresh();
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		Choose();
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		Refresh();
		WindowInfo window = DrawWindow(g, Title, 27, Form.dataList_.Length);
		panel_.DrawHead(g, window);
		Rect picture = panel_.DrawPicture(g, window, panel_.GetContents());
		InfoPanel.DrawText(g, InfoPanel.DrawLowerBox(g, window, picture), Goods.explain_, 2);
		Form.DrawSingleButton(g, window);
	}

	/// <summary>The player has pressed the button.</summary>
	protected abstract void Choose();

	private void Refresh()
	{
		panel_.Show(ChipModel.data[Goods.targetModel_], null, Goods);
		Form.Buttons = [Button];
	}
}
