using System;
using System.Collections.Generic;
using zorva.common.cfg;
using zorva.vessa.surface;

namespace zorva.vessa.ui;

/// <summary>
/// A screen or a dialog. <see cref="FormManagerBase"/> has a stack of them and calls their hooks. It updates only the top one.
/// </summary>
public class FormBase(int id) : ComponentContainer, TouchValueAccessor
{
	// The library's own forms.
	public const int FORMID_CONTROLLER = 200;
	public const int FORMID_LANGUAGESELECT = 201;
	public const int FORMID_GAMEOVER = 202;
	public const int FORMID_DIALOG = 203;
	public const int FORMID_SPLASH = 204;
	public const int FORMID_TROPHY = 205;
	public const int FORMID_SOCIAL = 206;

	public string leftSoftLabel_ = "";
	public string rightSoftLabel_ = "";
	public string softLabel3_;
	public string softLabel4_;

	/// <summary>Frames in a row for which it has been updated.</summary>
	public int continuousUpdate_;

	/// <summary>Frames a second while it is the top form; -1 for the usual number.</summary>
	public int frameRate_ = -1;

	/// <summary>Updates a second; -1 for one in each frame.</summary>
	public int updateFrameRate_ = -1;

	/// <summary>Does it get more updates when a frame took too long?</summary>
	public bool frameSkip_;

	/// <summary>Has it ever been updated?</summary>
	protected internal bool updated_;

	/// <summary>Whose stack it is on, or was last; null before the first push.</summary>
	protected internal FormManagerBase formManager_;

	private int formProcMode_ = FormManagerBase.MODE_INIT;

	/// <summary>Has it got its first call, and not yet its last?</summary>
	internal bool HasBegun { get; set; }

	/// <summary>Does it cover the whole screen, so that forms below it needn't be drawn?</summary>
	public virtual bool IsFilledScreen => CheckMainWindow();

	/// <summary>Do the forms below it show all the same?</summary>
	public virtual bool IsShowLowerForm => false;

	/// <summary>Does what it shows go on between its updates, where the machine has the time?</summary>
	public virtual bool IsSmooth => false;

	public int GetId() => id;

	/// <summary>How far the form is: one of <see cref="FormManagerBase"/>'s <c>MODE_*</c>.</summary>
	public int GetProcessMode() => formProcMode_;

	public void SetProcessMode(int mode) => formProcMode_ = mode;

	/// <summary>Is it on the stack, neither new nor about to leave?</summary>
	public bool IsAlive() => formProcMode_ is not (FormManagerBase.MODE_INIT or FormManagerBase.MODE_FINISH);

	/// <summary>Was it pushed, and isn't about to leave?</summary>
	public bool CheckUsable() => formManager_ != null && formProcMode_ != FormManagerBase.MODE_FINISH;

	/// <summary>Comes before the first update. False to be called again with the next frame.</summary>
	public virtual bool Init() => true;

	/// <summary>False to be called again before the frame is drawn.</summary>
	public virtual bool Update() => true;

	public virtual void Draw(Graphics g)
	{
	}

	/// <summary>The application is back. False to be asked again with the next frame.</summary>
	public virtual bool Resume() => true;

	/// <summary>The application pauses.</summary>
	public virtual void Suspend()
	{
	}

	/// <summary>The form leaves the stack. False to stay, and to be called again with the next frame.</summary>
	public virtual bool Finish() => true;

	/// <summary>Is it a screen of its own, and not a dialog above another?</summary>
	public virtual bool CheckMainWindow() => !Config.FRAMEWORK;

	/// <summary>True takes the event, so that no form below hears of it.</summary>
	public virtual bool ProcessEvent(AppEvent evt) => false;

	/// <summary>True takes the back key, so that no form below hears of it.</summary>
	public virtual bool ProcessBackKey() => !CheckMainWindow();

	/// <summary>True when the form asks by itself whether to quit, and calls <see cref="FormManagerBase.Terminate"/> then.</summary>
	public virtual bool AskToQuit() => false;

