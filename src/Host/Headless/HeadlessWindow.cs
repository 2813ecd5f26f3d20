using System;

namespace Host.Headless;

public sealed class HeadlessWindow : IWindow
{
	public int Width { get; private set; } = 1280;
	public int Height { get; private set; } = 720;
	public float Dpi { get; set; } = 96;
	public bool Fullscreen { get; set; }
	public bool Focused { get; internal set; } = true;
	public int FrameRate { get; set; } = 20;
	public string Title { get; set; } = "";

	/// <summary>Does it keep its size when the game asks for another?</summary>
	public bool Stubborn { get; set; }

	public void Resize(int width, int height)
	{
		ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
		ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
		if (Stubborn)
			return;
		Width = width;
		Height = height;
	}
}
