/*
 * Announces goods that can now be sold, with their picture and a sentence beneath. Init looks the
 * goods up and prepares panel and text once, and Draw lays them out again for each frame, with
 * frame_ driving the banner.
 */
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>Tells that there is something new to sell in the shop.</summary>
internal sealed class NewGoodsNotice : NoticeWindow
{
	private InfoPanel panel_;
	private UrimonoData goods_;
	private string text_;

	public override void Init()
	{
		base.Init();
		// Form.value1_ is an index into UrimonoData.data, so it has to be set before Init runs.
		goods_ = UrimonoData.data[Form.value1_];
		panel_ = new InfoPanel(Form) { IsNews = true };
		panel_.Show(ChipModel.data[goods_.targetModel_], null, goods_);
		text_ = LT("<co=003CFF>『<0>』</co>\nをショップで\n販売できるようになりました！！", goods_.name_);
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, "", 8, 24, 8);
		panel_.DrawHead(g, window);
		Rect picture = panel_.DrawPicture(g, window, panel_.GetContents());
		// It takes the place of a title.
		AppDraw.DrawNew3(g, window.Center, window.Top - 4, frame_ % Com.New3.GetMaxFrame());
		DrawText(g, InfoPanel.DrawLowerBox(g, window, picture), text_);
	}
}
