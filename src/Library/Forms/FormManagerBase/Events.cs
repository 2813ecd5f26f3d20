namespace zorva.vessa.ui;

// What happens to the application goes to the forms from the top down, until one takes it. New ones and those that leave
// don't hear of it.
public partial class FormManagerBase
{
	private bool notifiedExitEvent_;
	private bool showTerminationDialog_;

	/// <summary>Tells the running application's forms of an event.</summary>
	public static void ProcessEvent(AppEventType type, params object[] args) =>
		IApplication.GetCurrentApp()?.GetFormManager()?.ProcessEvent(new AppEvent(type, args));

	/// <summary>Tells the forms of an event. They hear of the exit only once.</summary>
	public void ProcessEvent(AppEvent evt)
	{
		if (evt.Type == AppEventType.Exit)
		{
			if (notifiedExitEvent_)
				return;
			notifiedExitEvent_ = true;
		}
		OnProcessEvent(evt);
		FormBase[] forms = formStack_;
		for (int i = forms.Length - 1; i >= 0; i--)
		{
			if (forms[i].IsAlive() && forms[i].ProcessEvent(evt))
				return;
		}
	}

	/// <summary>Comes before the forms hear of an event.</summary>
	public virtual void OnProcessEvent(AppEvent evt)
	{
	}

	/// <summary>Gives the back key to the forms, and asks whether to quit when none takes it.</summary>
	public void ProcessBackKey() => ProcessBackKey(true);

	/// <summary>Gives the back key to a web page that fills the screen, or else to the forms.</summary>
	/// <param name="terminate">Ask whether to quit when none takes it?</param>
	public void ProcessBackKey(bool terminate)
	{
		if (WebBox.WebList.FindLast(box => box.Fullscreen && box.IsEmbedded()) is { } page)
		{
			page.Back();
			return;
		}
		FormBase[] forms = formStack_;
		for (int i = forms.Length - 1; i >= 0; i--)
		{
			if (forms[i].IsAlive() && forms[i].ProcessBackKey())
				return;
		}
		if (terminate)
			ShowTerminationDialog();
	}

	/// <summary>Asks the player, with the next frame, whether to quit.</summary>
	public void ShowTerminationDialog()
	{
		Deactivate();
		showTerminationDialog_ = true;
	}

	public bool CheckShowTerminationDialog() => showTerminationDialog_;

	/// <summary>Asks the player whether to quit, and waits for the answer.</summary>
	public virtual bool DoTerminationDialog()
	{
		Dialog dialog = new(Dialog.DIALOG_YESNO, "確認") { Careful = true };
		dialog.SetText("ゲームを終了します");
		return dialog.ShowSelection() == Dialog.BUTTON_YES;
	}

	/// <summary>Ends the application, once its forms have heard of it.</summary>
	public void Terminate()
	{
		ProcessEvent(new AppEvent(AppEventType.Exit));
		termination_ = true;
		RemoveAllForms();
	}

	/// <summary>The top form asks in its own way, or else the machine does.</summary>
	/// <returns>Does the player quit?</returns>
	private bool AskTermination()
	{
		showTerminationDialog_ = false;
		if (GetTopForm()?.AskToQuit() == true || !DoTerminationDialog())
			return false;
		Terminate();
		return true;
	}
}
