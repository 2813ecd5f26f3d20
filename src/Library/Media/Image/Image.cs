namespace zorva.vessa.ui;

/// <summary>A picture.</summary>
public class Image
{
	/// <summary>Milliseconds that this frame has spent on loading pictures.</summary>
	public static long asyncImageTime_;

	/// <summary>Drops the pixels when nobody has used them for so many frames; they load again on use.</summary>
	public void SetExpiration(bool enable, int frames)
	{
	}
}
