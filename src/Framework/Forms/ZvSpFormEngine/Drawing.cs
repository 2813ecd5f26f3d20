/*
 * Draws the support window anew with each frame, after the form itself. While a thread exists it
 * shows the transfer's progress; otherwise it shows the rows to choose from, and Error decides
 * which. Each row also registers its own touch area, so what is drawn and what can be touched stay
 * together.
 */
using System.Linq;
using R.Framework;
using zorva.framework.component;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.form;

// A window with two rows, or with how far a transfer has come.
public partial class ZvSpFormEngine
{
	private const int ROW = 29;

	private static readonly string[] dots_ = ["", ".", "..", "..."];
	/// <summary>
	/// Indexed by the percentage itself, so progress must stay within 0 to 100.
	/// </summary>
	private static readonly string[] percents_ = [.. Enumerable.Range(0, 101).Select(percent => $"{percent}%")];

	/// <summary>Draws since a transfer began; the dots move with them.</summary>
	private int connectFrame_;

	public override void PostDraw(Graphics g)
	{
		WindowInfo window = Window.Draw2(g, 0, -85, "セーブデータの送信", 0, -1, 0);
		if (ThreadState != ThreadController.States.None)
		{
			DrawProgress(g, window);
			return;
		}
		DrawRow(g, window, SEND, Error == null ? "全てのデータを送信" : "エラー情報を送信");
		g.DrawString(dataSize_, window.Area.Right, window.Area.Y, Graphics.ANCHOR_RIGHT);
		if (Error == null)
		{
			g.FillRect(window.Box.Left + 1, window.Area.Y + 20, window.Box.Width - 2, 1, Graphics.GetColorOfRGB(206, 187, 153));
			DrawRow(g, window, RECEIVE, "お問合せコードを入力");
		}
		else
		{
			window.SetTextColor(false);
			// Stands one row height down as plain text, without a touch area.
			g.DrawString(Error.GetType().Name, window.Area.X, window.Area.Y + ROW);
		}
		g.SetColor(60, 100, 200);
		g.DrawString("送る内容を選んでください", window.Center, window.Footer.Y, Graphics.ANCHOR_CENTER);
	}

	private void DrawProgress(Graphics g, in WindowInfo window)
	{
		const int HEIGHT = 28;
		string label = Language.LT(Thread.Mode == THMODE_SEND ? "データの送信中" : "データの受信中");
		// Measured after translation, since the dots and the percentage are placed from the
		// label's right end.
		float half = g.StringWidthF(label) / 2;
		int middle = window.Center - 15;
		int y = window.Box.Top + (window.Box.Height - HEIGHT) / 2;
		g.SetColor(30, 30, 30);
		g.DrawString(label, middle - half, y);
		// Integer division drops the fraction, so counts 0 to 4 give index 0 (-1 / 4 is 0), 5
		// gives 1 and 15 gives 3.
		g.DrawString(dots_[(connectFrame_ % 16 - 1) / 4], middle + half, y);
		g.DrawString(percents_[progress_.Value], middle + half + 19, y);
		g.DrawString("電源キーを押さないでください。", window.Center, y + 16, Graphics.ANCHOR_CENTER);
		connectFrame_++;
	}

	private void DrawRow(Graphics g, in WindowInfo window, int row, string text)
	{
		int y = window.Area.Y + ROW * row;
		// One rectangle serves both highlight and touch, so they cannot drift apart.
		Rect area = new(window.Area.X - 1, y - 2, window.Area.Width + 2, 16);
		bool selected = select_ == row;
		if (selected)
			g.FillRect(area.X, area.Y, area.Width, area.Height, Window.SelectBackColor);
		window.SetTextColor(selected);
		g.DrawString(text, window.Area.X, y);
		// The row number goes into the low bits, beside the kind of value.
		ZvGameView.AddTouch(g, ZvGameView.ID_DLGSEL, area.X, area.Y, area.Width, area.Height, ZvGameView.VALUE_SELECT | row);
		if (selected)
			Component.DrawFinger(g, window.Area.X - 3, y + 6, Dir.RIGHT);
	}
}
