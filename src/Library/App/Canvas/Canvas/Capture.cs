/*
 * Asks the form manager to capture the first surface when this frame's mouse record says so.
 */
namespace zorva.vessa.ui;

public partial class Canvas
{
	private bool captureStart_;

	/// <summary>Saves a picture of the screen with the next frame.</summary>
	public void CaptureStart() => captureStart_ = true;

	private void Capture()
	{
		if (!mouse_.Capture)
			return;
		captureStart_ = false;
		FormManagerBase manager = FormManagerBase.GetInstance();
		manager.SetPause(false);
		// By now the flag is cleared, so a request during a running capture is dropped, not
		// postponed.
		if (manager.IsCapturing())
			return;
		string[] tables = (GetWidth(), GetHeight()) == (1280, 720) ? ["1280:720,_1280_720_switch"] : null;
		manager.Capture(surfaceManager_.GetSurfaceList()[0], tables, null, false, true);
	}
}
