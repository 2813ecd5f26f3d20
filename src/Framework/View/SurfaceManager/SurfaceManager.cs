using zorva.common.cfg;
using zorva.vessa.io;
using zorva.vessa.native;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

/// <summary>Makes the surfaces of the screen, fits them to the window, and draws them with the answers to touches above them.</summary>
public partial class SurfaceManager : SurfaceManagerBase
{
	private const string PREF_AUTO_ROTATION = "@PREF_AUTO_ROTATION";

	/// <summary>Does a phone's status bar stay on an upright screen? A window has none.</summary>
	public static bool StatusBar { get; set; } = true;

	/// <summary>Makes them, unless they are there.</summary>
	public static void Setup()
	{
		Canvas canvas = Canvas.GetInstance();
		if (canvas.GetSurfaceManager() != null)
			return;
		SurfaceManager manager = new();
		canvas.SetSurfaceManager(manager);
		manager.GetSurfaceList().AddRange(
		[
			(ZvGameView)ZorvaEngine.Types.GameView.Create(),
			(ZvGamePad)ZorvaEngine.Types.GamePad.Create(),
			(ZvGameBanner)ZorvaEngine.Types.GameBanner.Create(),
		]);
	}

	/// <summary>May the screen turn with the device, as far as the player is concerned? A window has the shape that he gives it.</summary>
	public static bool IsAutoRotation() => CanRotate && PlayerPrefs.GetInt(PREF_AUTO_ROTATION, 1) == 1;

	/// <summary>Keeps the player's choice.</summary>
	public static void SetAutoRotation(bool enable)
	{
		if (!CanRotate)
			return;
		PlayerPrefs.SetInt(PREF_AUTO_ROTATION, enable ? 1 : 0);
		PlayerPrefs.Save();
	}

	/// <summary>How much a phone hides of the lower edge, in pixels. Soft keys that lie over the game take no notice of it.</summary>
	public static int GetSafeAreaBottom() => ZorvaPlugin.GetSafeArea(false) is { } safe && !ZvGamePad.GetInstance().IsOverlapStyle()
		? safe[ZorvaPlugin.SAFEAREA_BOTTOM] * ZorvaPlugin.SAFEAREA_SCALE
		: 0;

	public override void Draw(Graphics g)
	{
		if (safeBottom_ > 0)
			DrawSafeArea(g, ZvGamePad.GetInstance().GetY() + ZvGamePad.GetInstance().GetHeight(), safeBottom_);
		base.Draw(g);
		TouchEffectManager effects = TouchEffectManager.GetInstance();
		effects.Draw(g);
		effects.Frame();
	}

	/// <summary>Shows the developer what can be touched, while he touches something.</summary>
	public override void DrawComponents(Graphics g)
	{
		ZvGamePad pad = ZvGamePad.GetInstance();
		if (pad.visibleTouchRange_ && (pad.IsTouch() || ZvGameView.GetInstance().IsTouch()))
			base.DrawComponents(g);
	}

	private static bool CanRotate => Config.SCREEN_ROTATION && !Config.ADMOB_ENABLE;
}
