using System.Linq;
using zorva.framework.component;
using zorva.vessa.ui;

namespace Bench;

/// <summary>Screens whose frames are measured.</summary>
internal static class Frames
{
	private const int ROWS = 20;
	private const int ROW_HEIGHT = 9;

	private static readonly string[] texts_ =
		[.. Enumerable.Range(1, ROWS).Select(row => $"{row} テントを張る場所が<co=C8424B>ありません</co>。森の奥に<co=2C8C8C>新しいキャンプ場</co>を作りましょう。")];

	/// <summary>A window as large as the view, with rows of text in several colours.</summary>
	public static void DrawFullWindow(Graphics g)
	{
		const int MARGIN = 6;
		WindowInfo window = Window.Draw(g, 400, 220, "施設一覧", 8, 4, 4);
		g.PushFont(8);
		g.SetColor(Window.TextColor);
		for (int row = 0; row < ROWS; row++)
			g.DrawText(texts_[row], window.Box.Left + MARGIN, window.Box.Top + MARGIN + row * ROW_HEIGHT, window.Box.Width - 2 * MARGIN, 0);
		g.PopFont();
	}

	/// <summary>Nothing but what the framework does by itself.</summary>
	public static void DrawNothing(Graphics g)
	{
	}
}
