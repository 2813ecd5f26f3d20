using zorva.framework.script;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>The stack of forms of a game.</summary>
public sealed partial class FormManager : FormManagerBase
{
	private bool onPushAsterisk_;

	/// <summary>Runs when the wait for a form ends.</summary>
	internal DelayScript waitScript_;

	/// <summary>Updates a second.</summary>
	public int FrameRate { get; set; } = 20;

	public static new FormManager GetInstance() => FormManagerBase.GetInstance() as FormManager ?? new FormManager();

	/// <summary>The highest form of a class; null if there is none.</summary>
	public T GetForm<T>()
		where T : FormBase
	{
		for (int i = Count - 1; i >= 0; i--)
		{
			if (GetForm(i) is T form)
				return form;
		}
		return null;
	}

	/// <summary>The highest form of a class and a type; null if there is none.</summary>
	public T GetForm<T>(Id type)
		where T : ZvFormBase
	{
		for (int i = Count - 1; i >= 0; i--)
		{
			if (GetForm(i) is T form && form.type_ == type)
				return form;
		}
		return null;
	}

	/// <summary>For developers, the asterisk slows the game down while it is held.</summary>
	public override void PreUpdate()
	{
		base.PreUpdate();
		bool held = Canvas.GetInstance().CheckKeyState(Canvas.KEY_ASTERISK);
		if (held || onPushAsterisk_)
			SetSlow(held);
		onPushAsterisk_ = held;
	}

	/// <summary>Widgets that float go on, whichever form is on top.</summary>
	public override void Updated()
	{
		for (int i = 0; i < Count; i++)
		{
			FormBase form = GetForm(i);
			for (int j = form.Components.Count - 1; j >= 0; j--)
			{
				// One of them may have taken others with it.
				if (j < form.Components.Count && form.Components[j] is { DisplayMode: UIComponent.DisplayModes.Float } component)
					component.Update();
			}
		}
		base.Updated();
	}

	public override void OnProcessEvent(AppEvent evt)
	{
		Id id = evt.Type switch
		{
			AppEventType.Hidden => CommonControl.EVT_HIDDEN,
			AppEventType.Sleep => CommonControl.EVT_SLEEP,
			AppEventType.Browser => CommonControl.EVT_BROWSER,
			AppEventType.Exit => CommonControl.EVT_EXIT,
			_ => CommonControl.EVT_RESUME,
		};
		if (evt.Type == AppEventType.Browser)
			CommonControl.DoEvent(id, 0, "url", evt.Args[0]);
		else
			CommonControl.DoEvent(id, 0, []);
	}

	/// <summary>A dialog that waits is shown at once.</summary>
	public override void SetWait(int frame)
	{
		base.SetWait(frame);
		if (GetCurrentForm() is ZvFormBase form)
			form.untilActiveHide_ = false;
	}

	public override void OnWaitFinished()
	{
		if (waitScript_ is not { } script)
			return;
		waitScript_ = null;
		ScriptEngine.Execute(script);
	}
}
