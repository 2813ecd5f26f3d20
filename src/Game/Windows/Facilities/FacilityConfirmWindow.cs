/*
 * Asks whether to build a facility, with one page for each model in Form.dataList_. Refresh brings
 * the panel in line with the page, and both Update and Draw call it before they use Model, which
 * is the panel's. Select closes with 0 only if CheckBuild agrees; the build window then chooses
 * the entry of that page.
 */
using data;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>A kind of facility before it is built. The pages show other kinds. The answer is 0 if the player wants the last one.</summary>
internal sealed class FacilityConfirmWindow : GameWindow
{
	private InfoPanel panel_;

	private ChipModel Model => panel_.Model;

	public override void Init()
	{
		panel_ = new InfoPanel(Form);
		Form.Buttons = [LT("設置する")];
		Refresh();
	}

	public override WindowUpdate Update()
	{
		Form.UpdateCommandSelect2(Form.dataList_.Length, Form.Buttons);
		// Follows at once, as the page may have been turned just now.
		Refresh();
		if (Model.category_ == ChipModel.CATEGORY_02)
			Form.ScrollControl2(panel_.AttractionScrolls, 1);
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (Form.CheckBuild(Model))
			Form.Pop(0);
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		Refresh();
		WindowInfo window = DrawWindow(g, LT("設置しますか？"), 27, Form.dataList_.Length);
		panel_.DrawHead(g, window);
		Rect picture = panel_.DrawPicture(g, window, Model);
		if (Model.IsStock())
			SubForm.DrawStock(g, picture.Right - 4, picture.Bottom - 13, Model.GetStockNum());
		Rect box = InfoPanel.DrawLowerBox(g, window, picture);
		if (Model.category_ == ChipModel.CATEGORY_02)
			panel_.DrawAttractions(g, box);
		else
			InfoPanel.DrawText(g, box, Model.GetExplain(), 4);
		Form.DrawSingleButton(g, window);
		AppDraw.DrawPriceBar(g, Model.name_, Model.GetSmallestBuildPrice(), Model.GetBuildKenkyuuPt());
	}

	private void Refresh()
	{
		ChipModel model = Form.dataList_[Form.page_].Get<ChipModel>();
		// Without this the cursor and the scroll position would go back to 0 in every frame, as
		// Refresh runs each time.
		if (panel_.Model == model)
			return;
		panel_.Show(model);
		(Form.select_, Form.scrollValue_) = (0, 0);
	}
}
