/*
 * Shows one kind of guest for each page: portrait, satisfaction, visits, home and wished goods.
 * Refresh follows Form.page_ and is called at the start of Draw, so the drawing methods find
 * guest_ and visits_ up to date with the page. The button opens the belongings of the same guests.
 * Draw works from top to bottom, and the portrait's frame sets where the parts beside and below it
 * go.
 */
using System.Linq;
using data;
using R;
using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>A kind of guest: how happy he is, where he lives, and what he longs for. The pages show other kinds.</summary>
internal sealed class GuestInfoWindow : GameWindow
{
	private const int WISH_ROWS = 3;

	private Character guest_;
	private string visits_;

	public override void Init()
	{
		Form.Buttons = [LT("所持品")];
		Refresh();
	}

	public override WindowUpdate Update()
	{
		Form.UpdateCommandSelect(Form.dataList_.Length, Form.Buttons);
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		// Passes on all guests of this window together with the page, so both windows number their
		// pages alike.
		Form.Push(SubForm.MakeBelongings(Form.dataList_.List.Select(static pack => pack.Get<Character>()), Form.page_));
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		Refresh();
		WindowInfo window = DrawWindow(g, LT("顧客情報"), 24, Form.dataList_.Length);
		WindowInfo.BoxInfo box = window.Box;
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString(guest_.name_, box.Left, window.Header.Y);
		g.DrawString(guest_.Kyakusou?.name_ ?? "", box.Right, window.Header.Y, Graphics.ANCHOR_RIGHT);
		Rect portrait = DrawPortrait(g, GUtil.FillRect(g, box.Left + 3, box.Top + 4, box.Width / 2 - 3, 48, Paper.FRAME));
		// Starts one pixel inside the portrait's frame, so that the two borders fall together, and
		// ends 3 pixels before the box's right edge.
		DrawMood(
			g, GUtil.FillRect2(
				g, portrait.Right - 1, portrait.Y, box.Right - 3 - portrait.Right + 1, portrait.Height, Paper.FRAME, GUtil.COLOR_WHITE));
		DrawWishes(g, new Rect(portrait.X, portrait.Bottom + 1, box.Width - 6, 17));
		Form.DrawCMDButton(g, window, ZvGameView.VALUE_SELECT, 9, 90);
	}

	private void Refresh()
	{
		Character guest = Form.dataList_[Form.page_].Get<Character>();
		// Draw comes here for each frame; the text is built again only when the page shows another
		// guest. The number of visits therefore stays as it was when the page was opened.
		if (guest == guest_)
			return;
		guest_ = guest;
		visits_ = LT("来場  <co=25,85,255><0>回</co>", Comma(guest.RaijyouNum));
	}

	private Rect DrawPortrait(Graphics g, Rect frame)
	{
		Rect inside = GUtil.ContractRect(frame, 1);
		// The background starts 13 pixels left of the frame, and the clip cuts off what sticks
		// out. It has to be popped before anything else is drawn.
		g.PushClip(inside.X, inside.Y, inside.Width, inside.Height);
		Event.Bg11.DrawAnchor(g, inside.X - 13, inside.Bottom + 1, 0, Graphics.ANCHOR_BOTTOM);
		guest_.Draw(g, inside.Center.X, inside.Bottom - 1, Body.WAIT_R, 0, -1, -1);
		g.PopClip();
		return frame;
	}

	/// <summary>Draws how happy he is, and beside that where he comes from, and how often.</summary>
	private void DrawMood(Graphics g, Rect cell)
	{
		const int GAUGE = 38;
		AppDraw.DrawGaugeManzoku(
			g, cell.X + 28, cell.Y + 7, guest_.manzoku_, guest_.GetManzokuMax(), guest_.manzokuNum_, false, true, true);
		// Below the number that stands beside the gauge.
		Rect text = new(cell.X + GAUGE, cell.Y + 17, cell.Width - GAUGE - 2, 14);
		TextLayout.Draw(g, visits_, text.X, text.Y, text.Width, text.Height, GUtil.COLOR_BLACK, 0, CENTERED);
		TextLayout.Draw(
			g, MachiData.Find(guest_.machi_)?.name_ ?? "", text.X, text.Bottom, text.Width, text.Height, GUtil.COLOR_BLACK, 0, CENTERED);
	}

	/// <summary>
	/// Draws a heading and below it six cells in two columns. A wish counts as fulfilled when the
	/// guest already owns the goods.
	/// </summary>
	private void DrawWishes(Graphics g, Rect row)
	{
		Paper.DrawCell(g, row, Paper.LABEL);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawString("欲しいもの", row.Center.X, row.Center.Y, CENTERED);
		for (int i = 0; i < 2 * WISH_ROWS; i++)
		{
			// Moves down before each left cell, which also takes the first pair below the heading.
			// One pixel less than the height lets the borders overlap.
			if (i % 2 == 0)
				row.Y += row.Height - 1;
			int half = row.Width / 2;
			// The cells share a border: in a row 200 wide, the left one covers 0 to 100, and the
			// right one starts at 99 and is 101 wide, so it ends at 200.
			Rect cell = new(row.X + i % 2 * (half - 1), row.Y, half + i % 2, row.Height);
			Paper.DrawCell(g, cell);
			// A cell without a wish, or whose goods are not found, stays empty.
			if (i < guest_.juyou_.Length && UrimonoData.Find(guest_.juyou_[i]) is { } goods)
				DrawWish(g, cell, goods, guest_.syozi_.Contains(goods));
		}
	}

	private static void DrawWish(Graphics g, Rect cell, UrimonoData goods, bool isFulfilled)
	{
		Com.IconCheckBox.DrawAnchor(g, cell.X + 2, cell.Center.Y, isFulfilled ? 1 : 0, Graphics.ANCHOR_MIDDLE);
		TextLayout.Draw(
			g, goods.name_, cell.X + 16, cell.Y + 2, cell.Width - 18, cell.Height - 4, isFulfilled ? Paper.WORD : GUtil.COLOR_GRAY,
			0, LEFT_MIDDLE);
	}
}
