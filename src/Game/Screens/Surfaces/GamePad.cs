using zorva.framework.view;

namespace ui;

/// <summary>The soft keys of the game.</summary>
public class GamePad : ZvGamePad
{
	public GamePad() => DefaultStyle = Styles.Plain;

	public static new GamePad GetInstance() => (GamePad)ZvGamePad.GetInstance();
}
