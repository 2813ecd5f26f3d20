using zorva.framework.view;

namespace ui;

/// <summary>The surface that the forms of the game draw on.</summary>
public class GameView : ZvGameView
{
	public static new GameView GetInstance() => (GameView)ZvGameView.GetInstance();
}
