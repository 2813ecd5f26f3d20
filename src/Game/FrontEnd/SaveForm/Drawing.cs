using ui;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.ui;

namespace form;

public partial class SaveForm
{
	private const int ROW_WIDTH = 180;
	private const int ROW_HEIGHT = 41;

	private static readonly int TEXT_COLOR = Graphics.GetColorOfRGB(30, 30, 30);
	private static readonly int HEADING_COLOR = Graphics.GetColorOfRGB(60, 100, 200);
	private static readonly int CHOICE_COLOR = Graphics.GetColorOfRGB(200, 200, 255);
	private static readonly int HINT_COLOR = Graphics.GetColorOfRGB(125, 158, 116);

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		WindowInfo window = Window.Draw(
			g, 230, 131, LT("セーブスロット"), Window.DefaultSide, Window.DefaultHeader, Window.DefaultFooter, Window.Flags.HideBox, page_, PAGES);
		int middle = window.Left + window.Width / 2;
		int left = window.Left + (window.Width - ROW_WIDTH) / 2;
		g.SetColor(HEADING_COLOR);
		g.DrawString(LT(select_ == AUTO ? "中断データから再開" : "セーブデータを読込"), middle, window.Top + 28, Graphics.ANCHOR_CENTER);
		DrawRow(g, left, window.Top + 44, AUTO);
		DrawRow(g, left, window.Top + 91, MANUAL);
		g.SetColor(HINT_COLOR);
		g.DrawString(LT("データを選択してください"), view_.GetGameWidth() / 2, window.Top + 134, Graphics.ANCHOR_CENTER);
		DrawComponents(g);
	}

	private void DrawRow(Graphics g, int x, int y, int row)
	{
		Slot slot = slots_[page_, row];
		GUtil.DrawBox3(g, x, y, ROW_WIDTH, ROW_HEIGHT, 0);
		bool enabled = row == MANUAL || !slot.IsEmpty;
		if (enabled)
			ZvGameView.AddTouch(
				g, ZvGameView.ID_DLGSEL, (view_.GetGameWidth() - 240) / 2, y - 5, 240, 51, ZvGameView.VALUE_SELECT | row);
		if (slot.IsEmpty)
			DrawEmpty(g, x, y, row);
		else
			DrawSlot(g, x, y, row, slot);
		if (enabled)
			return;
		g.SetRenderMode(Graphics.OP_ADD, 128);
		g.SetColor(Graphics.BLACK);
		g.FillRect(x, y, ROW_WIDTH, ROW_HEIGHT);
		g.SetRenderMode();
	}

	private void DrawEmpty(Graphics g, int x, int y, int row)
	{
		bool chosen = row == select_;
		if (chosen)
			DrawChoice(g, x + 56, y + 14, 82, 26);
		R.Com.Saveload.Draw(g, x + 10, y + 15, row == AUTO ? 1 : 0, -1);
		g.SetColor(TEXT_COLOR);
		if (row == AUTO)
			g.DrawString(LT("中断データなし"), x + 97, y + 15, Graphics.ANCHOR_CENTER);
		else
			g.DrawString(LF("10,,+1"), LT("空きスロット"), x + 97, y + 15, Graphics.ANCHOR_CENTER);
		if (chosen)
			DrawFinger(g, x + 147 + (Jp() ? 0 : 24), y + 21);
	}

	private void DrawSlot(Graphics g, int x, int y, int row, Slot slot)
	{
		bool chosen = row == select_;
		if (chosen)
			DrawChoice(g, x + 35, y + 6, 124, 20);
		R.Com.Saveload.Draw(g, x + 10, y + 6, row == AUTO ? 1 : 0, -1);
		g.SetColor(TEXT_COLOR);
		g.DrawString(LF("10,,+1"), slot.Name, x + 97, y + 7, Graphics.ANCHOR_CENTER);
		g.DrawString(LF("10,,+2"), slot.Date, x + 5, y + 24);
		g.SetColor(slot.IsDebt ? Graphics.RED : TEXT_COLOR);
		g.DrawString(LF("10,-4,+2"), slot.Money, x + 168, y + 24, Graphics.ANCHOR_RIGHT);
		if (chosen)
			DrawFinger(g, x + 168 + (Jp() ? 0 : 20), y + 12);
	}

	/// <summary>Lies behind the text that is chosen. Languages other than Japanese need more room.</summary>
	/// <param name="more">How much more, on each side.</param>
	private static void DrawChoice(Graphics g, int x, int y, int width, int more)
	{
		more = Jp() ? 0 : more;
		g.SetColor(CHOICE_COLOR);
		g.FillRect(x - more, y, width + 2 * more, 14);
	}

	private void DrawFinger(Graphics g, int x, int y)
	{
		if (IsTop())
			R.Com.FingerL.Draw(g, x, y);
	}
}
