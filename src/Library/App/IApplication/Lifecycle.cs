using System;
using Host;
using zorva.vessa.analytics;
using zorva.vessa.native;
using zorva.vessa.system;
using zorva.vessa.system.notification.ui;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Pause, focus and the end.
public abstract partial class IApplication
{
	/// <summary>Updates for which the program goes on when the application ends right after it opened a browser.</summary>
	private const int QUIT_DELAY = 3;

	private bool visible_;
	private bool termination_;
	private int delayQuitFrames_;

	/// <summary>Has the window the keyboard focus?</summary>
	public bool Focus() => visible_;

	public bool HasWindowFocus() => visible_;

	public bool Visibe() => visible_;

	/// <summary>Is the application ending?</summary>
	public bool IsTermination() => termination_;

	/// <summary>Something stopped the game for a while. It won't try to catch up.</summary>
	public void Deactivate() => GetFormManager()?.Deactivate();

	/// <summary>Ends the application: the forms leave and the services stop.</summary>
	public void Terminate()
	{
		if (termination_)
			return;
		termination_ = true;
		GetFormManager()?.RemoveAllForms();
		FormManagerBase.ProcessEvent(AppEventType.Exit);
		ZorvaBase.GetInstance().Finish();
		ClockTime.Destroy();
	}

	/// <summary>Ends the application and the program when no form is left. An application that ends doesn't wait for its forms.</summary>
	/// <returns>Has it ended?</returns>
	public bool TerminateCheck()
	{
		if (!termination_ && GetFormManager()?.Count > 0 || delayQuitFrames_ > 0)
			return false;
		Terminate();
		if (totalFrames_ == Canvas.lastOpenBrowserFrame_)
			delayQuitFrames_ = QUIT_DELAY;
		else
			Machine.Current.Quit();
		return true;
	}

	internal void OnApplicationPause(bool pause)
	{
		if (pause)
		{
			NotifyManager.GetInstance()?.DoNotify();
			ZorvaPlugin.SetNotificationBackground(true);
			FormManagerBase.ProcessEvent(AppEventType.Hidden);
			CallForms(FormManagerBase.CallMethodType.Suspend);
			Deactivate();
			OnSuspend();
		}
		else
		{
			NotifyManager.GetInstance()?.DoCancel();
			ZorvaPlugin.SetNotificationBackground(false);
			FormManagerBase.ProcessEvent(AppEventType.Resume);
			AnalyticsTracker.DispatchPageView();
			CallForms(FormManagerBase.CallMethodType.Resume);
			ZorvaAccount.Resume();
			OnResume();
			StartAsyncConnectThread();
			ClockTime.UpdateServerTime();
		}
	}

	internal void OnApplicationFocus(bool focus)
	{
		if (focus)
		{
			OnRestart();
			visible_ = true;
			SoundPlayer.GetInstance().Resume();
		}
		else
		{
			visible_ = false;
			Deactivate();
			OnStop();
			SoundPlayer.GetInstance().Suspend();
		}
	}

	internal void OnApplicationQuit()
	{
		SaveRecorderBase.GetInstance()?.FinishAutoSave();
		NotifyManager.GetInstance()?.DoNotify();
		ZorvaPlugin.SetNotificationBackground(true);
		FormManagerBase.ProcessEvent(AppEventType.Exit);
		OnDestroy();
		ZorvaPlugin.Finish();
		ActionReplay.Finish();
		ApplicationManager.ReleaseAllResource();
		CloseTasks();
	}

	/// <summary>Counts down to a quit that was put off.</summary>
	/// <returns>Is there one?</returns>
	private bool DelayQuit()
	{
		if (delayQuitFrames_ == 0)
			return false;
		if (delayQuitFrames_ == 1)
			Machine.Current.Quit();
		else
			delayQuitFrames_--;
		return true;
	}

	/// <summary>Calls a hook of every form from the top down, whatever happens in one of them.</summary>
	private void CallForms(FormManagerBase.CallMethodType method)
	{
		FormManagerBase manager = GetFormManager();
		for (int i = (manager?.Count ?? 0) - 1; i >= 0; i--)
		{
			try
			{
				manager.DoMethod(manager.GetForm(i), method, null);
			}
			catch (Exception e)
			{
				Log.Error(method.ToString(), e);
			}
		}
	}
}
