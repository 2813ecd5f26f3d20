using System;
using Host;
using java.lang;
using zorva.vessa.native;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>Hands texts, links and screenshots to the device's sharing applications. A desktop has none.</summary>
public static class SNSShareUtil
{
	public delegate void OnCaptureCompleted();

	/// <summary>Shares a text, in the player's language, and a link. Either may be missing.</summary>
	public static void ShareText(string text, string url) => Share(Translate(text), url ?? "", null);

	/// <summary>Shares a text and a link, and an image as soon as its file has been written.</summary>
	public static void Share(string text, string url, string imagePath)
	{
		if (imagePath == null)
		{
			ZorvaPlugin.ShowShareChooser(text, url, null);
			return;
		}
		IApplication app = IApplication.GetCurrentApp();
		bool written = false;
		app.Updated += Wait;

		void Wait(object sender, EventArgs e)
		{
			if (written)
			{
				app.Updated -= Wait;
				ZorvaPlugin.ShowShareChooser(text, url, imagePath);
			}
			else
				written = Machine.Current.Files.Exists(imagePath);
		}
	}

	/// <summary>Shares a picture of the screen with a text and a link.</summary>
	/// <param name="text">In Japanese; it is translated.</param>
	/// <param name="url">May be missing.</param>
	/// <param name="method">Called when the picture has been taken.</param>
	public static void ShareScreenshot2(string text, string url, OnCaptureCompleted method)
	{
		ZorvaPlugin.DeleteTmpCaptureDirectory();
		FormManagerBase.GetInstance().Capture(
			SurfaceManagerBase.CurrentSurface,
			GetCaptureTables(),
			files => IApplication.GetCurrentApp().RunOnUiThread(() => ShareFirst(files), false),
			false,
			true);

		void ShareFirst(string[] files)
		{
			method?.Invoke();
			if (files == null || files.Length == 0)
				return;
			Log.Println("[SNSShareUtil.ShareScreenshot] textureUrl = " + files[0]);
			Share(Translate(text), string.IsNullOrEmpty(url) ? null : url, files[0]);
		}
	}

	/// <summary>Shares nothing any more; <paramref name="method"/> is called after a while.</summary>
	public static void ShareScreenshot(string text, string url, OnCaptureCompleted method)
	{
		Log.Print("ストレージにアクセス出来ないのでこの機能は廃止中");
		JThread thread = new(() =>
		{
			JThread.Sleep(2000);
			IApplication.GetCurrentApp().RunOnUiThread(() => method?.Invoke(), true);
		});
		thread.Start();
	}

	/// <summary>The one picture that is shared: the whole screen.</summary>
	public static string[] GetCaptureTables()
	{
		Canvas canvas = Canvas.GetInstance();
		return [$"{canvas.GetWidth()}:{canvas.GetHeight()},_share_screenshot"];
	}

	private static string Translate(string text) =>
		string.IsNullOrEmpty(text) ? "" : Language.LT(text, "").Replace("<br>", "\n");
}
