using ui;
using zorva.common.cfg;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.GameWindow;

namespace form;

// A button that gets developers through talks and notices: they go on as long as it, or the key 6, is held.
public partial class SubForm
{
	private const int SKIP_WIDTH = 80;
	private const int SKIP_HEIGHT = 22;

	private bool CanSkip => Config.DEBUG && !Config.PTW && (type_ == TYPE_WAIT || type_ == TYPE_TALK || type_ == TYPE_EVENT
		|| type_ == TYPE_NEW_BUILDING || type_ == TYPE_NEW_CUSTOMER || type_ == TYPE_GET_ITEM || type_ == TYPE_GET_MONEY
		|| type_ == TYPE_NEW_KUKAKU || type_ == TYPE_NEW_URIMONO);

	/// <summary>Only a key that was up before counts as pressed, so it is pressed every second time.</summary>
	private void Skip()
	{
		if (loopCounter_ % 2 == 0 && (view_.CheckTouch(GameView.ID_DIALOG_BUTTON, 0) || canvas_.CheckKeyState(Canvas.KEY_6)))
			canvas_.KeyClick(Canvas.KEY_SELECT);
	}

	private void DrawSkipButton(Graphics g)
	{
		Rect button = GUtil.FillRect3(
			g, (view_.GetGameWidth() - SKIP_WIDTH) / 2, view_.GetGameHeight() - SKIP_HEIGHT, SKIP_WIDTH, SKIP_HEIGHT, GUtil.COLOR_BLACK,
			GUtil.COLOR_WHITE, GUtil.COLOR_BLACK);
		TextLayout.Draw(
			g, "dialog", button.X, button.Y, button.Width, button.Height, GUtil.COLOR_RED, 0, CENTERED);
		ZvGameView.AddTouch(
			g, GameView.ID_DIALOG_BUTTON, button.X, button.Y, button.Width, button.Height, 0);
	}
}
