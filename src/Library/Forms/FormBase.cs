using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>A screen that can stand on the form stack.</summary>
public class FormBase
{
	public string leftSoftLabel_ = "";
	public string rightSoftLabel_ = "";
	private int formProcMode_;

	public List<UIComponent> Components { get; } = [];

	/// <summary>How far the form is: one of <see cref="FormManagerBase"/>'s <c>MODE_*</c>.</summary>
	public int GetProcessMode() => formProcMode_;

	public void SetProcessMode(int mode) => formProcMode_ = mode;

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

	/// <summary>True takes the back key, so that no form below hears of it.</summary>
	public virtual bool ProcessBackKey() => false;

	/// <summary>True takes the event, so that no form below hears of it.</summary>
	public virtual bool ProcessEvent(AppEvent evt) => false;
}
