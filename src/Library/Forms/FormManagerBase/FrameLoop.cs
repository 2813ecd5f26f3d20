using System;
using Host;
using zorva.common.cfg;
using zorva.vessa.panel;
using zorva.vessa.system;
using zorva.vessa.system.notification.ui;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// A frame takes several passes: a form that was pushed during an update still gets its own in the same frame.
public partial class FormManagerBase
{
	/// <summary>So many passes are enough for a frame, even if a form says that its update isn't complete.</summary>
	private const int MAX_PASSES = 100;

	/// <summary>In slow motion, one frame of so many updates the forms.</summary>
	private const int SLOW = 20;

	/// <summary>Milliseconds that a frame takes while nobody sees the game.</summary>
	private const int HIDDEN_TIME = 100;

	/// <summary>Milliseconds after which a save that failed is tried again.</summary>
	private const int SAVE_RETRY = 5000;

	/// <summary>The main thread asked the top form to go on, and it hasn't yet.</summary>
	private bool resume_;
	private bool surfaceInitialized_;

	/// <summary>Has the online service had its turn in this frame?</summary>
	private bool serviceUpdate_;

	/// <summary>Shall the soft keys show the labels that were set?</summary>
	private bool softlabel_ = true;

	/// <summary>Until then no save of the online service is tried.</summary>
	private double saveTime_;
	private double fpsTime_;
	private int frameCount_;
	private int fps_;

	/// <summary>Runs one frame: events, first and last calls, and the updates of the top form.</summary>
	public bool Execute()
	{
		try
		{
			if (IsReady())
				RunPasses();
		}
		catch (Exception)
		{
			ZorvaBase.GetInstance().SetReserveSaveEnable(true);
			throw;
		}
		finally
		{
			SaveService();
		}
		endUpdateTime_ = Machine.Current.Clock.Monotonic;
		bool slowed = Config.DEBUG_SLOW && Canvas.GetInstance().CheckKeyState(Canvas.KEY_ASTERISK);
		endUpdateForm_ = GetTopForm() is { } top && top.IsAlive() && !slowed ? top : null;
		return true;
	}

	/// <summary>Frames in the last second.</summary>
	public int GetFps() => fps_;

	/// <summary>The application is back: asks the top form to go on, until it does.</summary>
	public virtual void Resume()
	{
		resume_ = true;
		Canvas canvas = Canvas.GetInstance();
		canvas.GetSurfaceManager()?.ClearTouchComponent();
		canvas.ClearKeyBuffer();
	}

	/// <summary>Comes before the first update of a frame: the keys that are down now count for all of it.</summary>
	public virtual void PreUpdate() => Canvas.GetInstance().DecideKeyState();

	/// <summary>Comes at the end of each frame's updates.</summary>
	public virtual void Updated()
	{
	}

	/// <summary>Lets a phone vibrate.</summary>
	public void StartVibrator(int ms) => Canvas.Vibrator(ms);

	public void StopVibrator() => Canvas.Vibrator(false);

	/// <summary>Tells the forms of touches outside the frames, while something else waits.</summary>
	public void DoTouchEvents()
	{
		if (GetTopForm() is not { } top || top.GetProcessMode() == MODE_PREUPDATE)
			DispatchTouches();
	}

	/// <summary>Is there anything to run, and anybody who sees it?</summary>
	private bool IsReady()
	{
		if (Count == 0 || LeaveIfTerminating())
			return false;
		if (IApplication.GetCurrentApp().Visibe())
		{
			SoundPlayer.GetInstance().Resume();
			return true;
		}
		Deactivate();
		SoundPlayer.GetInstance().Suspend();
		IApplication.Sleep(HIDDEN_TIME);
		return false;
	}

	private void RunPasses()
	{
		if (!surfaceInitialized_ && Canvas.GetInstance().GetSurfaceManager() is { } surfaces)
		{
			surfaces.DoAdjustSurfaceLayout();
			surfaceInitialized_ = true;
		}
		NotifyManager.GetInstance()?.UpdateValues();
		serviceUpdate_ = false;
		for (int passes = 1; !_execute() && passes < MAX_PASSES; passes++)
		{
		}
		SaveRecorderBase.GetInstance()?.SaveReserved();
		OnUpdated();
		LeaveIfTerminating();
	}

	/// <returns>False when a form was updated: then there may be more to do in this frame.</returns>
	private bool _execute()
	{
		ResumeTopForm();
		ExecuteInitAndFinish();
		if (LeaveIfTerminating() || showTerminationDialog_ && AskTermination())
			return true;
		ExecuteInitAndFinish();
		if (slow_ && ++slowCount_ % SLOW != 0)
		{
			Canvas.GetInstance().DecideKeyState();
			DispatchTouches();
			return true;
		}
		if (pause_ || asyncThread_ is not null)
		{
			PreUpdate();
			DispatchTouches();
			return true;
		}
		if (!UpdateService())
			return false;
		if (FepPanel.Current?.Update() == true)
			ExecuteInitAndFinish();
		ProcWait();
		if (!IsWait() && !UpdateTopForm())
			return false;
		if (frameAdvance_)
		{
			frameAdvance_ = false;
			SetPause(true);
		}
		return true;
	}

	/// <summary>Drops all forms when the application ends.</summary>
	/// <returns>Does it?</returns>
	private bool LeaveIfTerminating()
	{
		if (!IApplication.GetCurrentApp().IsTermination())
			return false;
		StopAsyncThread();
		formStack_ = [];
		return true;
	}

	private void ResumeTopForm()
	{
		if (!resume_ || GetTopForm() is not { } top)
			return;
		if (top.IsAlive() && Call(top, CallMethodType.Resume))
			resume_ = false;
		else
			Warn(top, CallMethodType.Resume);
	}

	private void DispatchTouches()
	{
		Canvas.GetInstance().GetSurfaceManager()?.DoEvents();
		if (CheckInitOrFinish())
			ExecuteInitAndFinish();
	}

	/// <returns>False when the online service changed the top form.</returns>
	private bool UpdateService()
	{
		if (serviceUpdate_)
			return true;
		serviceUpdate_ = true;
		FormBase top = GetTopForm();
		ZorvaBase.GetInstance().Update();
		if (GetTopForm() != top)
			return false;
		foreach (FormBase form in formStack_)
		{
			if (form != top)
				form.continuousUpdate_ = 0;
		}
		return true;
	}

	/// <summary>Makes the save that the online service put off until now.</summary>
	private void SaveService()
	{
		ZorvaBase service = ZorvaBase.GetInstance();
		double now = Machine.Current.Clock.Monotonic;
		int records = service.reserveSave;
		if (records == 0 || !service.reserveSaveEnable || now < saveTime_)
			return;
		service.reserveSave = 0;
		try
		{
			if (records == 1)
				service.Save();
			else
				service.SaveAll();
		}
		catch (Exception e)
		{
			Log.Error(nameof(SaveService), e);
			service.SetReserveSave(records > 1);
			saveTime_ = now + SAVE_RETRY;
		}
	}

	private void OnUpdated()
	{
		const int SECOND = 1000;
		Canvas canvas = Canvas.GetInstance();
		if (softlabel_)
			canvas.UpdateSoftLabel();
		softlabel_ = true;
		canvas.BackLight(true);
		frameCount_++;
		double now = Machine.Current.Clock.Monotonic;
		if (now - fpsTime_ >= SECOND)
		{
			Profiler.SecondUpdate();
			(fps_, frameCount_, fpsTime_) = (frameCount_, 0, now);
		}
		Updated();
	}
}
