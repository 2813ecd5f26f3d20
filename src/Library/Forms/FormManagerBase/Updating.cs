using System;
using Host;
using zorva.common.cfg;
using zorva.vessa.panel;

namespace zorva.vessa.ui;

// How often the top form is updated, and what holds its updates up.
public partial class FormManagerBase
{
	/// <summary>Frames a second while forms change.</summary>
	private const int CHANGING_FPS = 120;

	/// <summary>Pictures a second of a smooth form.</summary>
	private const int SMOOTH_FPS = 60;

	private int tagFps_ = 20;

	/// <summary>When the last frame ended, in milliseconds of the clock that never jumps.</summary>
	private double endUpdateTime_;

	/// <summary>The form that was on top then. Lost time is only made up for while it still is; null for never.</summary>
	private FormBase endUpdateForm_;

	/// <summary>What the top form had too few updates until now, in parts of one: as many as there are frames a second.</summary>
	private int frameRateBuf_;
	private bool frameSkipped_;

	private int wait_;
	private FormBase waitForm_;
	private bool pause_;
	private bool frameAdvance_;
	private bool slow_;
	private int slowCount_;

	/// <summary>Frames a second that the top form needs.</summary>
	public int GetTargetFps()
	{
		if (IsFormChanging())
			return CHANGING_FPS;
		return GetTopForm() is { frameRate_: not -1 } top ? top.frameRate_ : tagFps_;
	}

	/// <summary>Pictures a second that the top form would like to have.</summary>
	public int GetPictureRate() => CanGoOn() ? SMOOTH_FPS : GetTargetFps();

	/// <summary>May the last picture be shown again, with what moves in it farther on its way?</summary>
	public bool CanGoOn() => !IsFormChanging() && GetTopForm() is { IsSmooth: true } top && top.IsAlive();

	/// <summary>Sets the frames a second for forms that don't ask for a number of their own.</summary>
	public void SetTargetFps(int fps) => tagFps_ = fps;

	/// <summary>Is the form being updated again to make up for lost time?</summary>
	public bool IsFrameSkipped() => frameSkipped_;

	/// <summary>The time until the next update isn't made up for.</summary>
	public void Deactivate() => endUpdateForm_ = null;

	/// <summary>Stops the updates of the forms, for a developer or a capture.</summary>
	public void SetPause(bool b)
	{
		pause_ = b;
		if (b)
			Deactivate();
	}

	public bool IsPause() => pause_;

	/// <summary>Runs a single frame of a paused game.</summary>
	public void FrameAdvance()
	{
		frameAdvance_ |= pause_;
		pause_ = false;
	}

	/// <summary>Slow motion, for developers.</summary>
	public void SetSlow(bool b)
	{
		slowCount_ = 0;
		slow_ = b && Config.DEBUG;
	}

	public bool IsSlow() => slow_;

	/// <summary>Holds up the updates of the top form. Forms over the one that asks for it aren't drawn meanwhile.</summary>
	/// <param name="frame">The form is updated again with the frame of this number, from now on.</param>
	public virtual void SetWait(int frame) => (wait_, waitForm_) = (frame, GetCurrentForm());

	public bool IsWait() => wait_ > 0;

	/// <summary>The form that asked for the wait; null when there is none.</summary>
	public FormBase GetWaitForm() => IsWait() ? waitForm_ : null;

	/// <summary>Counts down a wait.</summary>
	public void ProcWait()
	{
		if (!IsWait() || --wait_ > 0)
			return;
		OnWaitFinished();
		ExecuteInitAndFinish();
	}

	public virtual void OnWaitFinished()
	{
	}

	/// <returns>Had the top form all its updates of this frame before? Otherwise it has got them now.</returns>
	private bool UpdateTopForm()
	{
		while (asyncThread_ is null && GetTopForm() is { } form)
		{
			if (form.GetProcessMode() == MODE_PREUPDATE)
			{
				DispatchTouches();
				// A touch may have changed everything.
				if (asyncThread_ is not null || form != GetTopForm() || form.GetProcessMode() != MODE_PREUPDATE)
					continue;
				PreUpdate();
				form.SetProcessMode(MODE_UPDATE);
			}
			if (form.GetProcessMode() != MODE_UPDATE)
				return true;
			if (Update(form, Math.Max(CountUpdates(form), CountLostUpdates(form))))
			{
				form.continuousUpdate_++;
				return false;
			}
			ExecuteInitAndFinish();
		}
		return true;
	}

	/// <returns>False when the form leaves: then the one below gets its turn.</returns>
	private bool Update(FormBase form, int updates)
	{
		if (updates == 0)
			form.SetProcessMode(MODE_DRAW);
		try
		{
			for (int i = 0; i < updates && form == GetTopForm() && form.GetProcessMode() != MODE_FINISH; i++)
			{
				frameSkipped_ = i > 0;
				form.SetProcessMode(MODE_UPDATE);
				// While the player types, the form stands still.
				if ((FepPanel.Current != null || Call(form, CallMethodType.Update)) && form.GetProcessMode() == MODE_UPDATE)
					form.SetProcessMode(MODE_DRAW);
			}
		}
		finally
		{
			frameSkipped_ = false;
		}
		return form != GetTopForm() || form.GetProcessMode() != MODE_FINISH;
	}

	/// <summary>Updates of this frame for a form that wants a rate of its own.</summary>
	private int CountUpdates(FormBase form)
	{
		if (form.updateFrameRate_ == -1)
			return 1;
		int fps = GetTargetFps();
		// The first frame is never without an update.
		if (form != endUpdateForm_)
			frameRateBuf_ = Math.Max(fps - form.updateFrameRate_, 0);
		frameRateBuf_ += form.updateFrameRate_;
		int updates = frameRateBuf_ / fps;
		frameRateBuf_ %= fps;
		return updates;
	}

	/// <summary>Updates that fit into the time since the last frame, if the form makes up for that. Long breaks don't count.</summary>
	private int CountLostUpdates(FormBase form)
	{
		const int SECOND = 1000;
		double elapsed = Machine.Current.Clock.Monotonic - endUpdateTime_;
		if (!form.frameSkip_ || form != endUpdateForm_ || elapsed >= SECOND)
			return 0;
		int fps = GetTargetFps();
		int rate = form.updateFrameRate_ == -1 ? fps : form.updateFrameRate_;
		return (int)(Math.Min(elapsed, 2 * SECOND / fps) * rate / SECOND + 0.1);
	}
}
