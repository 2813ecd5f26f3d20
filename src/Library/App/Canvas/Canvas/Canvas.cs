using zorva.vessa.surface;

namespace zorva.vessa.ui;

/// <summary>
/// The screen: its size, the bracket around every painting pass, and all that the player does to it. Keys, touches and mouse
/// come in here and go on to the screens and surfaces. Main thread only, save where a member says otherwise.
/// </summary>
public partial class Canvas
{
	internal static Canvas instance_;

	private SurfaceManagerBase surfaceManager_;

	public static Canvas GetInstance() => GetInstance(true);

	/// <param name="make">Make it if there is none; else the answer may be null.</param>
	public static Canvas GetInstance(bool make)
	{
		if (instance_ == null && make)
			instance_ = new Canvas();
		return instance_;
	}

	/// <summary>Sets who gets keys and touches.</summary>
	public void SetSurfaceManager(SurfaceManagerBase manager) => surfaceManager_ = manager;

	/// <summary>Null before the framework made one.</summary>
	public SurfaceManagerBase GetSurfaceManager() => surfaceManager_;
}
