namespace form;

// Where windows stand.
public partial class SubForm
{
	// The size that most windows have.
	public const int WINDOW_WIDTH = 238;
	public const int WINDOW_HEIGHT = 178;

	/// <summary>How far below the middle a window of the usual size stands: just under the top bar, unless there is room to spare.</summary>
	public int GetWidndowOffsetY()
	{
		int height = view_.GetGameHeight();
		int spare = height - 197;
		if (view_.GetGameWidth() > height)
			return 19 - spare / 2;
		return spare > 69 ? 1 : 36 - spare / 2;
	}
}
