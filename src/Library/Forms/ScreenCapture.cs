using System;
using System.Collections.Generic;
using Host;
using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.surface;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Takes pictures of the game, each with the screen in the shape that the picture shall have. The game stands still meanwhile,
/// but is drawn, so that it can settle in the new shape.
/// </summary>
internal sealed class ScreenCapture
{
	/// <summary>Frames in which the screen settles.</summary>
	private const int SETTLING = 10;

	private static readonly string[] PORTRAIT = ["1242:2688,_i65", "1242:2208,_i55", "2048:2732,_iPro"];
	private static readonly string[] LANDSCAPE = ["2688:1242,_i65", "2208:1242,_i55", "2732:2048,_iPro"];

	private readonly List<string> files_ = [];
	private readonly IEnumerator<int> steps_;
	private readonly SurfaceBase view_;
	private readonly bool saveToTmpDirectory_;
	private int waiting_;

	/// <inheritdoc cref="FormManagerBase.Capture"/>
	public ScreenCapture(SurfaceBase view, string[] captureTables, bool saveToTmpDirectory)
	{
		view_ = view;
		saveToTmpDirectory_ = saveToTmpDirectory;
		steps_ = TakeAll(captureTables ?? (Config.LANDSCAPE_GAME ? LANDSCAPE : PORTRAIT));
	}

	/// <summary>The names of the pictures that were saved.</summary>
	public string[] Files => [.. files_];

	/// <summary>Goes on after a frame was painted.</summary>
	/// <returns>False when all is done.</returns>
	public bool Next()
	{
		if (--waiting_ > 0)
			return true;
		bool more = steps_.MoveNext();
		waiting_ = steps_.Current;
		return more;
	}

	/// <returns>Frames to wait before the next step.</returns>
	private IEnumerator<int> TakeAll(string[] tables)
	{
		foreach (string table in tables)
		{
			string[] words = table.Split(',', StringSplitOptions.TrimEntries);
			(int Width, int Height)? size = null;
			if (words[0].Length > 0)
			{
				string[] sides = words[0].Split(':');
				size = (int.Parse(sides[0]), int.Parse(sides[1]));
			}
			yield return SETTLING;
			if (size is var (width, height))
				Canvas.GetInstance().SetAspectRatio(width, height);
			else
				Canvas.GetInstance().SetAspectRatio();
			yield return SETTLING;
			try
			{
				Save(Take(size), words.Length > 1 ? words[1] : "");
			}
			catch (Exception e)
			{
				// The others may still do.
				Log.Error(table, e);
			}
		}
	}

	private Picture Take((int Width, int Height)? size)
	{
		IMachine machine = Machine.Current;
		machine.Drawing.Target = null;
		Picture screen = machine.Drawing.Read(new PixelRect(0, 0, machine.Window.Width, machine.Window.Height));
		if (size is not var (width, height))
		{
			float scale = IApplication.GetCurrentApp().GetScaleRatio(false) / 100;
			return Scale(
				screen, (int)(view_.GetWidth() / scale + 0.1f), (int)(view_.GetHeight() / scale - 0.9f),
				view_.GetX(), view_.GetY(), view_.GetWidth(), view_.GetHeight() - 1);
		}
		int rows = (int)((double)screen.Width * height / width + 0.1);
		if (screen.Height < rows)
		{
			// What the window is too low for remains black.
			Picture padded = new(screen.Width, rows);
			Array.Fill(padded.Pixels, Graphics.BLACK);
			screen.Pixels.CopyTo(padded.Pixels, 0);
			screen = padded;
		}
		return Scale(screen, width, height, 0, 0, screen.Width, rows);
	}

	private static Picture Scale(Picture picture, int width, int height, int x, int y, int sourceWidth, int sourceHeight)
	{
		using Image image = new(picture);
		image.Resize(width, height, x, y, sourceWidth, sourceHeight);
		return image.Picture;
	}

	private void Save(Picture picture, string suffix)
	{
		byte[] file = Machine.Current.Pictures.EncodePng(picture);
		string name = $"{{date}}_gm{Config.PID:000}{suffix}.png";
		bool saved = saveToTmpDirectory_
			? ZorvaPlugin.SaveToTmpCaptureDirectory(name, file, out string path)
			: ZorvaPlugin.SaveToSd(name, file, out path);
		if (saved)
			files_.Add(path);
	}
}
