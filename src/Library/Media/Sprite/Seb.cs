namespace zorva.vessa.ui;

/// <summary>A sprite: frames made of layers of a picture.</summary>
public class Seb
{
	/// <summary>Takes all sprites that the last repaint drew to their next frame.</summary>
	public static void ThisFrameRenderAnimation()
	{
	}

	/// <summary>Begins to note down anew which sprites are drawn.</summary>
	public static void ResetThisFrameRender()
	{
	}
}
