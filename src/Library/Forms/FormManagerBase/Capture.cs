using System;
using zorva.vessa.native;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

public partial class FormManagerBase
{
	private ScreenCapture capture_;

	/// <summary>Puts back what the capture changed, and tells who asked for it.</summary>
	private Action<string[]> captureEnd_;

	/// <summary>Hears which files a capture saved.</summary>
	public delegate void OnCaptureCompleted(string[] files);

	/// <summary>Saves pictures of the screen, if the player allows it. Nothing happens while others are being saved.</summary>
	/// <param name="view">The part of the screen for pictures without a size.</param>
	/// <param name="captureTables">"width:height,suffix" for each picture; null for those that a store wants.</param>
	/// <param name="method">Called on the main thread when all are saved; may be null.</param>
	/// <param name="saveToTmpDirectory">Save them where they don't stay?</param>
	/// <param name="fullscreen">Fill the screen meanwhile?</param>
	public void Capture(
		SurfaceBase view, string[] captureTables, OnCaptureCompleted method, bool saveToTmpDirectory, bool fullscreen) =>
		IApplication.GetCurrentApp().RequestPermission(
			IApplication.Permissions.WRITE_EXTERNAL_STORAGE,
			granted =>
			{
				if (granted)
					Capture2(view, captureTables, method, saveToTmpDirectory, fullscreen);
			});

	/// <summary>Takes the pictures without asking the player.</summary>
	/// <inheritdoc cref="Capture"/>
	public void Capture2(
		SurfaceBase view, string[] captureTables, OnCaptureCompleted method, bool saveToTmpDirectory, bool fullscreen) =>
		IApplication.OnUiThread(() =>
		{
			if (IsCapturing())
				return;
			Canvas canvas = Canvas.GetInstance();
			(bool paused, bool filled) = (pause_, canvas.IsFullscreen());
			SetPause(true);
			if (fullscreen)
				canvas.Fullscreen(true);
			capture_ = new ScreenCapture(view, captureTables, saveToTmpDirectory);
			captureEnd_ = files =>
			{
				capture_ = null;
				if (!paused)
					SetPause(false);
				canvas.Fullscreen(filled);
				canvas.SetAspectRatio();
				if (files != null)
					method?.Invoke(files);
			};
		});

	/// <summary>Are pictures of the screen being saved?</summary>
	public bool IsCapturing() => capture_ != null;

	/// <summary>Comes after each paint.</summary>
	private void ContinueCapture()
	{
		if (capture_ is not { } capture)
			return;
		try
		{
			if (capture.Next())
				return;
		}
		catch (Exception e)
		{
			ZorvaPlugin.ShowToast(e.Message, 0);
			captureEnd_(null);
			return;
		}
		captureEnd_(capture.Files);
	}
}