	/// <param name="type">The kind of the number, in the upper half.</param>
	public virtual int GetTouchValue(int type, int index) => 0;

	/// <inheritdoc cref="GetTouchValue"/>
	public virtual void SetTouchValue(int type, int value)
	{
	}

	/// <summary>Sets the words on the soft keys, and shows them.</summary>
	public void SetSoftLabel(string left, string right, string soft3, string soft4)
	{
		if (!CheckUsable())
			return;
		(leftSoftLabel_, rightSoftLabel_, softLabel3_, softLabel4_) = (left, right, soft3, soft4);
		ShowSoftLabel();
	}

	public string GetLeftSoftLabel() => leftSoftLabel_;

	public string GetRightSoftLabel() => rightSoftLabel_;

	public string GetSoftLabel3() => softLabel3_;

	public string GetSoftLabel4() => softLabel4_;

	/// <summary>Puts a form directly above this one.</summary>
	public bool Push(FormBase form) => formManager_?.Push(this, form, false) ?? true;

	/// <summary>Leaves the stack.</summary>
	public bool Pop() => formManager_?.Pop(this) ?? true;

	/// <summary>
	/// Comes before the last picture is shown again, between two updates of a smooth form. It only moves what that picture shows.
	/// </summary>
	public virtual void GoOn()
	{
	}

	/// <param name="frameRate">Frames a second; -1 for the usual number.</param>
	/// <param name="updateFrameRate">Updates a second; -1 for as many as frames.</param>
	/// <param name="frameSkip">Make up for frames that took too long?</param>
	public void SetFrameRate(int frameRate, int updateFrameRate, bool frameSkip)
	{
		frameRate_ = frameRate;
		updateFrameRate_ = updateFrameRate == -1 ? frameRate : updateFrameRate;
		frameSkip_ = frameSkip;
	}

	public void SetFrameRate(bool frameSkip) => frameSkip_ = frameSkip;

	public override T AddComponent<T>(T component, UIComponent.DisplayModes mode, int layer)
	{
		component.DisplayMode = mode;
		component.Layer = layer;
		component.Form = this;
		Components.Add(component);
		component.InvokeAddComponent(this);
		return component;
	}

	/// <summary>Updates the widgets, the last one first. Those that float are updated whichever form is on top.</summary>
	public void UpdateComponents()
	{
		for (int i = Components.Count - 1; i >= 0; i = Math.Min(i, Components.Count) - 1)
		{
			if (Components[i].DisplayMode != UIComponent.DisplayModes.Float)
				Components[i].Update(false);
		}
	}

	public void DrawComponents(Graphics g) => DrawComponents(g, int.MinValue, int.MaxValue);

	public void DrawComponents(Graphics g, int layer) => DrawComponents(g, layer, layer);

	/// <summary>Draws the widgets of some layers in the order in which they were added.</summary>
	/// <param name="lastLayer">Is drawn too.</param>
	public void DrawComponents(Graphics g, int beginLayer, int lastLayer)
	{
		for (int i = 0; i < Components.Count; i++)
		{
			UIComponent component = Components[i];
			if (component.DisplayMode == UIComponent.DisplayModes.Form && component.Layer >= beginLayer && component.Layer <= lastLayer)
				component.Draw(g);
		}
	}

	internal void ShowSoftLabel() =>
		Canvas.GetInstance().SetSoftLabel(leftSoftLabel_, rightSoftLabel_, softLabel3_, softLabel4_);

	/// <summary>Looks among the form's own widgets first, then among those of the other forms that float.</summary>
	private protected override UIComponent Search(in Query query, List<UIComponent> found)
	{
		UIComponent first = SearchOwn(query, found);
		FormManagerBase manager = FormManagerBase.GetInstance();
		for (int i = 0; i < manager?.Count && first == null; i++)
		{
			if (manager.GetForm(i) is { } form && form != this)
				first = form.SearchOwn(query with { Floating = true }, found);
		}
		return first;
	}
}
