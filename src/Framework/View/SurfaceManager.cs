using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

/// <summary>Makes the surfaces of the screen and lays them out.</summary>
public class SurfaceManager : SurfaceManagerBase
{
	/// <summary>Does a phone's status bar stay on an upright screen?</summary>
	public static bool StatusBar { get; set; } = true;

	/// <summary>Makes them, unless they are there.</summary>
	public static void Setup()
	{
		if (Canvas.GetInstance().GetSurfaceManager() != null)
			return;
		SurfaceManager manager = new();
		Canvas.GetInstance().SetSurfaceManager(manager);
		manager.GetSurfaceList().Add((SurfaceBase)ZorvaEngine.Types.GameView.Create());
		manager.GetSurfaceList().Add((SurfaceBase)ZorvaEngine.Types.GamePad.Create());
		manager.GetSurfaceList().Add((SurfaceBase)ZorvaEngine.Types.GameBanner.Create());
	}

	/// <summary>The game view has the whole window.</summary>
	protected override void AdjustSurfaceLayout()
	{
		IApplication app = IApplication.GetCurrentApp();
		ZvGameView view = ZvGameView.GetInstance();
		view.SetScaleRatio(app.GetScaleRatio(false));
		view.SetSize(app.GetWidth(), app.GetHeight());
	}
}
