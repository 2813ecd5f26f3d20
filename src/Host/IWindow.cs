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

	/// <summary>
	/// Pictures a second that the program would like to show, when it can go on with a picture between two updates. Each update has one
	/// whatever this says.
	/// </summary>
	int PictureRate
	{
		get => FrameRate;
		set { }
	}

	/// <summary>Can the present update have more than one picture?</summary>
	bool HasMorePictures => false;

	/// <summary>How much of the time from the present update to the next one will have passed with the present picture; 1 for the last.</summary>
	float Progress => 1;

	string Title { get; set; }

	/// <summary>Asks for another size. The window system may grant a different one or none.</summary>
	void Resize(int width, int height);
}
