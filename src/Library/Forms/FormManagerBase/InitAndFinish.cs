using System;
using System.Runtime.ExceptionServices;
using java.lang;
using zorva.vessa.native;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

// Forms that leave get their last call, from the top down. Then the new ones get their first, from the bottom up.
public partial class FormManagerBase
{
	/// <summary>Shall the next pass run on a thread of its own?</summary>
	private volatile bool asyncChange_;

	/// <summary>The thread that runs a pass, or null. The main thread forgets it when a frame finds it at its end.</summary>
	private volatile JThread asyncThread_;
	private volatile bool asyncEnded_;

	/// <summary>What went wrong on that thread, for the main thread.</summary>
	private Exception asyncException_;

	/// <summary>Did a developer see that a form isn't ready?</summary>
	private bool warning_;

	/// <summary>Does a form wait for its first or last call?</summary>
	public bool CheckInitOrFinish()
	{
		foreach (FormBase form in formStack_)
		{
			if (!form.IsAlive())
				return true;
		}
		return false;
	}

	/// <summary>Is a change with the loading screen about to begin, or going on?</summary>
	public bool IsFormChanging() => asyncThread_ is not null || asyncChange_;

	/// <summary>Calls the forms that leave and those that are new, or lets a thread begin to.</summary>
	public void ExecuteInitAndFinish()
	{
		if (asyncThread_ is not null && !EndAsync())
			return;
		if (!asyncChange_)
		{
			_executeInitAndFinish();
			return;
		}
		asyncChange_ = asyncEnded_ = false;
		asyncBeginTime_ = null;
		asyncThread_ = new JThread(ExecuteAsync);
		asyncThread_.Start();
	}

	/// <summary>Forgets the thread that calls the forms, and asks it to end.</summary>
	public void StopAsyncThread()
	{
		asyncThread_?.Interrupt();
		asyncThread_ = null;
	}

	/// <returns>Is the thread at its end? What went wrong on it goes on here.</returns>
	private bool EndAsync()
	{
		if (!asyncEnded_)
			return false;
		asyncThread_ = null;
		if (asyncException_ is { } error)
		{
			asyncException_ = null;
			ExceptionDispatchInfo.Throw(error);
		}
		return true;
	}

	private void ExecuteAsync()
	{
		try
		{
			_executeInitAndFinish();
		}
		catch (Exception e)
		{
			asyncException_ = e;
		}
		finally
		{
			asyncEnded_ = true;
		}
	}

	private void _executeInitAndFinish()
	{
		FormBase[] forms = formStack_;
		for (int i = forms.Length - 1; i >= 0; i--)
		{
			if (forms[i].GetProcessMode() == MODE_FINISH)
				Finish(forms[i]);
		}
		// A form may push others in its first call. Those above it still belong to this pass.
		for (int i = 0; i < (forms = formStack_).Length; i++)
		{
			if (forms[i].GetProcessMode() == MODE_INIT)
				Init(forms[i]);
		}
	}

	private void Finish(FormBase form)
	{
		// A form that breaks down leaves all the same, or it would do so again and again.
		bool leaves = true;
		try
		{
			// One that was closed before its first call has nothing to end.
			leaves = !form.HasBegun || Call(form, CallMethodType.Finish);
			form.HasBegun &= !leaves;
		}
		finally
		{
			if (leaves && form.GetProcessMode() == MODE_FINISH)
				IApplication.OnUiThread(() => Remove(form));
		}
		if (!leaves)
			Warn(form, CallMethodType.Finish);
		ClearInput();
	}

	private void Init(FormBase form)
	{
		form.HasBegun = true;
		if (!Call(form, CallMethodType.Init))
			Warn(form, CallMethodType.Init);
		else if (form.GetProcessMode() == MODE_INIT)
			form.SetProcessMode(MODE_PREUPDATE);
		ClearInput();
	}

	/// <summary>Shows a developer, once, that a form isn't ready and has to be called again.</summary>
	private void Warn(FormBase form, CallMethodType method)
	{
		if (warning_)
			return;
		warning_ = true;
		ZorvaPlugin.ShowToast($"{form} の {method}() で false が返されました。", 0);
	}

	/// <summary>What the player has pressed so far was meant for other forms.</summary>
	private static void ClearInput() => IApplication.OnUiThread(static () =>
	{
		Canvas canvas = Canvas.GetInstance();
		if (canvas.GetSurfaceManager() is { } surfaces)
		{
			foreach (SurfaceBase surface in surfaces.GetSurfaceList())
			{
				if (surface.IsGameSurface())
					surface.ClearTouchComponent();
			}
		}
		canvas.ClearKeyBuffer();
	});
}
