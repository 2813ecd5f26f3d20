using System.Collections.Generic;
using R.Library;
using zorva.common.cfg;

namespace zorva.vessa.ui;

// The ripples that a touch leaves on the screen.
public partial class Canvas
{
	private readonly List<(int X, int Y, int Frame)> touchEffects_ = [];

	/// <summary>Starts a ripple, if the application has any.</summary>
	public void AddTouchEffect(float x, float y)
	{
		if (Config.TOUCH_EFFECT_FPS > 0)
			touchEffects_.Add(((int)x, (int)y, 0));
	}

	/// <summary>Draws the ripples of this frame.</summary>
	public void DrawTouchEffect(Graphics g)
	{
		int frames = Config.TOUCH_EFFECT_FPS / 2;
		for (int i = touchEffects_.Count - 1; i >= 0; i--)
		{
			(int x, int y, int frame) = touchEffects_[i];
			if (++frame < frames)
			{
				touchEffects_[i] = (x, y, frame);
				Zorvalib.DrawTouchEffect(g, x, y, frame, frames);
			}
			else
				touchEffects_.RemoveAt(i);
		}
	}
}
