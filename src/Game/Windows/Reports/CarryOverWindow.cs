using System.Linq;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;
using static ui.AppData;

namespace form;

/// <summary>
/// The player chooses what of a finished game the next one begins with. The answer is 1 when he wants to start, and 0 when he went back.
/// </summary>
internal sealed class CarryOverWindow : ListWindow
{
	// What the window says of the present choice: of each row, and of the points that are left.
	private (string Amount, string Cost)[] offerTexts_;
	private string pointsLeftText_;

	private TouchOption.OnTouchEventDelegate onStartTouched_;

	protected override int Count => Hikitsugi.VALUES.Length;

	private long PointsLeft => apdat_.GetHighScore() - Hikitsugi.GetTotalCost();

	public override void Init()
	{
		Form.result_ = 0;
		Form.Buttons = [LT("スタート")];
		// The button takes no cursor, or the list would jump to its end just when the player has to look for what to drop.
		onStartTouched_ = e =>
		{
			if (e.type == TouchEvent.TYPE_CLICK)
				StartCarryOver();
		};
		WordChoice();
	}

	public override WindowUpdate Update()
	{
		int row = Form.select_;
		Form.ScrollControl(Count, RowsInView, 1, Form.Buttons);
		// A key that has brought the cursor to a row doesn't change that too.
		if (row != Form.select_)
			return WindowUpdate.GoOn;
		if (row == Count)
		{
			if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
				StartCarryOver();
		}
		else if (ReadChange(row) is not 0 and var change)
		{
			Hikitsugi.AddValue(row, change);
			WordChoice();
		}
		return WindowUpdate.GoOn;
	}

	/// <summary>Does the player want one more of a row, or one less?</summary>
	private int ReadChange(int row)
	{
		if (Hikitsugi.IsCheckBox(row))
			return !canvas_.CheckKeyPulse(Canvas.KEY_SELECT) ? 0 : Hikitsugi.IsSelected(row) ? -1 : 1;
		return canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) ? -1 : canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0;
	}

	private void WordChoice()
	{
		offerTexts_ =
		[
			.. Enumerable.Range(0, Hikitsugi.VALUES.Length)
				.Select(static row => ("+" + Comma(Hikitsugi.GetHikitsugiValue(row)), Comma(Hikitsugi.GetCost(row)))),
		];
		pointsLeftText_ = LT("残りｸﾘｱﾎﾟｲﾝﾄ:<0>", PointsLeft);
	}

	private void StartCarryOver()
	{
		if (PointsLeft < 0)
			Form.Push(LT("クリアポイントがオーバーしています。項目を減らしてください。"));
		else
			Form.Pop(1);
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("強くてニューゲーム"), 27);
		Rect row = GetFirstRow(window);
		g.SetColor(Paper.WORD);
		g.DrawString(LT("何を引き継ぎますか？"), row.X, window.Header.Y);
		g.DrawString(LT("ｸﾘｱﾎﾟｲﾝﾄ"), row.Right, window.Header.Y, Graphics.ANCHOR_RIGHT);
		g.SetColor(PointsLeft < 0 ? Paper.WARNING : Paper.WORD);
		g.DrawString(pointsLeftText_, window.Box.Left, window.Footer.Y);
		DrawRows(g, window, TouchOption.FLAG_CAREFUL);
		Form.DrawRightButton(g, window, Form.select_ == Count, 0, TouchOption.Create().OnTouchEvent(onStartTouched_));
	}

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		Hikitsugi.Offer offer = Hikitsugi.VALUES[index];
		(string amount, string cost) = offerTexts_[index];
		int middle = row.Center.Y;
		int choiceRight = row.Right - 60;
		g.SetColor(PointsLeft < offer.Cost ? Paper.WARNING : Paper.WORD);
		g.DrawString(cost, row.Right - 2, middle, RIGHT_MIDDLE);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(offer.Name, row.X + 2, middle, Graphics.ANCHOR_MIDDLE);
		if (Hikitsugi.IsCheckBox(index))
		{
			Com.IconCheckBox.DrawAnchor(g, choiceRight, middle, Hikitsugi.IsSelected(index) ? 1 : 0, RIGHT_MIDDLE);
			return;
		}
		g.DrawString(amount, choiceRight, middle, RIGHT_MIDDLE);
		if (index == Form.select_)
			DrawCounterArrows(g, choiceRight - g.StringWidth(amount) - 15, choiceRight + 10, middle);
	}

	/// <summary>Two arrows that hold the keys for less and for more.</summary>
	private void DrawCounterArrows(Graphics g, int left, int right, int y)
	{
		int sway = Form.loopCounter_ % 20 / 5;
		ZvGameView.AddTouch(
			g, ZvGameView.ID_ARROW, left - sway, y, Com.Barw, Dir.LEFT, ZvGameView.KEYID_LEFT,
			TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY).Margin(20, -10, 10, 10));
		ZvGameView.AddTouch(
			g, ZvGameView.ID_ARROW, right + sway, y, Com.Barw, Dir.RIGHT, ZvGameView.KEYID_RIGHT,
			TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY).Margin(-10, 0, 10, 10));
	}
}
