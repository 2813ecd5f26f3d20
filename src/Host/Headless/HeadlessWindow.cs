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
	public int PictureRate { get; set; }
	public string Title { get; set; } = "";

	/// <summary>How many pictures the machine has time for in a frame, if the program wants more than one.</summary>
	public int MostPictures { get; set; } = 1;

	/// <summary>The number of the present picture in its frame, from 1.</summary>
	internal int Picture { get; set; } = 1;
	private int Pictures => PictureRate > FrameRate ? MostPictures : 1;
	public bool HasMorePictures => Pictures > 1;
	public float Progress => (float)Picture / Pictures;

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
