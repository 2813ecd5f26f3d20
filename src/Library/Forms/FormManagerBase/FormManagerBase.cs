using System.Collections.Generic;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

/// <summary>Owns the stack of forms and runs them.</summary>
public partial class FormManagerBase
{
	// How far a form is, from its push to its removal.
	public const int MODE_INIT = 0;
	public const int MODE_PREUPDATE = 1;
	public const int MODE_UPDATE = 2;
	public const int MODE_DRAW = 3;
	public const int MODE_FINISH = 4;

	private static FormManagerBase instance_;

	private readonly List<FormBase> formStack_ = [];
	private bool notifiedExitEvent_;
	private bool showTerminationDialog_;
	private int tagFps_ = 20;

	public FormManagerBase() => instance_ = this;

	/// <summary>Hears which files a capture saved.</summary>
	public delegate void OnCaptureCompleted(string[] files);

	public enum CallMethodType
	{
		Init = 0,
		Update = 1,
		Draw = 2,
		Resume = 3,
		Suspend = 4,
		Finish = 5,
	}

	public int Count => formStack_.Count;

	/// <summary>Null before there is one.</summary>
	public static FormManagerBase GetInstance() => instance_;

	/// <summary>Tells the running application's forms of an event.</summary>
	public static void ProcessEvent(AppEventType type, params object[] args) =>
		IApplication.GetCurrentApp()?.GetFormManager()?.ProcessEvent(new AppEvent(type, args));

	/// <param name="index">0 is the bottom of the stack.</param>
	public FormBase GetForm(int index) => formStack_[index];

	/// <summary>Null for an empty stack.</summary>
	public FormBase GetTopForm() => Count == 0 ? null : formStack_[^1];

	public bool Push(FormBase form)
	{
		form.SetProcessMode(MODE_PREUPDATE);
		formStack_.Add(form);
		return true;
	}

	public bool RemoveAllForms()
	{
		formStack_.Clear();
		return true;
	}

	/// <summary>Calls one of a form's hooks.</summary>
	public virtual bool DoMethod(FormBase form, CallMethodType method, Graphics g)
	{
		switch (method)
		{
			case CallMethodType.Init:
				return form.Init();
			case CallMethodType.Update:
				return form.Update();
			case CallMethodType.Draw:
				form.Draw(g);
				return true;
			case CallMethodType.Resume:
				return form.Resume();
			case CallMethodType.Suspend:
				form.Suspend();
				return true;
			default:
				return form.Finish();
		}
	}

	/// <summary>Gives an event to the forms, from the top down until one takes it. They hear of the exit only once.</summary>
	public void ProcessEvent(AppEvent evt)
	{
		if (evt.Type == AppEventType.Exit)
		{
			if (notifiedExitEvent_)
				return;
			notifiedExitEvent_ = true;
		}
		for (int i = Count - 1; i >= 0 && !formStack_[i].ProcessEvent(evt); i--)
		{
		}
	}

	/// <summary>Gives the back key to the forms, from the top down until one takes it.</summary>
	/// <param name="terminate">Ask whether to quit when none does.</param>
	public void ProcessBackKey(bool terminate)
	{
		for (int i = Count - 1; i >= 0; i--)
		{
			if (formStack_[i].ProcessBackKey())
				return;
		}
		if (terminate)
			ShowTerminationDialog();
	}

	/// <summary>Saves pictures of the screen, if the player allows it.</summary>
	/// <param name="view">The part of the screen for pictures without a size.</param>
	/// <param name="captureTables">One "width:height,name" for each picture.</param>
	/// <param name="method">Called when all are saved.</param>
	/// <param name="saveToTmpDirectory">Save them where they don't stay.</param>
	/// <param name="fullscreen">Fill the screen meanwhile.</param>
	public void Capture(
		SurfaceBase view, string[] captureTables, OnCaptureCompleted method, bool saveToTmpDirectory, bool fullscreen)
	{
	}

	/// <summary>The time until the next update isn't caught up.</summary>
	public void Deactivate()
	{
	}

	/// <summary>Asks the player, with the next update, whether to quit.</summary>
	public void ShowTerminationDialog() => showTerminationDialog_ = true;

	public bool CheckShowTerminationDialog() => showTerminationDialog_;

	/// <summary>Are pictures of the screen being saved?</summary>
	public bool IsCapturing() => false;

	/// <summary>Is another form being made ready?</summary>
	public bool IsFormChanging() => false;

	public bool IsPause() => false;

	/// <summary>Stops the updates of the forms, for a developer.</summary>
	public void SetPause(bool pause)
	{
	}

	/// <summary>Runs a single frame of a paused game.</summary>
	public void FrameAdvance()
	{
	}

	public int GetTargetFps() => tagFps_;

	public void SetTargetFps(int fps) => tagFps_ = fps;
}
