namespace Host;

public interface IWindow
{
	/// <summary>Size of the picture in pixels. Never 0: a minimised window keeps its last size.</summary>
	int Width { get; }
	int Height { get; }

	/// <summary>Dots per inch of the monitor that the window is on.</summary>
	float Dpi { get; }
	bool Fullscreen { get; set; }
	bool Focused { get; }

	/// <summary>Updates a second; may change in every frame.</summary>
	int FrameRate { get; set; }
	string Title { get; set; }

	/// <summary>Asks for another size. The window system may grant a different one or none.</summary>
	void Resize(int width, int height);
}
