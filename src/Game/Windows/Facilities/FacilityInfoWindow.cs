/*
 * Shows what stands on Form.mapchip_ and offers the one action that fits it: clear an obstacle,
 * choose goods for a shelf, strengthen a facility, or just close. Refresh reads the chip anew and
 * fills the panel, from which Model and Goods and the checks upon them are taken, so it must run
 * before them. Init settles once which pages there are; Update handles keys, and Draw shows the
 * page that Form.page_ points to.
 */
using data;
using map;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>
/// A facility, a shelf or an obstacle that stands on a map. The answer is 1 for an obstacle that shall be cleared, and the id of the
/// goods that a shelf shall sell.
/// </summary>
internal sealed class FacilityInfoWindow : GameWindow
{
	private InfoPanel panel_;
	private Pages[] pages_;
	private int shownPage_;

	private enum Pages
	{
		Main,
		Surroundings,
		Contents,
	}

	/// <summary>
	/// For other things Select opens a window or closes this one, and nothing is paid yet.
	/// </summary>
	public override int CostlyKeys => IsObstacle ? Canvas.KEY_SELECT : 0;

	private ChipModel Model => panel_.Model;

	private UrimonoData Goods => panel_.Goods;

	private bool IsObstacle => Model.type_ == ChipModel.TYPE_JAMAMONO;

	private bool IsShelf => Model.type_ == ChipModel.TYPE_SYOUHIN_TANA || Model.category_ == ChipModel.CATEGORY_03;

	/// <summary>Can it be strengthened further?</summary>
	private bool CanGrow => Model.category_ is ChipModel.CATEGORY_01 or ChipModel.CATEGORY_02 && Model.Level < Model.GetLevelMax();

	/// <summary>There is nothing to do with trees and the like. A bridge is no such thing, since it is for walking.</summary>
	private bool IsScenery => Model.category_ == ChipModel.CATEGORY_00 && Model.Check(ChipModel.FLAG_BUILDING)
		&& Model.id_ != ChipModel.ID_HASHI && !IsObstacle;

	public override void Init()
	{
		panel_ = new InfoPanel(Form);
		Refresh();
		// The first match counts. Ground has the main page alone; goods with contents give three
		// pages; other goods, what can be visited and category 01 give two.
		pages_ = Model.Check(ChipModel.FLAG_GROUND) ? [Pages.Main]
			: Goods != null && HasContents(Goods) ? [Pages.Main, Pages.Surroundings, Pages.Contents]
			: Goods != null || Model.IsVisit() || Model.category_ == ChipModel.CATEGORY_01 ? [Pages.Main, Pages.Surroundings]
			: [Pages.Main];
	}

	public override WindowUpdate Update()
	{
		Refresh();
		Form.ScrollControl(
			panel_.AttractionScrolls, 1, pages_.Length, Model.category_ == ChipModel.CATEGORY_02 ? null : Form.Buttons);
		// A new page starts at the top, not where the last one was scrolled to.
		if (shownPage_ != Form.page_)
			(shownPage_, Form.select_, Form.scrollValue_) = (Form.page_, 0, 0);
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (IsObstacle)
			Clear();
		else if (IsShelf)
			ChooseGoods();
		else
		{
			// Closes first, so that the question takes this window's place instead of lying above
			// it.
			Form.Pop();
			if (CanGrow)
				Form.Push(SubForm.MakeStrengthenConfirm(Model, Form.mapchip_));
		}
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, Goods == null ? LT("施設情報") : LT("商品情報"), 27, pages_.Length);
		panel_.DrawHead(g, window);
		switch (pages_[Form.page_])
		{
			case Pages.Main:
				DrawMain(g, window);
				break;
			case Pages.Surroundings:
				panel_.DrawSurroundings(g, window);
				break;
			case Pages.Contents:
				InfoPanel.DrawContents(g, window, Goods);
				break;
		}
		// Scenery has no button; a line about its effect on the surroundings stands at the foot
		// instead.
		if (!IsScenery)
		{
			Form.DrawSingleButton(g, window);
			return;
		}
		AddTouchAnywhere();
		TextLayout.Draw(
			g, "周囲の<co=25,85,255>[環境]</co>をUPします。", window.Box.Left, window.Footer.Y, window.Box.Width, 12, GUtil.COLOR_BLACK, 0,
			Graphics.ANCHOR_CENTER);
	}

	internal static bool HasContents(UrimonoData goods) =>
		goods.GetChipModel(0) != null || goods.GetBoushiData(0) != null || goods.GetKabanData(0) != null;

	/// <summary>It may have changed while other windows lay above this one.</summary>
	private void Refresh()
	{
		Form.building_ = Form.mapchip_.Building as Building;
		// Goods are compared too, since a shelf may get others while its model stays the same.
		// Without a Building they are null.
		if (panel_.Model == Form.mapchip_.Model && panel_.Goods == Form.building_?.urimono_)
			return;
		panel_.Show(Form.mapchip_.Model, Form.building_, Form.building_?.urimono_);
		// Tests in the same order as Update, so that the button says what Select will do. Whoever
		// changes one must change the other.
		Form.Buttons =
		[
			IsObstacle ? LT("撤去する")
				: IsShelf ? Goods == null ? LT("商品を設定する") : LT("商品を変更する")
				: CanGrow ? LT("強化する")
				: LT("閉じる"),
		];
	}

	/// <summary>Whoever has opened the window takes the money, and clears it.</summary>
	private void Clear()
	{
		if (apdat_.CheckMoney(Form.building_.GetRemovalCost()))
			Form.Pop(1);
		else
			Form.Push(LT("お金が足りません"));
	}

	private void ChooseGoods() => Form.Push(SubForm.MakeGoodsList(Form.mapchip_), answer => Form.Pop(answer.result_));

	private void DrawMain(Graphics g, in WindowInfo window)
	{
		// An obstacle asks for 20 below the box instead of 4, and its cost is written there, from
		// 6 below the box.
		const int COST_LINE = 20;
		Rect picture = panel_.DrawPicture(g, window, Model);
		Rect box = InfoPanel.DrawLowerBox(g, window, picture, IsObstacle ? COST_LINE : 4);
		if (Model.category_ == ChipModel.CATEGORY_02)
			panel_.DrawAttractions(g, box);
		else if (Goods != null)
			InfoPanel.DrawText(g, box, Goods.explain_, 2);
		else
			InfoPanel.DrawText(g, box, Model.GetExplain(), 3, IsObstacle ? 1 : 4);
		if (!IsObstacle)
			return;
		g.SetColor(Paper.WORD);
		g.DrawString("撤去費用", box.Center.X - 20, box.Bottom + 6, Graphics.ANCHOR_RIGHT);
		GUtil.DrawMoneyImage2(g, Form.building_.GetRemovalCost(), box.Center.X, box.Bottom + 7, Graphics.ANCHOR_LEFT);
	}
}
