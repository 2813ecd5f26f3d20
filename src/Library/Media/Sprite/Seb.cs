using zorva.vessa.type;

namespace zorva.vessa.ui;

/// <summary>A sprite: frames made of layers of a picture.</summary>
public class Seb
{
	/// <summary>One layer of a frame.</summary>
	public Sprite this[int frameNo, int lineNo] => default;

	/// <summary>Takes all sprites that the last repaint drew to their next frame.</summary>
	public static void ThisFrameRenderAnimation()
	{
	}

	/// <summary>The rectangle around all frames.</summary>
	public Rect GetBRect() => default;

	/// <summary>Draws the current frame; the next repaint shows the next one.</summary>
	public void Draw(Graphics g, float x, float y)
	{
	}

	/// <param name="layer">-1 for all.</param>
	public void Draw(Graphics g, float x, float y, int frame, int layer)
	{
	}

	/// <summary>Begins to note down anew which sprites are drawn.</summary>
	public static void ResetThisFrameRender()
	{
	}
}
