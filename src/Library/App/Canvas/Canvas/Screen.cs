using zorva.vessa.native;

namespace zorva.vessa.ui;

public partial class Canvas
{
	/// <summary>Height in percent of the width; NaN for that of the window.</summary>
	private float aspectRatio_ = float.NaN;
	private int background_;

	/// <summary>In pixels.</summary>
	public int GetWidth() => ZorvaPlugin.GetWidth();

	public int GetHeight() =>
		float.IsNaN(aspectRatio_) ? ZorvaPlugin.GetHeight() : (int)(aspectRatio_ * GetWidth() / 100 + 0.01f);

	public int GetWidth2() => GetWidth();

	public int GetHeight2() => GetHeight();

	/// <summary>Takes the height from the width, whatever the window's shape.</summary>
	public void SetAspectRatio(int width, int height) => aspectRatio_ = height * 100f / width;

	/// <summary>Back to the window's own shape.</summary>
	public void SetAspectRatio() => aspectRatio_ = float.NaN;

	public bool IsFullscreen() => ZorvaPlugin.IsFullscreen();

	/// <summary>Does nothing while pictures of the screen are being saved.</summary>
	public void Fullscreen(bool enable)
	{
		if (FormManagerBase.GetInstance()?.IsCapturing() != true)
			ZorvaPlugin.Fullscreen(enable);
	}

	/// <param name="c">Alpha, red, green and blue.</param>
	public void SetBackground(int c) => background_ = c;

	public void SetBackColor(int c) => SetBackground(c);

	public int GetBackColor() => background_;
}
