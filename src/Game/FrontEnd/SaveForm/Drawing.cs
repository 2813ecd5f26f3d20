/*
 * Draws the open page of saves: a heading that follows the cursor, the automatic save, the
 * player's own below it, and a hint. Draw places the window, DrawRow chooses a look by whether the
 * slot is empty, and DrawName adds icon and name in every case. The fields are only read here; a
 * touch area set up while drawing leads back to select_ through SetTouchValue.
 */
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

public partial class SaveForm
{
	private const int ROW_WIDTH = 184;
	private const int ROW_HEIGHT = 41;

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		// A window is about as large as this one, whose edges would show around it.
		if (formMan_.GetTopForm() is SubForm above && above.type_ != SubForm.TYPE_SAVESLOT_MENU)
			return;
		SubForm.DrawShade(g);
		WindowInfo window = Window.Draw(
			g, 230, 136, LT("セーブスロット"), Window.DefaultSide, Window.DefaultHeader, Window.DefaultFooter, Window.Flags.HideBox, page_,
			PAGES);
		int middle = window.Left + window.Width / 2;
		int left = middle - ROW_WIDTH / 2;
		g.SetColor(Paper.WORD);
		g.DrawString(LT(select_ == AUTO ? "中断データから再開" : "セーブデータを読込"), middle, window.Top + 27, Graphics.ANCHOR_CENTER);
		DrawRow(g, left, window.Top + 44, AUTO);
		// Rows are 41 + 4 = 45 apart, so this one covers 89 to 130 and leaves room for the hint at
		// 133.
		DrawRow(g, left, window.Top + 44 + ROW_HEIGHT + 4, MANUAL);
		g.SetColor(Paper.FRAME);
		g.DrawString(LT("データを選択してください"), middle, window.Top + 133, Graphics.ANCHOR_CENTER);
		DrawComponents(g);
	}

	private void DrawRow(Graphics g, int x, int y, int row)
	{
		Slot slot = slots_[page_, row];
		Window.DrawBox(g, x, y, ROW_WIDTH, ROW_HEIGHT);
		if (row == AUTO && slot.IsEmpty)
		{
			g.PushRenderMode(Graphics.OP_ADD, 128, 127);
			DrawName(g, x, y + 14, row, LT("中断データなし"));
			g.PopRenderMode();
			// Returns before the touch area is added, as there is nothing to resume; Update keeps
			// the cursor off this row too.
			return;
		}
		// The row is packed into the touch value and comes back as the new select_. An empty slot
		// of the player's own gets an area too, since a new camp begins there.
		ZvGameView.AddTouch(
			g, ZvGameView.ID_DLGSEL, x, y, ROW_WIDTH, ROW_HEIGHT, ZvGameView.VALUE_SELECT | row,
			TouchOption.Create().Margin(44, 44, 10, 10));
		if (slot.IsEmpty)
		{
			DrawName(g, x, y + 14, row, LT("空きスロット"));
			return;
		}
		DrawName(g, x, y + 6, row, slot.Name);
		g.SetColor(Window.TextColor);
		g.DrawString(LF("10,,+2"), slot.Date, x + 9, y + 22);
		g.SetColor(slot.IsDebt ? Graphics.RED : Window.TextColor);
		g.DrawString(LF("10,,+2"), slot.Money, x + ROW_WIDTH - 9, y + 22, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>Draws what kind of save it is, and its name on a plate if the cursor is there.</summary>
	private void DrawName(Graphics g, int x, int y, int row, string name)
	{
		const int LEFT = 42;
		g.SetColor(Window.TextColor);
		R.Com.Saveload.Draw(g, x + 9, y - 1, row == AUTO ? 1 : 0, -1);
		// The plate is 184 - 42 - 9 = 133 wide and so ends 9 pixels before the row does.
		Window.DrawSelectBox(g, name, x + LEFT, y, ROW_WIDTH - LEFT - 9, row == select_, true, -1);
	}
}
