namespace zorva.vessa.ui;

/// <summary>Asks the player to start the game anew, where it can't do so itself. There is no way out.</summary>
public class GameoverForm() : LibraryFormBase(FORMID_GAMEOVER)
{
	public override bool Init()
	{
		SetSoftLabel("", "", null, null);
		return base.Init();
	}

	public override bool ProcessBackKey() => true;

	public override void Draw(Graphics g)
	{
		const int WINDOW_WIDTH = 200;
		const int WINDOW_HEIGHT = 110;
		const int TITLE_HEIGHT = 21;
		base.Draw(g);
		g.PushOrigin(0, 0, false);
		(int width, int height) = GetScreenSize();
		DrawShade(g, width, height, 192);
		(int x, int y) = ((width - WINDOW_WIDTH) / 2, (height - WINDOW_HEIGHT) / 2);
		DrawWindow(g, x, y, WINDOW_WIDTH, WINDOW_HEIGHT, "メッセージ");
		TextLayout.Draw(
			g, "ゲームを再起動して下さい。", x, y + TITLE_HEIGHT, WINDOW_WIDTH, WINDOW_HEIGHT - TITLE_HEIGHT, TEXT_COLOR, LINE_SPACE,
			ANCHOR_CENTERED);
		g.PopOrigin();
	}
}
