using System.Collections.Generic;

namespace zorva.vessa.ui;

// The frame that a sprite shows when nobody names one. While automatic animation is on, a sprite goes on by a frame with every
// repaint that draws it, and starts from the first one after a pause.
public partial class Seb
{
	private static readonly List<Seb> thisFrameRenderSebs_ = [];

	private int currentFrame_;
	private bool isThisFrameRender_;

	/// <summary>The application's update in which it was last drawn.</summary>
	private int lastRenderFrame_;

	public static bool AutoAnimation { get; set; }

	/// <summary>Takes all sprites that the last repaint drew to their next frame.</summary>
	public static void ThisFrameRenderAnimation()
	{
		if (!AutoAnimation)
			return;
		foreach (Seb seb in thisFrameRenderSebs_)
			seb.Advance();
	}

	/// <summary>Begins to note down anew which sprites are drawn.</summary>
	public static void ResetThisFrameRender()
	{
		foreach (Seb seb in thisFrameRenderSebs_)
			seb.isThisFrameRender_ = false;
		thisFrameRenderSebs_.Clear();
	}

	public int GetCurFrame() => currentFrame_;

	public void SetCurFrame(int frame) => currentFrame_ = frame;

	/// <summary>Goes on by a frame, unless that happens by itself.</summary>
	public void Frame()
	{
		if (!AutoAnimation)
			Advance();
	}

	/// <summary>Notes down that the present frame is drawn in this repaint.</summary>
	/// <returns>Is that new?</returns>
	public bool PushThisFrameRender()
	{
		if (!AutoAnimation || isThisFrameRender_)
			return false;
		if (IApplication.TotalFrames - lastRenderFrame_ > 1)
			currentFrame_ = 0;
		thisFrameRenderSebs_.Add(this);
		isThisFrameRender_ = true;
		lastRenderFrame_ = IApplication.TotalFrames;
		return true;
	}

	private void Advance()
	{
		if (Length > 0)
			currentFrame_ = (currentFrame_ + 1) % Length;
	}
}
