using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>
/// What runs before and after the hooks of a form. Each style has an engine, which the game may replace by its own.
/// </summary>
public abstract class FormEngine
{
	/// <summary>Has the form been updated since <see cref="Frame"/> was counted?</summary>
	internal bool updated_;

	public ZvFormBase Form { get; internal set; }

	/// <summary>The engine's own work beside the main thread; null for none.</summary>
	public ThreadController Thread { get; protected set; }

	public ThreadController.States ThreadState => Thread?.State ?? ThreadController.States.None;

	/// <summary>Updates of the form before the present one.</summary>
	public int Frame { get; internal set; }

	/// <summary>Whatever a derived engine needs.</summary>
	public bool OwnerDraw { get; set; }

	/// <summary>Does the form alone decide over its soft keys?</summary>
	public bool CustomSoft { get; set; }

	public virtual void PreInit()
	{
	}

	public virtual void PostInit()
	{
	}

	/// <summary>False leaves the form's update out.</summary>
	public virtual bool PreUpdate() => true;

	public virtual void PostUpdate()
	{
	}

	/// <summary>False leaves the form's drawing out.</summary>
	public virtual bool PreDraw(Graphics g) => true;

	public virtual void PostDraw(Graphics g)
	{
	}

	public virtual void PreFinish()
	{
	}

	public virtual void PostFinish()
	{
	}

	/// <summary>Asked before the form.</summary>
	public virtual TouchValue GetTouchValue(int type, int index) => TouchValue.Empty;

	/// <summary>True keeps the value from the form.</summary>
	public virtual bool SetTouchValue(int type, int value) => false;

	/// <summary>False keeps the event from the form.</summary>
	public virtual bool OnTouchEvent(TouchEvent e) => true;

	/// <summary>Changes the soft keys; one that stays null remains the form's.</summary>
	public virtual void GetSoftLabels(ref SoftButton softL, ref SoftButton softR)
	{
	}

	/// <summary>Opens a plain form that runs on this engine.</summary>
	public void ShowForm(FormStyles style)
	{
		ZvFormBase form = new(style);
		form.SetEngine(this);
		FormManager.GetInstance().Push(form);
	}
}
