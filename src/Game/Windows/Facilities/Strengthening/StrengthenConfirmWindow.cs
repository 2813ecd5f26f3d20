/*
 * Shows one facility of Form.dataList_ at a time and starts its strengthening if the player can
 * pay. Init, Update and Draw all call Refresh, which makes a new panel when Form.page_ points to
 * another model; the properties read the model from that panel, so Refresh must come before them.
 * A press closes the window if the model is busy or at its highest level, and else goes to Start.
 */
using data;
using map;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>What a facility gains by the next level, and what that costs. The pages show other facilities.</summary>
internal sealed class StrengthenConfirmWindow : GameWindow
{
	private StrengthPanel panel_;

	public override bool ShowsResearchPoints => true;

	public override int CostlyKeys => Canvas.KEY_SELECT;

	private ChipModel Model => panel_.Model;

	private bool IsRunning => Model.time_ != ChipModel.IDLE;

	private bool IsHighest => Model.Level >= Model.GetLevelMax();

	public override void Init()
	{
		// An opener that set no list gets one with its own facility alone.
		Form.dataList_ ??= DataList.Of(Form.chipModel_);
		Refresh();
	}

	public override WindowUpdate Update()
	{
		Form.UpdateCommandSelect(Form.dataList_.Length, null);
		Refresh();
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		if (IsRunning || IsHighest)
			Form.Pop();
		else
			Start();
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		Refresh();
		int pages = Form.dataList_.Length;
		WindowInfo window = DrawWindow(g, LT("強化しますか？"), 27, pages > 1 ? pages : 0);
		Rect picture = panel_.DrawPicture(g, window);
		if (IsHighest)
		{
			if (IsBlinkOn)
				AppDraw.DrawMax(g, picture.X + 12, window.Header.Y + 3, Graphics.ANCHOR_CENTER);
			TextLayout.Draw(
				g, "強化できません。", window.Box.Left + 4, picture.Bottom + 4, window.Box.Width - 8, window.Box.Bottom - picture.Bottom - 8,
				GUtil.COLOR_BLACK, 0, CENTERED);
		}
		if (IsRunning)
		{
			g.SetColor(Paper.WORD);
			g.DrawString("強化中", window.Center - 10, picture.Bottom + 20, Graphics.ANCHOR_RIGHT);
			AppDraw.DrawStrengtheningGauge(g, window.Center + 20, picture.Bottom + 22, Model);
		}
		// No numbers or cost here: at the highest level there is no next one to compare with.
		if (IsRunning || IsHighest)
		{
			Form.DrawCMDButton(g, window, ZvGameView.VALUE_SELECT, 9, 90);
			return;
		}
		panel_.DrawNumbers(g, picture);
		DrawCost(g, window.Box.Left, window.Bottom - 24);
		Form.DrawRightButton(g, window, true, ZvGameView.VALUE_SELECT);
	}

	private void Refresh()
	{
		ChipModel model = Form.dataList_[Form.page_].Get<ChipModel>();
		if (panel_?.Model == model)
			return;
		Building shown = Form.mapchip_?.Building as Building;
		// The building on the map counts only while its model is the one on this page. Otherwise
		// the panel gets null and looks for a building itself.
		panel_ = new StrengthPanel(model, shown?.Model == model ? shown : null, false);
		// Has to follow the new panel, as IsRunning and IsHighest read it.
		Form.Buttons = [IsRunning || IsHighest ? LT("閉じる") : Language.Japanese() ? LT("スタート") : LT("強化する")];
	}

	private void Start()
	{
		int money = Model.GetKyoukaCostMoney();
		int[] points = Model.GetKyoukaCostKenkyuuPt();
		if (money > 0 && !apdat_.CheckMoney(money))
		{
			Form.Push(LT("お金が足りません"));
			return;
		}
		// The array holds a kind and an amount, or is null if no research is needed. With 2 and 30
		// in it, and 25 points of kind 2, it stops here.
		if (points != null && apdat_.GetKenkyuuPt(points[0]) < points[1])
		{
			Form.Push(LT("研究ポイントが足りません。"));
			return;
		}
		// Both checks are done by now, so a lack of points costs no money.
		apdat_.SubMoney(money);
		if (points != null)
			apdat_.SubKenkyuuPt(points[0], points[1], false);
		Model.Start();
		EventData.data[EventData.ID_MAIKAI_SHISETSU_KYOUKA_KAISHI].Execute(null, null);
		Form.Pop();
	}

	private void DrawCost(Graphics g, int x, int y)
	{
		g.SetColor(Paper.WORD);
		g.DrawString("費用", x, y);
		x += g.StringWidth("費用") + 4;
		if (Model.GetKyoukaCostMoney() is > 0 and var money)
			GUtil.DrawMoneyImage2(g, money, x, y + 1, Graphics.ANCHOR_LEFT);
		if (Model.GetKyoukaCostKenkyuuPt() is [var kind, var points])
			GUtil.DrawKenkyuuPtImage2(g, kind, points, x, y + 1, Graphics.ANCHOR_LEFT);
	}
}
