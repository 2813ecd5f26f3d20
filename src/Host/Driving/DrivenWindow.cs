namespace Host.Driving;

/// <summary>A window that always has the keyboard, and whose frames may follow one another without a pause.</summary>
internal sealed class DrivenWindow : IWindow
{
	/// <summary>Frames a second that no computer draws.</summary>
	private const int AT_ONCE = 1_000_000;

	private readonly IWindow window_;
	private readonly bool realTime_;
	private int frameRate_;

	public DrivenWindow(IWindow window, bool realTime)
	{
		window_ = window;
		realTime_ = realTime;
		FrameRate = window.FrameRate;
	}

	public int Width => window_.Width;
	public int Height => window_.Height;
	public float Dpi => window_.Dpi;
	public bool Focused => true;

	public bool Fullscreen
	{
		get => window_.Fullscreen;
		set => window_.Fullscreen = value;
	}

	public int FrameRate
	{
		get => frameRate_;
		set
		{
			frameRate_ = value;
			window_.FrameRate = realTime_ ? value : AT_ONCE;
		}
	}

	public string Title
	{
		get => window_.Title;
		set => window_.Title = value;
	}

	public void Resize(int width, int height) => window_.Resize(width, height);
}
