namespace zorva.vessa.surface;

/// <summary>A rectangle that can be touched.</summary>
public class TouchComponent
{
	public int x;
	public int y;
	public int width;
	public int height;
	public TouchOption option;

	/// <summary>How many keep it beyond the frame.</summary>
	public int hasCount;
}
