namespace zorva.vessa.ui;

/// <summary>A screen that can stand on the form stack.</summary>
public class FormBase
{
	internal int formProcMode_;

	/// <summary>One of <c>FormManagerBase.MODE_*</c>.</summary>
	public int GetProcessMode() => formProcMode_;

	public virtual bool Init() => true;

	public virtual bool Update() => true;

	public virtual void Draw(Graphics g)
	{
	}

	/// <summary>The application is back. False to be asked again.</summary>
	public virtual bool Resume() => true;

	public virtual void Suspend()
	{
	}

	public virtual bool Finish() => true;

	/// <summary>True takes the event, so that no form below hears of it.</summary>
	public virtual bool ProcessEvent(AppEvent evt) => false;
}
