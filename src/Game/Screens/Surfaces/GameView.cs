using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace ui;

/// <summary>The surface that the forms of the game draw on, with more kinds of things that can be touched.</summary>
public class GameView : ZvGameView
{
	/// <summary>Only chosen.</summary>
	public static readonly int ID_BUILDTAB = Create(OnTouchBuildTab);

	/// <summary>Nothing happens by itself.</summary>
	public static readonly int ID_MAINMENU = CreateTouchComponent(0, 0, 10, 10, true, true, null);

	// Chosen, and then their key is pressed.
	public static readonly int ID_SUBMENU = CreateTouchComponent(40, 40, 10, 10, true, true, OnTouchButton);
	public static new readonly int ID_BUTTON = Create(OnTouchButton);

	/// <summary>Chosen with a flash, and then its key is pressed.</summary>
	public static readonly int ID_RECT = Create(OnTouchRect);

	// Who draws them asks for their touches.
	public static readonly int ID_DIALOG_BUTTON = Create(null);
	public static readonly int ID_VIEW_TAB = Create(null);
	public static readonly int ID_RANK = Create(null);

	public static readonly int ID_BUILDCMD = Create(OnTouchButton);

	public static new GameView GetInstance() => (GameView)ZvGameView.GetInstance();

	private static int Create(OnTouchEventDelegate method) => CreateTouchComponent(0, 0, 0, 0, true, true, method);

	private static void OnTouchBuildTab(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e)
	{
		if (type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER)
			Set(v, e.component);
	}

	private static void OnTouchButton(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e)
	{
		OnTouchBuildTab(sender, surface, id, type, v, e);
		if (e.endsPress)
			Canvas.GetInstance().KeyClick(GetKey(e.component, Canvas.KEY_SELECT));
	}

	private static void OnTouchRect(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e)
	{
		OnTouchBuildTab(sender, surface, id, type, v, e);
		if (type != TouchEvent.TYPE_UP || !DoMarker(e.component) || !e.endsPress)
			return;
		Canvas.GetInstance().KeyClick(GetKey(e.component, Canvas.KEY_SELECT));
		TouchEffect.Flash(e.component);
	}
}
